/*
 * Flips its state as the pointer goes down, not on the click, and raises On or Off before the
 * named event.
 */
namespace DrawBreak;

/// <summary>A button that each press switches over.</summary>
public class UIButtonSwitch : UIButton
{
    public BoundEvent On = new(), Off = new();

    [Stored] bool state;

    public bool State
    {
        get => state;
        // Setting the value it already has raises On or Off again.
        set
        {
            state = value;
            (value ? On : Off)?.Invoke();
        }
    }

    public override void OnPointerDown(PointerEvent e)
    {
        base.OnPointerDown(e);
        State = !State;
        if (!string.IsNullOrEmpty(eventName)) EventManager.EmitEventData(eventName, State);
    }
}
