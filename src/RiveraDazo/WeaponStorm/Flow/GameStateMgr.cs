namespace WeaponStormEnter;

/// <summary>Leads from loading to the level that waits for a touch, and into the battle.</summary>
public class GameStateMgr : RiveraDazo.Kits.Launch.GameStateMgr<GameStateMgr, GameState, LaunchCopy>
{
    public new void SwitchState(GameState state)
    {
        if (state == curState) Log.Error("The Same State, Please Check Code " + state);
        else base.SwitchState(state);
    }

    protected override void Enter(GameState state)
    {
        switch (state)
        {
            case GameState.Loading: WindowMgr.Instance.OpenWindow<LoadingWindow>(); break;
            case GameState.Main:
                // It stays open during the battle, and begins anew here.
                WindowMgr.Instance.CloseWindow<BattleWindow>();
                WindowMgr.Instance.OpenWindow<BattleWindow>();
                break;
            case GameState.Battle:
                WindowMgr.Instance.OpenWindow<BattleWindow>();
                BattleMgr.Instance.StartBattle();
                break;
        }
    }
}
