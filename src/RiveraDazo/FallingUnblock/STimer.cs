using System.Collections;

namespace FallingUnblock;

/// <summary>A small alarm; and one call after a delay, as a task of a component.</summary>
public class STimer(float alarm)
{
    static Component owner;

    public float alarmTime = alarm, currentTime;

    /// <summary>Whether the alarm rings; it then begins anew.</summary>
    public bool Tick(float seconds)
    {
        currentTime += seconds;
        if (currentTime <= alarmTime) return false;
        currentTime = 0;
        return true;
    }

    public void Clear() => currentTime = 0;

    public static void Schedule(Component owner, float delay, Action task)
    {
        STimer.owner = owner;
        if (owner.gameObject.activeInHierarchy) owner.StartTask(Later(delay, task));
    }

    public static void StopSchedule(Component owner)
    {
        STimer.owner = owner;
        if (owner.gameObject.activeInHierarchy) owner.StopTasks();
    }

    static IEnumerator Later(float delay, Action task)
    {
        yield return Wait.Seconds(delay);
        task();
    }
}
