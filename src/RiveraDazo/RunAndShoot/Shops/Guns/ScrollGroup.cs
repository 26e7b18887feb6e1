/*
 * Keeps a scroll view resting on whole pages. ResetPos lays out the page positions and has to come
 * before PageTo or a drag. Both of these set a target through Settle, and Update then glides there
 * until isStopMove. Only a drag that changes the page raises the page events; PageTo stays silent.
 */
namespace RunAndShootEnter;

/// <summary>Pages side by side: it settles on one of them after each drag.</summary>
public class ScrollGroup : Component
{
    /// <summary>Of settling.</summary>
    public float smoothing = 4;

    /// <summary>So much of the drag's own way is carried on.</summary>
    public float sensitivity = 0.3f;

    /// <summary>0 is the first page, 1 the last.</summary>
    public float curHorizontalNormalizedPosition;
    ScrollView rect;
    List<float> posList;
    int curPageId;
    float targetHorizontal;
    bool isDrag, isStopMove;
    float startTime, startDragHorizontal;

    public override void Awake() => rect = GetComponent<ScrollView>();

    public override void OnEnable()
    {
        curPageId = 0;
        rect.horizontalNormalizedPosition = 0;
    }

    public void ResetPos(int count)
    {
        (posList ??= new()).Clear();
        // Three pages lie at 0, 0.5 and 1. The last is added apart, so a single page never divides
        // by zero and lies at 1.
        for (int i = 0; i < count - 1; i++) posList.Add((float)i / (count - 1));
        posList.Add(1);
    }

    public override void Update()
    {
        if (!isDrag && !isStopMove)
        {
            startTime += Clock.deltaTime;
            // The share of the way grows with time and reaches 1 after 1 / smoothing seconds, 0.25
            // for 4, so the view lands exactly on the target before it stops.
            rect.horizontalNormalizedPosition = Maths.Lerp(rect.horizontalNormalizedPosition, targetHorizontal, Math.Clamp(startTime * smoothing, 0, 1));
            isStopMove = startTime * smoothing > 1;
        }
        curHorizontalNormalizedPosition = rect.horizontalNormalizedPosition;
    }

    /// <summary>Callers mark the page themselves.</summary>
    public void PageTo(int pageId)
    {
        if (pageId < 0) return;
        if (pageId >= posList.Count)
        {
            Log.Error("页码超出 " + posList.Count);
            return;
        }
        // Set first, so that SetPageId finds nothing new and raises no event.
        curPageId = pageId;
        Settle(pageId);
        SetPageId(pageId);
    }

    void Settle(int pageId)
    {
        targetHorizontal = posList[pageId];
        isDrag = isStopMove = false;
        startTime = 0;
    }

    public void SetPageId(int pageId)
    {
        if (pageId == curPageId) return;
        curPageId = pageId;
        ActionMgr.Instance.OnGunPageChangeAction?.Invoke(pageId);
        ActionMgr.Instance.OnSkinPageChangeAction?.Invoke(pageId);
    }

    public override void OnBeginDrag(PointerEvent e)
    {
        isDrag = true;
        startDragHorizontal = rect.horizontalNormalizedPosition;
    }

    public override void OnEndDrag(PointerEvent e)
    {
        int page = PageNear(rect.horizontalNormalizedPosition);
        SetPageId(page);
        // Also when the page stays the same: the view has to glide back to it.
        Settle(page);
    }

    /// <summary>Of two equally near ones the first.</summary>
    int PageNear(float at)
    {
        // With pages at 0, 0.5 and 1, a drag from 0 to 0.2 counts as 0.2 + 0.2 * 0.3 = 0.26, which
        // is nearer to 0.5, so a short pull is enough to turn the page.
        at = Math.Clamp(at + (at - startDragHorizontal) * sensitivity, 0, 1);
        return Enumerable.Range(0, posList.Count).MinBy(page => Math.Abs(posList[page] - at));
    }
}
