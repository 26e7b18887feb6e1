/*
 * Fills a row of icons with the page of levels that holds the present one; InitCtrl has to collect
 * the icons before RefreshList can number them.
 */
namespace StackLadderEnter;

/// <summary>A page of the way through the levels.</summary>
public class LevelPanel : Component
{
    public List<LevelIconProxy> levelList = new();

    /// <summary>Levels on a page.</summary>
    public int limitLv = 5;

    public void InitCtrl()
    {
        levelList.Clear();
        foreach (Transform icon in transform.Find("levelIcons")) levelList.Add(new LevelIconProxy(icon.gameObject));
    }

    public void OnPreOpen() => RefreshList();
    public void OnOpen() { }
    public void InitMsg() { }
    public void ClearMsg() { }

    public void RefreshList()
    {
        // With 5 levels a page, level 7 gives 7 - 6 % 5 = 6 as the first, and level 5 gives 1.
        // Math.Max keeps a limit of 0 from dividing by zero.
        int level = GradeMgr.Instance.GetLv(BattleCtrl.Instance.curGameType), first = level - (level - 1) % Math.Max(1, limitLv);
        for (int i = 0; i < levelList.Count; i++) levelList[i].Refresh(first + i, level);
    }
}
