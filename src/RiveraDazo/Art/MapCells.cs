namespace Art;

/// <summary>Cells of a level that a person drew with signs.</summary>
public static class MapCells
{
    /// <summary>Covers all cells of a kind with few rectangles: its column and row in the upper left corner, and how many cells it is wide and deep.</summary>
    public static IEnumerable<(int x, int y, int wide, int deep)> Cover(string[] rows, Func<char, bool> isKind)
    {
        bool[,] done = new bool[rows.Length, rows.Max(r => r.Length)];
        bool Free(int y, int x) => y < rows.Length && x < rows[y].Length && !done[y, x] && isKind(rows[y][x]);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
            {
                if (!Free(y, x)) continue;
                int wide = 1, deep = 1;
                while (Free(y, x + wide)) wide++;
                while (Enumerable.Range(x, wide).All(c => Free(y + deep, c))) deep++;
                for (int i = 0; i < deep; i++)
                    for (int j = 0; j < wide; j++) done[y + i, x + j] = true;
                yield return (x, y, wide, deep);
            }
    }
}
