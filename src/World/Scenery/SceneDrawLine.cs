/// <summary>Lays out a route of levels: nodes one above the other, joined by curves of evenly spaced dots.</summary>
public partial class SceneDrawLine : Component
{
    /// <summary>Where the first node stands above the lower edge.</summary>
    const float FirstHeight = 150;

    public Rectangle bgRoot;
    public GameObject levelPrefab, pathNodePrefab, pathPrefab, levelNode, pathNode;

    /// <summary>How many nodes are made.</summary>
    public int _SegmentNum = 10;

    /// <summary>From dot to dot.</summary>
    public float pathoffset = 25;

    /// <summary>So far around a node there are no dots.</summary>
    public float OffsetPass = 75;

    /// <summary>
    /// Dots by the curve's index, from 0; null until the first build. The groups in the scene are
    /// named from 1.
    /// </summary>
    [NotStored] public Dictionary<int, List<Vector3>> m_PathPoss;

    /// <summary>Samples a curve.</summary>
    public int beSegmNum = 100;

    /// <summary>
    /// Entry i joins node i to node i + 1, so there is one curve fewer than nodes.
    /// </summary>
    [NotStored] public List<levelData> LevelPathData = new();

    int nodeCount => levelNode == null ? 0 : levelNode.transform.childCount;

    /// <summary>
    /// The loop does not run for 0 and 1, which give 1. From 35 on the result is too large for a
    /// float and becomes infinity.
    /// </summary>
    public static float fact(int n)
    {
        float product = 1;
        for (int i = 2; i <= n; i++) product *= i;
        return product;
    }

    /// <summary>
    /// Weighs each point by its Bernstein term, for any number of points: three points at t 0.5
    /// count 0.25, 0.5 and 0.25. Pow(0, 0) is 1, so t 0 gives the first point and t 1 the last.
    /// </summary>
    public static Vector3 Bezier(Vector3[] posArr, float t)
    {
        int degree = posArr.Length - 1;
        Vector3 sum = Vector3.zero;
        for (int i = 0; i <= degree; i++)
            sum += fact(degree) / (fact(i) * fact(degree - i)) * MathF.Pow(1 - t, degree - i) * MathF.Pow(t, i) * posArr[i];
        return sum;
    }

    /// <summary>Without the curve's first point.</summary>
    public static Vector3[] GetPowerBeizerList(Vector3[] PosArr, int segmentNum)
    {
        var points = new Vector3[segmentNum];
        // Four segments give t 0.25, 0.5, 0.75 and 1; the cast keeps the division from being cut
        // to whole numbers.
        for (int i = 1; i <= segmentNum; i++) points[i - 1] = Bezier(PosArr, i / (float)segmentNum);
        return points;
    }

    public static Vector3 CalculateThreePowerBezierPoint(float t, Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3)
    {
        float u = 1 - t;
        return u * u * u * p0 + 3 * t * u * u * p1 + 3 * t * t * u * p2 + t * t * t * p3;
    }

    /// <summary>
    /// Zero for an index out of range may also be a node's true position, so it does not prove a
    /// failure.
    /// </summary>
    public Vector3 GetlevelPosByIndex(int index) => index >= 0 && index < nodeCount ? levelNode.transform.GetChild(index).position : Vector3.zero;

    public void InitBeizerList()
    {
        LevelPathData.Clear();
        for (int i = 1; i < nodeCount; i++)
        {
            // With both inner points in the middle the curve is a straight line until
            // SetBeizerListp1p2 bends it.
            Vector3 from = GetlevelPosByIndex(i - 1), to = GetlevelPosByIndex(i), middle = (from + to) / 2;
            LevelPathData.Add(new levelData { p0 = from, p1 = middle, p2 = middle, p3 = to });
        }
    }

    public void ClearBeizerList()
    {
        LevelPathData.Clear();
        InitBeizerList();
    }

    void NeedCurves()
    {
        // Curves are made only when there are none, so inner points that were set by hand survive.
        if (LevelPathData.Count == 0) InitBeizerList();
    }

    public int GetBeizerListCount()
    {
        NeedCurves();
        return LevelPathData.Count;
    }

    public levelData GetBeizerList(int index)
    {
        NeedCurves();
        if (index >= LevelPathData.Count)
        {
            Log.Error("获取贝塞尔曲线数据失败 index:" + index);
            return null;
        }
        // All curves are sampled, not just the one asked for, so a later path build finds new
        // points for each.
        for (int i = 0; i < LevelPathData.Count && i + 1 < nodeCount; i++) Sample(LevelPathData[i]);
        return LevelPathData[index];
    }

    void Sample(levelData curve)
    {
        curve.BezierPosDataList.Clear();
        // With beSegmNum 100, t runs from 0 to 0.99: the first point is included and p3 itself is
        // not.
        for (int i = 0; i < beSegmNum; i++) curve.BezierPosDataList.Add(curve.At(i / (float)beSegmNum));
    }

    public void SetBeizerListp1p2(int index, Vector3 p1, Vector3 p2)
    {
        NeedCurves();
        if (index >= 0 && index < LevelPathData.Count) (LevelPathData[index].p1, LevelPathData[index].p2) = (p1, p2);
    }

    /// <summary>
    /// A node that moves ends one curve and begins the next, so node n needs this for n - 1 and n.
    /// The inner points stay where they are.
    /// </summary>
    public void UpdateBeizerListp0p3(int index)
    {
        if (index >= 0 && index + 1 < nodeCount && index < LevelPathData.Count)
            (LevelPathData[index].p0, LevelPathData[index].p3) = (GetlevelPosByIndex(index), GetlevelPosByIndex(index + 1));
    }
}
