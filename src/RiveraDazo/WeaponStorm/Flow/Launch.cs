namespace WeaponStormEnter;

/// <summary>Starts the managers, lets them have their frames and ends them. It stands on the root of the game's template.</summary>
public class Launch : RiveraDazo.Kits.Launch.Launch<Launch, LaunchCopy>
{
    protected override void ShowLoading() => GameStateMgr.Instance.SwitchState(GameState.Loading);

    /// <summary>Later managers look for what earlier ones have made.</summary>
    protected override void InitLogic()
    {
        ObjectPool.Instance.Init();
        WeaponMgr.Instance.Init();
        EnemyMgr.Instance.Init();
        PlayerMgr.Instance.Init();
        LevelMgr.Instance.Init();
        CameraMgr.Instance.Init();
        BattleMgr.Instance.Init();
        CurrencyMgr.Instance.Init();
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    /// <summary>The pool goes first, and with it all that stands in the scene.</summary>
    protected override void ClearLogic()
    {
        CoDelegator.StopAll();
        ObjectPool.Instance.Clear();
        CameraMgr.Instance.Clear();
        WeaponMgr.Instance.Clear();
        EnemyMgr.Instance.Clear();
        PlayerMgr.Instance.Clear();
        LevelMgr.Instance.Clear();
        BattleMgr.Instance.Clear();
        CurrencyMgr.Instance.Clear();
        CreateProxy.Instance.Clear();
        WindowMgr.Instance.Clear();
        GameStateMgr.Instance.Clear();
    }

    public override void Update()
    {
        if (!isStart) return;
        if (GameStateMgr.Instance.curState == GameState.Main && Input.GetMouseButton(0))
        {
            GameStateMgr.Instance.SwitchState(GameState.Battle);
            Send.SendMsg(SendType.TryPointDown);
        }
        PlayerMgr.Instance.m_Update();
        if (BattleMgr.Instance.state != BattleState.Game) return;
        WeaponMgr.Instance.m_Update();
        if (LevelMgr.Instance.curLevelInfo is not { IsOver: false }) return;
        CameraMgr.Instance.m_Update();
        EnemyMgr.Instance.m_Update();
    }
}
