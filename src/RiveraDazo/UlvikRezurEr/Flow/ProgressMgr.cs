using System.Collections;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>Leads from loading a level to its win or loss, and tells the scripts.</summary>
public class ProgressMgr : VorqProgressMgr<ProgressMgr>, IForceFail, IRunStart
{
    /// <summary>Wins and losses start the level anew and are not told.</summary>
    public bool isTesting;

    string IRunStart.currentState => state;

    public override void Awake()
    {
        base.Awake();
        fsm.Configure(Running).Permit(ForceFail, Failed);
        fsm.Configure(Won).Permit(ForceFail, Failed);
    }

    /// <summary>Balls, cups, ropes and shards lie on layers 11, 12, 14 and 4; only what the player aims at meets.</summary>
    public override void SePhy2DCollisionMask()
    {
        foreach ((int a, int b) in new[] { (11, 14), (12, 4), (12, 14), (13, 4), (13, 14), (14, 14), (14, 4) }) Physics2D.SetLayersTouch(a, b, false);
        base.SePhy2DCollisionMask();
    }

    protected override void Arrive(Stateless.StateMachine<string, string>.Transition t)
    {
        if (t.Destination is Won or Failed) Physics2D.running = false;
        base.Arrive(t);
    }

    protected override IEnumerator StartAnew()
    {
        yield return Managers.ui.OnGameRun();
        yield return null;
        Fire(PreTranEnd);
    }

    protected override IEnumerator PrepareLevel()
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
}
