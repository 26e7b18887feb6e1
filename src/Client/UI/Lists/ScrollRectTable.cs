/// <summary>
/// Shows a script's list of any length with a few tiles. It stands on the content of a scroll view, follows where that is
/// dragged, and hands the tiles of records that left to those that come into view. Records count from 0 here, and from 1 in
/// all calls to scripts.
/// </summary>
[ScriptSlots]
public partial class ScrollRectTable : Component
{
    public enum Direction { Down, Up, Right }
    public enum ANIM_TYPE { none, scale, rightToLeft, downToUp }

    public Direction direction;

    /// <summary>What the scroll view moves; the table's own rectangle when there is none.</summary>
    public Rectangle moveContainer;

    /// <summary>Copied for each tile; the first item below the table when there is none.</summary>
    public ScrollRectItem tileItem;

    /// <summary>Shown while there are no records.</summary>
    public GameObject emptyItem;

    public ScriptFunction onItemRender, onItemDispose, onPreRender, onItemRenderComplete;
    public Action<ScrollRectItem, int, ScriptTable> onItemRenderCS;

    /// <summary>Finds once how many tiles fill the view.</summary>
    public bool isAutoSetPageSize;
    public int pageSize = 5;

    /// <summary>How many tiles are filled each frame; 0.5 fills one every second frame.</summary>
    public float renderPerFrames = 1;

    [NotStored] public bool isInit;

    /// <summary>Tiles across the way the list grows; 0 is a single line.</summary>
    public int columns;
    public Vector2 padding;

    /// <summary>0 keeps the template's size; a width up to 1 is a share of the table's.</summary>
    public Vector3 tileSize = new(0, 0, 1);

    [NotStored] public int lastHeadIndex;

    /// <summary>The record of each tile, or -1.</summary>
    [NotStored] public List<int> repositionTileIndexList = new();
    [NotStored] public List<ScrollRectItem> repositionTileList = new();

    /// <summary>Tiles that wait to be filled, and for which record.</summary>
    [NotStored] public Queue<ScrollRectItem> preRenderList = new();
    [NotStored] public Queue<int> preRepositionIntList = new();

    [NotStored] public Vector3 dtmove, beginPosition, currPosition;
    public ANIM_TYPE anim;
    [NotStored] public bool mStarted;
    [NotStored] public float renderframs;

    public int recordCount { get; set; }
    public int headIndex { get; set; }

    /// <summary>The first record that has a tile.</summary>
    public int currFirstIndex { get; set; }

    /// <summary>The size of a tile.</summary>
    public Rect itemRect { get; set; }

    public override void Start()
    {
        mStarted = true;
        if (moveContainer == null) moveContainer = (Rectangle)transform;
        if (tileItem == null) tileItem = GetComponentInChildren<ScrollRectItem>(true);
        beginPosition = moveContainer.anchoredPosition;
        moveContainer.pivot = new Vector2(0, 1);
        if (tileItem != null) PreRender(tileItem, 0);
        CalcBounds();
        SetPageSize();
        if (data is null) return;
        // Data that came before the container was known has not sized it yet.
        SetRangeSymbol(recordCount);
        ClearPreRenderList();
        Scroll(0, true);
    }

    public override void Update()
    {
        if (moveContainer != null && data is not null) FollowContent();
    }

    public override void LateUpdate()
    {
        if (preRepositionIntList.Count > 0) RenderItem();
    }

    public override void OnDestroy()
    {
        OnItemsDispose();
        Release(ref _data);
        Release(ref onItemDispose);
        Release(ref onItemRenderComplete);
        Release(ref onPreRender);
        Release(ref onDataRemove);
        Release(ref onDataInsert);
    }

    static void Release<T>(ref T held) where T : ScriptReference
    {
        held?.Dispose();
        held = null;
    }
}
