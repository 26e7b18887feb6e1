using System.Collections;

namespace LastPiecesEnter;

/// <summary>Starts the managers, lets them have their frames and ends them. It stands on the root of the game's template.</summary>
public class Launch : RiveraDazo.Kits.Launch.Launch<Launch, LaunchCopy>
{
    /// <summary>The table of chances.</summary>
    public TextAsset change;

    /// <summary>The managers run.</summary>
    public bool isInit => isStart;

    public GameObject GetPool() => LastPiecesEnter.Instance.poolGO;

    public override void Awake()
    {
        base.Awake();
        Input.multiTouchEnabled = false;
    }

    protected override void ShowLoading() => GameStateMgr.Instance.SwitchState(GameState.Loading);

    protected override IEnumerator LoadTables() => RefDataMgr.Instance.Init();

    protected override void InitLogic()
    {
        ObjectPool.Instance.Init();
        BattleMgr.Instance.Init();
        CameraMgr.Instance.Init();
        CurrencyMgr.Instance.Init();
        // It builds tower and gun when the next one announces the level.
        PlayerMgr.Instance.Init();
        LevelMgr.Instance.Init();
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    protected override void ClearLogic()
    {
        ObjectPool.Instance.Clear();
        BattleMgr.Instance.Clear();
        CameraMgr.Instance.Clear();
        CurrencyMgr.Instance.Clear();
        PlayerMgr.Instance.Clear();
        LevelMgr.Instance.Clear();
        WindowMgr.Instance.Clear();
        GameStateMgr.Instance.Clear();
    }

    public override void Update()
    {
        if (!isInit || BattleMgr.Instance.State != BattleState.Game) return;
        LastPiecesEnter.Instance.CountFrame();
        PlayerMgr.Instance.Update();
        CameraMgr.Instance.Update();
    }
}
