namespace Engine;

/// <summary>One frame, in the order that docs/engine.md tells. Every host runs this same loop.</summary>
public static class Loop
{
    static readonly List<Action>[] steps = new List<Action>[Enum.GetValues<FramePhase>().Length];

    /// <summary>Adds a step of an engine module. Steps of one phase run in the order of adding.</summary>
    public static void On(FramePhase phase, Action step) => (steps[(int)phase] ??= new()).Add(step);

    static void Run(FramePhase phase)
    {
        if (steps[(int)phase] is not { } list) return;
        for (int i = 0; i < list.Count; i++)
        {
            try { list[i](); }
            catch (Exception e) { Log.Exception(e); }
        }
    }

    static void BeforeGameCode()
    {
        Dispatcher.Run();
        Run(FramePhase.Pointer);
    }

    internal static void Frame(double seconds)
    {
        Clock.BeginFrame(seconds);
        Scenes.ApplyRequests();
        Run(FramePhase.Input);

        while (Clock.BeginPhysicsStep())
        {
            Phases.RunFixed();
            Run(FramePhase.Solve);
            Run(FramePhase.Contacts);
            Tasks.RunStep();
            Run(FramePhase.Stepped);
            Clock.inPhysicsStep = false;
        }

        Phases.RunUpdate(BeforeGameCode);

        Run(FramePhase.Navigation);
        Run(FramePhase.Tweens);
        DelayedCalls.Run();
        Tasks.RunFrame();

        Run(FramePhase.Timelines);
        Run(FramePhase.Animators);
        Run(FramePhase.Particles);

        Phases.RunLate();
        Life.DestroyDue();

        Run(FramePhase.CameraRigs);
        Run(FramePhase.TransformJobs);
        Run(FramePhase.Layout);
        Run(FramePhase.Draw);
        Run(FramePhase.Sound);

        Tasks.RunFrameEnd();
        Life.DestroyDue();
    }

    internal static void Reset() => Array.Clear(steps);
}
