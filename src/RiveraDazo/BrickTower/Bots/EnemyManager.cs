/*
 * Drives one rival bot from frame to frame. Awake finds its tower and body centre, then Start sets
 * tag, colour, health and move steps and builds the table of states. After a short delay, Update
 * picks the animation, gathers bricks at intervals, checks for arrows and steps the current state.
 * The states steer through the move delegates and change over through TransitionToState; they read
 * reachTower, which the collision handlers keep. Die sets isDead, after which Update no longer
 * gathers, checks arrows or steps a state.
 */
using System.Collections;

namespace BrickTower;

/// <summary>A rival who gathers bricks for his own tower. <see cref="IState"/> says what he is about.</summary>
public partial class EnemyManager : Carrier
{
    /// <summary>Seconds before he begins, and between two looks for bricks at his feet.</summary>
    const float StartDelay = 2, BrickCheck = 0.1f;

    /// <summary>Seconds that a power-up works, and how much faster one makes him.</summary>
    const float PowerSeconds = 2, Faster = 2;

    public CharacterColors thisEnemyColor;

    /// <summary>For those whose colour is none of the game's own.</summary>
    public Color colorInfo;

    [NotStored] public int enemyMaxHealth, enemyHealth;
    [NotStored] public bool isDead;

    /// <summary>With more bricks he goes home; with fewer, on the way, he goes for more.</summary>
    [NotStored] public int maxBrickCarry = 8, minBrickResist = 5;
    [NotStored] public float moveSpeed = DATA_PARAMS.characterSpeed;
    [NotStored] public string enemyTag;

    [NotStored] public EnemyState currState;
    [NotStored] public IState currStateAction;
    [NotStored] public Dictionary<EnemyState, IState> statesDic = new();
    [NotStored] public Transform thisEnemyTower, bodyCenter;

    /// <summary>Touched bricks that crumble between two that he keeps, and how many did since the last one. (The spelling is fixed.)</summary>
    [NotStored] public int constantBrickCountInteval, brickCountInterval;
    [NotStored] public bool startFSM;
    [NotStored] public float counterFSM, counterGetBrick;

    public Label healthText => number;
    public Slider healthBar => bar;
    public Transform enemyUI => canvas;
    public Vector3 relativeUIPos => canvasOffset;
    public Body rbEnemy => body;
    public Animator animeEnemy => animator;
    public bool ReachTower => reachTower;

    protected override Color brickColor => colorInfo;
    protected override string ownTag => enemyTag;
    protected override bool isGone => isDead;
    protected override int life { get => enemyHealth; set => enemyHealth = value; }

    /// <summary>
    /// Each arrow check draws 2 or 3 and multiplies it by the hits, so two arrows at once cost 4 or
    /// 6 bricks.
    /// </summary>
    public EnemyManager() => (minLose, maxLose) = (2, 4);

    public override void Awake()
    {
        base.Awake();
        thisEnemyTower = FindGameObject.FindChild(transform.parent, DATA_NAME.NAME_Bases);
        bodyCenter = FindGameObject.FindChild(transform, DATA_NAME.NAME_BodyCenter);
        TempGameManager.Instance.AddActiveEnemy(gameObject);
    }

    public override void Start()
    {
        // Arrows named with this tag do not hurt him, and it tells his own tower from those of
        // rivals.
        enemyTag = tag;
        body.freeze = Freeze.Rotation;
        SwitchColor();
        SetMaxHealth(TempGameManager.Instance.enemyMaxHealth);
        // Needs the maximum from the line above. The bar's range is set before ShowHealth, which
        // only ever widens it.
        bar.maxValue = enemyHealth = enemyMaxHealth;
        ShowHealth();
        (GOTO_SelfTower, GOTO_TargetBrick, DetectObstancle) = (GoTower, GoNearBrick, DetectObstacleInShortDistance);
        InitFSM();
        animator.Play(DATA_NAME.ANIMENAME_IdleEmpty);
    }

    public void SwitchColor()
    {
        // A colour outside the five keeps the colorInfo that was set beforehand. The tower takes
        // the result, so Awake must have found it.
        colorInfo = thisEnemyColor switch
        {
            CharacterColors.Pink => DATA_Color.chColor_Pink,
            CharacterColors.Green => DATA_Color.chColor_Green,
            CharacterColors.Red => DATA_Color.chColor_Red,
            CharacterColors.Purple => DATA_Color.chColor_Purple,
            CharacterColors.Yellow => DATA_Color.chColor_Yellow,
            _ => colorInfo,
        };
        thisEnemyTower.GetComponent<Tower>().StartInitFromEM_SetColor(colorInfo);
    }

    public void InitFSM()
    {
        statesDic[EnemyState.ToPickUpBrick] = new ToPickUpState(this);
        statesDic[EnemyState.ToPutDownBrick] = new PutDownBrickState(this);
        statesDic[EnemyState.PuttingDownBrick] = new PuttingDownState(this);
        statesDic[EnemyState.ToAttackPlayer] = new ToAttackState(this);
        TransitionToState(EnemyState.ToPickUpBrick);
    }

    /// <summary>
    /// The state must be in statesDic, or the lookup throws. On the first call there is none to
    /// leave. The new state is current before its OnEnter runs, and that OnEnter sets currState.
    /// </summary>
    public void TransitionToState(EnemyState state)
    {
        currStateAction?.OnExit();
        currStateAction = statesDic[state];
        currStateAction.OnEnter();
    }

