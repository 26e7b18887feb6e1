namespace NumberDuelEnter;

/// <summary>
/// A board as numbers, for whoever makes or plays levels. Rows stand as one sees them, cells apart by blanks: "P" is the player,
/// a number an enemy, "+2" two loose tiles, "C" a chest, "." an empty point and "#" none at all. "^", "v", "&lt;" and "&gt;" are bridges:
/// one comes only from behind, and ends beyond them.
/// </summary>
public sealed class DuelBoard
{
    /// <summary>The player's first tiles, as his template has them.</summary>
    public const int First = 3;

    static readonly (int column, int row, string direction, string bridge)[] ways = [(0, -1, "Forward", "^"), (0, 1, "Back", "v"), (-1, 0, "Left", "<"), (1, 0, "Right", ">")];

    readonly string[][] cells;

    public int columns => cells[0].Length;
    public int rows => cells.Length;
    public string this[int column, int row] => column < 0 || row < 0 || column >= columns || row >= rows ? "#" : cells[row][column];

    /// <summary>Where the player is, and his number.</summary>
    public (int column, int row) hero { get; private set; }
    public int number { get; private set; } = First;

    /// <summary>Enemies that must still fall.</summary>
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
            else if (cell is not ("." or "#" or "C") && !IsBridge(cell) && !(cell[0] == '+' && int.TryParse(cell, out int _))) throw new FormatException("'" + cell + "' is no cell; write P, C, ., #, ^, v, <, >, a number or +2");
        }
        Clear(hero);
    }

    DuelBoard(DuelBoard other)
    {
        cells = [.. other.cells.Select(row => row.ToArray())];
        (hero, number, left, isLost) = (other.hero, other.number, other.left, other.isLost);
    }

    public DuelBoard Copied() => new(this);

    public IEnumerable<(int column, int row)> Cells() => from row in Enumerable.Range(0, rows) from column in Enumerable.Range(0, columns) select (column, row);

    public static bool IsEnemy(string cell) => char.IsDigit(cell[0]);
    public static bool IsBridge(string cell) => cell is "^" or "v" or "<" or ">";

    void Clear((int column, int row) at) => cells[at.row][at.column] = ".";

    /// <returns>The cells to which one can go from here, and how. One crosses a bridge in one move.</returns>
    public IEnumerable<(int column, int row, string direction)> Around(int column, int row)
    {
        foreach ((int aside, int down, string direction, string bridge) in ways)
        {
            (int x, int y) = (column + aside, row + down);
            while (this[x, y] == bridge) (x, y) = (x + aside, y + down);
            if (this[x, y] != "#" && !IsBridge(this[x, y])) yield return (x, y, direction);
        }
    }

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
        if (cell == "C") FellStrongest();
        else if (cell != ".") number += int.Parse(cell);
        hero = (column, row);
        Clear(hero);
    }

    /// <summary>A chest's work. Of equal ones the farthest back falls, and of these the one to the left.</summary>
    void FellStrongest()
    {
        if (left-- > 0) Clear(Cells().Where(at => IsEnemy(cells[at.row][at.column])).MaxBy(at => int.Parse(cells[at.row][at.column])));
    }

    IEnumerable<(string cell, string[] way)> Takes() => Takes(number);

    /// <summary>The shortest ways to all that somebody with this number can take without a fall, the nearest first. In between lie free points alone.</summary>
    IEnumerable<(string cell, string[] way)> Takes(int number)
    {
        var seen = new HashSet<(int, int)> { hero };
        var open = new Queue<((int column, int row) at, string[] way)>([(hero, [])]);
        while (open.TryDequeue(out var next))
            foreach ((int column, int row, string direction) in Around(next.at.column, next.at.row))
            {
                if (!seen.Add((column, row))) continue;
                string cell = this[column, row];
                string[] way = [.. next.way, direction];
                if (cell == ".") open.Enqueue(((column, row), way));
                else if (!IsEnemy(cell) || int.Parse(cell) <= number) yield return (cell, way);
            }
    }

    DuelBoard After(string[] way)
    {
        DuelBoard board = Copied();
        foreach (string move in way) board.Move(move);
        return board;
    }

    string key => hero + string.Join(' ', cells.SelectMany(row => row));

    /// <summary>A way to win.</summary>
    /// <returns>Null where nobody wins.</returns>
    public string[] Solve() => Solve([]);

    string[] Solve(HashSet<string> seen)
    {
        if (left == 0) return [];
        if (!seen.Add(key)) return null;
        // The chest last: it may end the run before all tiles are won.
        foreach ((_, string[] way) in Takes().OrderBy(take => take.cell == "C"))
            if (After(way).Solve(seen) is { } rest) return [.. way, .. rest];
        return null;
    }

    /// <summary>The chance of somebody who beats whoever is weaker, and never thinks ahead.</summary>
    public double Luck() => Luck([]);

    double Luck(Dictionary<string, double> known)
    {
        if (left == 0) return 1;
        if (!known.TryGetValue(key, out double luck)) known[key] = luck = Takes().Select(take => After(take.way).Luck(known)).DefaultIfEmpty().Average();
        return luck;
    }

    /// <summary>How somebody plays who has one simple rule.</summary>
    /// <param name="first">Of what he can take he goes for that with the least value, and for the nearest of these.</param>
    /// <returns>His moves, up to his win or until he can take nothing more.</returns>
    public string[] Greedy(Func<string, int> first)
    {
        (DuelBoard board, List<string> moves) = (Copied(), []);
        while (board.left > 0 && board.Takes().OrderBy(take => first(take.cell)).Select(take => take.way).FirstOrDefault() is { } way)
        {
            board = board.After(way);
            moves.AddRange(way);
        }
        return [.. moves];
    }

    /// <summary>The nearest; tiles and then the weakest; tiles and then the strongest that he can beat.</summary>
    public static readonly Func<string, int>[] rules = [_ => 0, cell => IsEnemy(cell) ? int.Parse(cell) : 0, cell => IsEnemy(cell) ? 100 - int.Parse(cell) : 0];

    public bool Wins(IEnumerable<string> moves) => After([.. moves]).left == 0;

    /// <summary>Whether one move, again and again, wins.</summary>
    public bool WinsBy(string direction) => Wins(Enumerable.Repeat(direction, rows + columns));

    /// <summary>Whether somebody wins who never looks at numbers and always goes for the nearest.</summary>
    public bool WinsBlindly()
    {
        DuelBoard board = Copied();
        while (board.left > 0 && !board.isLost)
        {
            string[] way = board.Takes(int.MaxValue).Where(take => IsEnemy(take.cell)).Select(take => take.way).FirstOrDefault();
            if (way is null) return false;
            board = board.After(way);
        }
        return !board.isLost;
    }
}
