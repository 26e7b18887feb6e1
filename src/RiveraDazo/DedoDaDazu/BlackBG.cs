namespace DedoDaDazu;

/// <summary>The dark layer with a window. A press closes it, once it has been seen for a moment.</summary>
public class BlackBG : Component
{
    [NotStored] public Action onMouseDownAction;

    /// <summary>Presses count.</summary>
    [NotStored] public bool getMouseDown;

    public override void OnMouseDown()
    {
        if (getMouseDown) onMouseDownAction?.Invoke();
    }
}
