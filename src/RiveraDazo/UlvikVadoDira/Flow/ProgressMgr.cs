using System.Collections;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>Leads from the start of a level to its win or loss, and tells the scripts.</summary>
public class ProgressMgr : VorqProgressMgr<ProgressMgr>, IForceFail, IRunStart
{
    /// <summary>The player has taken the last move back.</summary>
    public const string Back = "tBack";

    /// <summary>Wins and losses start the level anew and are not told.</summary>
    public bool isTesting;

    public Transform tutorialModuleRefer;
    [NotStored] public int[] collistionMaskArr;

    float endTime;
    public float winDelay = 1.5f, failDelay = 2.5f;

    /// <summary>1 after a win in a test, -1 after a loss.</summary>
    [NotStored] public int testState;

    string IRunStart.currentState => state;

    public override void Awake()
    {
        base.Awake();
        fsm.Configure(Transition).Permit(Back, Running);
        fsm.Configure(Won).Permit(ForceFail, Failed);
        fsm.Configure(Failed).Permit(Back, Running);
    }

    public override void Update()
    {
        if (state is Running or Failed) Managers.ui.chance.fillAmount = state == Failed ? (endTime - Clock.time) / failDelay : 0;
        base.Update();
    }

    protected override void Arrive(Stateless.StateMachine<string, string>.Transition t)
    {
        switch (t.Destination)
        {
            case Transition when t.Trigger == EndRun:
                Managers.cameras.target = null;
                endCore = StartTask(After(failDelay, () => Fire(PreTranEnd)));
                break;
            case Won:
                VorqGame.Instance.onCelebrate?.Invoke();
                EndAfter(winDelay, true, NWin);
                break;
            case Failed: EndAfter(failDelay, false, NFail); break;
            default: base.Arrive(t); break;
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

    protected override IEnumerator StartAnew()
    {
        yield return Managers.ui.OnGameRun();
        yield return null;
        Fire(PreTranEnd);
    }

    protected override IEnumerator PrepareLevel()
    {
        int level = VorqGame.Instance.levelIndex;
        VorqLevelMgr levels = Managers.levels;
        levels.LoadLevel(level);
        if (levels.curLevelPrefab == null)
        {
            // Lost at once: without a template it would never begin, nor end.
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

    public override void NWin()
    {
        VorqGame.Instance.moves = Managers.grid.snapshotIndex;
        base.NWin();
    }

    /// <summary>Kept: no setting of the physics changes.</summary>
    public override void SePhy2DCollisionMask()
    {
        collistionMaskArr = new int[32];
        base.SePhy2DCollisionMask();
    }
}
