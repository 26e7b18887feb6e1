namespace RunAndShootEnter;

/// <summary>The referee of a run.</summary>
public class SceneControl : Component
{
    public static SceneControl Instance;

    public event Action OnReshKillNumberAction;
    public event Action CleanSceneAction;

    /// <summary>The summoning boss has come.</summary>
    public event Action<bool> OnBossStartClick;

    public int revivalNum;
    public bool isCompleteStage, isStartFireUp, isStartShootSpeedUp, isFirstPass, isPassBoss;
    public int curKillAwardGold, curRank = 1;

    /// <summary>Of his speed, in the air.</summary>
    public float playerSpeedPercent = 1;

    public bool isCanRevival => revivalNum == 0;
    public bool IsCompleteStage => isCompleteStage;
    public bool IsStartFireUp { get => isStartFireUp; set => isStartFireUp = value; }
    public bool IsStartShootSpeedUp { get => isStartShootSpeedUp; set => isStartShootSpeedUp = value; }
    public bool IsPassBoss { get => isPassBoss; set => isPassBoss = value; }
    public bool GetIsFirstPass => isFirstPass;
    public bool IsScaleTimeStop => false;
    public int GetCurKillAwardGold => curKillAwardGold;
    public int GetCurPassBossLevel => 0;

    public int CurRank
    {
        get => curRank = GameMgr.Instance.CurLevel;
        set => curRank = value;
    }

    public override void Awake() => Instance = this;
    public override void OnEnable() => GameMgr.Instance.onStartGame += StartGame;
    public override void OnDisable() => GameMgr.Instance.onStartGame -= StartGame;

    public void StartGame() => PlayerController.Instance.StartRunning();
    public void CrossFinishLine() { }
    public void KillBossFinishGame() { }
    public void BossRunAwayGameOver() { }
    public void GameOver(bool isCompleteStage, bool isCompleteKillNum) { }
    public void AddKillNum(int monsterType, int id) => OnReshKillNumberAction?.Invoke();
    public void AddEatGoldComboNumber() { }
    public float GetCurProgressPercent() => 1;
    public void GoBackHomeWindow(int type) { }
    public void CleanScene() => CleanSceneAction?.Invoke();
    public void SlowDown(float slowDownTime, Curve cur, float wakeupTime, Action action) { }
    public void WakeUp() { }
    public void StopTimeScale(float waitTime, Action action) { }
    public void ReplyTimeScale() { }
    public void RunSelfStatue() { }

    /// <summary>The boss tells.</summary>
    public void StartBoss() => OnBossStartClick?.Invoke(true);
}
