namespace Quenmoor;

/// <summary>An action of its own: derive it, set <see cref="BlockTime"/>, and do the work in <see cref="Excute"/>.</summary>
public class Clown : SceneObject, IClown, IInnerClown, IUpdate
{
    float m_time;
    Action onComplete;

    public override void Destroy()
    {
        ClownController.Instance?.Remove(this);
        base.Destroy();
    }

    public virtual bool IsRunning { get; private set; }
    public virtual bool IsCompleted { get; private set; }
    public virtual float SequenceStartTime { get; set; }
    public virtual float SequenceEndTime { get; set; }
    public virtual float BlockTime { get; protected set; }

    public virtual void Run() => ClownController.Instance.Run(this);
    public virtual void OnComplete(Action callback) => onComplete = callback;

    public virtual void Kill()
    {
        OnKill();
        IsCompleted = true;
    }

    public virtual void InnerRun()
    {
        IsRunning = true;
        Excute();
        if (BlockTime != 0) return;
        // Kept: an action without length completes without its callback.
        IsCompleted = true;
        OnCompleted();
    }

    void IUpdate.Update()
    {
        if (!IsRunning || IsCompleted) return;
        m_time += Clock.deltaTime;
        if (m_time < BlockTime) return;
        IsCompleted = true;
        OnCompleted();
        onComplete?.Invoke();
    }

    /// <summary>What it does when it starts. (The name is fixed.)</summary>
    public virtual void Excute() { }
    public virtual void OnCompleted() { }
    public virtual void OnKill() { }
}
