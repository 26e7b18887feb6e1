/*
 * Gathers the game's tables and lists in one component, so that managers can fetch them from a
 * single place. PlayerDataMgr and SkinMgr copy the references they need when they load, and reach
 * this component through Launch; others can use Instance, which is set when the component wakes.
 */
namespace RunAndShootEnter;

/// <summary>Holds all tables and lists of the game.</summary>
public class ScriptableObjectAssetsCtr : Component
{
    public static ScriptableObjectAssetsCtr Instance;

    public CoinIncomeGrowthConfig coinInComeGrowthConfig;
    public DamageGrowthConfig damageGrowthConfig;
    public ShootSpeedGrowthConfig shootSpeedGrowthConfig;
    public RoadClipListConfig roadListConfig;
    public StageConfig stageConfig;
    public GunConfig gunConfig;
    public PlayerModeConfig playerModeConfig;
    public TrailConfig trailConfig;
    public SkinConfig _skinConfig;
    public PlayerModeListConfig _playerModeListConfig;
    public GunListConfig _gunListConfig;
    public TrailListConfig _trailListConfig;
    public BossAIConfig _bossAIConfig;
    public EnemyConfig _enemyConfig;
    public EnemyListConfig _enemyListConfig;
    public TrailIconListConfig _trailIconListConfig;
    public GunIconListConfig _gunIconListConfig;
    public SignInConfig _signInConfig;
    public TaskConfig _taskConfig;
    public TipsConfig _tipsConfig;
    public HealthValueConfig healthValueConfig;
    public MonsterConfig monsterConfig;

    /// <summary>
    /// The copy that woke last is the one that Instance gives; before the first has woken it is
    /// null.
    /// </summary>
    public override void Awake() => Instance = this;
}
