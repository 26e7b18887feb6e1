namespace Engine;

/// <summary>Moves ropes once a frame, after all that they are tied to, so that no rope lags behind its plug in the picture.</summary>
sealed class RopesModule : EngineModule
{
    /// <summary>The solver stays steady with steps up to this length. Longer frames are divided.</summary>
    const float LongestStep = 1 / 30f;

    /// <summary>When time runs mad, ropes move less.</summary>
    const int MostSteps = 30;

    public static readonly List<RopeSpace> spaces = new();
    public static readonly List<RopeRider> riders = new();

    /// <summary>Seconds of this frame that ropes have gone already.</summary>
    static float gone;

    public override void Start(Host host)
    {
        gone = 0;
        Loop.On(FramePhase.Stepped, StepAlong);
        Loop.On(FramePhase.CameraRigs, Step);
    }

    public override void Stop()
    {
        spaces.Clear();
        riders.Clear();
    }

    /// <summary>In a long frame bodies would fall freely for all its physics steps, and then tear at their ropes.</summary>
    static void StepAlong()
    {
        if (Clock.frameStep < LongestStep * 2 || gone > LongestStep * MostSteps) return;
        gone += Clock.deltaTime;
        foreach (RopeSpace space in spaces) space.Step(Clock.deltaTime);
    }

    static void Step()
    {
        float left = MathF.Max(0, Clock.deltaTime - gone);
        gone = 0;
        int steps = Math.Clamp((int)MathF.Ceiling(left / LongestStep - 0.01f), 1, MostSteps);
        float step = MathF.Min(left / steps, LongestStep * 1.01f);
        foreach (RopeSpace space in spaces)
            for (int i = 0; i < steps; i++) space.Step(step);
        foreach (RopeRider rider in riders) rider.Follow();
        // Listeners may end ropes.
        for (int i = spaces.Count - 1; i >= 0; i--)
            for (int k = spaces[i].ropes.Count - 1; k >= 0; k--)
                if (i < spaces.Count && k < spaces[i].ropes.Count) spaces[i].ropes[k].Show();
    }
}
