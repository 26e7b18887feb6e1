using System.Collections;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Refer;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud;

/// <summary>Leads from the building of a level to its win or loss, tells the scripts, and builds it anew when they ask.</summary>
public class ProgressMgr : VorqProgressMgr<ProgressMgr>, IForceFail, IRunStart
{
    /// <summary>So long must a run have lasted before the level is built anew.</summary>
    const float LeastRun = 1;
    const float ClearingTime = 0.1f;

    /// <summary>Wins and losses begin the level anew and are not told.</summary>
    public bool isTesting;

    /// <summary>Kept for the tools.</summary>
    public VorqReferObject tutorialModuleRefer = new();
    [NotStored] public int[] collistionMaskArr;

    /// <summary>The player gives up.</summary>
    [NotStored] public new bool ForceFail;

    /// <summary>The level that is built next was played before.</summary>
    [NotStored] public bool isRest;

    /// <summary>1 after a win in a test, -1 after a loss.</summary>
    [NotStored] public int testState;
    RunningTask restart;

    const string GiveUp = VorqProgressMgr<ProgressMgr>.ForceFail;

    string IRunStart.currentState => state;

    public override void Awake()
    {
        base.Awake();
        fsm.Configure(Running).Permit(GiveUp, Transition);
        fsm.Configure(Won).Permit(GiveUp, Transition);
    }

    protected override void Arrive(Stateless.StateMachine<string, string>.Transition t)
    {
        restart?.Stop();
        if (t.Destination == Transition && t.Source != GamePre)
        {
            // After giving up, and after a win, it waits for the host's ResetLua.
            if (t.Source != Won && !(t.Source == Running && ForceFail)) restart = StartTask(StartAnew());
            return;
        }
        if (t.Destination == GamePre) SePhy2DCollisionMask();
        base.Arrive(t);
    }

    /// <summary>Once all managers are ready.</summary>
    public override void FireConfigSet() => StartTask(WaitForManagers());

    IEnumerator WaitForManagers()
    {
        while (!VorqGame.IsAllAysncInited()) yield return null;
        Fire(ConfigSet);
    }

    protected override IEnumerator PrepareLevel()
    {
        FishLevelMgr levels = Managers.levels;
        if (isRest)
        {
            Managers.referee.ForgetRun();
            levels.ClearLevel();
            yield return Wait.Seconds(ClearingTime);
        }
        ForceFail = false;
        Managers.ui.ShowUIs();
        levels.GenLevel(VorqGame.Instance.levelIndex, isRest);
        if (isRest) RestLevel();
        Tell("GenLevel");
        Managers.referee.StartLevel();
        Tell("InitLevel");
        yield return Managers.ui.OnGameLoaded();
        Tell("OnGameLoaded");
        VorqGame.Instance.onLuaStatePlaying?.Invoke();
        for (int i = 0; i < 3; i++) yield return null;
        isGamePreDone = true;
        Log.Info("游戏开始");
        FireBeginRun();
        Tell("BeginRun");
    }

    protected override IEnumerator StartAnew()
    {
        isRest = true;
        yield return Managers.ui.OnGameRun();
        while (inGameTiemr < LeastRun)
        {
            inGameTiemr += Clock.deltaTime;
            yield return null;
        }
        Fire(PreTranEnd);
    }

    /// <summary>Clears away what the run before left outside its level.</summary>
    public void RestLevel()
    {
        UIMgr ui = Managers.ui;
        foreach (BubbleFightFollow label in ui.gameCanvas.GetComponentsInChildren<BubbleFightFollow>(true)) VorqGame.DestroyVorq(label.gameObject);
        Managers.messages.ClearListener();
        VorqGame.GetMgr<VorqPoolMgr>().ReturnPoolAll();
        Managers.referee.ForgetRun();
        Managers.cameras.follower.ResumeFollow();
        ui.Boss.gameObject.SetActive(false);
        isRest = false;
    }

    public override void ResetLua()
    {
        if (state != Transition)
        {
            base.ResetLua();
            return;
        }
        isRest = true;
        Fire(PreTranEnd);
    }

    public void FireWinRun() => EndRunAs(HapticType.Success, 1, WinRun);
    public void FireFailRun() => EndRunAs(HapticType.Failure, -1, FailRun);

    void EndRunAs(HapticType felt, int tested, string trigger)
    {
        Managers.Feel(felt);
        if (isTesting)
        {
            testState = tested;
            FireEndRun();
        }
        else Fire(trigger);
    }

    public void FireForceFailRun()
    {
        if (isTesting)
        {
            FireEndRun();
            return;
        }
        ForceFail = true;
        // Nothing runs yet: later a new beginning must not wait for the host.
        if (!Fire(GiveUp)) ForceFail = false;
    }

    /// <summary>Fish, their detectors and bubbles stand on layers 12 to 14. The client gives the layers back when the game closes.</summary>
    public override void SePhy2DCollisionMask()
    {
        // The library asks at its start, too; here each level does.
        if (state == Enter) return;
        ZadeDudGameType game = Managers.levels.GameType;
        Physics2D.SetLayersTouch(14, 14, game != ZadeDudGameType.Bubble);
        Physics2D.SetLayersTouch(12, 12, game == ZadeDudGameType.PullRope);
        Physics2D.SetLayersTouch(13, 14, game != ZadeDudGameType.PullRope);
        collistionMaskArr = new int[32];
        base.SePhy2DCollisionMask();
    }
}
