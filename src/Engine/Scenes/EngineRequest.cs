namespace Engine;

/// <summary>Work that the engine finishes in a later frame: a load, a scene change. Never done inside the call that made it.</summary>
public class EngineRequest : WaitRequest
{
    Action<EngineRequest> whenDone;

    public bool isDone { get; private set; }
    public virtual float progress { get => isDone ? 1 : _progress; internal set => _progress = value; }
    float _progress;

    public override bool keepWaiting => !isDone;

    /// <summary>Called on the main thread; at once when the request is done already.</summary>
    public event Action<EngineRequest> completed
    {
        add { if (isDone) value(this); else whenDone += value; }
        remove => whenDone -= value;
    }

    /// <summary>Ends the request and tells those who asked.</summary>
    protected internal void Finish()
    {
        if (isDone) return;
        isDone = true;
        Action<EngineRequest> tell = whenDone;
        whenDone = null;
        Guard.Each(tell, one => one(this));
    }
}
