namespace Chores;

/// <summary>The tools that lie ready. Whichever is touched does the work; where another one is needed, a hand fetches it.</summary>
[ClassOrder(-1)] // The tool is in hand before the finger moves it.
public class ToolRack : Component
{
    /// <summary>How near a finger must be, as a share of the screen's width, and seconds between two refusals.</summary>
    const float Reach = 0.13f, Pause = 0.9f;

    /// <summary>Seconds of the hint's way, and where it ends.</summary>
    const float HintSeconds = 1.4f;
    static readonly Vector3 thing = new(0, -0.1f, -0.9f);

    public GameObject[] tools = [];

    /// <summary>The right tool comes by itself, and no other one is seen.</summary>
    public bool isGiven = true;

    /// <summary>The hand that fetches a tool, and the seconds without progress after which it does.</summary>
    public GameObject hint;
    public float hintAfter = 4;
    public SoundClip wrong;

    Level level;
    Tween way;
    float refused = float.NegativeInfinity, stuck;

    public override void Awake() => level = GetComponent<Level>();

    /// <summary>Another step begins.</summary>
    public void Prepare(DirtyRenderComponent dirt)
    {
        if (!isGiven) return;
        GameObject wanted = dirt.Wanted(level.cleanToolObject);
        if (wanted == null) wanted = level.cleanToolObject;
        level.Take(wanted);
        foreach (GameObject tool in tools) tool.SetActive(tool == wanted);
    }

    public override void Update()
    {
        if (!isGiven) Lead(level.WantedTool());
        if (!Input.GetMouseButtonDown(0) || (EventSystem.current != null && EventSystem.current.IsPointerOver())) return;
        foreach (GameObject tool in tools)
            if (tool.activeSelf && Vector2.Distance(level.levelCamera.WorldToScreenPoint(tool.transform.position), Input.mousePosition) < Screen.width * Reach) level.Take(tool);
    }

    void Lead(GameObject tool)
    {
        stuck = tool == null ? 0 : stuck + Clock.deltaTime;
        bool isShown = stuck > hintAfter;
        if (isShown == hint.activeSelf) return;
        hint.SetActive(isShown);
        way?.Stop();
        if (!isShown) return;
        hint.transform.position = new Vector3(tool.transform.position.x, tool.transform.position.y, thing.z);
        way = hint.transform.TweenPosition(thing, HintSeconds).Ease(Ease.QuadInOut).Loop(-1).TiedTo(hint);
    }

    public void Offer(GameObject tool)
    {
        if (Clock.time - refused < Pause) return;
        refused = Clock.time;
        stuck += hintAfter / 2;
        // The one in hand says no: that is where the player looks.
        level.cleanToolObject.transform.PunchRotation(new Vector3(0, 0, 35), 0.6f, 6);
        tool.transform.PunchPosition(new Vector3(0, 0.22f, 0), 0.6f, 3);
        tool.transform.PunchScale(tool.transform.localScale * 0.35f, 0.6f, 2);
        GetComponent<SoundSource>().PlayOnce(wrong, ChoresEnter.effectVolume);
    }
}
