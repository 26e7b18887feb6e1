/*
 * Lends obstacles posed like a marker object and lists each one until RestoreAll gives them back.
 */
namespace BrickRunnerEnter;

/// <summary>Lends obstacles. Kept: no course has any.</summary>
public class ObstaclesPool : CoursePool<ObstaclesPool, Obstacles>
{
    public List<Obstacles> itemList = new();
    public Rotation qu0 = Rotation.identity;

    public GameObject CreateItem(int index, GameObject startObj, Transform target)
    {
        Obstacles unit = Take(index);
        if (target != null) unit.transform.SetParent(target, true);
        Transform place = startObj.transform;
        unit.transform.localScale = place.localScale;
        // Set in world space after the parent, so the obstacle stands where startObj does,
        // whatever the target's own position.
        unit.transform.SetPose(place.position, place.rotation);
        itemList.Add(unit);
        return unit.gameObject;
    }

    public void RestoreAll()
    {
        foreach (Obstacles unit in itemList) GiveBack(unit);
        itemList = new();
    }
}
