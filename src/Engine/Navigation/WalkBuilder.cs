/*
 * Turns the triangles of all sources into a grid of linked walkable places. Build runs steps that
 * rest on each other: Measure sets the grid, Draw cuts triangles into cells and hands the pieces
 * to Add, Surfaces makes places from the tops of the layers, Link joins neighbours, and
 * TakeBorderOff keeps the walker's radius clear of edges. The layers of all columns share one list
 * and are chained by index, starting from first. Columns are numbered z * width + x, and places
 * stay sorted by that number, because Link and WalkMesh.Take build their column tables from that
 * order.
 */
namespace Engine;

/// <summary>
/// Makes a walkable mesh: cuts the scene into columns, keeps every surface with room above it, and links neighbours.
/// It touches no scene object, so it may run on any thread.
/// </summary>
sealed class WalkBuilder
{
    const int MostCells = 512;

    /// <summary>What fills a column from one height to another. The top may slope, so it has two heights too.</summary>
    struct Layer
    {
        public float bottom, top, topLow;
        public bool walkable;
        /// <summary>
        /// Index in layers of the next layer up in the same column, or -1 for the topmost.
        /// </summary>
        public int next;
    }

    public WalkSettings settings;
    public Bounds? limits;
    public readonly List<WalkSource> sources = new();
    public readonly List<WalkVolume> volumes = new();

    float cell, left, near;
    int width, depth;
    /// <summary>
    /// Index of the lowest layer of each column, or -1 while the column is empty.
    /// </summary>
    int[] first;
    readonly List<Layer> layers = new();

    public WalkMesh Build()
    {
        // With no ground to cover, the mesh has no places, and FindPath on it answers None.
        if (!Measure()) return new WalkMesh();
        first = new int[width * depth];
        Array.Fill(first, -1);
        foreach (WalkSource source in sources) Draw(source);
        var mesh = new WalkMesh { cell = cell, left = left, near = near, width = width, depth = depth, columns = new int[width * depth + 1] };
        List<WalkPlace> places = Surfaces();
        Link(places);
        // A place counts as half a cell wide to each side, so only the radius beyond that is taken
        // off. With the cell as large as the radius, 1 - 0.501 rounds up to one ring; with a cell
        // of twice the radius, 0.5 - 0.501 rounds up to none.
        int rings = (int)MathF.Ceiling(settings.radius / cell - 0.501f);
        for (int i = 0; i < rings; i++) TakeBorderOff(places);
        mesh.Take(places);
        return mesh;
    }

    /// <summary>Lays the grid over all sources.</summary>
    bool Measure()
    {
        Vector3 min = Vector3.one * float.PositiveInfinity, max = -min;
        foreach (WalkSource source in sources)
            foreach (Vector3 corner in source.corners) { min = Vector3.Min(min, corner); max = Vector3.Max(max, corner); }
        if (limits is { } box) { min = Vector3.Max(min, box.min); max = Vector3.Min(max, box.max); }
        // Without corners, min stays at plus infinity and max at minus infinity, so this also
        // catches an empty scene, as well as limits that miss every source. Written as a negation,
        // it turns NaN away too.
        if (!(min.x < max.x && min.z < max.z)) return false;
        cell = MathF.Max(settings.radius, 0.05f);
        // Large scenes get coarser cells: 1020 units across give cells of 2. The two spare cells
        // leave room for moving the border down to a whole cell.
        cell = MathF.Max(cell, MathF.Max(max.x - min.x, max.z - min.z) / (MostCells - 2));
        // On whole cells, so that the next build meets the same grid.
        left = MathF.Floor(min.x / cell + 0.001f) * cell;
        near = MathF.Floor(min.z / cell + 0.001f) * cell;
        // The small tolerance keeps a rounding error from adding an empty cell when the far border
        // falls on a whole one.
        width = Math.Max(1, (int)MathF.Ceiling((max.x - left) / cell - 0.001f));
        depth = Math.Max(1, (int)MathF.Ceiling((max.z - near) / cell - 0.001f));
        return true;
    }

    /// <summary>
    /// Scratch grid for one filled source, kept between calls and only ever enlarged.
    /// </summary>
    Layer[] filled = [];

