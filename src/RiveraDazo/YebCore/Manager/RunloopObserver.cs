namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

/// <summary>A piece of work for the <see cref="Runloop"/>.</summary>
public class RunloopObserver
{
    /// <summary>Whether it is used again after it ran.</summary>
    public bool recycle;

    public virtual void Operate() { }

    /// <summary>Forgets what it worked on, before it is used again.</summary>
    public virtual void Reset() { }
}
