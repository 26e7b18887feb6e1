namespace Ostrel.UI;

/// <summary>Tells what the pointer and the selection do on its object.</summary>
[ScriptSlots]
public class EventTriggerListener : Component
{
    public delegate void VoidDelegate(GameObject go);

    public event VoidDelegate onClick, onDown, onEnter, onExit, onUp, onSelect, onUpdateSelect;

    /// <summary>The listener of an object; it gets one when it has none.</summary>
    public static EventTriggerListener Get(GameObject go) => go.TryGetComponent(out EventTriggerListener found) ? found : go.AddComponent<EventTriggerListener>();

    public override void OnPointerClick(PointerEvent e) => onClick?.Invoke(gameObject);
    public override void OnPointerDown(PointerEvent e) => onDown?.Invoke(gameObject);
    public override void OnPointerEnter(PointerEvent e) => onEnter?.Invoke(gameObject);
    public override void OnPointerExit(PointerEvent e) => onExit?.Invoke(gameObject);
    public override void OnPointerUp(PointerEvent e) => onUp?.Invoke(gameObject);
    public override void OnSelect(InterfaceEvent e) => onSelect?.Invoke(gameObject);
    public override void OnUpdateSelected(InterfaceEvent e) => onUpdateSelect?.Invoke(gameObject);
}
