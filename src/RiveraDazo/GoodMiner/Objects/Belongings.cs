/*
 * Remembers the coroutines, event handlers, timers and tweens begun for one owner, so that End can
 * stop them together. SceneObject calls End while it is being destroyed. Each list is made on
 * first use, and entries stay in it until End, even when they have finished.
 */
using System.Collections;
using GoodMiner;

namespace Quenmoor;

/// <summary>What an object or a component has begun in the scene, and what ends with it.</summary>
sealed class Belongings
{
    List<IEnumerator> coroutines;
    List<SceneObject.EventNode> eventNodes;
    List<ITimer> timers;
    List<Tween> tweens;

    public RunningTask StartCoroutine(IEnumerator routine)
    {
        (coroutines ??= new()).Add(routine);
        return GI.CoroutineMgr.StartCoroutine(routine);
    }

    public void AddEvent(Type type, Action<BaseEvent> handler)
    {
        GI.EventCtrl.AddEvent(type, handler);
        (eventNodes ??= new()).Add(new(type, handler));
    }

    public ITimer Add(ITimer timer)
    {
        (timers ??= new()).Add(timer);
        return timer;
    }

    public void Add(Tween tween) => (tweens ??= new()).Add(tween);

    public void End()
    {
        End(coroutines, routine => GI.CoroutineMgr.StopCoroutine(routine));
        End(eventNodes, node => GI.EventCtrl.RemoveEvent(node.type, node.evt));
        End(timers, timer => timer.Kill());
        End(tweens, tween => tween.Stop());
    }

    static void End<T>(List<T> begun, Action<T> end) where T : class
    {
        // Nothing of this kind was ever begun.
        if (begun is null) return;
        foreach (T one in begun)
            if (one is not null) end(one);
        // A second End then finds nothing to stop.
        begun.Clear();
    }
}
