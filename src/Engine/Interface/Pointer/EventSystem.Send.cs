/*
 * Delivers interface events to components. HandlerOf climbs from an object to the nearest active
 * one with a live component for the callback, Send calls the callback on one given object, and
 * SendUp joins the two. CallOf supplies the delegate that turns a callback value into the typed
 * call.
 */
namespace Engine;

public sealed partial class EventSystem
{
    /// <summary>
    /// The lambdas are static and capture nothing, so their delegates can be reused between events.
    /// Pointer and drag callbacks cast the event, so passing another kind throws when the call is
    /// made; a callback not listed throws here.
    /// </summary>
    static Action<Component, InterfaceEvent> CallOf(Callback callback) => callback switch
    {
        Callback.OnPointerEnter => static (c, e) => c.OnPointerEnter((PointerEvent)e),
        Callback.OnPointerExit => static (c, e) => c.OnPointerExit((PointerEvent)e),
        Callback.OnPointerDown => static (c, e) => c.OnPointerDown((PointerEvent)e),
        Callback.OnPointerUp => static (c, e) => c.OnPointerUp((PointerEvent)e),
        Callback.OnPointerClick => static (c, e) => c.OnPointerClick((PointerEvent)e),
        Callback.OnInitializePotentialDrag => static (c, e) => c.OnInitializePotentialDrag((PointerEvent)e),
        Callback.OnBeginDrag => static (c, e) => c.OnBeginDrag((PointerEvent)e),
        Callback.OnDrag => static (c, e) => c.OnDrag((PointerEvent)e),
        Callback.OnEndDrag => static (c, e) => c.OnEndDrag((PointerEvent)e),
        Callback.OnDrop => static (c, e) => c.OnDrop((PointerEvent)e),
        Callback.OnScroll => static (c, e) => c.OnScroll((PointerEvent)e),
        Callback.OnSelect => static (c, e) => c.OnSelect(e),
        Callback.OnDeselect => static (c, e) => c.OnDeselect(e),
        Callback.OnUpdateSelected => static (c, e) => c.OnUpdateSelected(e),
        Callback.OnSubmit => static (c, e) => c.OnSubmit(e),
        _ => throw new ArgumentException(callback + " is no event of the interface"),
    };

    /// <summary>Sends an event to every enabled component of an object that handles it.</summary>
    /// <returns>Whether any does.</returns>
    public static bool Send(GameObject to, Callback callback, InterfaceEvent e) =>
        to != null && to.activeInHierarchy && to.Send(callback, e, CallOf(callback));

    /// <summary>The nearest object upward that handles an event, or null.</summary>
    public static GameObject HandlerOf(GameObject from, Callback callback)
    {
        if (from == null) return null;
        // The climb starts at the object itself and passes over inactive ones: a press on a label
        // without a handler reaches the button above it.
        for (Transform t = from.transform; t is not null; t = t._parent)
            if (t.holder.activeInHierarchy && Handles(t.holder, callback)) return t.holder;
        return null;
    }

    /// <summary>
    /// Having the callback is not enough for an EventTrigger: it must also listen for this one, or
    /// it would end the climb and keep the event from a handler further up.
    /// </summary>
    static bool Handles(GameObject o, Callback callback)
    {
        foreach (Component part in o.parts)
            if (part.live && part.info.Has(callback) && (part is not EventTrigger trigger || trigger.Listens(callback))) return true;
        return false;
    }

    /// <summary>Sends an event to the nearest object upward that handles it, and tells which one that was.</summary>
    public static GameObject SendUp(GameObject from, Callback callback, InterfaceEvent e)
    {
        // Without a handler this is null; Send then does nothing and the caller gets null.
        // Otherwise the object found before the event is returned, whatever the callbacks do to
        // it.
        GameObject handler = HandlerOf(from, callback);
        Send(handler, callback, e);
        return handler;
    }
}
