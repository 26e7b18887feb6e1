namespace Engine;

/// <summary>A shape that a query moves through the world or compares with it: sphere, turned box or capsule.</summary>
public readonly struct Probe
{
    internal readonly Solid solid;

    Probe(Solid solid) => this.solid = solid;

    public static Probe Point(Vector3 point) => Sphere(point, 0);
    public static Probe Sphere(Vector3 center, float radius) => new(Solid.Ball(center, radius));
    public static Probe Box(Vector3 center, Vector3 halfSize, Rotation rotation) => new(Solid.Box(center, rotation, halfSize));
    public static Probe Box(Vector3 center, Vector3 halfSize) => Box(center, halfSize, Rotation.identity);

    /// <summary>Given by the centres of its two round ends.</summary>
    public static Probe Capsule(Vector3 from, Vector3 to, float radius) => new(Solid.Capsule(from, to, radius));
}