    public void SetMaxHealth(int value) => enemyMaxHealth = value;
    public void SetConstantBrickCountInteval(int value) => constantBrickCountInteval = value;

    public override void Update()
    {
        // A turn and a cool-down begin in each frame: in a long pause they would pile up by the thousand.
        if (Clock.deltaTime == 0) return;
        // Until the delay is over he neither gathers nor is hit by arrows. The frame that passes
        // it goes straight on.
        if (!startFSM)
        {
            counterFSM += Clock.deltaTime;
            startFSM = counterFSM > StartDelay;
            if (!startFSM) return;
        }
        // Comes before the check for death, so that a dead bot still gets its last animation.
        ChooseAnimation();
        if (isDead) return;
        // Tested before the frame's time is added: at 0.03 seconds a frame he looks on every
        // fourth one.
        if (counterGetBrick > BrickCheck)
        {
            CheckBrick();
            counterGetBrick = 0;
        }
        counterGetBrick += Clock.deltaTime;
        CheckArrowHit();
        // CheckArrowHit may have killed him just now, and a state's step would set the body moving
        // again.
        if (isDead) return;
        currStateAction.OnUpdate();
        canvas.position = transform.position + canvasOffset;
        StandOnGround();
    }

    /// <summary>
    /// With an interval of 2, two touched bricks crumble, the third is kept and the count starts
    /// anew; with 0 he keeps all. The count lasts from one call to the next.
    /// </summary>
    public void CheckBrick()
    {
        foreach (Transform brick in TakeBricks())
        {
            if (brickCountInterval < constantBrickCountInteval)
            {
                // Recycling takes the children too, so a whole stack counts as one crumbled brick.
                BricksManager.Instance.BrickPool_Recycle(brick.gameObject);
                brickCountInterval++;
                continue;
            }
            brickCountInterval = 0;
            StartTask(brick.childCount > 0 ? Anime_CollectBricks(brick) : Anime_CollectBrick(brick));
        }
    }

    public IEnumerator Anime_CollectBrick(Transform brick) => Collect(brick, new Pace(0.3f, 0.5f, 0.3f));

    /// <summary>
    /// CollectStack divides the times by the number of bricks: in a stack of 12 each rises in 0.3 /
    /// 12 = 0.025 seconds. The height of 2 is not divided.
    /// </summary>
    public IEnumerator Anime_CollectBricks(Transform stack) => CollectStack(stack, new Pace(0.3f, 0.5f, 0.2f, above: 2));

    protected override void Die()
    {
        isDead = true;
        base.Die();
        // Ends the turns that Run began, which would go on turning the dead body.
        Tweens.Stop(transform);
        Log.Info("Enemy dead, tower change");
        thisEnemyTower.GetComponent<Tower>().CharacterDead_TobePublicTower();
        canvas.gameObject.SetActive(false);
        TempGameManager.Instance.RemoveInActiveEnemy(gameObject);
    }

    /// <summary>
    /// The tag alone is not enough, since he bears it himself, and a Tower alone may be a rival's.
    /// </summary>
    bool IsOwnTower(Collider touched) => touched.tag == enemyTag && touched.GetComponent<Tower>() != null;

    public override void OnCollisionEnter(Collision touch)
    {
        base.OnCollisionEnter(touch);
        if (IsOwnTower(touch.collider)) reachTower = true;
    }

    public override void OnCollisionStay(Collision touch)
    {
        if (tempTag == enemyTag && touch.collider.GetComponent<Tower>() != null) reachTower = true;
    }

    public override void OnCollisionExit(Collision touch)
    {
        tempTag = touch.collider.tag;
        if (IsOwnTower(touch.collider)) reachTower = false;
    }

    /// <remarks>Kept: several run side by side, and the first that ends takes the power of all.</remarks>
    public override void Magnet() => StartTask(MagnetForSeconds());

    public override void SpeedUp() => StartTask(SpeedUpForSeconds());

    public IEnumerator MagnetForSeconds()
    {
        footRadius = 1;
        yield return Moment.Seconds(PowerSeconds);
        footRadius = DATA_PARAMS.characterFootRadius;
    }

    /// <summary>
    /// The gain adds up, but the end sets the plain speed: of two begun a second apart, both count
    /// for one second, and the first end clears both.
    /// </summary>
    public IEnumerator SpeedUpForSeconds()
    {
        moveSpeed += Faster;
        yield return Moment.Seconds(PowerSeconds);
        moveSpeed = DATA_PARAMS.characterSpeed;
    }

    void ChooseAnimation()
    {
        // The flag lets the death animation start just once, though Update comes here in each
        // frame.
        if (isDead)
        {
            if (deadAnimeHasPlayed) return;
            Log.Info("Enemy dead, play dead animation");
            animator.Play(DATA_NAME.ANIMENAME_Dead);
            deadAnimeHasPlayed = true;
        }
        else if (CurrBrickNum == 0) Play(DATA_NAME.ANIMENAME_RunEmpty);
        else Play(currState == EnemyState.PuttingDownBrick ? DATA_NAME.ANIMENAME_IdleBrick : DATA_NAME.ANIMENAME_RunBrick);
    }
}
