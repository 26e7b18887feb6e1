using System.Collections;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.UlvikRezurEr.Vorrik;
using RiveraDazo.UlvikRezurEr.Vorrik.Fsm;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Leads from loading a level to its win or loss, and tells the scripts.</summary>
public partial class ProgressMgr : VorqMonoSingleton<ProgressMgr>, IForceFail, IRunStart
{
    const string Enter = "enter", SetConfig = "setConfig", GamePre = "gamePre", Transition = "transition", Running = "running", Won = "win", Failed = "fail";
    const string Loaded = "tLoaded", ConfigSet = "tConfigSet", BeginRun = "tBeginRun", EndRun = "tEndRun", Reset = "tReset", FailRun = "tFailRun", WinRun = "tWinRun",
        PreTranEnd = "tPreTranEnd", RunTranEnd = "tRunTranEnd", ForceFail = "tForceFail";

    /// <summary>Wins and losses start the level anew and are not told.</summary>
    public bool isTesting;

    /// <summary>Kept for the tools.</summary>
    public bool forceTutorial;

    /// <summary>Seconds since play began.</summary>
    [NotStored] public float inGameTiemr;
    NFsm<string, string> fsm;

    /// <summary>To be done as soon as the level runs.</summary>
    [NotStored] public Queue<Action> qWhenRunning = new();
    bool isGamePreDone;

    /// <summary>What shall happen after an end, unless the state changes before.</summary>
    [NotStored] public RunningTask endCore;

    /// <summary>Null before the first frame.</summary>
    public string state => fsm?.State;
    string IRunStart.currentState => state;

    public override void Start()
    {
        BorrowLight();
        SePhy2DCollisionMask();
        fsm = new NFsm<string, string>(Enter);
        fsm.Configure(Enter).Permit(Loaded, SetConfig);
        fsm.Configure(SetConfig).Permit(ConfigSet, GamePre);
        fsm.Configure(GamePre).Permit(BeginRun, Transition);
        fsm.Configure(Running).Permit(EndRun, Transition).Permit(Reset, Transition).Permit(FailRun, Failed).Permit(ForceFail, Failed).Permit(WinRun, Won);
        fsm.Configure(Transition).Permit(PreTranEnd, GamePre).Permit(RunTranEnd, Running);
        fsm.Configure(Won).Permit(ForceFail, Failed);
        fsm.Configure(Failed).Permit(Reset, Transition);
        fsm.OnTransitionCompleted(OnTran);
        fsm.Activate();
        Log.Info(fsm.GetGraphString());
        VorqGame.RegisterOnAsyncInited(() => StartTask(Next(FireLoaded)));
    }

    /// <summary>Balls, cups, ropes and shards lie on layers 11, 12, 14 and 4; only what the player aims at meets.</summary>
    void SePhy2DCollisionMask()
    {
        foreach ((int a, int b) in new[] { (11, 14), (12, 4), (12, 14), (13, 4), (13, 14), (14, 14), (14, 4) }) Physics2D.SetLayersTouch(a, b, false);
        Tell("SePhy2DCollisionMask");
    }

    static IEnumerator Next(Action act)
    {
        yield return null;
        act();
    }

    public override void Update()
    {
        TurnSky();
        if (state != Running) return;
        inGameTiemr += Clock.deltaTime;
        DoWaiting();
    }

    void DoWaiting() { while (qWhenRunning.TryDequeue(out Action next)) next?.Invoke(); }

    void Tell(string what) => VorqGame.FireAction(what, this);

    void OnTran(Stateless.StateMachine<string, string>.Transition t)
    {
        VorqGame.Instance.running = false;
        string text = t.Source + "->" + t.Destination + " t:" + t.Trigger;
        Log.Info(text);
        VorqGame.FireAction(text);
        if (endCore is not null)
        {
            Log.Info("kill end core");
            endCore.Stop();
            endCore = null;
        }
        switch (t.Destination)
        {
            case SetConfig: FireConfigSet(); break;
            case GamePre:
                isGamePreDone = false;
                StartTask(PrepareLevel());
                break;
            case Transition when t.Source == GamePre: StartTask(Next(() => Fire(RunTranEnd))); break;
            case Transition: StartTask(StartAnew()); break;
            case Running:
                VorqGame.Instance.running = true;
                inGameTiemr = 0;
                DoWaiting();
                break;
            case Won:
                Physics2D.running = false;
                NWin();
                break;
            case Failed:
                Physics2D.running = false;
                NFail();
                break;
        }
    }

    IEnumerator StartAnew()
    {
        yield return Managers.ui.OnGameRun();
        yield return null;
        Fire(PreTranEnd);
    }

    IEnumerator PrepareLevel()
    {
        int number = VorqGame.Instance.levelIndex;
        Managers.cameras.FieldOfViewAnim(0.5f);
        VorqLevelMgr levels = Managers.levels;
        levels.LoadLevel(number);
        if (levels.curLevelPrefab == null)
        {
            NFail();
            yield break;
        }
        yield return levels.GenLevel(number);
        Tell("GenLevel");
        yield return levels.curLevel.InitLevel();
        Tell("InitLevel");
        yield return Managers.ui.OnGameLoaded();
        Tell("OnGameLoaded");
        VorqGame.Instance.onLuaStatePlaying?.Invoke();
        VorqGame.AddMgr<ConfigMgr>();
        yield return null;
        isGamePreDone = true;
        Log.Info("游戏开始");
        FireBeginRun();
        Tell("BeginRun");
        Physics2D.running = true;
    }

    bool Fire(string trigger) => fsm is not null && fsm.TryFire(trigger);

    public void FireLoaded() => Fire(Loaded);
    public void FireConfigSet() => Fire(ConfigSet);
    public void FireBeginRun() { if (isGamePreDone) Fire(BeginRun); }
    public void FireEndRun() => Fire(EndRun);

    void End(string trigger) => Fire(isTesting ? EndRun : trigger);

    public void FireWinRun()
    {
        Managers.Feel(HapticType.Success);
        End(WinRun);
    }

    public void FireFailRun()
    {
        Managers.Feel(HapticType.Failure);
        End(FailRun);
    }

    /// <summary>The host gives up. A win that was told already can still be turned into a loss.</summary>
    public void FireForceFailRun()
    {
        End(ForceFail);
        Managers.Feel(HapticType.Failure);
    }

    public void ResetLua()
    {
        Fire(Reset);
        Tell("ResetLua");
    }

    public void NWin()
    {
        Log.Info("win");
        VorqGame.Instance.onWin?.Invoke();
        Tell("NWin");
    }

    public void NFail()
    {
        Log.Info("fail");
        VorqGame.Instance.onFail?.Invoke();
        Tell("NFail");
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        Tell("OnDestroy");
    }
}
