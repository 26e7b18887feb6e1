using System.Collections;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.UlvikVadoDira.Vorrik;
using RiveraDazo.UlvikVadoDira.Vorrik.Fsm;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Leads from the start of a level to its win or loss, and tells the scripts.</summary>
public partial class ProgressMgr : VorqMonoSingleton<ProgressMgr>, IForceFail, IRunStart
{
    public const string Enter = "enter", SetConfig = "setConfig", GamePre = "gamePre", Transition = "transition", Running = "running", Won = "win", Failed = "fail";
    public const string Loaded = "tLoaded", ConfigSet = "tConfigSet", BeginRun = "tBeginRun", EndRun = "tEndRun", Reset = "tReset", FailRun = "tFailRun", WinRun = "tWinRun",
        PreTranEnd = "tPreTranEnd", Back = "tBack", RunTranEnd = "tRunTranEnd", ForceFail = "tForceFail";

    /// <summary>Wins and losses start the level anew and are not told.</summary>
    public bool isTesting;

    /// <summary>Kept for the tools.</summary>
    public bool forceTutorial;
    public Transform tutorialModuleRefer;
    [NotStored] public int[] collistionMaskArr;

    /// <summary>Seconds since play began.</summary>
    [NotStored] public float inGameTiemr;
    NFsm<string, string> fsm;

    /// <summary>To be done as soon as the level runs.</summary>
    [NotStored] public Queue<Action> qWhenRunning = new();

    /// <summary>Tells of the end after a while, if nobody stops it.</summary>
    RunningTask endCore;
    float endTime;
    bool isGamePreDone;
    public float winDelay = 1.5f, failDelay = 2.5f;

    /// <summary>1 after a win in a test, -1 after a loss.</summary>
    [NotStored] public int testState;

    public string state => fsm.State;
    string IRunStart.currentState => state;

    // Here already: the host may give up, or close the game, before the first frame.
    public override void Awake()
    {
        BorrowLight();
        fsm = new NFsm<string, string>(Enter);
        fsm.Configure(Enter).Permit(Loaded, SetConfig);
        fsm.Configure(SetConfig).Permit(ConfigSet, GamePre);
        fsm.Configure(GamePre).Permit(BeginRun, Transition);
        fsm.Configure(Running).Permit(EndRun, Transition).Permit(Reset, Transition).Permit(FailRun, Failed).Permit(WinRun, Won);
        fsm.Configure(Transition).Permit(PreTranEnd, GamePre).Permit(Back, Running).Permit(RunTranEnd, Running);
        fsm.Configure(Won).Permit(ForceFail, Failed);
        fsm.Configure(Failed).Permit(Back, Running).Permit(Reset, Transition);
        fsm.OnTransitioned(OnTran);
    }

    public override void Start()
    {
        SePhy2DCollisionMask();
        VorqGame.RegisterOnAsyncInited(() => StartTask(After(0, FireLoaded)));
        fsm.Activate();
    }

    /// <param name="seconds">0 for one frame.</param>
    /// <param name="act">What comes then.</param>
    static IEnumerator After(float seconds, Action act)
    {
        yield return seconds > 0 ? Wait.Seconds(seconds) : null;
        act();
    }

    public override void Update()
    {
        TurnSky();
        if (state is Running or Failed) Managers.ui.chance.fillAmount = state == Failed ? (endTime - Clock.time) / failDelay : 0;
        if (state != Running) return;
        inGameTiemr += Clock.deltaTime;
        DoWaiting();
    }

    void DoWaiting()
    {
        while (state == Running && qWhenRunning.TryDequeue(out Action next)) next?.Invoke();
    }

    void Tell(string what) => VorqGame.FireAction(what, this);

    void OnTran(Stateless.StateMachine<string, string>.Transition t)
    {
        VorqGame.Instance.running = false;
        string text = t.Source + "->" + t.Destination + " t:" + t.Trigger;
        Log.Info(text);
        VorqGame.FireAction(text);
        KillEndCo();
        switch (t.Destination)
        {
            case SetConfig: FireConfigSet(); break;
            case GamePre:
                isGamePreDone = false;
                StartTask(PrepareLevel());
                break;
            case Transition when t.Source == GamePre: StartTask(After(0, () => Fire(RunTranEnd))); break;
            case Transition when t.Trigger == EndRun:
                Managers.cameras.target = null;
                endCore = StartTask(After(failDelay, () => Fire(PreTranEnd)));
                break;
            case Transition: StartTask(StartAnew()); break;
            case Running:
                VorqGame.Instance.running = true;
                inGameTiemr = 0;
                DoWaiting();
                break;
            case Won:
                VorqGame.Instance.onCelebrate?.Invoke();
                EndAfter(winDelay, true, NWin);
                break;
            case Failed: EndAfter(failDelay, false, NFail); break;
        }
    }

