/*
 * Runs the skin room's pages, their dots and the large preview of the worn skins. OnPreOpen finds
 * the parts, goes back to the wheels' page, fills it and shows the models. While the window
 * listens, a UseSkinChange message refreshes the list and the models, and the end of a drag picks
 * the nearest page and slides to it. The pages in panelDic and the dots in pointDic share the same
 * keys, and curTypePage says which of them is seen.
 */
namespace StackLadderEnter;

/// <summary>The skin room: wheels and the riders that come with them.</summary>
public class SkinWindow : BaseWindowWrapper<SkinWindow>
{
    public Transform wheelModel, playerModel;
    public ScrollProxy scroll;
    public Rectangle panel;
    public GameObject skinPanel;

    /// <summary>The page that is seen.</summary>
    public SkinType curTypePage = SkinType.Item;
    public Dictionary<SkinType, SkinPanel> panelDic = new();

    /// <summary>A page's width.</summary>
    public float offsetX = 578;
    public Tween tweener;
    public Vector2 firstInputPos;
    public GameObject imgPoint;
    public Dictionary<SkinType, Image> pointDic = new();
    public string curColor = "FFDB47FF", lockColor = "00000086";

    protected override void InitCtrl()
    {
        // It is prepared for its first opening before it wakes.
        if (panel != null) return;
        (wheelModel, playerModel) = (transform.Find("Root/skin/model/wheelModel"), transform.Find("Root/skin/model/playerModel"));
        scroll = Util.AddMissingComponent<ScrollProxy>(transform.Find("Root/panel"));
        panel = (Rectangle)transform.Find("Root/panel/layout");
        skinPanel = transform.Find("Root/panel/layout/skinBg").gameObject;
        imgPoint = transform.Find("Root/Points/Image").gameObject;
        // The dot in the prefab is only a template, so it is hidden and AddPoint has to switch
        // each copy on.
        imgPoint.SetActive(false);
        // The order of the children decides the type: child 0 becomes SkinType 1, Item, and child
        // 1 becomes SkinType 2, Player.
        for (int i = 0; i < panel.childCount; i++) AddPanel((SkinType)(i + 1), panel.GetChild(i).gameObject);
    }

    void AddPanel(SkinType type, GameObject page)
    {
        panelDic[type] = new SkinPanel(type, page);
        AddPoint(type);
    }

    public void AddPoint(SkinType type)
    {
        GameObject dot = Copy(imgPoint, imgPoint.transform.parent);
        dot.SetActive(true);
        pointDic[type] = dot.GetComponent<Image>();
    }

    protected override void OnPreOpen()
    {
        // Must come first, since the lines below need panel and panelDic. It returns at once when
        // panel is already set.
        InitCtrl();
        curTypePage = SkinType.Item;
        panel.anchoredPosition = Vector2.zero;
        RefreshList(true);
        ChangeModel();
    }

    public void RefreshList(bool open)
    {
        // Without an Item page, as after Clear has emptied panelDic, one is made from a copy of
        // skinPanel, and AddPanel gives it a dot as well.
        if (!panelDic.ContainsKey(SkinType.Item)) AddPanel(SkinType.Item, Copy(skinPanel, skinPanel.transform.parent));
        panelDic[SkinType.Item].SetData(SkinMgr.Instance.GetSkinGroup(BattleCtrl.Instance.curGameType, SkinType.Item), open);
    }

    protected override void OnClose()
    {
        base.OnClose();
        // Takes back the window that MainPanel handed to TopWindow when it opened this one.
        TopWindow.Instance.RefreshBtn(true, false, null);
    }

    public override void Clear()
    {
        base.Clear();
        panelDic.Clear();
        pointDic.Clear();
    }

    protected override void InitMsg()
    {
        Send.RegisterMsg(SendType.UseSkinChange, UseSkinChange);
        (scroll.beginDragAction, scroll.endDragAction) = (ScrollStartDrag, ScrollEndDrag);
    }

    protected override void ClearMsg()
    {
        Send.UnregisterMsg(SendType.UseSkinChange, UseSkinChange);
        // The scroll may be unset or destroyed by the time the messages are cleared, hence the
        // check.
        if (scroll != null) (scroll.beginDragAction, scroll.endDragAction) = (null, null);
    }

    public void UseSkinChange(object[] _)
    {
        RefreshList(false);
        ChangeModel();
    }

    public override void Update()
    {
        foreach (SkinPanel page in panelDic.Values) page.Update();
    }

    /// <summary>
    /// Stops a slide that still runs, so that it does not move the panel against the finger. Before
    /// the first slide there is no tween to stop.
    /// </summary>
    public void ScrollStartDrag(Vector2 _) => tweener?.Stop();

    public void ScrollEndDrag(Vector2 _)
    {
        // Scrolling stays off while the panel slides, so that only the tween moves it; OnEnd turns
        // it on again.
        scroll.scrollRect.enabled = false;
        CheckType(panel.anchoredPosition);
        ChangeModel();
        // CheckType has to run before this, since the target follows from curTypePage: Item rests
        // at x = 0, Player at -578.
        float x = -offsetX * ((int)curTypePage - 1);
        tweener = Tweens.To(() => panel.anchoredPosition.x, v => panel.anchoredPosition = panel.anchoredPosition with { x = v }, x, 0.25f).TiedTo(gameObject)
            .OnEnd(() => scroll.scrollRect.enabled = true);
    }

    /// <summary>The page nearest to the middle.</summary>
    public void CheckType(Vector2 position)
    {
        // A page farther away than one page's width does not count; if none is near enough, Item
        // stays chosen.
        float best = offsetX;
        curTypePage = SkinType.Item;
        foreach ((SkinType type, SkinPanel page) in panelDic)
        {
            Vector3 at = page.go.transform.localPosition;
            // The page's x is halved before it is compared with the reversed panel position. With
            // the panel at (-578, 0), a page at local (1156, 0) counts as (578, 0) and has
            // distance 0.
            float far = Vector2.Distance(new Vector2(at.x / 2, at.y), -position);
            // With equal distances the page that comes later in panelDic wins.
            if (far <= best) (best, curTypePage) = (far, type);
        }
    }

    /// <summary>Shows what is worn, but not before the lights have stopped.</summary>
    public void ChangeModel()
    {
        // Leaving here holds back the dots' colours too, so it takes another call once no page is
        // inRandom.
        if (panelDic.Values.Any(page => page.inRandom)) return;
        GameType type = BattleCtrl.Instance.curGameType;
        int wheels = SkinMgr.Instance.GetCurUseSkin(type, SkinType.Item);
        playerModel.gameObject.SetActive(wheels != StackRollerPlayer.LonelyWheels);
        Only(wheelModel, wheels);
        Only(playerModel, SkinMgr.Instance.GetCurUseSkin(type, SkinType.Player));
        foreach ((SkinType page, Image dot) in pointDic) dot.color = ToolMgr.Instance.HtmlToColor(page == curTypePage ? curColor : lockColor);
    }

    static void Only(Transform model, int id)
    {
        // The children of "skin" are named after skin ids: id 3 shows the child "3" and hides the
        // others. An id without a child hides them all.
        foreach (Transform skin in model.Find("skin")) skin.gameObject.SetActive(skin.name == id.ToString());
    }
}
