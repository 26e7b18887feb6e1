namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Part of the interface that a finger carries along.</summary>
public class DragUI : Component
{
    public Rectangle imgRect;
    public Vector3 offset;
    public Vector3 imgReduceScale = new(1.2f, 1.2f, 1), imgNormalScale = Vector3.one;

    public override void OnEnable() => Log.Info(imgRect);

    public override void OnPointerDown(PointerEvent e)
    {
        if (imgRect.ScreenToWorld(e.position, e.pressCamera, out Vector3 point)) offset = transform.position - point;
    }

    public override void OnDrag(PointerEvent e)
    {
        if (imgRect.ScreenToWorld(e.position, e.pressCamera, out Vector3 point)) transform.position = point + offset;
    }

    public override void OnPointerUp(PointerEvent e) => offset = Vector3.zero;
    public override void OnEndDrag(PointerEvent e) => offset = Vector3.zero;
    public override void OnPointerEnter(PointerEvent e) => imgRect.localScale = imgReduceScale;
    public override void OnPointerExit(PointerEvent e) => imgRect.localScale = imgNormalScale;
}
