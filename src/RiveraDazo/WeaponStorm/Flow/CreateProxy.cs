/*
 * Takes an object from the pool by name and sets its pose before the caller gets it; no state is
 * kept.
 */
namespace WeaponStormEnter;

/// <summary>Puts lent objects into the scene.</summary>
public class CreateProxy : Singleton<CreateProxy>
{
    public void Init() { }
    public void Clear() { }

    public GameObject CreateObject(string name, Vector3 position, Rotation rotation)
    {
        GameObject made = ObjectPool.Instance.Get(name, false);
        made.transform.SetPose(position, rotation);
        return made;
    }
}
