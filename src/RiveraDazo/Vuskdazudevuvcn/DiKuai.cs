namespace vuskdazudevuvcn;

/// <summary>A tile of the board. The lists by axis are those of its record, so that both always agree.</summary>
public class DiKuai : Component
{
    // Bright enough to be read on the floor.
    internal static readonly Color red = new(1, 0.62f, 0.55f), green = new(0.62f, 1, 0.55f);

    public int row, col;

    /// <summary>Whether it has floor, and whether a wall stands on that.</summary>
    public bool isDikuai, isQiang;

    /// <summary>Whether it lies at the edge, and whether it has an exit.</summary>
    public bool isBianYuan, idEndPos;

    /// <summary>How many tiles its exits take up, on axis 1 and axis 0.</summary>
    public int verNum, horNum;
    public TextMesh label;

    /// <summary>Marks of a cell without floor, and of one with a wall.</summary>
    public GameObject cube, qiang;

    /// <summary>By side: towards the row before, the next row, the next column, the column before.</summary>
    public List<GameObject> wallList = new();

    /// <summary>For an exit without a colour.</summary>
    public Material WhiteMat;

    [NotStored] public ButtonListener btl;
    [NotStored] public DiKuaiData dkData = new();
    [NotStored] public EndPosData[] edposList = new EndPosData[2];

    static CubeInfo level => CubeInfo.instance;

    public List<int> endWallList => dkData.endWallList;
    public List<int> colorIdList => dkData.colorIdList;
    public List<int> iceNumList => dkData.iceNumList;
    public List<int> endIndexList => dkData.endIndexList;

    /// <summary>The exit axis of a wall side.</summary>
    internal static int AxisOf(int side) => side > 1 ? 1 : 0;

    public override void OnPointerDown(PointerEvent e) => ClickDikuai();

    public void ClickDikuai()
    {
        if (btl.isEndPosColor || btl.isCreateCube)
        {
            Log.Error("X:" + row + ",Z:" + col + ",属性是:" + level.grid[row, col]);
            return;
        }
        HideWalls();
        if (level.AddEndPos) return;
        bool isFree;
        if (level.AddQiang)
        {
            if (!isDikuai) return;
            isQiang = !isQiang;
            isFree = !isQiang;
            level.gridBase[row, col] = isFree ? 0 : CubeInfo.Wall;
        }
        else
        {
            isDikuai = !isDikuai;
            // A wall goes with its floor.
            if (isQiang) btl.nowKongdiNum++;
            isQiang = false;
            isFree = isDikuai;
            level.gridBase[row, col] = isFree ? 0 : CubeInfo.NoFloor;
        }
        btl.nowKongdiNum += isFree ? 1 : -1;
        ShowMarks();
        level.SetBianYuanDikuai();
    }

    /// <param name="type">The side.</param>
    public void ClickWall(int type)
    {
        if (!isBianYuan)
        {
            Log.Error("不是边缘");
            return;
        }
        int axis = AxisOf(type);
        if (!level.isCreatCube) EditExit(type, axis);
        else if (!idEndPos) return;
        else if (!btl.setIceEnd) btl.AddCube(this, type);
        else if (edposList[axis] is { } exit) SetIce(exit, type, axis);
    }

    void EditExit(int side, int axis)
    {
        bool isNew = endWallList[axis] == -1;
        if (!isNew && (endWallList[axis] != side || colorIdList[axis] != -1)) return;
        if (isNew)
        {
            endWallList[axis] = side;
            idEndPos = true;
            SetWallColorNoScale(WhiteMat, side);
            level.EndPosChange(this);
        }
        else Unmark(axis);
        level.SetBianYuanDikuai();
    }

    internal void Unmark(int axis)
    {
        int side = endWallList[axis];
        endWallList[axis] = -1;
        idEndPos = endWallList.Exists(s => s >= 0);
        SetWallColorNoScale(btl.baseWallMat, side);
        level.EndPosChange(this);
    }

    void SetIce(EndPosData exit, int side, int axis)
    {
        exit.iceNum = exit.iceNum != 0 ? 0 : btl.iceNum;
        foreach (DiKuai tile in exit.endDkList.Append(this))
        {
            tile.iceNumList[axis] = exit.iceNum;
            tile.ShowIce(side, exit.iceNum);
        }
    }

    internal void ShowIce(int side, int count)
    {
        Transform canvas = wallList[side].transform.Find("Canvas");
        canvas.gameObject.SetActive(count != 0);
        canvas.Find("zuobiao").GetComponent<TextMesh>().text = count.ToString();
    }

    /// <param name="wallType">The axis of an exit; -1 takes all walls.</param>
    public void SetWallColor(Material mat, int _colorId, int wallType, int _endPosIndex)
    {
        Log.Error("SetWallColor,row:" + row + ",col:" + col + ",_colorId:" + _colorId + ",wallType:" + wallType);
        if (wallType >= 0) Paint(endWallList[wallType], mat);
        else
            for (int side = 0; side < wallList.Count; side++) Paint(side, mat);
        for (int axis = 0; axis < 2; axis++)
        {
            if (wallType >= 0 && axis != wallType) continue;
            colorIdList[axis] = _colorId;
            endIndexList[axis] = _endPosIndex;
        }
    }

    /// <param name="wallType">A side; -1 takes all walls.</param>
    public void SetWallColorNoScale(Material mat, int wallType)
    {
        if (wallType >= 0)
        {
            Paint(wallType, mat);
            ColorLabel();
        }
        else
            for (int side = 0; side < wallList.Count; side++) Paint(side, mat);
    }

    void Paint(int side, Material mat)
    {
        foreach (MeshRenderer part in wallList[side].GetComponentsInChildren<MeshRenderer>(true)) part.sharedMaterial = mat;
    }

    internal void ColorLabel() => label.color = idEndPos ? green : red;

    internal void HideWalls()
    {
        foreach (GameObject wall in wallList) wall.SetActive(false);
    }

    internal void ShowMarks()
    {
        cube.SetActive(!isDikuai);
        qiang.SetActive(isQiang);
    }

    public void ReSetDK()
    {
        ReSetDKRead();
        level.SetBianYuanDikuai();
    }

    /// <summary>The same while a whole board is being built, which finds its edges at the end.</summary>
    public void ReSetDKRead()
    {
        verNum = horNum = 0;
        SetWallColorNoScale(btl.baseWallMat, -1);
        idEndPos = false;
        level.endPosDK[row, col] = 0;
        ShowMarks();
    }
}
