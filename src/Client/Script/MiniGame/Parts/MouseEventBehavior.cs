namespace vusk.MiniGameBase;

/// <summary>Tells by name what the pointer does on the object's collider.</summary>
public class MouseEventBehavior : Component
{
    public BoundEvent<string> onMouseEvent = new();

    public override void OnMouseDown() => onMouseEvent.Invoke(nameof(OnMouseDown));
    public override void OnMouseUp() => onMouseEvent.Invoke(nameof(OnMouseUp));
    public override void OnMouseEnter() => onMouseEvent.Invoke(nameof(OnMouseEnter));
    public override void OnMouseExit() => onMouseEvent.Invoke(nameof(OnMouseExit));
}
