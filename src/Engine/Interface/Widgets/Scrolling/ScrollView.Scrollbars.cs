/*
 * Ties the view to its two scrollbars, in both directions: a moved bar scrolls the content, and
 * Update gives each bar its size and value. It also takes part in layout. MeasureScrollbars finds
 * out which bars may give their room away, SetLayoutHorizontal shrinks the viewport for those that
 * are needed, and SetLayoutVertical then keeps the bars out of each other's corner. After layout,
 * Rebuild refreshes the bounds and the bars. All of this depends on current bounds, so they are
 * measured again after each change of size.
 */
namespace Engine;

public partial class ScrollView
{
    [Stored("horizontalScrollbar")] Scrollbar _horizontalScrollbar;
    [Stored("verticalScrollbar")] Scrollbar _verticalScrollbar;
    [Stored("horizontalScrollbarVisibility")] ScrollbarVisibility _horizontalVisibility;
    [Stored("verticalScrollbarVisibility")] ScrollbarVisibility _verticalVisibility;
    [Stored("horizontalScrollbarSpacing")] float _horizontalSpacing;
    [Stored("verticalScrollbarSpacing")] float _verticalSpacing;

    /// <summary>
    /// The first two say that the viewport's width or height depends on whether the bar beside it
    /// is needed; MeasureScrollbars sets them and both layout passes read them.
    /// </summary>
    bool expandsWidth, expandsHeight, tellingBars;
    /// <summary>
    /// The height belongs to the horizontal bar and the width to the vertical one; 0 when the bar
    /// is missing.
    /// </summary>
    float barHeight, barWidth;

    public Scrollbar horizontalScrollbar { get => _horizontalScrollbar; set => Exchange(ref _horizontalScrollbar, value, 0); }
    public Scrollbar verticalScrollbar { get => _verticalScrollbar; set => Exchange(ref _verticalScrollbar, value, 1); }
    public ScrollbarVisibility horizontalScrollbarVisibility { get => _horizontalVisibility; set { _horizontalVisibility = value; Changed(); } }
    public ScrollbarVisibility verticalScrollbarVisibility { get => _verticalVisibility; set { _verticalVisibility = value; Changed(); } }

    /// <summary>The gap between the view and a scrollbar that gives its room away when hidden.</summary>
    public float horizontalScrollbarSpacing { get => _horizontalSpacing; set { _horizontalSpacing = value; Layout.MarkDirty(rectangle); } }
    public float verticalScrollbarSpacing { get => _verticalSpacing; set { _verticalSpacing = value; Layout.MarkDirty(rectangle); } }

    void Exchange(ref Scrollbar bar, Scrollbar next, int axis)
    {
        // The old bar must be let go before the field changes, or it would go on scrolling this
        // view.
        if (live) Listen(bar, axis, false);
        bar = next;
        if (live) Listen(bar, axis, true);
        Changed();
    }

    void Listen(Scrollbar bar, int axis, bool on)
    {
        if (bar == null) return;
        // Delegates made from the same method of the same object are equal, so the one made for
        // removal matches the one that was added.
        Action<float> listener = axis == 0 ? HorizontalBarMoved : VerticalBarMoved;
        if (on) bar.onValueChanged.AddListener(listener);
        else bar.onValueChanged.RemoveListener(listener);
    }

    void HorizontalBarMoved(float value) { if (!tellingBars) SetHorizontalNormalizedPosition(value); }
    void VerticalBarMoved(float value) { if (!tellingBars) SetVerticalNormalizedPosition(value); }

    void UpdateScrollbars(Vector2 offset)
    {
        Update(_horizontalScrollbar, 0, offset);
        Update(_verticalScrollbar, 1, offset);
    }

    void Update(Scrollbar bar, int axis, Vector2 offset)
    {
        if (bar == null) return;
        float length = contentBounds.size[axis];
        // The bar shrinks while content is pulled past the edge: a view of 100 over content of 400
        // gives 0.25, and 20 past the edge gives 0.2. Empty content fills the bar.
        bar.size = length > 0 ? Maths.Clamp01((viewBounds.size[axis] - MathF.Abs(offset[axis])) / length) : 1;
        // Told of its own position, the view would stop an elastic return.
        tellingBars = true;
        // Other listeners of the bar still hear of the change; only this view's own handlers
        // ignore it.
        bar.value = Normalized(axis);
        tellingBars = false;
    }

    /// <summary>
    /// The small margin keeps rounding from calling up a bar for content that just fits.
    /// </summary>
    bool Needed(int axis) => contentBounds.size[axis] > viewBounds.size[axis] + 0.01f;

    void ShowScrollbars()
    {
        Show(_verticalScrollbar, _verticalVisibility, vertical, 1);
        Show(_horizontalScrollbar, _horizontalVisibility, horizontal, 0);
    }

    void Show(Scrollbar bar, ScrollbarVisibility visibility, bool on, int axis)
    {
        if (bar == null) return;
        // A permanent bar follows whether the view scrolls that way; the other kinds follow only
        // the size of the content.
        bool shown = visibility == ScrollbarVisibility.Permanent ? on : Needed(axis);
        if (bar.gameObject.activeSelf != shown) bar.gameObject.SetActive(shown);
    }

