namespace vusk.ReviZovivid;

/// <summary>Shows a building at one of its levels.</summary>
public class BuildLevelCtrl : Component
{
    public int currentLevel = 3;
    public List<GameObject> m_Levels = new();

    /// <param name="buildLevel">Counted from 1; 0 shows nothing.</param>
    public void SetBuildLevel(int buildLevel)
    {
        currentLevel = buildLevel;
        for (int i = 0; i < m_Levels.Count; i++) m_Levels[i].SetActive(i + 1 == buildLevel);
    }
}
