namespace RunAndShootEnter;

/// <summary>
/// The hero. He runs along z at x 0 and stops for monsters alone: a tap strikes, a swipe down steps back. In the arena sideways
/// swipes turn the floor below him.
/// </summary>
public partial class PlayerController : Component
{
    public enum ForwardMode { Idle, Run, Spurt, TurnAround, KillBoss, Dead, Climbing, SuperMan, Attack, AttackSprint, BackOff, AttackBossReady }
    public enum UpDownMode { None, JumpUp, Dropping, FastDropping }
    public enum TurningMode { None, Left, Right }
    public enum DiceAwardType { AttackDamage, Hp, RecoverHp }

    public static PlayerController Instance;

    public CameraFollow cameraFollow;

    /// <summary>Of the three only the one in front is on; the one below takes its place while he slides.</summary>
    public GameObject colliderFront, colliderDown, colliderLeft, colliderRight;

    /// <summary>On during a run. (The name is fixed.)</summary>
    public GameObject colliderSuprt;

    /// <summary>He heeds the player.</summary>
    public bool bControllable = true;

    ForwardMode _forwardMode;
    UpDownMode _updownMode;
    TurningMode _turningMode;

    public Transform mTrans;
    public SkinSys skinSys;

    /// <summary>Where he stands before a run.</summary>
    public Transform orgStartPos;

    /// <summary>His present body. (The names are fixed.)</summary>
    AvatarControl avatarContor;
    ClipPlayer anim;

    public float SecondsTillIdleSpecial = 5;
    public int NormalIdleTimes = 8;

    public TurningMode turningMode { get => _turningMode; set => _turningMode = value; }
    public ForwardMode forwardMode => _forwardMode;
    public UpDownMode updownMode => _updownMode;

    public override void Awake()
    {
        Instance = this;
        mTrans = transform;
        // It stays where he began.
        orgStartPos.SetParent(mTrans.parent);
        SetColloderState(1);
    }

    public override void OnEnable()
    {
        ActionMgr hub = ActionMgr.Instance;
        hub.OnAttackBossStep_One_Action += AttackBossStep_One;
        hub.OnAttackBossStep_Two_Action += AttackBossStep_Two;
        hub.OnAttackBossStep_Three_Action += AttackBossStep_Three;
        hub.OnAttackBossStep_Four_Action += AttackBossStep_Four;
    }

    public override void OnDisable()
    {
        ActionMgr hub = ActionMgr.Instance;
        hub.OnAttackBossStep_One_Action -= AttackBossStep_One;
        hub.OnAttackBossStep_Two_Action -= AttackBossStep_Two;
        hub.OnAttackBossStep_Three_Action -= AttackBossStep_Three;
        hub.OnAttackBossStep_Four_Action -= AttackBossStep_Four;
    }

    public override void Start() => SetTrailState(true);

    public override void Update()
    {
        UpdateIdleShow();
        if (!GameMgr.Instance.isPlaying) return;
        UpdateInput();
        UpdateSpeedAndPosition();
        UpdateSpurtTime();
        UpdateBuffTimes();
        UpdateSuperManTime();
        if (Input.GetKeyDown(Key.Space)) StartSpurt();
        UpdateCombo();
        UpdateBackOffTime();
        UpdateMonsterRayCast();
    }

    void UpdateIdleShow()
    {
        if (_forwardMode != ForwardMode.Idle || MainWindow.Instance == null || !MainWindow.Instance.gameObject.activeInHierarchy) return;
        if (anim.IsPlaying("Upgrade") || anim.IsPlaying("fright")) return;
        if (SecondsTillIdleSpecial > 0) SecondsTillIdleSpecial -= Clock.deltaTime;
        if (SecondsTillIdleSpecial > 0) return;
        anim.Play("Show_02");
        Then("Show_01", 0);
        SecondsTillIdleSpecial = anim.LengthOf("Show_02") + anim.LengthOf("Show_01") * NormalIdleTimes;
    }

    public void SetControllable(bool isOn) => bControllable = isOn;
    public bool GetControllable() => bControllable;
    public void SwitchForwardMode(ForwardMode fMode) => _forwardMode = fMode;

    public void SetColloderState(int targetIndex)
    {
        colliderLeft.SetActive(targetIndex == 0);
        colliderFront.SetActive(targetIndex == 1);
        colliderRight.SetActive(targetIndex == 2);
    }

    public void InitData()
    {
        skinSys.InitData();
        SetupAnimation();
    }

    // Clips here need no layer, and go on when nobody sees them.
    public void SetupAnimation() { }

    // Kept: trails are shown, whatever is asked.
    public void SetTrailState(bool isOn) => skinSys.SetTrailState(true);

    /// <summary>He has another body from now on.</summary>
    public void SetSkin(AvatarControl avatar)
    {
        string shown = anim == null ? "" : anim.current;
        (avatarContor, anim) = (avatar, avatar.anim);
        anim.Play(shown.Length == 0 ? "Show_01" : shown);
    }

    /// <summary>Fades within a quarter of the clip's length.</summary>
    public void CrossFadeAnimation(string animName, bool Fade = true, bool StopAll = false)
    {
        if (Fade) anim.CrossFade(animName, 0.25f * anim.LengthOf(animName));
        else anim.Play(animName);
    }

    /// <summary>Comes when the present clip has ended, in place of all that waits; at once when that one never ends.</summary>
    void Then(string animName, float fade) => anim.Queue(animName, fade, replace: true);
}
