namespace vuskdazudevuvcn;

/// <summary>Shows on the panel which modes are on, which colours are chosen, what the board holds, and what went wrong last.</summary>
public class BenchPanel : Component
{
    static readonly Color on = Palette.Get("orange"), off = Palette.Get("slate"), wrong = Palette.Get("red-dark"), ink = Palette.Get("ink");

    const float AskSeconds = 4;

    // Logged as errors too, but nobody reads them on a panel. The last one only says that there is a reason above it.
    static readonly string[] traces = ["SetWallColor", "jsonData", "终点创建失败"];

    /// <summary>What answers a click, by its beginning, in plain words. Some of it only warns or tells.</summary>
    static readonly Dictionary<string, string> answers = new()
    {
        ["数据已保存到"] = "Saved.",
        ["无法加入"] = "No room for this block: clear the tiles behind the exit.",
        ["单前终点"] = "None of the blocks in use fits through this exit.",
        ["已经有地图了"] = "There is a board already: delete it first.",
        ["X:"] = "A board with coloured exits stays as it is: delete it to change it.",
        ["先创建地图"] = "There is no board yet: make a new one.",
        ["没有选择重点"] = "No exit waits for a colour: click outer walls to mark some.",
        ["色块颜色没有选择"] = "No colour is chosen: tick at least one.",
        ["需要的空地为0"] = "At least one tile must stay free.",
        ["所有方块权重都为0"] = "All blocks have a 0: give some of them a number.",
        ["有权重的方块相加"] = "Too many kinds for this board: give the big ones a 0.",
        ["不是边缘"] = "Only outer walls can be exits.",
        ["无法上锁不是自由拖拽类型"] = "Only a block that moves freely can be locked.",
        ["没有钥匙"] = "A lock needs a key: select another block and press K.",
        ["无法添加钥匙"] = "A locked block takes no key.",
    };

    public ButtonListener bench;
    public Image walls, names, hidden, blocks, ice;

    /// <summary>By colour.</summary>
    public List<GameObject> ticks = new();
    public Label counts, message;

    /// <summary>On the button that deletes the board.</summary>
    public Label delete;

    /// <summary>Lies around the selected block's number.</summary>
    public Transform mark;

    CubeClass told;

    /// <summary>The frame of an answer that still shows; else 0.</summary>
    long toldAt;
    string usual, deleteText;
    float askedUntil;

    static CubeInfo level => CubeInfo.instance;

    public override void OnEnable() => Log.receivedOnMain += Tell;
    public override void OnDisable() => Log.receivedOnMain -= Tell;

    public override void Awake() => (usual, deleteText) = (message.text, delete.text);

    void Tell(string text, string stack, LogType type)
    {
        bool isError = type is not (LogType.Log or LogType.Warning);
        string plain = answers.FirstOrDefault(answer => text.StartsWith(answer.Key)).Value;
        if (traces.Any(text.StartsWith) || !isError && plain is null) return;
        toldAt = Clock.frameCount;
        Say(plain is null ? text : plain + "\n" + text.Split('\n')[0], isError ? wrong : ink);
    }

    /// <summary>Nothing brings a board back, so the first press only asks.</summary>
    public void DeleteBoard()
    {
        bool isSure = Clock.time < askedUntil || bench.dikuaiList.Count == 0;
        askedUntil = isSure ? 0 : Clock.time + AskSeconds;
        if (isSure) bench.DelMapCube();
    }

    public void ExplainBlocks()
    {
        if (level.isCreatCube) Say("Click a coloured exit: a block of its colour comes in.", ink);
    }

    void Say(string text, Color color) => (message.text, message.color) = (text, color);

    public override void Update()
    {
        walls.color = level.AddQiang ? on : off;
        names.color = bench.isShowDKPos ? on : off;
        hidden.color = level.AddEndPos ? on : off;
        blocks.color = level.isCreatCube ? on : off;
        ice.color = bench.setIceEnd ? on : off;
        for (int i = 0; i < ticks.Count; i++) ticks[i].SetActive(i < bench.HaveMaterial.Count && bench.HaveMaterial[i]);
        string text = (bench.dikuaiList.Count == 0 ? 0 : bench.nowKongdiNum) + " tiles   " + bench.endPosDataList.Count + " exits   " + bench.cubeObjList.Count + " blocks   " + level.XingDongCube.Count + " steps";
        if (counts.text != text)
        {
            counts.text = text;
            // The work goes on, so an older answer has done its duty. One of this very change may have come a frame ago.
            if (toldAt > 0 && Clock.frameCount > toldAt + 1)
            {
                Say(usual, ink);
                (toldAt, told) = (0, null);
            }
        }
        string ask = Clock.time < askedUntil ? "Really?" : deleteText;
        if (delete.text != ask) delete.text = ask;

        bool isSelected = level.nowClick != null && level.nowClick.gameObject.activeInHierarchy;
        mark.gameObject.SetActive(isSelected);
        if (isSelected && told != level.nowClick) Say("Arrow keys push it, also over walls and other blocks.\nK adds a key, U locks it, Delete removes it.", ink);
        told = isSelected ? level.nowClick : null;
        if (isSelected) mark.position = level.nowClick.transform.Find("99").position;
    }
}
