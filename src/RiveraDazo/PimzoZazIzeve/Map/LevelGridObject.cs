/*
 * Shows a level's number and earned stars and hands a press to the grid; num must be set before
 * Start, as BuildPage does right after copying.
 */
namespace ZAZIzeves.Scripts;

/// <summary>One level on a page.</summary>
public class LevelGridObject : Component
{
    public int num;
    public GameObject lockObj;
    public Label[] labels = [];
    public GameObject[] stars = [];
    public LevelGridManager levelGridManager;

    public override void Start()
    {
        foreach (Label label in labels) label.text = num.ToString();
        int earned = GameManager.Instance._mapProgressManager.LoadLevelStarsCount(num);
        for (int i = 0; i < stars.Length; i++) stars[i].SetActive(i < earned);
    }

    public void OpenLevel() => levelGridManager.OpenLevel(num);
}
