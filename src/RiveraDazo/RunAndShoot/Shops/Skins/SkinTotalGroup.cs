/*
 * Builds the shop's pages once, in Start, and afterwards only switches them on and off by kind.
 * ChangeSkinType is the way in for tabs and for reopening: it sets curSkinType, shows that kind's
 * pages, scrolls to the worn thing's page and tells the cells to redraw. OnPageChange, called from
 * there or through OnSkinPageChangeAction, ties the unlock button to the page in view. Both rely
 * on dicGroup, which CreateAllSKinGroup fills.
 */
namespace RunAndShootEnter;

/// <summary>Pages of bodies and of trails: one for each way to come by them.</summary>
public class SkinTotalGroup : PageGroup
{
    public UnlockBtn unLockBtn;
    public SkinBaseItem.SkinType curSkinType = SkinBaseItem.SkinType.PlayBody;
    Dictionary<SkinBaseItem.SkinType, List<GameObject>> dicGroup;

    static SkinMgr skins => SkinMgr.Instance;

    public override void Start() => CreateAllSKinGroup();

    public override void OnEnable()
    {
        ActionMgr.Instance.OnSkinPageChangeAction += OnPageChange;
        // On the first opening Start has not yet built the pages, and it makes this call itself
        // when they are ready.
        if (dicGroup is not null) ChangeSkinType(SkinBaseItem.SkinType.PlayBody);
        ActionMgr.Instance.OnChangeSkinRefreshAction?.Invoke();
    }

    public override void OnDisable() => ActionMgr.Instance.OnSkinPageChangeAction -= OnPageChange;

    public void CreateAllSKinGroup()
    {
        dicGroup = new();
        CreateItemWithGetType(SkinBaseItem.SkinType.PlayBody);
        CreateItemWithGetType(SkinBaseItem.SkinType.Trailing);
        ResetSelect();
        ChangeSkinType(SkinBaseItem.SkinType.PlayBody);
    }

    public void CreateItemWithGetType(SkinBaseItem.SkinType kind)
    {
        dicGroup[kind] = new();
        // ByWay asks WayOf about each item and yields one list of numbers for each way; each list
        // becomes a page.
        foreach ((SkinBaseItem.GetSkinType way, List<int> items) in ByWay(skins.GetModeCount(kind), item => WayOf(kind, item)))
        {
            GameObject page = InstantiateItemGo(itemGroupGo);
            page.GetComponent<SkinItemGroup>().CreateItem(way, kind, items);
            dicGroup[kind].Add(page);
        }
    }

    static SkinBaseItem.GetSkinType WayOf(SkinBaseItem.SkinType kind, int index) => kind switch
    {
        SkinBaseItem.SkinType.PlayBody => skins.GetPlayModeInfo(index).getSkinType,
        SkinBaseItem.SkinType.Gun => skins.GetGunInfo(index).getSkinType,
        _ => skins.GetTrailingInfo(index).getSkinType,
    };

    /// <summary>A dot for each page of bodies.</summary>
    public void ResetSelect()
    {
        selectImages.Clear();
        int pages = dicGroup[SkinBaseItem.SkinType.PlayBody].Count;
        for (int i = 0; i < pages; i++) CreateSelectGroup();
        // Bodies and trails share one scroller, and its dots and length are set by the bodies
        // alone.
        scrollGroup.ResetPos(pages);
    }

    public void ChangeSkinType(SkinBaseItem.SkinType kind)
    {
        // Set first, because Refresh and OnPageChange both read it.
        curSkinType = kind;
        Refresh();
        int page = GetCurPageId(kind);
        scrollGroup.PageTo(page);
        OnPageChange(page);
        UIShowModeSys.Instance.ChangePlayAnimation(kind);
        ActionMgr news = ActionMgr.Instance;
        news.OnChangeSkinRefreshAction?.Invoke();
        // The handler is taken out before it runs, so it runs once, and one that it sets anew for
        // the next time is not wiped.
        Action guide = news.OnSkinDlgGuideFinishAction;
        news.OnSkinDlgGuideFinishAction = null;
        guide?.Invoke();
    }

    public void Refresh()
    {
        // Switching a page off runs OnDisable of its SkinItemGroup, which hands over a prize still
        // pending from the lottery.
        foreach ((SkinBaseItem.SkinType kind, List<GameObject> pages) in dicGroup)
            foreach (GameObject page in pages) page.SetActive(kind == curSkinType);
    }

    public void OnPageChange(int page)
    {
        // With two pages of trails, page 2 gives Min(2, 1) = 1, so the button keeps to the last
        // one; ShowPage still gets 2.
        List<GameObject> pages = dicGroup[curSkinType];
        // There may be fewer pages of trails than of bodies.
        unLockBtn.SetSkinType(pages[Math.Min(page, pages.Count - 1)].GetComponent<SkinItemGroup>());
        ShowPage(page);
    }

    /// <summary>That of what he wears.</summary>
    public int GetCurPageId(SkinBaseItem.SkinType kind) => kind switch
    {
        SkinBaseItem.SkinType.PlayBody => ReturnId(WayOf(kind, skins.GetPlayerModeIndex)),
        SkinBaseItem.SkinType.Trailing => ReturnId(WayOf(kind, skins.GetTrailIndex)),
        _ => 0,
    };

    /// <summary>
    /// These numbers hold only while the pages are made in this order: gold or levels, then Box,
    /// then Boss. A change in the order of ByWay must be followed here.
    /// </summary>
    public int ReturnId(SkinBaseItem.GetSkinType route) => route switch { SkinBaseItem.GetSkinType.Boss => 2, SkinBaseItem.GetSkinType.Box => 1, _ => 0 };

    public void CaculateHeight()
    {
        // Pages of the present kind are stacked: two of 410 make 820, and the whole is moved down
        // by half, to -410.
        float height = dicGroup[curSkinType].Sum(page => ((Rectangle)page.transform).sizeDelta.y);
        var all = (Rectangle)transform;
        all.sizeDelta = new Vector2(all.sizeDelta.x, height);
        all.localPosition = new Vector3(0, -height / 2, 0);
    }
}
