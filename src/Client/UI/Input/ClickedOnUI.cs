/*
 * Turns a click into a point in the rectangle's own space and hands it to a delegate that scripts
 * set; the emptied mesh leaves nothing to draw.
 */
namespace Ostrel.UI;

/// <summary>An invisible area that tells where in itself it was clicked.</summary>
[ScriptSlots]
public class ClickedOnUI : Graphic, IRaycastFilter
{
    public delegate void OnMouseClickEventHandler(Vector2 position);

    public OnMouseClickEventHandler onMouseClick;

    public override void OnPointerClick(PointerEvent e)
    {
        if (rectangle.ScreenToLocal(e.position, e.pressCamera, out Vector2 local)) onMouseClick?.Invoke(local);
    }

    /// <summary>
    /// The local point is discarded, as only the success of the conversion counts.
    /// </summary>
    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera) => rectangle.ScreenToLocal(sp, eventCamera, out _);

    public override void OnPopulateMesh(MeshBuffer mesh) => mesh.Clear();
}
