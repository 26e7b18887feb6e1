/*
 * Merges the heaps that the batches have filled into the one of batch 0, so that at most sixteen
 * points of the whole cloud remain, and pops them nearest first into the scripts' table.
 */
using System.Numerics;

/// <summary>Hands the nearest points to the scripts: their number, then for each its row, the number of its layers, and these.</summary>
unsafe struct PointLoadGather : IJob, IDisposable
{
    public PointLists found;
    public ScriptSlots queue;

    public readonly void Run()
    {
        if (queue.count == 0) return;
        ScriptSlots table = queue;
        var nearest = new NearestPoints(found.records.pointer, ref found.counts[0]);
        // Starts at 1 because batch 0 is itself the heap being filled.
        for (int batch = 1; batch < found.counts.length; batch++)
            for (int i = 0; i < found.counts[batch]; i++) nearest.Push(found.records[batch * NearestPoints.Most + i]);

        int written = 0, at = 1;
        while (found.counts[0] > 0)
        {
            FilterWord point = nearest.Pop();
            int layers = BitOperations.PopCount(point.viewWord);
            // A point is written whole or not at all. A viewWord of 9 means layers 0 and 3,
            // written as row, 2, 0, 3, which takes four slots.
            if (at + 2 + layers > table.count) break;
            table[at++] = point.index + 1;
            table[at++] = layers;
            for (ulong left = point.viewWord; left != 0; left &= left - 1) table[at++] = BitOperations.TrailingZeroCount(left);
            written++;
        }
        table[0] = written;
    }

    public readonly void Dispose() => found.Dispose();
}
