namespace Engine;

/// <summary>Stands for a scheduled job. The default one counts as done.</summary>
public readonly struct JobHandle
{
    internal readonly ScheduledJob job;

    internal JobHandle(ScheduledJob job) => this.job = job;

    public bool isDone => job is null || job.isDone;

    /// <summary>Waits for the job and all that it depends on; then their results can be read. Never throws, and does no harm when repeated.</summary>
    public void Complete()
    {
        if (!isDone) Jobs.WaitFor(job);
    }

    /// <summary>A handle that is done when all these are.</summary>
    public static JobHandle Combine(params ReadOnlySpan<JobHandle> handles) => Jobs.Begin(new Milestone(), handles);
}
