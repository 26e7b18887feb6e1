using System.Threading;

namespace Engine;

/// <summary>A job on its way: what it waits for, who waits for it, and which batches are left.</summary>
abstract class ScheduledJob
{
    public int count, batchSize = 1;

    /// <summary>Guarded by the scheduler's lock.</summary>
    public int waitsFor;
    public List<ScheduledJob> followers;
    public volatile bool isDone;

    /// <summary>Batches that have not ended.</summary>
    public int left;
    int taken;

    public int batches => (count + batchSize - 1) / batchSize;

    public void Prepare() => left = batches;

    protected abstract void Run(int from, int to);

    /// <summary>Frees what the job was lent.</summary>
    public virtual void Release() { }

    /// <summary>Whether this one cannot begin before the other has ended, or is the other. Asked under the scheduler's lock.</summary>
    public bool Needs(ScheduledJob other) => other == this || (other.followers is { } all && all.Exists(Needs));

    /// <summary>Shares the batches with other threads until all are taken.</summary>
    /// <returns>Whether the last one to end was among them.</returns>
    public bool RunBatches()
    {
        bool isLast = false;
        int all = batches;
        for (int batch; (batch = Interlocked.Increment(ref taken) - 1) < all;)
        {
            int from = batch * batchSize;
            try { Run(from, Math.Min(from + batchSize, count)); }
            catch (Exception e) { Log.Exception(e); }
            isLast |= Interlocked.Decrement(ref left) == 0;
        }
        return isLast;
    }

    protected static void Free<T>(ref T job)
    {
        if (job is IDisposable lent) Guard.Run(lent.Dispose);
    }
}

/// <summary>Nothing to do: others wait for what it depends on.</summary>
sealed class Milestone : ScheduledJob
{
    protected override void Run(int from, int to) { }
}

sealed class SingleJob<T>(T job) : ScheduledJob where T : IJob
{
    T job = job;
    protected override void Run(int from, int to) => job.Run();
    public override void Release() => Free(ref job);
}

sealed class ParallelJob<T>(T job) : ScheduledJob where T : IParallelJob
{
    T job = job;

    protected override void Run(int from, int to)
    {
        // A copy of its own, so that no two threads share a line of memory.
        T own = job;
        for (int i = from; i < to; i++) own.Run(i);
    }

    public override void Release() => Free(ref job);
}
