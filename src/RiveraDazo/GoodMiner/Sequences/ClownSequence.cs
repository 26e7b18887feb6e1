/*
 * Plays actions at set times and is itself an action, so sequences can be nested. The building
 * calls only fill a list and stretch latestInsertTime. Run hands the sequence to ClownController,
 * whose update calls InnerRun; after that, Update adds the frame time to m_time and Step starts
 * what is due. Step does not advance the children it has started.
 */
namespace Quenmoor;

/// <summary>Actions along a time line.</summary>
public class ClownSequence : SceneObject, IClownSequence, IInnerClown, IUpdate
{
    readonly List<IClown> sequencedClowns = new();

    /// <summary>The end of the time line.</summary>
    float latestInsertTime;
    Action onComplete;
    float m_time;

    public override void Destroy()
    {
        foreach (IClown clown in sequencedClowns) ((IInnerClown)clown).Destroy();
        ClownController.Instance?.Remove(this);
        base.Destroy();
    }

    public virtual IClownSequence Append(IClown clown) => Insert(latestInsertTime, clown);

    /// <summary>
    /// The length is read at this moment, so BlockTime must be set before; a nested sequence that
    /// grows later moves nothing here. With the end at 5, inserting 2 seconds at 1 leaves it at 5.
    /// </summary>
    public virtual IClownSequence Insert(float time, IClown clown)
    {
        clown.SequenceStartTime = time;
        clown.SequenceEndTime = time + clown.BlockTime;
        latestInsertTime = Math.Max(latestInsertTime, clown.SequenceEndTime);
        sequencedClowns.Add(clown);
        return this;
    }

    public virtual IClownSequence AppendInterval(float interval)
    {
        latestInsertTime += interval;
        return this;
    }

    public virtual IClownSequence AppendCallback(Action callback) => InsertCallback(latestInsertTime, callback);

    /// <summary>Kept: one beyond the end does not make the sequence longer, and is never called.</summary>
    public virtual IClownSequence InsertCallback(float time, Action callback)
    {
        sequencedClowns.Add(new CallbackClown(callback) { SequenceStartTime = time, SequenceEndTime = time });
        return this;
    }

    public virtual bool IsRunning { get; private set; }
    public virtual bool IsCompleted { get; private set; }
    public virtual float SequenceStartTime { get; set; }
    public virtual float SequenceEndTime { get; set; }
    public virtual float BlockTime => latestInsertTime;

    public virtual void Run() => ClownController.Instance.Run(this);
    public virtual void OnComplete(Action callback) => onComplete = callback;

    public virtual void Kill()
    {
        // Children that have not started are left alone; IsCompleted then keeps Update from
        // starting them.
        foreach (IClown clown in sequencedClowns)
            if (clown.IsRunning && !clown.IsCompleted) clown.Kill();
        IsCompleted = true;
    }

    public virtual void InnerRun()
    {
        IsRunning = true;
        Step();
    }

    void IUpdate.Update()
    {
        if (!IsRunning || IsCompleted) return;
        m_time += Clock.deltaTime;
        Step();
    }

    void Step()
    {
        // Due children start before the end is tested, so a callback placed exactly at the end
        // still runs. Such a callback must not add to this sequence, because changing the list
        // inside its foreach throws.
        foreach (IClown clown in sequencedClowns)
            if (!clown.IsCompleted && !clown.IsRunning && clown.SequenceStartTime <= m_time) ((IInnerClown)clown).InnerRun();
        if (m_time <= latestInsertTime) return;
        // Told once, not again in each frame until somebody drops the sequence.
        IsCompleted = true;
        onComplete?.Invoke();
    }
}
