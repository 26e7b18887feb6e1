namespace Engine;

/// <summary>
/// The flat world of colliders in the x-y plane: rays, sweeps, overlaps and its settings. Queries see every transform and
/// collider as it is now. Without layers they see all but layer 2. A collider that a ray starts in is its first hit, at
/// distance 0.
/// </summary>
public static partial class Physics2D
{
    /// <summary>All layers but 2, "Ignore Raycast".</summary>
    public const int DefaultLayers = Physics.DefaultLayers;
    public const int AllLayers = Physics.AllLayers;

    internal static ColliderWorld world;

    static RayHit2D[] Tell(List<Found> found, float length) =>
        found.Count == 0 ? [] : found.ConvertAll(f => new RayHit2D(f, length)).ToArray();

    static int Tell(List<Found> found, float length, RayHit2D[] into)
    {
        int count = Math.Min(found.Count, into.Length);
        for (int i = 0; i < count; i++) into[i] = new RayHit2D(found[i], length);
        return count;
    }

    /// <summary>The nearest collider on a ray. A length of 0 tests the point.</summary>
    public static RayHit2D Raycast(Vector2 origin, Vector2 direction, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        world.Raycast(origin, direction.normalized, length, layers, triggers, out Found found) ? new RayHit2D(found, length) : default;

    public static RayHit2D Linecast(Vector2 from, Vector2 to, int layers = DefaultLayers, bool triggers = true) =>
        Raycast(from, to - from, Vector2.Distance(from, to), layers, triggers);

    /// <summary>Every collider on the ray, nearest first.</summary>
    public static RayHit2D[] RaycastAll(Vector2 origin, Vector2 direction, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.RaycastAll(origin, direction.normalized, length, layers, triggers), length);

    /// <summary>Fills the buffer, nearest first, and returns the count.</summary>
    public static int RaycastAll(Vector2 origin, Vector2 direction, RayHit2D[] into, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.RaycastAll(origin, direction.normalized, length, layers, triggers), length, into);

    /// <summary>Moves a shape until it meets a collider; one that it overlaps at the start is hit at distance 0.</summary>
    public static RayHit2D Sweep(Probe2D shape, Vector2 direction, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        world.Sweep(shape.solid, direction.normalized, length, layers, triggers, out Found found) ? new RayHit2D(found, length) : default;

    public static RayHit2D[] SweepAll(Probe2D shape, Vector2 direction, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.SweepAll(shape.solid, direction.normalized, length, layers, triggers), length);

    public static int SweepAll(Probe2D shape, Vector2 direction, RayHit2D[] into, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.SweepAll(shape.solid, direction.normalized, length, layers, triggers), length, into);

    /// <summary>The colliders that a shape overlaps, oldest first.</summary>
    public static Collider2D[] Overlap(Probe2D shape, int layers = DefaultLayers, bool triggers = true) =>
        world.Overlap(shape.solid, layers, triggers).ConvertAll(static e => (Collider2D)e.part).ToArray();

    public static int Overlap(Probe2D shape, Collider2D[] into, int layers = DefaultLayers, bool triggers = true)
    {
        List<ColliderEntry> found = world.Overlap(shape.solid, layers, triggers);
        int count = Math.Min(found.Count, into.Length);
        for (int i = 0; i < count; i++) into[i] = (Collider2D)found[i].part;
        return count;
    }

    /// <summary>A collider at a point, the oldest of several, or null.</summary>
    public static Collider2D At(Vector2 point, int layers = DefaultLayers, bool triggers = true)
    {
        List<ColliderEntry> found = world.Overlap(Solid.Ball(point, 0), layers, triggers);
        return found.Count > 0 ? (Collider2D)found[0].part : null;
    }

    /// <summary>Whether a shape overlaps any collider.</summary>
    public static bool Touches(Probe2D shape, int layers = DefaultLayers, bool triggers = true) =>
        world.Overlap(shape.solid, layers, triggers, firstOnly: true).Count > 0;
}
