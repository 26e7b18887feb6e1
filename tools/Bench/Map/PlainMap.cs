/*
 * Does one frame of marching, culling and posing on plain arrays, as the measure for the jobs. The
 * constructor fetches the tables through read, and Step then runs three loops over them. March
 * writes positions and marks rows Dirty, Cull uses those positions to list what to load and
 * unload, and the last loop turns loaded, dirty rows into poses. The order matters, as each loop
 * needs what the one before has written.
 */
namespace Bench.Map;

/// <summary>The map's tables as C# arrays, and what its systems do with them as one plain loop.</summary>
sealed class PlainMap(Func<string, double[]> read)
{
    const uint Loaded = 2, Dirty = 8, InRange = 0x40, Held = 0x200000;
    const int Level = 1;

    readonly double[] nodes = read("nodes"), starts = read("starts"), indexer = read("indexer"), positions = read("positions");
    readonly double[] states = read("states"), radii = read("radius"), ranges = read("lod"), scales = read("scales");
    readonly (Vector3 place, Vector3 scale)[] poses = new (Vector3, Vector3)[read("states").Length];
    readonly List<int> passed = new(), load = new(), unload = new();

    public void Step(Camera camera)
    {
        Plane[] sides = camera.GetFrustumPlanes()[..4];
        passed.Clear();
        load.Clear();
        unload.Clear();
        for (int i = 0; i < starts.Length; i++) March(i);
        for (int i = 0; i < states.Length; i++) Cull(i, sides);
        for (int i = 0; i < states.Length; i++)
        {
            uint state = (uint)states[i];
            // A row that is not loaded keeps its Dirty flag, so its pose is still written once it
            // is.
            if ((state & Loaded) == 0 || (state & Dirty) == 0) continue;
            float scale = (float)scales[i];
            poses[i] = (Point(i), new Vector3(scale, scale, scale));
            states[i] = state & ~Dirty;
        }
    }

    Vector3 Point(int i) => new((float)positions[3 * i], (float)positions[3 * i + 1], (float)positions[3 * i + 2]);

    /// <summary>
    /// The low eight digits are x and the rest is y, both in ten-thousandths: 430000004310000 gives
    /// x = 431 and y = 430. So x must stay below 10,000.
    /// </summary>
    static Vector2 Unpack(double place) => new((long)place % 100000000 / 10000f, (long)place / 100000000 / 10000f);

    void March(int i)
    {
        // Indices in the tables count from 1, hence each - 1. An id such as 100007 leads through %
        // 100000 to entry 7 of the indexer, whose value gives the row in the same way.
        int record = (int)starts[i] - 1, row = (int)(indexer[(int)(nodes[record] % 100000) - 1] % 100000) - 1;
        long header = (long)nodes[record + 1];
        int current = (int)(header % 10000), last = (int)(header / 10000 % 10000);
        // Node k keeps its time at record + 2k and its packed place right after. The leg runs from
        // the node before the current one, but never from below node 1.
        int from = Math.Max(current - 1, 1), to = current;
        if (nodes[record + 2 * current] < Clock.time)
        {
            passed.Add(i);
            if (current < last) (from, to) = (current, current + 1);
        }
        // At time 250 on a leg from 0 to 1000 the share is 0.25. Past the last node the clamp
        // holds it at 1, so the entity stays there.
        double share = Math.Clamp((Clock.time - nodes[record + 2 * from]) / (nodes[record + 2 * to] - nodes[record + 2 * from]), 0, 1);
        Vector2 place = Vector2.Lerp(Unpack(nodes[record + 2 * from + 1]), Unpack(nodes[record + 2 * to + 1]), (float)share);
        uint state = (uint)states[row];
        if ((state & Held) != 0) return;
        (positions[3 * row], positions[3 * row + 2]) = (place.x, place.y);
        states[row] = state | Dirty;
    }

    void Cull(int i, Plane[] sides)
    {
        uint state = (uint)states[i];
        int range = (int)ranges[i];
        // The last digit is the lowest level and the one before it the highest: 1111 means 1 to 1,
        // and 20 would mean 0 to 2.
        bool isInRange = range % 10 <= Level && Level <= range / 10 % 10;
        // The flag is known to be wrong here, so the exclusive or flips it to the right value.
        if (isInRange != ((state & InRange) != 0)) states[i] = state = (state | Dirty) ^ InRange;
        float half = (float)radii[i];
        Vector3 place = Point(i);
        // Loading and unloading use different margins, 4 and 7.3 for a radius of 1, so an entity
        // at the edge does not come and go with each small move.
        if (isInRange && !IsOutside(sides, place, half + 3))
        {
            if ((state & 7) == 1) load.Add(i);
        }
        else if ((state & Loaded) != 0 && IsOutside(sides, place, half * 1.3f + 6)) unload.Add(i);
    }

    static bool IsOutside(Plane[] sides, Vector3 place, float half)
    {
        foreach (Plane side in sides)
        {
            Vector3 n = side.normal;
            // The sum is how far a cube of this half edge reaches along the normal. Only if even
            // its nearest corner does not get past the plane is it outside.
            if (n.x * place.x + n.y * place.y + n.z * place.z + side.distance + half * (Math.Abs(n.x) + Math.Abs(n.y) + Math.Abs(n.z)) <= 0) return true;
        }
        return false;
    }
}
