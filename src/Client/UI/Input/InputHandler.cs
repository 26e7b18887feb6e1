namespace Ostrel.UI;

/// <summary>Holds a function that scripts set and call.</summary>
[ScriptSlots]
public class InputHandler : Component
{
    public delegate void OnHandler();

    public OnHandler onHandler;
}
