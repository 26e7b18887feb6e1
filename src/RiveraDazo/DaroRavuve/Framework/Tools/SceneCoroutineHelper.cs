using System.Collections;

namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Runs stepwise tasks for others. It waits first and then looks whether there is anything to do.</summary>
public class SceneCoroutineHelper : SingleBhv<SceneCoroutineHelper>
{
    public RunningTask startCoroutine(IEnumerator steps) => StartTask(steps);
    public void stopCoroutine(RunningTask cor) => StopTask(cor);

    public RunningTask delayExcute(float seconds, Action action) => StartTask(After(seconds, action));

    public void delayExcute(float seconds, IEnumerator steps) => StartTask(After(seconds, () =>
    {
        if (steps is not null) StartTask(steps);
    }));

    public RunningTask delayFrameExcute(int someFrames, Action action) => StartTask(CoroutineHelper.AfterFrames(someFrames, action));

    static IEnumerator After(float seconds, Action action)
    {
        yield return Wait.Seconds(seconds);
        action?.Invoke();
    }
}
