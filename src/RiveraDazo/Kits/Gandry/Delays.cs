/*
 * Calls back once after some seconds, either by a countdown component on the object, where a later
 * call replaces the earlier one, or by a task on a component, where several can wait side by side.
 */
using System.Collections;

namespace RiveraDazo.Kits.Gandry;

/// <summary>Delayed calls on objects and components. Each game has them under the name "DelayExtend".</summary>
public static class Delays<THandler, TCopy> where THandler : DelayEventHandler<TCopy> where TCopy : IGandryCopy
{
    public static THandler GetDelayEventHandler(GameObject delayGameObject) => delayGameObject.AddCompIfNull<THandler>();

    public static void Delay(GameObject delayGameObject, float timer, DelayEventHandler<TCopy>.OnTimeOverEventHandler onTimerOverHandler, bool dontTriggerAfterGameOver) =>
        GetDelayEventHandler(delayGameObject).Delay(timer, onTimerOverHandler, dontTriggerAfterGameOver);

    /// <summary>
    /// Null when the copy wants active objects and this one is not; delayEvent is then never
    /// called.
    /// </summary>
    public static RunningTask NewDelay(Component selfBehaviour, float seconds, Action delayEvent, bool dontTriggerAfterGameOver) =>
        TCopy.delaysOnlyActive && !selfBehaviour.gameObject.activeInHierarchy ? null : selfBehaviour.StartTask(DelayEvent(seconds, delayEvent, dontTriggerAfterGameOver));

    public static IEnumerator DelayEvent(float seconds, Action delayEvent, bool dontTriggerAfterGameOver)
    {
        yield return Wait.Seconds(seconds);
        // Asked after the wait, so a game that ends meanwhile can drop the call.
        if (!dontTriggerAfterGameOver || !TCopy.isGameOver) delayEvent();
    }
}
