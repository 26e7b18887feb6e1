using System.Collections;
using RiveraDazo.Kelbrin.Refer;
using RiveraDazo.Kelbrin.Tutorial;
using RiveraDazo.Kelbrin.Vorrik;
using RiveraDazo.Kelbrin.Vorrik.Fsm;

namespace RiveraDazo.Kelbrin;

/// <summary>Leads from the building of a level over the first tap to its win or loss, and tells the scripts.</summary>
public class ProgressMgr : VorqMonoSingleton<ProgressMgr>
{
    public const string Enter = "enter", SetConfig = "setConfig", GamePre = "gamePre", Transition = "transition", Running = "running", Won = "win", Failed = "fail";
    public const string Loaded = "tLoaded", ConfigSet = "tConfigSet", BeginRun = "tBeginRun", EndRun = "tEndRun", Reset = "tReset", FailRun = "tFailRun", WinRun = "tWinRun",
        PreTranEnd = "tPreTranEnd", RunTranEnd = "tRunTranEnd";

    /// <summary>So long must a run have lasted before the level is built anew, and so long coins settle in it.</summary>
    const float LeastRun = 1, Settling = 1;

    /// <summary>For trying a level: its results are not told, and it begins anew. Only to be set in play.</summary>
    public KelbrinVorqLevel testLevel;

    /// <summary>Kept for the tools.</summary>
    public bool forceTutorial;
    public VorqReferObject tutorialModuleRefer;

    /// <summary>A slowly turning sky. Without one the client's stays.</summary>
    public Material skyBox;
    float skyRotation;
    Material skyBox2;

    /// <summary>Seconds since play began.</summary>
    [NotStored] public float inGameTiemr;
    NFsm<string, string> fsm;

    /// <summary>To be done as soon as the level runs.</summary>
    [NotStored] public Queue<Action> qWhenRunning = new();
    [NotStored] public bool isGamePreDone;

    public string state => fsm?.State ?? "";

    /// <summary>How long the sounds and the paper at the end last.</summary>
    public float endSeconds => testLevel != null ? 1.5f : 3;

    public override void Awake() => testLevel = null;

    // The client gives all of this back when the game closes.
    public override void Start()
    {
        (Surroundings.ambientKind, Surroundings.ambientLight) = (AmbientKind.Color, new Color(0.48f, 0.63f, 0.73f));
        (Surroundings.reflectionIntensity, Surroundings.fog) = (0.6f, false);
        Physics2D.gravity = new Vector2(0, -30);
        if (skyBox != null) Surroundings.sky = skyBox2 = Copy(skyBox);
        SePhy2DCollisionMask();
        fsm = new NFsm<string, string>(Enter);
        fsm.Configure(Enter).Permit(Loaded, SetConfig);
        fsm.Configure(SetConfig).Permit(ConfigSet, GamePre);
        fsm.Configure(GamePre).Permit(BeginRun, Transition);
        fsm.Configure(Running).Permit(EndRun, Transition).Permit(Reset, Transition).Permit(FailRun, Failed).Permit(WinRun, Won);
        fsm.Configure(Transition).Permit(PreTranEnd, GamePre).Permit(RunTranEnd, Running);
        fsm.Configure(Failed).Permit(Reset, Transition);
        fsm.OnTransitioned(OnTran);
        VorqGame.RegisterOnAsyncInited(() =>
        {
            StartTask(Load());
            if (!string.IsNullOrEmpty(tutorialModuleRefer?.name)) tutorialModuleRefer.InitRefer();
        });
        fsm.Activate();
    }

    void SePhy2DCollisionMask() => Physics2D.SetLayersTouch(Layers.Pins, Layers.Walls, false);

    IEnumerator Load()
    {
        Managers.levels.LoadLevel(VorqGame.Instance.levelIndex);
        yield return null;
        FireLoaded();
    }

    public override void Update()
    {
        if (skyBox2 != null)
        {
            skyRotation += Clock.deltaTime;
            if (skyRotation > 360) skyRotation -= 360;
            skyBox2.SetFloat("_Rotation", skyRotation);
        }
        if (state != Running) return;
        inGameTiemr += Clock.deltaTime;
        DoWaiting();
    }

