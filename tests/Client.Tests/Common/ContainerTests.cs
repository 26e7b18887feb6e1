/*
 * Checks the small containers, the thread pool and the cell grid that other code builds on. None
 * of it needs an engine host, so the tests run on plain objects, with fixed random seeds where
 * numbers are drawn.
 */
using System.Threading;
using Ostrel.Common;

namespace Client.Tests.Common;

public class ContainerTests
{
    [Fact]
    public void Swapping_removal_queue_and_flags()
    {
        var list = new FastList<string>(["a", "b", "c"]);
        // The last item fills the hole and is returned: removing index 1 from a, b, c moves c
        // there. If the removed item was itself the last, nothing moves and the result is null.
        Assert.Equal("c", list.RemoveAtSwap(1));
        Assert.Equal(["a", "c"], list);
        Assert.Null(list.RemoveAtSwap(1));
        Assert.Throws<ArgumentOutOfRangeException>(() => list.RemoveAtSwap(1));

        var queue = new PriorityQueue<int>();
        var random = new System.Random(1);
        int[] numbers = Enumerable.Range(0, 200).Select(_ => random.Next(50)).ToArray();
        foreach (int n in numbers) { queue.Enqueue(n); Assert.True(queue.IsConsistent()); }
        // With 200 numbers below 50 many are equal, so this also proves that duplicates are kept.
        Assert.Equal(numbers.Order(), Enumerable.Range(0, 200).Select(_ => queue.Dequeue()));

        var flags = new CountDictionary<string>(2);
        flags.Add("k", true);
        // Setting a flag that is already set must not count it twice.
        flags["k"] = true;
        Assert.Equal(1, flags.initCount);
        // Remove takes the flag back but leaves its key in the dictionary.
        flags.Remove("k");
        Assert.True(flags.initCount == 0 && flags.dic.ContainsKey("k"));
    }

    [Fact]
    public void Jobs_run_in_order_and_abort_waits_for_the_running_one()
    {
        var done = new List<int>();
        using var started = new ManualResetEventSlim();
        var pool = new SmartThreadPool(1);
        Log.toConsole = false;
        pool.QueueUserWorkItem(_ => throw new Exception("a failing job leaves the thread alive"), null);
        for (int i = 0; i < 3; i++) pool.QueueUserWorkItem(n => done.Add((int)n), i);
        Thread caller = Thread.CurrentThread;
        bool aborts = false;
        pool.QueueUserWorkItem(_ =>
        {
            started.Set();
            // The job holds on until the caller is blocked inside Abort. The aborts flag rules out
            // the earlier wait on started, and 5000 milliseconds bound the wait.
            SpinWait.SpinUntil(() => Volatile.Read(ref aborts) && caller.ThreadState.HasFlag(ThreadState.WaitSleepJoin), 5000);
            done.Add(99);
        }, null);
        pool.QueueUserWorkItem(_ => done.Add(-1), null);
        started.Wait();
        Volatile.Write(ref aborts, true);
        pool.Abort();
        // Abort must let the running job add 99, while the queued one that would add -1 must not
        // start.
        Assert.Equal([0, 1, 2, 99], done);
    }

    [Fact]
    public void The_grid_visits_the_cells_it_promises()
    {
        var grid = new Grid2D<Vector2Int>();
        for (int x = -5; x <= 5; x++)
            for (int y = -5; y <= 5; y++) grid.Add(new(x, y), new(x, y));
        var set = new HashSet<Vector2Int>();
        var list = new List<Vector2Int>();
        grid.GetWithNeighbours(Vector2Int.zero, set, 1);
        // The range runs from -1 up to but not including 1, which gives 2 by 2 cells.
        Assert.Equal([new(-1, -1), new(-1, 0), new(0, -1), new(0, 0)], set.OrderBy(c => c.x).ThenBy(c => c.y));
        set.Clear();
        grid.GetWithNeighbours(Vector2Int.zero, set, 1, 2);
        grid.GetWithNeighbours(Vector2Int.zero, list, 1, 2);
        // The list keeps every visit, the set each cell once: 21 visits reach 12 cells.
        Assert.Equal((12, 21), (set.Count, list.Count));
        set.Clear();
        grid.GetWithNeighbours25(Vector2Int.zero, set);
        Assert.Equal(25, set.Count);
        // Height is ignored, and -0.5 goes to cell 0, where rounding down would give -1.
        Assert.Equal(new Vector2Int(2, 0), grid.ProjectToGrid(new Vector3(2.5f, 7, -0.5f), 1));
    }
}
