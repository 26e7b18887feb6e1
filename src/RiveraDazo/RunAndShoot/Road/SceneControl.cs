using System.Collections;

namespace RunAndShootEnter;

/// <summary>The referee of a run: counts what it earns, decides how it ends, and tells the client.</summary>
public partial class SceneControl : Component
{
    /// <summary>A result is told so many seconds before its sequence ends.</summary>
    const float ResultTime = 1.5f;

    public static SceneControl Instance;

    public event Action OnReshKillNumberAction;

    /// <summary>Revivals used in this run.</summary>
    public int revivalNum;

    /// <summary>The level is won.</summary>
    public bool isCompleteStage;

    public event Action CleanSceneAction;

    /// <summary>The summoning boss has come.</summary>
    public event Action<bool> OnBossStartClick;

    /// <summary>Gold that this run has earned by kills and coins.</summary>
    public int curKillAwardGold;

    /// <summary>The level just won was the newest one.</summary>
    public bool isFirstPass;
    public bool isPassBoss;
    int _curPassBossLevel;

    /// <summary>Coins taken within so many seconds climb the scale.</summary>
    public float intervalTime = 0.1f;

    /// <summary>The tone of the last coin; -1 before the first one.</summary>
    public int soundComboNumber = -1;
    float curEatGoldTime;
    bool isCombo;

    /// <summary>Bonuses of the coming run: stronger and faster shots.</summary>
    public bool isStartFireUp, isStartShootSpeedUp;

    public int curRank = 1;

    /// <summary>Of his speed, in the air.</summary>
    public float playerSpeedPercent = 1;

    /// <summary>Tells the client of a death.</summary>
    RunningTask loss;

    public bool isCanRevival => revivalNum == 0;
    public bool IsCompleteStage => isCompleteStage;
    public bool IsStartFireUp { get => isStartFireUp; set => isStartFireUp = value; }
    public bool IsStartShootSpeedUp { get => isStartShootSpeedUp; set => isStartShootSpeedUp = value; }
    public bool IsPassBoss { get => isPassBoss; set => isPassBoss = value; }
    public bool GetIsFirstPass => isFirstPass;
    public int GetCurKillAwardGold => curKillAwardGold;

    /// <summary>The stage of the summoning boss that was beaten last.</summary>
    public int GetCurPassBossLevel => _curPassBossLevel;

    public int CurRank
    {
        get => curRank = GameMgr.Instance.CurLevel;
        set => curRank = value;
    }

    public override void Awake() => Instance = this;
    public override void OnEnable() => GameMgr.Instance.onStartGame += StartGame;
    public override void OnDisable() => GameMgr.Instance.onStartGame -= StartGame;

    public void StartGame()
    {
        revivalNum = 0;
        isCompleteStage = isFirstPass = false;
        curKillAwardGold = 0;
        (RunAndShootEnter.Instance.goal, RunAndShootEnter.Instance.reached) = (0, 0);
        PlayerController.Instance.StartRunning();
        TestEnvironment.Instance.StartLoopEnvironment();
    }

    public override void Update()
    {
        UpdateCombo();
        UpdateSlowDown();
        UpdateStop();
        if (Input.GetKeyDown(Key.E)) CrossFinishLine();
    }

    public void CrossFinishLine()
    {
        Win();
        PlayerController.Instance.CrossFinishLine();
        TestEnvironment.Instance.EndLoopEnvironment();
        StartTask(WaitShowResultDlg(1));
        GameMgr.Instance.isPlaying = false;
    }

    public void KillBossFinishGame()
    {
        isPassBoss = true;
        _curPassBossLevel = GameMgr.Instance.ReturnInfoId();
        Win();
        PlayerController.Instance.KillBoss("Victory");
        StartTask(WaitShowResultDlg(5));
        GameMgr.Instance.isPlaying = false;
    }

    public void Win()
    {
        isCompleteStage = true;
        SetFirstPassStatue();
        GameMgr.Instance.AddCurLevel();
        // Who leaves now has won.
        RunAndShootEnter.Instance.Celebrate();
    }

    public void BossRunAwayGameOver()
    {
        TellHowFar();
        BossBehaviour.Instance.PlayBossRunAwaryAni();
        PlayerController.Instance.KillBoss("Failure");
        StartTask(WaitShowResultDlg(2));
        GameMgr.Instance.isPlaying = false;
    }

