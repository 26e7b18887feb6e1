namespace Chores;

/// <summary>The tools that lie ready. Whichever is touched does the work; where another one is needed, a hand fetches it.</summary>
[ClassOrder(-1)] // The tool is in hand before the finger moves it.
public class ToolRack : Component
{
    /// <summary>How near a finger must be, as shares of the screen's width, and in how many directions that is tried.</summary>
    const float Reach = 0.06f;
    const int Directions = 8;

    /// <summary>Seconds between two refusals, before the first one is heard, and that it is seen.</summary>
    const float Pause = 0.9f, Patience = 0.25f, Shown = 0.3f;

    /// <summary>Seconds after mud has flown in which the tool that caught it may still lie on dirt that it can't take.</summary>
    const float Grace = 0.8f;

    /// <summary>Seconds of the hint's way, and where it ends.</summary>
    const float HintSeconds = 1.4f;
    static readonly Vector3 thing = new(0, -0.1f, -0.9f), above = new(0.16f, 0.3f, -0.4f);

    public GameObject[] tools = [];

    /// <summary>The right tool comes by itself, and no other one is seen.</summary>
    public bool isGiven = true;

    /// <summary>The hand that fetches a tool, and the seconds without progress after which it does.</summary>
    public GameObject hint;
    public float hintAfter = 4;
    public SoundClip wrong;

    /// <summary>Shines where the chosen tool lies, and crosses out one that does nothing.</summary>
    public GameObject chosen, no;

    Level level;
    MudThrower[] throwers;
    Tween way;
    float refused = float.NegativeInfinity, first, last = float.NegativeInfinity, stuck, flown = float.NegativeInfinity;

    /// <summary>The tool in hand does nothing to the dirt under it.</summary>
    public bool isRefused => Clock.time - last < Shown;

    public override void Awake()
    {
        (level, throwers) = (GetComponent<Level>(), GetComponentsInChildren<MudThrower>());
        foreach (MeshRenderer part in tools.SelectMany(t => t.GetComponentsInChildren<MeshRenderer>()))
        {
            part.gameObject.layer = LayerDefine.LAYER_CLEANTOOL;
            // Boxes, for tools move all the time, and a mesh would move triangle by triangle.
            var box = part.gameObject.AddComponent<BoxCollider>();
            (box.center, box.size) = (part.sharedMesh.bounds.center, part.sharedMesh.bounds.size);
        }
    }

    /// <summary>Where a tool is seen: the hose hangs far before the place that it cleans.</summary>
    public static Vector3 Middle(GameObject tool) => tool.GetComponentInChildren<MeshRenderer>().transform.position;

    /// <summary>Another step begins.</summary>
    public void Prepare(DirtyRenderComponent dirt)
    {
        if (!isGiven)
        {
            if (!chosen.activeSelf) Choose(level.cleanToolObject);
            return;
        }
        GameObject wanted = dirt.Wanted(level.cleanToolObject);
        if (wanted == null) wanted = level.cleanToolObject;
        level.Take(wanted);
        foreach (GameObject tool in tools) tool.SetActive(tool == wanted);
    }

    public override void Update()
    {
        if (throwers.Any(t => t.isThrown)) flown = Clock.time;
        // One hand at a time.
        if (!isGiven) Lead(throwers.Any(t => t.hand.activeSelf) ? null : level.WantedTool());
        no.SetActive(isRefused);
        if (isRefused) no.transform.position = Middle(level.cleanToolObject) + above;
        if (!Input.GetMouseButtonDown(0) || (EventSystem.current != null && EventSystem.current.IsPointerOver())) return;
        if (!Touched(Input.mousePosition).Exists(out GameObject touched) || touched == level.cleanToolObject) return;
        level.Take(touched);
        Choose(touched);
    }

    GameObject Touched(Vector2 finger)
    {
        for (int ring = 0; ring <= 2; ring++)
            for (int i = 0; i < (ring == 0 ? 1 : Directions); i++)
            {
                float angle = MathF.Tau * i / Directions;
                Vector2 place = finger + new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * (ring * Reach / 2 * Screen.width);
                if (Physics.Raycast(level.levelCamera.ScreenPointToRay(place), out RayHit hit, 99, 1 << LayerDefine.LAYER_CLEANTOOL)) return hit.collider.GetComponentInParent<CleanTool>().gameObject;
            }
        return null;
    }

    void Choose(GameObject tool)
    {
        chosen.SetActive(true);
        chosen.transform.position = Middle(tool);
        chosen.transform.PunchScale(Vector3.one * 0.3f, 0.3f, 2);
    }

    void Lead(GameObject tool)
    {
        stuck = tool == null ? 0 : stuck + Clock.deltaTime;
        bool isShown = stuck > hintAfter;
        if (isShown == hint.activeSelf) return;
        hint.SetActive(isShown);
        way?.Stop();
        if (!isShown) return;
        hint.transform.position = Middle(tool) with { z = thing.z };
        way = hint.transform.TweenPosition(thing, HintSeconds).Ease(Ease.QuadInOut).Loop(-1).TiedTo(hint);
    }

    /// <summary>The tool in hand does nothing here; this one would.</summary>
    public void Offer(GameObject tool)
    {
        // Whoever catches mud does the right thing, whatever lies under the tool.
        if (Clock.time - flown < Grace) return;
        if (!isRefused) first = Clock.time;
        last = Clock.time;
        // A stroke may lead over other dirt.
        if (Clock.time - first < Patience || Clock.time - refused < Pause) return;
        refused = Clock.time;
        stuck += hintAfter / 2;
        // The one in hand says no: that is where the player looks.
        level.cleanToolObject.transform.PunchRotation(new Vector3(0, 0, 35), 0.6f, 6);
        tool.transform.PunchPosition(new Vector3(0, 0.22f, 0), 0.6f, 3);
        tool.transform.PunchScale(tool.transform.localScale * 0.35f, 0.6f, 2);
        GetComponent<SoundSource>().PlayOnce(wrong, ChoresEnter.effectVolume);
    }
}
