/*
 * Gives components the game's events, coroutines, timers, tweens and commands through one set of
 * methods. What is begun here is handed to a Belongings object, while commands arrive through a
 * CmdAdaptor made by SetNotify; OnDestroy lets go of both. Removing an event or stopping a
 * coroutine goes straight to the shared managers instead.
 */
using System.Collections;
using Quenmoor;

namespace GoodMiner;

/// <summary>The base of the game's components. What it begins in the scene ends with it, as with a <see cref="SceneObject"/>.</summary>
public class BaseMonoBehaviour : Component, IBaseMonoBehaviour, IEventOperation, ICoroutineManager, INotify
{
    readonly Belongings belongings = new();
    CmdAdaptor cmdAdaptor;

    public virtual Component mono => this;

    public virtual void SetTweenAutoDestory(Tween tween) => belongings.Add(tween);

    /// <summary>From now on it hears commands.</summary>
    public virtual void SetNotify() => SetNotify(null);

    public virtual void SetNotify(string chainPoint)
    {
        // One adaptor at a time: a second call throws until ReleaseNotify has cleared the first,
        // so a change of chain point needs a release before it.
        if (cmdAdaptor is not null) throw new QuenmoorFrameworkException();
        cmdAdaptor = new CmdAdaptor(this, chainPoint);
    }

    public virtual void ReleaseNotify()
    {
        // Does nothing without an adaptor, so OnDestroy may call it whether or not SetNotify ever
        // ran.
        cmdAdaptor?.Destroy();
        cmdAdaptor = null;
    }

    public virtual void AddEvent(Type type, Action<BaseEvent> handler) => belongings.AddEvent(type, handler);
    public virtual void RemoveEvent(Type type, Action<BaseEvent> handler) => GI.EventCtrl.RemoveEvent(type, handler);
    public virtual void SendEvent(BaseEvent evt) => GI.EventCtrl.SendEvent(evt);
    public virtual void PostEvent(BaseEvent evt) => GI.EventCtrl.PostEvent(evt);

    public virtual RunningTask StartCoroutine(IEnumerator routine) => belongings.StartCoroutine(routine);
    public virtual void StopCoroutine(IEnumerator routine) => GI.CoroutineMgr.StopCoroutine(routine);
    public virtual void StopCoroutine(RunningTask handle) => GI.CoroutineMgr.StopCoroutine(handle);

    /// <summary>Kept: those of the whole scene.</summary>
    public virtual void StopAllCoroutines() => GI.CoroutineMgr.StopAllCoroutines();

    /// <summary>
    /// These wrappers tie a timer to the component; one taken from TimerManager directly is not
    /// tied.
    /// </summary>
    public ITimer CreateTimer(Action<ITimer> callback, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.CreateTimer(callback, duration, custom));

    public ITimer StartTimer(Action<ITimer> callback, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.StartTimer(callback, duration, custom));

    public ITimer StartOnceTimer(Action<ITimer> callback, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.StartOnceTimer(callback, duration, custom));

    public ITimer StartOnceTimer(Action<ITimer> callback, Action<ITimer> callbackFrame, float duration, object custom = null) =>
        belongings.Add(TimerManager.Instance.StartOnceTimer(callback, callbackFrame, duration, custom));

    /// <summary>
    /// An override that leaves out the base call leaves out both steps, and the component's
    /// commands and belongings go on.
    /// </summary>
    public override void OnDestroy()
    {
        ReleaseNotify();
        belongings.End();
    }

    public virtual void OnNotify(ICommand command) { }
}
