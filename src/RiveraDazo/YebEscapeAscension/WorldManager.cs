/*
 * Runs the states of an attempt and tells each listener below it when they change. InitBattle sets
 * up the level and goes on to StartBattleMode, where drawing begins. The finished drawing leads to
 * OnDrawComplete and Running, and from there OnSuccess or OnFail leads to Over. ResetBattle passes
 * through Reset back to Drawing with the same figure.
 */
using RiveraDazo.Kits;
using static YebEscapeAscension.GameDefine;

namespace YebEscapeAscension;

/// <summary>Leads an attempt: the player draws, the handle runs, and one result counts.</summary>
public class WorldManager : LevelPart<WorldManager>, IBattle
{
    /// <summary>Seconds from a result until the client hears of it, and from a reset until one may draw again.</summary>
    const float Ending = 2, Returning = 0.5f;

    public EGameState CurGameState { get; private set; }
    public bool isOver => CurGameState == EGameState.Over;

    readonly List<IBattleStateListener> mCacheListenerList = new();
    DrawController mDrawCtrl;
    PlayerController mPlayerCtrl;
    LevelBehaviour mLevelBehaviour;

    public override void Awake()
    {
        base.Awake();
        mDrawCtrl = GetComponentInChildren<DrawController>(true);
        mPlayerCtrl = GetComponentInChildren<PlayerController>(true);
    }

    void Tell(Action<IBattleStateListener> what)
    {
        // Found anew each time: a level may bring and drop some.
        GetComponentsInChildren(true, mCacheListenerList);
        foreach (IBattleStateListener listener in mCacheListenerList) what(listener);
        // Emptied so that the list does not hold on to parts of a level that has gone.
        mCacheListenerList.Clear();
    }

    public void InitBattle(int levelID)
    {
        CurGameState = EGameState.Ready;
        mLevelBehaviour = GetComponentInChildren<LevelBehaviour>(true);
        // The figure must be there before StartBattleMode, whose OnStartDraw joins it to the
        // handle.
        mPlayerCtrl.InitStartPos(mLevelBehaviour.RoleType, mLevelBehaviour.StartPos, mLevelBehaviour.FaceType);
        mLevelBehaviour.OnSetTxt();
        InGameUI.Instance.InitUI(levelID);
        StartBattleMode();
    }

    public void StartBattleMode()
    {
        CurGameState = EGameState.Drawing;
        InGameUI.Instance.StartBattle();
        mDrawCtrl.SetDrawInfo(mLevelBehaviour.StartPos, OnDrawComplete);
        Tell(l => l.OnStartDraw());
    }

    public void OnDrawComplete(Vector3[] posArr, int posNum)
    {
        // Set before the listeners are told, so they already find Running if they ask.
        CurGameState = EGameState.Running;
        Tell(l => l.OnStartRun());
        mPlayerCtrl.StartMove(posArr, posNum);
    }

    public void OnSuccess()
    {
        // Only a running attempt can end, so the first result counts: a figure that dies after a
        // win does not turn it into a loss.
        if (CurGameState != EGameState.Running) return;
        YebEscapeAscensionEnter.Instance.Celebrate();
        Finish(true);
        InGameUI.Instance.PlayVictoryEffect();
        SoundManager.Instance.PlayVictory();
        this.StartDelayCall(Ending, YebEscapeAscensionEnter.Instance.Success);
    }

    public void OnFail()
    {
        if (CurGameState != EGameState.Running) return;
        Finish(false);
        this.StartDelayCall(Ending, YebEscapeAscensionEnter.Instance.Lose);
    }

    void Finish(bool isWin)
    {
        // Listeners hear the result while the state is still Running; it becomes Over only after
        // the last of them.
        Tell(l => l.OnBattleResult(isWin));
        CurGameState = EGameState.Over;
    }

    /// <summary>The client gives the game up.</summary>
    public void OnQuit()
    {
        CurGameState = EGameState.Over;
        StopTasks();
        YebEscapeAscensionEnter.Instance.Fail();
    }

    public void ResetBattle()
    {
        // A second call during the half second of returning is ignored, as listeners are already
        // on their way back.
        if (CurGameState is EGameState.Ready or EGameState.Reset) return;
        CurGameState = EGameState.Reset;
        StopTasks();
        Tell(l => l.OnResetBattle(Returning));
        // Waits as long as the listeners were given, so OnStartDraw frees the bodies when their
        // way back should be done.
        this.StartDelayCall(Returning, StartBattleMode);
    }
}
