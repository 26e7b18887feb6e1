/*
 * Keeps one list of pending calls, which Run goes through against the scaled clock. Entries are
 * set to null when finished or cancelled and removed at the end of Run, so a called method may add
 * or cancel without shifting the indices in use.
 */
using System.Reflection;

namespace Engine;

/// <summary>Calls by method name after some scaled seconds.</summary>
static class DelayedCalls
{
    sealed class Entry
    {
        public Component target;
        public MethodInfo method;
        public double due;
        public float every;
        public long since;
        public readonly StartedBy startedBy = StartedBy.now;
    }

    static readonly List<Entry> all = new();

    public static void Add(Component target, string method, float seconds, float every)
    {
        MainThread.Check();
        MethodInfo found = CallByName.Find(target.GetType(), method, false);
        if (found is null)
        {
            Log.Error("'" + target.name + "' has no method '" + method + "' in " + target.GetType().Name + " to call later", target);
            return;
        }
        // The frame number keeps even a delay of 0 out of the present frame.
        all.Add(new Entry { target = target, method = found, due = Clock.exactTime + seconds, every = every, since = Clock.frameCount });
    }

    public static void Cancel(Component target, string method)
    {
        // Compares identity, because with the engine's own equality all destroyed targets would
        // match each other.
        for (int i = 0; i < all.Count; i++)
            if (all[i] is { } e && (object)e.target == target && (method is null || e.method.Name == method)) all[i] = null;
    }

    public static bool Has(Component target, string method) =>
        all.Exists(e => e is not null && (object)e.target == target && (method is null || e.method.Name == method));

    public static void CancelOwnedBy(PlayScope scope)
    {
        for (int i = 0; i < all.Count; i++)
            if (all[i]?.startedBy.EndsWith(scope) == true) all[i] = null;
    }

    public static void Run()
    {
        int count = all.Count;
        for (int i = 0; i < count; i++)
        {
            // Again and again while it is due: a call every 0.01 s comes several times in a frame.
            while (all[i] is { } e && e.since != Clock.frameCount && Clock.exactTime >= e.due)
            {
                // Moved on before the call, so the method can cancel its own repeats. Counting
                // from due avoids drift: due at 1.00 every 0.01, a frame at 1.035 makes four calls
                // and leaves 1.04.
                if (e.every > 0) e.due += e.every;
                else all[i] = null;
                CallByName.Invoke(e.target, e.method, null);
            }
        }
        all.RemoveAll(static e => e is null);
    }

    internal static void Reset() => all.Clear();
}
