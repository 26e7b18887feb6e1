/*
 * Passes pointer and selection events on one object to callbacks that others assign. Get finds or
 * adds the listener, the Enable methods set a switch for a kind of event, and each handler looks
 * at its switch when the event arrives. A callback left null is skipped. Deselection has no switch
 * and is always passed on.
 */
namespace BrushStrokeEnter;

/// <summary>Hands the pointer's events on an object to callbacks, each of which can be switched off.</summary>
public class EventTriggerListener : Component
{
    /// <summary>
    /// A click carries both the object and the event; the presses and drags below carry only the
    /// event, and entering, leaving and selecting only the object.
    /// </summary>
    public Action<GameObject, PointerEvent> onClickPointer;
    public Action<GameObject> onClick, onEnter, onExit, onSelect, onNoSelect, onUpdateSelect;
    public Action<PointerEvent> onDown, onUp, onInitializePotentialDrag, onBeginDrag, onDrag, onEndDrag;

    /// <summary>Never called: a phone has no keys that move a selection.</summary>
    public Action<InterfaceEvent> onMove;
    bool enableClickEvent = true, enableDownEvent = true, enableEnterEvent = true, enableExitEvent = true, enableUpEvent = true, enableSelectEvent = true;
    /// <summary>
    /// The switch for a potential drag has no method of its own and changes only through
    /// EnableAllEvent.
    /// </summary>
    bool enableUpdateSelectEvent = true, enableBeginDragEvent = true, enableDragEvent = true, enableEndDragEvent = true, enableMoveEvent = true, enableInitializePotentialDragEvent = true;

    /// <summary>
    /// All who ask for the same object share one listener, so assigning a callback with = replaces
    /// what another has set, while += keeps it.
    /// </summary>
    public static EventTriggerListener Get(GameObject go)
    {
        EventTriggerListener found = go.GetComponent<EventTriggerListener>();
        return found != null ? found : go.AddComponent<EventTriggerListener>();
    }

    /// <summary>
    /// Switching off leaves the callbacks in place, so switching on again resumes them; events that
    /// came in between are not made up for.
    /// </summary>
    public void EnableClickEvent(bool on) => enableClickEvent = on;
    public void EnableDownEvent(bool on) => enableDownEvent = on;
    public void EnableEnterEvent(bool on) => enableEnterEvent = on;
    public void EnableExitEvent(bool on) => enableExitEvent = on;
    public void EnableUpEvent(bool on) => enableUpEvent = on;
    public void EnableSelectEvent(bool on) => enableSelectEvent = on;
    public void EnableUpdateSelectEvent(bool on) => enableUpdateSelectEvent = on;
    public void EnableBeginDragEvent(bool on) => enableBeginDragEvent = on;
    public void EnableDragEvent(bool on) => enableDragEvent = on;
    public void EnableEndDragEvent(bool on) => enableEndDragEvent = on;
    public void EnableMoveEvent(bool on) => enableMoveEvent = on;

    /// <summary>
    /// One chain sets all the switches, so a new one has to be added here too.
    /// </summary>
    public void EnableAllEvent(bool on) =>
        enableClickEvent = enableDownEvent = enableEnterEvent = enableExitEvent = enableUpEvent = enableSelectEvent = enableUpdateSelectEvent =
            enableBeginDragEvent = enableDragEvent = enableEndDragEvent = enableMoveEvent = enableInitializePotentialDragEvent = on;

    public override void OnPointerClick(PointerEvent e)
    {
        // Tested once for both callbacks: if onClick switches clicks off, onClickPointer still
        // gets this one.
        if (!enableClickEvent) return;
        onClick?.Invoke(gameObject);
        onClickPointer?.Invoke(gameObject, e);
    }

    public override void OnPointerDown(PointerEvent e) { if (enableDownEvent) onDown?.Invoke(e); }
    public override void OnPointerUp(PointerEvent e) { if (enableUpEvent) onUp?.Invoke(e); }
    public override void OnPointerEnter(PointerEvent e) { if (enableEnterEvent) onEnter?.Invoke(gameObject); }
    public override void OnPointerExit(PointerEvent e) { if (enableExitEvent) onExit?.Invoke(gameObject); }
    public override void OnSelect(InterfaceEvent e) { if (enableSelectEvent) onSelect?.Invoke(gameObject); }
    /// <summary>
    /// Runs even after EnableAllEvent(false).
    /// </summary>
    public override void OnDeselect(InterfaceEvent e) => onNoSelect?.Invoke(gameObject);
    public override void OnUpdateSelected(InterfaceEvent e) { if (enableUpdateSelectEvent) onUpdateSelect?.Invoke(gameObject); }
    public override void OnInitializePotentialDrag(PointerEvent e) { if (enableInitializePotentialDragEvent) onInitializePotentialDrag?.Invoke(e); }
    public override void OnBeginDrag(PointerEvent e) { if (enableBeginDragEvent) onBeginDrag?.Invoke(e); }
    public override void OnDrag(PointerEvent e) { if (enableDragEvent) onDrag?.Invoke(e); }
    public override void OnEndDrag(PointerEvent e) { if (enableEndDragEvent) onEndDrag?.Invoke(e); }
}
