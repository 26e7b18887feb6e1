using System;
using System.Collections.Generic;
using System.Threading;

namespace Engine;

/// <summary>Brings actions from any thread to the main one. They run in posted order, before the game's own <c>Update</c>.</summary>
public static class Dispatcher
{
    /// <summary>Lets <c>await</c> on the main thread continue there.</summary>
    sealed class Context : SynchronizationContext
    {
        public override void Post(SendOrPostCallback call, object state) => Dispatcher.Post(() => call(state));

        public override void Send(SendOrPostCallback call, object state)
        {
            if (MainThread.isCurrent) { call(state); return; }
            using var done = new ManualResetEventSlim();
            Dispatcher.Post(() => { try { call(state); } finally { done.Set(); } });
            done.Wait();
        }

        public override SynchronizationContext CreateCopy() => this;
    }

    [HostService]
    sealed class Runner : Component;

    static readonly object gate = new();
    static List<(Action action, PlayScope scope)> waiting = new(), running = new();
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
        PlayScope scope = MainThread.isCurrent ? PlayScope.current : null;
        lock (gate) waiting.Add((action, scope));
    }

    internal static void Run()
    {
        lock (gate)
        {
            if (waiting.Count == 0) return;
            (running, waiting) = (waiting, running);
        }
        foreach ((Action action, PlayScope scope) in running)
        {
            if (scope is { ended: true }) continue;
            PlayScope before = PlayScope.current;
            PlayScope.current = scope;
            Guard.Run(action);
            PlayScope.current = before;
        }
        running.Clear();
    }

    internal static void Begin() => SynchronizationContext.SetSynchronizationContext(new Context());

    internal static void Stop()
    {
        lock (gate) waiting.Clear();
        runner = null;
    }
}
