namespace RiveraDazo.Kits.Teleport;

/// <summary>The hero: holds the weapon, throws it, and is where it is at the next press. In the air he is half limp.</summary>
public class PlayerController : Listener
{
    /// <summary>How long the doll is gone after a leap, in game time.</summary>
    protected virtual float dollGone => 0.2f;

    /// <summary>How much of a throw pushes him back.</summary>
    protected virtual float recoil => 0.3f;

    /// <summary>He takes input.</summary>
    [NotStored] public bool isStartGame;
    [NotStored] public bool isHoldWeapon;
    [NotStored] public WeaponCtrl weaponCtrl;

    /// <summary>From the weapon in his hand down to his feet.</summary>
    public float offSetY = -0.7f;

    [NotStored] public Body parentRig, rootRig;
    [NotStored] public LedFigure ragdoll;
    [NotStored] public PlayerIKCtrl playerIKCtrl;
    [NotStored] public Animator animator;
    public Material grayMat;

    /// <summary>Dead, or the level is over.</summary>
    [NotStored] public bool playerDie;
    public ParticleSystem trail, smoketrail, flashPrefab, hittedEffect;
    ParticleSystem flashIns;
    SkinnedMeshRenderer skinnedMeshRenderer;

    /// <summary>From the weapon in his hand up to the top of his head, and half as wide as he is.</summary>
    const float Tall = 1.4f, Wide = 0.4f;

    /// <summary>Metres a second. After a mere tap the weapon is slower: it hops, and takes him along, so that the next touch aims where he is.</summary>
    protected const float Thrown = 4;
    bool isCarried;

    /// <summary>He has thrown, and falls.</summary>
    bool isLimp;

    /// <summary>The player presses or holds.</summary>
    [NotStored] public bool isClick;

    protected static GameManager manager => GameManager.Instance;

    public ParticleSystem FlashIns => flashIns = Effects.Once(flashIns, flashPrefab, transform.parent);

    public override void Awake()
    {
        parentRig = GetComponent<Body>();
        ragdoll = GetComponentInChildren<LedFigure>();
        rootRig = ragdoll.root;
        playerIKCtrl = GetComponentInChildren<PlayerIKCtrl>();
        animator = GetComponentInChildren<Animator>();
        skinnedMeshRenderer = transform.GetChild(2).GetChild(0).GetComponent<SkinnedMeshRenderer>();
    }

    public override void Start()
    {
        PlayerInput input = PlayerInput.Instance;
        input.inputMouseDownEvent += OnInputMouseDown;
        input.inputMouseKeepDownEvent += OnInputMouseKeepDown;
        input.inputMouseUpEvent += OnInputMouseUp;
        Hear(MyEventType.ShootWeapon, ReverseForce);
        Hear(MyEventType.GameOver, isEnd);
    }

    public override void OnDestroy()
    {
        PlayerInput input = PlayerInput.Instance;
        input.inputMouseDownEvent -= OnInputMouseDown;
        input.inputMouseKeepDownEvent -= OnInputMouseKeepDown;
        input.inputMouseUpEvent -= OnInputMouseUp;
        base.OnDestroy();
    }

    public void InitPlayer(Mesh skinmesh)
    {
        parentRig.useGravity = false;
        playerDie = false;
        isStartGame = isHoldWeapon = true;
        weaponCtrl = manager.weaponCtrl;
        ChangeSkins(skinmesh);
    }

    public void ChangeSkins(Mesh mesh) => skinnedMeshRenderer.sharedMesh = mesh;

    public virtual void OnInputMouseDown(bool isDown)
    {
        if (!isStartGame || !isDown || !MayPress()) return;
        isClick = true;
        Pressed();
        EventCenter.Broadcast(MyEventType.StartThrowWeapon);
        animator.SetBool("IsHold", true);
        if (!isHoldWeapon) Teleport();
    }

    /// <summary>A lesson may want him to wait, or go on at his press.</summary>
    protected virtual bool MayPress() => true;
    protected virtual void Pressed() { }

    /// <summary>Whether he takes what the finger does, now that he holds the weapon.</summary>
    protected bool Holds(bool does) => isStartGame && does && isHoldWeapon;

    void Teleport()
    {
        manager.TimeScaleChangeSlow(true);
        SetPuppetRigKinematic(true);
        trail.gameObject.SetActive(true);
        trail.Play();
        smoketrail.gameObject.SetActive(true);
        FlashIns.transform.position = rootRig.transform.position;
        FlashIns.Play();
        // So that he does not arrive in the floor.
        if (weaponCtrl.isGround) weaponCtrl.transform.position += Vector3.up;
        GoToWeapon();
        Caught();
        isHoldWeapon = true;
        Hang();
        AudioManager.Instance.PlaySound("10xiu", false);
        this.NewDelay(dollGone, Arrived);
    }

    /// <summary>The weapon flies on with him.</summary>
    protected virtual void Caught() { }
    protected virtual void Arrived() => SetPuppetRigKinematic(false);

    void GoToWeapon()
    {
        Vector3 weapon = weaponCtrl.transform.position;
        // Below a ceiling he hangs on to it, and beside a wall he stretches his arm: no part of him is in the stone.
        float low = Tall - Room(weapon, Vector3.up, Tall), floor = Room(weapon, Vector3.down, low - offSetY);
        float aside = Room(weapon, Vector3.right, Wide) - Room(weapon, Vector3.left, Wide);
        transform.position = new Vector3(weapon.x + aside, weapon.y - floor, transform.position.z);
    }

