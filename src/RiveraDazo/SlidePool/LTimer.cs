using System.Collections;

namespace SlidePoolEnter;

/// <summary>Actions that run later, as long as their owner is there.</summary>
public static class LTimer
{
    /// <returns>For <see cref="Component.StopTask(RunningTask)"/>.</returns>
    public static RunningTask CreateTimer(Component owner, float seconds, Action action) => owner.StartTask(After(Wait.Seconds(seconds), action));

    public static RunningTask CreateEndoFFrame(Component owner, Action action) => owner.StartTask(After(Wait.FrameEnd, action));

    static IEnumerator After(object wait, Action action)
    {
        yield return wait;
        action();
    }
}
