/*
 * Turns straight channels into wall pieces: points on a channel are water, the two rings of grid
 * points around them are corners, and squares of such corners become cells. Find yields the pieces
 * of the straight runs, then the cells left over, then the thin edges. It works lazily and adds to
 * points and runs on the way, so go through its result once and to the end before reading them.
 */
namespace RiveraDazo.ZadeDud;

/// <summary>Finds the walls around channels on a grid of half units. It needs no scene, so makers of levels use it, too.</summary>
/// <param name="channels">First and last point of each straight piece.</param>
public sealed class Walls(IReadOnlyList<(Vector2 first, Vector2 last)> channels)
{
    /// <summary>
    /// Halves and quarters are exact in a float, so points reached by different sums still match in
    /// the sets.
    /// </summary>
    const float Step = 0.5f;

    /// <summary>An edge without room for a cell.</summary>
    const float Thin = 0.2f;
    const int Corner = 9;

    public readonly List<Vector2> points = new();
    public readonly List<ZadedudMapTileLine> runs = new();

    IEnumerable<Vector2> Around(float more)
    {
        float left = channels.Min(c => MathF.Min(c.first.x, c.last.x)) - more, right = channels.Max(c => MathF.Max(c.first.x, c.last.x)) + more;
        float low = channels.Min(c => MathF.Min(c.first.y, c.last.y)) - more, high = channels.Max(c => MathF.Max(c.first.y, c.last.y)) + more;
        for (float x = left; x <= right; x += Step)
            for (float y = low; y <= high; y += Step) yield return new(x, y);
    }

    /// <summary>All pictures, in the order in which they are made.</summary>
    /// <param name="divide">Cuts a run into pieces.</param>
    /// <param name="tell">Hears of runs and kinds.</param>
    public IEnumerable<WallPiece> Find(Func<ZadedudMapTileLine, IEnumerable<WallPiece>> divide, Action<string> tell = null)
    {
        // Goes upwards from first, so last must not be smaller: (0, 0) to (0, 1) gives y = 0, 0.5
        // and 1, the reverse gives no points.
        foreach ((Vector2 first, Vector2 last) in channels)
            if (first.x == last.x)
                for (float y = first.y; y <= last.y; y += Step) points.Add(new(first.x, y));
            else
                for (float x = first.x; x <= last.x; x += Step) points.Add(new(x, first.y));
        // Around takes a minimum over the channels, which throws when there are none.
        if (points.Count == 0) yield break;
        HashSet<Vector2> water = [.. points];
        bool IsNear(Vector2 p, int far)
        {
            for (int x = -far; x <= far; x++)
                for (int y = -far; y <= far; y++)
                    if (Math.Max(Math.Abs(x), Math.Abs(y)) == far && water.Contains(new(p.x + x * Step, p.y + y * Step))) return true;
            return false;
        }
        Vector2[] inner = [.. Around(Step).Where(p => !water.Contains(p) && IsNear(p, 1))];
        HashSet<Vector2> near = [.. inner], all = [.. inner, .. Around(2 * Step).Where(p => !water.Contains(p) && !near.Contains(p) && IsNear(p, 2))];

        var tiles = new List<ZadedudMapTile>();
        var cells = new HashSet<Vector2>();
        // Inner points of one square find it repeatedly; cells.Add lets its middle in once. For
        // (0, 0) and (0.5, 0.5) that is (0.25, 0.25).
        foreach (Vector2 p in inner)
            foreach (Vector2 q in new Vector2[] { new(p.x - Step, p.y - Step), new(p.x + Step, p.y - Step), new(p.x + Step, p.y + Step), new(p.x - Step, p.y + Step) })
                if (all.Contains(q) && all.Contains(new(q.x, p.y)) && all.Contains(new(p.x, q.y)) && cells.Add((p + q) / 2)) tiles.Add(new() { point = (p + q) / 2, allTiles = tiles });
        // Needs the full list of tiles, and must come before Search, which goes by type.
        foreach (ZadedudMapTile tile in tiles) tile.FindNeighbours();
        foreach (ZadedudMapTile tile in tiles)
            foreach (bool isFlat in new[] { true, false })
            {
                var run = new ZadedudMapTileLine { isHorinzontal = isFlat };
                run.Search(tile);
                if (run.tiles.Count > 1) runs.Add(run);
            }
        foreach ((int i, ZadedudMapTileLine run) in runs.Index())
        {
            tell?.Invoke(string.Format("[continuousLine] {0} : {1}", i + 1, run.tiles.Count));
            foreach (WallPiece piece in divide(run)) yield return piece;
        }
        // ZadedudMapTileLine.Divide marks the cells it draws, so this must follow the runs. A run
        // of one cell was dropped above and is drawn here.
        foreach (ZadedudMapTile tile in tiles)
            if (!tile.isInContinous) yield return new(tile.point, tile.type, 1, 1, tile.type is "du" or "lr" ? null : Corner);
        foreach ((int i, IGrouping<string, ZadedudMapTile> same) in tiles.GroupBy(tile => tile.type).Index()) tell?.Invoke(string.Format("[allTilesTypes] {0}: {1} : {2}", i + 1, same.Key, same.Count()));

        var edges = new HashSet<Vector2>();
        foreach (Vector2 p in inner)
            foreach (Vector2 way in ZadedudMapTile.directions)
            {
                // Two neighbouring inner points get an edge if no cell lies on either side of
                // their line. For p (0, 0) and way (0.5, 0) the cells asked for are (0.25, 0.25)
                // and (0.25, -0.25).
                Vector2 middle = p + way / 2, aside = new(way.y / 2, way.x / 2);
                if (near.Contains(p + way) && !cells.Contains(middle + aside) && !cells.Contains(middle - aside) && edges.Add(middle)) yield return new(middle, way.x == 0 ? "lr" : "du", Thin, 1, null);
            }
    }
}
