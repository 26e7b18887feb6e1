namespace Engine;

public sealed partial class PlayScope
{
    internal sealed record Kept(string name, Func<object> get, Action<object> set);

    internal static readonly List<Kept> settings = new();
    static readonly List<(Kept setting, object value)> snapshot = new();

    /// <summary>Host objects and components that games switched, with the switch as it was.</summary>
    static readonly Dictionary<EngineObject, bool> switched = new();

    /// <summary>Code of a closed game cannot change settings any more.</summary>
    internal static bool MayWrite => _current is not { isOpen: false };

    /// <summary>
    /// Registers a setting of the whole process, so that it is put back after a game. Every module does this for each of
    /// its settings when it starts; the setter asks <see cref="MayWrite"/> first. A table is given as a copy.
    /// </summary>
    public static void Setting<T>(string name, Func<T> get, Action<T> set) => settings.Add(new Kept(name, () => get(), v => set((T)v)));

    static void TakeSnapshot()
    {
        snapshot.Clear();
        foreach (Kept setting in settings) snapshot.Add((setting, setting.get()));
    }

    static void GiveBack()
    {
        foreach ((Kept setting, object value) in snapshot) Guard.Run(() => setting.set(value));
        snapshot.Clear();
        foreach ((EngineObject o, bool on) in switched)
        {
            if (o.destroyed) continue;
            if (o is GameObject g) g.SetActive(on);
            else if (o is Component c) c.enabled = on;
        }
        switched.Clear();
    }

    /// <summary>
    /// Whether a scene object is the host's own, seen from a game. What the host made and the game put below its own
    /// objects counts as the game's.
    /// </summary>
    static bool IsHosts(EngineObject o)
    {
        if (_current is null || o.owner is not null || Life.ObjectOf(o) is not { } holder || holder.isTemplate) return false;
        for (Transform t = holder._transform; t is not null; t = t._parent)
            if (t.holder.owner is not null) return false;
        return true;
    }

    /// <summary>Asked before an object or component is switched. A closed game leaves the host's objects alone.</summary>
    internal static bool MaySwitch(EngineObject o, bool now)
    {
        if (!IsHosts(o)) return true;
        if (!_current.isOpen) return false;
        switched.TryAdd(o, now);
        return true;
    }

    internal static bool MayDestroy(EngineObject o)
    {
        if (!IsHosts(o)) return true;
        Log.Error("The game '" + _current.name + "' may not destroy '" + o.name + "' (" + o.GetType().Name + "), which belongs to the client; switch it off instead");
        return false;
    }

    /// <summary>Games do not find what other games left behind.</summary>
    internal static bool MayFind(GameObject o) => _current is null || o.owner is null || o.owner == _current || o.owner.isOpen;

    internal static bool MayChangeScene(string name)
    {
        if (_current is null) return true;
        Log.Error("The game '" + _current.name + "' may not load the scene '" + name + "' alone: that would end the client's main scene. Load it as an added one");
        return false;
    }

    internal static bool MayQuit()
    {
        if (_current is not { } game) return true;
        if (game.isOpen) Dispatcher.PostAsHost(() => game.quitAsked?.Invoke());
        return false;
    }
}
