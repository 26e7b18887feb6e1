namespace BuildingBlocks;

/// <summary>Builds the level, and brings the hints.</summary>
// The hint panel asks for its picture when it starts.
[ClassOrder(-1)]
public class LevelController : SingletonMono<LevelController>
{
    public int CurrentLevelNum;
    public GameObject[] levelPrefabs = [];
    public GameObject tipManager;

    public override void Start() => Copy(tipManager).transform.SetParent(transform.parent);

    public GameObject InstantiateTargetLevel(int levelNum)
    {
        GameObject level = Copy(levelPrefabs[levelNum - 1]);
        level.transform.SetParent(transform);
        level.transform.position = Vector3.zero;
        return level;
    }
}
