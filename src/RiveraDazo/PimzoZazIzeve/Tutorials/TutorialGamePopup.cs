/*
 * Runs one step of a tutorial. TutorialManager fills the window through SetText and Take before it
 * calls Show. ShowBeforeAnimation raises the chosen items above the darkness, and
 * AfterShowAnimation places the finger and begins to listen for touches. A fitting touch, or a
 * press on the highlighted button, leads to TutorialCompleted, which undoes the highlighting and
 * hides the window. NextTutorial then returns to the manager or lets play go on, after the hiding
 * or after a finished move.
 */
using ZAZIzeves.Scripts.Boosts;
using ZAZIzeves.Scripts.GUI;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Popups;

/// <summary>A window of a tutorial: brightens something on the board or the screen, points to it, and waits until it is touched.</summary>
public class TutorialGamePopup : Popup
{
    const string Layer = "Popups";

    public Label textGUI;
    public GameObject button;
    /// <summary>
    /// Worked out anew in PrepareTutorial from the selection, so a value set earlier does not last.
    /// </summary>
    public bool hideByTouchItem;
    public GameObject finger;

    /// <summary>Groups in here are meant.</summary>
    public Rectangle mask;

    /// <summary>What the hole has beyond its items.</summary>
    public Rect itemRect;

    public SelectionTypes selection;
    public int selectMatch;
    public Conditions condition;
    public BonusItemTypes selectBonusItemType = BonusItemTypes.None;
    public bool selectAllItems;
    public Vector2Int selectBlock;
    public int selectRowColumn;
    public ShowNextTutorial showNextWindowOn;
    /// <summary>
    /// A path such as "Top/Panel/Button"; empty when no interface object is highlighted.
    /// </summary>
    public string uiHighlightObject = "";
    /// <summary>
    /// Decides only whether the finger goes to the highlighted interface object.
    /// </summary>
    public bool moveFingerAnim;
    public Vector3 fingerOffset;

    /// <summary>(The name is fixed.)</summary>
    public GameObject hightLightedUIObject;

    /// <summary>It points, and waits to be touched; also after a break.</summary>
    bool isPrepared;

    static LevelManager manager => LevelManager.Instance;
    static Field board => Field.Instance;

    /// <summary>
    /// A zero selectBlock means that no single block was chosen.
    /// </summary>
    bool waitsForItem => hideByTouchItem || selectAllItems || selectBlock != Vector2Int.zero;

    /// <summary>Takes over what is selected, as far as its kind uses it.</summary>
    public void Take(TutorialSelection wanted)
    {
        selection = wanted.selectionTypes;
        // Fields of the other kinds keep their values, and PrepareTutorial reads those to decide
        // whether a touched item ends the step. DontSelectBlocks has no case and takes nothing
        // over.
        switch (selection)
        {
            case SelectionTypes.SelectMatch: (selectMatch, condition) = (wanted.selectMatch, wanted.condition); break;
            case SelectionTypes.SelectBonus: selectBonusItemType = wanted.selectBonusItemType; break;
            case SelectionTypes.SelectAllBlocks: selectAllItems = wanted.selectAllBlocks; break;
            case SelectionTypes.SelectBlock: selectBlock = wanted.selectBlock; break;
            case SelectionTypes.SelectRow or SelectionTypes.SelectColumn: selectRowColumn = wanted.selectRowColumn; break;
        }
    }

    public void SetText(string text, bool showButton)
    {
        textGUI.text = text;
        button.SetActive(showButton);
    }

    /// <summary>
    /// With selectMatch 5 and MoreOrEquals, groups of 5 and 7 pass and one of 4 does not.
    /// LessOrEquals falls to the last arm.
    /// </summary>
    public bool MatchCondition(Matches m)
    {
        int n = m.items.Length;
        return condition switch
        {
            Conditions.Equals => n == selectMatch,
            Conditions.MoreOrEquals => n >= selectMatch,
            Conditions.More => n > selectMatch,
            Conditions.Less => n < selectMatch,
            _ => n <= selectMatch,
        };
    }

    public override void OnEnable()
    {
        finger.SetActive(isPrepared);
        // Before the first preparation nothing is joined here, since PrepareTutorial does that
        // itself; joining in both places would call ItemTouched twice.
        if (isPrepared && waitsForItem) LevelManager.OnItemTouched += ItemTouched;
    }

