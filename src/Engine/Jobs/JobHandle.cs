namespace Engine;

/// <summary>Stands for a scheduled job. The default one counts as done.</summary>
public readonly struct JobHandle
{
    internal readonly ScheduledJob job;

    internal JobHandle(ScheduledJob job) => this.job = job;

    internal bool hasEnded => job is null || job.isDone;

    /// <summary>Where time moves by the step alone the question waits for the answer yes, so that the same input gives the same game.</summary>
    public bool isDone
    {
        get
        {
            if (Clock.isStepped && MainThread.isCurrent) Complete();
            return hasEnded;
        }
    }

    /// <summary>Waits for the job and all that it depends on; then their results can be read. Never throws, and does no harm when repeated.</summary>
    public void Complete()
    {
        if (!hasEnded) Jobs.WaitFor(job);
    }

    /// <summary>A handle that is done when all these are.</summary>
    public static JobHandle Combine(params ReadOnlySpan<JobHandle> handles) => Jobs.Begin(new Milestone(), handles);
}
