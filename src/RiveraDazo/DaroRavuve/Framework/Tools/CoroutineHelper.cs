using System.Collections;

namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Later calls for objects that may be switched off before the time has come. Seconds are of game time.</summary>
public class CoroutineHelper : SingleBhv<CoroutineHelper>
{
    /// <summary>Null without an action.</summary>
    public RunningTask Delay(float time, Action action) => action is null ? null : StartTask(After(time, action));

    public RunningTask Delay(float time, IEnumerator steps) => steps is null ? null : StartTask(After(time, () => StartTask(steps)));

    /// <summary>At the end of a frame, this one's at the earliest.</summary>
    public RunningTask DelayFrame(int frameCount, Action action) => action is null ? null : StartTask(AfterFrames(Math.Max(1, frameCount), action));

    public void StopCor(RunningTask cor) => StopTask(cor);

    /// <summary>Tells how far it has come, 1 at the end. A scene that waits to be shown counts as loaded.</summary>
    public void Wait(EngineRequest request, Action callback, Action<float> progressAction = null) => StartTask(WaitFor(request, callback, progressAction));

    static IEnumerator After(float time, Action action)
    {
        yield return Engine.Wait.Seconds(Math.Max(time, 0));
        action();
    }

    internal static IEnumerator AfterFrames(int frames, Action action)
    {
        for (int i = 0; i < frames; i++) yield return Engine.Wait.FrameEnd;
        action?.Invoke();
    }

    static IEnumerator WaitFor(EngineRequest request, Action callback, Action<float> progressAction)
    {
        float progress = 1;
        while (!request.isDone)
        {
            if (request.progress < 0.9f) progress = request.progress;
            progressAction?.Invoke(progress);
            if (request.progress > 0.89f) break;
            yield return null;
        }
        progressAction?.Invoke(1);
        callback?.Invoke();
    }
}
