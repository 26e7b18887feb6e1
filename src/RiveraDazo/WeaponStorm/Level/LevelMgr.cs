/*
 * Copies the level prefab for each try, fills its markers with hunters, swords and the boss, and
 * wraps it in a LevelInfo that other managers read through curLevelInfo. Init starts listening and
 * ends in the first LoadLevel; a Replay message clears the old LevelInfo and loads again. Defeats
 * are passed on to the LevelInfo, and LevelOver hands its result to WeaponStormEnter. Clear stops
 * the listening and gives the client its light back.
 */
namespace WeaponStormEnter;

/// <summary>Builds the level, anew for each try, and tells the client how it ended.</summary>
public class LevelMgr : Singleton<LevelMgr>
{
    const string LogLevel = "LogLevel";

    /// <summary>Null before the first.</summary>
    public LevelInfo curLevelInfo;

    public Transform EnvTF;
    public Camera mainCamera;

    /// <summary>The client's own, off while the game runs.</summary>
    public GameObject light;

    int log_level = 1;

    /// <summary>The level's number as the player sees it.</summary>
    public int m_log_level
    {
        get => log_level;
        set => LocalSave.SetInt(LogLevel, log_level = value);
    }

    public void Init()
    {
        // Kept in the field, for Find does not see an object that is switched off.
        light = GameObject.Find("Directional Light");
        if (light != null) light.SetActive(false);
        Listen(true);
        EnvTF = ObjectPool.Instance.Get("Env", false).transform;
        mainCamera = Util.GetChildControl<Camera>(EnvTF.gameObject, "Camera");
        m_log_level = WeaponStormEnter.Instance.levelID;
        LoadLevel();
    }

    public void LoadLevel()
    {
        Clock.timeScale = 1;
        GameObject level = Copy(WeaponStormEnter.Instance.levelGO, ObjectPool.Instance.PoolTrans);
        // The copies must stand before LevelInfo is built, because each LevelPartView counts its
        // hunters and boss in its constructor.
        foreach (RoleProxy marker in level.GetComponentsInChildren<RoleProxy>(true)) Place(marker);
        curLevelInfo = new LevelInfo(level, EnvTF);
        WeaponStormEnter.Instance.goal = curLevelInfo.itemViewList.Sum(part => part.totalEnemyCount);
        // The old player goes first: his Clear also destroys WeaponRoot, and after
        // WeaponMgr.Refresh that would be the new ring.
        Send.SendMsg(SendType.DestroyPlayer);
        WeaponMgr.Instance.Refresh();
        EnemyMgr.Instance.Refresh();
        Send.SendMsg(SendType.CreatePlayer);
        CameraMgr.Instance.Refresh();
    }

    static void Place(RoleProxy marker)
    {
        GameObject template = LocalAssetMgr.Instance.Load_Prefab(marker.RoleType switch { RoleType.Enemy => "enemy", RoleType.Weapon => "sword", _ => "Boss" });
        foreach (Vector3 place in marker.posList) Copy(template, marker.transform).transform.position = place;
    }

    void OnReplay(object[] _)
    {
        curLevelInfo?.Clear();
        LoadLevel();
    }

    void OnAddDefeatEnemy(object[] _) => curLevelInfo?.AddDefeatEnemy();

    /// <summary>Only the first time counts: then the battle is over.</summary>
    void OnLevelOver(object[] _)
    {
        if (GameStateMgr.Instance.curState != GameState.Battle) return;
        WeaponStormEnter.Instance.End(curLevelInfo.IsSucceed);
        GameStateMgr.Instance.SwitchState(GameState.GameOver);
    }

    public void Clear()
    {
        if (light != null) light.SetActive(true);
        light = null;
        curLevelInfo?.Clear();
        curLevelInfo = null;
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.Replay, OnReplay), (SendType.LevelOver, OnLevelOver), (SendType.AddDefeatEnemy, OnAddDefeatEnemy));
}
