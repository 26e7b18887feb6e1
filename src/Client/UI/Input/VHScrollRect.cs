/// <summary>A list inside another one that scrolls the other way. The first movement decides which of them gets the whole drag.</summary>
[ScriptSlots]
public class VHScrollRect : ScrollView
{
    /// <summary>The outer list.</summary>
    public ScrollView parentScroll;

    /// <summary>This list scrolls up and down.</summary>
    public bool isVertical;
    bool isSelf;

    public override void OnBeginDrag(PointerEvent e)
    {
        // The first finger and the mouse are one pointer.
        float across = MathF.Abs(e.delta.x), along = MathF.Abs(e.delta.y);
        isSelf = isVertical ? across < along : across > along;
        if (isSelf) base.OnBeginDrag(e);
        else parentScroll.OnBeginDrag(e);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (isSelf) base.OnDrag(e);
        else parentScroll.OnDrag(e);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (isSelf) base.OnEndDrag(e);
        else parentScroll.OnEndDrag(e);
    }
}
