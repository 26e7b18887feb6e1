/// <summary>Sets of values in the cells of a plane; only cells that hold something exist.</summary>
public class Grid2D<T>
{
    readonly Dictionary<Vector2Int, HashSet<T>> grid = new();

    readonly Vector2Int[] neighbourOffsets =
    [
        new(0, 1), new(-1, 1), new(1, 1), new(-1, 0), new(0, 0), new(1, 0), new(0, -1), new(-1, -1), new(1, -1),
    ];

    /// <summary>
    /// The 5 by 5 block: the 9 offsets above plus the 16 of the ring around them. Filled in the
    /// constructor because a field initializer cannot read another instance field.
    /// </summary>
    readonly Vector2Int[] neighbourOffsets25;

    public Grid2D() => neighbourOffsets25 =
    [
        .. neighbourOffsets,
        new(0, 2), new(-1, 2), new(-2, 1), new(-2, 2), new(1, 2), new(2, 1), new(2, 2), new(-2, 0), new(2, 0),
        new(0, -2), new(-1, -2), new(-2, -1), new(-2, -2), new(1, -2), new(2, -1), new(2, -2),
    ];

    /// <summary>
    /// Throws for a cell that does not exist; use TryGet when it may be empty. Both hand out the
    /// live set, not a copy.
    /// </summary>
    public HashSet<T> this[Vector2Int index] => grid[index];
    public bool TryGet(Vector2Int position, out HashSet<T> value) => grid.TryGetValue(position, out value);

    public void Add(Vector2Int position, T value)
    {
        if (!grid.TryGetValue(position, out HashSet<T> cell)) grid[position] = cell = new HashSet<T>();
        cell.Add(value);
    }

    public void Remove(Vector2Int position, T value)
    {
        if (!grid.TryGetValue(position, out HashSet<T> cell)) return;
        cell.Remove(value);
        // Drops the emptied cell so that the map does not grow as values move about.
        if (cell.Count == 0) grid.Remove(position);
    }

    /// <summary>From every cell; cells left empty stay.</summary>
    public void Remove(T value)
    {
        // Visits every cell, so the form with a position is cheaper when the place is known.
        // TryGet can find an empty set afterwards.
        foreach (HashSet<T> cell in grid.Values) cell.Remove(value);
    }

    public void RemoveNeighbours(Vector2Int position)
    {
        // Deletes nine whole cells, the middle one included, with all they hold.
        foreach (Vector2Int offset in neighbourOffsets) grid.Remove(position + offset);
    }

    void GetAt(Vector2Int position, HashSet<T> result)
    {
        if (grid.TryGetValue(position, out HashSet<T> cell)) result.UnionWith(cell);
    }

    public void GetAt(Vector2Int position, List<T> result)
    {
        // Appends without comparing: a value that lies in several cells appears once for each in a
        // list, but once in all in a set.
        if (grid.TryGetValue(position, out HashSet<T> cell)) result.AddRange(cell);
    }

    public void GetWithNeighbours(Vector2Int position, HashSet<T> result)
    {
        foreach (Vector2Int offset in neighbourOffsets) GetAt(position + offset, result);
    }

    public void GetWithNeighbours25(Vector2Int position, HashSet<T> result)
    {
        foreach (Vector2Int offset in neighbourOffsets25) GetAt(position + offset, result);
    }

    /// <summary>Cells from -range to below +range, column by column.</summary>
    static IEnumerable<Vector2Int> Square(Vector2Int centre, int range)
    {
        // The upper edge is left out: range 2 around 0 covers -2 to 1, which is 16 cells, and
        // range 0 covers none.
        for (int x = centre.x - range; x < centre.x + range; x++)
            for (int y = centre.y - range; y < centre.y + range; y++) yield return new Vector2Int(x, y);
    }

    /// <summary>
    /// Uses the same half-open bounds as Square, so the ring searches cut out exactly the inner
    /// square; a minimum of 0 cuts out nothing.
    /// </summary>
    static bool Inside(Vector2Int cell, Vector2Int centre, int range) =>
        cell.x >= centre.x - range && cell.x < centre.x + range && cell.y >= centre.y - range && cell.y < centre.y + range;

    public void GetWithNeighbours(Vector2Int position, HashSet<T> result, int range)
    {
        foreach (Vector2Int cell in Square(position, range)) GetAt(cell, result);
    }

    public void GetWithNeighbours(Vector2Int position, List<T> result, int range)
    {
        foreach (Vector2Int cell in Square(position, range)) GetAt(cell, result);
    }

    public void GetWithNeighbours(Vector2Int position, HashSet<T> result, int minRange, int maxRange)
    {
        // Minimum 1 and maximum 2 leave 16 - 4 = 12 cells.
        foreach (Vector2Int cell in Square(position, maxRange))
            if (!Inside(cell, position, minRange)) GetAt(cell, result);
    }

    // Kept: this form includes the upper edges of the outer square, the one above does not.
    public void GetWithNeighbours(Vector2Int position, List<T> result, int minRange, int maxRange)
    {
        // Minimum 1 and maximum 2 visit 25 - 4 = 21 cells here.
        for (int x = position.x - maxRange; x <= position.x + maxRange; x++)
            for (int y = position.y - maxRange; y <= position.y + maxRange; y++)
                if (!Inside(new Vector2Int(x, y), position, minRange)) GetAt(new Vector2Int(x, y), result);
    }

    /// <summary>One random value near a random place at this distance, or the empty value.</summary>
    public T GetRandomNeighbours(Vector2Int position, List<T> aiPosList, float minRange, float maxRange)
    {
        float u = Chance.value, v = Chance.value;
        int sx = Chance.Range(-1, 1), sy = Chance.Range(-1, 1);
        // Each axis gets its own distance and sign: a share of 0.5 between 10 and 20 gives 15 or
        // -15. The limits therefore hold per axis, and the straight distance can exceed maxRange
        // on a diagonal.
        int Offset(float share, int sign) => Maths.RoundToInt((share * (maxRange - minRange) + minRange) * (sign < 0 ? -1 : 1));
        var cell = new Vector2Int(position.x + Offset(u, sx), position.y + Offset(v, sy));
        // The caller's list is working space: its old content is lost, and it ends up holding the
        // candidates.
        aiPosList.Clear();
        GetAt(cell, aiPosList);
        // When the chosen cell has nothing, the 10 by 10 block around it is searched, so the
        // result may lie somewhat outside the asked distance.
        if (aiPosList.Count == 0) GetWithNeighbours(cell, aiPosList, 5);
        return aiPosList.Count == 0 ? default : aiPosList[Chance.Range(0, aiPosList.Count)];
    }

    /// <summary>
    /// A cell counts as its own neighbour, because the offsets include (0, 0).
    /// </summary>
    public bool IsNeighbours(Vector2Int position, Vector2Int position1) => Array.IndexOf(neighbourOffsets, position1 - position) >= 0;

    public void Clear() => grid.Clear();

    /// <summary>The cell of a place on the ground; its height does not count.</summary>
    public Vector2Int ProjectToGrid(Vector3 position, int resolution) => ProjectToGrid(position, (float)resolution);
    /// <summary>
    /// Rounds to the nearest cell, so cells are centred on multiples of the resolution: with 10, x
    /// = 14 falls in cell 1 and x = 16 in cell 2. The z of the place becomes the y of the cell.
    /// </summary>
    public static Vector2Int ProjectToGrid(Vector3 position, float resolution) =>
        new(Maths.RoundToInt(position.x / resolution), Maths.RoundToInt(position.z / resolution));
}
