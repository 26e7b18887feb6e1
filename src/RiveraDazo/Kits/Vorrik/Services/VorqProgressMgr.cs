using System.Collections;
using RiveraDazo.Kits.Vorrik.Fsm;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>
/// Leads a game from loading over the building of its level to play, and to its win or loss, which it tells the scripts. A game says how its
/// level is built, and adds ways of its own.
/// </summary>
public abstract class VorqProgressMgr<C, T> : VorqMonoSingleton<C, T> where C : ICopy where T : VorqProgressMgr<C, T>
{
    public const string Enter = "enter", SetConfig = "setConfig", GamePre = "gamePre", Transition = "transition", Running = "running", Won = "win", Failed = "fail";
    public const string Loaded = "tLoaded", ConfigSet = "tConfigSet", BeginRun = "tBeginRun", EndRun = "tEndRun", Reset = "tReset", FailRun = "tFailRun", WinRun = "tWinRun",
        PreTranEnd = "tPreTranEnd", RunTranEnd = "tRunTranEnd", ForceFail = "tForceFail";

    const int FineShadows = 2048;

    /// <summary>Kept for the tools.</summary>
    public bool forceTutorial;

    public float shadowDistance = 50;

    /// <summary>A slowly turning sky. Without one the client's stays.</summary>
    public Material skyBox;
    Material ownSky;
    float skyRotation;

    /// <summary>Seconds since play began.</summary>
    [NotStored] public float inGameTiemr;

    /// <summary>To be done as soon as the level runs.</summary>
    [NotStored] public Queue<Action> qWhenRunning = new();

    /// <summary>The level stands and may begin.</summary>
    [NotStored] public bool isGamePreDone;

    /// <summary>What shall happen after an end, unless the state changes before.</summary>
    [NotStored] public RunningTask endCore;

    protected NFsm<string, string> fsm { get; private set; }

    public string state => fsm.State;

    // Here already: the host may give up, or close the game, before the first frame.
    public override void Awake()
    {
        fsm = new NFsm<string, string>(Enter);
        fsm.Configure(Enter).Permit(Loaded, SetConfig);
        fsm.Configure(SetConfig).Permit(ConfigSet, GamePre);
        fsm.Configure(GamePre).Permit(BeginRun, Transition);
        fsm.Configure(Running).Permit(EndRun, Transition).Permit(Reset, Transition).Permit(FailRun, Failed).Permit(WinRun, Won);
        fsm.Configure(Transition).Permit(PreTranEnd, GamePre).Permit(RunTranEnd, Running);
        fsm.Configure(Failed).Permit(Reset, Transition);
        fsm.OnTransitioned(OnTran);
    }

    public override void Start()
    {
        BorrowLight();
        if (skyBox != null) Surroundings.sky = ownSky = Copy(skyBox);
        SePhy2DCollisionMask();
        VorqGame<C>.RegisterOnAsyncInited(() => StartTask(After(0, FireLoaded)));
        fsm.Activate();
    }

    /// <summary>The client gives its own light back when the game closes.</summary>
    protected virtual void BorrowLight()
    {
        (Surroundings.fog, Surroundings.reflectionIntensity, Surroundings.ambientKind, Surroundings.ambientLight) = (false, 0.55f, AmbientKind.Color, new Color(0.75f, 0.82f, 0.86f));
        (Quality.shadowDistance, Quality.shadows, Quality.softShadows, Quality.shadowResolution) = (shadowDistance, true, false, FineShadows);
    }

    /// <summary>Which layers of flat bodies meet.</summary>
    public virtual void SePhy2DCollisionMask() => Tell("SePhy2DCollisionMask");

    /// <param name="seconds">0 for one frame.</param>
    /// <param name="act">What comes then.</param>
    protected static IEnumerator After(float seconds, Action act)
    {
        yield return seconds > 0 ? Wait.Seconds(seconds) : null;
        act();
    }

    public override void Update()
    {
        if (ownSky != null)
        {
            skyRotation += Clock.deltaTime;
            if (skyRotation > 360) skyRotation -= 360;
            ownSky.SetFloat("_Rotation", skyRotation);
        }
        if (state != Running) return;
        inGameTiemr += Clock.deltaTime;
        DoWaiting();
    }

    void DoWaiting()
    {
        while (state == Running && qWhenRunning.TryDequeue(out Action next)) next?.Invoke();
    }

    /// <summary>On the game's bus.</summary>
    protected void Tell(string what) => VorqGame<C>.FireAction(what, this);

    void OnTran(Stateless.StateMachine<string, string>.Transition t)
    {
        VorqGame<C>.Instance.running = false;
        string text = t.Source + "->" + t.Destination + " t:" + t.Trigger;
        Log.Info(text);
        VorqGame<C>.FireAction(text);
        KillEndCo();
        Arrive(t);
    }

    /// <summary>What a new state begins with.</summary>
    protected virtual void Arrive(Stateless.StateMachine<string, string>.Transition t)
    {
        switch (t.Destination)
        {
            case SetConfig: FireConfigSet(); break;
            case GamePre:
                isGamePreDone = false;
                StartTask(PrepareLevel());
                break;
            case Transition when t.Source == GamePre: StartTask(After(0, () => Fire(RunTranEnd))); break;
            case Transition: StartTask(StartAnew()); break;
            case Running:
                VorqGame<C>.Instance.running = true;
                inGameTiemr = 0;
                DoWaiting();
                break;
            case Won: NWin(); break;
            case Failed: NFail(); break;
        }
    }

    /// <summary>Builds the level, then sets <see cref="isGamePreDone"/>.</summary>
    protected abstract IEnumerator PrepareLevel();

    /// <summary>Clears up, then fires <see cref="PreTranEnd"/>.</summary>
    protected abstract IEnumerator StartAnew();

    /// <summary>Tries a trigger; one that does not fit the present state changes nothing.</summary>
    public bool Fire(string trigger) => fsm.TryFire(trigger);
    public void FireLoaded() => Fire(Loaded);
    public virtual void FireConfigSet() => Fire(ConfigSet);
    public void FireBeginRun() { if (isGamePreDone) Fire(BeginRun); }
    public void FireEndRun() => Fire(EndRun);

    public virtual void ResetLua()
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

    public virtual void NWin()
    {
        Log.Info("win");
        VorqGame<C>.Instance.onWin?.Invoke();
        Tell("NWin");
    }

    public virtual void NFail()
    {
        Log.Info("fail");
        VorqGame<C>.Instance.onFail?.Invoke();
        Tell("NFail");
    }

    public override void OnDestroy()
    {
        base.OnDestroy();
        Tell("OnDestroy");
    }
}
