namespace RiveraDazo.DadUderu.Script;

/// <summary>Tells a script function of clicks. Drags end here and do nothing.</summary>
public class ZM_IEventSystemHandler : Component
{
    Action<PointerEvent> onPointerClick;

    /// <summary>The handler of an object, which gets one if it has none. (The name is fixed: scripts use it.)</summary>
    public static ZM_IEventSystemHandler AddOrGetPhysicsContainer(GameObject go) =>
        go.TryGetComponent(out ZM_IEventSystemHandler found) ? found : go.AddComponent<ZM_IEventSystemHandler>();

    public void SetupPointerClick(Action<PointerEvent> fn) => onPointerClick = fn;

    public override void OnPointerClick(PointerEvent e) => onPointerClick?.Invoke(e);
    public override void OnBeginDrag(PointerEvent e) { }
    public override void OnDrag(PointerEvent e) { }
    public override void OnEndDrag(PointerEvent e) { }
}
