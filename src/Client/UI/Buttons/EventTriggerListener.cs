namespace Ostrel.UI;

/// <summary>Tells what the pointer and the selection do on its object.</summary>
[ScriptSlots]
public class EventTriggerListener : Component
{
    public delegate void VoidDelegate(GameObject go);

    public event VoidDelegate onClick, onDown, onEnter, onExit, onUp, onSelect, onUpdateSelect;

    Action<VoidDelegate> tell;

    /// <summary>The listener of an object; it gets one when it has none.</summary>
    public static EventTriggerListener Get(GameObject go) => go.TryGetComponent(out EventTriggerListener found) ? found : go.AddComponent<EventTriggerListener>();

    public override void OnPointerClick(PointerEvent e) => Tell(onClick);
    public override void OnPointerDown(PointerEvent e) => Tell(onDown);
    public override void OnPointerEnter(PointerEvent e) => Tell(onEnter);
    public override void OnPointerExit(PointerEvent e) => Tell(onExit);
    public override void OnPointerUp(PointerEvent e) => Tell(onUp);
    public override void OnSelect(InterfaceEvent e) => Tell(onSelect);
    public override void OnUpdateSelected(InterfaceEvent e) => Tell(onUpdateSelect);

    // Made once, as events come often.
    void Tell(VoidDelegate listeners) => Guard.Each(listeners, tell ??= one => one(gameObject), this);
}
