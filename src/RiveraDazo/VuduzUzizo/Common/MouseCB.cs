/*
 * Hands the engine's mouse messages to delegates, each with this object as argument, so one
 * handler can serve many objects. A delegate nobody has set is passed over.
 */
namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>Tells others what the pointer does to its object.</summary>
public class MouseCB : Component
{
    public Action<GameObject> Enter, Over, Exit, Down, Drag, Up;

    public override void OnMouseEnter() => Enter?.Invoke(gameObject);
    public override void OnMouseOver() => Over?.Invoke(gameObject);
    public override void OnMouseExit() => Exit?.Invoke(gameObject);
    public override void OnMouseDown() => Down?.Invoke(gameObject);
    public override void OnMouseDrag() => Drag?.Invoke(gameObject);
    public override void OnMouseUp() => Up?.Invoke(gameObject);
}