    void Draw(WalkSource source)
    {
        float steepest = MathF.Cos(settings.slope * Maths.ToRadians) - 0.001f;
        Vector3 middle = default;
        Vector3 min = Vector3.one * float.PositiveInfinity, max = -min;
        foreach (Vector3 corner in source.corners) { min = Vector3.Min(min, corner); max = Vector3.Max(max, corner); middle += corner / source.corners.Length; }
        (int x0, int x1) = Cells(min.x, max.x, left, width);
        (int z0, int z1) = Cells(min.z, max.z, near, depth);
        if (x0 > x1 || z0 > z1) return;
        int across = x1 - x0 + 1;
        if (source.isFilled)
        {
            // A filled shape gathers one layer per cell over its bounding rectangle, so that its
            // inside counts as solid and not as room between two surfaces.
            int size = across * (z1 - z0 + 1);
            if (filled.Length < size) filled = new Layer[size];
            // A top of minus infinity marks a cell that no triangle has reached; the last loop
            // skips those.
            Array.Fill(filled, new Layer { bottom = float.PositiveInfinity, top = float.NegativeInfinity, topLow = float.PositiveInfinity }, 0, size);
        }

        // Each cut adds at most one corner to a convex shape, so a triangle has no more than 7
        // after its four cuts.
        Span<Vector3> row = stackalloc Vector3[12], piece = stackalloc Vector3[12], spare = stackalloc Vector3[12];
        for (int i = 0; i + 2 < source.triangles.Length; i += 3)
        {
            Vector3 a = source.corners[source.triangles[i]], b = source.corners[source.triangles[i + 1]], c = source.corners[source.triangles[i + 2]];
            Vector3 normal = Vector3.Cross(b - a, c - a).normalized;
            // The average of the corners lies inside a convex body, so turning normals away from
            // it makes the winding irrelevant. Open meshes keep theirs, and a floor wound the
            // other way is not walkable.
            if (source.isFilled && Vector3.Dot(normal, a - middle) < 0) normal = -normal;
            (int fromX, int toX) = Cells(MathF.Min(a.x, MathF.Min(b.x, c.x)), MathF.Max(a.x, MathF.Max(b.x, c.x)), left, width);
            (int fromZ, int toZ) = Cells(MathF.Min(a.z, MathF.Min(b.z, c.z)), MathF.Max(a.z, MathF.Max(b.z, c.z)), near, depth);
            // An upright side that lies on the border of two cells belongs to its own shape's.
            (fromX, toX, fromZ, toZ) = (Math.Min(fromX, x1), Math.Min(toX, x1), Math.Min(fromZ, z1), Math.Min(toZ, z1));
            for (int z = fromZ; z <= toZ; z++)
            {
                row[0] = a; row[1] = b; row[2] = c;
                // The strip for one row of cells is cut once and left in row; the cuts along x
                // write only to spare and piece, so that every x starts from the same strip.
                int inRow = Cut(row, 3, spare, 2, near + z * cell, 1);
                inRow = Cut(spare, inRow, row, 2, near + (z + 1) * cell, -1);
                if (inRow == 0) continue;
                for (int x = fromX; x <= toX; x++)
                {
                    int count = Cut(row, inRow, spare, 0, left + x * cell, 1);
                    count = Cut(spare, count, piece, 0, left + (x + 1) * cell, -1);
                    if (count == 0) continue;
                    float low = piece[0].y, high = low;
                    for (int k = 1; k < count; k++) { low = MathF.Min(low, piece[k].y); high = MathF.Max(high, piece[k].y); }
                    bool walkable = normal.y >= steepest;
                    if (!source.isFilled)
                    {
                        // Each piece of an open mesh becomes a layer of its own, as thick as the
                        // height it spans in the cell; Add joins the pieces that meet.
                        Add(z * width + x, new Layer { bottom = low, top = high, topLow = low, walkable = walkable });
                        continue;
                    }
                    ref Layer layer = ref filled[(z - z0) * across + x - x0];
                    layer.bottom = MathF.Min(layer.bottom, low);
                    layer.top = MathF.Max(layer.top, high);
                    // Sides and undersides stretch the layer but say nothing about its upper
                    // surface.
                    if (normal.y <= 0.01f) continue;
                    layer.topLow = MathF.Min(layer.topLow, low);
                    layer.walkable |= walkable;
                }
            }
        }
        if (!source.isFilled) return;
        for (int z = z0; z <= z1; z++)
            for (int x = x0; x <= x1; x++)
                if (filled[(z - z0) * across + x - x0] is { top: > float.NegativeInfinity } layer) Add(z * width + x, layer);
    }

    (int, int) Cells(float min, float max, float start, int count)
    {
        // The first and last cell, both included. With cells of 0.5 from 0, a span from 1 to 2
        // gives 2 and 3. A span without width still gets one cell, and one outside the grid comes
        // back with the first above the last, so loops over it do nothing.
        int from = (int)MathF.Floor((min - start) / cell + 0.001f), to = (int)MathF.Ceiling((max - start) / cell - 0.001f) - 1;
        return (Math.Max(0, from), Math.Min(count - 1, Math.Max(from, to)));
    }

    /// <summary>Keeps what of a flat shape lies on one side of a limit.</summary>
    static int Cut(Span<Vector3> from, int count, Span<Vector3> to, int axis, float limit, float side)
    {
        int kept = 0;
        for (int i = 0; i < count; i++)
        {
            Vector3 a = from[i], b = from[i + 1 < count ? i + 1 : 0];
            float ofA = ((axis == 0 ? a.x : a.z) - limit) * side, ofB = ((axis == 0 ? b.x : b.z) - limit) * side;
            if (ofA >= 0) to[kept++] = a;
            // The edge crosses the limit, so the crossing point is added: distances of 3 and -1
            // put it at 3 / 4 of the way. The signs differ, so the divisor is not zero.
            if (ofA >= 0 != ofB >= 0) to[kept++] = a + (b - a) * (ofA / (ofA - ofB));
        }
        return kept;
    }

