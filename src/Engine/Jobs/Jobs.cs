using System.Threading;

namespace Engine;

/// <summary>
/// Spreads work over the other processors while the main thread goes on. Only the main thread schedules. After
/// <see cref="JobHandle.Complete"/> it sees all that a job wrote.
/// </summary>
public static class Jobs
{
    static readonly object gate = new();
    static readonly List<ScheduledJob> ready = new();
    static int open, threads, _workers = defaultWorkers;

    static int defaultWorkers => Math.Max(Environment.ProcessorCount - 1, 1);

    /// <summary>How many threads do the work. With 0 a job runs inside the call that schedules it.</summary>
    public static int workers
    {
        get => _workers;
        set
        {
            ArgumentOutOfRangeException.ThrowIfNegative(value);
            CompleteAll();
            lock (gate)
            {
                _workers = value;
                Monitor.PulseAll(gate);
            }
        }
    }

    public static JobHandle Schedule<T>(T job, JobHandle after = default) where T : IJob =>
        Begin(new SingleJob<T>(job) { count = 1 }, after);

    /// <param name="job">Called for each element.</param>
    /// <param name="count">How many elements there are.</param>
    /// <param name="batchSize">So many neighbours run on one thread, in ascending order: element i belongs to batch i / batchSize.</param>
    /// <param name="after">What must be done before.</param>
    public static JobHandle Schedule<T>(T job, int count, int batchSize, JobHandle after = default) where T : IParallelJob =>
        Begin(new ParallelJob<T>(job) { count = count, batchSize = batchSize }, after);

    internal static JobHandle Begin(ScheduledJob job, params ReadOnlySpan<JobHandle> after)
    {
        MainThread.Check();
        ArgumentOutOfRangeException.ThrowIfNegative(job.count);
        ArgumentOutOfRangeException.ThrowIfLessThan(job.batchSize, 1);
        job.Prepare();
        Transform.jobsRun = true;
        if (_workers == 0)
        {
            RunHere(job);
            return new JobHandle(job);
        }
        lock (gate)
        {
            open++;
            foreach (JobHandle handle in after)
            {
                if (handle.hasEnded) continue;
                (handle.job.followers ??= new()).Add(job);
                job.waitsFor++;
            }
            if (job.waitsFor == 0) Start(job);
            while (threads < _workers) Background.Start("Job worker " + ++threads, Work);
        }
        return new JobHandle(job);
    }

    static void RunHere(ScheduledJob job)
    {
        // What no worker may touch is refused here too.
        MainThread.Leave();
        try
        {
            job.RunBatches();
            job.Release();
        }
        finally { MainThread.Claim(); }
        job.isDone = true;
    }

    /// <summary>Nothing holds the job back any more. Called under the lock.</summary>
    static void Start(ScheduledJob job)
    {
        if (job.batches == 0)
        {
            job.Release();
            End(job);
            return;
        }
        ready.Add(job);
        Monitor.PulseAll(gate);
    }

    static void End(ScheduledJob job)
    {
        job.isDone = true;
        open--;
        foreach (ScheduledJob follower in job.followers ?? [])
            if (--follower.waitsFor == 0) Start(follower);
        job.followers = null;
        Monitor.PulseAll(gate);
    }

    static void Work()
    {
        while (true)
        {
            ScheduledJob job;
            lock (gate)
            {
                while (ready.Count == 0)
                {
                    if (threads > _workers)
                    {
                        threads--;
                        return;
                    }
                    Monitor.Wait(gate);
                }
                job = ready[0];
            }
            TakePart(job);
        }
    }

    /// <summary>Runs batches until none is left to take.</summary>
    static void TakePart(ScheduledJob job)
    {
        bool isLast = job.RunBatches();
        if (isLast) job.Release();
        lock (gate)
        {
            ready.Remove(job);
            if (isLast) End(job);
        }
    }

    /// <summary>The main thread works on what it waits for, and on nothing else, which might take longer.</summary>
    internal static void WaitFor(ScheduledJob job)
    {
        bool mayWork = MainThread.isCurrent;
        while (!job.isDone)
        {
            ScheduledJob next;
            lock (gate)
            {
                next = mayWork ? ready.Find(job.Needs) : null;
                if (next is null)
                {
                    if (!job.isDone) Monitor.Wait(gate);
                    continue;
                }
            }
            MainThread.Leave();
            try { TakePart(next); }
            finally { MainThread.Claim(); }
        }
    }

    /// <summary>Waits until nothing runs any more, and brings moved transforms up to date.</summary>
    public static void CompleteAll()
    {
        lock (gate)
            while (open > 0) Monitor.Wait(gate);
        TransformArray.Settle();
    }

    /// <summary>The main thread is about to read or write a transform that a job may be moving; any other thread is refused.</summary>
    internal static void BeforeTransform()
    {
        MainThread.Check();
        TransformArray.Settle();
        if (Volatile.Read(ref open) == 0) Transform.jobsRun = false;
    }

    internal static void Reset() => workers = defaultWorkers;
}
