namespace RunAndShootEnter;

/// <summary>Builds the road of a stage, and knows the templates of what stands on it.</summary>
public partial class SceneGen : Component
{
    public static SceneGen Instance;

    /// <summary>Places of the lanes, from left to right.</summary>
    public static List<Vector3> listLane = new();
    public static float LaneWidth = 4;

    public float Gravity = 45;
    public Transform StartPosTransform;
    public List<Transform> listLaneTransform;

    /// <summary>All of the present road; the share that he has run is measured by it.</summary>
    public float roadLength = 1;

    public MonsterStruct[] spawnerStruct;
    public Dictionary<MonsterType, GameObject> dicMonster = new();
    public ObstacleStruct[] obstacleStructs;
    public Dictionary<ObstacleType, GameObject> dicObstacle = new();
    public PropStruct[] propStructs;
    public Dictionary<PropType, GameObject> dicProp = new();

    public RoadType _roadType = RoadType.Guide;

    /// <summary>What comes during a run lies below it.</summary>
    public Transform dynamicRoot;
    public Transform[] roadRevivePos;
    public List<GameObject> bossPrefabs, bossMapPrefabs;
    public GameObject fireBallPrefab, shockWavePrefab, brokenEffectPrefab, goldPrefab, monsterBeAttackEffect;

    /// <summary>The template of the road, and the present one.</summary>
    public GameObject endLessGo;
    GameObject curRoadGo;

    RoadClipListConfig roadListConfig;
    StageConfig stageConfig;

    public RoadType GetRoadType => _roadType;

    public override void Awake()
    {
        Instance = this;
        ScriptableObjectAssetsCtr tables = Launch.Instance.ScriptableObjectAssetsCtr;
        (roadListConfig, stageConfig) = (tables.roadListConfig, tables.stageConfig);
        CheckLane();
    }

    public override void Start() => InitData();

    public void CheckLane() => listLane = listLaneTransform.ConvertAll(lane => lane.position);

    public void InitData()
    {
        // The first of a kind counts.
        foreach (MonsterStruct one in spawnerStruct ?? []) dicMonster.TryAdd(one.type, one.prefab);
        foreach (ObstacleStruct one in obstacleStructs ?? []) dicObstacle.TryAdd(one.type, one.prefab);
        foreach (PropStruct one in propStructs ?? []) dicProp.TryAdd(one.type, one.prefab);
        GenerateEndLessRoadClip(GameMgr.Instance.ReturnInfoId());
    }

    /// <summary>A new road in place of the present one.</summary>
    public void GenerateEndLessRoadClip(int stageId)
    {
        _roadType = RoadType.EndLess;
        if (curRoadGo != null) Destroy(curRoadGo);
        StageInfo stage = stageConfig.GetInfo(stageId);
        if (stage is null)
        {
            Log.Error("no stage " + stageId + " in the table, so there is no road");
            return;
        }
        curRoadGo = Put(endLessGo, transform);
        _roadType = stage.roadType;
        var road = curRoadGo.GetComponent<EndLessRoadClip>();
        roadLength = road.LengthOf(stage);
        road.InitData(stage);
    }

    /// <summary>A copy at its parent's place.</summary>
    static GameObject Put(GameObject template, Transform parent)
    {
        GameObject copy = Copy(template, parent);
        (copy.transform.localPosition, copy.transform.localRotation, copy.transform.localScale) = (Vector3.zero, Rotation.identity, Vector3.one);
        copy.SetActive(true);
        return copy;
    }

    /// <summary>What stands on its own, such as a shot or a flash, goes with the run.</summary>
    public static GameObject Drop(GameObject template, Vector3 place, Rotation turn) => Copy(template, place, turn, Instance.dynamicRoot);

    public void CleanUpDynamicRoot()
    {
        foreach (Transform one in dynamicRoot) Destroy(one.gameObject);
    }

    public override void OnApplicationQuit() => GoldEarningMgr.Instance.SetLastTime();
}
