namespace DrawPunchEnter;

/// <summary>Leads from screen to screen: all windows close, and the state's own opens.</summary>
public class GameStateMgr : Singleton<GameStateMgr>
{
    public GameState curState, preState;

    public void Init() { }
    public void Clear() => curState = preState = GameState.None;

    public void SwitchState(GameState newState)
    {
        if (newState == curState) Log.Error("The Same State, Please Check Code");
        (preState, curState) = (curState, newState);
        // Kept: as many groups as there are states. Group 0 holds the windows without one.
        for (int i = 0; i < Enum.GetValues<GameState>().Length; i++) WindowMgr.Instance.CloseGroupWindow(i);
        switch (newState)
        {
            case GameState.None or GameState.GameOver: break;
            case GameState.Loading: WindowMgr.Instance.OpenWindow<LoadingWindow>(); break;
            case GameState.Main: WindowMgr.Instance.OpenWindow<MainWindow>(); break;
            case GameState.Battle:
                WindowMgr.Instance.OpenWindow<BattleWindow>();
                BattleMgr.Instance.StartBattle();
                break;
            default: Log.Error("Undefined:" + newState); break;
        }
    }
}
