/*
 * Checks the job scheduler, jobs over transforms and native memory. The small structs are the
 * jobs: they compute in a way that shows a wrong order or index, fail on purpose, or touch the
 * scene where they may not. Tests schedule them, pass handles on as dependencies and call Complete
 * before reading native results. Transform jobs need less: an array orders its own jobs, and
 * reading a transform waits for the jobs that write it. Several tests run with different numbers
 * of workers, including none, and must give the same results.
 */
using Engine.Testing;

namespace Engine.Tests.Jobs;

public unsafe class JobTests : EngineTest
{
    struct Add(NativeArray<long> sums, int by) : IParallelJob
    {
        /// <summary>
        /// Multiplying before adding makes the result depend on the order of the jobs, and index
        /// shows that each element got its own call.
        /// </summary>
        public readonly void Run(int index) => sums.pointer[index] = sums.pointer[index] * 3 + by + index;
    }

    struct Sum(NativeArray<long> values, NativeArray<long> result, NativeMemory lent = null) : IJob, IDisposable
    {
        public readonly void Run()
        {
            foreach (long value in values.span) result[0] += value;
        }

        public readonly void Dispose() => lent?.Dispose();
    }

    /// <summary>
    /// Run throws, so lent is freed only if the scheduler disposes a job that failed.
    /// </summary>
    struct Fail(NativeMemory lent) : IJob, IDisposable
    {
        public readonly void Run() => throw new InvalidOperationException("this job fails");
        public readonly void Dispose() => lent.Dispose();
    }

    struct Fall(float by) : ITransformJob
    {
        public readonly void Run(int index, ref TransformPose pose) => pose.localPosition += new Vector3(index, -by, 0);
    }

    struct Read(NativeArray<Matrix> places) : ITransformJob
    {
        public readonly void Run(int index, ref TransformPose pose) => places[index] = pose.localToWorld;
    }

