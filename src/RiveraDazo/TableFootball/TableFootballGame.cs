using vusk;

namespace RiveraDazo.TableFootball;

/// <summary>Leads the match: levels, clock, goals and the end.</summary>
public partial class TableFootballGame : Component
{
    /// <summary>The final banner stays so long, in seconds of the match.</summary>
    const float EndTime = 2;

    /// <summary>In the first level a new ball drops in so long after a shot.</summary>
    const float RecycleTime = 1.5f;

    /// <summary>
    /// So long a figure of the player may hold the ball, in seconds; then it is the opponent's. Whoever leads can't just wait, nor
    /// pass to and fro.
    /// </summary>
    const float HoldTime = 6;

    /// <summary>From this strength on a pull is no pass.</summary>
    const float LeastShot = 0.6f;

    /// <summary>With such a lead a match is decided, and the clock runs so much faster.</summary>
    const int SafeLead = 3, Hurry = 10;

    /// <summary>The slot of the only figure in the first level.</summary>
    const int GuideSlot = 6;

    public GameUI ui;
    public Camera gameCamera;

    /// <summary>Its children are the slots, 0 to 13, from the player's goal to the opponent's.</summary>
    public Transform playersRoot;
    public GameObject player;
    public Arrow arrow;
    public PlayerColorConfig ourColor = PlayerColorConfig.Default;

    /// <summary>The opponent wears one of them in each level.</summary>
    public PlayerColorConfig[] oppPlayerColors = [.. Enumerable.Repeat(PlayerColorConfig.Default, 8)];
    public Football _footBall;

    /// <summary>Where the ball drops in: for the player, for the opponent, and in the first level.</summary>
    public Transform ourStartPos, oppStartPos, guideStartPos;
    public AudioFactory audioFactory;
    public HitEffect hitEffect;

    /// <summary>The children of the player's goal are what the opponent aims at.</summary>
    public Transform ourGoal, oppGoal;
    public GlobalSetting globalSetting;

    readonly Queue<IQueueNode> queues = new();
    IQueueNode activeNode;
    GameData gameData;

    /// <summary>Since a figure of the player got the ball who had not had it since it came to his side, or was last shot.</summary>
    float holdTimer;
    readonly HashSet<TFPlayer> hadBall = new();
    LevelConfig[] levelConfigs;

    /// <summary>None is asked for while it is -1.</summary>
    public int TargetLevelID = -1;

    public GAME_STATE State { get => gameData.state; set => gameData.state = value; }

    /// <summary>1 on a screen of 9 to 16.</summary>
    public static float UIHeightScale => 0.5625f / ((float)Screen.width / Screen.height);

    /// <summary>The player's goals, and how many win.</summary>
    public (int reached, int goal) Progress() => (gameData.ourScore, gameData.isTutorial ? 1 : gameData.oppScore + 1);

    /// <summary>The match is over, and the player has scored enough.</summary>
    public bool isWon => gameData.end && Progress() is var (reached, goal) && reached >= goal;

    public override void Awake()
    {
        gameData.gameRoot = transform;
        gameData.levelConfig = LevelConfig.None;
        gameData.gameCamera = gameCamera;
        gameData.football = _footBall;
        gameData.ui = ui;
        gameData.hitEffect = hitEffect;
        gameData.ourGoal = ourGoal;
        gameData.oppGoal = oppGoal;
        gameData.globalSetting = globalSetting;
        gameData.hitEffects = new List<HitEffect>();
        gameData.audioFactory = Copy(audioFactory);
        gameData.audioFactory.Init(transform);
        LetHeadsTouch(false);
        Persist(gameObject);
    }

    public override void OnDestroy() => LetHeadsTouch(true);

    static void LetHeadsTouch(bool touch)
    {
        for (int layer = LayerDefine.Ground; layer <= LayerDefine.Head; layer++) Physics.SetLayersTouch(LayerDefine.Head, layer, touch);
    }

    // Kept: a level that comes later in the same opening plays as long as the first.
    public override void Start() => gameData.globalConfig = GlobalConfig.From(StaticPool.Get<GlobalConfigStatic>(), TargetLevelID);

