namespace Art;

/// <summary>A field of the bubble shooter with its rules, so that levels can be tried out while they are made.</summary>
public sealed class BubbleField
{
    public const int Columns = 11, Rows = 40;
    const float Across = 0.67f, Down = 0.58f, Left = -3.52f, Top = 5.65f, Wall = 3.58f, Half = 0.3f;
    const string Colours = "bgrvyo", Cubs = "BGRVYO";

    /// <summary>As in "levels.map"; a dot is a free cell.</summary>
    readonly char[] cells = new char[Columns * Rows];

    /// <summary>The cells with something in them, once a shot asks for them.</summary>
    int[] taken;

    public int cubs => cells.Count(c => c == '@' || Cubs.Contains(c));
    public int score { get; private set; }

    public BubbleField(string[] rows)
    {
        Array.Fill(cells, '.');
        for (int row = 0; row < rows.Length; row++)
            for (int column = 0; column < rows[row].Length; column++) cells[column + Columns * row] = rows[row][column];
    }

    BubbleField(BubbleField other)
    {
        other.cells.CopyTo(cells, 0);
        score = other.score;
    }

    static char ColourOf(char cell) => char.ToLowerInvariant(cell) is var c && Colours.Contains(c) ? c : '\0';

    /// <summary>Nothing in it would fall by itself.</summary>
    public bool hangs
    {
        get
        {
            var fallen = new BubbleField(this);
            fallen.Fall();
            return fallen.cells.SequenceEqual(cells);
        }
    }

    public char[] colours => cells.Select(ColourOf).Where(c => c != '\0').Distinct().ToArray();

    static (float x, float y) PlaceOf(int cell) => (Left + cell % Columns * Across + cell / Columns % 2 * 0.33f, -(cell / Columns) * Down);

    static IEnumerable<int> Around(int cell)
    {
        int row = cell / Columns, column = cell % Columns, shift = row % 2 == 0 ? -1 : 0;
        foreach ((int r, int c) in new[] { (row, column - 1), (row, column + 1), (row - 1, column + shift), (row - 1, column + shift + 1), (row + 1, column + shift), (row + 1, column + shift + 1) })
            if (r is >= 0 and < Rows && c is >= 0 and < Columns) yield return c + Columns * r;
    }

    /// <summary>The cell in which a shot ends, or -1. It leaves the catapult at some degrees from straight up.</summary>
    /// <remarks>As in the game, where a shot flies straight to the bubble at which the aim ends.</remarks>
    public int Land(float degrees)
    {
        taken ??= Enumerable.Range(0, cells.Length).Where(i => cells[i] != '.').ToArray();
        // The field hangs from the top, or so that its last row stays in reach.
        float top = MathF.Max(Top, 0.2f + taken.LastOrDefault() / Columns * Down);
        (float x, float y) = (0, -3.58f - top);
        (float dx, float dy) = MathF.SinCos(degrees * MathF.PI / 180);
        int met = Meet(x, y, dx, dy, out float way);
        float toWall = dx == 0 ? float.MaxValue : Wall / MathF.Abs(dx);
        if (way > toWall && toWall < -y / dy)
        {
            (x, y) = (dx > 0 ? Wall : -Wall, y + dy * toWall);
            // Off the left wall it goes on 10 degrees flatter than off a mirror.
            (dx, dy) = MathF.SinCos((dx > 0 ? -degrees : 10 - degrees) * MathF.PI / 180);
            met = Meet(x, y, dx, dy, out way);
        }
        if (met < 0)
        {
            x += dx * -y / dy;
            return Enumerable.Range(0, Columns).Where(c => cells[c] == '.').OrderBy(c => MathF.Abs(PlaceOf(c).x - x)).FirstOrDefault(-1);
        }
        (float cx, float cy) = PlaceOf(met);
        float distance = MathF.Sqrt((cx - x) * (cx - x) + (cy - y) * (cy - y));
        (x, y) = (cx - (cx - x) / distance * Across, cy - (cy - y) / distance * Across);
        for (float radius = 0.1f; radius < 1; radius *= 2)
        {
            int highest = Around(met).Where(c => cells[c] == '.' && Apart(c) <= radius).Order().FirstOrDefault(-1);
            if (highest >= 0) return highest;
        }
        return -1;

        // From the edge of what catches a bubble in the middle of each cell.
        float Apart(int cell)
        {
            (float px, float py) = PlaceOf(cell);
            float beside = MathF.Max(MathF.Abs(px - x) - 0.27f, 0), above = MathF.Max(MathF.Abs(py - y) - 0.23f, 0);
            return MathF.Sqrt(beside * beside + above * above);
        }
    }

    /// <summary>The first bubble on a line, or -1. They are met as boxes.</summary>
    int Meet(float x, float y, float dx, float dy, out float way)
    {
        int met = -1;
        way = float.MaxValue;
        foreach (int i in taken)
        {
            (float cx, float cy) = PlaceOf(i);
            (float left, float right) = dx == 0 ? (MathF.Abs(cx - x) < Half ? (float.MinValue, float.MaxValue) : (1, 0)) : ((cx - x - Half * MathF.Sign(dx)) / dx, (cx - x + Half * MathF.Sign(dx)) / dx);
            float enter = MathF.Max(left, (cy - y - Half) / dy), leave = MathF.Min(right, (cy - y + Half) / dy);
            if (enter < leave && leave > 0 && enter < way) (way, met) = (enter, i);
        }
        return met;
    }

    /// <summary>How many bubbles of a colour touch a cell.</summary>
    public int Neighbours(int cell, char colour) => Around(cell).Count(c => ColourOf(cells[c]) == colour);

    /// <summary>The field after a bubble has come there.</summary>
    public BubbleField After(int cell, char colour)
    {
        var next = new BubbleField(this);
        next.cells[cell] = colour;
        var group = new List<int> { cell };
        for (int i = 0; i < group.Count; i++)
            group.AddRange(Around(group[i]).Where(c => ColourOf(next.cells[c]) == colour && !group.Contains(c)).ToArray());
        if (group.Count > 2)
        {
            for (int i = 0; i < group.Count; i++)
            {
                if (!Cubs.Contains(next.cells[group[i]])) next.score += 10 * (i + 1);
                next.cells[group[i]] = '.';
            }
            next.Fall();
        }
        // Whatever lands beside ice breaks it.
        foreach (int near in Around(cell))
            next.cells[near] = next.cells[near] switch { '*' => next.colours.FirstOrDefault('.'), '%' => '*', 'n' => '.', var same => same };
        next.Fall();
        return next;
    }

    void Fall()
    {
        var held = new HashSet<int>(Enumerable.Range(0, Columns).Where(c => cells[c] != '.'));
        var open = new Queue<int>(held);
        while (open.TryDequeue(out int cell))
            foreach (int near in Around(cell))
                if (cells[near] != '.' && held.Add(near)) open.Enqueue(near);
        for (int i = 0; i < cells.Length; i++)
        {
            if (cells[i] == '.' || held.Contains(i)) continue;
            score += 10;
            cells[i] = '.';
        }
    }
}
