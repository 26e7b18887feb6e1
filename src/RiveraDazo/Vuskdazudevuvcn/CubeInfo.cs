namespace vuskdazudevuvcn;

/// <summary>
/// The level on the workbench: what lies on each cell, which walls are exits, and every step that a block has made. Cells are
/// [row, column]. (The names are those of the level files and the scene: cubes are blocks, "DiKuai" is floor, "Qiang" a wall.)
/// </summary>
public sealed partial class CubeInfo
{
    public const int maxRow = 9, maxCol = 15;

    /// <summary>What <see cref="grid"/> holds besides 0, free floor, and the numbers of blocks.</summary>
    public const int Wall = 100, NoFloor = 101;

    /// <summary>The tile beyond each wall side; sides 0 and 1 are exits of axis 0, the others of axis 1.</summary>
    internal static readonly (int row, int col)[] sides = [(-1, 0), (1, 0), (0, 1), (0, -1)];

    static CubeInfo _instance;

    public static CubeInfo instance
    {
        get
        {
            if (_instance is null) Host.ended += () => _instance = null;
            return _instance ??= new CubeInfo();
        }
    }

    /// <summary>A click on a tile only hides its walls.</summary>
    public bool AddEndPos;

    /// <summary>A click on a tile sets up a wall or takes it away, in place of the floor.</summary>
    public bool AddQiang;
    public int levelID;

    /// <summary>Exits take blocks and ice, and are not edited.</summary>
    public bool isCreatCube;

    /// <summary>The next block's number.</summary>
    public int cubeNum = 1;

    /// <summary>Keys on blocks.</summary>
    public int yaoshiNum;

    /// <summary>The selected block.</summary>
    public CubeClass nowClick;
    public ButtonListener btl;

    public readonly createCube[] CubeTypeList = new createCube[cubeSetting.Types];
    public readonly cubeSetting[,] cubeTypeInfo = new cubeSetting[cubeSetting.Types, 4];
    public readonly DiKuai[,] mapDiKuai = new DiKuai[maxRow, maxCol];

    public List<CubeData> cubeDataList = new();
    public List<DiKuaiData> DkDataList = new();

    /// <summary>What lies on each cell, and the same without blocks.</summary>
    public int[,] grid = new int[maxRow, maxCol], gridBase = new int[maxRow, maxCol];

    /// <summary>1 for tiles at the edge, and for those of them with an exit.</summary>
    public readonly int[,] bianYuanDK = new int[maxRow, maxCol], endPosDK = new int[maxRow, maxCol];

    /// <summary>Entry i of each tells of step i: the block, the direction, and the place before it.</summary>
    public List<int> XingDongCube = new(), XingDongDir = new();
    public readonly List<Vector3> XingDongPos = new();

    /// <summary>For steps that were read, until their places are found. They cannot be played.</summary>
    internal static readonly Vector3 unknownPlace = new(float.NaN, float.NaN, float.NaN);

    internal static bool IsOnBoard(int row, int col) => row is >= 0 and < maxRow && col is >= 0 and < maxCol;

    public void CreatCubeInfo()
    {
        for (int type = 0; type < cubeSetting.Types; type++)
            for (int turn = 0; turn < 4; turn++) cubeTypeInfo[type, turn] = new cubeSetting(type, turn);
    }

    internal void AddStep(CubeClass block, Vector3 from, int dir)
    {
        XingDongCube.Add(block.index);
        XingDongDir.Add(dir);
        XingDongPos.Add(from);
        block.lastMoveIndex++;
    }

    internal void ForgetSteps()
    {
        XingDongCube.Clear();
        XingDongDir.Clear();
        XingDongPos.Clear();
    }

    /// <summary>A block that is pushed over others takes their marks along: they get them back.</summary>
    internal void MarkBlocks()
    {
        foreach (CubeClass block in btl.cubeObjList)
            foreach ((int row, int col) in block.Cells()) grid[row, col] = block.index;
    }

    public void DeleteCube(CubeClass block)
    {
        btl.cubeObjList.Remove(block);
        yaoshiNum -= block.SuoType;
        for (int row = 0; row < maxRow; row++)
            for (int col = 0; col < maxCol; col++)
                // A key may have pushed it over a wall, which must not become floor.
                if (grid[row, col] == block.index) grid[row, col] = gridBase[row, col];
        MarkBlocks();
        if (cubeDataList.Find(data => data.index == block.index) is { } record) cubeDataList.Remove(record);

        var steps = new List<int>();
        for (int i = XingDongCube.Count - 1; i >= 0; i--)
        {
            if (XingDongCube[i] != block.index) continue;
            Log.Warning(i + "步奏有方块:" + block.index);
            steps.Add(i);
        }
        foreach (int i in steps)
        {
            Log.Info("删除步奏:" + i + ",方块是:" + XingDongCube[i]);
            XingDongCube.RemoveAt(i);
            XingDongDir.RemoveAt(i);
            if (i < XingDongPos.Count) XingDongPos.RemoveAt(i);
        }
        DestroyNow(block.gameObject);
    }
}
