namespace RiveraDazo.TinyFish;

/// <summary>For a list within another that scrolls the other way: the first step of a drag decides which of the two moves.</summary>
public class MainUIScrollRectInsideCtrl : Component
{
    public ScrollRectBase anotherScrollRect;

    /// <summary>This one scrolls up and down, the other to the side.</summary>
    public bool thisIsUpAndDown = true;
    [NotStored] public Action Event_OnClick;
    ScrollRectBase thisScrollRect;

    /// <summary>The next step is the first of a drag.</summary>
    bool bFirstDrag = true;

    public override void Awake() => thisScrollRect = GetComponent<ScrollRectBase>();

    ScrollRectBase moving => thisScrollRect.enabled ? thisScrollRect : anotherScrollRect;

    public override void OnBeginDrag(PointerEvent e)
    {
        if (anotherScrollRect != null) anotherScrollRect.enabled = false;
    }

    public override void OnDrag(PointerEvent e)
    {
        if (anotherScrollRect == null) return;
        if (bFirstDrag)
        {
            float angle = e.delta.magnitude < 1e-15f ? 0 : Vector2.Angle(e.delta, Vector2.up);
            bool isSideways = angle is > 45 and < 135;
            thisScrollRect.enabled = isSideways != thisIsUpAndDown;
            anotherScrollRect.enabled = !thisScrollRect.enabled;
            bFirstDrag = false;
            moving.OnBeginDragInternal(e);
        }
        moving.OnDragInternal(e);
    }

    public override void OnEndDrag(PointerEvent e)
    {
        if (anotherScrollRect == null) return;
        moving.OnEndDragInternal(e);
        thisScrollRect.enabled = anotherScrollRect.enabled = true;
        bFirstDrag = true;
    }

    public override void OnPointerClick(PointerEvent e) => Event_OnClick?.Invoke();
}
