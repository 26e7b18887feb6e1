/*
 * Passes pointer events on an element to callbacks that others have registered. Each override
 * hands its event to Dispatch under one EventName, and the matching Register method files
 * callbacks under that same name, so the name alone joins the two sides. Callers reach the
 * listener through Get, then register and later unregister on it.
 */
using vusk.MiniGameBase;

namespace vusk.DevurOzeze;

/// <summary>Tells callbacks what the pointer does on an element.</summary>
public class SceneUiEventTriggerListener : NamedEvents<SceneUiEventTriggerListener.EventName>
{
    /// <summary>
    /// A further kind of event needs a name here, a Register and UnRegister pair, and an override
    /// that dispatches it.
    /// </summary>
    public enum EventName { PointerEnter, BeginDrag, Drag, EndDrag }

    protected override NamedEvent<T> Make<T>() => new SceneUiEventTriggerEvent<T>();

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static SceneUiEventTriggerListener Get(GameObject go) => On<SceneUiEventTriggerListener>(go);

    /// <summary>
    /// Callbacks take a PointerEvent because that is what the overrides below pass to Dispatch.
    /// </summary>
    public void RegisterPointerEnter(Action<PointerEvent> action) => Register(EventName.PointerEnter, action);
    public void UnRegisterPointerEnter(Action<PointerEvent> action) => UnRegister(EventName.PointerEnter, action);
    public void RegisterBeginDrag(Action<PointerEvent> action) => Register(EventName.BeginDrag, action);
    public void UnRegisterBeginDrag(Action<PointerEvent> action) => UnRegister(EventName.BeginDrag, action);
    public void RegisterDrag(Action<PointerEvent> action) => Register(EventName.Drag, action);
    public void UnRegisterDrag(Action<PointerEvent> action) => UnRegister(EventName.Drag, action);
    public void RegisterEndDrag(Action<PointerEvent> action) => Register(EventName.EndDrag, action);
    public void UnRegisterEndDrag(Action<PointerEvent> action) => UnRegister(EventName.EndDrag, action);

    public override void OnPointerEnter(PointerEvent e) => Dispatch(EventName.PointerEnter, e);
    public override void OnBeginDrag(PointerEvent e) => Dispatch(EventName.BeginDrag, e);
    public override void OnDrag(PointerEvent e) => Dispatch(EventName.Drag, e);
    public override void OnEndDrag(PointerEvent e) => Dispatch(EventName.EndDrag, e);
}
