/// <summary>Hands the points that may go to the scripts: their number, then their rows.</summary>
struct PointUnloadGather : IJob, IDisposable
{
    public PointLists found;
    public ScriptSlots queue;

    public readonly void Run()
    {
        if (queue.count == 0) return;
        ScriptSlots table = queue;
        int written = 0;
        for (int batch = 0; batch < found.counts.length; batch++)
            for (int i = 0; i < found.counts[batch] && written < table.count - 1; i++) table[++written] = found.records[batch * NearestPoints.Most + i].index + 1;
        table[0] = written;
    }

    public readonly void Dispose() => found.Dispose();
}
