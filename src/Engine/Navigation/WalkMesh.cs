namespace Engine;

/// <summary>The finished walkable ground: places in columns, each with its neighbours. It never changes.</summary>
sealed class WalkMesh : IPlaces
{
    public const int NotWalkable = 1;

    /// <summary>Four sides, then the corners between each and the next.</summary>
    public static readonly int[] sideX = [1, 0, -1, 0, 1, -1, -1, 1], sideZ = [0, 1, 0, -1, 1, 1, -1, -1];

    public float cell, left, near;
    public int width, depth;

    /// <summary>The first place of each column; one more stands at the end.</summary>
    public int[] columns = [0];
    int[] columnOf = [], links = [];
    float[] heights = [];
    byte[] areas = [];

    /// <summary>For each mask of areas: which places can be reached from each other.</summary>
    readonly Dictionary<int, int[]> regions = new();

    public int count => heights.Length;

    public void Take(List<WalkPlace> places)
    {
        heights = new float[places.Count];
        areas = new byte[places.Count];
        columnOf = new int[places.Count];
        links = new int[places.Count * 8];
        int filled = 0;
        for (int i = 0; i < places.Count; i++)
        {
            places[i].index = i;
            heights[i] = places[i].height;
            areas[i] = (byte)places[i].area;
            columnOf[i] = places[i].column;
            while (filled <= places[i].column) columns[filled++] = i;
        }
        while (filled < columns.Length) columns[filled++] = places.Count;
        for (int i = 0; i < places.Count; i++)
            for (int side = 0; side < 8; side++) links[i * 8 + side] = places[i].links[side]?.index ?? -1;
        RegionOf(0, Navigation.AllAreas);
    }

    public Vector3 Center(int place) => new(left + (columnOf[place] % width + 0.5f) * cell, heights[place], near + (columnOf[place] / width + 0.5f) * cell);

    public bool Fits(int place, int mask) => (mask & 1 << areas[place]) != 0;

    /// <summary>Set before a search: the areas that may be walked.</summary>
    int searched;

    void IPlaces.TellWays(int place, PathSearch search)
    {
        Vector3 from = Center(place);
        for (int side = 0; side < 8; side++)
            if (links[place * 8 + side] is >= 0 and var next && Fits(next, searched) && (side < 4 || IsCornerFree(place, side))) search.Way(next, Vector3.Distance(from, Center(next)));
    }

    /// <summary>Nobody squeezes past the corner of an area that he may not walk.</summary>
    bool IsCornerFree(int place, int corner) => Fits(links[place * 8 + corner - 4], searched) && Fits(links[place * 8 + (corner - 3) % 4], searched);

    public float LeastCost(int from, int to) => Vector3.Distance(Center(from), Center(to));

    public int RegionOf(int place, int mask)
    {
        if (count == 0) return -1;
        if (!regions.TryGetValue(mask, out int[] region))
        {
            regions[mask] = region = new int[count];
            var waiting = new Stack<int>();
            int last = 0;
            for (int start = 0; start < count; start++)
            {
                if (region[start] != 0 || !Fits(start, mask)) continue;
                region[start] = ++last;
                waiting.Push(start);
                while (waiting.TryPop(out int at))
                    for (int side = 0; side < 4; side++)
                    {
                        int next = links[at * 8 + side];
                        if (next < 0 || region[next] != 0 || !Fits(next, mask)) continue;
                        region[next] = last;
                        waiting.Push(next);
                    }
            }
        }
        return region[place];
    }

    /// <summary>The place nearest to a point, and the nearest point on it; -1 when none lies within the distance.</summary>
    public int Nearest(Vector3 point, float distance, int mask, out Vector3 found)
    {
        found = default;
        int best = -1;
        if (count == 0) return best;
        int middleX = ColumnX(point.x), middleZ = ColumnZ(point.z);
        float least = distance;
        int rings = Math.Max(width, depth);
        for (int ring = 0; ring <= rings && (ring - 1) * cell <= least; ring++)
            for (int z = Math.Max(0, middleZ - ring); z <= Math.Min(depth - 1, middleZ + ring); z++)
            {
                bool wholeRow = z == middleZ - ring || z == middleZ + ring;
                for (int x = middleX - ring; x <= middleX + ring; x += wholeRow || ring == 0 ? 1 : ring * 2)
                {
                    if (x < 0 || x >= width) continue;
                    for (int place = columns[z * width + x]; place < columns[z * width + x + 1]; place++)
                    {
                        if (!Fits(place, mask)) continue;
                        Vector3 on = Inside(place, point);
                        float far = Vector3.Distance(on, point);
                        if (far > least || (far == least && best >= 0)) continue;
                        least = far;
                        best = place;
                        found = on;
                    }
                }
            }
        return best;
    }

    int ColumnX(float x) => Math.Clamp((int)MathF.Floor((x - left) / cell), 0, width - 1);
    int ColumnZ(float z) => Math.Clamp((int)MathF.Floor((z - near) / cell), 0, depth - 1);

    /// <summary>The point of a place nearest to another, on the ground.</summary>
    Vector3 Inside(int place, Vector3 point)
    {
        Vector3 center = Center(place);
        float half = cell * 0.499f;
        return OnGround(place, Math.Clamp(point.x, center.x - half, center.x + half), Math.Clamp(point.z, center.z - half, center.z + half));
    }

