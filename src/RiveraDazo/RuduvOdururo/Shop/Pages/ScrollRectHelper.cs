/*
 * Opens at the page of the player's current level and tells HistoryDlg about it, as it does after
 * each drag. HistoryDlg answers through ShowNow2, which sets the place to scroll to.
 */
namespace RuduvOdururoEnter;

/// <summary>The pages of the level history, or the buttons below them.</summary>
public class ScrollRectHelper : RiveraDazo.Kits.PagedScroll
{
    public ScrollType scrollType;
    public List<GameObject> PageList = new();
    public HistoryDlg historyDlg;
    public float temp, offset;
    public int index, _levelId, firstIn;

    public ScrollRectHelper() => sensitivity = 0.8f;

    public override void Awake()
    {
        base.Awake();
        ListPageValueInit();
        // Needs the page values from the line above: with four pages, 0.8 becomes 0.2.
        sensitivity /= listPageValue.Count;
    }

    public override void OnEnable() => ShowNow();

    /// <summary>Opens the page of the present level.</summary>
    public void ShowNow()
    {
        _levelId = AppData.Instance.CurrentPoint;
        // Counts pages from 0: level 16 gives 31 / 16 - 1 = 0, level 17 gives 32 / 16 - 1 = 1.
        firstIn = (_levelId + HistoryDlg.PageItems - 1) / HistoryDlg.PageItems - 1;
        ShowNow2(firstIn);
        historyDlg.ChangeSize((int)scrollType, firstIn);
    }

    public void ShowNow2(int page)
    {
        nowindex = page;
        // A page out of range still becomes nowindex, but the target stays where it was.
        if (page >= 0 && page < listPageValue.Count) m_targetPos = listPageValue[page];
    }

    protected override void Dragged()
    {
        historyDlg.ChangeSize((int)scrollType, nowindex);
        RefreshPage();
    }

    public void RefreshPage()
    {
        for (int i = 0; i < PageList.Count; i++) PageList[i].SetActive(i == nowindex);
    }
}