    public virtual void Rebuild(CanvasStep executing)
    {
        // Runs before layout because the layout passes use the bar sizes and flags found here.
        if (executing == CanvasStep.BeforeLayout) MeasureScrollbars();
        if (executing != CanvasStep.AfterLayout) return;
        UpdateBounds();
        // No offset is passed, so the bars get their full size here.
        UpdateScrollbars(Vector2.zero);
        Remember();
        laidOut = true;
    }

    public virtual void LayoutComplete() { }
    public virtual void GraphicUpdateComplete() { }

    void MeasureScrollbars()
    {
        // Room can be traded only between direct children, as the sizes below are all reckoned
        // against this rectangle. A missing bar is no hindrance, a missing viewport is.
        bool direct = IsChild(_viewport) && (_horizontalScrollbar == null || IsChild(_horizontalScrollbar)) && (_verticalScrollbar == null || IsChild(_verticalScrollbar));
        expandsWidth = direct && _verticalScrollbar != null && _verticalVisibility == ScrollbarVisibility.AutoHideAndExpandViewport;
        expandsHeight = direct && _horizontalScrollbar != null && _horizontalVisibility == ScrollbarVisibility.AutoHideAndExpandViewport;
        barHeight = _horizontalScrollbar == null ? 0 : ((Rectangle)_horizontalScrollbar.transform).rect.height;
        barWidth = _verticalScrollbar == null ? 0 : ((Rectangle)_verticalScrollbar.transform).rect.width;
    }

    bool IsChild(Component part) => part != null && part.transform.parent == transform;

    // It asks for no size of its own.
    public virtual void CalculateLayoutInputHorizontal() { }
    public virtual void CalculateLayoutInputVertical() { }
    public virtual float minWidth => -1;
    public virtual float preferredWidth => -1;
    public virtual float flexibleWidth => -1;
    public virtual float minHeight => -1;
    public virtual float preferredHeight => -1;
    public virtual float flexibleHeight => -1;
    public virtual int layoutPriority => -1;

    public virtual void SetLayoutHorizontal()
    {
        MeasureScrollbars();
        if (expandsWidth || expandsHeight)
        {
            // Starts from the full size, as if no bar were needed, so that a bar from an earlier
            // layout does not influence the answer.
            _viewport.Stretch();
            Remeasure();
            if (expandsWidth && Needed(1)) Narrow();
            if (expandsHeight && Needed(0))
            {
                // The viewport is stretched, so a negative size is what it lacks of its parent: a
                // bar of 20 with a gap of 4 gives -24.
                _viewport.sizeDelta = new Vector2(_viewport.sizeDelta.x, -(barHeight + _horizontalSpacing));
                KeepCorner();
                UpdateBounds();
            }
            // The horizontal bar may have taken the height that made the vertical one needless.
            if (expandsWidth && Needed(1) && _viewport.sizeDelta.x == 0 && _viewport.sizeDelta.y < 0) Narrow();
        }
    }

    void Narrow()
    {
        _viewport.sizeDelta = new Vector2(-(barWidth + _verticalSpacing), _viewport.sizeDelta.y);
        KeepCorner();
        // Content may become taller when it gets narrower, so it is laid out again before anyone
        // asks which bars are needed.
        Remeasure();
    }

    /// <summary>The view keeps its upper left corner when it makes room for scrollbars at the right and below.</summary>
    void KeepCorner() => _viewport.anchoredPosition = _viewport.sizeDelta * (_viewport.pivot - new Vector2(0, 1));

    void Remeasure()
    {
        // Done at once and not merely marked, because Needed reads the resulting bounds straight
        // after.
        if (_content != null) Layout.Rebuild(_content);
        UpdateBounds();
    }

    public virtual void SetLayoutVertical()
    {
        // Each bar is shortened by the room of the other one, and only while that one is needed;
        // otherwise it runs the full length.
        if (expandsWidth && _horizontalScrollbar != null) Fit((Rectangle)_horizontalScrollbar.transform, 0, Needed(1) ? barWidth + _verticalSpacing : 0);
        if (expandsHeight && _verticalScrollbar != null) Fit((Rectangle)_verticalScrollbar.transform, 1, Needed(0) ? barHeight + _horizontalSpacing : 0);
        UpdateBounds();
    }

    /// <summary>Stretches a scrollbar along the view, up to the corner where the other one stands.</summary>
    static void Fit(Rectangle bar, int axis, float corner)
    {
        // Only the values along the axis are replaced; the bar keeps its thickness and its place
        // across. With a corner of 24 and the pivot in the middle, a horizontal bar gets size -24
        // and position -12, which leaves its left end in place and frees the right.
        Vector2 min = bar.anchorMin, max = bar.anchorMax, delta = bar.sizeDelta, at = bar.anchoredPosition;
        min[axis] = 0;
        max[axis] = 1;
        delta[axis] = -corner;
        // The corner is at the right and below.
        at[axis] = axis == 0 ? -corner * bar.pivot.x : corner * (1 - bar.pivot.y);
        bar.anchorMin = min;
        bar.anchorMax = max;
        bar.sizeDelta = delta;
        bar.anchoredPosition = at;
    }
}
