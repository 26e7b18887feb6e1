/*
 * Builds pages, entries and buttons from UIPool at each showing and gives them back when disabled.
 * The ScrollRectHelper strips report page changes to ChangeSize, which sets a strip's target and
 * resizes the buttons.
 */
namespace RuduvOdururoEnter;

/// <summary>All levels, sixteen on a page, with a strip of buttons for the pages. Nothing opens it.</summary>
public class HistoryDlg : BaseDlg
{
    public const int PageItems = 16;

    /// <summary>Templates of <see cref="UIPool"/>.</summary>
    const int Page = 0, Item = 1, PageButton = 2;

    public static HistoryDlg instance;

    /// <summary>Parents of the pages, and of their buttons.</summary>
    public Transform content, buttomContentl;
    public int itemNum = 50;
    public int pageNum;
    public List<GameObject> pageLit = new();
    public int pageIndex, index;
    public List<ButtonItem> buttomLit = new();

    /// <summary>Of the buttons, then of the pages.</summary>
    public List<ScrollRectHelper> scrollRectHelperList = new();
    public int nowPageId;

    public override void Awake() => instance = this;

    public override void OnShow(object param)
    {
        Build();
        base.OnShow(param);
    }

    /// <summary>
    /// Starts with new lists because OnDisable has returned the earlier objects to the pool; old
    /// references must not be used again.
    /// </summary>
    void Build()
    {
        (pageIndex, index) = (0, 0);
        (pageLit, buttomLit) = (new(), new());
        // Rounds up, so that a part-filled page counts: 50 levels give 65 / 16 = 4 pages, the last
        // with two entries.
        pageNum = (itemNum + PageItems - 1) / PageItems;
        UIPool pool = UIPool.instance;
        for (int page = 0; page < pageNum; page++)
        {
            pageLit.Add(Take(Page, content));
            var button = Take(PageButton, buttomContentl).GetComponent<ButtonItem>();
            button.Inif(page, page == pageNum - 1);
            buttomLit.Add(button);
        }
        for (int i = 1; i <= itemNum; i++)
        {
            index++;
            // Levels 17, 33 and 49 begin a new page. Math.Min keeps the page number within
            // pageLit.
            if (i > 1 && (i - 1) % PageItems == 0) (pageIndex, index) = (Math.Min(pageIndex + 1, pageNum - 1), 0);
            Take(Item, pageLit[pageIndex].transform).GetComponent<HistoryItem>().Info(i);
        }

        GameObject Take(int template, Transform parent)
        {
            GameObject made = pool.CreateItem(template, parent);
            // The pool ends what it lists.
            pool.uiItemList.Add(made.GetComponent<UIItem>());
            return made;
        }
    }

    public void ChangeSize(int scrollType, int nowPageId)
    {
        this.nowPageId = nowPageId;
        // ShowNow2 only sets a target and does not call back, so the strips cannot drive each
        // other in a loop.
        scrollRectHelperList[scrollType == (int)ScrollType.buttom ? 0 : 1].ShowNow2(nowPageId);
        // The shown page's button grows to full size, the others shrink to three quarters.
        for (int i = 0; i < buttomLit.Count; i++) buttomLit[i].bg.transform.TweenScale(i == nowPageId ? 1 : 0.75f, 0.2f);
    }

    public override void OnDisable() => UIPool.instance.RestoreAll();

    public void ClickClose()
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        UIManager.Instance.HideDlg<HistoryDlg>(false);
    }
}
