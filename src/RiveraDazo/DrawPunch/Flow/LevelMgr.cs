namespace DrawPunchEnter;

/// <summary>Builds the ring of each fight, and counts on after a win.</summary>
public class LevelMgr : Singleton<LevelMgr>
{
    /// <summary>Past the last template the levels begin again here, without those that teach.</summary>
    const int FirstRepeated = 8;

    int MaxLevel = 31;

    /// <summary>The template in use, and the number that the player sees, which goes on without end.</summary>
    public int m_level, m_logLevel;

    GameObject LevelGO;

    public List<EnemyCreate> EnemyPointList { get; private set; } = new();
    public Transform PlayerPointTR { get; set; }

    public int Level
    {
        get => m_level;
        set
        {
            while (value > MaxLevel) value = value % MaxLevel + FirstRepeated;
            m_level = value == 0 ? MaxLevel : value;
            LocalSave.SetInt("LEVEL", m_level);
        }
    }

    public int LogLevel
    {
        get => m_logLevel;
        set
        {
            m_logLevel = value;
            LocalSave.SetInt("LogLevel", value);
        }
    }

    public void Init()
    {
        Listen(true);
        EnemyPointList = new();
        MaxLevel = DrawPunchEnter.Instance.maxLevel;
        Level = m_logLevel = DrawPunchEnter.Instance.levelID;
        CreateLevel();
    }

    public void Clear() => Listen(false);

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.AddLevel, OnAddLevel), (SendType.RestartGame, OnRestartGame), (SendType.ClearComplete, OnOnClearComplete));

    public void CreateLevel()
    {
        CreateLevelGO();
        Send.SendMsg(SendType.LevelCreateComplete, m_level, m_logLevel);
    }

    void CreateLevelGO()
    {
        if (LevelGO != null) DestroyNow(LevelGO);
        LevelGO = null;
        PlayerPointTR = null;
        EnemyPointList.Clear();
        GameObject lent = ObjectPool.Instance.Get("Level", $"Level_{m_level}", true);
        LevelGO = Copy(lent, ObjectPool.Instance.PoolTrans);
        ObjectPool.Instance.Recycle(lent, true);

        var enemies = Util.GetChildControl<Transform>(LevelGO, "EnemyRoot");
        if (enemies == null)
        {
            Log.Error("EnemyRoot is null!");
            return;
        }
        EnemyPointList.AddRange(enemies.GetComponentsInChildren<EnemyCreate>(true));
        PlayerPointTR = Util.GetChildControl<Transform>(LevelGO, "PlayerRoot");
        if (PlayerPointTR == null) Log.Error("PlayerRoot is null!");
    }

    void OnAddLevel(object[] _)
    {
        Level = m_level + 1;
        LogLevel = m_logLevel + 1;
    }

    void OnOnClearComplete(object[] _)
    {
        // Whoever began within the moment of clearing has begun too early: the main window is back.
        if (BattleMgr.Instance.state == BattleState.Game) BattleMgr.Instance.state = BattleState.GameOver;
        CreateLevel();
        // Whoever begins anew before the fight is in this state already. That is no mistake to be logged.
        if (GameStateMgr.Instance.curState == GameState.Main) GameStateMgr.Instance.Clear();
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }

    void OnRestartGame(object[] _) { }
}
