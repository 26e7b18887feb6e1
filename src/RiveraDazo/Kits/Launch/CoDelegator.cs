using System.Collections;

namespace RiveraDazo.Kits.Launch;

/// <summary>Runs stepwise tasks for classes that are no components. They end with its object.</summary>
public class CoDelegator<TCopy> : SingletonMonoBehavior<CoDelegator<TCopy>> where TCopy : ILaunchCopy
{
    public static RunningTask Coroutine(IEnumerator routine) => Instance.StartTask(routine ?? throw new ArgumentNullException(nameof(routine), "routine is null"));

    /// <summary>A task that calls once, after some seconds of game time.</summary>
    public static IEnumerator After(float seconds, Action call)
    {
        yield return Wait.Seconds(seconds);
        call();
    }

    public static void StopCoroutineEx(IEnumerator routine) => Instance.StopTask(routine);
    public static void StopCoroutineEx(RunningTask routine) => Instance.StopTask(routine);
    public static void StopCoroutineEx(string methodName) => Instance.StopTask(methodName);

    // Games know it by one name or the other.
    public static void StopAll() => Instance.StopTasks();
    public static void StopAllCoroutine() => StopAll();
}
