namespace DrawPunchEnter;

/// <summary>All opponents: it makes them, moves them, finds out whom a blow has hit, and ends the fight slowly after the last one.</summary>
public partial class EnemyMgr : Singleton<EnemyMgr>
{
    public const int DEFAULT_ENEMY_BLOOD = 50, WEAPON_COUNT = 5;

    /// <summary>Weapons that broke off lie below it.</summary>
    public Transform WeaponRoot;

    Transform spawnRoot;
    readonly List<Transform> SpawnPointList = new();
    readonly List<EnemyItemView> enemyItemViewList = new();
    int CreateCount = 6, DeathCount;

    /// <summary>In the order in which they were made. Free ones are used again.</summary>
    public List<EnemyItemView> EnemyItemViewList => enemyItemViewList;

    IEnumerable<EnemyItemView> inPlay => enemyItemViewList.Where(e => e.State != RoleState.None);
    IEnumerable<EnemyItemView> alive => enemyItemViewList.Where(e => e.isAlive);

    public void Init()
    {
        enemyItemViewList.Clear();
        SpawnPointList.Clear();
        WeaponRoot = new GameObject("WeaponRoot").transform;
        WeaponRoot.SetParent(ObjectPool.Instance.PoolTrans, false);
        spawnRoot = ObjectPool.Instance.Get("Env", "SpawnRoot", true).transform;
        GetSpawnPoint();
        InitEnmey();
        InitMsg();
    }

    void InitMsg() => Listen(true);

    public void Clear() => ClearMsg();

    void ClearMsg()
    {
        StopFinish();
        clearing?.Stop();
        CreateCount = DeathCount = 0;
        SpawnPointList.Clear();
        enemyItemViewList.Clear();
        Listen(false);
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.PlayerATK, OnPlayerATK), (SendType.PlayerTrapATK, OnPlayerTrapATK), (SendType.EnemyDeath, OnEnemyDeath), (SendType.RestartGame, OnRestartGame),
        (SendType.LevelCreateComplete, OnLevelCreateComplete), (SendType.CreatePlayerComplete, OnCreatePlayerComplete));

    void GetSpawnPoint()
    {
        SpawnPointList.Clear();
        foreach (Transform point in spawnRoot) SpawnPointList.Add(point);
    }

    /// <summary>(The name is fixed.)</summary>
    void InitEnmey()
    {
        CreateCount = LevelMgr.Instance.EnemyPointList.Count;
        foreach (EnemyCreate point in LevelMgr.Instance.EnemyPointList) CreateView(point.GetEnemyType(), point.transform, point.IsCanMove);
        // Only now, or the first would not know the last.
        foreach (EnemyItemView enemy in alive) enemy.SpareOthers();
    }

    void CreateView(EnemyWeaponType type, Transform spawnTR, bool isCanMove)
    {
        if (SpawnPointList.Count == 0) return;
        EnemyItemView view = enemyItemViewList.Find(e => e.weaponType == type && e.State == RoleState.None);
        if (view is null)
        {
            view = type switch
            {
                EnemyWeaponType.Shield => new EnemyShieldItemView(), EnemyWeaponType.Cannon => new EnemyCannonItemView(), EnemyWeaponType.DoubleAxe => new EnemyBossItemView(),
                EnemyWeaponType.BaseBall or EnemyWeaponType.Plunger or EnemyWeaponType.Gun or EnemyWeaponType.CrossBow => new EnemyItemView(), _ => null,
            };
            if (view is null)
            {
                // Otherwise the fight would wait for his end for ever.
                CreateCount--;
                Log.Error(spawnTR.name + ": an opponent needs a weapon, from BaseBall to DoubleAxe");
                return;
            }
            enemyItemViewList.Add(view);
        }
        string template = type switch { EnemyWeaponType.Cannon => "EnemyCannon", EnemyWeaponType.DoubleAxe => "EnemyBoss", _ => "Enemy" };
        view.Init(ObjectPool.Instance.Get("Role", template, true));
        view.SetData(spawnTR);
        view.SetMove(isCanMove);
        view.SetBlood(DEFAULT_ENEMY_BLOOD);
        view.SetWeapon(type);
        SpawnPointList.Remove(spawnTR);
    }

    public void StartBattle()
    {
        foreach (EnemyItemView enemy in GetActiveEnemy()) enemy.StartBattle();
        SetTarget();
    }

    void SetTarget()
    {
        if (PlayerMgr.Instance.ItemView is not { } boxer) return;
        foreach (EnemyItemView enemy in GetActiveEnemy()) enemy.SetTarget(boxer.BodyTR);
    }

    public List<EnemyItemView> GetActiveEnemy() => [.. inPlay];

    /// <summary>The body of the nearest one that is up and about.</summary>
    public Transform GetNearEnemy(Transform tr) =>
        tr == null ? null : enemyItemViewList.Where(e => e.isUp).MinBy(e => Vector3.Distance(e.BodyTR.position, tr.position))?.BodyTR;

    /// <summary>Hurts whose body it is; null when it is nobody's who lives.</summary>
    public EnemyItemView GetEnemyItemView(GameObject itemGO, int damage)
    {
        EnemyItemView hit = alive.FirstOrDefault(e => e.IsContains(itemGO));
        hit?.BeAtk(damage);
        return hit;
    }

    public void Update()
    {
        foreach (EnemyItemView enemy in GetActiveEnemy()) enemy.Update();
        UpdateFinish();
        UpdateNearEnemy();
    }

    /// <summary>Told even when nobody is left, or an arrow would go on pointing at the last one.</summary>
    void UpdateNearEnemy() => Send.SendMsg(SendType.TryShowNearEnemy, enemyItemViewList.Where(e => e.isUp).Select(e => e.BodyTR.position).ToList());

    public void FixedUpdate()
    {
        bool isLost = PlayerMgr.Instance.ItemView is { State: RoleState.Die };
        foreach (EnemyItemView enemy in GetActiveEnemy())
            if (isLost && enemy.isUp) enemy.Rejoice();
            else enemy.FixedUpdate();
    }

    /// <summary>Weapons and bullets of opponents pass through all of them.</summary>
    public void IgnoreAlive(Collider collider)
    {
        foreach (EnemyItemView enemy in alive)
            foreach (Collider part in enemy.colliderList)
                if (part != null && part != collider) Physics.Ignore(collider, part);
    }

    void OnPlayerATK(object[] args) => GetEnemyItemView((GameObject)args[0], (int)args[1]);

    void OnPlayerTrapATK(object[] args) => alive.FirstOrDefault(e => e.IsContains((GameObject)args[0]))?.BeTrapAtk((Vector3)args[1], (int)args[2], (float)args[3]);

    void OnLevelCreateComplete(object[] _)
    {
        GetSpawnPoint();
        InitEnmey();
    }

    void OnCreatePlayerComplete(object[] _) => SetTarget();
}
