/*
 * Hands out boards and remembers those of id 0 in itemList0, oldest first. CreateItem adds to that
 * list and raises index, ReduceItem gives back the oldest and lowers it, and RestoreAll gives back
 * everything listed.
 */
namespace BrickRunnerEnter;

/// <summary>Lends boards.</summary>
public class DimianPool : CoursePool<DimianPool, DimianItem>
{
    public List<DimianItem> itemList0 = new(), itemList1 = new();
    public Rotation qu0 = Rotation.identity;
    public int index, targetNum, combo;
    public float localPositionY;

    public override void OnEnable() => (localPositionY, index) = (0, 0);

    public GameObject CreateItem(int id, Transform target, Vector3 targetPos)
    {
        DimianItem unit = Take(id);
        if (id == 0 && target != null) unit.transform.SetParent(target, true);
        unit.transform.localScale = scaleV3;
        unit.transform.localPosition = scaleV3;
        unit.transform.rotation = qu0;
        // Only id 0 goes to targetPos, which counts from the parent set above.
        if (id == 0)
        {
            itemList0.Add(unit);
            unit.transform.localPosition = targetPos;
            index++;
        }
        // A reused board may still have its carried and bridge flags set; Init clears them.
        unit.Init(id);
        return unit.gameObject;
    }

    public void RestoreAll()
    {
        foreach (DimianItem unit in itemList0.Concat(itemList1)) GiveBack(unit);
        (index, localPositionY, targetNum, combo) = (0, 0, 0, 0);
        (itemList0, itemList1) = (new(), new());
    }

    public void ReduceItem()
    {
        if (index < 1) return;
        GiveBack(itemList0[0]);
        itemList0.RemoveAt(0);
        index--;
    }
}