    void EndAfter(float seconds, bool isWin, Action tell)
    {
        Managers.cameras.target = null;
        endTime = Clock.time + seconds;
        endCore = StartTask(After(seconds, () =>
        {
            endCore = null;
            Managers.ui.OnGameEndRun(isWin);
            tell();
        }));
    }

    IEnumerator StartAnew()
    {
        yield return Managers.ui.OnGameRun();
        yield return null;
        Fire(PreTranEnd);
    }

    IEnumerator PrepareLevel()
    {
        int level = VorqGame.Instance.levelIndex;
        VorqLevelMgr levels = Managers.levels;
        levels.LoadLevel(level);
        if (levels.curLevelPrefab == null)
        {
            NFail();
            yield break;
        }
        yield return levels.GenLevel(level);
        Tell("GenLevel");
        UIMgr ui = Managers.ui;
        ui.NotHighlight(Vector2Int.zero, false);
        yield return levels.curLevel.InitLevel();
        Tell("InitLevel");
        ui.ShowLevel(level);
        ui.StopCo();
        ui.SetAllNormal();
        yield return ui.OnGameLoaded();
        ui.keyListPointer = -1;
        ui.NextKey();
        Tell("OnGameLoaded");
        VorqGame.Instance.onLuaStatePlaying?.Invoke();
        yield return null;
        isGamePreDone = true;
        Log.Info("游戏开始");
        FireBeginRun();
        Tell("BeginRun");
    }

    public bool Fire(string trigger) => fsm.TryFire(trigger);
    public void FireLoaded() => Fire(Loaded);
    public void FireConfigSet() => Fire(ConfigSet);
    public void FireBeginRun() { if (isGamePreDone) Fire(BeginRun); }
    public void FireEndRun() => Fire(EndRun);

    /// <summary>The worm has reached the exit.</summary>
    public void FireWinRun()
    {
        Log.Info("FireWinRun");
        Managers.Feel(HapticType.Success);
        Managers.Play("Win sound 23");
        if (!isTesting || VorqGame.Instance.TryGetComponent(out VorqGameEntryGenFromPrefab entry) && entry.fromLua)
        {
            Fire(WinRun);
            return;
        }
        testState = 1;
        FireEndRun();
    }

    /// <summary>The worm has died. Until the loss is told, the player can take the last move back.</summary>
    public void FireFailRun()
    {
        Log.Info("FireFailRun");
        Managers.worm.isDead = true;
        Managers.Feel(HapticType.Failure);
        if (isTesting)
        {
            testState = -1;
            FireEndRun();
        }
        else Fire(FailRun);
        Managers.ui.Highlight(Managers.ui.back);
    }

    /// <summary>Kept: only a win that was not told yet can be turned into a loss.</summary>
    public void FireForceFailRun()
    {
        Log.Info("FireForceFailRun");
        if (isTesting) FireEndRun();
        else Fire(ForceFail);
        Managers.Feel(HapticType.Failure);
    }

    public void ResetLua()
    {
        Fire(Reset);
        Tell("ResetLua");
    }

    public void KillEndCo()
    {
        if (endCore is null) return;
        Log.Info("kill end core");
        endCore.Stop();
        endCore = null;
    }

    public void NWin()
    {
        Log.Info("win");
        VorqGame.Instance.moves = Managers.grid.snapshotIndex;
        VorqGame.Instance.onWin?.Invoke();
        Tell("NWin");
    }

    public void NFail()
    {
        Log.Info("fail");
        VorqGame.Instance.onFail?.Invoke();
        Tell("NFail");
    }

    /// <summary>Kept: no setting of the physics changes.</summary>
    public void SePhy2DCollisionMask()
    {
        collistionMaskArr = new int[32];
        Tell("SePhy2DCollisionMask");
    }
}