    /// <summary>Puts a layer into its column and joins it with those it meets.</summary>
    void Add(int column, Layer added)
    {
        const float Joint = 0.01f;
        int before = -1, at = first[column];
        // The chain runs upwards, with gaps of more than Joint between layers. Layers wholly below
        // are passed, and the walk ends at the first one wholly above.
        while (at >= 0 && layers[at].bottom <= added.top + Joint)
        {
            Layer other = layers[at];
            if (other.top < added.bottom - Joint) { before = at; at = other.next; continue; }
            // The higher top decides what can be walked on; tops within Joint count as one
            // surface, walkable if either is. A slab from 0.995 to 1.2 on a box from 0 to 1 gives
            // one layer from 0 to 1.2 with the slab's top.
            if (other.top > added.top + Joint) (added.top, added.topLow, added.walkable) = (other.top, other.topLow, other.walkable);
            else if (other.top >= added.top - Joint)
            {
                added.top = MathF.Max(added.top, other.top);
                added.topLow = MathF.Min(added.topLow, other.topLow);
                added.walkable |= other.walkable;
            }
            added.bottom = MathF.Min(added.bottom, other.bottom);
            at = other.next;
            // Unlinks the swallowed layer; its slot stays in the list, but no chain leads to it.
            if (before < 0) first[column] = at;
            else layers[before] = layers[before] with { next = at };
        }
        added.next = at;
        layers.Add(added);
        if (before < 0) first[column] = layers.Count - 1;
        else layers[before] = layers[before] with { next = layers.Count - 1 };
    }

    List<WalkPlace> Surfaces()
    {
        var places = new List<WalkPlace>();
        for (int column = 0; column < first.Length; column++)
            for (int at = first[column]; at >= 0; at = layers[at].next)
            {
                Layer layer = layers[at];
                float ceiling = layer.next < 0 ? float.PositiveInfinity : layers[layer.next].bottom;
                // With a height of 2, a top at 1 under a layer that begins at 2.5 has only 1.5 of
                // room and is left out.
                if (!layer.walkable || ceiling - layer.top < settings.height) continue;
                var place = new WalkPlace { column = column, low = layer.topLow, high = layer.top, ceiling = ceiling };
                var feet = new Vector3(left + (column % width + 0.5f) * cell, place.height, near + (column / width + 0.5f) * cell);
                // Later volumes override earlier ones, but once a place is not walkable it stays
                // so. Half a cell of slack lets a volume count when it reaches into the cell
                // without touching its middle.
                foreach (WalkVolume volume in volumes)
                    if (volume.Touches(feet, settings.height, cell / 2)) place.area = place.area == WalkMesh.NotWalkable ? place.area : volume.area;
                if (place.area != WalkMesh.NotWalkable) places.Add(place);
            }
        return places;
    }

    /// <summary>Finds for every place its four neighbours, then those across the corners.</summary>
    void Link(List<WalkPlace> places)
    {
        // Places of column c run from columns[c] up to, but not including, columns[c + 1]. Places
        // in columns 0, 0 and 2 of four give 0, 2, 2, 3, 3.
        var columns = new int[width * depth + 1];
        int filledUpTo = 0;
        for (int i = 0; i < places.Count; i++)
            while (filledUpTo <= places[i].column) columns[filledUpTo++] = i;
        while (filledUpTo < columns.Length) columns[filledUpTo++] = places.Count;

        foreach (WalkPlace place in places)
            for (int side = 0; side < 4; side++)
            {
                place.links[side] = null;
                int x = place.column % width + WalkMesh.sideX[side], z = place.column / width + WalkMesh.sideZ[side];
                if (x < 0 || z < 0 || x >= width || z >= depth) continue;
                int column = z * width + x;
                float least = settings.step + 0.001f;
                for (int i = columns[column]; i < columns[column + 1]; i++)
                {
                    WalkPlace other = places[i];
                    // The gap between the two height ranges, zero where they overlap: 0 to 0.2
                    // beside 0.5 to 0.6 is a climb of 0.3. The smallest climb wins, and the shared
                    // opening must still have the walker's height.
                    float climb = MathF.Max(0, MathF.Max(other.low - place.high, place.low - other.high));
                    if (climb > least || MathF.Min(place.ceiling, other.ceiling) - MathF.Max(place.high, other.high) < settings.height) continue;
                    least = climb;
                    place.links[side] = other;
                }
            }
        // Only where both ways round the corner lead to the same place.
        foreach (WalkPlace place in places)
            for (int side = 4; side < 8; side++)
            {
                // Side 7 compares going 3 then 0 with going 0 then 3. This needs all four sides of
                // every place, hence the second pass.
                WalkPlace one = place.links[side - 4]?.links[(side - 3) % 4], other = place.links[(side - 3) % 4]?.links[side - 4];
                place.links[side] = one == other ? one : null;
            }
    }

    void TakeBorderOff(List<WalkPlace> places)
    {
        // A place that lacks any of its eight neighbours is on the border. The links change only
        // after the removal, so one call takes exactly one ring; linking again drops references to
        // removed places.
        places.RemoveAll(static p => Array.IndexOf(p.links, null) >= 0);
        Link(places);
    }
}
