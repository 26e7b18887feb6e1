namespace Engine;

/// <summary>Moves ropes once a frame, after all that they are tied to, so that no rope lags behind its plug in the picture.</summary>
sealed class RopesModule : EngineModule
{
    public static readonly List<RopeSpace> spaces = new();
    public static readonly List<RopeRider> riders = new();

    public override void Start(Host host) => Loop.On(FramePhase.CameraRigs, Step);

    public override void Stop()
    {
        spaces.Clear();
        riders.Clear();
    }

    static void Step()
    {
        foreach (RopeSpace space in spaces) space.Step(Clock.deltaTime);
        foreach (RopeRider rider in riders) rider.Follow();
        // Listeners may end ropes.
        for (int i = spaces.Count - 1; i >= 0; i--)
            for (int k = spaces[i].ropes.Count - 1; k >= 0; k--)
                if (i < spaces.Count && k < spaces[i].ropes.Count) spaces[i].ropes[k].Show();
    }
}
