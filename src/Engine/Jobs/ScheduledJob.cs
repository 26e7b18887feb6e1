using System.Runtime.InteropServices;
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

    /// <summary>It can begin, and some batches may be left to take.</summary>
    public volatile bool isReady;

    /// <summary>Batches that have not ended.</summary>
    public int left;
    Share[] shares;

    public int batches => (count + batchSize - 1) / batchSize;

    /// <param name="threads">So many may take part.</param>
    public void Prepare(int threads)
    {
        left = batches;
        shares = new Share[Math.Clamp(left, 1, threads)];
        for (int i = 0; i < shares.Length; i++) (shares[i].next, shares[i].end) = (Part(i), Part(i + 1));
    }

    int Part(int share) => (int)((long)batches * share / shares.Length);

    protected abstract void Run(int from, int to);

    /// <summary>Frees what the job was lent.</summary>
    public virtual void Release() { }

    /// <summary>Whether this one cannot begin before the other has ended, or is the other. Asked under the scheduler's lock.</summary>
    public bool Needs(ScheduledJob other) => other == this || (other.followers is { } all && all.Exists(Needs));

    /// <summary>
    /// Runs the share of the calling thread, and then helps the others. A thread has the same share of every job, since what the
    /// job before wrote is still in the memory of its processor.
    /// </summary>
    /// <returns>Whether the last batch to end was among them.</returns>
    public bool RunBatches(int thread)
    {
        bool isLast = false;
        for (int i = 0; i < shares.Length; i++)
        {
            ref Share share = ref shares[(thread + i) % shares.Length];
            while (share.next < share.end)
            {
                int batch = Interlocked.Increment(ref share.next) - 1;
                if (batch >= share.end) break;
                int from = batch * batchSize;
                try { Run(from, Math.Min(from + batchSize, count)); }
                catch (Exception e) { Log.Exception(e); }
                isLast |= Interlocked.Decrement(ref left) == 0;
            }
        }
        return isLast;
    }

    /// <summary>Batches that one thread takes first. Each fills a line of memory, so that threads don't wait for each other.</summary>
    [StructLayout(LayoutKind.Explicit, Size = 64)]
    struct Share
    {
        [FieldOffset(0)] public int next;
        [FieldOffset(4)] public int end;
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
