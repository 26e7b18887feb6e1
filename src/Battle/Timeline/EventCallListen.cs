using Ostrel.Battle;

/// <summary>Lets a script hear one kind of event of the skills. It listens to the first battle player that it meets.</summary>
public class EventCallListen : Component
{
    /// <summary>Gets the event's text, its episode and its object.</summary>
    [NotStored] public ScriptFunction luaFunction;
    public string EventName = "";

    /// <summary>Also listens where the player knows no such event.</summary>
    public bool CheckAndAdd;

    bool mIsRegisted;

    public override void Update()
    {
        if (mIsRegisted || string.IsNullOrEmpty(EventName)) return;
        BattlePlayer player = BattlePlayer.Instance;
        if (player == null || player.internalHandlers is not { } handlers) return;
        if (!handlers.TryGetValue(EventName, out BattlePlayer.InternalEventHandler before) && !CheckAndAdd) return;
        handlers[EventName] = before + OnEventHandler;
        mIsRegisted = true;
    }

    public override void OnDestroy()
    {
        BattlePlayer player = BattlePlayer.Instance;
        if (player == null || player.internalHandlers is not { } handlers || !handlers.TryGetValue(EventName, out BattlePlayer.InternalEventHandler all)) return;
        all -= OnEventHandler;
        if (all is null) handlers.Remove(EventName);
        else handlers[EventName] = all;
    }

    public void OnEventHandler(string param, Episode ep, EngineObject bindObject) => luaFunction?.Run(param, ep, bindObject);
}
