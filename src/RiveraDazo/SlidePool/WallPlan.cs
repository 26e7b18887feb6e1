/*
 * Turns a grid of cell codes into a list of wall pieces, all within the constructor. A first pass
 * notes which of the four neighbours of each wall cell are walls, too. The cells are then worked
 * off by their number of neighbours, branches and bends before straight runs and ends. Corners and
 * straight pieces mark the links they cover in a shared table, and a straight piece is laid only
 * where that mark is still missing.
 */
using InfoData = SlidePoolEnter.MapController.InfoData;

namespace SlidePoolEnter;

/// <summary>Which pieces the walls of a sheet are made of, so that neighbours are joined once.</summary>
public sealed class WallPlan
{
    const int Post = 0, Straight = 1, Corner = 2, Up = 0, Down = 1, Left = 2, Right = 3;

    readonly List<List<int>> grid;
    /// <summary>
    /// The list of a wall cell begins with the cell itself, so a count of 1 means that nothing is
    /// joined to it yet.
    /// </summary>
    readonly List<InfoData>[][] connections;

    public List<WallPiece> pieces { get; } = new();

    public WallPlan(List<List<int>> grid)
    {
        this.grid = grid;
        connections = [.. grid.Select(row => row.Select(_ => new List<InfoData>()).ToArray())];
        // The lookup runs the search to its end, so all walls are in the table before the first
        // join. A number of neighbours that no cell has gives an empty group.
        ILookup<int, InfoData> walls = Find().ToLookup(wall => wall.infolist.Count);
        foreach (InfoData wall in walls[3]) Tee(wall);
        // A bend is left out only when both its links exist; if one is missing, the whole corner
        // is laid.
        foreach (InfoData wall in walls[2])
            if (!IsStraight(wall) && !wall.infolist.TrueForAll(way => IsJoined(wall, way))) Bend(wall, wall.infolist);
        foreach (InfoData wall in walls[2])
            if (IsStraight(wall)) Reach(wall);
        // In a lone row of three the middle has laid both pieces, so both ends are passed over. In
        // a row of two the first end lays the piece, and the second then counts 2.
        foreach (InfoData wall in walls[1])
            if (connections[wall.x][wall.y].Count == 1) Reach(wall);
        foreach (InfoData wall in walls[0]) pieces.Add(new(Post, wall.x, wall.y, 0));
        foreach (InfoData wall in walls[4]) Reach(wall);
    }

    /// <summary>
    /// Outside the grid there is no wall, and rows may differ in length.
    /// </summary>
    bool IsWall(int x, int y) => x >= 0 && x < grid.Count && y >= 0 && y < grid[x].Count && grid[x][y] == (int)Cell.Wall;

    List<InfoData> Find()
    {
        var walls = new List<InfoData>();
        for (int x = 0; x < grid.Count; x++)
            for (int y = 0; y < grid[x].Count; y++)
            {
                if (!IsWall(x, y)) continue;
                bool[] around = [IsWall(x - 1, y), IsWall(x + 1, y), IsWall(x, y - 1), IsWall(x, y + 1)];
                // The ways come out ascending, which the patterns in IsStraight and Bend depend
                // on.
                var wall = new InfoData(x, y, [.. around.Index().Where(side => side.Item).Select(side => side.Index)]);
                connections[x][y].Add(wall);
                walls.Add(wall);
                // Fills the middle of four.
                if (around[Down] && around[Right] && IsWall(x + 1, y + 1)) pieces.Add(new(Post, x, y, 0, new Vector3(0.5f, 0, -0.5f)));
            }
        return walls;
    }

    static bool IsStraight(InfoData wall) => wall.infolist is [Up, Down] or [Left, Right];

    bool IsJoined(InfoData wall, int way) => Holds(connections[wall.x][wall.y], MapController.GetInfo(connections, wall, way));

    static bool Holds(List<InfoData> joined, InfoData other) => joined.Exists(one => one.x == other.x && one.y == other.y);

    /// <summary>
    /// Enters the link on both sides, but never twice, or the count of an end would mislead.
    /// </summary>
    void Join(InfoData wall, int way)
    {
        InfoData other = MapController.GetInfo(connections, wall, way);
        foreach ((InfoData from, InfoData to) in new[] { (wall, other), (other, wall) })
            if (!Holds(connections[from.x][from.y], to)) connections[from.x][from.y].Add(to);
    }

    /// <summary>Two corners back to back, and a post between them.</summary>
    void Tee(InfoData wall)
    {
        // The two corners share the arm opposite the gap: without Up they are 270 for Down and
        // Right, and 0 for Down and Left, the same turns as in Bend.
        int missing = Enumerable.Range(0, 4).First(way => !wall.infolist.Contains(way));
        (float first, float second) = missing switch { Up => (270f, 0f), Down => (90f, 180f), Left => (270f, 180f), _ => (90f, 0f) };
        pieces.Add(new(Corner, wall.x, wall.y, first));
        pieces.Add(new(Corner, wall.x, wall.y, second));
        pieces.Add(new(Post, wall.x, wall.y, 0));
        foreach (int way in wall.infolist) Join(wall, way);
    }

    void Bend(InfoData wall, List<int> ways)
    {
        pieces.Add(new(Corner, wall.x, wall.y, (ways[0], ways[1]) switch { (Up, Left) => 90, (Up, Right) => 180, (Down, Left) => 0, _ => 270 }));
        foreach (int way in ways) Join(wall, way);
    }

    /// <summary>A straight piece to each neighbour that nothing joins to it yet.</summary>
    void Reach(InfoData wall)
    {
        foreach (int way in wall.infolist)
        {
            if (IsJoined(wall, way)) continue;
            pieces.Add(new(Straight, wall.x, wall.y, MapController.GetRotateY(way)));
            Join(wall, way);
        }
    }
}
