namespace MischievousDog;

/// <summary>The list of levels.</summary>
public class LevelController : MonoSingleton<LevelController>
{
    /// <summary>Set by the template. (One name is misspelt, and fixed.)</summary>
    public int CurrentLevelNum, TotleLevelNum, EditorLevelNum;

    /// <summary>In the order of play.</summary>
    public GameObject[] levelPrefabs = [];

    public override void Awake() => _instance = this;

    internal bool Has(int level) => level >= 1 && level <= levelPrefabs.Length;

    /// <param name="levelNum">From 1.</param>
    public GameObject JumpTargetLevelUnUseRes(int levelNum)
    {
        // Below its parent from the start: what wakes in it looks for its neighbours.
        GameObject made = Copy(levelPrefabs[levelNum - 1], transform, keepWorldPose: true);
        made.transform.position = Vector3.zero;
        return made;
    }
}
