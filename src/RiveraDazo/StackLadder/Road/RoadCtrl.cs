namespace StackLadderEnter;

/// <summary>
/// The roads, one for each kind of run, and where things on them are in the world. A place on a road is a distance along it,
/// and an offset: x to the right, y up, z further along.
/// </summary>
public class RoadCtrl : Singleton<RoadCtrl>
{
    public GameType curGameType;
    public Dictionary<GameType, RoadProxy> roadDic = new();
    public Transform roadCtrlTR;

    /// <summary>Shared by all questions.</summary>
    public SplineFollower splineFollower;

    public void Init()
    {
        roadCtrlTR = new GameObject("RoadCtrl").transform;
        SpawnFollow();
        Send.RegisterMsg(SendType.TotalReset, TotalReset);
    }

    public void SpawnFollow()
    {
        if (splineFollower != null) return;
        GameObject made = ObjectPool.Instance.GetObj("SplineFollower");
        splineFollower = made.GetComponent<SplineFollower>();
        splineFollower.follow = false;
        made.transform.SetParent(ObjectPool.Instance.ObjectPoolTR, true);
    }

    public void Clear()
    {
        roadDic.Clear();
        if (roadCtrlTR != null) DestroyNow(roadCtrlTR.gameObject);
        roadCtrlTR = null;
        splineFollower = null;
        Send.UnregisterMsg(SendType.TotalReset, TotalReset);
    }

    public void InitRoad()
    {
        curGameType = BattleCtrl.Instance.curGameType;
        if (curGameType != GameType.None && !roadDic.ContainsKey(curGameType)) CreateRoad();
        foreach ((GameType type, RoadProxy road) in roadDic) road.gameObject.SetActive(type == curGameType);
        if (roadDic.TryGetValue(curGameType, out RoadProxy current)) current.CreateRoad();
    }

    public void CreateRoad()
    {
        var holder = new GameObject(curGameType.ToString()).transform;
        holder.SetParent(roadCtrlTR, false);
        GameObject road = ObjectPool.Instance.GetObj(curGameType + "/Road");
        road.transform.SetParent(holder, false);
        road.SetActive(true);
        var proxy = Util.AddMissingComponent<RoadProxy>(road);
        proxy.Init();
        roadDic[curGameType] = proxy;
    }

    public void TotalReset(object[] _)
    {
        foreach (RoadProxy road in roadDic.Values)
        {
            road.Reset();
            road.gameObject.SetActive(false);
        }
    }

    public RoadProxy GetRoad(GameType type) => roadDic.GetValueOrDefault(type);

    public float GetTotalLength(List<Spline> chain) => chain.Sum(piece => piece.length);

    public PointData GetSplinePoint(Spline spline, float progress)
    {
        SpawnFollow();
        splineFollower.spline = spline;
        splineFollower.SetDistance(Maths.Clamp01(progress) * spline.length);
        Transform at = splineFollower.transform;
        return new PointData(at.position, at.eulerAngles) { dir = at.forward };
    }

    public PointData GetSplineListPoint(List<Spline> chain, float progress, float totalLength)
    {
        float distance = Maths.Clamp01(progress) * totalLength, passed = 0;
        foreach (Spline piece in chain)
        {
            float length = piece.length;
            if (passed + length >= distance) return GetSplinePoint(piece, (distance - passed) / length);
            passed += length;
        }
        // Rounding must not throw what stands at the very end to the world's origin.
        return chain.Count > 0 && distance - passed < 0.01f ? GetSplinePoint(chain[^1], 1) : new PointData();
    }

    public PointData LocalToWorldPoint(List<Spline> chain, float x, float y, float z, float progress) => Beside(chain, x, y, progress, GetTotalLength(chain));

    PointData Beside(List<Spline> chain, float x, float y, float progress, float totalLength)
    {
        PointData point = GetSplineListPoint(chain, progress, totalLength);
        point.dir.y = 0;
        (float sin, float cos) = MathF.SinCos(float.DegreesToRadians(ToolMgr.Instance.SignedAngleBetween(Vector3.forward, point.dir, Vector3.up)));
        point.pos += new Vector3(x * cos, y, -x * sin);
        return point;
    }

    /// <summary>
    /// Puts something where its template lies, as if the world's z axis were the road. A spline's points are bent along it one by
    /// one.
    /// </summary>
    public void SetItemPos(Transform item, Transform template, List<Spline> chain, float startProgress)
    {
        float length = GetTotalLength(chain);
        Vector3 at = template.position;
        PointData point = LocalToWorldPoint(chain, at.x, at.y, at.z, at.z / length + startProgress);
        item.position = point.pos;
        item.eulerAngles = point.euler;
        Spline spline = item.GetComponent<Spline>(), model = template.GetComponent<Spline>();
        if (spline != null && model != null) SetPoints(spline, Bend(chain, model.points.Select(p => template.TransformPoint(p)).ToList(), model.length, startProgress));
    }

    /// <summary>A spline's points in the world, bent along the road.</summary>
    public List<Vector3> GetSplinePoints(List<Spline> chain, Spline spline, float progress)
    {
        spline.Rebuild();
        return Bend(chain, spline.points, spline.length, progress);
    }

    List<Vector3> Bend(List<Spline> chain, List<Vector3> points, float splineLength, float progress)
    {
        float length = GetTotalLength(chain), run = 0;
        var bent = new SortedDictionary<double, Vector3>();
        for (int i = 0; i < points.Count; i++)
        {
            if (i > 0) run += Vector3.Distance(points[i - 1], points[i]);
            Vector3 p = points[i];
            // Of two points as close as that one is enough.
            bent[Math.Round(run / splineLength, 2)] = Beside(chain, p.x, p.y, progress + p.z / length, length).pos;
        }
        return [.. bent.Values];
    }

    public static void SetPoints(Spline spline, List<Vector3> world)
    {
        spline.points = world.ConvertAll(p => spline.transform.InverseTransformPoint(p));
        spline.Rebuild();
    }

    /// <summary>The first piece with rails that ends at or behind a place.</summary>
    /// <returns>Null, from 0 to 0, when there is none.</returns>
    public Spline GetNextTrack(List<Spline> chain, float progress, out float startDis, out float endDis)
    {
        float length = GetTotalLength(chain);
        endDis = 0;
        foreach (Spline piece in chain)
        {
            startDis = endDis;
            endDis += piece.length;
            if (endDis / length >= progress && piece.GetComponent<SplineProxy>() != null) return piece;
        }
        startDis = endDis = 0;
        return null;
    }
}
