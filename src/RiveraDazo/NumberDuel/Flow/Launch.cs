namespace NumberDuelEnter;

/// <summary>Starts the managers, lets them have their frames and ends them. It stands on the root of the game's template.</summary>
public class Launch : RiveraDazo.Kits.Launch.Launch<Launch, LaunchCopy>
{
    protected override void ShowLoading() => GameStateMgr.Instance.SwitchState(GameState.Loading);

    /// <summary>Later managers look for what earlier ones have made.</summary>
    protected override void InitLogic()
    {
        GameObjectPool.Instance.Init();
        BattleMgr.Instance.Init();
        PlayerMgr.Instance.Init();
        LevelInfo.Instance.Init();
        GameMgr.Instance.Init();
        GradeMgr.Instance.Init();
        CurrencyMgr.Instance.Init();
        LevelMgr.Instance.Init();
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    protected override void ClearLogic()
    {
        BattleMgr.Instance.Clear();
        PlayerMgr.Instance.Clear();
        LevelInfo.Instance.Clear();
        GameMgr.Instance.Clear();
        GradeMgr.Instance.Clear();
        CurrencyMgr.Instance.Clear();
        WindowMgr.Instance.Clear();
        GameStateMgr.Instance.Clear();
        LevelMgr.Instance.Clear();
        GameObjectPool.Instance.Clear();
    }

    public override void Update()
    {
        if (isStart) PlayerMgr.Instance.Update();
    }

    public override void LateUpdate()
    {
        if (isStart) CameraMgr.Instance.LateUpdate();
    }
}
