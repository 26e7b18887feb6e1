namespace Art;

/// <summary>One level's streets: what stands on each point, and which points are linked.</summary>
sealed class StreetMap
{
    /// <summary>Characters of a map, and with the gap to the next one.</summary>
    const int Width = 9, Step = 11;

    /// <param name="kind">As the map writes it.</param>
    /// <param name="x">On the canvas, from its middle.</param>
    public sealed record Point(char kind, float x, float y)
    {
        public readonly List<int> links = new();
    }

    public readonly List<Point> points = new();

    /// <summary>All streets, each once.</summary>
    public readonly List<(int from, int to)> streets = new();

    /// <summary>Small maps are shown larger, with all that stands on them.</summary>
    public readonly float zoom;

    StreetMap(string[] lines, float lower)
    {
        var at = new Dictionary<(int x, int y), int>();
        int columns = lines.Max(l => l.TrimEnd().Length) / 2, rows = (lines.Length - 1) / 2;
        float room = MathF.Min(840f / columns, 1130f / rows), step = MathF.Min(250, room);
        zoom = MathF.Min(330, room) / step;
        for (int y = 0; y < lines.Length; y += 2)
            for (int x = 0; x < lines[y].Length; x += 2)
            {
                if (lines[y][x] == ' ') continue;
                at[(x / 2, y / 2)] = points.Count;
                points.Add(new Point(lines[y][x], (x / 2 - columns / 2f) * step, (rows / 2f - y / 2) * step - lower / zoom));
            }
        for (int y = 0; y < lines.Length; y++)
            for (int x = 0; x < lines[y].Length; x++)
            {
                (int column, int row) = (x / 2, y / 2);
                switch (lines[y][x])
                {
                    case '-': Link((column, row), (column + 1, row)); break;
                    case '>': Link((column, row), (column + 1, row), back: false); break;
                    case '<': Link((column + 1, row), (column, row), back: false); break;
                    case '|': Link((column, row), (column, row + 1)); break;
                    case '\\': Link((column, row), (column + 1, row + 1)); break;
                    case '/': Link((column + 1, row), (column, row + 1)); break;
                }
            }

        void Link((int, int) from, (int, int) to, bool back = true)
        {
            (int a, int b) = (at[from], at[to]);
            streets.Add((a, b));
            points[a].links.Add(b);
            if (back) points[b].links.Add(a);
        }
    }

    public IEnumerable<int> All(char kind) => Enumerable.Range(0, points.Count).Where(i => points[i].kind == kind);

    /// <param name="lower">How far below the middle of the canvas they are shown.</param>
    public static StreetMap[] Read(string maps, float lower = 0) => maps.ReplaceLineEndings("\n").Split("====\n").SelectMany(row =>
    {
        string[] lines = row.TrimEnd('\n').Split('\n');
        return Enumerable.Range(0, (lines.Max(l => l.Length) + Step - 1) / Step)
            .Select(i => lines.Select(l => l.PadRight((i + 1) * Step).Substring(i * Step, Width)).ToList())
            .Select(map => new StreetMap(map.Take(map.FindLastIndex(l => l.Trim().Length > 0) + 1).ToArray(), lower));
    }).ToArray();
}
