namespace NumberDuelEnter;

/// <summary>
/// A board as numbers, for whoever makes or plays levels. Rows stand as one sees them, cells apart by blanks: "P" is the player,
/// a number an enemy, "+2" two loose tiles, "C" a chest, "." an empty point and "#" none at all.
/// </summary>
public sealed class DuelBoard
{
    /// <summary>The player's first tiles, as his template has them.</summary>
    public const int First = 3;

    static readonly (int column, int row, string direction)[] ways = [(0, -1, "Forward"), (0, 1, "Back"), (-1, 0, "Left"), (1, 0, "Right")];

    readonly string[][] cells;

    public int columns => cells[0].Length;
    public int rows => cells.Length;
    public string this[int column, int row] => column < 0 || row < 0 || column >= columns || row >= rows ? "#" : cells[row][column];

    /// <summary>Where the player is, and his number.</summary>
    public (int column, int row) hero { get; private set; }
    public int number { get; private set; } = First;

    /// <summary>Enemies that must still fall. A chest stands for one.</summary>
    public int left { get; private set; }

    public bool isLost { get; private set; }

    public DuelBoard(IEnumerable<string> lines)
    {
        cells = [.. lines.Select(line => line.Split(' ', StringSplitOptions.RemoveEmptyEntries))];
        if (cells.Any(row => row.Length != columns)) throw new FormatException("'" + string.Join(' ', cells.First(row => row.Length != columns)) + "' is not as long as the rows above");
        foreach ((int column, int row) in Cells())
        {
            string cell = cells[row][column];
            if (cell == "P") hero = (column, row);
            else if (IsEnemy(cell)) left++;
            else if (cell is not ("." or "#" or "C") && !(cell[0] == '+' && int.TryParse(cell, out int _))) throw new FormatException("'" + cell + "' is no cell; write P, C, ., #, a number or +2");
        }
        Clear();
    }

    DuelBoard(DuelBoard other)
    {
        cells = [.. other.cells.Select(row => row.ToArray())];
        (hero, number, left, isLost) = (other.hero, other.number, other.left, other.isLost);
    }

    public DuelBoard Copied() => new(this);

    public IEnumerable<(int column, int row)> Cells() => from row in Enumerable.Range(0, rows) from column in Enumerable.Range(0, columns) select (column, row);

    public static bool IsEnemy(string cell) => char.IsDigit(cell[0]);

    void Clear() => cells[hero.row][hero.column] = ".";

    /// <returns>The cells on both sides, before and behind one, and how to get there.</returns>
    public IEnumerable<(int column, int row, string direction)> Around(int column, int row) =>
        ways.Select(way => (column + way.column, row + way.row, way.direction)).Where(next => this[next.Item1, next.Item2] != "#");

    public void Move(string direction)
    {
        if (isLost || left == 0) return;
        foreach ((int column, int row, string way) in Around(hero.column, hero.row).ToArray())
            if (way == direction) Enter(column, row);
    }

    void Enter(int column, int row)
    {
        string cell = cells[row][column];
        if (IsEnemy(cell))
        {
            isLost = int.Parse(cell) > number;
            if (isLost) return;
            left--;
        }
        if (cell == "C") left--;
        else if (cell != ".") number += int.Parse(cell);
        hero = (column, row);
        Clear();
    }

    /// <summary>The shortest way over free points to a cell that is wanted.</summary>
    /// <returns>Null where there is none.</returns>
    public string[] WayTo(Func<string, bool> wanted)
    {
        var seen = new HashSet<(int, int)> { hero };
        var open = new Queue<((int column, int row) at, string[] way)>([(hero, [])]);
        while (open.TryDequeue(out var next))
            foreach ((int column, int row, string direction) in Around(next.at.column, next.at.row))
            {
                if (!seen.Add((column, row))) continue;
                string[] way = [.. next.way, direction];
                if (wanted(this[column, row])) return way;
                if (!IsEnemy(this[column, row])) open.Enqueue(((column, row), way));
            }
        return null;
    }

    /// <summary>How somebody wins who counts: beating never harms, so whoever can be beaten may be beaten at once.</summary>
    /// <returns>Null where nobody wins.</returns>
    public string[] Solve()
    {
        DuelBoard board = Copied();
        var moves = new List<string>();
        while (board.left > 0)
        {
            // The chest last: it may end the run before all tiles are won.
            string[] way = board.WayTo(cell => cell[0] == '+') ?? board.WayTo(cell => IsEnemy(cell) && int.Parse(cell) <= board.number) ?? board.WayTo(cell => cell == "C");
            if (way is null) return null;
            foreach (string move in way) board.Move(move);
            moves.AddRange(way);
        }
        return [.. moves];
    }

    /// <summary>Whether one move, again and again, wins.</summary>
    public bool WinsBy(string direction)
    {
        DuelBoard board = Copied();
        for (int i = 0; i < rows + columns; i++) board.Move(direction);
        return board.left == 0;
    }

    /// <summary>Whether somebody wins who never looks at numbers and always goes for the nearest.</summary>
    public bool WinsBlindly()
    {
        DuelBoard board = Copied();
        while (board.left > 0 && !board.isLost)
        {
            if (board.WayTo(IsEnemy) is not { } way) return false;
            foreach (string move in way) board.Move(move);
        }
        return !board.isLost;
    }
}
