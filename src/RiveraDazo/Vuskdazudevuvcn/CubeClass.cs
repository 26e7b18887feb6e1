namespace vuskdazudevuvcn;

/// <summary>A block on the board. The model moves at once; what one sees glides after it.</summary>
public partial class CubeClass : Component
{
    public const int Free = 0, Locked = 3;

    /// <summary>1 and -1 lead along the columns, 2 and -2 along the rows; the opposite way is the negative.</summary>
    public static readonly int[] dirBaseList = [1, -1, 2, -2];

    public int cubeType, roteType;

    /// <summary>Its number, which marks its cells on the board.</summary>
    public int index;

    /// <summary>The cell below its 9.</summary>
    public int posRow, posCol;
    public int cubeZLength, cubeXLength;
    public int ColorId = -1, endPosIndex = -1;

    /// <summary>How it moves, whether it has a key, and how many keys its lock wants. See <see cref="CubeData"/>.</summary>
    public int TuoType, SuoType, SuoNum;

    /// <summary>Steps that it has made, and those that are played back.</summary>
    public int lastMoveIndex, MoveNum;

    /// <summary>It glides by a key.</summary>
    public bool isMove;
    public GameObject suoObj, yaoshiObj;

    public cubeSetting infoBase;

    /// <summary>The board's cell below each cell of the shape, empty ones too.</summary>
    public (int row, int col)[,] CoeverAreaList;

    /// <summary>From the middle of the cell below the 9 to the object.</summary>
    [NotStored] public Vector3 offect;

    /// <summary>Where it belongs, while it may still glide there.</summary>
    [NotStored] public Vector3 shujuPos;
    [NotStored] public EndPosData endData;
    [NotStored] public List<Vector3> movePath = new();

    /// <summary>Ways that it may not take any more.</summary>
    [NotStored] public HashSet<int> DirsDic = new();

    static CubeInfo level => CubeInfo.instance;

    public void SetBaseInfo(bool isGameObj)
    {
        infoBase = level.cubeTypeInfo[cubeType, roteType];
        (cubeZLength, cubeXLength) = (infoBase.rows, infoBase.cols);
        CoeverAreaList = new (int, int)[cubeZLength, cubeXLength];
        for (int i = 0; i < cubeZLength; i++)
            for (int j = 0; j < cubeXLength; j++) CoeverAreaList[i, j] = (-1, -1);
        if (isGameObj) offect = transform.position - transform.Find("99").position;
    }

    /// <summary>Lies down with its 9 on this cell; what the board says of it is the caller's.</summary>
    internal void Lie(int row, int col)
    {
        (posRow, posCol) = (row, col);
        for (int i = 0; i < cubeZLength; i++)
            for (int j = 0; j < cubeXLength; j++) CoeverAreaList[i, j] = infoBase.Below(i, j, row, col);
        shujuPos = transform.position = new Vector3(row + 0.5f + offect.x, offect.y, col + 0.5f + offect.z);
    }

    internal void Paint(Material color) => GetComponentInChildren<MeshRenderer>().sharedMaterial = color;

    /// <summary>Its number and how it moves, flat on its top and upright however it is turned.</summary>
    internal void ShowLabel()
    {
        Transform text = transform.Find("Canvas/zuobiao");
        text.GetComponent<TextMesh>().text = index + TuoType switch { 1 => "\n↑↓", 2 => "\n<>", _ => "" };
        text.localEulerAngles = new Vector3(90, -transform.localEulerAngles.y, 0);
        text.localScale = Vector3.one * 0.03f;
    }

    /// <summary>Hangs a copy of a lock or key on it.</summary>
    internal void Attach(GameObject mark, float turn)
    {
        Transform copy = Copy(mark, transform).transform;
        copy.localPosition = new Vector3(0, 0.6f, 0);
        copy.eulerAngles = new Vector3(0, turn, 0);
    }

    internal CubeData ToData() => new()
    {
        index = index, colorId = ColorId, type = infoBase.type, roteType = infoBase.roteType, posRow = posRow, posCol = posCol,
        TuoType = TuoType, SuoType = SuoType, SuoNum = SuoNum, lastMoveIndex = lastMoveIndex, endPosIndex = endPosIndex,
    };

    public override void OnPointerDown(PointerEvent e)
    {
        Log.Info("终点是:" + endPosIndex);
        if (level.nowClick == null || !level.nowClick.isMove) level.nowClick = this;
    }
}
