/*
 * Measures children and places them in a line along the axis that the derived class names, and
 * each on its own across it. The input steps add up the children's sizes along the line, take the
 * largest across it, and store the result through SetLayoutInput. Along the line, the set step
 * reads these totals back to divide the real size. The horizontal input step has to run first,
 * because it collects the children that the other three steps walk through.
 */
namespace Engine;

/// <summary>What <see cref="HorizontalLayout"/> and <see cref="VerticalLayout"/> share: children one after another.</summary>
public abstract class LineLayout : LayoutGroup
{
    [Stored("spacing")] float _spacing;
    [Stored("controlWidth")] bool _controlWidth;
    [Stored("controlHeight")] bool _controlHeight;
    [Stored("expandWidth")] bool _expandWidth;
    [Stored("expandHeight")] bool _expandHeight;
    [Stored("reverse")] bool _reverse;

    public float spacing { get => _spacing; set { _spacing = value; Changed(); } }

    /// <summary>Gives children the width they ask for, instead of leaving them their own.</summary>
    public bool controlWidth { get => _controlWidth; set { _controlWidth = value; Changed(); } }
    public bool controlHeight { get => _controlHeight; set { _controlHeight = value; Changed(); } }

    /// <summary>Shares free width out among the children.</summary>
    public bool expandWidth { get => _expandWidth; set { _expandWidth = value; Changed(); } }
    public bool expandHeight { get => _expandHeight; set { _expandHeight = value; Changed(); } }

    /// <summary>The last child comes first.</summary>
    public bool reverse { get => _reverse; set { _reverse = value; Changed(); } }

    /// <summary>The axis along which the children follow one another.</summary>
    protected abstract int along { get; }

    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        Measure(0);
    }

    public override void CalculateLayoutInputVertical() => Measure(1);
    public override void SetLayoutHorizontal() => Set(0);
    public override void SetLayoutVertical() => Set(1);

    (float min, float preferred, float flexible) SizesOf(Rectangle child, int axis)
    {
        bool control = axis == 0 ? _controlWidth : _controlHeight, expand = axis == 0 ? _expandWidth : _expandHeight;
        // A child that is not controlled gives its present size as both minimum and preferred, so
        // squeezing the group does not shrink it.
        float own = control ? 0 : child.rect.size[axis];
        float flexible = control ? Layout.FlexibleSize(child, axis) : 0;
        // Expanding raises the flexible weight to at least 1: weights 0 and 3 count as 1 and 3, so
        // the second child's cell gets three quarters of the free space.
        return (control ? Layout.MinSize(child, axis) : own, control ? Layout.PreferredSize(child, axis) : own, expand ? MathF.Max(flexible, 1) : flexible);
    }

    void Measure(int axis)
    {
        float padding = PaddingOf(axis), min = 0, preferred = 0, flexible = 0;
        foreach (Rectangle child in laidOut)
        {
            var size = SizesOf(child, axis);
            if (axis == along)
            {
                min += size.min + _spacing;
                preferred += size.preferred + _spacing;
                flexible += size.flexible;
            }
            else
            {
                min = MathF.Max(min, size.min);
                preferred = MathF.Max(preferred, size.preferred);
                flexible = MathF.Max(flexible, size.flexible);
            }
        }
        // Each child added a spacing after itself, but the last has no neighbour to keep away
        // from: three children of 50 with spacing 10 sum to 180 and become 170.
        if (axis == along && laidOut.Count > 0) { min -= _spacing; preferred -= _spacing; }
        SetLayoutInput(min + padding, MathF.Max(min, preferred) + padding, flexible, axis);
    }

    void Set(int axis)
    {
        if (axis == along) SetAlong(axis);
        else SetAcross(axis);
    }

    void SetAcross(int axis)
    {
        bool control = axis == 0 ? _controlWidth : _controlHeight;
        float inner = rectangle.rect.size[axis] - PaddingOf(axis);
        foreach (Rectangle child in laidOut)
        {
            var wanted = SizesOf(child, axis);
            // With 200 inside, a child with minimum 50 and preferred 120 gets a cell of 120, or
            // 200 if flexible; with 30 inside it gets 50 and sticks out. The upper bound is never
            // below the minimum, since Math.Clamp throws on crossed bounds.
            float cell = Math.Clamp(inner, wanted.min, MathF.Max(wanted.min, wanted.flexible > 0 ? inner : wanted.preferred));
            Put(child, axis, StartOf(axis, cell), cell, control);
        }
    }

    void SetAlong(int axis)
    {
        bool control = axis == 0 ? _controlWidth : _controlHeight;
        float size = rectangle.rect.size[axis];
        float min = axis == 0 ? minWidth : minHeight, preferred = axis == 0 ? preferredWidth : preferredHeight, flexible = axis == 0 ? flexibleWidth : flexibleHeight;
        // Space beyond the preferred total is split by weight: 60 free over weights 1 and 2 makes
        // a share of 20, so the cells grow by 20 and 40.
        float free = size - preferred, share = free > 0 && flexible > 0 ? free / flexible : 0;
        // Alignment moves the whole line only when space is left and no child takes it. The
        // preferred total includes the padding, which StartOf adds itself, so it is taken off
        // here.
        float at = free > 0 && flexible <= 0 ? StartOf(axis, preferred - PaddingOf(axis)) : axis == 0 ? padding.left : padding.top;
        // A size of 150 between minimum 100 and preferred 200 gives 0.5, so each cell lies halfway
        // between its child's two sizes. Equal totals would divide by zero and use 1 instead.
        float between = preferred > min ? Maths.Clamp01((size - min) / (preferred - min)) : 1;
        for (int i = 0; i < laidOut.Count; i++)
        {
            Rectangle child = laidOut[_reverse ? laidOut.Count - 1 - i : i];
            var wanted = SizesOf(child, axis);
            float cell = Maths.Lerp(wanted.min, wanted.preferred, between) + wanted.flexible * share;
            Put(child, axis, at, cell, control);
            at += cell + _spacing;
        }
    }

    /// <summary>
    /// A child keeping its own size is aligned within its cell: 40 wide in a cell of 100, centred,
    /// it starts 30 further in.
    /// </summary>
    void Put(Rectangle child, int axis, float at, float cell, bool control)
    {
        float size = control ? cell : child.rect.size[axis];
        Place(child, axis, at + (cell - size) * AlignmentOf(axis), size);
    }
}
