namespace Engine;

/// <summary>Something to click.</summary>
public class Button : Selectable
{
    public BoundEvent onClick = new();

    /// <summary>The click comes when the finger touches, not when it lifts: for what steers a game. Such buttons hear every finger.</summary>
    public bool clicksOnTouch;

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        if (clicksOnTouch && e.button == PointerEvent.Button.Left) Press();
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!clicksOnTouch && e.button == PointerEvent.Button.Left) Press();
    }

    public override void OnSubmit(InterfaceEvent e)
    {
        if (!IsActive() || !IsInteractable()) return;
        FlashPressed();
        Press();
    }

    void Press()
    {
        if (IsActive() && IsInteractable()) onClick.Invoke();
    }
}
