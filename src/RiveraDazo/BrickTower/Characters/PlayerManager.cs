/*
 * Drives the one character that the user steers. Awake finds the joystick, camera rig and sound,
 * and Start hands his colour to his tower. After that Update does the work of each frame: it waits
 * out the start delay, takes bricks, checks for arrows, moves camera and canvas along, steers, and
 * last picks an animation. Carrier supplies the shared parts and reaches his tag, colour and
 * health through the overridden properties. playerDead and gameFinished decide which of these
 * steps still run.
 */
using System.Collections;

namespace BrickTower;

/// <summary>The player's character: runs where the stick points, and takes all bricks that lie in his way.</summary>
public class PlayerManager : Carrier
{
    /// <summary>Seconds before he can be steered, unless his template lets them begin later.</summary>
    const float StartDelay = 2.5f;

    /// <summary>Less on the stick is no direction.</summary>
    const float DeadZone = 0.15f;

    /// <summary>Seconds that a power-up works, and how much faster one makes him.</summary>
    const float PowerSeconds = 4, Faster = 4;

    /// <summary>He is so much faster than bots.</summary>
    const float Lead = 1.1f;

    /// <summary>Metres from a tower's middle to who cheers before it.</summary>
    const float BeforeTower = 1.7f;

    /// <summary>Around him, a little wider than he is.</summary>
    public Collider space;

    /// <summary>
    /// Null when nothing runs: each coroutine clears its own handle as its last act. Several bricks
    /// can be in flight at once, and the first two then hold only the latest one started.
    /// </summary>
    [NotStored] public RunningTask ieCollectBrick, ieCollectBricks, speedUp, magnet;
    [NotStored] public int playerMaxHealth = DATA_PARAMS.playerMaxHealht, playerHealth;
    [NotStored] public Color playerColor = DATA_Color.playerColor;
    [NotStored] public bool playerDead, gameFinished;
    [NotStored] public SoundSource pickUp;
    [NotStored] public VariableJoystick variableJoystick;

    /// <summary>The rig of the camera that goes with him.</summary>
    [NotStored] public Transform cameraFollow;
    /// <summary>
    /// Measured once in Awake from where the template puts the camera; Update adds it to his
    /// position in every frame.
    /// </summary>
    [NotStored] public Vector3 relativeFollowPos;
    [NotStored] public string playerTag;
    [NotStored] public Vector3 oriBrickScale = DATA_PARAMS.brickScale;
    [NotStored] public bool startControl;
    /// <summary>
    /// Seconds counted towards StartDelay. A template that stores -1 here makes him wait 3.5
    /// seconds instead of 2.5.
    /// </summary>
    public float counterStart;
    /// <summary>
    /// 3 * 1.1 = 3.3 metres a second, unless a power-up is at work.
    /// </summary>
    [NotStored] public float playerSpeed = DATA_PARAMS.characterSpeed * Lead;

    /// <summary>
    /// Other names for what Carrier holds; nothing is stored twice.
    /// </summary>
    public Slider playerHealthBar => bar;
    public Label healthText => number;
    public Transform playerUI => canvas;
    public Vector3 relativeUIPos => canvasOffset;
    public Body rbPlayer => body;
    public Animator animePlayer => animator;

    public bool PlayerIsDead => playerDead;
    public bool GameFinished { set => gameFinished = value; }

    /// <summary>
    /// Through these Carrier sees the player's own fields. Setting life writes playerHealth, so the
    /// two cannot differ.
    /// </summary>
    protected override Color brickColor => playerColor;
    protected override string ownTag => playerTag;
    protected override bool isGone => playerDead;
    protected override int life { get => playerHealth; set => playerHealth = value; }

    public PlayerManager() => (minLose, maxLose) = (5, 10);

    public override void Awake()
    {
        base.Awake();
        variableJoystick = FindGameObject.FindTarget(transform, DATA_NAME.NAME_JoyStick).GetComponent<VariableJoystick>();
        cameraFollow = FindGameObject.FindTarget(transform, DATA_NAME.NAME_Vcam01);
        relativeFollowPos = cameraFollow.position - transform.position;
        pickUp = FindGameObject.FindChild(transform, DATA_NAME.AudioNAME_PickUp).GetComponent<SoundSource>();
        // Health must be full before ShowHealth, or the bar would begin with an empty value.
        bar.maxValue = playerHealth = playerMaxHealth;
        ShowHealth();
    }

    public override void Start()
    {
        playerTag = tag;
        // His tower is looked for below his parent, not in the whole tree, where other characters
        // have one of the same name.
        FindGameObject.FindChild(transform.parent, DATA_NAME.NAME_Bases).GetComponent<Tower>().StartInitFromEM_SetColor(playerColor);
        // Collisions cannot turn or lift him; Steer sets the rotation itself.
        body.freeze = Freeze.Rotation | Freeze.PositionY;
    }

    public override void Update()
    {
        // While time stands still nothing is counted, moved or animated.
        if (Clock.deltaTime == 0) return;
        if (!startControl)
        {
            counterStart += Clock.deltaTime;
            startControl = counterStart > StartDelay;
        }
        if (startControl)
        {
            // Skipped only when he is dead and the game is over too. A winner still gathers
            // bricks, and the camera stays with a dead player while the game goes on.
            if (!playerDead || !gameFinished)
            {
                Check_CollectBricks();
                // An arrow that is still in the air does not kill a winner.
                if (!gameFinished) CheckArrowHit();
                StandOnGround();
                // Follows StandOnGround, so that camera and canvas take the place where that step
                // leaves him.
                cameraFollow.position = transform.position + relativeFollowPos;
                canvas.position = transform.position + canvasOffset;
            }
            if (gameFinished) body.velocity = Vector3.zero;
            else Steer();
        }
        ChooseAnimation();
    }

