namespace Engine;

/// <summary>Something to click.</summary>
public class Button : Selectable
{
    public BoundEvent onClick = new();

    public override void OnPointerClick(PointerEvent e)
    {
        if (e.button == PointerEvent.Button.Left) Press();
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
