/*
 * Passes four pointer events on to one delegate each, reduced to the screen position; an unset
 * delegate is skipped.
 */
namespace Ostrel.UI;

/// <summary>Tells scripts of drags, with the place on the screen.</summary>
[ScriptSlots]
public class Drag : Component
{
    public delegate void OnBeginDragCall(Vector2 position);
    public delegate void OnDragCall(Vector2 position);
    public delegate void OnEndDragCall(Vector2 position);
    public delegate void OnDropCall(Vector2 position);

    public OnBeginDragCall onBeginDrag;
    public OnDragCall onDrag;
    public OnEndDragCall onEndDrag;
    public OnDropCall onDrop;

    public override void OnBeginDrag(PointerEvent e) => onBeginDrag?.Invoke(e.position);
    public override void OnDrag(PointerEvent e) => onDrag?.Invoke(e.position);
    public override void OnEndDrag(PointerEvent e) => onEndDrag?.Invoke(e.position);
    /// <summary>
    /// Comes to the object that something is dropped on, while the other three come to the one
    /// being dragged.
    /// </summary>
    public override void OnDrop(PointerEvent e) => onDrop?.Invoke(e.position);
}
