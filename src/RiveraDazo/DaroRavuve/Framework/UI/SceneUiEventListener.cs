namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>
/// Calls code for what happens to an element: with its object, and with the event. Drags and the wheel go on to who would have had them.
/// </summary>
public class SceneUiEventListener : Component
{
    const string Click = "_onClick ";

    /// <summary>Names of the callbacks that are set; only the click is noted.</summary>
    [NotStored] public string _Event = "";
    Action<GameObject> _onClick;

    public Action<GameObject> onDown, onEnter, onExit, onUp, onSelect, onUpdateSelect, onBeginDrag, onDeselect, onDrag, onEndDrag, onInitializePotentialDrag, onScroll, onSubmit;

    /// <summary>Gets this object, and what was dropped on it.</summary>
    public Action<GameObject, GameObject> onDrop;

    public Action<PointerEvent> onClickEvent, onDownEvent, onEnterEvent, onExitEvent, onUpEvent, onBeginDragEvent, onDragEvent, onDropEvent, onEndDragEvent, onInitializePotentialDragEvent, onScrollEvent;
    public Action<InterfaceEvent> onSelectEvent, onUpdateSelectEvent, onDeselectEvent, onSubmitEvent;

    // Kept for who sets them: no key moves from element to element or cancels.
    public Action<GameObject> onMove, onCancel;
    public Action<InterfaceEvent> onMoveEvent, onCancelEvent;

    GameObject iInitializePotentialDragHandler, iBeginDragHandler, iEndDragHandler, iDragHandler, iScrollHandler;

    public Action<GameObject> onClick
    {
        get => _onClick;
        set
        {
            _onClick = value;
            if (value is null) _Event = _Event.Replace(Click, "");
            else if (!_Event.Contains(Click)) _Event += Click;
        }
    }

    /// <summary>The listener of an object, which gets one if it has none.</summary>
    public static SceneUiEventListener Get(GameObject go)
    {
        if (go.TryGetComponent(out SceneUiEventListener found)) return found;
        var listener = go.AddComponent<SceneUiEventListener>();
        if (go.transform.parent != null) listener.FindHandlers(go.transform.parent.gameObject);
        return listener;
    }

    void FindHandlers(GameObject above)
    {
        iInitializePotentialDragHandler = EventSystem.HandlerOf(above, Callback.OnInitializePotentialDrag);
        iBeginDragHandler = EventSystem.HandlerOf(above, Callback.OnBeginDrag);
        iEndDragHandler = EventSystem.HandlerOf(above, Callback.OnEndDrag);
        iDragHandler = EventSystem.HandlerOf(above, Callback.OnDrag);
        iScrollHandler = EventSystem.HandlerOf(above, Callback.OnScroll);
    }

    void Tell<T>(Action<GameObject> plain, Action<T> full, T e)
    {
        plain?.Invoke(gameObject);
        full?.Invoke(e);
    }

    public override void OnPointerClick(PointerEvent e) => Tell(_onClick, onClickEvent, e);
    public override void OnPointerDown(PointerEvent e) => Tell(onDown, onDownEvent, e);
    public override void OnPointerEnter(PointerEvent e) => Tell(onEnter, onEnterEvent, e);
    public override void OnPointerExit(PointerEvent e) => Tell(onExit, onExitEvent, e);
    public override void OnPointerUp(PointerEvent e) => Tell(onUp, onUpEvent, e);
    public override void OnSelect(InterfaceEvent e) => Tell(onSelect, onSelectEvent, e);
    public override void OnUpdateSelected(InterfaceEvent e) => Tell(onUpdateSelect, onUpdateSelectEvent, e);
    public override void OnDeselect(InterfaceEvent e) => Tell(onDeselect, onDeselectEvent, e);
    public override void OnSubmit(InterfaceEvent e) => Tell(onSubmit, onSubmitEvent, e);

    public override void OnDrop(PointerEvent e)
    {
        onDrop?.Invoke(gameObject, e.dragged);
        onDropEvent?.Invoke(e);
    }

    /// <summary>What the object above would have had without this listener, it gets too.</summary>
    void Pass(Action<GameObject> plain, Action<PointerEvent> full, GameObject handler, Callback kind, PointerEvent e)
    {
        Tell(plain, full, e);
        EventSystem.Send(handler, kind, e);
    }

    public override void OnInitializePotentialDrag(PointerEvent e) =>
        Pass(onInitializePotentialDrag, onInitializePotentialDragEvent, iInitializePotentialDragHandler, Callback.OnInitializePotentialDrag, e);

    public override void OnBeginDrag(PointerEvent e) => Pass(onBeginDrag, onBeginDragEvent, iBeginDragHandler, Callback.OnBeginDrag, e);
    public override void OnDrag(PointerEvent e) => Pass(onDrag, onDragEvent, iDragHandler, Callback.OnDrag, e);
    public override void OnEndDrag(PointerEvent e) => Pass(onEndDrag, onEndDragEvent, iEndDragHandler, Callback.OnEndDrag, e);
    public override void OnScroll(PointerEvent e) => Pass(onScroll, onScrollEvent, iScrollHandler, Callback.OnScroll, e);
}
