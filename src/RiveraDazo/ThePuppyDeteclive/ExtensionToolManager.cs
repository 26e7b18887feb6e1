/*
 * Runs calls after a wait, each as a task of this component. The overloads bind their arguments
 * into a plain action and hand it to After, which starts the task. Only the overload without
 * arguments keeps its task, so that the next such call can cancel it.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Waits for those who want something done later.</summary>
public class ExtensionToolManager : LevelSingle<ExtensionToolManager>
{
    /// <summary>The one plain call that waits.</summary>
    RunningTask _delayCallCorotine;

    public override void Awake() => BecomeInstance();

    /// <summary>
    /// Null is passed on as null, since a lambda around it would hide it from the check in After.
    /// </summary>
    public void DelayCallAction(Action<int> action, int num, float timer) => After(timer, action is null ? null : () => action(num));

    public void DelayCallAction(Action action, float timer)
    {
        // Asked at 0 s and again at 1 s to wait 3 s, only the second call runs, at 4 s.
        StopTask(_delayCallCorotine);
        _delayCallCorotine = After(timer, action);
    }

    public void DelayCallAction(Action<EachRoundData, List<DogInfo>> action, EachRoundData eachRoundData, List<DogInfo> availableDogs, float timer) =>
        After(timer, action is null ? null : () => action(eachRoundData, availableDogs));

    public void DelayCallAction(Action<ClearRoundInfo> action, ClearRoundInfo clearRoundInfo, float timer) => After(timer, action is null ? null : () => action(clearRoundInfo));

    public void DelayDestroyGO(GameObject go, float timer) => After(timer, () => Destroy(go));

    RunningTask After(float seconds, Action call)
    {
        // Only logs: the task still starts, waits and then calls nothing.
        if (call is null) Log.Error("延迟Call功能出错：传递进来的action为空");
        return StartTask(Steps());

        IEnumerator Steps()
        {
            yield return Wait.Seconds(seconds);
            call?.Invoke();
        }
    }
}
