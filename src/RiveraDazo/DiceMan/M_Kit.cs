using System.Collections;

namespace DiceMan;

public static class M_Kit
{
    /// <summary>
    /// A wait of whole frames, which always takes as many: its exact end would be rounded to one frame or the next, and a die
    /// that is thrown a frame later shows another number.
    /// </summary>
    public static object Frames(float seconds) => Wait.Seconds(seconds - 0.0001f);

    public static IEnumerator DelayEvent(float seconds, Action delayEvent)
    {
        yield return Frames(seconds);
        delayEvent();
    }

    /// <summary>Ends with the component's other tasks.</summary>
    public static void NewDelay(this Component selfBehaviour, float seconds, Action delayEvent) => selfBehaviour.StartTask(DelayEvent(seconds, delayEvent));
}
