namespace Engine;

/// <summary>A flat shape that a query moves through the x-y plane or compares with it: point, circle or turned box.</summary>
public readonly struct Probe2D
{
    internal readonly Solid solid;

    Probe2D(Solid solid) => this.solid = solid;

    public static Probe2D Point(Vector2 point) => Circle(point, 0);
    public static Probe2D Circle(Vector2 center, float radius) => new(Solid.Ball(center, radius));

    /// <summary>A box of this whole size, turned counter-clockwise by some degrees.</summary>
    public static Probe2D Box(Vector2 center, Vector2 size, float degrees = 0) =>
        new(Solid.Box(center, Rotation.Euler(0, 0, degrees), new Vector3(size.x / 2, size.y / 2, Solid.FlatDepth)));
}
