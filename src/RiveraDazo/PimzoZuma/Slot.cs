namespace vuskPimzoZadiEnter;

/// <summary>A place for a ball in the cannon.</summary>
[Serializable]
public class Slot
{
    public Transform transform;
    public Sphere sphere;
}