    struct Peek(Transform transform) : IJob
    {
        public readonly void Run() => _ = transform.position;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(8)]
    public void Jobs_run_after_those_they_depend_on_and_a_failed_one_holds_up_nobody(int workers)
    {
        // The full name is needed, since Jobs alone means the namespace Engine.Tests.Jobs here.
        Engine.Jobs.workers = workers;
        using var values = new NativeArray<long>(1000);
        using var result = new NativeArray<long>(1);
        var lent = new NativeArray<int>(8);
        JobHandle last = default;
        // Each job waits for the one before it. 1000 elements in batches of 7 leave a last batch
        // of 6, which must run too.
        for (int i = 0; i < 20; i++) last = Engine.Jobs.Schedule(new Add(values, i), values.length, 7, last);
        JobHandle failed = Engine.Jobs.Schedule(new Fail(lent), last);
        // A job of length 0 runs nothing but must still finish, or the combined handle would never
        // be done.
        last = JobHandle.Combine(failed, Engine.Jobs.Schedule(new Add(values, 0), 0, 64));
        last = Engine.Jobs.Schedule(new Sum(values, result), last);
        last.Complete();
        // Completing a finished handle again must do nothing.
        last.Complete();
        long expected = 0;
        for (int index = 0; index < 1000; index++)
        {
            long value = 0;
            // The same chain without jobs, as the value to compare with. The sums exceed the range
            // of int, hence long.
            for (int i = 0; i < 20; i++) value = value * 3 + i + index;
            expected += value;
        }
        Assert.Equal(expected, result[0]);
        Assert.True(failed.isDone && lent.isFreed && default(JobHandle).isDone);
        Expect("this job fails");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    public void Transform_jobs_see_each_others_poses_and_reach_the_scene_before_it_is_read(int workers)
    {
        Engine.Jobs.workers = workers;
        var root = new GameObject("root").transform;
        root.position = new Vector3(0, 100, 0);
        // It starts with 2 and has to grow to 300 rows.
        using var array = new TransformArray(2);
        Transform[] all = Enumerable.Range(0, 300).Select(i => new GameObject("" + i).transform).ToArray();
        foreach (Transform one in all) one.SetParent(root, false);
        foreach (Transform one in all) array.Add(one);
        using var places = new NativeArray<Matrix>(300);

        JobHandle first = array.Schedule(new Fall(1));
        array.Schedule(new Read(places), first).Complete();
        // Row 200 moves by 200,-1 under a root at height 100, so it lands at 200,99.
        Assert.Equal(new Vector3(200, 99, 0), places[200].position);
        Assert.Equal(new Vector3(200, 99, 0), all[200].position);

        // What the main thread writes, here through the parent, reaches the next job; a destroyed row keeps its index.
        root.position = Vector3.zero;
        DestroyNow(all[7].gameObject);
        array.Schedule(new Fall(1));
        // This row goes after the job was scheduled, the one above before it; neither may shift
        // the rows behind.
        DestroyNow(all[8].gameObject);
        array.Schedule(new Read(places)).Complete();
        // Two runs of Fall moved row 9 by 9 and -1 each, and the root is now at zero.
        Assert.Equal(new Vector3(18, -2, 0), places[9].position);
        host.Step();
        Assert.Equal(new Vector3(18, -2, 0), all[9].position);

        // The last row, 299, takes the freed index, so the next Fall moves it by 9 instead of 299;
        // the removed transform stays where it is.
        array.RemoveAtSwapBack(9);
        Assert.Same(all[299], array.Get(9));
        array.Schedule(new Fall(0));
        // No Complete comes first: reading the transform must itself wait for the job.
        Assert.Equal(new Vector3(299 * 2 + 9, -2, 0), all[299].localPosition);
        Assert.Equal(new Vector3(18, -2, 0), all[9].localPosition);
    }

    [Fact]
    public void What_others_move_between_two_jobs_counts_though_nobody_looked()
    {
        Transform root = new GameObject("root").transform, leaf = new GameObject("leaf").transform;
        leaf.SetParent(root);
        using var array = new TransformArray();
        array.Add(leaf);
        using var places = new NativeArray<Matrix>(1);
        // Each call lowers the leaf by 1 before reading it, and no scene object is read in
        // between, so changes have to reach the jobs by themselves.
        Vector3 Seen()
        {
            array.Schedule(new Fall(1));
            array.Schedule(new Read(places)).Complete();
            return places[0].position;
        }
        Assert.Equal(new Vector3(0, -1, 0), Seen());
        root.localPosition = new Vector3(5, 0, 0);
        Assert.Equal(new Vector3(5, -2, 0), Seen());
        leaf.localPosition = new Vector3(0, 10, 0);
        // The leaf was set to 10 and lowered to 9, under a root at 5.
        Assert.Equal(new Vector3(5, 9, 0), Seen());
        root.localPosition = Vector3.zero;
        Assert.Equal(new Vector3(0, 8, 0), Seen());
        Assert.Equal(new Vector3(0, 8, 0), leaf.position);
    }

    [Fact]
    public void Two_arrays_that_share_transforms_or_parents_agree()
    {
        Transform parent = new GameObject("parent").transform, child = new GameObject("child").transform;
        child.SetParent(parent, false);
        using var parents = new TransformArray();
        using var children = new TransformArray();
        using var places = new NativeArray<Matrix>(1);
        parents.Add(parent);
        children.Add(child);
        for (int i = 1; i <= 3; i++)
        {
            parents.Schedule(new Fall(1));
            // No handle links the two arrays, yet the child's matrix must include the parent's
            // move from the other array.
            children.Schedule(new Read(places)).Complete();
            Assert.Equal(new Vector3(0, -i, 0), places[0].position);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void A_job_may_not_touch_a_transform(int workers)
    {
        Engine.Jobs.workers = workers;
        Transform still = new GameObject("still").transform;
        _ = still.position;
        // Complete does not throw; the refusal is reported as a message, even with no workers.
        Engine.Jobs.Schedule(new Peek(still)).Complete();
        Expect("Scene objects belong to the main thread");
        Assert.Equal(Vector3.zero, still.position);
    }

    [Fact]
    public void Freed_memory_is_refused()
    {
        var array = new NativeArray<int>(3);
        // Valid indices are 0 to 2, so 3 is the first one outside.
        Assert.Throws<ArgumentOutOfRangeException>(() => array[3]);
        array.Dispose();
        // A second Dispose must be harmless, while any later access throws.
        array.Dispose();
        Assert.Throws<ObjectDisposedException>(() => array[0]);
    }
}
