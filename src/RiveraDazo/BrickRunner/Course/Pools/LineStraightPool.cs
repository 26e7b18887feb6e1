/*
 * Lends lanes and takes them back oldest first. CreateItem lists lanes of id 0 and counts them in
 * index, ReduceItem gives back the front one, and RestoreAll empties the list.
 */
namespace BrickRunnerEnter;

/// <summary>Lends bonus lanes.</summary>
public class LineStraightPool : CoursePool<LineStraightPool, LineStraight>
{
    public List<LineStraight> itemList0 = new();
    public int index;

    public override void OnEnable() => index = 0;

    public GameObject CreateItem(int id, Transform target, Vector3 targetPos, int idx)
    {
        LineStraight unit = Take(id);
        if (id == 0 && target != null) unit.transform.SetParent(target, true);
        unit.transform.localScale = scaleV3;
        unit.transform.localPosition = scaleV3;
        if (id == 0)
        {
            itemList0.Add(unit);
            unit.transform.localPosition = targetPos;
            index++;
        }
        // id chooses what is taken from the pool, while idx only goes to the lane itself.
        unit.Init(idx);
        return unit.gameObject;
    }

    public void RestoreAll()
    {
        foreach (LineStraight unit in itemList0) GiveBack(unit);
        index = 0;
        itemList0 = new();
    }

    public void ReduceItem()
    {
        // On an empty list itemList0[0] would throw.
        if (index < 1) return;
        GiveBack(itemList0[0]);
        itemList0.RemoveAt(0);
        index--;
    }
}
