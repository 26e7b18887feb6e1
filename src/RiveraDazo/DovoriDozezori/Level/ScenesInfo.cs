namespace DovoriDozezoriEnter;

/// <summary>Builds the board of a level and counts who falls on it.</summary>
public partial class ScenesInfo : Component
{
    /// <summary>Jumping enemies land farther off than this.</summary>
    const float LeastJump = 4;

    /// <summary>More draws than that would not help: then it is the farthest point.</summary>
    const int Draws = 30;

    public static ScenesInfo instance;

    AppData _thisAppData;

    /// <summary>What runs out, as a number of <see cref="GameType"/>.</summary>
    public int gameType;
    public EnemyPropConfig enemyData;
    [NotStored] public EnemyPropInfo enemyPropInfo;

    /// <summary>A child for each scene, with its boards below.</summary>
    public GameObject levelsInfo;
    public string lv_id_Name = "Lv_";
    [NotStored] public GameObject lvObj, obstaclesObj;
    [NotStored] public Obstacles obstacles;
    [NotStored] public NoShowAIEnemy noShowAIEnemy;
    [NotStored] public AIEnemy aiEnemy;
    [NotStored] public OtherItem otherItem;
    [NotStored] public ItemObs itemObs;
    [NotStored] public Transform itemObsTr;

    /// <summary>As the client counts.</summary>
    public int lv_Id = 1;

    /// <summary>The points of a board: where enemies may land, then those that lead out.</summary>
    [NotStored] public GameObject jumpPoint;
    public int allKillEnemyNum, killEnemyNum;

    /// <summary>Since the hero's last dash began.</summary>
    public int killContinuity;
    public PointGraph astarPath;

    /// <summary>Where the hero leaves, and what leads there from any board.</summary>
    public GameObject endPoint;
    public List<GameObject> endPointList = new();

    /// <summary>Each enemy marks its landing with a copy.</summary>
    public GameObject aiEndPoint;
    public int scenesId;
    public int allLv = 30;
    public int killNum, totaldamage, themeIndex;
    public Vector3 jumpPointV;
    public int randomNum;
    public float des;

    /// <summary>Seconds.</summary>
    public int allTime;
    public int steps;

    /// <summary>That was the scene's last level: the game is won.</summary>
    public bool unLockScenes;
    public int _lvid = 1;
    public bool scenesMax;
    public List<int> aIEnemyIdList = new();

    /// <summary>Who have their strength above them.</summary>
    int bossNum;

    public AppData thisAppData => _thisAppData ??= AppData.instance;

    public override void Awake() => instance = this;

    public void Init()
    {
        allTime = steps = 0;
        scenesMax = false;
        AppData data = thisAppData;
        PlayerControl player = PlayerControl.instance;
        player.aiPath.enabled = true;
        Log.Info("初始化..." + data.lv_Id);
        lvObj = null;
        allKillEnemyNum = killEnemyNum = 0;
        _lvid = (data.lv_Id - 1) % MainNewLayer.Levels + 1;
        // Only the first two levels teach, not those of later scenes.
        data.teaching = lv_Id is 1 or 2 ? lv_Id : 5;
        lv_id_Name = "Lv_" + _lvid;
        if (levelsInfo == null)
        {
            Log.Error("没有关卡数据..");
            return;
        }
        // A scene without boards of its own shows those of the last that has some.
        int scene = Math.Min(scenesId, levelsInfo.transform.childCount - 1);
        lvObj = levelsInfo.transform.GetChild(scene).gameObject;
        scenesMax = data.scenesLevelOK[scenesId] >= data.scenesLevelAll[scenesId];
        Transform board = lvObj.transform.Find(lv_id_Name);
        if (board != null)
        {
            lvObj = board.gameObject;
            Log.Info("当前关卡..." + lvObj.name);
        }
        // Without a row nothing runs out.
        allTime = ConfigManager.instance.levelInfoConfig.GetInfo(data.lv_Id.ToString())?.allTime ?? 0;
        steps = 10000;
        EnemyPropInfo Enemies(int number) => enemyData.GetInfo(number.ToString());
        // The same holds for its enemies.
        enemyPropInfo = Enemies(scenesMax ? (scenesId + 1) * MainNewLayer.Levels : data.lv_Id) ?? Enemies((scene + 1) * MainNewLayer.Levels);
        GroundInfo.instance.Init(2);
        GroundInfo.instance.ShowSeason(_lvid);
        Place(lvObj.transform);
        GroundInfo.instance.OpenDoor(true);
        GroundInfo.instance.ShowHideGlowLines(false);
    }

