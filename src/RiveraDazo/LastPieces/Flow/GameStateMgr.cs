namespace LastPiecesEnter;

/// <summary>Leads from screen to screen: all windows close, and the state's own opens, also when it is the same one again.</summary>
public class GameStateMgr : RiveraDazo.Kits.Launch.GameStateMgr<GameStateMgr, GameState, LaunchCopy>
{
    protected override bool repeats => true;

    protected override void Enter(GameState state)
    {
        switch (state)
        {
            case GameState.Loading: WindowMgr.Instance.OpenWindow<LoadingWindow>(); break;
            case GameState.Main: WindowMgr.Instance.OpenWindow<MainWindow>(); break;
            case GameState.Battle:
                WindowMgr.Instance.OpenWindow<BattleWindow>();
                BattleMgr.Instance.StartBattle();
                break;
            case GameState.GameOver: WindowMgr.Instance.CloseWindow<BattleWindow>(); break;
        }
    }
}
