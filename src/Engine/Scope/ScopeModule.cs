namespace Engine;

/// <summary>Gives back what mini-games borrow.</summary>
sealed class ScopeModule : EngineModule
{
    public override void Start(Host host) => PlayScope.Start();
    public override void Stop() => PlayScope.Reset();
}
