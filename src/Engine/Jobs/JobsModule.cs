namespace Engine;

/// <summary>Waits for jobs that move transforms, before anything is drawn, and leaves none behind.</summary>
sealed class JobsModule : EngineModule
{
    public override void Start(Host host)
    {
        NativeMemory.areOwnersKept = host.options.developer;
        Loop.On(FramePhase.TransformJobs, TransformArray.Settle);
    }

    public override void Stop()
    {
        Jobs.Reset();
        NativeMemory.ListLeaks();
    }
}
