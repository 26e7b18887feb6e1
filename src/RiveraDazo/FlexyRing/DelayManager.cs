using System.Collections;

namespace FlexyRing;

/// <summary>Calls back after some seconds of game time.</summary>
public class DelayManager : BaseManager<DelayManager>
{
    public void Delay(float time, Action onEvent) => StartTask(Later(time, onEvent));

    static IEnumerator Later(float time, Action onEvent)
    {
        yield return Wait.Seconds(time);
        onEvent();
    }
}
