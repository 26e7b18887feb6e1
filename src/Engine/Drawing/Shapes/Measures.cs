namespace Engine;

/// <summary>How large and how round a shape is. A value below 0 means the shape's own.</summary>
public struct Measures
{
    /// <summary>Width, height and depth over all, in metres.</summary>
    public Vector3 size;

    /// <summary>Radius of the edges.</summary>
    public float round;

    /// <summary>Wall of a tube, ring, arch or gear.</summary>
    public float thick;

    /// <summary>Steps of stairs, points of a star, teeth of a gear, sides of a gem or a round body; for a rock the one of many forms.</summary>
    public int count;

    public Measures(Vector3 size, float round = -1, float thick = -1, int count = -1)
    {
        this.size = size;
        this.round = round;
        this.thick = thick;
        this.count = count;
    }

    /// <summary>What a shape has when nothing is said.</summary>
    public static Measures Of(ShapeKind kind) => kind switch
    {
        ShapeKind.Capsule or ShapeKind.Cylinder => new(new(1, 2, 1), 0),
        ShapeKind.Plane => new(new(10, 0, 10), 0),
        ShapeKind.Quad => new(new(1, 1, 0), 0),
        ShapeKind.RoundedBox => new(Vector3.one, 0.12f),
        ShapeKind.RoundedCylinder => new(Vector3.one, 0.12f),
        ShapeKind.Cone => new(Vector3.one, 0.06f),
        ShapeKind.Ring => new(new(1, 0.24f, 1), 0, 0.24f),
        ShapeKind.Tube => new(Vector3.one, 0.03f, 0.12f),
        ShapeKind.Wedge => new(Vector3.one, 0.04f),
        ShapeKind.Stairs => new(Vector3.one, 0.03f, 0, 4),
        ShapeKind.Arch => new(new(1.4f, 1.4f, 0.4f), 0.05f, 0.28f),
        ShapeKind.Disc => new(new(1, 0.1f, 1), 0.04f),
        ShapeKind.Coin => new(new(1, 1, 0.16f), 0.05f),
        ShapeKind.Star => new(new(1, 1, 0.3f), 0.07f, 0, 5),
        ShapeKind.Heart => new(new(1, 0.92f, 0.36f), 0.12f),
        ShapeKind.Gem => new(new(1, 0.9f, 1), 0, 0, 8),
        ShapeKind.Arrow => new(new(0.8f, 1, 0.25f), 0.05f),
        ShapeKind.Gear => new(new(1, 1, 0.25f), 0.03f, 0.3f, 8),
        ShapeKind.Rock => new(new(1, 0.8f, 1), 0, 0, 1),
        _ => new(Vector3.one, 0),
    };

    internal readonly Measures Or(Measures other) => new(
        size, round < 0 ? other.round : round, thick < 0 ? other.thick : thick, count < 0 ? other.count : count);
}
