namespace WeaponStormEnter;

/// <summary>On the surface that takes the finger: held, he walks; dragged, he turns; lifted, the ring flies apart.</summary>
public class PressProxy : Component
{
    /// <summary>Seconds of the first level's hint after a touch.</summary>
    const float GuideTime = 2;

    /// <summary>The finger is down, and he may walk.</summary>
    public static bool Pressing;

    /// <summary>Where the finger is dragged on the screen, as a unit.</summary>
    public static Vector3 moveOffset;

    /// <summary>His heading in degrees: 0 is up the screen, 90 to the right.</summary>
    public static float targetAngle;

    /// <summary>Where the finger went down.</summary>
    Vector3 startPos;

    /// <summary>It went down during a blast, and counts from its end.</summary>
    bool isEarly;

    static PlayerItemView player => PlayerMgr.Instance.ItemView;
    static bool isOver => LevelMgr.Instance.curLevelInfo is not { IsOver: false };
    static bool isBlasting => player is { State: PlayerState.UseSkill };

    public override void Start()
    {
        Pressing = false;
        targetAngle = 0;
        Send.RegisterMsg(SendType.TryPointDown, OnTryPointDown);
    }

    public override void OnDestroy() => Send.UnregisterMsg(SendType.TryPointDown, OnTryPointDown);

    void OnTryPointDown(object[] _)
    {
        startPos = Input.mousePosition;
        Press();
    }

    void Press()
    {
        Pressing = true;
        isEarly = false;
        Send.SendMsg(SendType.ChangePlayerState, PlayerState.Move);
        if (LevelMgr.Instance.m_log_level == 1) DelayProxy.Later(GuideTime, () => Send.SendMsg(SendType.ShowGuideRoot, false));
    }

    public override void OnPointerDown(PointerEvent e)
    {
        startPos = e.position;
        isEarly = isBlasting;
        if (!isOver && BattleMgr.Instance.state == BattleState.Game && GameStateMgr.Instance.curState == GameState.Battle && !isBlasting) Press();
    }

    public override void Update()
    {
        if (isEarly && !isBlasting && !isOver) Press();
        if (!Pressing) return;
        // A finger that was taken away, or that lifts elsewhere, is lifted, too.
        if (!Input.GetMouseButton(0))
        {
            Lift();
            return;
        }
        moveOffset = ((Vector3)Input.mousePosition - startPos).normalized;
        targetAngle = MathF.Atan2(moveOffset.x, moveOffset.y) * Maths.ToDegrees;
        if (WeaponMgr.Instance.followPlayerItemList.Count > 0) player?.SkillTimer();
    }

    public override void OnPointerUp(PointerEvent e) => Lift();

    void Lift()
    {
        isEarly = false;
        if (isOver || GameStateMgr.Instance.curState != GameState.Battle || isBlasting) return;
        Pressing = false;
        startPos = Vector3.zero;
        bool blasts = player is { IsCanUseSkill: true } && WeaponMgr.Instance.followPlayerItemList.Count > 0;
        Send.SendMsg(SendType.ChangePlayerState, blasts ? PlayerState.UseSkill : PlayerState.Idle);
        Send.SendMsg(SendType.ClearSkillTimer);
    }
}