    public void GameOver(bool isCompleteStage, bool isCompleteKillNum)
    {
        // Nothing takes a win back, and after a pause nobody dies again.
        if (!GameMgr.Instance.isPlaying || RunAndShootEnter.Instance.isWon || PlayerController.Instance.forwardMode == PlayerController.ForwardMode.Dead) return;
        TellHowFar();
        this.isCompleteStage = isCompleteStage;
        GameMgr.Instance.isPlaying = false;
        PlayerController.Instance.Die();
        loss = StartTask(WaitShowResultDlg_2(1.5f));
        GameMgr.Instance.SetCurRank(curRank);
    }

    /// <summary>For the card at the end: how much of the summoning boss he has beaten, else how much of the road lies behind him.</summary>
    void TellHowFar()
    {
        float left = Boss.Instance != null ? Boss.Instance.ReturnHpAmount() : GetCurProgressPercent();
        (RunAndShootEnter.Instance.goal, RunAndShootEnter.Instance.reached) = (100, Math.Clamp((int)(100 * (1 - left)), 0, 99));
    }

    IEnumerator WaitShowResultDlg(float seconds)
    {
        yield return Wait.Seconds(seconds - ResultTime);
        SoundSys.Instance.PlaySoundByType(isCompleteStage ? SoundType.Result_Victory : SoundType.Result_Failure, 1, 1, 0);
        if (isCompleteStage) Launch.Instance.OnWin();
        else Launch.Instance.OnFail();
        yield return Wait.Seconds(ResultTime);
        Log.Info("游戏结束");
    }

    /// <summary>Without a sound: the hero has his own.</summary>
    static IEnumerator WaitShowResultDlg_2(float seconds)
    {
        yield return Wait.Seconds(seconds);
        Launch.Instance.OnFail();
    }

    /// <summary>The first time an ordinary level is won it gives a key. (The name is fixed.)</summary>
    void SetFirstPassStatue()
    {
        isFirstPass = GameMgr.Instance.JudgePassCurLevel();
        if (isFirstPass && SceneGen.Instance.GetRoadType == RoadType.normal) CurrencyMgr.Instance.AddCurrency(CurrencyType.Key, 1);
    }

    /// <param name="monsterType">A <see cref="MonsterBodyType"/>.</param>
    public void AddKillNum(int monsterType, int id)
    {
        StageInfo stage = Launch.Instance.ScriptableObjectAssetsCtr.stageConfig.GetInfo(GameMgr.Instance.CurLevel);
        curKillAwardGold += (MonsterBodyType)monsterType switch
        {
            MonsterBodyType.Normal => stage.killEnemyGold * (id == 1 ? 5 : 1),
            MonsterBodyType.GoldEgg => stage.shootEggGold,
            MonsterBodyType.Boss => stage.killBossGold,
            MonsterBodyType.Gold => stage.eatGoldConst,
            _ => 0,
        };
        OnReshKillNumberAction?.Invoke();
    }

    public void AddEatGoldComboNumber()
    {
        isCombo = true;
        soundComboNumber++;
        curEatGoldTime = 0;
    }

    void UpdateCombo()
    {
        if (!isCombo || (curEatGoldTime += Clock.deltaTime) < intervalTime) return;
        (soundComboNumber, curEatGoldTime, isCombo) = (-1, 0, false);
    }

    /// <summary>The share of the road that is still ahead.</summary>
    public float GetCurProgressPercent()
    {
        float length = SceneGen.Instance.roadLength;
        return isCompleteStage ? 0 : (length - PlayerController.Instance.mTrans.position.z) / length;
    }

    /// <summary>Back to the screen before a run. After a win the road is the next level's.</summary>
    public void GoBackHomeWindow(int type)
    {
        // Who begins anew before the client has heard of his death has not lost.
        StopTask(loss);
        (revivalNum, curRank) = (0, 1);
        SceneGen.Instance.GenerateEndLessRoadClip(GameMgr.Instance.ReturnInfoId());
        PlayerController.Instance.GoBackHomeData();
        SceneryCtrl.Instance.ResetSceneryItemData();
        CameraFollow.Instance.SetCameraState(CameraFollow.State.normal);
        UIMgr.Instance.ChangeWindow(UIWindowID.Main);
        CleanScene();
    }

    public void CleanScene()
    {
        CleanSceneAction?.Invoke();
        SceneGen.Instance.CleanUpDynamicRoot();
        if (Boss.Instance != null) Destroy(Boss.Instance.gameObject);
    }

    /// <summary>The boss tells.</summary>
    public void StartBoss() => OnBossStartClick?.Invoke(true);
}
