/// <summary>A list of pages side by side. It tells its listener where the nearest page begins, and leaves it to move the content there.</summary>
[ScriptSlots]
public class CScrollRect : ScrollView
{
    public delegate void OnEndDragCall(int distance, float currentX, float targetX);
    public delegate void OnDragCall();
    public delegate void OnBeginDragCall();

    float m_nBeginXPos;
    [Stored] int m_itemWidth = 103;

    public OnEndDragCall onEndDrag;
    public OnDragCall onDrag;
    public OnBeginDragCall onBeginDrag;

    public int ItemWidth { get => m_itemWidth; set => m_itemWidth = value; }

    public void SetContentAnchoredPosition(float x) => SetContentAnchoredPosition(new Vector2(x, content.anchoredPosition.y));

    public override void OnBeginDrag(PointerEvent e)
    {
        base.OnBeginDrag(e);
        m_nBeginXPos = content.anchoredPosition.x;
        onBeginDrag?.Invoke();
    }

    public override void OnDrag(PointerEvent e)
    {
        base.OnDrag(e);
        onDrag?.Invoke();
    }

    public override void OnEndDrag(PointerEvent e)
    {
        base.OnEndDrag(e);
        float x = content.anchoredPosition.x, moved = x - m_nBeginXPos;
        onEndDrag?.Invoke((int)moved, x, PageAt(x, moved));
    }

    /// <summary>The edge of a page next to x, on the side that the drag went to. Kept: 0 after a drag that ended where it began.</summary>
    float PageAt(float x, float moved)
    {
        if (m_itemWidth == 0) return x;
        if (moved == 0) return 0;
        float beyond = x % m_itemWidth;
        return moved > 0 || x > 0 ? x - beyond : x - beyond - m_itemWidth;
    }

    // Repeated here so that scripts can replace it.
    public override void OnScroll(PointerEvent e) => base.OnScroll(e);
}
