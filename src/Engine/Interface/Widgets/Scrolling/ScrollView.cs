namespace Engine;

/// <summary>Lets the player drag, flick and scroll something bigger than its view.</summary>
[Requires(typeof(Rectangle))]
public partial class ScrollView : Component, ICanvasElement, ILayoutElement, ILayoutGroup
{
    public enum MovementType
    {
        /// <summary>The content goes anywhere.</summary>
        Unrestricted,
        /// <summary>It can be pulled over the edge and springs back.</summary>
        Elastic,
        /// <summary>It always covers the view.</summary>
        Clamped,
    }

    public enum ScrollbarVisibility
    {
        Permanent,
        /// <summary>Shown only when there is something to scroll.</summary>
        AutoHide,
        /// <summary>And its room goes to the view meanwhile.</summary>
        AutoHideAndExpandViewport,
    }

    [Stored("content")] Rectangle _content;
    public bool horizontal = true, vertical = true;
    public MovementType movementType = MovementType.Elastic;

    /// <summary>Seconds in which pulled content springs back.</summary>
    public float elasticity = 0.1f;
    public bool inertia = true;

    /// <summary>The share of its speed that the content keeps each second.</summary>
    public float decelerationRate = 0.135f;
    public float scrollSensitivity = 1;

    [Stored("viewport")] Rectangle _viewport;

    /// <summary>The normalised position, whenever it or a size changed.</summary>
    public BoundEvent<Vector2> onValueChanged = new();

    /// <summary>Where the pointer and the content were when the drag began: in view space, and the anchored position.</summary>
    protected Vector2 pointerStart, contentStart;

    /// <summary>Both boxes in view space.</summary>
    protected Bounds contentBounds, viewBounds;

    Bounds lastContentBounds, lastViewBounds;
    Vector2 lastPosition;
    bool laidOut, scrolling;

    public Rectangle rectangle => (Rectangle)transform;
    public Rectangle content { get => _content; set { _content = value; Changed(); } }

    /// <summary>The window on the content; its own rectangle when there is none.</summary>
    public Rectangle viewport { get => _viewport; set { _viewport = value; Changed(); } }
    protected Rectangle view => _viewport != null ? _viewport : rectangle;

    /// <summary>Of the content, in units a second.</summary>
    public Vector2 velocity { get; set; }
    public bool dragging { get; private set; }

    public virtual bool IsActive() => isActiveAndEnabled && _content != null;
    public void StopMovement() => velocity = Vector2.zero;

    public override void OnEnable()
    {
        Listen(_horizontalScrollbar, 0, true);
        Listen(_verticalScrollbar, 1, true);
        Changed();
    }

    public override void OnDisable()
    {
        CanvasUpdate.Remove(this);
        Listen(_horizontalScrollbar, 0, false);
        Listen(_verticalScrollbar, 1, false);
        dragging = scrolling = laidOut = false;
        velocity = Vector2.zero;
        Layout.MarkDirty(rectangle);
    }

    public override void OnRectangleChanged() { if (!CanvasUpdate.isLayingOut) Layout.MarkDirty(rectangle); }

    void Changed()
    {
        if (!live) return;
        CanvasUpdate.AddLayout(this);
        Layout.MarkDirty(rectangle);
    }

    void EnsureLayout()
    {
        if (!laidOut && !CanvasUpdate.isLayingOut) CanvasUpdate.Now();
    }

    protected void UpdateBounds()
    {
        Rect r = view.rect;
        viewBounds = new Bounds(r.center, r.size);
        if (_content == null) { contentBounds = default; return; }
        Span<Vector3> corners = stackalloc Vector3[4];
        _content.GetWorldCorners(corners);
        Matrix toView = view.worldToLocal;
        Vector3 min = toView.MultiplyPoint3x4(corners[0]), max = min;
        foreach (Vector3 corner in corners)
        {
            Vector3 p = toView.MultiplyPoint3x4(corner);
            min = Vector3.Min(min, p);
            max = Vector3.Max(max, p);
        }
        min.z = max.z = 0;
        // Content smaller than the view counts as filling it, and stays where its pivot puts it.
        Vector3 center = (min + max) / 2, size = max - min;
        for (int axis = 0; axis < 2; axis++)
        {
            float spare = viewBounds.size[axis] - size[axis];
            if (spare <= 0) continue;
            center[axis] -= spare * (_content.pivot[axis] - 0.5f);
            size[axis] = viewBounds.size[axis];
        }
        contentBounds = new Bounds(center, size);
    }

