using GoodMiner;

namespace Quenmoor;

/// <summary>
/// Calls back when its seconds have passed, at most once a frame: what a long frame leaves over counts in the next ones.
/// </summary>
public class Timer(Action<ITimer> callback, Action<ITimer> callbackFrame, float duration, object custom) : SceneObject, ITimer, IUpdate
{
    bool running;
    float curTime, allTime;
    int triggerCount;
    bool once, destroySelf;

    public Timer(Action<ITimer> callback, float duration, object custom) : this(callback, null, duration, custom) { }

    public object custom { get; set; } = custom;

    public virtual void Start() => (once, running) = (false, true);
    public virtual void StartOnce(bool destroySelf) => (once, this.destroySelf, running) = (true, destroySelf, true);
    public virtual void Pause() => running = false;
    public virtual void Continue() => running = true;

    public virtual void Restart()
    {
        curTime = allTime = 0;
        triggerCount = 0;
        running = true;
    }

    public virtual void Kill() => Destroy();

    public virtual bool IsRunning => running;
    public virtual float DurationTime => duration;
    public virtual float CurTime => curTime;
    public virtual float AllTime => allTime;
    public virtual int TriggerCount => triggerCount;

    void IUpdate.Update()
    {
        if (!running) return;
        callbackFrame?.Invoke(this);
        // That call may have killed it.
        if (IsDestroyed) return;
        curTime += Clock.deltaTime;
        allTime += Clock.deltaTime;
        if (curTime < duration) return;
        curTime -= duration;
        triggerCount++;
        try { callback?.Invoke(this); }
        finally
        {
            // Also after a failure, or it would fail again and again.
            if (once) End();
        }
    }

    void End()
    {
        running = false;
        if (destroySelf) Destroy();
    }
}
