namespace RunAndShootEnter;

/// <summary>Builds the road.</summary>
public class SceneGen : Component
{
    public static SceneGen Instance;

    /// <summary>Places of the lanes, from left to right.</summary>
    public static List<Vector3> listLane = new();
    public static float LaneWidth = 4;

    public float Gravity = 45;
    public List<Transform> listLaneTransform;
    public float roadLength = 1;
    public Dictionary<PropType, GameObject> dicProp = new();
    public Dictionary<MonsterType, GameObject> dicMonster = new();
    public Dictionary<ObstacleType, GameObject> dicObstacle = new();
    public RoadType _roadType = RoadType.Guide;
    public Transform dynamicRoot;
    public Transform[] roadRevivePos;
    public List<GameObject> bossPrefabs, bossMapPrefabs;
    public GameObject fireBallPrefab, shockWavePrefab, brokenEffectPrefab, goldPrefab, monsterBeAttackEffect;

    public RoadType roadType => _roadType;

    public override void Awake() => Instance = this;

    public void CheckLane() => listLane = listLaneTransform.ConvertAll(lane => lane.position);
    public void GenerateEndLessRoadClip(int stageId) { }
    public void CleanUpDynamicRoot() { }
}
