namespace RunAndShootEnter;

/// <summary>One of five places that show the present group of levels; the fifth is a rush for coins.</summary>
public class LevelItemShow : Component
{
    const int Group = 5;

    /// <summary>Its place, from 1.</summary>
    public int levelIndex = 1;
    public Label levelText;
    public GameObject indicatorGo;
    public Color selectColor;

    /// <summary>In place of the number. (The name is fixed.)</summary>
    public GameObject bounsLevelIcon;
    int showLevel = 1;

    public override void OnEnable()
    {
        int passed = GameMgr.Instance.CurLevel - 1;
        showLevel = levelIndex + passed - passed % Group;
        levelText.text = showLevel.ToString();
        bounsLevelIcon.SetActive(showLevel % Group == 0);
        levelText.gameObject.SetActive(showLevel % Group != 0);
        bool isCurrent = levelIndex == passed % Group + 1;
        indicatorGo.SetActive(isCurrent);
        levelText.color = isCurrent ? selectColor : Color.white;
    }
}