    /// <summary>Heights change evenly between the middles of neighbouring places.</summary>
    Vector3 OnGround(int place, float x, float z)
    {
        Vector3 center = Center(place);
        float shareX = (x - center.x) / cell, shareZ = (z - center.z) / cell;
        int sideX = shareX >= 0 ? 0 : 2, sideZ = shareZ >= 0 ? 1 : 3;
        float here = heights[place], besideX = Beside(place, sideX, here), besideZ = Beside(place, sideZ, here);
        int corner = (sideX, sideZ) switch { (0, 1) => 4, (2, 1) => 5, (2, 3) => 6, _ => 7 };
        float across = Beside(place, corner, besideX + besideZ - here);
        shareX = MathF.Abs(shareX);
        shareZ = MathF.Abs(shareZ);
        float height = (here * (1 - shareX) + besideX * shareX) * (1 - shareZ) + (besideZ * (1 - shareX) + across * shareX) * shareZ;
        return new Vector3(x, height, z);
    }

    float Beside(int place, int side, float otherwise) => links[place * 8 + side] is >= 0 and var next ? heights[next] : otherwise;

    /// <summary>
    /// Walks straight from a point towards another, as far as the ground goes, and returns whether it gets there.
    /// </summary>
    public bool Walk(ref int place, ref Vector3 at, Vector3 to, int mask)
    {
        float x = at.x, z = at.z;
        int aheadX = MathF.Sign(to.x - x), aheadZ = MathF.Sign(to.z - z);
        for (int guard = 0; guard < 4096; guard++)
        {
            // Whoever goes just over a border is put a hair further, and would otherwise be sent back and forth.
            float wayX = aheadX * MathF.Max(0, (to.x - x) * aheadX), wayZ = aheadZ * MathF.Max(0, (to.z - z) * aheadZ);
            Vector3 center = Center(place);
            // The share of the way after which the next cell begins, on each axis.
            float untilX = Until(x, wayX, center.x), untilZ = Until(z, wayZ, center.z);
            if (untilX > 1 && untilZ > 1)
            {
                at = OnGround(place, to.x, to.z);
                return true;
            }
            bool overX = untilX < untilZ;
            int side = overX ? wayX > 0 ? 0 : 2 : wayZ > 0 ? 1 : 3, next = links[place * 8 + side];
            float share = MathF.Max(0, overX ? untilX : untilZ);
            x += wayX * share;
            z += wayZ * share;
            if (next < 0 || !Fits(next, mask))
            {
                at = Inside(place, new Vector3(x, 0, z));
                return false;
            }
            place = next;
            // Clearly into the next cell, so that rounding cannot send it back.
            if (overX) x = Center(next).x - MathF.Sign(wayX) * cell * 0.4999f;
            else z = Center(next).z - MathF.Sign(wayZ) * cell * 0.4999f;
        }
        at = Inside(place, new Vector3(x, 0, z));
        return false;
    }

    float Until(float from, float way, float center) =>
        way == 0 ? float.PositiveInfinity : (center + MathF.Sign(way) * cell / 2 - from) / way;

    readonly PathSearch search = new();
    readonly List<int> places = new();
    readonly Dictionary<(int goal, int mask), (int asked, int[] next)> fields = new();

    /// <summary>A goal asked for this often gets a search over the whole ground, after which every asker costs next to nothing.</summary>
    const int OftenAsked = 4, MostFields = 16;

    /// <summary>Fills in the corners of the shortest walk.</summary>
    public PathState FindPath(Vector3 from, Vector3 to, int mask, float reach, List<Vector3> corners)
    {
        corners.Clear();
        int start = Nearest(from, reach, mask, out Vector3 first);
        if (start < 0) return PathState.None;
        int goal = Nearest(to, reach, mask, out Vector3 last);
        bool complete = goal >= 0 && RegionOf(goal, mask) == RegionOf(start, mask);
        if (!complete) goal = NearestReachable(start, to, mask, out last);

        corners.Add(first);
        int at = start;
        Vector3 corner = first;
        if (!Walk(ref at, ref corner, last, mask) || at != goal)
        {
            FindPlaces(start, goal, mask);
            Straighten(first, last, mask, corners);
        }
        if (corners.Count == 1 || corners[^1] != last) corners.Add(last);
        return complete ? PathState.Complete : PathState.Partial;
    }

    int NearestReachable(int start, Vector3 to, int mask, out Vector3 found)
    {
        int region = RegionOf(start, mask), best = start;
        float least = float.PositiveInfinity;
        for (int place = 0; place < count; place++)
        {
            if (RegionOf(place, mask) != region) continue;
            float far = (Center(place) - to).sqrMagnitude;
            if (far < least) { least = far; best = place; }
        }
        found = Inside(best, to);
        return best;
    }

    void FindPlaces(int start, int goal, int mask)
    {
        searched = mask;
        (int asked, int[] next) field = fields.GetValueOrDefault((goal, mask));
        field.asked++;
        if (field.next is null && field.asked >= OftenAsked)
        {
            if (fields.Count > MostFields) fields.Clear();
            field.next = search.Spread(this, goal);
        }
        if (fields.Count > MostFields * 64) fields.Clear();
        fields[(goal, mask)] = field;
        if (field.next is null)
        {
            search.Find(this, start, goal, places);
            return;
        }
        places.Clear();
        for (int place = start; place >= 0; place = field.next[place]) places.Add(place);
    }

    /// <summary>Leaves out every place that can be passed by walking straight on.</summary>
    void Straighten(Vector3 first, Vector3 last, int mask, List<Vector3> corners)
    {
        int anchor = places[0];
        Vector3 from = first;
        for (int i = 1; i < places.Count; i++)
        {
            Vector3 next = i == places.Count - 1 ? last : Center(places[i]);
            int at = anchor;
            Vector3 on = from;
            if (Walk(ref at, ref on, next, mask) && at == places[i]) continue;
            if (places[i - 1] == anchor) continue;
            anchor = places[i - 1];
            from = Center(anchor);
            corners.Add(from);
        }
    }
}