    /// <summary>The way that brings the content back over the view after it moved by this much.</summary>
    protected Vector2 CalculateOffset(Vector2 delta)
    {
        Vector2 offset = Vector2.zero;
        if (movementType == MovementType.Unrestricted) return offset;
        for (int axis = 0; axis < 2; axis++)
        {
            if (!(axis == 0 ? horizontal : vertical)) continue;
            float low = viewBounds.min[axis] - contentBounds.min[axis] - delta[axis], high = viewBounds.max[axis] - contentBounds.max[axis] - delta[axis];
            bool tooHigh = low < -0.001f, tooLow = high > 0.001f;
            // Content of the view's own size has one end only: its left or upper edge.
            if (axis == 0) offset.x = tooHigh ? low : tooLow ? high : 0;
            else offset.y = tooLow ? high : tooHigh ? low : 0;
        }
        return offset;
    }

    /// <summary>Moves the content; an axis that is switched off stays.</summary>
    protected virtual void SetContentAnchoredPosition(Vector2 position)
    {
        if (!horizontal) position.x = _content.anchoredPosition.x;
        if (!vertical) position.y = _content.anchoredPosition.y;
        if (position == _content.anchoredPosition) return;
        _content.anchoredPosition = position;
        UpdateBounds();
    }

    public override void LateUpdate()
    {
        if (_content == null) return;
        EnsureLayout();
        UpdateBounds();
        float step = Clock.unscaledDeltaTime;
        Vector2 offset = CalculateOffset(Vector2.zero);
        if (step > 0)
        {
            if (!dragging && (offset != Vector2.zero || velocity != Vector2.zero)) Glide(offset, step);
            if (dragging && inertia)
                velocity = Vector2.Lerp(velocity, (_content.anchoredPosition - lastPosition) / step, step * 10);
        }
        if (viewBounds != lastViewBounds || contentBounds != lastContentBounds || _content.anchoredPosition != lastPosition)
        {
            UpdateScrollbars(offset);
            TellChanged(offset);
            Remember();
        }
        ShowScrollbars();
        scrolling = false;
    }

    void Glide(Vector2 offset, float step)
    {
        Vector2 position = _content.anchoredPosition, speed = velocity;
        for (int axis = 0; axis < 2; axis++)
        {
            if (movementType == MovementType.Elastic && offset[axis] != 0)
            {
                float along = speed[axis];
                position[axis] = Maths.SmoothDamp(position[axis], position[axis] + offset[axis], ref along, elasticity * (scrolling ? 3 : 1), step);
                speed[axis] = MathF.Abs(along) < 1 ? 0 : along;
            }
            else if (inertia)
            {
                speed[axis] *= MathF.Pow(decelerationRate, step);
                if (MathF.Abs(speed[axis]) < 1) speed[axis] = 0;
                position[axis] += speed[axis] * step;
            }
            else speed[axis] = 0;
        }
        velocity = speed;
        if (movementType == MovementType.Clamped) position += CalculateOffset(position - _content.anchoredPosition);
        SetContentAnchoredPosition(position);
    }

    /// <summary>Raises the event.</summary>
    /// <param name="offset">How far the content is over the edge.</param>
    protected virtual void TellChanged(Vector2 offset) => onValueChanged.Invoke(normalizedPosition);

    void Remember()
    {
        lastPosition = _content == null ? Vector2.zero : _content.anchoredPosition;
        lastViewBounds = viewBounds;
        lastContentBounds = contentBounds;
    }
}
