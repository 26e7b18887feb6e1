/*
 * Keeps a list of callbacks under each name and calls them in the order in which they were added.
 * The type of the delegate decides who is called: a dispatch without a value passes over callbacks
 * that expect one, and the other way round. Names without callbacks are dispatched to nobody.
 */
namespace HarnqShuiGuanNew;

/// <summary>Events by name, with one value or none.</summary>
public static class EventManager
{
    static readonly Dictionary<string, List<Delegate>> events = new();

    public static void AddEvent(string name, Action callback) => Add(name, callback);
    public static void AddEvent<T>(string name, Action<T> callback) => Add(name, callback);

    public static void RemoveEvent(string name, Action callback) => Remove(name, callback);
    public static void RemoveEvent<T>(string name, Action<T> callback) => Remove(name, callback);

    public static void RemoveAllEvents() => events.Clear();

    public static void DispatchEvent(string name)
    {
        foreach (Action callback in Find(name).OfType<Action>()) callback();
    }

    public static void DispatchEvent<T>(string name, T arg)
    {
        foreach (Action<T> callback in Find(name).OfType<Action<T>>()) callback(arg);
    }

    static void Add(string name, Delegate callback)
    {
        // The first callback of a name creates its list. One that is added twice is also called
        // twice.
        if (!events.TryGetValue(name, out List<Delegate> all)) events[name] = all = [];
        all.Add(callback);
    }

    static void Remove(string name, Delegate callback)
    {
        // Delegates are equal by target and method, so a new one made from the same method is
        // found. One entry goes per call, and a name goes with its last entry.
        if (events.TryGetValue(name, out List<Delegate> all) && all.Remove(callback) && all.Count == 0) events.Remove(name);
    }

    // A copy, because a callback may take itself away.
    static Delegate[] Find(string name) => events.TryGetValue(name, out List<Delegate> all) ? [.. all] : [];
}
