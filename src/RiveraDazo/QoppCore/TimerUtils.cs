using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace ZizedOzoziru.QoppCore;

/// <summary>
/// <see cref="Timers"/> with a lock: after a game has put everything back, late calls of its old parts must not start anything.
/// </summary>
public static class TimerUtils
{
    public static bool RemoveLock;

    /// <param name="internal2">The interval. (The name is fixed.)</param>
    /// <param name="repeat">So many times; 0 without end.</param>
    public static void Add(float internal2, int repeat, Action<object> callback)
    {
        if (!IsLocked("Add")) Timers.Add(internal2, repeat, callback);
    }

    public static void AddUpdate(Action<object> callback)
    {
        if (!IsLocked("AddUpdate")) Timers.AddUpdate(callback);
    }

    public static void Remove(Action<object> callback)
    {
        if (!IsLocked("Remove")) Timers.Remove(callback);
    }

    static bool IsLocked(string call)
    {
        if (RemoveLock) Log.Info("Lock when " + call + " ");
        return RemoveLock;
    }
}
