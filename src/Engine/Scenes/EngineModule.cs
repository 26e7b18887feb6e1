namespace Engine;

/// <summary>A part of the engine that is set up with the host and leaves nothing behind when the host ends.</summary>
abstract class EngineModule
{
    /// <summary>Registers frame steps (<see cref="Loop.On"/>) and settings (<see cref="PlayScope.Setting"/>).</summary>
    public virtual void Start(Host host) { }

    /// <summary>Forgets all static state, so that another host can start in the same process.</summary>
    public virtual void Stop() { }
}
