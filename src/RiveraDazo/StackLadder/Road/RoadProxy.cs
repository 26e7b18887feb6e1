/*
 * Chains pooled spline pieces into a road and sets pooled item groups along it. AddRoadLine has to
 * lay the pieces before SpawnItem places things on them, because an item's distance is measured
 * over the chain as it stands and stops at its end. Reset hands both back to the pool and empties
 * the lists. The empty virtual methods are hooks, of which InitMsg and ClearMsg run on enabling
 * and disabling.
 */
namespace StackLadderEnter;

/// <summary>A road: pieces end to end, and what stands on them.</summary>
public class RoadProxy : Component
{
    public List<Spline> roadList = new();
    public List<ItemProxy> itemList = new();

    public virtual void Init() { }
    public virtual void InitMsg() { }
    public virtual void ClearMsg() { }
    public virtual void CreateRoad() { }

    public override void OnEnable() => InitMsg();
    public override void OnDisable() => ClearMsg();

    public virtual void Reset()
    {
        foreach (Spline piece in roadList)
        {
            SplineProxy rails = piece.GetComponent<SplineProxy>();
            if (rails != null) rails.Reset();
            ObjectPool.Instance.Reclaim(piece.gameObject, false);
        }
        roadList.Clear();
        foreach (ItemProxy item in itemList)
        {
            // Restores the template layout before the group goes back, since Init does not record
            // it again on reuse.
            item.Reset();
            ObjectPool.Instance.Reclaim(item.gameObject, false);
        }
        itemList.Clear();
    }

    public virtual void AddRoadLine(string path)
    {
        GameObject made = ObjectPool.Instance.GetObj(path);
        Spline piece = made == null ? null : made.GetComponent<Spline>();
        if (piece == null)
        {
            Log.Error("sc is null  ：" + path);
            return;
        }
        made.transform.SetParent(transform, true);
        // Joined before it is added to the list, or the piece would be lined up with its own end.
        Join(piece, roadList);
        made.SetActive(true);
        roadList.Add(piece);
        SplineProxy rails = made.GetComponent<SplineProxy>();
        if (rails != null) rails.RefreshItem();
    }

    /// <summary>Puts a piece, or the stairs, at the end of a road.</summary>
    public static void Join(Spline piece, List<Spline> road)
    {
        PlaceAtEnd(piece.transform, road);
        piece.Rebuild();
    }

    protected static void PlaceAtEnd(Transform next, List<Spline> road)
    {
        if (road.Count == 0)
        {
            next.SetPose(Vector3.zero, Rotation.identity);
            return;
        }
        Spline last = road[^1];
        Vector3 end = last.GetPoint(last.points.Count - 1);
        // The last two points give the heading, so a piece needs at least two: (0, 0, 90) and (0,
        // 0, 100) put the next one at (0, 0, 100), facing +z.
        next.SetPose(end, Rotation.LookRotation(end - last.GetPoint(last.points.Count - 2)));
    }

    public virtual void SpawnItem(string itemName, float distance)
    {
        GameObject made = ObjectPool.Instance.GetObj("StackRoller/Item/" + itemName);
        if (made == null) return;
        ItemProxy item = Util.AddMissingComponent<ItemProxy>(made);
        item.Init();
        item.SetTotalProgress(roadList, distance);
        made.SetActive(true);
        itemList.Add(item);
    }
}