    void DoWaiting()
    {
        while (state == Running && qWhenRunning.TryDequeue(out Action next)) next?.Invoke();
    }

    void OnTran(Stateless.StateMachine<string, string>.Transition t)
    {
        VorqGame.Instance.running = false;
        Log.Info(t.Source + "->" + t.Destination + " t:" + t.Trigger);
        switch (t.Destination)
        {
            case SetConfig: FireConfigSet(); break;
            case GamePre:
                Physics2D.running = false;
                isGamePreDone = false;
                StartTask(PrepareLevel());
                break;
            case Transition when t.Source == GamePre: StartTask(BeginNextFrame()); break;
            case Transition: StartTask(StartAnew()); break;
            case Running:
                VorqGame.Instance.running = true;
                inGameTiemr = 0;
                DoWaiting();
                break;
            case Won: NWin(); break;
            case Failed: NFail(); break;
        }
    }

    IEnumerator BeginNextFrame()
    {
        VorqGame.GetMgr<InputMgr>().ShowBackground(false);
        yield return null;
        Fire(RunTranEnd);
    }

    IEnumerator PrepareLevel()
    {
        int number = VorqGame.Instance.levelIndex;
        Managers.ui.ShowLevelLabel(number);
        yield return Managers.ui.OnGameLoaded();
        yield return Managers.levels.GenLevel(number);
        if (Managers.level == null)
        {
            NFail();
            yield break;
        }
        yield return Managers.level.Init();
        PrepareTutorial(number);
        Managers.cameras.ResetPos(Managers.level.levelCam);
        Physics2D.running = true;
        // Game time may stand until the client knows that the game has loaded.
        VorqGame.Instance.onLuaStatePlaying?.Invoke();
        yield return Wait.Seconds(Settling);
        for (int i = 0; i < 3; i++) yield return null;
        isGamePreDone = true;
        Log.Info("游戏开始");
    }

    static void PrepareTutorial(int number)
    {
        TutorialMgr runner = VorqGame.GetMgr<TutorialMgr>();
        GameObject holder = runner.transform.parent.gameObject;
        holder.SetActive(number == 1);
        if (number != 1) return;
        runner.curTutorial = runner.GetComponentInChildren<Tutorial_level1>(true);
        runner.gameObject.SetActive(true);
        runner.onTutorialFinished = () =>
        {
            Managers.config.playerData.isCompletedTutorialOne = true;
            Managers.config.SavePlayerConfig();
        };
        runner.BeginTutorial();
    }

    IEnumerator StartAnew()
    {
        yield return Managers.ui.OnGameRun();
        while (inGameTiemr < LeastRun)
        {
            inGameTiemr += Clock.deltaTime;
            yield return null;
        }
        Fire(PreTranEnd);
        VorqGame.GetMgr<InputMgr>().ShowBackground(true);
    }

    /// <summary>Tries a trigger; one that does not fit the present state changes nothing.</summary>
    public void Fire(string str) => fsm?.TryFire(str);
    public void FireLoaded() => Fire(Loaded);
    public void FireConfigSet() => Fire(ConfigSet);
    public void FireBeginRun() { if (isGamePreDone) Fire(BeginRun); }
    public void FireEndRun() => Fire(EndRun);
    public void FireFailRun() => Fire(FailRun);
    public void FireWinRun() => Fire(WinRun);
    public void ResetLua() => Fire(Reset);

    /// <summary>The level is decided. One that is only tried begins anew.</summary>
    public void End(bool won)
    {
        if (testLevel != null) FireEndRun();
        else if (won) FireWinRun();
        else FireFailRun();
    }

    public void NWin()
    {
        Log.Info("win");
        VorqGame.Instance.onWin?.Invoke();
    }

    public void NFail()
    {
        Log.Info("fail");
        VorqGame.Instance.onFail?.Invoke();
    }
}
