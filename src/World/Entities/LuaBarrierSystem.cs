/// <summary>
/// The one place where the main thread waits for work on the scripts' tables: before any script of a frame runs, so that
/// scripts see finished results and never race a job.
/// </summary>
[ClassOrder(-1000)]
public class LuaBarrierSystem : Component
{
    public static LuaBarrierSystem Instance { get; private set; }

    [NotStored] public List<JobHandle> jobHandles = new();
    [NotStored] public List<Action> jobFeedbackes = new();

    public void AddJobHandle(JobHandle job) => jobHandles.Add(job);
    public void AddFeedback(Action callback) => jobFeedbackes.Add(callback);

    /// <summary>Hands a job to the barrier, or waits for it at once where there is none.</summary>
    internal static void Take(JobHandle job)
    {
        if (Instance == null) job.Complete();
        else Instance.AddJobHandle(job);
    }

    public void SyncPointCall()
    {
        CompleteJobs();
        LuaArrAccessAPI.ReleaseTables();
        // Those that join meanwhile wait for the next time.
        Action[] callbacks = jobFeedbackes.ToArray();
        jobFeedbackes.Clear();
        foreach (Action callback in callbacks) Guard.Run(callback, this);
    }

    /// <summary>Holds on to the tables: when one of them goes while a frame's jobs are being made, those need all others.</summary>
    void CompleteJobs()
    {
        // The last one first: it needs most of the others, so the main thread can help with all of them.
        for (int i = jobHandles.Count - 1; i >= 0; i--) jobHandles[i].Complete();
        jobHandles.Clear();
    }

    public override void OnEnable()
    {
        Instance = this;
        LuaArrAccessAPI.beforeRelease = CompleteJobs;
    }

    public override void Update() => SyncPointCall();

    public override void OnDisable()
    {
        SyncPointCall();
        if (Instance != this) return;
        Instance = null;
        LuaArrAccessAPI.beforeRelease = null;
    }
}
