namespace Engine;

/// <summary>Finds the object under the pointer. Cameras say where a point leads, the physics worlds what is met there.</summary>
static class PointerRays
{
    const int NeverHit = 1 << 2;

    /// <summary>The way from the pointer into the world through one camera.</summary>
    /// <param name="depth">Cameras drawn later are asked first.</param>
    /// <param name="layers">What the camera draws and lets the pointer reach.</param>
    public readonly record struct Way(float depth, int layers, Ray ray, float length);

    /// <summary>The nearest collider on a ray, triggers too.</summary>
    public delegate bool World(Ray ray, float length, int layers, out GameObject hit, out float distance);

    /// <summary>The ways through all active cameras that show the screen point. Set by the drawing module.</summary>
    public static Action<Vector2, List<Way>> ways;

    /// <summary>The 3D and the 2D world.</summary>
    public static readonly List<World> worlds = new();

    static readonly List<Way> found = new();

    /// <summary>The nearest hit of the first camera that has one, or null.</summary>
    public static GameObject Find(Vector2 point)
    {
        if (ways is null) return null;
        found.Clear();
        ways(point, found);
        found.Sort(static (a, b) => b.depth.CompareTo(a.depth));
        foreach (Way way in found)
        {
            GameObject nearest = null;
            float best = float.PositiveInfinity;
            foreach (World world in worlds)
                if (world(way.ray, way.length, way.layers & ~NeverHit, out GameObject hit, out float distance) && distance < best)
                    (nearest, best) = (hit, distance);
            if (nearest is not null) return nearest;
        }
        return null;
    }

    internal static void Reset()
    {
        ways = null;
        worlds.Clear();
    }
}
