namespace vuskdazudevuvcn;

/// <summary>
/// Where a block can stand right behind an exit. Lists of places begin with the number of the check that found them. In
/// family A the exit's tile lies below the lower left corner of the block's box, in family B below the upper right one.
/// </summary>
public partial class ButtonListener
{
    const int LToR = 0, RToL = 1, TToB = 2, BToT = 3;

    public bool CreatCubeMovePath(CubeClass cube, string name)
    {
        var places = new Places();
        foreach (int[] cell in level.VerEndPosList().SelectMany(run => run)) places.AddVertical(this, cube, cell);
        foreach (int[] cell in level.HorEndPosList().SelectMany(run => run)) places.AddHorizontal(this, cube, cell);
        return Place(cube, name, places, true);
    }

    /// <summary>The same at one tile, for the exit on this side of it.</summary>
    public bool CreatCubeMovePathDinZhi(CubeClass cube, DiKuai dk, int wallType)
    {
        var places = new Places();
        if (DiKuai.AxisOf(wallType) == 1) places.AddVertical(this, cube, [dk.row, dk.col]);
        else places.AddHorizontal(this, cube, [dk.row, dk.col]);
        return Place(cube, name, places, false);
    }

    bool Place(CubeClass cube, string name, Places places, bool isZiDong)
    {
        if (places.a.Count + places.b.Count == 0)
        {
            Log.Warning(name + ",没有能滑入的终点,看看代码是否有问题");
            return false;
        }
        if (places.b.Count == 0 || (places.a.Count > 0 && Chance.Range(0, 2) == 1)) FucLBToRT(cube, places.a[Chance.Range(0, places.a.Count)], isZiDong);
        else FucRTToLB(cube, places.b[Chance.Range(0, places.b.Count)], isZiDong);
        return true;
    }

    /// <summary>What the checks found. Kept: a family holds a list once for each tile that was asked since its first find, so early exits are drawn more often.</summary>
    sealed class Places
    {
        public readonly List<List<int[]>> a = new(), b = new();
        readonly List<int[]>[] found = [[[LToR]], [[RToL]], [[TToB]], [[BToT]]];

        public void AddVertical(ButtonListener bench, CubeClass cube, int[] cell)
        {
            if (bench.CanTToBMove(cell[0], cell[1], cube)) found[TToB].Add(cell);
            if (bench.CanBToTMove(cell[0], cell[1], cube)) found[BToT].Add(cell);
            Keep(BToT, TToB);
        }

        public void AddHorizontal(ButtonListener bench, CubeClass cube, int[] cell)
        {
            if (bench.CanLToRMove(cell[0], cell[1], cube)) found[LToR].Add(cell);
            if (bench.CanRToLMove(cell[0], cell[1], cube)) found[RToL].Add(cell);
            Keep(LToR, RToL);
        }

        void Keep(int forA, int forB)
        {
            if (found[forA].Count > 1) a.Add(found[forA]);
            if (found[forB].Count > 1) b.Add(found[forB]);
        }
    }

    public bool CanLToRMove(int row, int col, CubeClass cube) => CanStand(row, col, cube, false, 0);
    public bool CanBToTMove(int row, int col, CubeClass cube) => CanStand(row, col, cube, false, 1);
    public bool CanRToLMove(int row, int col, CubeClass cube) => CanStand(row, col, cube, true, 0);
    public bool CanTToBMove(int row, int col, CubeClass cube) => CanStand(row, col, cube, true, 1);

    /// <summary>Whether the block's box lies on the board and along an exit of this axis, and no other block stands there.</summary>
    bool CanStand(int row, int col, CubeClass cube, bool isFamilyB, int axis)
    {
        int color = level.mapDiKuai[row, col].colorIdList[axis];
        // An exit that was marked later may have no colour yet.
        if (level.endPosDK[row, col] == 0 || color < 0) return false;
        for (int j = 0; j < cube.cubeXLength; j++)
            for (int i = cube.cubeZLength - 1; i >= 0; i--)
            {
                (int r, int c) = CellBelow(row, col, cube, isFamilyB, i, j);
                string trace = cube.name + ",X:" + r + ",Z:" + c;
                int code = r >= 0 && c >= 0 && r < maxRow && c < maxCol ? level.grid[r, c] : CubeInfo.NoFloor;
                // Also where the shape is empty: what stands there would be in its way out.
                if (code > 0)
                {
                    Log.Warning(trace);
                    return false;
                }
                (int lineRow, int lineCol) = axis == 0 ? (row, c) : (r, col);
                bool isExit = level.endPosDK[lineRow, lineCol] == 1, isSameColor = level.mapDiKuai[lineRow, lineCol].colorIdList[axis] == color;
                Log.Warning(isSameColor ? trace : trace + ",颜色不一");
                if (!isExit || !isSameColor) return false;
            }
        return true;
    }

    static (int row, int col) CellBelow(int row, int col, CubeClass cube, bool isFamilyB, int i, int j) => isFamilyB
        ? (row - (cube.cubeXLength - 1 - j), col - i)
        : (row + j, col + cube.cubeZLength - 1 - i);

    /// <summary>The cell below the shape's 9, when its box lies at this tile.</summary>
    static (int row, int col) ReferenceCell(int row, int col, CubeClass cube, bool isFamilyB) =>
        CellBelow(row, col, cube, isFamilyB, cube.infoBase.baseFk[1], cube.infoBase.baseFk[0]);

    public void FucLBToRT(CubeClass cube, List<int[]> LBToRT, bool isZiDong) => PutDown(cube, LBToRT, isZiDong, false);
    public void FucRTToLB(CubeClass cube, List<int[]> RTToLB, bool isZiDong) => PutDown(cube, RTToLB, isZiDong, true);

    void PutDown(CubeClass cube, List<int[]> places, bool isZiDong, bool isFamilyB)
    {
        int check = places[0][0];
        int[] at = places[Chance.Range(1, places.Count)];
        Log.Warning(cube.name + ",终点X:" + at[0] + ",Z:" + at[1] + ",wallType:" + check);
        if (isZiDong) Assign(cube, level.mapDiKuai[at[0], at[1]], check > 1 ? 1 : 0);
        (int row, int col) = ReferenceCell(at[0], at[1], cube, isFamilyB);
        cube.Lie(row, col);
        foreach ((int r, int c) in cube.Cells())
        {
            level.grid[r, c] = cube.index;
            Log.Warning("地图坐标X:" + r + ",Z:" + c + ",被霸占了");
        }
    }
}
