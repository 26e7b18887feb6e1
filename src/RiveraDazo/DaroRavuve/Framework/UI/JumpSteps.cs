using System.Collections;

namespace vuskDaroRavuve.Scripts.Framework.Tools.UI;

/// <summary>Goes from a number to another in steps of real time, and ends exactly there.</summary>
static class JumpSteps
{
    /// <summary>Seconds from which on effects run by themselves.</summary>
    public const float Least = 0.00001f;

    /// <param name="onComplete">Kept: nobody calls it when there is no time for a single step.</param>
    public static IEnumerator Run(float start, float end, float duration, float stepTime, Action<float> show, Action onComplete)
    {
        int count = (int)(duration / stepTime);
        if (count == 0) yield break;
        float step = (end - start) / count;
        object wait = Wait.RealSeconds(stepTime);
        show(start);
        for (int i = 0; i < count; i++)
        {
            show(start + step * i);
            yield return wait;
        }
        show(end);
        onComplete?.Invoke();
    }
}
