namespace Engine;

/// <summary>Places its children. Derived classes measure in the two input steps and place in the two set steps.</summary>
[Requires(typeof(Rectangle))]
public abstract class LayoutGroup : Component, ILayoutElement, ILayoutGroup
{
    static readonly List<LayoutGroup> all = new();

    [Stored("padding")] Padding _padding = new();
    [Stored("childAlignment")] Alignment _childAlignment;

    readonly List<Rectangle> children = new();
    readonly float[] min = new float[2], preferred = new float[2], flexible = [-1, -1];
    int seen = -1;

    /// <summary>After changing one of its edges, call <see cref="Changed"/> or set it anew.</summary>
    public Padding padding { get => _padding; set { _padding = value; Changed(); } }
    public Alignment childAlignment { get => _childAlignment; set { _childAlignment = value; Changed(); } }

    public Rectangle rectangle => (Rectangle)transform;

    /// <summary>The active children that take part, as found by the first input step.</summary>
    protected IReadOnlyList<Rectangle> laidOut => children;

    public virtual void CalculateLayoutInputHorizontal()
    {
        children.Clear();
        for (int i = 0; i < transform.childCount; i++)
            if (transform.GetChild(i) is Rectangle child && child.holder.activeTree && !Ignored(child)) children.Add(child);
    }

    static bool Ignored(Rectangle child)
    {
        foreach (Component part in child.holder.parts)
            if (part is ILayoutIgnorer { ignoreLayout: true } && part.live) return true;
        return false;
    }

    public abstract void CalculateLayoutInputVertical();
    public abstract void SetLayoutHorizontal();
    public abstract void SetLayoutVertical();

    public virtual float minWidth => min[0];
    public virtual float preferredWidth => preferred[0];
    public virtual float flexibleWidth => flexible[0];
    public virtual float minHeight => min[1];
    public virtual float preferredHeight => preferred[1];
    public virtual float flexibleHeight => flexible[1];
    public virtual int layoutPriority => 0;

    /// <summary>Says what this group asks for, along one axis (0 width, 1 height).</summary>
    protected void SetLayoutInput(float min, float preferred, float flexible, int axis)
    {
        this.min[axis] = min;
        this.preferred[axis] = preferred;
        this.flexible[axis] = flexible;
    }

    protected float PaddingOf(int axis) => axis == 0 ? _padding.horizontal : _padding.vertical;

    /// <summary>0 for left or top, 0.5 for the middle, 1 for right or bottom.</summary>
    protected float AlignmentOf(int axis) => (axis == 0 ? (int)_childAlignment % 3 : (int)_childAlignment / 3) * 0.5f;

    /// <summary>Where content of this size begins, from the left or the top.</summary>
    protected float StartOf(int axis, float contentWithoutPadding)
    {
        float free = rectangle.rect.size[axis] - contentWithoutPadding - PaddingOf(axis);
        return (axis == 0 ? _padding.left : _padding.top) + free * AlignmentOf(axis);
    }

    /// <summary>Places a child this far from the left or the top.</summary>
    protected static void Place(Rectangle child, int axis, float position, float size) => child.SetInset(axis, atEnd: axis == 1, position, size);

    public override void OnEnable()
    {
        all.Add(this);
        Changed();
    }

    public override void OnDisable()
    {
        all.Remove(this);
        Changed();
    }

    public override void OnRectangleChanged() { if (!CanvasUpdate.isLayingOut) Changed(); }
    public override void OnTransformChildrenChanged() => Changed();

    /// <summary>Arranges anew in the next update.</summary>
    public void Changed()
    {
        if (holder.activeTree) Layout.MarkDirty(rectangle);
    }

    /// <summary>Children without any component say nothing when they are switched on or off.</summary>
    internal static void NoticeChildren()
    {
        foreach (LayoutGroup group in all)
        {
            int active = 0;
            Transform t = group.transform;
            for (int i = 0; i < t.childCount; i++)
                if (t.children[i].holder.activeHere) active++;
            if (active == group.seen) continue;
            group.seen = active;
            group.Changed();
        }
    }

    internal static void Reset() => all.Clear();
}
