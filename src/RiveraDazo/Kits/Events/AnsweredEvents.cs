namespace RiveraDazo.Kits;

/// <summary>Events by name that give an answer: the last handler's.</summary>
/// <typeparam name="TSelf">The game's own class, so that each game has its own events.</typeparam>
public abstract class AnsweredEvents<TSelf>
{
    static readonly Dictionary<string, Func<object[], object>> events = new();

    public static void RegisterEvent(string name, Func<object[], object> handler) => events[name] = events.GetValueOrDefault(name) + handler;

    public static void RegisterEvent(Enum name, Func<object[], object> handler) => throw new NotImplementedException("Events are registered by name");

    public static object ExecuteEvent(string name, object[] args)
    {
        if (events.TryGetValue(name, out Func<object[], object> handler)) return handler(args);
        Log.Info("不存在名为 " + name + " 的事件，请先添加再执行");
        return null;
    }

    public static void UnRegisterEvent(string name, Func<object[], object> handler)
    {
        if (!events.TryGetValue(name, out Func<object[], object> held)) return;
        if (held - handler is { } left) events[name] = left;
        else events.Remove(name);
    }

    public static void DelEvent(string name) => events.Remove(name);
    public static void DelEventAll() => events.Clear();
}
