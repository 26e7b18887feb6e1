using System.Threading;

namespace Engine;

/// <summary>Brings actions from any thread to the main one. They run in posted order, before the game's own <c>Update</c>.</summary>
public static class Dispatcher
{
    /// <summary>
    /// Lets <c>await</c> on the main thread continue there, under the play scope in which it began. Once that game has
    /// closed, nothing of it continues.
    /// </summary>
    internal sealed class Context(PlayScope scope) : SynchronizationContext
    {
        public readonly PlayScope scope = scope;
        public volatile bool isClosed;

        public override void Post(SendOrPostCallback call, object state) => Add(() => call(state), this);

        public override void Send(SendOrPostCallback call, object state)
        {
            if (MainThread.isCurrent) { call(state); return; }
            using var done = new ManualResetEventSlim();
            // Through the host's, because someone waits for it.
            Add(() => { try { call(state); } finally { done.Set(); } }, hostContext);
            done.Wait();
        }

        public override SynchronizationContext CreateCopy() => this;
    }

    [HostService]
    sealed class Runner : Component;

    static readonly object gate = new();
    internal static readonly Context hostContext = new(null);
    static List<(Action action, Context context)> waiting = new(), running = new();
    static Runner runner;

    public static bool exists => runner != null;

    /// <summary>A component that outlives every scene; others run their tasks on it.</summary>
    public static Component instance
    {
        get
        {
            if (runner != null) return runner;
            var o = new GameObject("Dispatcher");
            Objects.Persist(o);
            return runner = o.AddComponent<Runner>();
        }
    }

    /// <summary>Runs an action on the main thread, in the next frame at the latest. May be called on any thread.</summary>
    public static void Post(Action action)
    {
        ArgumentNullException.ThrowIfNull(action);
        Add(action, MainThread.isCurrent ? SynchronizationContext.Current as Context ?? hostContext : hostContext);
    }

    /// <summary>The same for what must happen even when the game whose code runs now has closed by then.</summary>
    internal static void PostAsHost(Action action) => Add(action, hostContext);

    static void Add(Action action, Context context)
    {
        lock (gate) waiting.Add((action, context));
    }

    internal static void Run()
    {
        lock (gate)
        {
            if (waiting.Count == 0) return;
            (running, waiting) = (waiting, running);
        }
        foreach ((Action action, Context context) in running)
        {
            if (context.isClosed) continue;
            PlayScope before = PlayScope.current;
            PlayScope.current = context.scope;
            Guard.Run(action);
            PlayScope.current = before;
        }
        running.Clear();
    }

    internal static void Begin() => SynchronizationContext.SetSynchronizationContext(hostContext);

    internal static void Stop()
    {
        lock (gate) waiting.Clear();
        runner = null;
    }
}
