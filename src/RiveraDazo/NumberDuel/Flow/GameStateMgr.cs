/*
 * Turns a state into calls to WindowMgr, and for a battle into its start as well. A state without
 * a case changes nothing here.
 */
namespace NumberDuelEnter;

/// <summary>Leads from screen to screen: all windows close, and the state's own opens.</summary>
public class GameStateMgr : RiveraDazo.Kits.Launch.GameStateMgr<GameStateMgr, GameState, LaunchCopy>
{
    protected override void Enter(GameState state)
    {
        switch (state)
        {
            case GameState.Loading: WindowMgr.Instance.OpenWindow<LoadingWindow>(); break;
            case GameState.Main: WindowMgr.Instance.OpenWindow<MainWindow>(); break;
            case GameState.Battle:
                WindowMgr.Instance.CloseWindow<MainWindow>();
                WindowMgr.Instance.OpenWindow<BattleWindow>();
                // After the windows, so that what the start sends or shows comes when BattleWindow
                // has been opened.
                BattleMgr.Instance.StartBattle();
                break;
            // Both ends of a battle open no window here.
            case GameState.GameOver or GameState.Clear: WindowMgr.Instance.CloseWindow<BattleWindow>(); break;
        }
    }
}
