namespace DrawPunchEnter;

/// <summary>Before the fight: a stroke over the ring begins it, like the button, and is already the first one.</summary>
public class SwipeStart : Component
{
    public Button button;

    public override void OnBeginDrag(PointerEvent e)
    {
        button.onClick.Invoke();
        e.pressed = e.dragged = null;
        EventSystem.GiveWaitingFinger(BattleWindow.Instance.pad);
    }

    /// <summary>Only who takes this is told that a stroke begins.</summary>
    public override void OnDrag(PointerEvent e) { }
}
