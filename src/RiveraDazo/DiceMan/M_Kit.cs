using System.Collections;

namespace DiceMan;

public static class M_Kit
{
    public static IEnumerator DelayEvent(float seconds, Action delayEvent)
    {
        yield return Wait.Seconds(seconds);
        delayEvent();
    }

    /// <summary>Ends with the component's other tasks.</summary>
    public static void NewDelay(this Component selfBehaviour, float seconds, Action delayEvent) => selfBehaviour.StartTask(DelayEvent(seconds, delayEvent));
}
