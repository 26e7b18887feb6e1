/*
 * Puts the shared machine and the prefab of one level under this object, both at the world's
 * origin.
 */
namespace BasketBallMachine;

/// <summary>Builds a level: the machine, and what is special to the level.</summary>
public class LevelController : SingletonMono<LevelController>
{
    public int CurrentLevelNum, TotleLevelNum, EditorLevelNum;
    public GameObject[] levelPrefabs = [];
    public int[] levelTargetScore = [];
    public GameObject basketballMachine;

    /// <summary>
    /// Ask this first: InstantiateTargetLevel doesn't check, and a level outside the range fails at
    /// the array.
    /// </summary>
    internal bool Has(int level) => level >= 1 && level <= levelPrefabs.Length;

    GameObject Make(GameObject template)
    {
        GameObject made = Copy(template);
        made.transform.SetParent(transform);
        made.transform.position = Vector3.zero;
        return made;
    }

    /// <summary>
    /// Only the level's own object is returned; the machine is left as a child.
    /// </summary>
    public GameObject InstantiateTargetLevel(int level)
    {
        Make(basketballMachine);
        return Make(levelPrefabs[level - 1]);
    }
}
