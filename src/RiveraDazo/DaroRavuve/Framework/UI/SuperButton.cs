/*
 * Raises events of its own for enter, exit, down and up beside the click. Click and submit both go
 * through Press, which checks that the button can be used. On desktop Update also watches the
 * mouse button while isPointerEnter is set; on Android and iOS an exit is first checked against
 * the touches on the screen. Start finds the camera that this check needs.
 */
namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>A button that tells of every finger on it, and of one that lifts elsewhere.</summary>
public class SuperButton : Selectable
{
    [Serializable]
    public class ButtonClickedEvent : BoundEvent;

    [Stored("onClick")] ButtonClickedEvent m_OnClick = new();
    public BoundEvent onPointerEnter = new(), onPointerExit = new(), onPointerUp = new(), onPointerDown = new();
    [NotStored] public bool isPointerEnter;
    Camera myCamera;

    static bool isMobile => OperatingSystem.IsAndroid() || OperatingSystem.IsIOS();

    public ButtonClickedEvent onClick { get => m_OnClick; set => m_OnClick = value; }

    public override void Start()
    {
        base.Start();
        Canvas above = GetComponentInParent<Canvas>();
        // Stays null without a canvas above; IsPointerInSelf hands it on as it is.
        if (above != null) myCamera = above.rootCanvas.worldCamera;
    }

    public void Press()
    {
        if (IsActive() && IsInteractable()) m_OnClick.Invoke();
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (e.button == PointerEvent.Button.Left) Press();
    }

    public override void OnSubmit(InterfaceEvent e)
    {
        Press();
        // Asked again after Press, because a click callback may have switched the button off, and
        // then it must not flash.
        if (!IsActive() || !IsInteractable()) return;
        ShowState(State.Pressed, true);
        OnFinishSubmit();
    }

    /// <summary>It comes up again.</summary>
    void OnFinishSubmit() => FlashPressed();

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        onPointerEnter.Invoke();
        // Set after the callbacks have run, so they still see the old value; the exit does the
        // same.
        isPointerEnter = true;
    }

    // Kept: it never looks pressed, only highlighted.
    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerEnter(e);
        onPointerDown.Invoke();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerEnter(e);
        onPointerUp.Invoke();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        // A touch that still rests on the button has not left it.
        if (isMobile && IsPointerInSelf())
        {
            // The exit becomes an up: onPointerUp fires, onPointerExit does not, and
            // isPointerEnter stays true. The event is a blank one, without the data of the touch.
            OnPointerUp(new PointerEvent());
            return;
        }
        base.OnPointerExit(e);
        onPointerExit.Invoke();
        isPointerEnter = false;
    }

    public bool IsPointerInSelf()
    {
        if (!isMobile) return false;
        for (int i = 0; i < Input.touchCount; i++)
        {
            Touch touch = Input.GetTouch(i);
            // Both must hold for the same touch: the pointer is over some interface element, and
            // the touch lies within this rectangle.
            bool isOverUi = EventSystem.current.IsPointerOver(), isInside = ((Rectangle)transform).Contains(touch.position, myCamera);
            Log.Info(touch.fingerId + " " + touch.phase + " " + isOverUi + " " + isInside);
            if (isOverUi && isInside) return true;
        }
        return false;
    }

    public override void Update()
    {
        // Does nothing on mobile, where IsPointUp is false.
        if (isPointerEnter && IsPointUp()) OnPointerUp(new PointerEvent());
    }

    public static bool IsPointUp() => !isMobile && Input.GetMouseButtonUp(0);
}
