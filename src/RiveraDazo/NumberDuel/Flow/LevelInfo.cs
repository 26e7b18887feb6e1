namespace NumberDuelEnter;

/// <summary>What there is on the board, and how many still stand.</summary>
public class LevelInfo : Singleton<LevelInfo>
{
    /// <summary>As many are down as there were enemies. A chest counts for one.</summary>
    public bool IsClear;

    public int enemyNum, enemyDownNum;
    public Transform pointRoot;
    public List<Transform> pointTFList = new();
    Vector3 _playerBirthPos;

    EnemyMgr[] enemies = [];

    /// <summary>Of those who stand; of equal ones the farthest back, and of these the one to the left.</summary>
    public EnemyMgr strongest => enemies.Where(enemy => enemy != null && !enemy.isDown)
        .OrderByDescending(enemy => enemy.BattleNum).ThenByDescending(enemy => Maths.RoundToInt(enemy.transform.position.z)).ThenBy(enemy => enemy.transform.position.x).FirstOrDefault();

    public Vector3 PlayerBirthPos => _playerBirthPos;

    public void Init()
    {
        Send.RegisterMsg(SendType.AddEnemyDown, OnAddEnemyDown);
        Send.RegisterMsg(SendType.LevelClear, OnLevelClear);
    }

    public void Clear()
    {
        pointTFList.Clear();
        enemies = [];
        Send.UnregisterMsg(SendType.AddEnemyDown, OnAddEnemyDown);
        Send.UnregisterMsg(SendType.LevelClear, OnLevelClear);
    }

    public void Refresh()
    {
        IsClear = false;
        enemies = FindObjects<EnemyMgr>();
        enemyNum = enemies.Length;
        enemyDownNum = 0;
        pointRoot = GameObject.Find("PointRoot").transform;
        AddPoint();
        NumberDuelEnter.Instance.goal = enemyNum;
        NumberDuelEnter.Instance.reached = 0;
    }

    /// <summary>The player's number has changed.</summary>
    public void Compare()
    {
        foreach (EnemyMgr enemy in enemies)
            if (enemy != null) enemy.Compare();
    }

    void AddPoint()
    {
        pointTFList.Clear();
        foreach (Transform point in pointRoot)
        {
            pointTFList.Add(point);
            if (point.GetComponent<PointInfo>().IsPlayerBirthPoint) _playerBirthPos = point.position;
        }
    }

    void OnAddEnemyDown(object[] _)
    {
        enemyDownNum++;
        NumberDuelEnter.Instance.reached = enemyDownNum;
        if (enemyDownNum == enemyNum) IsClear = true;
    }

    void OnLevelClear(object[] _)
    {
        GameStateMgr.Instance.SwitchState(GameState.Clear);
        NumberDuelEnter.Instance.Finish();
    }
}
