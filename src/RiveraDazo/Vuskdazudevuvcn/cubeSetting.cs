/*
 * Turns a block shape from a fixed table by quarter turns and tells which board cells it covers.
 * The constructor rotates the table's array, then finds the 9 in the result; Below measures from
 * that cell, and LiesOnBoard builds on Below. CubeInfo makes one instance for each shape and turn.
 */
using System.Text;

namespace vuskdazudevuvcn;

/// <summary>One shape in one rotation: 1 and 9 are its cells, and 9 is the one that stands for its place.</summary>
public class cubeSetting
{
    public const int Types = 8;

    internal static readonly int[][,] shapes =
    [
        new[,] { { 9 } },
        new[,] { { 1 }, { 9 } },
        new[,] { { 1 }, { 1 }, { 9 } },
        new[,] { { 1, 1 }, { 0, 9 } },
        new[,] { { 1, 1, 1 }, { 0, 9, 0 } },
        new[,] { { 1, 0 }, { 1, 1 }, { 0, 9 } },
        new[,] { { 1, 1 }, { 9, 1 } },
        new[,] { { 9, 1 }, { 1, 0 }, { 1, 0 } },
    ];

    public readonly int type, roteType;
    public readonly int[,] baseGrid, grid;

    /// <summary>Column and row of the 9 in <see cref="grid"/>.</summary>
    public readonly int[] baseFk;

    public cubeSetting(int type, int roteType)
    {
        (this.type, this.roteType) = (type, roteType);
        baseGrid = shapes[type];
        // Without a turn this is the table's own array, not a copy, so writing to it would change
        // the shape for all.
        grid = ArrayRotation.Change(baseGrid, roteType);
        for (int i = 0; i < rows; i++)
            for (int j = 0; j < cols; j++)
                if (grid[i, j] == 9) baseFk = [j, i];
        Log.Warning(ArrayRotation.ConvertGridToString(grid));
    }

    public int rows => grid.GetLength(0);
    public int cols => grid.GetLength(1);

    /// <summary>The board's cell below a cell of the shape: its columns lie along the rows of the board, its rows run down the columns.</summary>
    internal (int row, int col) Below(int i, int j, int posRow, int posCol) => (posRow + j - baseFk[0], posCol + baseFk[1] - i);

    /// <summary>
    /// Two opposite corners are enough, since Below keeps the shape's box a rectangle: the first
    /// corner has the lowest row and highest column, the last the reverse.
    /// </summary>
    internal bool LiesOnBoard(int posRow, int posCol)
    {
        (int row, int col) first = Below(0, 0, posRow, posCol), last = Below(rows - 1, cols - 1, posRow, posCol);
        return CubeInfo.IsOnBoard(first.row, first.col) && CubeInfo.IsOnBoard(last.row, last.col);
    }

    public static class ArrayRotation
    {
        /// <param name="roteType">Quarter turns clockwise.</param>
        public static int[,] Change(int[,] old, int roteType) => roteType switch
        {
            1 => Rotate90(old),
            2 => Rotate180(old),
            3 => Rotate270(old),
            _ => old,
        };

        public static int[,] Rotate90(int[,] old)
        {
            int rows = old.GetLength(0), cols = old.GetLength(1);
            var turned = new int[cols, rows];
            // The top row becomes the last column. Shape 1, with its 9 at [1, 0] of 2 by 1,
            // becomes 1 by 2 with the 9 at [0, 2 - 1 - 1] = [0, 0].
            for (int i = 0; i < rows; i++)
                for (int j = 0; j < cols; j++) turned[j, rows - 1 - i] = old[i, j];
            return turned;
        }

        public static int[,] Rotate180(int[,] old) => Rotate90(Rotate90(old));
        public static int[,] Rotate270(int[,] old) => Rotate90(Rotate180(old));

        public static string ConvertGridToString(int[,] grid)
        {
            var text = new StringBuilder();
            for (int i = 0; i < grid.GetLength(0); i++)
                text.AppendLine(string.Join(' ', Enumerable.Range(0, grid.GetLength(1)).Select(j => grid[i, j] switch { 9 => "★", 1 => "■", _ => "□" })));
            return text.ToString();
        }
    }
}
