namespace vuskdazudevuvcn;

public partial class CubeClass
{
    internal const int LongestWalk = 5;

    internal static (int row, int col) WayOf(int dir) => dir switch
    {
        1 => (0, 1),
        -1 => (0, -1),
        2 => (-1, 0),
        -2 => (1, 0),
        _ => (0, 0),
    };

    /// <summary>Whether it can slide there by itself.</summary>
    public bool CanCubeMove(int dir)
    {
        Log.Warning("判断移动方向可以移动吗,方向:" + dir + ",TuoType:" + TuoType + ",id:" + index);
        if (TuoType is 1 or 2 && Math.Abs(dir) != TuoType) return false;
        var others = (int[,])level.grid.Clone();
        foreach ((int row, int col) in Cells()) others[row, col] = 0;
        // Kept: empty cells of the shape stay on the board too.
        (int rows, int cols) = WayOf(dir);
        return StaysOnBoard(dir) && Cells().All(cell => others[cell.row + rows, cell.col + cols] <= 0);
    }

    /// <summary>Whether a key can push it there. Kept: over blocks, walls and holes too.</summary>
    public bool CanCubeMoveWASD(int dir) => TuoType != Locked && StaysOnBoard(dir);

    bool StaysOnBoard(int dir)
    {
        (int rows, int cols) = WayOf(dir);
        foreach ((int row, int col) in CoeverAreaList)
            if (!CubeInfo.IsOnBoard(row + rows, col + cols)) return false;
        return true;
    }

    /// <summary>The board's cells that it covers.</summary>
    internal IEnumerable<(int row, int col)> Cells()
    {
        for (int i = 0; i < cubeZLength; i++)
            for (int j = 0; j < cubeXLength; j++)
                if (infoBase.grid[i, j] > 0) yield return CoeverAreaList[i, j];
    }

    /// <summary>Whether it stands on free floor that no other block covers. A key can push it elsewhere.</summary>
    internal bool HasItsFloor() => Cells().All(cell => level.gridBase[cell.row, cell.col] == 0 && level.grid[cell.row, cell.col] == index);

    /// <returns>Its new place.</returns>
    public Vector3 CubeMovePos(int dir)
    {
        foreach ((int row, int col) in Cells())
        {
            level.grid[row, col] = level.gridBase[row, col];
            Log.Warning("原来的地图坐标X:" + row + ",Z:" + col);
        }
        (int rows, int cols) = WayOf(dir);
        for (int i = 0; i < cubeZLength; i++)
            for (int j = 0; j < cubeXLength; j++)
            {
                ref (int row, int col) cell = ref CoeverAreaList[i, j];
                cell = (cell.row + rows, cell.col + cols);
            }
        foreach ((int row, int col) in Cells())
        {
            level.grid[row, col] = index;
            Log.Warning("再准备 移动后的地图X:" + row + ",Z:" + col);
        }
        posRow += rows;
        posCol += cols;
        return shujuPos += new Vector3(rows, 0, cols);
    }

    /// <summary>A way by chance, never one back; 0 when there is none.</summary>
    public int MoveDir()
    {
        List<int> ways = dirBaseList.Where(dir => !DirsDic.Contains(dir)).ToList();
        foreach (int dir in ways) Log.Info("方向:" + dir + ",不是反方向");
        int found = 0;
        while (found == 0 && ways.Count > 0)
        {
            int dir = ways[Chance.Range(0, ways.Count)];
            if (CanCubeMove(dir)) found = dir;
            else ways.Remove(dir);
        }
        Log.Info("移动方向:" + found + ",id:" + index);
        DirsDic.Add(-found);
        return found;
    }

    /// <summary>Walks from the exit into the board, up to five cells, and notes each step.</summary>
    public void MovePosPath()
    {
        int first = MoveDir();
        Vector3 place = shujuPos = transform.position;
        ShowLabel();
        if (first == 0)
        {
            level.AddStep(this, place, 0);
            return;
        }
        int last = 0;
        while (movePath.Count < LongestWalk && MoveDir() is not 0 and var dir)
        {
            Vector3 next = CubeMovePos(dir);
            movePath.Add(next);
            level.AddStep(this, place, last);
            (last, place) = (dir, next);
        }
    }
}
