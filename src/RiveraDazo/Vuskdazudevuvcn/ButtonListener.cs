using System.Collections;

namespace vuskdazudevuvcn;

/// <summary>The workbench: its buttons and fields call this. Build a board, mark exits at its edge, generate blocks, watch them leave.</summary>
public partial class ButtonListener : Component
{
    /// <summary>Rows and columns in play.</summary>
    public int maxRow = CubeInfo.maxRow, maxCol = CubeInfo.maxCol;

    /// <summary>The template of a tile.</summary>
    public GameObject dikuai;
    public Material baseWallMat;

    /// <summary>The colours of blocks and exits, by number.</summary>
    public List<Material> caiZhiList = new();
    public Label rowText, colText;

    /// <summary>Where one types how many tiles stay free, and how much ice an exit gets.</summary>
    public InputField ifd, iceTet;

    /// <summary>Free tiles that a generated level keeps, and those that the board has.</summary>
    public int needKongdiNum = 5, nowKongdiNum;
    public bool isShowDKPos = true;
    public int iceNum;

    /// <summary>A click on an exit turns its ice on and off.</summary>
    public bool setIceEnd;

    [NotStored] public bool isEndPosColor, isCreateCube;
    [NotStored] public List<GameObject> dikuaiList = new();
    [NotStored] public List<CubeClass> cubeObjList = new();

    /// <summary>The kinds drawn for this level, in the order in which they come.</summary>
    [NotStored] public List<createCube> CubeTypeList = new();

    /// <summary>Exit k is entry k - 1.</summary>
    [NotStored] public List<EndPosData> endPosDataList = new();

    /// <summary>The last exit's number.</summary>
    [NotStored] public int endPosIndex;

    /// <summary>The chosen colours, counted from 1, and whether each is chosen.</summary>
    [NotStored] public List<int> NowCZList = new();
    [NotStored] public List<bool> HaveMaterial = new();

    /// <summary>Places blocks or plays steps; only one does so at a time.</summary>
    RunningTask work;

    /// <summary>A playback that was asked for meanwhile.</summary>
    IEnumerator next;

    /// <summary>A block walked in, one went through its exit, and the last one did.</summary>
    internal event Action<CubeClass> came, left;
    internal event Action solved;

    static CubeInfo level => CubeInfo.instance;

    public bool isBusy => work is { isDone: false };

    void Work(IEnumerator steps) => work = StartTask(WithNext(steps));

    IEnumerator WithNext(IEnumerator steps)
    {
        for (; steps is not null; (steps, next) = (next, null)) yield return steps;
    }

    void StopWork()
    {
        StopTask(work);
        next = null;
    }

    public override void Start()
    {
        HaveMaterial = caiZhiList.Select(_ => true).ToList();
        level.CreatCubeInfo();
        level.btl = this;
        // What the scene left behind when it was open before.
        DelMapCube();
        ifd.onValueChanged.AddListener(ChangeKongDiNum);
        iceTet.onValueChanged.AddListener(ChangeIceNum);
    }

    public void EndPosColor()
    {
        reSetInfo(false);
        AddEndPos();
    }

    public void EndPosColorOver() => level.isCreatCube = !level.isCreatCube;
    public void SaveJson() => level.SaveData();
    public void ChangeClickEndPos() => level.AddEndPos = !level.AddEndPos;
    public void ChangeDiKuaiType() => level.AddQiang = !level.AddQiang;
    public void SetIceEndPos() => setIceEnd = !setIceEnd;

    public void IsShowDiKuaiPos()
    {
        isShowDKPos = !isShowDKPos;
        foreach (GameObject tile in dikuaiList) tile.GetComponent<DiKuai>().label.gameObject.SetActive(isShowDKPos);
    }

    /// <param name="num">Unused: the number stands in "LevelText".</param>
    public void ChangeLevelId(string num)
    {
        string text = GameObject.Find("LevelText").GetComponent<Label>().text;
        Log.Warning("Num:" + text);
        if (int.TryParse(text, out int id)) level.levelID = id;
    }

    public void ChangeIceNum(string num)
    {
        Log.Warning("Num:" + num);
        iceNum = int.TryParse(num, out int count) ? count : 0;
    }

    public void ChangeKongDiNum(string num) => needKongdiNum = int.TryParse(num, out int count) ? count : 5;

    /// <summary>Takes a colour in, or leaves it out.</summary>
    public void XuanZheCZ(string num)
    {
        if (int.TryParse(num, out int color) && color >= 0 && color < HaveMaterial.Count) HaveMaterial[color] = !HaveMaterial[color];
    }
}