    public override void OnDisable()
    {
        if (waitsForItem) LevelManager.OnItemTouched -= ItemTouched;
    }

    public override void Start()
    {
        if (uiHighlightObject == "") return;
        hightLightedUIObject = FindHighlighted();
        // An object without a button is only shown, and its press cannot end the step.
        if (!hightLightedUIObject.TryGetComponent(out Button pressed)) return;
        var boost = pressed.GetComponent<BoostButton>();
        if (boost.count == 0)
        {
            // Lent for this lesson, and not kept.
            boost.count = 3;
            boost.UpdateText();
        }
        // Pressing the highlighted button completes the step just as touching an item does.
        pressed.onClick.AddListener(TutorialCompleted);
    }

    GameObject FindHighlighted()
    {
        // Splits only at the first slash: "Top/Panel/Button" gives "Top", sought in the scene, and
        // "Panel/Button", sought below it.
        string[] parts = uiHighlightObject.Split('/', 2);
        GameObject top = GameObject.Find(parts[0]);
        return parts.Length == 1 ? top : top.transform.Find(parts[1]).gameObject;
    }

    public override void ShowBeforeAnimation()
    {
        switch (selection)
        {
            case SelectionTypes.SelectMatch:
                // The check keeps Meant from searching when no group has the wanted size.
                if (manager.matches.Exists(MatchCondition)) UnmaskItems(Meant(transform.position.x).items);
                break;
            case SelectionTypes.SelectBonus:
                if (Bonus() is var bonus && bonus != null) UnmaskItems([bonus]);
                break;
            case SelectionTypes.SelectAllBlocks: UnmaskItems(board.items); break;
            case SelectionTypes.SelectBlock: UnmaskItems(AtBlock()); break;
            case SelectionTypes.SelectRow: UnmaskItems(board.GetRow(selectRowColumn)); break;
            case SelectionTypes.SelectColumn: UnmaskItems(board.GetColumn(selectRowColumn)); break;
        }
    }

    /// <summary>The first group of the wanted size that reaches into the mask.</summary>
    Matches Meant(float left)
    {
        Rect inside = mask.GetWorldRect();
        // Tests the mask as if the window stood at x 0. With the window at 5 and the mask's left
        // edge at 7, the tested edge is 2. After the animation 0 is passed, and nothing is
        // shifted.
        inside.x -= left;
        return manager.matches.First(match => MatchCondition(match) && match.items.Any(item => inside.Contains(item.transform.position)));
    }

    Item Bonus() => Array.Find(board.items, item => item != null && item.bonus != null && item.bonus.type == selectBonusItemType);
    Item[] AtBlock() => board.items.Where(item => item != null && item.pos == selectBlock).ToArray();

    /// <summary>Draws items above the darkness, and opens a hole around them. Empty cells do not count.</summary>
    public void UnmaskItems(Item[] items)
    {
        items = items.WhereNotNull().ToArray();
        if (items.Length == 0) return;
        var canvas = popups.GetComponentInParent<Canvas>();
        Vector3[] places = items.Select(item => item.transform.position).ToArray();
        // The upper left and lower right of the items' positions, not of their pictures; itemRect
        // adds the rest.
        Vector2 p1 = canvas.WorldToCanvas(new Vector2(places.Min(p => p.x), places.Max(p => p.y))), p2 = canvas.WorldToCanvas(new Vector2(places.Max(p => p.x), places.Min(p => p.y)));
        foreach (Item item in items)
        {
            // The old layer must be saved before it is changed, as TutorialCompleted restores it.
            item.BackupLayer();
            item.SetLayer(1, Layer);
        }
        // The hole is measured from its upper left corner. With p1 (-100, 50), p2 (100, -50) and
        // an itemRect of 80 by 80, it is 280 wide and 180 high.
        popups.SetUnMask(new Rect(p1.x + itemRect.x, p1.y + itemRect.y, MathF.Abs(p2.x + itemRect.width - p1.x), MathF.Abs(p2.y - itemRect.height - p1.y)));
    }

    public override void AfterShowAnimation() => PrepareTutorial();

