namespace Engine;

public sealed partial class EventSystem
{
    const float WheelStep = 100;

    static readonly List<GameObject> chain = new();

    readonly PointerEvent[] pointers =
    [
        new() { id = 0, button = PointerEvent.Button.Left },
        new() { id = -2, button = PointerEvent.Button.Right },
        new() { id = -3, button = PointerEvent.Button.Middle },
    ];

    /// <summary>Fingers after the first one that hold something.</summary>
    readonly List<PointerEvent> further = new();
    readonly InterfaceEvent keyEvent = new();
    bool placed;

    /// <summary>A finger that goes down on the client's own interface is not for the game below.</summary>
    internal static void KeepOwnPress()
    {
        if (!PlayScope.anyOpen || !Input.GetMouseButtonDown(0) || current is not { } system) return;
        GameObject touched = system.Under(new PointerEvent { position = Input.mousePosition }).gameObject;
        if (touched != null && touched.owner is null) Input.KeepFromGames();
    }

    /// <summary>The first thing below a pointer.</summary>
    PointerHit Under(PointerEvent e)
    {
        RaycastAll(e, hits);
        PointerHit first = hits.Count > 0 ? hits[0] : default;
        hits.Clear();
        return first;
    }

    internal static void StepCurrent()
    {
        if (current is { } system) system.Step();
    }

    void Step()
    {
        Canvas.PlaceAll();
        Vector2 position = Input.mousePosition;
        PointerEvent first = pointers[0];
        Vector2 delta = placed ? position - first.position : Vector2.zero;
        placed = true;
        first.position = position;
        PointerHit hit = Under(first);

        for (int i = 0; i < pointers.Length; i++)
        {
            PointerEvent e = pointers[i];
            e.position = position;
            e.delta = delta;
            e.hit = hit;
            e.scrollDelta = Input.mouseScroll * WheelStep;
            e.used = false;
            if (i == 0) Hover(e, hit.gameObject);
            if (Input.GetMouseButtonDown(i)) Press(e);
            else if (e.isDown && (delta.x != 0 || delta.y != 0)) Move(e);
            // Also when the release was missed, because the event system was off.
            if (e.isDown && !Input.GetMouseButton(i)) Release(e, Input.GetMouseButtonUp(i) && !Input.canceled);
        }

        StepFurther();
        if (first.scrollDelta.x != 0 || first.scrollDelta.y != 0) SendUp(hit.gameObject, Callback.OnScroll, first);
        StepSelected();
    }

    /// <summary>Fingers after the first one are for controls that are held at once, and for buttons that steer a game.</summary>
    void StepFurther()
    {
        for (int i = further.Count - 1; i >= 0; i--)
        {
            PointerEvent e = further[i];
            // Where its end was missed there is none any more, or one that has just begun.
            Touch touch = Array.Find(Input.touches, t => t.fingerId == e.id);
            if (touch.phase != TouchPhase.Began) Place(e, touch.position);
            if (touch.phase is TouchPhase.Moved or TouchPhase.Stationary)
            {
                if (e.delta != Vector2.zero) Move(e);
                continue;
            }
            further.RemoveAt(i);
            Release(e, touch.phase == TouchPhase.Ended);
        }
        foreach (Touch touch in Input.touches)
        {
            if (touch.fingerId == 0 || touch.phase != TouchPhase.Began) continue;
            var e = new PointerEvent { id = touch.fingerId, position = touch.position };
            Place(e, touch.position);
            if (!HearsAll(HandlerOf(e.hit.gameObject, Callback.OnPointerDown))) continue;
            further.Add(e);
            Press(e);
        }
    }

    void Place(PointerEvent e, Vector2 position)
    {
        (e.position, e.delta, e.used) = (position, position - e.position, false);
        e.hit = Under(e);
    }

    static bool HearsAll(GameObject control) =>
        control != null && (control.GetComponent<FurtherFingers>() != null || (control.GetComponent<Button>().Exists(out Button button) && button.clicksOnTouch));

    void StepSelected()
    {
        if (_selected is null) return;
        if (_selected == null || !_selected.activeInHierarchy) { Select(null); return; }
        keyEvent.used = false;
        Send(_selected, Callback.OnUpdateSelected, keyEvent);
        if (!keyEvent.used && Input.DeveloperKey(Key.Return)) Send(_selected, Callback.OnSubmit, keyEvent);
    }