    public override void Update()
    {
        if (TargetLevelID != -1 && TargetLevelID != gameData.levelConfig.id) LoadNewGame(TargetLevelID);
        if (gameData.state != GAME_STATE.PLAYING) return;
        ReadInput();
        if (UpdateQueue() && !gameData.pause)
        {
            if (!_footBall.IsInit && !gameData.end) _footBall.Init(ref gameData);
            gameData.previousTime = gameData.gameTime;
            gameData.gameTime += Clock.deltaTime * (gameData.ourScore - gameData.oppScore >= SafeLead ? Hurry : 1);
        }
        UpdateScore();
        TFPlayer.UpdatePlayers(ref gameData);
        UpdateHold();
        UpdateDanger();
        UpdateArrow();
        bool hadEnded = gameData.end;
        ui.UpdateInternal(ref gameData);
        if (gameData.end && !hadEnded) ShowResult();
        gameData.audioFactory.UpdateTimer(Clock.deltaTime);
        if (gameData.state == GAME_STATE.FINISH) return;
        if (gameData.isTutorial) UpdateTutorial();
        else if (gameData.gameTime >= gameData.globalConfig.MaxGameTime + EndTime)
        {
            if (gameData.ourScore > gameData.oppScore) TableFootballEnter.Instance.Win();
            else TableFootballEnter.Instance.Fail();
        }
    }

    public override void FixedUpdate()
    {
        if (gameData.state != GAME_STATE.PLAYING || activeNode is { AllowPlay: false }) return;
        TFPlayer.FixedUpdatePlayers(ref gameData);
        _footBall.OnGameFixedUpdate(ref gameData);
    }

    void ReadInput()
    {
        Vector2 at = Input.mousePosition;
        gameData.input = new PlayerInput
        {
            // A touch on a button is none on the table.
            down0 = Input.GetMouseButtonDown(0) && (EventSystem.current == null || !EventSystem.current.IsPointerOver()),
            on0 = Input.GetMouseButton(0),
            up0 = Input.GetMouseButtonUp(0),
            ray0 = gameCamera.ScreenPointToRay(new Vector2(MathF.Min(at.x, Screen.width), MathF.Min(at.y, Screen.height))),
        };
    }

    /// <returns>Whether the match may go on.</returns>
    bool UpdateQueue()
    {
        if (activeNode is null)
        {
            if (queues.TryDequeue(out activeNode)) activeNode.OnEnter(ref gameData);
            return true;
        }
        if (activeNode.Compeleted)
        {
            activeNode.OnLeave(ref gameData);
            activeNode = null;
            return true;
        }
        activeNode.OnUpdate(ref gameData);
        return activeNode.AllowPlay;
    }

    void UpdateHold()
    {
        TFPlayer holder = _footBall.HoldPlayer;
        bool isOurs = holder != null && holder.Our, isPass = holder == null && gameData.dragingStrength < LeastShot;
        if (gameData.isTutorial || !gameData.Playing || !isOurs && !isPass)
        {
            holdTimer = 0;
            hadBall.Clear();
        }
        else if (isOurs)
        {
            if (hadBall.Add(holder)) holdTimer = 0;
            holdTimer += Clock.deltaTime;
        }
        if (holdTimer >= HoldTime)
        {
            holdTimer = 0;
            hadBall.Clear();
            holder.PlayEmoji(TFPlayer.EmojiType.Anger, 0);
            gameData.audioFactory.Play((int)GameAudio.End);
            _footBall.GameReset(ref gameData, false);
        }
        ui.ShowHold(isOurs ? HoldTime - holdTimer : HoldTime, holder, gameCamera);
    }

    void UpdateTutorial()
    {
        if (gameData.ourScore >= 1) gameData.end = true;
        if (scoreEffectHandle is not null) return;
        if (gameData.ourScore >= 1) TableFootballEnter.Instance.Win();
        else if (_footBall.RecycleTiemr > RecycleTime) _footBall.GameReset(ref gameData, true);
    }

    void UpdateArrow()
    {
        bool isShown = gameData.dragingPlayer != null && gameData.dragingPlayer.Our;
        arrow.gameObject.SetActive(isShown);
        arrow.target = isShown ? gameData.dragingPlayer.Drager.transform : null;
        if (!isShown) return;
        arrow.transform.rotation = Rotation.LookRotation(-gameData.dragingDirection);
        arrow.Scale = gameData.dragingStrength;
        arrow.RendererColor = TFPlayer.PowerColor(gameData.dragingStrength);
        arrow.UpdateInternal();
    }
}
