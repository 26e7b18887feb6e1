using System.Threading;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>Work on other threads, a few pieces at a time, and the way back to the main one.</summary>
public class ThreadedWork
{
    public int maxThreads = 8;
    int numThreads;

    readonly List<Action> _actions = new(), _currentActions = new();
    readonly List<DelayedQueueItem> _delayed = new(), _currentDelayed = new();

    /// <summary>Runs an action on the main thread in its next frame. May be called on any thread, like all here but <see cref="Update"/>.</summary>
    /// <param name="time">Seconds of game time to wait.</param>
    public void QueueOnMainThread(Action action, float time = 0)
    {
        if (time == 0) lock (_actions) _actions.Add(action);
        else lock (_delayed) _delayed.Add(new DelayedQueueItem { time = Clock.time + time, action = action });
    }

    /// <summary>
    /// Runs an action on a thread of the pool. It holds up its caller while <see cref="maxThreads"/> others run, so the main thread
    /// may only bring actions that are over soon and never wait for it.
    /// </summary>
    /// <returns>Always null; the caller cannot reach the thread.</returns>
    public Thread RunAsync(Action a)
    {
        while (!TakePlace()) Thread.Sleep(1);
        Background.Run(() => RunAction(a));
        return null;
    }

    bool TakePlace()
    {
        if (Interlocked.Increment(ref numThreads) <= maxThreads) return true;
        Interlocked.Decrement(ref numThreads);
        return false;
    }

    void RunAction(Action a)
    {
        // Kept: whoever wants to know of a failure tells it himself.
        try { a(); }
        catch { }
        finally { Interlocked.Decrement(ref numThreads); }
    }

    /// <summary>One frame on the main thread. What the actions queue themselves waits for the next.</summary>
    public void Update()
    {
        lock (_actions)
        {
            _currentActions.Clear();
            _currentActions.AddRange(_actions);
            _actions.Clear();
        }
        // One that fails must not take the others with it: some of them end requests that somebody waits for.
        foreach (Action action in _currentActions) Guard.Run(action);

        lock (_delayed)
        {
            float now = Clock.time;
            _currentDelayed.Clear();
            _currentDelayed.AddRange(_delayed.Where(item => item.time <= now));
            _delayed.RemoveAll(item => item.time <= now);
        }
        foreach (DelayedQueueItem item in _currentDelayed) Guard.Run(item.action);
    }
}
