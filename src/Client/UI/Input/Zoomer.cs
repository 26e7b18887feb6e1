namespace Ostrel.UI;

/// <summary>Tells the steps of the mouse wheel, with the point under the pointer.</summary>
[ScriptSlots]
public class Zoomer : Component
{
    public delegate void OnZoomEventHandler(Vector2 position, float delta);

    public OnZoomEventHandler onZoom;

    public override void Update()
    {
        float step = Input.mouseScroll.y;
        if (step == 0 || onZoom is null) return;
        ((Rectangle)transform).ScreenToLocal(Input.mousePosition, null, out Vector2 point);
        onZoom(point, step);
    }
}
