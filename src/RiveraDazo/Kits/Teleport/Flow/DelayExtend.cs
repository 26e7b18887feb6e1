using System.Collections;

namespace RiveraDazo.Kits.Teleport;

/// <summary>Later calls that end with their component's object, also when it is only switched off.</summary>
public static class DelayExtend
{
    /// <param name="seconds">Of game time.</param>
    public static RunningTask NewDelay(this Component component, float seconds, Action action) => component.StartTask(DelayEvent(seconds, action));

    /// <param name="seconds">Also while the game stands still.</param>
    public static RunningTask NewDelayReal(this Component component, float seconds, Action action) => component.StartTask(DelayEventReal(seconds, action));

    public static IEnumerator DelayEvent(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action();
    }

    public static IEnumerator DelayEventReal(float seconds, Action action)
    {
        yield return Wait.RealSeconds(seconds);
        action();
    }
}