    void Place(Transform board)
    {
        aIEnemyIdList = new();
        bossNum = 0;
        foreach (Transform place in board.GetChild(0))
            if (place.GetComponent<NoShowObstacles>().Exists(out NoShowObstacles thing))
            {
                obstaclesObj = ObstaclesPool.instance.CreateItem((int)thing.obstaclesInfo.obstaclesId, place.gameObject, null);
                obstacles = obstaclesObj.GetComponent<Obstacles>();
                obstacles.obstaclesInfo = thing.obstaclesInfo;
            }
        foreach ((int i, Transform place) in board.GetChild(1).Cast<Transform>().ToArray().Index())
            if (place.GetComponent<NoShowAIEnemy>().Exists(out noShowAIEnemy)) PlaceEnemy(i, place);
        // It would show the strength of one alone. Each has his own above him.
        if (bossNum > 1) RunDlg.instance.bossBlood.SetActive(false);
        jumpPoint = board.GetChild(2).gameObject;
        foreach (GameObject point in endPointList) point.transform.SetParent(jumpPoint.transform);
        astarPath.root = jumpPoint.transform;
        astarPath.Scan();
        gameType = (int)GameType.steps;
        if (RunDlg.instance != null && RunDlg.instance.gameObject.activeInHierarchy) EnemyPool.instance.aiMoveBool = PlayerControl.instance.gameStart = true;
        if (board.childCount <= 3) return;
        foreach (Transform place in board.GetChild(3))
            if (place.GetComponent<ItemObsNoShow>().Exists(out ItemObsNoShow thing))
            {
                itemObsTr = place;
                itemObs = ItemObsPool.instance.CreateItem((int)thing.itemObsType, place.gameObject, null).GetComponent<ItemObs>();
                (itemObs.itemObsType, itemObs.itemObs0, itemObs.itemObs1) = (thing.itemObsType, thing.itemObs0, thing.itemObs1);
                itemObs.Init();
            }
    }

    void PlaceEnemy(int i, Transform place)
    {
        AiEnemyId kind = noShowAIEnemy.aiEnemyItemInfo.aiEnemyId;
        aIEnemyIdList.Add((int)kind);
        GameObject made = EnemyPool.instance.CreateItem((int)kind, place.gameObject, null);
        allKillEnemyNum++;
        foreach (EnemyPropItem row in enemyPropInfo?.nemyPropItemList ?? [])
        {
            if (row.enemyID != (int)kind) continue;
            if (noShowAIEnemy.moveBool)
            {
                aiEnemy = made.GetComponent<AIEnemy>();
                aiEnemy.aiEnemyItemInfo = noShowAIEnemy.aiEnemyItemInfo;
                aiEnemy.enemyPropItem = row.Copied();
                aiEnemy.allHp = row.hp;
                aiEnemy.enpcHealthBar.SetUp(row.hp);
                aiEnemy.enemyId = i;
                aiEnemy.Init((int)kind);
                if (aiEnemy.enpcHealthBar.fill != null) bossNum++;
                if (aiEnemy.hasBossBar) RunDlg.instance.ShowBossBlood(row.hp);
            }
            else
            {
                otherItem = made.GetComponent<OtherItem>();
                otherItem.aiEnemyItemInfo = noShowAIEnemy.aiEnemyItemInfo;
                otherItem.enemyId = i;
                otherItem.enemyPropItem.reward = row.reward;
                otherItem.Init((int)kind);
            }
        }
    }

    public void AddKillEnemy()
    {
        killNum++;
        RunDlg.instance.StartCombo();
        SoundManager.instance.Play(SoundId.Enemy_dead);
        killEnemyNum++;
        killContinuity++;
        PlayerControl player = PlayerControl.instance;
        if (!player.moveBoolIng) player.ShowKills();
        StopOnceAllAreDown();
    }

    void StopOnceAllAreDown()
    {
        if (killEnemyNum < allKillEnemyNum) return;
        PlayerControl player = PlayerControl.instance;
        DatasInfo.instance.skillChoose = false;
        RunDlg.instance.runCountDown.goTimeBool = false;
        player.gameOver = true;
        if (!player.dieBool) DovoriDozezoriEnter.Instance.Celebrate();
        // Otherwise he finds out as he arrives.
        if (!player.moveBoolIng) player.TestGameOver();
    }

    /// <summary>A point of the board that is not near, by chance.</summary>
    public Vector3 JumpPointV(Vector3 position)
    {
        if (jumpPoint == null) return jumpPointV;
        Transform points = jumpPoint.transform;
        int count = Math.Max(1, points.childCount - endPointList.Count);
        for (int i = 0; i < Draws; i++)
            if (Take(Chance.Range(0, count)) > LeastJump) return jumpPointV;
        Take(Enumerable.Range(0, count).MaxBy(p => Vector3.Distance(points.GetChild(p).position, position)));
        return jumpPointV;

        float Take(int index)
        {
            randomNum = index;
            jumpPointV = points.GetChild(index).position;
            return des = Vector3.Distance(jumpPointV, position);
        }
    }

    public void ChangeGameType() => gameType = (int)GameType.steps;
}
