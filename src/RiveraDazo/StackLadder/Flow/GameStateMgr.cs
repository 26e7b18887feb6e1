/*
 * Switching state records the old and new state, closes window group 0 and then opens what the new
 * state needs. The states are set first, so code that runs while windows close or open already
 * reads the new one. None and GameOver open nothing.
 */
namespace StackLadderEnter;

/// <summary>Leads from screen to screen: the ordinary windows close, and the state's own opens.</summary>
public class GameStateMgr : Singleton<GameStateMgr>
{
    public GameState curState, preState;

    public void SwitchState(GameState state)
    {
        (preState, curState) = (curState, state);
        WindowMgr.Instance.CloseGroupWindow(0);
        switch (state)
        {
            case GameState.None or GameState.GameOver: break;
            case GameState.Loading: WindowMgr.Instance.OpenWindow<LoadingWindow>(); break;
            case GameState.Main:
                TopWindow.Instance.RefreshBtn(true, false, null);
                WindowMgr.Instance.OpenWindow<MainWindow>();
                break;
            case GameState.Battle:
                TopWindow.Instance.RefreshBtn(true, false, null);
                WindowMgr.Instance.OpenWindow<BattleWindow>();
                // The window is opened before the run starts, so whatever the two starts do finds
                // it already requested.
                BattleMgr.Instance.StartBattle();
                BattleCtrl.Instance.StartBattle();
                break;
            // Select lands here too: it is logged, but curState has already changed and the
            // windows are closed.
            default: Log.Error("Undefined:" + state); break;
        }
    }

    public void Clear() => curState = preState = GameState.None;
}
