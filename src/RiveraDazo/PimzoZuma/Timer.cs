using System.Collections;

namespace vuskPimzoZadiEnter;

/// <summary>Calls after some seconds, as long as who asked for it is there.</summary>
public static class Timer
{
    public delegate void Task();

    /// <summary>Waits for those who name nobody.</summary>
    public static Component behaviour;

    /// <param name="delay">Of game time; 0 is the next frame.</param>
    public static void Schedule(Component behaviour, float delay, Task task) => Start(behaviour, delay > 0 ? Wait.Seconds(delay) : null, task);

    /// <summary>The same while time stands.</summary>
    public static void ScheduleRT(Component behaviour, float delay, Task task) => Start(behaviour, delay > 0 ? Wait.RealSeconds(delay) : null, task);

    static void Start(Component behaviour, object wait, Task task) => (behaviour != null ? behaviour : Timer.behaviour).StartTask(Run(wait, task));

    static IEnumerator Run(object wait, Task task)
    {
        yield return wait;
        task();
    }
}
