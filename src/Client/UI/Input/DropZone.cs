namespace Ostrel.UI;

/// <summary>A place that takes the items that scripts accept.</summary>
[ScriptSlots]
public class DropZone : Component
{
    public delegate bool OnAcceptEventHandler(object userData);

    public OnAcceptEventHandler onAccept;

    /// <summary>Kept: also an item whose drag was refused is offered.</summary>
    public override void OnDrop(PointerEvent e)
    {
        Draggable dropped = Draggable.Of(e);
        if (dropped == null || onAccept is null || !onAccept(dropped.getUserData?.Invoke())) return;
        // The end of its drag, which follows, puts it here.
        (dropped.parentToReturnTo, dropped.siblingIndex) = (transform, 0);
    }

    public override void OnDestroy() => onAccept = null;
}
