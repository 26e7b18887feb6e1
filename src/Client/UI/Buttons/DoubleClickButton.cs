namespace Ostrel.UI;

/// <summary>Tells one click from two. A single click is told after the time in which a second one could come.</summary>
[ScriptSlots]
public class DoubleClickButton : Selectable
{
    [Serializable]
    public class ButtonClickedEvent : BoundEvent;

    /// <summary>Seconds that a click waits for a second one.</summary>
    const float Patience = 0.25f;

    [Stored] ButtonClickedEvent m_OnClick = new();
    [Stored] ButtonClickedEvent m_OnDoubleClick = new();

    public ButtonClickedEvent onClick { get => m_OnClick; set => m_OnClick = value; }
    public ButtonClickedEvent onDoubleClick { get => m_OnDoubleClick; set => m_OnDoubleClick = value; }

    public override void OnPointerClick(PointerEvent e)
    {
        if (e.button != PointerEvent.Button.Left || !IsActive() || !IsInteractable()) return;
        if (e.clickCount == 1) CallLater(nameof(SingleClick), Patience);
        else if (e.clickCount == 2)
        {
            CancelCalls(nameof(SingleClick));
            DoubleClick();
        }
    }

    public void SingleClick() => m_OnClick.Invoke();
    public void DoubleClick() => m_OnDoubleClick.Invoke();

    /// <summary>Only looks pressed: a submit is no click.</summary>
    public override void OnSubmit(InterfaceEvent e)
    {
        if (IsActive() && IsInteractable()) FlashPressed();
    }
}
