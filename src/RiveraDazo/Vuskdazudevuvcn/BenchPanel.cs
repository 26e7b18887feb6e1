namespace vuskdazudevuvcn;

/// <summary>Shows on the panel which modes are on, which colours are chosen, what the board holds, and what went wrong last.</summary>
public class BenchPanel : Component
{
    static readonly Color on = Palette.Get("orange"), off = Palette.Get("slate"), wrong = Palette.Get("red-dark"), ink = Palette.Get("ink");

    // Logged as errors too, but nobody reads them on a panel.
    static readonly string[] traces = ["SetWallColor", "jsonData"];

    // What only warns or tells, and still answers a click: saved, no room, nothing fits, there is a board already.
    static readonly string[] answers = ["数据已保存到", "无法加入", "单前终点", "已经有地图了"];

    public ButtonListener bench;
    public Image walls, names, hidden, blocks, ice;

    /// <summary>By colour.</summary>
    public List<GameObject> ticks = new();
    public Label counts, message;

    /// <summary>Lies around the selected block's number.</summary>
    public Transform mark;

    CubeClass told;
    long toldAt;

    static CubeInfo level => CubeInfo.instance;

    public override void OnEnable() => Log.receivedOnMain += Tell;
    public override void OnDisable() => Log.receivedOnMain -= Tell;

    void Tell(string text, string stack, LogType type)
    {
        bool isError = type is not (LogType.Log or LogType.Warning);
        if (isError ? traces.Any(text.StartsWith) : !answers.Any(text.StartsWith)) return;
        // A refusal may come with its reason just before it.
        string before = toldAt == Clock.frameCount ? message.text + "\n" : "";
        toldAt = Clock.frameCount;
        Say(before + text.Split('\n')[0] + (text.StartsWith("X:") ? "\nA board with coloured exits stays as it is: delete it to change it." : ""), isError ? wrong : ink);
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
        string text = bench.nowKongdiNum + " tiles   " + bench.endPosDataList.Count + " exits   " + bench.cubeObjList.Count + " blocks   " + level.XingDongCube.Count + " steps";
        if (counts.text != text) counts.text = text;

        bool isSelected = level.nowClick != null && level.nowClick.gameObject.activeInHierarchy;
        mark.gameObject.SetActive(isSelected);
        if (isSelected && told != level.nowClick) Say("Arrow keys push it, K adds a key, U locks it, Delete removes it.", ink);
        told = isSelected ? level.nowClick : null;
        if (isSelected) mark.position = level.nowClick.transform.Find("99").position;
    }
}
