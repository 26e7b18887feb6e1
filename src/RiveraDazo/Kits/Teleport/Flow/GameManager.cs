namespace RiveraDazo.Kits.Teleport;

/// <summary>Builds a level, counts kills, slows time down, and decides how the level ends.</summary>
public class GameManager : SingletonBehaviour<GameManager>
{
    /// <summary>The one that is open.</summary>
    public static ITeleportGame game { get; internal set; }

    public Camera gameCamera;
    public Canvas canvas;
    public PlayerController playerController;
    public CamFollow camFollow;
    public GamePanel gamePanel;

    /// <summary>At least six weapons and five looks; levels take turns with them.</summary>
    public List<WeaponCtrl> weaponCtrlList = new();
    public List<Mesh> playerSkinList = new();

    /// <summary>Empty where each level comes in a file of its own.</summary>
    public List<GameObject> levelList = new();

    [NotStored] public WeaponCtrl weaponCtrl;

    /// <summary>How many kills win. A boss is one.</summary>
    [NotStored] public int EnemyMaxNum, currentEnemyNum, levelNum;
    [NotStored] public bool isCountDown;

    /// <summary>Which voice the last kill had, from 1 to 4.</summary>
    [NotStored] public int continuousKill = 1;

    /// <summary>The client has ended the level itself: what the manager still had in mind is void.</summary>
    [NotStored] public bool outBtnClick;

    /// <summary>Won or lost.</summary>
    [NotStored] public bool isEnd;

    /// <summary>What the level may ask of its game, by name.</summary>
    [NotStored] public Dictionary<string, Action> btnNames = new();

    GameTimer timer, timerforContinuousKill;
    ParticleSystem confetti;

    /// <summary>Seconds of a physics step at normal pace.</summary>
    float _fixedDeltaTime;

    /// <summary>Real seconds between the last kill and the news of it.</summary>
    protected virtual float successDelay => 3;

    /// <summary>The same for a loss. It is shorter, because these games are lost often and quickly.</summary>
    const float FailDelay = 1;

    /// <summary>For the card after the level: a boss counts by the hits that he takes.</summary>
    public (int reached, int goal) progress => (game.isWon ? gamePanel.maxNum : gamePanel.struck, gamePanel.maxNum);

    /// <summary>Logs what a part does, where the game wants to know.</summary>
    internal static void Tell(string line)
    {
        if (game.isTalkative) Log.Info(line);
    }

    public override void Awake()
    {
        base.Awake();
        _fixedDeltaTime = Clock.fixedDeltaTime;
    }

    public override void Start()
    {
        confetti = gameCamera.GetComponentInChildren<ParticleSystem>();
        timer = new GameTimer();
        timerforContinuousKill = new GameTimer();
    }

    public virtual void Init(int levelId, Dictionary<string, Action> btnNames, GameObject levelObject)
    {
        levelNum = levelId;
        this.btnNames = btnNames;
        Furnish(levelObject);
        currentEnemyNum = 0;
        EnemyMaxNum = GetComponentInChildren<EnemyBossBase>() != null ? 1 : GetComponentsInChildren<EnemyBase>().Length;
        gamePanel.Init(levelNum, EnemyMaxNum == 1, EnemyMaxNum);
        AudioManager.Instance.PlayBkMusic("0bgm");

        weaponCtrl = Copy(weaponCtrlList[levelId % 6].gameObject, new Vector3(0, 0.8f, -0.2f), Rotation.identity).GetComponent<WeaponCtrl>();
        weaponCtrl.transform.SetParent(transform);
        weaponCtrl.transform.localRotation = Rotation.identity;
        weaponCtrl.Init(playerController);
        playerController.InitPlayer(playerSkinList[levelId / 5 % 5]);
        camFollow.InitCamFollow();
    }

    /// <summary>Puts up the level's own things.</summary>
    protected virtual void Furnish(GameObject levelObject) => Copy(levelList[levelNum - 1], transform);

    public override void Update()
    {
        if (timer.seconds < 0.2f || !isCountDown || playerController.isClick) return;
        isCountDown = false;
        TimeScaleChangeSlowAndCountDown(false);
    }

    public void EnemyKilled()
    {
        if (++currentEnemyNum >= EnemyMaxNum) GameSuccess();
        // A run of quick kills has voices that rise.
        continuousKill = timerforContinuousKill.seconds > 3 ? 1 : Math.Max(1, (continuousKill + 1) % 5);
        AudioManager.Instance.PlaySound("04kill_0" + continuousKill, false);
        timerforContinuousKill.Restart();
    }

    public void GameSuccess()
    {
        if (isEnd) return;
        game.Celebrate();
        Decide("成功", "09win", successDelay, "Success", () => confetti.Play());
    }

    public void GameFail()
    {
        if (!isEnd) Decide("失败", "08lose", FailDelay, "Fail");
    }

    void Decide(string logged, string sound, float seconds, string command, Action feast = null)
    {
        isEnd = true;
        Tell(logged);
        AudioManager.Instance.PlaySound(sound, false);
        EventCenter.Broadcast(MyEventType.GameOver);
        this.NewDelayReal(seconds, () =>
        {
            if (outBtnClick) return;
            CloseAllSound();
            feast?.Invoke();
            BackToNormalScale();
            btnNames[command]();
        });
    }

    /// <summary>Half the pace, and back again.</summary>
    public void TimeScaleChangeSlow(bool isSlow)
    {
        StopPace();
        // Steps shrink with the pace, so that slow things move as smoothly.
        Tweens.To(() => Clock.timeScale, v => Clock.timeScale = v, isSlow ? 0.5f : 1, 0.1f).TiedTo(gameObject).Named(isSlow ? "TimeSlow" : "TimeNormal")
            .OnUpdate(() => Clock.fixedDeltaTime = _fixedDeltaTime * Clock.timeScale);
    }

    /// <summary>The slow moment ends by itself, unless the player is aiming.</summary>
    public void TimeScaleChangeSlowAndCountDown(bool isSlow)
    {
        if (isSlow)
        {
            isCountDown = true;
            timer.Restart();
        }
        TimeScaleChangeSlow(isSlow);
    }

    public void BackToNormalScale()
    {
        StopPace();
        Clock.fixedDeltaTime = _fixedDeltaTime;
        Clock.timeScale = 1;
    }

    static void StopPace()
    {
        Tweens.Stop("TimeSlow");
        Tweens.Stop("TimeNormal");
    }

    public void CloseAllSound()
    {
        AudioManager.Instance.StopAllSound();
        AudioManager.Instance.StopBKMusic();
        AudioManager.Instance.ChangeSoundValue(0);
    }

    public bool IsInView(Vector3 position)
    {
        Vector3 seen = gameCamera.WorldToViewportPoint(position);
        return seen.x is >= 0 and <= 1 && seen.y is >= 0 and <= 1 && Vector3.Dot((position - gameCamera.transform.position).normalized, gameCamera.transform.forward) > 0;
    }

    public override void OnDestroy() => BackToNormalScale();
}
