namespace RunAndShootEnter;

/// <summary>The level map: a button on each marker, and the camera's way past them.</summary>
public class MapBehaviour : Component
{
    /// <summary>So far the way reaches past both ends.</summary>
    const float Lead = 3;

    public static MapBehaviour Instance;

    public GameObject[] pointTrans;
    public GameObject levelGo, parentTrans;
    public List<LevelEventClick> levelList;

    /// <summary>Points from one marker to the next.</summary>
    public int number = 10;

    /// <summary>From this marker on the way leads along them; the first ones are all seen from its start.</summary>
    public int startId = 3;

    public override void Awake() => Instance = this;
    public override void Start() => CreateLevelInfo();

    public void CreateLevelInfo()
    {
        levelList = new();
        for (int i = 0; i < pointTrans.Length; i++)
        {
            var level = Copy(levelGo, pointTrans[i].transform.position, Rotation.identity, parentTrans.transform).GetComponent<LevelEventClick>();
            level.InitData(i + 1);
            levelList.Add(level);
            pointTrans[i].SetActive(false);
            level.gameObject.SetActive(true);
        }
    }

    public List<Vector3> GetRoutePosition()
    {
        var route = new List<Vector3>();
        void Add(Vector3 from, Vector3 way)
        {
            Vector3 step = way / number;
            for (int k = 0; k < number; k++) route.Add(from += step);
        }
        Vector3 lead = Vector3.forward * Lead;
        Add(pointTrans[0].transform.position - lead, lead);
        for (int i = startId; i < pointTrans.Length - 1; i++) Add(pointTrans[i].transform.position, pointTrans[i + 1].transform.position - pointTrans[i].transform.position);
        Add(pointTrans[^1].transform.position, lead);
        return route;
    }

    /// <summary>A smooth way.</summary>
    public List<Vector3> GetCurveRoutePosition()
    {
        Vector3 lead = Vector3.forward * Lead;
        List<Vector3> control = [pointTrans[0].transform.position - lead, .. pointTrans.Select(point => point.transform.position), pointTrans[^1].transform.position + lead];
        int count = number * pointTrans.Length;
        return Enumerable.Range(0, count).Select(i => RecuesionBezier(control, (float)i / count)).ToList();
    }

    /// <summary>(The name is fixed.)</summary>
    public Vector3 RecuesionBezier(List<Vector3> points, float t)
    {
        while (points.Count > 1) points = points.Zip(points.Skip(1), (a, b) => (1 - t) * a + t * b).ToList();
        return points[0];
    }

    public int GetCurRouteId(int targetLevel) => number * (targetLevel - startId - 1);
    public int GetIntervalLength() => number;
}
