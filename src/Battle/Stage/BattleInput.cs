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

    public override void Update() { if (s_EnableInput) UpdateTouch(); }

    /// <summary>A tap is one finger alone that lets go.</summary>
    public void UpdateTouch()
    {
        if (Input.touchCount == 1 && Input.GetTouch(0) is { phase: TouchPhase.Ended } touch) ExcuteOnClick(touch.position);
    }

    public void RegisterOnClickHandler(ClickHandler handler) => clickHandlers.Add(handler);
    public void DeregisterOnClickHandler(ClickHandler handler) => clickHandlers.Remove(handler);

    /// <summary>Asks the handlers, the newest first, until one uses the tap.</summary>
    public void ExcuteOnClick(Vector2 pos)
    {
        // Handlers may take themselves off, and others.
        for (int i = clickHandlers.Count - 1; i >= 0; i--)
            if (i < clickHandlers.Count && Guard.Ask(() => clickHandlers[i](pos), false)) return;
    }
}
