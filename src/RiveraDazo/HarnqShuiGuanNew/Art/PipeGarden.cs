namespace Art;

/// <summary>A level of the pipe game as its map shows it.</summary>
public sealed class PipeGarden
{
    // In each row a piece turned by 0 to 3 quarters: its first end looks up, then right, down, left.
    static readonly (string template, string single, string heavy, string idle)[] pieces =
        [("straight", "│─│─", "┃━┃━", "║═║═"), ("corner", "└┌┐┘", "┗┏┓┛", "╚╔╗╝"), ("tee", "├┬┤┴", "┣┳┫┻", "╠╦╣╩")];

    /// <summary>Ends of the unturned pieces: 0 is up, 1 right, 2 down, 3 left.</summary>
    static readonly int[][] ends = [[0, 2], [0, 1], [0, 1, 2]];

    static readonly (int row, int column)[] ways = [(-1, 0), (0, 1), (1, 0), (0, -1)];

    readonly string[] rows;

    public int Wide { get; }
    public int Deep => rows.Length;
    public PipeTile[] Tiles { get; }

    public PipeGarden(string[] rows)
    {
        this.rows = rows;
        Wide = rows.Max(row => row.Length);
        Tiles = [.. from row in Enumerable.Range(0, Deep) from column in Enumerable.Range(0, Wide) let tile = Read(row, column) where tile is not null select tile];
    }

    char Sign(int row, int column) => row >= 0 && row < Deep && column >= 0 && column < rows[row].Length ? rows[row][column] : '.';

    PipeTile Read(int row, int column)
    {
        char sign = Sign(row, column);
        if (sign == '.') return null;
        if (sign == '┼') return new(row, column, "bridge", 0, 0, true, ' ');
        if (char.IsAsciiLetter(sign)) return new(row, column, char.IsUpper(sign) ? "source" : "tree", Outlet(row, column), 0, true, char.ToLowerInvariant(sign));
        foreach ((string template, string single, string heavy, string idle) in pieces)
        {
            if (heavy.IndexOf(sign) is >= 0 and int locked) return new(row, column, template, locked, 0, true, ' ');
            if (idle.IndexOf(sign) is >= 0 and int lying) return new(row, column, template, lying, 0, false, ' ');
            if (single.IndexOf(sign) is not (>= 0 and int right)) continue;
            // Each lies wrong in its own way, but the same in every build.
            int taps = template == "straight" ? 1 : 1 + (row * 5 + column * 3 + Deep) % 3;
            return new(row, column, template, (right + 4 - taps) % 4, taps, false, ' ');
        }
        throw new FormatException("A garden has no '" + sign + "'");
    }

    /// <summary>Where the pipe lies that leads to a spring or tree.</summary>
    int Outlet(int row, int column)
    {
        for (int way = 0; way < 4; way++)
            if (Leads(Sign(row + ways[way].row, column + ways[way].column), (way + 2) % 4)) return way;
        throw new FormatException("No pipe leads to row " + row + ", column " + column);
    }

    static bool Leads(char sign, int way)
    {
        if (sign == '┼') return true;
        for (int i = 0; i < pieces.Length; i++)
            for (int turn = 0; turn < 4; turn++)
                if ((pieces[i].single[turn] == sign || pieces[i].heavy[turn] == sign) && ends[i].Any(end => (end + turn) % 4 == way)) return true;
        return false;
    }

    public PipeTile SpringOf(PipeTile tree) => Tiles.First(tile => tile.Template == "source" && tile.Look == tree.Look);

    public bool IsAtSpring(PipeTile tile) => Tiles.Any(spring => spring.Template == "source" && (spring.Row + ways[spring.Start].row, spring.Column + ways[spring.Start].column) == (tile.Row, tile.Column));
}
