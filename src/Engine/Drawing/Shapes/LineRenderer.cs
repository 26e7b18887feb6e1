namespace Engine;

/// <summary>A line through points. Games read the points back, and change them at any time.</summary>
public sealed class LineRenderer : RibbonRenderer
{
    public List<Vector3> points = new();

    /// <summary>The points stand in the world; otherwise they move with the object.</summary>
    public bool inWorld = true;

    /// <summary>Goes on from the last point to the first.</summary>
    public bool closed;

    readonly List<Vector3> path = new();

    public override Bounds bounds
    {
        get
        {
            if (points.Count == 0) return new Bounds(transform.position, Vector3.zero);
            var box = new Bounds(points[0], Vector3.zero);
            foreach (Vector3 point in points) box.Encapsulate(point);
            if (!inWorld) box = box.Transformed(transform.localToWorld);
            box.Expand(largestWidth);
            return box;
        }
    }

    protected internal override void Draw(DrawCollector into)
    {
        if (points.Count < 2) return;
        path.Clear();
        foreach (Vector3 point in points) path.Add(inWorld ? point : transform.TransformPoint(point));
        if (closed) path.Add(path[0]);
        Begin(into, path.Count);
        Band(into, path);
        End(into, bounds);
    }
}
