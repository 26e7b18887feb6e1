using System;
using System.Collections.Generic;

namespace Engine;

/// <summary>
/// What belongs to one opened mini-game. While a scope is current, everything that is made belongs to it; at its end the
/// settings of the process go back to what they were.
/// </summary>
public sealed partial class PlayScope
{
    sealed record Kept(string name, Func<object> get, Action<object> set);

    static readonly List<Kept> settings = new();

    /// <summary>The game whose code runs now, or null for the host's.</summary>
    public static PlayScope current { get; internal set; }

    public bool ended { get; private set; }

    /// <summary>Code of a closed game cannot change settings any more.</summary>
    internal static bool MayWrite => current is not { ended: true };

    /// <summary>
    /// Registers a setting of the whole process, so that it is put back after a game. Every module does this for each of
    /// its settings when it starts.
    /// </summary>
    public static void Setting<T>(string name, Func<T> get, Action<T> set) => settings.Add(new Kept(name, () => get(), v => set((T)v)));

    internal static bool MayDestroy(EngineObject o) => true;
    internal static bool MayFind(GameObject o) => true;
    internal static bool MayChangeScene(string name) => true;
    internal static bool MayQuit() => true;

    internal static void Reset()
    {
        settings.Clear();
        current = null;
        Setting("log switch", () => Log.enabled, v => Log.enabled = v);
        Setting("log filter", () => Log.filter, v => Log.filter = v);
    }
}
