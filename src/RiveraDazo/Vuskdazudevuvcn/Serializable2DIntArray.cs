/*
 * Turns a [row, col] array into a list of rows and back, copying each number, so that neither form
 * shares storage with the other.
 */
namespace vuskdazudevuvcn;

/// <summary>A grid as level files hold it: row by row.</summary>
[Serializable]
public class Serializable2DIntArray
{
    public List<IntListRow> data = new();

    public static Serializable2DIntArray FromMultiDimensionalArray(int[,] grid) => new()
    {
        data = Enumerable.Range(0, grid.GetLength(0))
            .Select(row => new IntListRow { col = Enumerable.Range(0, grid.GetLength(1)).Select(col => grid[row, col]).ToList() }).ToList(),
    };

    public static int[,] ToMultiDimensionalArray(List<IntListRow> rows)
    {
        // The first row sets the width: longer rows are cut, a shorter one throws. No rows give 0
        // by 0.
        var grid = new int[rows.Count, rows.Count == 0 ? 0 : rows[0].col.Count];
        for (int row = 0; row < grid.GetLength(0); row++)
            for (int col = 0; col < grid.GetLength(1); col++) grid[row, col] = rows[row].col[col];
        return grid;
    }
}
