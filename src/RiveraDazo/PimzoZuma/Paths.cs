namespace vuskPimzoZadiEnter;

/// <summary>The level's paths, smoothed as the object wakes: it must not be scaled or moved before.</summary>
public class Paths : ScenePart<Paths>
{
    const int SamplesANode = 5;

    /// <summary>By path.</summary>
    public readonly List<Vector3>[] waypoints = [new(), new()];

    public override void Awake()
    {
        base.Awake();
        foreach ((int k, PathNodes path) in GetComponents<PathNodes>().Index()) waypoints[k] = Smooth(path.nodes);
    }

    /// <summary>A Catmull-Rom line through the nodes. Its first point is the first sample, not the first node.</summary>
    public static List<Vector3> Smooth(List<Vector3> nodes)
    {
        if (nodes.Count < 2) return [.. nodes];
        bool isClosed = nodes[0] == nodes[^1];
        Vector3 before = isClosed ? nodes[^2] : nodes[0] * 2 - nodes[1], after = isClosed ? nodes[1] : nodes[^1] * 2 - nodes[^2];
        List<Vector3> points = [before, .. nodes, after];
        int count = points.Count * SamplesANode;
        var line = new List<Vector3>(count);
        for (int i = 1; i <= count; i++)
        {
            float way = (float)i / count * (points.Count - 3);
            int s = Math.Min((int)way, points.Count - 4);
            float u = way - s;
            Vector3 a = points[s], b = points[s + 1], c = points[s + 2], d = points[s + 3];
            line.Add(0.5f * ((-a + 3 * b - 3 * c + d) * (u * u * u) + (2 * a - 5 * b + 4 * c - d) * (u * u) + (c - a) * u + 2 * b));
        }
        return line;
    }
}