    void Steer()
    {
        if (playerDead) return;
        Vector3 way = Vector3.forward * variableJoystick.Vertical + Vector3.right * variableJoystick.Horizontal;
        if (way.magnitude > DeadZone)
        {
            // Only the direction of the stick counts: (0.3, 0.4) has length 0.5 and gives the same
            // 3.3 metres a second as a full push. A length of 0.1 is within the dead zone and
            // stops him.
            body.velocity = way.normalized * playerSpeed;
            transform.rotation = Rotation.LookRotation(way);
        }
        else body.velocity = Vector3.zero;
    }

    public void Check_CollectBricks()
    {
        if (playerDead) return;
        foreach (Transform brick in TakeBricks()) CollectBrick(brick);
    }

    public void CollectBrick(Transform brick)
    {
        // A transform with children is a stack, whose bricks are collected together; one without
        // is a single brick.
        if (brick.childCount > 0) ieCollectBricks = StartTask(Anime_CollectBricks(brick));
        else ieCollectBrick = StartTask(Anime_CollectBrick(brick));
    }

    public IEnumerator Anime_CollectBrick(Transform brick)
    {
        yield return Collect(brick, new Pace(0.3f, 0.5f, 0.2f));
        ieCollectBrick = null;
    }

    public IEnumerator Anime_CollectBricks(Transform stack)
    {
        yield return CollectStack(stack, new Pace(0.4f, 0.5f, 0.3f));
        ieCollectBricks = null;
    }

    /// <summary>
    /// Whatever size the brick had on its way, it lies on the pile at the common brick scale.
    /// </summary>
    protected override void PickedUp(Transform brick)
    {
        PlayAudio_PickUp();
        if (brick.localScale != oriBrickScale) brick.localScale = oriBrickScale;
    }

    /// <summary>Each brick on the pile clacks a note higher.</summary>
    public void PlayAudio_PickUp()
    {
        // Ten bricks give a pitch of 1.25; from 40 on it stays at 2.
        pickUp.pitch = 1 + MathF.Min(CurrBrickNum, 40) * 0.025f;
        pickUp.Play();
    }

    /// <summary>Leaps for joy, and shows his face: before a tower that would hide him.</summary>
    public void Cheer()
    {
        Tower hiding = GetComponent<BehindTower>().hiding;
        if (hiding != null)
        {
            // Physics must let go of him, or it would work against the tween that moves him to the
            // front.
            body.isKinematic = true;
            Vector3 front = hiding.transform.position + Vector3.back * BeforeTower;
            transform.TweenPosition(front with { y = Ground }, 0.4f);
        }
        transform.rotation = Rotation.LookRotation(Vector3.back);
        // Only the figure below him hops, without end, so his own position stays free for the
        // tween above.
        transform.Find("figure").TweenLocalPositionAxis(1, 0.6f, 0.22f).Loop(-1, backAndForth: true);
    }

    protected override void Hurt(int arrows)
    {
        base.Hurt(arrows);
        TempUIManager.Instance.hurt.Play("HittedEffect", 0, 0);
    }

    protected override void Die()
    {
        // Set before the base method runs, so that isGone is already true in there.
        playerDead = true;
        base.Die();
    }

    public override void OnCollisionEnter(Collision touch)
    {
        base.OnCollisionEnter(touch);
        // His own tower bears the player's tag. While he touches it he is shown standing, even if
        // the stick still pushes him against it.
        if (touch.collider.tag == DATA_TAG.TAG_Player) reachTower = true;
    }

    public override void OnCollisionExit(Collision touch)
    {
        if (touch.collider.tag == DATA_TAG.TAG_Player) reachTower = false;
    }

    /// <remarks>Kept: the one before does not end, so two in a row add up until the last one is over.</remarks>
    public override void SpeedUp()
    {
        StopTask(speedUp);
        speedUp = StartTask(SpeedUpForSeconds());
    }

    public IEnumerator SpeedUpForSeconds()
    {
        // One power-up makes 3.3 into 7.3, a second within four seconds makes it 11.3. The end
        // sets the plain speed instead of subtracting, so one reset clears them all.
        playerSpeed += Faster;
        yield return Moment.Seconds(PowerSeconds);
        speedUp = null;
        playerSpeed = DATA_PARAMS.characterSpeed * Lead;
    }

    public override void Magnet()
    {
        StopTask(magnet);
        magnet = StartTask(MagnetForSeconds());
    }

    public IEnumerator MagnetForSeconds()
    {
        // Set, not added: a second magnet only starts the four seconds again. He reaches 1 metre
        // instead of 0.3 meanwhile.
        footRadius = 1;
        yield return Moment.Seconds(PowerSeconds);
        magnet = null;
        footRadius = DATA_PARAMS.characterFootRadius;
    }

    void ChooseAnimation()
    {
        bool carries = CurrBrickNum > 0;
        if (playerDead)
        {
            // Started once only; a call in each frame would keep asking for the same state anew.
            if (!deadAnimeHasPlayed) animator.Play(DATA_NAME.ANIMENAME_Dead);
            deadAnimeHasPlayed = true;
        }
        else if (reachTower || body.velocity == Vector3.zero) Play(carries ? DATA_NAME.ANIMENAME_IdleBrick : DATA_NAME.ANIMENAME_IdleEmpty);
        else Play(carries ? DATA_NAME.ANIMENAME_RunBrick : DATA_NAME.ANIMENAME_RunEmpty);
    }
}
