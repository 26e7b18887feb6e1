namespace Ostrel.Battle;

/// <summary>
/// The root of a stage: knows its parts, tells them what happens in the battle, and fits camera and canvases to the screen.
/// It starts after its parts, whose bars it moves then.
/// </summary>
[ScriptSlots, ClassOrder(100)]
public class BattleComponentHub : Component
{
    /// <summary>Width by height of the screen that stages are made for.</summary>
    const float Upright = 0.5625f;

    /// <summary>Half the height that the camera shows on such a screen.</summary>
    const float CameraSize = 6.4f;

    public Camera battleCamera;
    public Transform BackGroundRoot;
    public BattleInput input;
    public BattleActorManager actorManager;

    /// <summary>Sets itself.</summary>
    [NotStored] public BattleFloatTextManager textManager;
    public BattleHudManager hudManager;
    public BattleTalkingBubbleManager bubbleManager;
    public BattleJumpoutManager jumpoutManager;
    public BattleFxManager fxManager;
    public BattleWeaponManager weaponManager;
    public BattleOutsideSkillManager outsideManager;

    /// <summary>How large cards are in each row, the hindmost of the upper side first.</summary>
    public float[] layerScale = [1, 1, 1.3f, 1.3f];
    [NotStored] public BattlePlayer player;

    /// <summary>In the order in which they registered.</summary>
    [NotStored] public List<BattleComponent> components = new();

    /// <summary>Canvases that follow the shape of the screen. The parts add theirs.</summary>
    [NotStored] public List<CanvasScaler> scalers = new();
    [NotStored] public CanvasScaler.Mode screenMatchMode;

    static float Aspect => (float)Screen.width / Screen.height;

    public override void Start()
    {
        Transform buffs = transform.Find("CanvasBuff");
        if (buffs != null && buffs.gameObject.TryGetComponent(out CanvasScaler scaler)) scalers.Add(scaler);
        UpdateScaler();
        Transform bubbles = transform.Find("CanvasTalkingBubble");
        if (bubbles != null && !bubbles.gameObject.TryGetComponent(out CanvasRaycaster _)) bubbles.gameObject.AddComponent<CanvasRaycaster>();
        if (hudManager != null) hudManager.MatchingScreen();
        else Log.Error("请正确设置 BattleHudManager", this);
    }

    public void UpdateScaler()
    {
        screenMatchMode = Aspect > Upright ? CanvasScaler.Mode.Expand : CanvasScaler.Mode.Match;
        foreach (CanvasScaler scaler in scalers) scaler.mode = screenMatchMode;
    }

    public void IniatilaizeAfterLoad()
    {
        foreach (BattleComponent part in components) part.InitializeAfterLoad();
        // A narrower screen sees the same width of the stage.
        if (battleCamera != null) battleCamera.orthographicSize = Aspect > Upright ? CameraSize : Upright / Aspect * CameraSize;
    }

    public void Clear()
    {
        StopTasks();
        foreach (BattleComponent part in components) part.Clear();
    }

    // A part that fails ends the round: those after it hear nothing.
    public void Reset() { foreach (BattleComponent part in components) part.Reset(); }
    public void LayoutLoaded() { foreach (BattleComponent part in components) part.LayoutLoaded(); }
    public void NotifyDead(Role role) { foreach (BattleComponent part in components) part.NotifyDead(role); }
    public void NotifyRevive(Role role) { foreach (BattleComponent part in components) part.NotifyRevive(role); }
    public void NotifyBattleBegin() { foreach (BattleComponent part in components) part.NotifyBattleBegin(); }
    public void NotifyBattleEnd() { foreach (BattleComponent part in components) part.NotifyBattleEnd(); }
}
