namespace ZizedOzoziru.UiKit;

/// <summary>Hears fingers that move over its element.</summary>
public sealed class SwipeGesture : Component
{
    /// <summary>How far since the last call, in the screen's own units, y down.</summary>
    public event Action<Vector2> moved;

    public override void OnDrag(PointerEvent e) => moved?.Invoke(new Vector2(e.delta.x, -e.delta.y) / UiRoot.Instance.contentScale);
}
