/*
 * Runs an iterator as a stack: a yielded iterator is pushed and runs to its end before the one
 * below it goes on. Ready tells whether the present wait is over, Advance resumes the top iterator
 * until something has to be waited for, and WaitFor records that wait. Once the stack is empty or
 * Stop is called, End takes the task out of Tasks and, within the same call, advances the tasks
 * that had yielded this one.
 */
using System.Collections;

namespace Engine;

/// <summary>A started stepwise task. Another task may yield it to wait for its end.</summary>
public sealed class RunningTask
{
    internal enum Waits { Frame, Scaled, Real, Step, FrameEnd, Condition, Task }

    internal readonly EngineObject host;
    internal readonly string method;
    internal readonly IEnumerator first;
    readonly Stack<IEnumerator> steps = new(1);
    internal readonly StartedBy startedBy = StartedBy.now;
    List<RunningTask> followers;

    internal Waits waits;
    long since;
    double due;

    /// <summary>Half a second is thirty frames, whatever sums of sixtieths are rounded to.</summary>
    const double Rounding = 1e-7;
    WaitRequest condition;

    public bool isDone { get; private set; }

    internal RunningTask(IEnumerator first, EngineObject host, string method)
    {
        this.first = first;
        this.host = host;
        this.method = method;
        steps.Push(first);
    }

    internal bool Ready()
    {
        // A wait begun in this frame cannot end in it, so even a wait of zero seconds costs one
        // frame. Step and FrameEnd are exempt and count as ready at once, so the caller must ask
        // about them only at those moments.
        if (since == Clock.frameCount && waits is not (Waits.Step or Waits.FrameEnd)) return false;
        switch (waits)
        {
            case Waits.Scaled: return Clock.exactTime >= due - Rounding;
            case Waits.Real: return Clock.exactRealTime >= due - Rounding;
            // Asking never ends this wait; End of the awaited task does, through its followers.
            case Waits.Task: return false;
            case Waits.Condition:
                // A condition that throws counts as met, so it is logged once and the task goes
                // on.
                try { return !condition.keepWaiting; }
                catch (Exception e) { Log.Exception(e, host); return true; }
            default: return true;
        }
    }

    internal void Advance()
    {
        PlayScope before = PlayScope.current;
        // Followers are advanced from inside another task's Advance, so the scope is swapped for
        // each call and put back in the finally.
        PlayScope.current = startedBy.scope;
        try
        {
            while (!isDone)
            {
                IEnumerator top = steps.Peek();
                object wish = null;
                bool more;
                try
                {
                    more = top.MoveNext();
                    if (more) wish = top.Current;
                }
                catch (Exception e)
                {
                    // Only the failed part ends: what waited for it goes on.
                    Log.Exception(e, host);
                    more = false;
                }
                // The step may have stopped this very task. End has then already run, and going on
                // could run it again or record a new wait.
                if (isDone) return;
                if (!more)
                {
                    steps.Pop();
                    (top as IDisposable)?.Dispose();
                    // With iterators left below, the loop resumes the next one at once, without
                    // losing a frame.
                    if (steps.Count == 0) End();
                }
                else if (wish is IEnumerator nested) steps.Push(nested);
                else
                {
                    WaitFor(wish);
                    return;
                }
            }
        }
        finally { PlayScope.current = before; }
    }

    void WaitFor(object wish)
    {
        since = Clock.frameCount;
        // The fallback for null, unknown objects, a finished task and the task itself, which could
        // otherwise wait for ever.
        waits = Waits.Frame;
        switch (wish)
        {
            case Wait.For { real: false } time: waits = Waits.Scaled; due = Clock.exactTime + time.seconds; break;
            case Wait.For time: waits = Waits.Real; due = Clock.exactRealTime + time.seconds; break;
            case Wait.Step: waits = Waits.Step; break;
            case Wait.End: waits = Waits.FrameEnd; break;
            case WaitRequest request: waits = Waits.Condition; condition = request; break;
            case RunningTask { isDone: false } other when other != this:
                waits = Waits.Task;
                (other.followers ??= new()).Add(this);
                break;
        }
    }

    /// <summary>Ends the task where it stands, also from inside one of its own steps.</summary>
    public void Stop()
    {
        if (!isDone) End();
    }

    void End()
    {
        // Set before the followers run, so that one yielding this task again waits just a frame.
        isDone = true;
        Tasks.Forget(this);
        if (followers is null) return;
        foreach (RunningTask follower in followers)
            if (!follower.isDone) follower.Advance();
    }
}
