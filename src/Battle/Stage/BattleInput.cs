namespace Ostrel.Battle;

/// <summary>Taps on the stage.</summary>
[ScriptSlots]
public class BattleInput : Component
{
    /// <summary>Returns true when it used the tap.</summary>
    public delegate bool ClickHandler(Vector2 pos);

    public static bool s_EnableInput = true;

    public BattleComponentHub hub;
    public List<ClickHandler> clickHandlers = new();

    public void RegisterOnClickHandler(ClickHandler handler) { }
    public void DeregisterOnClickHandler(ClickHandler handler) { }

    /// <summary>Asks the handlers, the newest first, until one uses the tap.</summary>
    public void ExcuteOnClick(Vector2 pos) { }
}
