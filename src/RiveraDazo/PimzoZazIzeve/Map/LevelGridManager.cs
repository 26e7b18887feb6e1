/*
 * Shows the levels as pages of cells. Start reads the level count and the last open level once,
 * then BuildPage fills the page; Next and Prev change screen and build it anew. A press on a cell
 * comes back through OpenLevel and goes out as Levels.LevelSelected.
 */
using ZAZIzeves.MapScripts;
using ZAZIzeves.Scripts.Assets;

namespace ZAZIzeves.Scripts;

/// <summary>All levels on pages.</summary>
public class LevelGridManager : Component
{
    /// <summary>Back, and on.</summary>
    public GameObject[] arrows = [];
    public LevelGridObject levelGridPrefab;

    /// <summary>The page.</summary>
    public int screen;

    /// <summary>How many levels there are.</summary>
    public int num;
    public int lastLevel, levelsOnScreen;

    public override void Start()
    {
        num = ResourceAssets.Instance.levels.Count;
        lastLevel = GameManager.Instance._mapProgressManager.GetLastLevel();
        BuildPage();
    }

    public override void Update() => arrows[0].SetActive(screen != 0);

    void BuildPage()
    {
        // Backwards, so that removing a child doesn't shift those still to come.
        for (int i = transform.childCount - 1; i >= 0; i--) DestroyNow(transform.GetChild(i).gameObject);
        // With 20 to a page, page 1 runs from 21 to 40, or to num if that is less.
        for (int i = levelsOnScreen * screen + 1; i <= Math.Min(levelsOnScreen * (screen + 1), num); i++)
        {
            LevelGridObject level = Copy(levelGridPrefab, transform);
            (level.num, level.levelGridManager) = (i, this);
            level.lockObj.SetActive(i > lastLevel);
        }
    }

    public void Next() => Turn(1);
    public void Prev() => Turn(-1);

    void Turn(int pages)
    {
        // From num - 1, so that a full last page adds no empty one: 40 levels at 20 give pages 0
        // and 1. levelsOnScreen must not be 0.
        screen = Math.Clamp(screen + pages, 0, Math.Max(0, num - 1) / levelsOnScreen);
        BuildPage();
    }

    public void OpenLevel(int number) => Levels.Select(this, number);
}
