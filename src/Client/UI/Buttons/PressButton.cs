namespace Ostrel.UI;

/// <summary>Tells when it is pressed and when it is let go, wherever the finger is by then.</summary>
[ScriptSlots]
public class PressButton : Selectable
{
    [Serializable]
    public class PressEvent : BoundEvent;

    [Serializable]
    public class ExitEvent : BoundEvent;

    [Stored] PressEvent m_OnPress = new();
    [Stored] ExitEvent m_OnExit = new();

    public PressEvent onPress { get => m_OnPress; set => m_OnPress = value; }
    public ExitEvent onExit { get => m_OnExit; set => m_OnExit = value; }

    public override void OnPointerDown(PointerEvent e)
    {
        if (!IsInteractable()) return;
        base.OnPointerDown(e);
        m_OnPress.Invoke();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        // Also when it was locked while it was held, or it would look pressed as soon as it works again.
        base.OnPointerUp(e);
        if (IsInteractable()) m_OnExit.Invoke();
    }

    /// <summary>Only looks pressed: a submit is no press.</summary>
    public override void OnSubmit(InterfaceEvent e)
    {
        if (IsActive() && IsInteractable()) FlashPressed();
    }
}
