namespace DovoriDozezoriEnter;

/// <summary>Ways between the points of a board: neighbours with nothing between them.</summary>
public class PointGraph : Component, IPlaces
{
    /// <summary>Across a cell's corner, but not over a cell.</summary>
    const float Neighbour = 1.5f;

    public Transform root;
    readonly PathSearch search = new();
    Vector3[] points = [];
    readonly List<int> found = new();

    public int count => points.Length;

    public void Scan() => points = root.Cast<Transform>().Select(p => p.position).ToArray();

    public void TellWays(int place, PathSearch search)
    {
        for (int i = 0; i < points.Length; i++)
        {
            float distance = LeastCost(place, i);
            if (i != place && distance <= Neighbour && IsOpen(points[place], points[i])) search.Way(i, distance);
        }
    }

    static bool IsOpen(Vector3 from, Vector3 to)
    {
        Vector3 up = Vector3.up * 0.5f;
        return !Physics.Linecast(from + up, to + up, out RayHit hit, DatasInfo.instance.layerMask, false) || hit.gameObject.tag != nameof(Obst.Obstacle);
    }

    public float LeastCost(int from, int to) => Vector3.Distance(points[from], points[to]);

    /// <summary>The corners of a way; empty when there is none.</summary>
    public void Find(Vector3 from, Vector3 to, List<Vector3> way)
    {
        way.Clear();
        if (points.Length == 0 || !search.Find(this, Nearest(from), Nearest(to), found)) return;
        foreach (int i in found) way.Add(points[i]);
        way.Add(to);
    }

    int Nearest(Vector3 point) => Enumerable.Range(0, points.Length).MinBy(i => Vector3.Distance(points[i], point));
}
