namespace Engine;

/// <summary>Colliders, contacts and bodies in 3D and 2D.</summary>
sealed class PhysicsModule : EngineModule
{
    public override void Start(Host host)
    {
        Physics.Begin();
        Physics2D.Begin();
    }

    public override void Stop()
    {
        Physics.world = null;
        Physics2D.world = null;
    }
}
