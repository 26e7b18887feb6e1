namespace vuskdazudevuvcn;

/// <summary>
/// A level file tells neither the places of the steps nor the last direction of the walk that brought a block in. Both are
/// found again, block by block, as they came: the walk must begin at the block's exit, past those that were there before.
/// </summary>
public partial class ButtonListener
{
    void FindPlaces()
    {
        int[,] whole = level.grid;
        level.grid = (int[,])level.gridBase.Clone();
        foreach (CubeClass block in cubeObjList)
        {
            int[] steps = Enumerable.Range(0, level.XingDongCube.Count).Where(i => level.XingDongCube[i] == block.index).ToArray();
            if (steps.Length > 0 && FindWay(block, steps.Select(i => level.XingDongDir[i]).ToArray()) is { } way)
                for (int i = 0; i < steps.Length; i++) level.XingDongPos[steps[i]] = block.shujuPos + new Vector3(way[i].row - block.posRow, 0, way[i].col - block.posCol);
            foreach ((int row, int col) in block.Cells())
                if (CubeInfo.IsOnBoard(row, col)) level.grid[row, col] = block.index;
        }
        level.grid = whole;
    }

    /// <param name="dirs">Of a walk's steps each tells the direction before it, of later pushes its own.</param>
    /// <returns>The cell before each step; null when none leads to the exit.</returns>
    List<(int row, int col)> FindWay(CubeClass block, int[] dirs)
    {
        for (int walked = Math.Min(CubeClass.LongestWalk, dirs.Length); walked > 0; walked--)
            foreach (int last in CubeClass.dirBaseList.Append(0))
            {
                var way = new List<(int row, int col)>();
                (int row, int col) = (block.posRow, block.posCol);
                foreach (int dir in dirs[1..walked].Append(last).Concat(dirs[walked..]).Reverse())
                {
                    (int rows, int cols) = CubeClass.WayOf(dir);
                    way.Insert(0, (row -= rows, col -= cols));
                }
                if (way.Take(walked).All(cell => IsFree(block, cell)) && IsAtExit(block, way[0])) return way;
            }
        return null;
    }

    static bool IsFree(CubeClass block, (int row, int col) at) => block.Cells().All(cell =>
    {
        (int row, int col) = (cell.row + at.row - block.posRow, cell.col + at.col - block.posCol);
        return CubeInfo.IsOnBoard(row, col) && level.grid[row, col] == 0;
    });

    bool IsAtExit(CubeClass block, (int row, int col) at) => block.endData is { } exit && exit.endDkList.Exists(tile =>
        new[] { false, true }.Any(isFamilyB => ReferenceCell(tile.row, tile.col, block, isFamilyB) == at && CanStand(tile.row, tile.col, block, isFamilyB, exit.endPosType)));
}
