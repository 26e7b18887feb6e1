namespace Engine;

/// <summary>
/// The 3D world of colliders: rays, sweeps, overlaps and its settings. Queries see every transform and collider as it is
/// now. Without layers they see all but layer 2; directions need no length.
/// </summary>
public static partial class Physics
{
    /// <summary>All layers but 2, "Ignore Raycast".</summary>
    public const int DefaultLayers = ~(1 << 2);
    public const int AllLayers = ~0;

    internal static ColliderWorld world;

    static bool Tell(bool any, in Found found, out RayHit hit)
    {
        hit = any ? new RayHit(found) : default;
        return any;
    }

    static RayHit[] Tell(List<Found> found) => found.Count == 0 ? [] : found.ConvertAll(static f => new RayHit(f)).ToArray();

    static int Tell(List<Found> found, RayHit[] into)
    {
        int count = Math.Min(found.Count, into.Length);
        for (int i = 0; i < count; i++) into[i] = new RayHit(found[i]);
        return count;
    }

    /// <summary>The nearest collider on a ray. One that the ray starts in is passed over.</summary>
    public static bool Raycast(Ray ray, out RayHit hit, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.Raycast(ray.origin, ray.direction, length, layers, triggers, out Found found), found, out hit);

    public static bool Raycast(Vector3 origin, Vector3 direction, out RayHit hit, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Raycast(new Ray(origin, direction), out hit, length, layers, triggers);

    public static bool Raycast(Vector3 origin, Vector3 direction, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        world.Raycast(origin, direction.normalized, length, layers, triggers, out _);

    /// <summary>Whether a collider lies between two points.</summary>
    public static bool Linecast(Vector3 from, Vector3 to, out RayHit hit, int layers = DefaultLayers, bool triggers = true) =>
        Raycast(from, to - from, out hit, Vector3.Distance(from, to), layers, triggers);

    /// <summary>Every collider on the ray, nearest first.</summary>
    public static RayHit[] RaycastAll(Ray ray, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.RaycastAll(ray.origin, ray.direction, length, layers, triggers));

    /// <summary>Fills the buffer, nearest first, and returns the count.</summary>
    public static int RaycastAll(Ray ray, RayHit[] into, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.RaycastAll(ray.origin, ray.direction, length, layers, triggers), into);

    /// <summary>
    /// Casts many rays beside the frame. They see the colliders as they are now and are done before the next physics step.
    /// Both arrays belong to the job until then; a ray that meets nothing leaves an empty hit.
    /// </summary>
    public static JobHandle RaycastLater(RayQuery[] rays, RayHit[] hits, int count, int batchSize = 16) => world.RaycastLater(rays, hits, count, batchSize);

    /// <summary>Moves a shape until it meets a collider. What it overlaps at the start is passed over.</summary>
    public static bool Sweep(Probe shape, Vector3 direction, out RayHit hit, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.Sweep(shape.solid, direction.normalized, length, layers, triggers, out Found found), found, out hit);

    /// <summary>Every collider that the moved shape meets, nearest first; what it overlaps at the start has distance 0.</summary>
    public static RayHit[] SweepAll(Probe shape, Vector3 direction, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.SweepAll(shape.solid, direction.normalized, length, layers, triggers));

    public static int SweepAll(Probe shape, Vector3 direction, RayHit[] into, float length = float.PositiveInfinity, int layers = DefaultLayers, bool triggers = true) =>
        Tell(world.SweepAll(shape.solid, direction.normalized, length, layers, triggers), into);

    /// <summary>The colliders that a shape overlaps, oldest first.</summary>
    public static Collider[] Overlap(Probe shape, int layers = DefaultLayers, bool triggers = true) =>
        world.Overlap(shape.solid, layers, triggers).ConvertAll(static e => (Collider)e.part).ToArray();

    public static int Overlap(Probe shape, Collider[] into, int layers = DefaultLayers, bool triggers = true)
    {
        List<ColliderEntry> found = world.Overlap(shape.solid, layers, triggers);
        int count = Math.Min(found.Count, into.Length);
        for (int i = 0; i < count; i++) into[i] = (Collider)found[i].part;
        return count;
    }

    /// <summary>Whether a shape overlaps any collider.</summary>
    public static bool Touches(Probe shape, int layers = DefaultLayers, bool triggers = true) =>
        world.Overlap(shape.solid, layers, triggers, firstOnly: true).Count > 0;
}