    void PrepareTutorial()
    {
        // Must come before waitsForItem is read below, because that property depends on it.
        hideByTouchItem = selectMatch >= 1 || selectBonusItemType != BonusItemTypes.None || selectRowColumn > 0;
        isPrepared = true;
        if (waitsForItem) LevelManager.OnItemTouched += ItemTouched;
        switch (selection)
        {
            case SelectionTypes.SelectMatch:
                // The finger goes to the group's last item.
                if (manager.matches.Exists(MatchCondition)) PointTo(Meant(0).items[^1]);
                break;
            case SelectionTypes.SelectBonus:
                if (Bonus() is var bonus && bonus != null)
                {
                    PointTo(bonus);
                    // Replaces the hole made before the animation by the mask's own rectangle,
                    // moved by the window's place.
                    popups.SetUnMask(new Rect(mask.anchoredPosition + ((Rectangle)transform).anchoredPosition, mask.sizeDelta));
                }
                break;
            case SelectionTypes.SelectAllBlocks: UnmaskItems(board.items); break;
            case SelectionTypes.SelectBlock: UnmaskItems(AtBlock()); break;
            case SelectionTypes.SelectRow: PointInto(board.GetRow(selectRowColumn)); break;
            case SelectionTypes.SelectColumn: PointInto(board.GetColumn(selectRowColumn)); break;
        }
        if (uiHighlightObject != "")
        {
            // A canvas with its own sorting lifts the object into the popups' layer, at the same
            // order as the raised items. It needs a raycaster of its own to go on receiving
            // touches.
            var above = hightLightedUIObject.AddComponent<Canvas>();
            above.overrideSorting = true;
            (above.sortingLayerName, above.sortingOrder) = (Layer, 1);
            hightLightedUIObject.AddComponent<CanvasRaycaster>();
            if (moveFingerAnim) Point(hightLightedUIObject.transform.position + fingerOffset);
        }
        // Other settings, None included, wait for the hiding; NextTutorial then tells None apart.
        if (showNextWindowOn == ShowNextTutorial.AfterFinishMove) LevelManager.OnAfterMove += NextTutorial;
        else OnHide += NextTutorial;
        manager.GameState = GameState.Tutorial;
    }

    void PointInto(Item[] line)
    {
        // Items with a bonus are passed over, and one of the others is drawn at random.
        PointTo(line.Where(item => item.bonus == null).NextRandom());
        UnmaskItems(line);
    }

    /// <summary>
    /// Half a unit right and down from the item's position: (2, 3) becomes (2.5, 2.5).
    /// </summary>
    void PointTo(Item item) => Point(item.transform.position + new Vector3(0.5f, -0.5f, 0));

    void Point(Vector3 at)
    {
        finger.SetActive(true);
        finger.transform.position = new Vector3(at.x, at.y, 0);
    }

    public void ItemTouched(Item item)
    {
        // With no chosen block any item will do. With block (3, 2), a touch on (3, 1) is ignored.
        if (selectBlock == Vector2Int.zero || item.pos == selectBlock) TutorialCompleted();
    }

    public void TutorialCompleted()
    {
        if (uiHighlightObject != "")
        {
            // Takes away what Start and PrepareTutorial added, so that the object is sorted with
            // its surroundings again. The raycaster goes before the canvas it works on.
            GameObject shown = FindHighlighted();
            if (shown.TryGetComponent(out Button pressed)) pressed.onClick.RemoveListener(TutorialCompleted);
            DestroyNow(shown.GetComponent<CanvasRaycaster>());
            DestroyNow(shown.GetComponent<Canvas>());
        }
        // Goes over the whole board, not just the items this window raised.
        foreach (Item item in board.items)
            if (item != null) item.RestoreLayer();
        finger.SetActive(false);
        Hide();
    }

    public void NextTutorial()
    {
        // Leaves both events, whichever was joined, so that this window moves the tutorial on only
        // once. Removing a handler that is not there does nothing.
        LevelManager.OnAfterMove -= NextTutorial;
        OnHide -= NextTutorial;
        if (showNextWindowOn == ShowNextTutorial.None) manager.GameState = GameState.Playing;
        else FindObject<TutorialManager>().ShowNextTutorial();
    }
}
