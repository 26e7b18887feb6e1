namespace FlexyRing;

/// <summary>Holds the templates of all levels, and the open one as its only child.</summary>
public class LevelController : BaseManager<LevelController>
{
    public int CurrentLevelNum, TotleLevelNum, EditorLevelNum;
    public GameObject[] levelPrefabs = [];

    /// <param name="levelNum">From 1.</param>
    public bool Has(int levelNum) => levelNum >= 1 && levelNum <= levelPrefabs.Length;

    public GameObject JumpTargetLevelUnUseRes(int levelNum)
    {
        GameObject level = Copy(levelPrefabs[levelNum - 1], transform);
        level.transform.position = Vector3.zero;
        MainPanel.Instance.levelTitle.text = FlexyRingEnter.Instance.levelWord + levelNum;
        return level;
    }
}
