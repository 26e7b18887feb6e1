namespace Engine;

/// <summary>Walkable meshes and the agents on them.</summary>
sealed class NavigationModule : EngineModule
{
    public override void Start(Host host)
    {
        PlayScope.stopping += Navigation.DropBuildOf;
        Loop.On(FramePhase.Navigation, Navigation.Step);
    }

    public override void Stop() => Navigation.Reset();
}
