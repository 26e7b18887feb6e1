namespace ruvezuzezir;

/// <summary>
/// Knows which jobs are under way, at most one of each kind, and hands their results out at the end of a frame. All who use
/// it share one for good, so that nobody's job is forgotten when another joins.
/// </summary>
public class JobHandleManger
{
    public static JobHandleManger Instance { get; } = new();

    readonly Dictionary<IJobProxy, JobHandle> mAllJobs = new();
    readonly List<IJobProxy> removeList = new();

    /// <summary>False when the same job is still under way.</summary>
    public bool ExecuteJob(IJobProxy job)
    {
        if (mAllJobs.ContainsKey(job)) return false;
        mAllJobs[job] = job.CreateJobHandle();
        return true;
    }

    /// <summary>Waits for the job; nobody hears of its results.</summary>
    public void RemoveJob(IJobProxy job)
    {
        if (mAllJobs.Remove(job, out JobHandle handle)) handle.Complete();
    }

    public void CompleteJob(IJobProxy job)
    {
        if (!mAllJobs.Remove(job, out JobHandle handle)) return;
        handle.Complete();
        job.OnJobCompleted();
    }

    /// <summary>Delivers what has finished, and waits for nothing.</summary>
    public void OnLateUpdate()
    {
        removeList.Clear();
        foreach ((IJobProxy job, JobHandle handle) in mAllJobs)
            if (handle.isDone) removeList.Add(job);
        // A listener may have ended one of the others meanwhile.
        foreach (IJobProxy job in removeList) CompleteJob(job);
    }
}
