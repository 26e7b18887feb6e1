namespace Engine;

/// <summary>Any flat shape. Of several closed lines, one inside another is a hole.</summary>
public sealed class PolygonCollider2D : Collider2D
{
    [Stored("paths")] PolygonPath[] _paths = [new() { points = [new(0, 0.5f), new(-0.5f, -0.5f), new(0.5f, -0.5f)] }];

    /// <summary>The shape cut into convex pieces, or null when it must be cut anew.</summary>
    List<Vector2[]> pieces;

    public int pathCount
    {
        get => _paths.Length;
        set
        {
            int before = _paths.Length;
            Array.Resize(ref _paths, value);
            for (int i = before; i < value; i++) _paths[i] = new PolygonPath { points = [] };
            Changed();
        }
    }

    /// <summary>The points of the first path; writing leaves this path alone.</summary>
    public Vector2[] points { get => GetPath(0); set { _paths = [new PolygonPath { points = (Vector2[])value.Clone() }]; Changed(); } }

    public Vector2[] GetPath(int index) => (Vector2[])_paths[index].points.Clone();

    public void SetPath(int index, Vector2[] points)
    {
        _paths[index].points = (Vector2[])points.Clone();
        Changed();
    }

    void Changed()
    {
        pieces = null;
        ShapeChanged();
    }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        pieces ??= PolygonCutter.Cut(Array.ConvertAll(_paths, static p => p.points));
        Span<Vector2> corners = stackalloc Vector2[PolygonCutter.MostCorners];
        foreach (Vector2[] piece in pieces)
        {
            for (int i = 0; i < piece.Length; i++) corners[i] = Placed(placing, piece[i].x, piece[i].y);
            entry.AddPlate(corners[..piece.Length], 0);
        }
    }
}
