namespace ZirovUdaravuriru;

/// <summary>Follows the finger up and down.</summary>
public class TouchControl : Component
{
    Vector2 startPos;

    /// <summary>Pixels that count as a movement.</summary>
    public float minValue = 2;

    public override void Awake() => EventMgr.RegisterEvent(nameof(EventEnum.Init), _ => null);
    public override void OnPointerDown(PointerEvent e) => startPos = e.position;
    public override void OnBeginDrag(PointerEvent e) => startPos = e.position;
    public override void OnDrag(PointerEvent e) { if (Math.Abs(e.position.y - startPos.y) > minValue) startPos = e.position; }
}
