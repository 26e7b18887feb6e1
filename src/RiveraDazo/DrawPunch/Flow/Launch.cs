namespace DrawPunchEnter;

/// <summary>Starts the managers, lets them have their frames and ends them. It stands on the root of the game's template.</summary>
public class Launch : SingletonMonoBehavior<Launch>, RiveraDazo.Kits.Launch.ILaunch
{
    /// <summary>The managers run.</summary>
    public bool isInit { get; private set; }

    static BattleState battle => BattleMgr.Instance.state;

    public override void Awake()
    {
        base.Awake();
        Log.Info(" Launch Awake Begin......");
        Util.AddMissingComponent<CoDelegator>(gameObject);
        Util.AddMissingComponent<SoundMgr>(gameObject);
    }

    public override void Start() => InitLogic();

    /// <summary>Later managers look for what earlier ones have made.</summary>
    void InitLogic()
    {
        ObjectPool.Instance.Init();
        LevelMgr.Instance.Init();
        BattleMgr.Instance.Init();
        CameraMgr.Instance.Init();
        CurrencyMgr.Instance.Init();
        EnemyMgr.Instance.Init();
        PlayerMgr.Instance.Init();
        BulletMgr.Instance.Init();
        GameStateMgr.Instance.SwitchState(GameState.Main);
        isInit = true;
    }

    public void Clear()
    {
        isInit = false;
        StopTasks();
        ObjectPool.Instance.Clear();
        LevelMgr.Instance.Clear();
        BattleMgr.Instance.Clear();
        CameraMgr.Instance.Clear();
        CurrencyMgr.Instance.Clear();
        EnemyMgr.Instance.Clear();
        PlayerMgr.Instance.Clear();
        BulletMgr.Instance.Clear();
        WindowMgr.Instance.Clear();
        GameStateMgr.Instance.Clear();
    }

    public override void Update()
    {
        if (!isInit) return;
        PlayerMgr.Instance.Update();
        if (battle != BattleState.Game) return;
        EnemyMgr.Instance.Update();
        BulletMgr.Instance.Update();
        CameraMgr.Instance.Update();
        BattleMgr.Instance.Update();
    }

    public override void FixedUpdate()
    {
        // Who was hit last goes on falling after the fight.
        if (!isInit || battle is not (BattleState.Game or BattleState.GameOver)) return;
        PlayerMgr.Instance.FixedUpdate();
        EnemyMgr.Instance.FixedUpdate();
        CameraMgr.Instance.FixedUpdate();
    }
}
