/*
 * Lends the rising effects and keeps those of id 0 in itemList0 while they show. CreateItem starts
 * one, which asks for Remove itself after half a second; RestoreAll takes back those still listed.
 */
namespace BrickRunnerEnter;

/// <summary>Lends what rises for each board that is picked up.</summary>
public class AddScorePool : CoursePool<AddScorePool, AddScore>
{
    [NotStored] public List<AddScore> itemList0 = new();

    public GameObject CreateItem(int id, Transform target, Vector3 localPos)
    {
        AddScore unit = Take(id);
        if (target != null) unit.transform.SetParent(target, false);
        unit.transform.localScale = scaleV3;
        if (id == 0)
        {
            itemList0.Add(unit);
            unit.transform.localPosition = localPos;
        }
        unit.Init();
        return unit.gameObject;
    }

    public void Remove(AddScore item)
    {
        // It leaves the list first, or RestoreAll would give it back a second time.
        itemList0.Remove(item);
        GiveBack(item);
    }

    public void RestoreAll()
    {
        foreach (AddScore item in itemList0) GiveBack(item);
        itemList0 = new();
    }
}
