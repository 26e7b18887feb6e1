namespace Engine;

/// <summary>Something a stepwise task can wait for: it is asked once a frame.</summary>
public abstract class WaitRequest
{
    public abstract bool keepWaiting { get; }
}
