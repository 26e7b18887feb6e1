using System.Collections;

namespace DrawPunchEnter;

/// <summary>Whichever comes first of win and loss decides the fight. The player sees how it ends before the client hears of it.</summary>
public class BattleMgr : Singleton<BattleMgr>
{
    const float WinSeconds = 2, LossSeconds = 1;

    public BattleState state;
    RunningTask coWait;

    public void Init() => Listen(true);

    public void Clear()
    {
        state = BattleState.Wait;
        StopWaiting();
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.GameWin, OnGameWin), (SendType.GameLoss, OnGameLoss), (SendType.GameStart, OnGameStart), (SendType.RestartGame, OnRestartGame));

    void StopWaiting()
    {
        coWait?.Stop();
        coWait = null;
    }

    public void StartBattle()
    {
        PlayerMgr.Instance.StartBattle();
        EnemyMgr.Instance.StartBattle();
        state = BattleState.Game;
        Send.SendMsg(SendType.GameBattleStart);
    }

    public void Update() { }

    void OnGameWin(object[] _) => Decide(true);
    void OnGameLoss(object[] _) => Decide(false);

    void Decide(bool isSuccess)
    {
        if (state == BattleState.GameOver) return;
        state = BattleState.GameOver;
        if (isSuccess)
        {
            DrawPunchEnter.Instance.Celebrate();
            Send.SendMsg(SendType.AddLevel);
            PlayerMgr.Instance.ItemView?.Cheer();
        }
        else
        {
            // He may have fallen while the last blow was shown slowly.
            DrawPunchEnter.Instance.Celebrate(false);
            EnemyMgr.Instance.StopFinish();
        }
        coWait = CoDelegator.Coroutine(CoWaitOver(isSuccess));
    }

    /// <summary>The player leaves the fight. What still goes on decides nothing any more.</summary>
    public void GiveUp()
    {
        StopWaiting();
        state = BattleState.GameOver;
        EnemyMgr.Instance.StopFinish();
        DrawPunchEnter.Instance.Fail();
    }

    IEnumerator CoWaitOver(bool isSuccess)
    {
        yield return Wait.Seconds(isSuccess ? WinSeconds : LossSeconds);
        coWait = null;
        GameStateMgr.Instance.SwitchState(GameState.GameOver);
        // The manager keeps a window that was only asked for hidden.
        WindowMgr.Instance.OpenWindow<GameOverWindow>();
        GameOverWindow.Instance.SetData(isSuccess);
        if (isSuccess) DrawPunchEnter.Instance.Finish();
        else DrawPunchEnter.Instance.Lose();
    }

    void OnGameStart(object[] _) { }

    /// <summary>What the old fight was about to tell is dropped, and a fight that still went on is over.</summary>
    void OnRestartGame(object[] _)
    {
        StopWaiting();
        if (state == BattleState.Game) state = BattleState.GameOver;
    }
}
