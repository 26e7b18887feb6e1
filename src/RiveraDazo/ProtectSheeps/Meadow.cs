namespace ProtectSheeps;

/// <summary>The cells of a level, on which wolves look for their way. Its object is where the lowest row has its middle.</summary>
public class Meadow : Component, IPlaces
{
    const float Wide = 2 * Const.NodeR;

    /// <summary>From so far somebody still finds a cell.</summary>
    const float Reach = 0.5f;

    /// <summary>Who stands lower stands nearer, and so in front.</summary>
    const float Depth = 0.1f;

    static readonly (int column, int row)[] ways = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    /// <summary>The uppermost first, each in the middle of the meadow's own rows. Nobody walks but where a point stands.</summary>
    public List<string> rows = new();

    MeadowCell[] cells;

    public int count => cells.Length;

    public override void Awake()
    {
        cells = new MeadowCell[rows.Count * Const.RowGridNum];
        for (int i = 0; i < cells.Length; i++)
        {
            (int row, int column) = Math.DivRem(i, Const.RowGridNum);
            string signs = rows[rows.Count - 1 - row];
            int sign = column - (Const.RowGridNum - signs.Length) / 2;
            Vector3 place = transform.position + new Vector3((column - (Const.RowGridNum - 1) / 2f) * Wide, row * Wide, row * Wide * Depth);
            cells[i] = new MeadowCell { index = i, position = place, walkable = sign >= 0 && sign < signs.Length && signs[sign] == '.' };
        }
    }

    public MeadowCell this[int index] => cells[index];

    static float Distance(MeadowCell cell, Vector3 place) => Vector2.Distance(cell.position, place);

    public MeadowCell Nearest(Vector3 place) => cells.MinBy(cell => Distance(cell, place));

    /// <summary>None where nobody can walk far and wide.</summary>
    public MeadowCell NearestWalkable(Vector3 place) => cells.Where(cell => cell.walkable && Distance(cell, place) < Reach).MinBy(cell => Distance(cell, place));

    bool CanWalk(int column, int row) =>
        column >= 0 && column < Const.RowGridNum && row >= 0 && row < rows.Count && cells[row * Const.RowGridNum + column].walkable;

    public void TellWays(int place, PathSearch search)
    {
        (int row, int column) = Math.DivRem(place, Const.RowGridNum);
        for (int i = 0; i < ways.Length; i++)
        {
            ((int x, int y), (int nextX, int nextY)) = (ways[i], ways[(i + 1) % ways.Length]);
            if (!CanWalk(column + x, row + y)) continue;
            search.Way(place + y * Const.RowGridNum + x, 1);
            // Stakes that touch at a corner leave no gap.
            if (CanWalk(column + nextX, row + nextY) && CanWalk(column + x + nextX, row + y + nextY))
                search.Way(place + (y + nextY) * Const.RowGridNum + x + nextX, 1.42f);
        }
    }

    public float LeastCost(int from, int to) => Vector2.Distance(cells[from].position, cells[to].position) / Wide;
}
