namespace Chores;

/// <summary>Several tools lie ready. Whichever is touched does the work, and where another one is needed, that one hops.</summary>
[ClassOrder(-1)] // The tool is in hand before the finger moves it.
public class ToolRack : Component
{
    /// <summary>How near a finger must be, as a share of the screen's width, and seconds between two hops.</summary>
    const float Reach = 0.11f, Pause = 0.9f;

    public GameObject[] tools = [];
    public SoundClip wrong;
    float offered = float.NegativeInfinity;

    public override void Update()
    {
        if (!Input.GetMouseButtonDown(0) || (EventSystem.current != null && EventSystem.current.IsPointerOver())) return;
        Level level = GetComponent<Level>();
        foreach (GameObject tool in tools)
            if (Vector2.Distance(level.levelCamera.WorldToScreenPoint(tool.transform.position), Input.mousePosition) < Screen.width * Reach) level.Take(tool);
    }

    public void Offer(GameObject tool)
    {
        if (Clock.time - offered < Pause) return;
        offered = Clock.time;
        // The one in hand says no: that is where the player looks.
        GetComponent<Level>().cleanToolObject.transform.PunchRotation(new Vector3(0, 0, 35), 0.6f, 6);
        tool.transform.PunchPosition(new Vector3(0, 0.22f, 0), 0.6f, 3);
        tool.transform.PunchScale(tool.transform.localScale * 0.35f, 0.6f, 2);
        GetComponent<SoundSource>().PlayOnce(wrong, ChoresEnter.effectVolume);
    }
}
