using System.Diagnostics;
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
    static readonly SemaphoreSlim calls = new(0);

    /// <summary>The first that is ready. Workers see it without the lock: where a job ends they would all queue there.</summary>
    static volatile ScheduledJob next;
    static int open, threads, asleep, _workers = defaultWorkers;

    /// <summary>A frame's jobs follow each other closely, and waking a thread takes longer than many of them.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMicroseconds(300);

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
                Wake(asleep);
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
        job.Prepare(_workers + 1);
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
            while (threads < _workers)
            {
                int number = ++threads;
                Background.Start("Job worker " + number, () => Work(number));
            }
        }
        return new JobHandle(job);
    }

    static void RunHere(ScheduledJob job)
    {
        // What no worker may touch is refused here too.
        MainThread.Leave();
        try
        {
            job.RunBatches(0);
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
        job.isReady = true;
        next = ready[0];
        // All at once: a frame's jobs are over before one that wakes could call the next.
        Wake(job.batches);
        Monitor.PulseAll(gate);
    }

    /// <summary>Called under the lock.</summary>
    static void Wake(int most)
    {
        int woken = Math.Min(most, asleep);
        if (woken == 0) return;
        asleep -= woken;
        calls.Release(woken);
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

    static void Work(int number)
    {
        while (true)
        {
            Linger(null);
            if (next is { } job)
            {
                TakePart(job, number);
                continue;
            }
            lock (gate)
            {
                if (ready.Count > 0) continue;
                if (threads > _workers)
                {
                    threads--;
                    return;
                }
                asleep++;
            }
            calls.Wait();
        }
    }

    /// <summary>Returns when there is work, when the awaited job has ended, or after a moment.</summary>
    static void Linger(ScheduledJob awaited)
    {
        long start = Stopwatch.GetTimestamp();
        while (next is null && awaited is not { isDone: true } && Stopwatch.GetElapsedTime(start) < patience) Thread.SpinWait(10);
    }

    /// <summary>Runs batches until none is left to take.</summary>
    static void TakePart(ScheduledJob job, int thread)
    {
        bool isLast = job.RunBatches(thread);
        if (isLast) job.Release();
        else if (!job.isReady) return;
        lock (gate)
        {
            ready.Remove(job);
            job.isReady = false;
            next = ready.Count > 0 ? ready[0] : null;
            if (isLast) End(job);
        }
    }

    /// <summary>The main thread works on what it waits for, and on nothing else, which might take longer.</summary>
    internal static void WaitFor(ScheduledJob job)
    {
        bool mayWork = MainThread.isCurrent;
        while (!job.isDone)
        {
            Linger(job);
            ScheduledJob needed;
            lock (gate)
            {
                needed = mayWork ? ready.Find(job.Needs) : null;
                if (needed is null)
                {
                    if (!job.isDone) Monitor.Wait(gate);
                    continue;
                }
            }
            MainThread.Leave();
            try { TakePart(needed, 0); }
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