    /// <returns>Metres that are free of stone, at most so many.</returns>
    static float Room(Vector3 from, Vector3 way, float most) => Physics.Raycast(from, way, out RayHit hit, most, 1 << Layer.Scenery) ? hit.distance : most;

    /// <summary>The weapon flies back to his hand, through everything, and he holds it as at the beginning.</summary>
    protected void TakeBack(Action taken)
    {
        var shape = weaponCtrl.GetComponent<Collider>();
        shape.enabled = false;
        weaponCtrl.rig.isKinematic = true;
        Hang();
        Vector3 hand = new(transform.position.x, transform.position.y - offSetY, weaponCtrl.transform.position.z);
        weaponCtrl.transform.TweenPosition(hand, 0.3f).Ease(Ease.SineInOut).TiedTo(gameObject).OnEnd(() =>
        {
            shape.enabled = isHoldWeapon = true;
            taken();
        });
    }

    /// <summary>He stays where he is, also in the air.</summary>
    protected void Hang()
    {
        parentRig.useGravity = false;
        parentRig.isKinematic = true;
        ChangePuppet(true);
    }

    public virtual void OnInputMouseKeepDown(bool isDown)
    {
        if (!Holds(isDown)) return;
        isClick = true;
        EventCenter.Broadcast(MyEventType.DuringThrowWeapon);
        GoToWeapon();
    }

    public virtual void OnInputMouseUp(bool isUp)
    {
        if (!Holds(isUp)) return;
        isHoldWeapon = false;
        // The arrow answers with the throw.
        EventCenter.Broadcast(MyEventType.FinishThrowWeapon);
        animator.SetBool("IsHold", false);
        manager.TimeScaleChangeSlow(false);
        parentRig.useGravity = true;
        parentRig.isKinematic = false;
        ChangePuppet(isCarried);
        playerIKCtrl.StartIK(true, weaponCtrl.transform);
        this.NewDelay(1, () => playerIKCtrl.StartIK(false, null));
        isClick = false;
    }

    /// <param name="dir">The weapon's speed.</param>
    public void ReverseForce(Vector2 dir)
    {
        isCarried = dir.magnitude < Thrown;
        parentRig.Halt();
        parentRig.AddForce(isCarried ? dir : dir * -recoil, ForceMode.VelocityChange);
    }

    public void isEnd()
    {
        // A finger that is still down does not slow the ending.
        isStartGame = isClick = false;
        if (!playerDie && GameManager.game.isWon) Cheer();
        playerDie = true;
    }

    void Cheer()
    {
        SetPuppetRigKinematic(false);
        parentRig.useGravity = true;
        parentRig.isKinematic = false;
        Rise();
        animator.CrossFade("Win", 0.2f);
    }

    public void SetPlayerDead() => playerDie = true;

    /// <param name="dir">From the killer to him; zero gives no push.</param>
    public void PlayerDead(Vector3 dir)
    {
        if (playerDie) return;
        playerDie = true;
        GameManager.Tell("玩家死亡");
        hittedEffect.transform.SetParent(transform.parent);
        hittedEffect.Play();
        Layer.Paint(this, grayMat);
        isStartGame = false;
        manager.TimeScaleChangeSlow(false);
        animator.CrossFade("Dead", 0.2f);
        ragdoll.GoLimp();
        if (dir != Vector3.zero) rootRig.AddForce((Vector2)dir.normalized * 50, ForceMode.VelocityChange);
        trail.gameObject.SetActive(false);
        smoketrail.gameObject.SetActive(false);
        AudioManager.Instance.PlaySound("04kill_01", false);
        manager.TimeScaleChangeSlowAndCountDown(true);
        manager.GameFail();
        EventCenter.Broadcast(MyEventType.PlayerDead);
    }

    /// <param name="isK">The clips alone lead him; else the doll does its part again.</param>
    public void SetPuppetRigKinematic(bool isK) => ragdoll.gameObject.SetActive(!isK);

    /// <param name="isFollowWeapon">Firm, with the weapon in his hand; else he goes limp as he falls.</param>
    public void ChangePuppet(bool isFollowWeapon)
    {
        isLimp = !isFollowWeapon;
        if (isFollowWeapon)
        {
            StopLeading();
            (ragdoll.place, ragdoll.joints, ragdoll.picture) = (1, 0.3f, 0.8f);
            return;
        }
        ragdoll.picture = 1;
        Lead(0.15f, 0.1f, 1);
    }

    static void StopLeading()
    {
        Tweens.Stop("PlayerPinWeight");
        Tweens.Stop("PlayerMuscleWeight");
    }

    void Lead(float place, float joints, float seconds)
    {
        StopLeading();
        Tweens.To(() => ragdoll.place, v => ragdoll.place = v, place, seconds).TiedTo(gameObject).Ease(Ease.CubicInOut).Named("PlayerPinWeight");
        Tweens.To(() => ragdoll.joints, v => ragdoll.joints = v, joints, seconds).TiedTo(gameObject).Ease(Ease.CubicInOut).Named("PlayerMuscleWeight");
    }

    void Rise()
    {
        isLimp = false;
        Lead(1, 1, 0.4f);
    }

    /// <summary>Once he has ground below his feet he stands again; who lies there looks dead.</summary>
    public override void FixedUpdate()
    {
        if (isLimp && !playerDie && Physics.Raycast(transform.position + Vector3.up * 0.3f, Vector3.down, 0.45f, 1 << Layer.Scenery)) Rise();
    }
}