    /// <summary>Exit from the old object up to the common parent, then enter down to the new one.</summary>
    static void Hover(PointerEvent e, GameObject now)
    {
        List<GameObject> old = e.hovered;
        if (old.Count > 0 ? (object)old[^1] == now && now != null : now == null) return;
        chain.Clear();
        if (now != null)
            for (Transform t = now.transform; t is not null; t = t._parent) chain.Insert(0, t.holder);
        int common = 0;
        while (common < old.Count && common < chain.Count && (object)old[common] == chain[common]) common++;
        for (int i = old.Count - 1; i >= common; i--)
        {
            GameObject left = old[i];
            old.RemoveAt(i);
            Send(left, Callback.OnPointerExit, e);
        }
        // Taken out first: a handler may move things, and the next step starts from this list.
        int first = old.Count;
        old.AddRange(chain.GetRange(common, chain.Count - common));
        for (int i = first; i < old.Count; i++) Send(old[i], Callback.OnPointerEnter, e);
    }

    void Press(PointerEvent e)
    {
        GameObject target = e.hit.gameObject;
        e.isDown = e.mayClick = true;
        e.dragging = false;
        e.useDragThreshold = true;
        e.pressPosition = e.position;
        e.pressHit = e.hit;
        e.clickTarget = HandlerOf(target, Callback.OnPointerClick);
        GameObject handler = HandlerOf(target, Callback.OnPointerDown), aimed = handler != null ? handler : e.clickTarget;
        float now = Clock.realtimeSinceStartup;
        e.clickCount = aimed != null && aimed == e.lastPressed && now - e.clickTime < multiClickTime ? e.clickCount + 1 : 1;
        e.clickTime = now;
        e.pressed = e.lastPressed = aimed;

        GameObject before = _selected;
        Send(handler, Callback.OnPointerDown, e);
        // A handler that chose a selection itself keeps it.
        if ((object)before == _selected) Select(aimed);

        e.dragged = HandlerOf(target, Callback.OnDrag);
        Send(e.dragged, Callback.OnInitializePotentialDrag, e);
    }

    /// <summary>
    /// Gives an element the first finger when that went down too early for it and nobody took it: the press comes now, where it was,
    /// and then the way since. For a stick that appears below a thumb.
    /// </summary>
    public static void GiveWaitingFinger(GameObject to)
    {
        if (current is { } system) system.GiveFinger(to);
    }

    void GiveFinger(GameObject to)
    {
        PointerEvent e = pointers[0];
        // One that belongs to the client stays unseen until it is lifted.
        if (!e.isDown || e.pressed != null || e.dragged != null || Input.keptFromGames) return;
        Vector2 now = e.position;
        e.position = e.pressPosition;
        e.hit = e.hit with { gameObject = to };
        Press(e);
        (e.position, e.delta) = (now, now - e.pressPosition);
        if (e.delta != Vector2.zero) Move(e);
    }

    void Move(PointerEvent e)
    {
        if (e.dragged == null) return;
        if (!e.dragging)
        {
            if (e.useDragThreshold && (e.position - e.pressPosition).magnitude <= dragThreshold) return;
            e.dragging = true;
            Send(e.dragged, Callback.OnBeginDrag, e);
            if (e.pressed != e.dragged)
            {
                GameObject pressed = e.pressed;
                e.pressed = e.clickTarget = null;
                e.mayClick = false;
                Send(pressed, Callback.OnPointerUp, e);
            }
        }
        Send(e.dragged, Callback.OnDrag, e);
    }

    /// <param name="e">The pointer.</param>
    /// <param name="complete">False when the press was broken off: then nothing is clicked and nothing dropped.</param>
    static void Release(PointerEvent e, bool complete)
    {
        e.isDown = false;
        GameObject under = e.hit.gameObject;
        Send(e.pressed, Callback.OnPointerUp, e);
        if (complete && e.mayClick && e.clickTarget != null && HandlerOf(under, Callback.OnPointerClick) == e.clickTarget)
            Send(e.clickTarget, Callback.OnPointerClick, e);
        else e.lastPressed = null;
        if (e.dragging)
        {
            if (complete) SendUp(under, Callback.OnDrop, e);
            Send(e.dragged, Callback.OnEndDrag, e);
        }
        e.dragging = e.mayClick = false;
        e.pressed = e.dragged = e.clickTarget = null;
    }
}
