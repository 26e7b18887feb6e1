namespace Engine;

/// <summary>
/// The place of an interface element: a rectangle tied to its parent's by anchors. Anchored and local position are two
/// views of one place and agree at any moment.
/// </summary>
public partial class Rectangle : Transform, IClipTarget
{
    static readonly Vector2 Middle = new(0.5f, 0.5f);

    [Stored("anchorMin")] Vector2 _anchorMin = Middle;
    [Stored("anchorMax")] Vector2 _anchorMax = Middle;
    [Stored("pivot")] Vector2 _pivot = Middle;
    [Stored("size")] Vector2 _sizeDelta = new(100, 100);
    // Hides the base's "at": content gives interface elements their anchored position.
    [Stored("at")] Vector3 _anchored;

    Vector2 measured, told = new(float.NaN, float.NaN);
    // Invariant: the rectangles below a stale one are stale too, so marking may stop at the first.
    bool stale = true;

    /// <summary>The lower left anchor, as a share of the parent's rectangle.</summary>
    public Vector2 anchorMin { get => _anchorMin; set { MainThread.Check(); _anchorMin = value; Changed(); } }

    /// <summary>The upper right anchor, as a share of the parent's rectangle.</summary>
    public Vector2 anchorMax { get => _anchorMax; set { MainThread.Check(); _anchorMax = value; Changed(); } }

    /// <summary>The point it is placed, turned and scaled by, as a share of its own size. The anchored position stays.</summary>
    public Vector2 pivot
    {
        get => _pivot;
        set
        {
            MainThread.Check();
            if (_pivot.Equals(value)) return;
            _pivot = value;
            // What is drawn here counts from the pivot, so it is made anew though the size stays.
            told.x = float.NaN;
            Changed();
        }
    }

    /// <summary>How much bigger it is than the space between its anchors; with both anchors in one point, its size.</summary>
    public Vector2 sizeDelta { get => _sizeDelta; set { MainThread.Check(); _sizeDelta = value; Changed(); } }

    /// <summary>From the anchor point to the pivot.</summary>
    public Vector2 anchoredPosition
    {
        get => _anchored;
        set => anchoredPosition3D = new Vector3(value.x, value.y, _anchored.z);
    }

    public Vector3 anchoredPosition3D
    {
        get => _anchored;
        set
        {
            MainThread.Check();
            if (_anchored.Equals(value)) return;
            _anchored = value;
            Measure();
            _localPosition = AnchorPoint() + value;
            MarkMoved();
        }
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 offsetMin
    {
        get => (Vector2)_anchored - _sizeDelta * _pivot;
        set
        {
            Vector2 way = value - offsetMin;
            _anchored += (Vector3)(way * (Vector2.one - _pivot));
            sizeDelta -= way;
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 offsetMax
    {
        get => (Vector2)_anchored + _sizeDelta * (Vector2.one - _pivot);
        set
        {
            Vector2 way = value - offsetMax;
            _anchored += (Vector3)(way * _pivot);
            sizeDelta += way;
        }
    }

    /// <summary>The rectangle in its own space, where the pivot is the origin.</summary>
    public Rect rect { get { Measure(); return new Rect(-_pivot * measured, measured); } }

    /// <summary>Makes it this wide (axis 0) or high (axis 1) and keeps its anchors.</summary>
    public void SetSize(int axis, float size)
    {
        Vector2 delta = _sizeDelta;
        delta[axis] = size - ParentSize()[axis] * (_anchorMax[axis] - _anchorMin[axis]);
        if (!delta.Equals(_sizeDelta)) sizeDelta = delta;
    }

    /// <summary>Ties it to one edge of the parent, this far inside, with a fixed size.</summary>
    /// <param name="axis">0 across, 1 upwards.</param>
    /// <param name="atEnd">The right or upper edge instead of the left or lower one.</param>
    /// <param name="inset">How far inside that edge.</param>
    /// <param name="size">The width or height.</param>
    public void SetInset(int axis, bool atEnd, float inset, float size)
    {
        Vector2 min = _anchorMin, max = _anchorMax, delta = _sizeDelta;
        Vector3 at = _anchored;
        min[axis] = max[axis] = atEnd ? 1 : 0;
        delta[axis] = size;
        at[axis] = atEnd ? -inset - size * (1 - _pivot[axis]) : inset + size * _pivot[axis];
        Set(min, max, delta, at);
    }

    /// <summary>Fills the parent, this far inside each edge.</summary>
    public void Stretch(float inset = 0) =>
        Set(Vector2.zero, Vector2.one, new Vector2(-2 * inset, -2 * inset), (Vector3)((_pivot * 2 - Vector2.one) * -inset));

    void Set(Vector2 min, Vector2 max, Vector2 delta, Vector3 at)
    {
        MainThread.Check();
        if (min.Equals(_anchorMin) && max.Equals(_anchorMax) && delta.Equals(_sizeDelta) && at.Equals(_anchored)) return;
        _anchorMin = min;
        _anchorMax = max;
        _sizeDelta = delta;
        _anchored = at;
        Changed();
    }

    /// <summary>Bottom left, top left, top right, bottom right, in its own space.</summary>
    public void GetLocalCorners(Span<Vector3> corners)
    {
        Rect r = rect;
        corners[0] = new Vector3(r.xMin, r.yMin);
        corners[1] = new Vector3(r.xMin, r.yMax);
        corners[2] = new Vector3(r.xMax, r.yMax);
        corners[3] = new Vector3(r.xMax, r.yMin);
    }

    /// <summary>Bottom left, top left, top right, bottom right, in the world.</summary>
    public void GetWorldCorners(Span<Vector3> corners)
    {
        GetLocalCorners(corners);
        Matrix m = localToWorld;
        for (int i = 0; i < 4; i++) corners[i] = m.MultiplyPoint3x4(corners[i]);
    }

    Vector2 ParentSize()
    {
        if (_parent is not Rectangle above) return Vector2.zero;
        above.Measure();
        return above.measured;
    }

    /// <summary>The point between the anchors that the pivot belongs to, in the parent's space.</summary>
    Vector3 AnchorPoint() => _parent is Rectangle above
        ? (Vector3)(ParentSize() * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - above._pivot))
        : Vector3.zero;

    void Measure()
    {
        if (!stale) return;
        measured = ParentSize() * (_anchorMax - _anchorMin) + _sizeDelta;
        _localPosition = AnchorPoint() + _anchored;
        stale = false;
    }

    internal override void ResolveLocal() => Measure();

    internal override void LocalPositionWritten() => _anchored = _localPosition - AnchorPoint();

    internal override void ParentReplaced() => MarkStale();

    void MarkStale()
    {
        if (stale) return;
        stale = true;
        MarkMoved();
        for (int i = 0; i < childCount; i++)
            if (children[i] is Rectangle below) below.MarkStale();
    }

    void Changed()
    {
        MarkStale();
        TellSize();
    }

    /// <summary>Tells the components here and below whose rectangle has another size now.</summary>
    void TellSize()
    {
        Measure();
        if (told.Equals(measured)) return;
        told = measured;
        holder.Send(Callback.OnRectangleChanged, 0, static (c, _) => c.OnRectangleChanged());
        for (int i = 0; i < childCount; i++)
            if (children[i] is Rectangle below) below.TellSize();
    }

    public virtual void OnDidApplyAnimationProperties() => Changed();

    public override void OnTransformParentChanged() => TellSize();
    public override void OnTransformChildrenChanged() => Canvas.OrderChanged(this);
}
