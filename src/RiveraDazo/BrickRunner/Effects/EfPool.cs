/*
 * Takes effects from the pool, keeps them in itemList while they show and gives them back when
 * they end. CreateItem makes one, under a target if given; Create makes several at a point, of
 * which only number 2 spreads out. Items report their own end through Remove, and RestoreAll gives
 * back what is left. size and time1 are shared, so they must be set before Grow reads them.
 */
namespace BrickRunnerEnter;

/// <summary>Lends effects by number: 0, 1 and 6 last some frames, 2 flies to the runner, 3 is a coin on its way to the money bar, 4 and 5 are numbers that fade.</summary>
public partial class EfPool : CoursePool<EfPool, EfItem>
{
    const int Flying = 2, Coin = 3;

    [NotStored] public List<EfItem> itemList = new();
    public Rotation qu0 = Rotation.identity;
    public float size = 1, time1 = 0.5f;

    public GameObject CreateItem(int index, Vector3 startPos, Transform target = null, int bloodNum = 0, bool addBloodNum = false)
    {
        EfItem item = Take(index);
        Transform place = item.transform;
        if (target != null) place.SetParent(target, true);
        place.localScale = scaleV3;
        place.SetPose(startPos, qu0);
        if (index is 4 or 5) place.localPosition = startV0;
        // Number 1 sits at its parent's origin, so startPos has no effect on it.
        if (index == 1) place.SetLocalPose(Vector3.zero, qu0);
        itemList.Add(item);
        item.Init(index, bloodNum, addBloodNum);
        return item.gameObject;
    }

    /// <summary>Scatters some around a point. Those that fly come back to the runner.</summary>
    public void Create(int index, Vector3 startPos, int count, double num, Action ac)
    {
        for (int i = 0; i < count; i++)
        {
            EfItem item = Take(index);
            Transform place = item.transform;
            place.localScale = scaleV3;
            place.SetPose(startPos, qu0);
            itemList.Add(item);
            item.Init(index, 0, false);
            if (index != Flying) continue;
            (size, time1) = (1.2f, 0.5f);
            Grow(item, Chance.Range(-180, 180));
            float distance = Chance.Range(0.6f, 1.7f);
            (float sin, float cos) = MathF.SinCos(2 * MathF.PI * i / count);
            // With a count of 4 the angles are 0, 90, 180 and 270 degrees: the items open into a
            // ring and rise by 1 before Init2 sends them to the runner.
            place.TweenPosition(startPos + new Vector3(sin * distance, 1, cos * distance), 0.4f).RealTime().OnEnd(() =>
            {
                if (ac is not null) item.Init2(count, num, ac);
            });
        }
    }

    void Grow(EfItem item, float turn)
    {
        item.transform.TweenScale(size, time1);
        item.transform.TweenRotation(new Vector3(0, turn, 0), Chance.Range(0.25f, 0.35f)).Loop(-1);
    }

    public void Remove(EfItem item)
    {
        // The turn from Grow loops without end and would go on after the item is given back.
        Tweens.Stop(item.transform);
        itemList.Remove(item);
        GiveBack(item);
    }

    public void RestoreAll()
    {
        foreach (EfItem item in itemList) GiveBack(item);
        itemList = new();
    }
}
