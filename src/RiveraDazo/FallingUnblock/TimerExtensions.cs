/*
 * Registers a timer with the calling component as owner, so that isDone turns true once that
 * component is destroyed.
 */
namespace FallingUnblock;

public static class TimerExtensions
{
    /// <summary>Ends with the component.</summary>
    public static Timer AttachTimer(this Component owner, float duration, Action onComplete, Action<float> onUpdate = null, bool isLooped = false, bool useRealTime = false) =>
        Timer.Register(duration, onComplete, "", onUpdate, isLooped, useRealTime, owner);
}
