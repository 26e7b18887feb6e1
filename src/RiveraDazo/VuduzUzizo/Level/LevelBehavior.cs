namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>What all puzzles do alike: their title comes and goes with them, and while a mark answers one press, no other counts.</summary>
public abstract class LevelBehavior : Component
{
    /// <summary>What only shows until it is solved, and what only shows from then on.</summary>
    public List<GameObject> Before = new(), After = new();

    [NotStored] public bool isStopped;

    /// <summary>The mark of the right answer.</summary>
    [NotStored] public GameObject tempT;

    /// <summary>A puzzle that writes the title somewhere itself has none at the top.</summary>
    protected virtual bool showsTitle => true;

    Action waiting;

    protected static string title => GameDataMgr.Instance.LevelInfo.Title;

    public override void Start()
    {
        if (showsTitle) EventManager.Instance.TriggerEvent(EventDefine.SHOW_TITLE);
    }

    public override void OnDestroy()
    {
        if (tempT != null) Destroy(tempT);
        GameObject now = LevelMgr.Instance.curLevel;
        // One that begins anew shows its title before the old one is gone.
        if (showsTitle && (now == null || transform.IsChildOf(now.transform))) EventManager.Instance.TriggerEvent(EventDefine.HIDE_TITLE);
    }

    /// <summary>Drags reach things of the world only through a camera that looks for them.</summary>
    protected static void HearDrags()
    {
        GameObject camera = GameMgr.I.MainCamera.gameObject;
        if (!camera.TryGetComponent(out ColliderRaycaster _)) camera.AddComponent<ColliderRaycaster>();
    }

    /// <summary>Makes a widget above all panels. It may arrive after the level has gone.</summary>
    protected void MakeWidget(string name, Action<GameObject> arrived) => UIManager.Instance.Create(name, UILayer.top, widget =>
    {
        if (this != null) arrived(widget);
        else Destroy(widget);
    });

    /// <summary>While an answer is judged, the buttons around the level rest.</summary>
    protected static void SwitchPanel(bool on)
    {
        // When the whole collection closes, the panels may have gone first.
        if ((UIManager._Instance?.GetPanel<UI.GamePanel>(UIDefine.GamePanel)).Exists(out UI.GamePanel panel)) panel.enabled = on;
    }

    /// <summary>The picture changes, and the ending plays.</summary>
    protected void Solve()
    {
        // The level may have gone while the right mark was there.
        if (this == null) return;
        isStopped = true;
        foreach (GameObject thing in Before) thing.SetActive(false);
        foreach (GameObject thing in After) thing.SetActive(true);
        GameMgr.I.PlayEndParticle();
    }

    /// <summary>The right mark, and then the ending.</summary>
    protected void Right(Vector3 at)
    {
        isStopped = true;
        tempT = GameMgr.I.PlayErrorX(true, at, 0, false, Solve);
    }

    /// <summary>The wrong mark; then one may try again.</summary>
    protected void Wrong(Vector3 at)
    {
        isStopped = true;
        GameMgr.I.PlayErrorX(false, at, 1, true, () =>
        {
            // The level may have gone while the mark was there.
            if (this == null) return;
            isStopped = false;
            Action next = waiting;
            waiting = null;
            next?.Invoke();
        });
    }

    /// <summary>Who presses the right thing while a wrong mark still shows must not take it for wrong: it counts once the mark has passed.</summary>
    protected bool Waits(Action press)
    {
        if (isStopped) waiting += press;
        return isStopped;
    }
}
