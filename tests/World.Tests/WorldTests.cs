namespace Map.Tests;

public class WorldTests : MapTest
{
    readonly List<string> calls = new();

    class First : SystemBase { }

    [RunAfter(typeof(First))]
    class Second : SystemBase { }

    [RunAfter(typeof(Second)), RunBefore(typeof(First))]
    class Circle : SystemBase { }

    class Counter : SystemBase
    {
        public int frames;

        public override JobHandle ScheduleUpdate(JobHandle dependOn)
        {
            frames++;
            return dependOn;
        }
    }

    [Fact]
    public void Systems_run_in_the_order_that_they_declare_and_only_for_a_perspective_camera()
    {
        Assert.Null(world.GetOrCreateSystem(typeof(string)));
        var counter = System<Counter>();
        System<Second>();
        Assert.Same(System<First>(), System<First>());
        Assert.Equal([typeof(Counter), typeof(First), typeof(Second)], world.systemBases.Select(s => s.GetType()));
        System<Circle>();
        Expect("Circular dependency detected in system group!");

        host.Step(2);
        Assert.Equal(2, counter.frames);
        camera.orthographic = true;
        host.Step(2);
        Assert.Equal(2, counter.frames);
        world.RemoveSystem(null);
    }

    [Fact]
    public void Feedback_runs_once_after_the_jobs_and_a_failing_one_stops_no_other()
    {
        LuaBarrierSystem barrier = LuaBarrierSystem.Instance;
        barrier.AddFeedback(() => throw new InvalidOperationException("bad callback"));
        barrier.AddFeedback(() =>
        {
            calls.Add("one");
            barrier.AddFeedback(() => calls.Add("two"));
        });
        host.Step();
        Expect("bad callback");
        Assert.Equal(["one"], calls);
        DestroyNow(barrier);
        Assert.Equal(["one", "two"], calls);
        Assert.Null(LuaBarrierSystem.Instance);
    }

    [Fact]
    public void An_old_name_finds_nothing_once_its_slot_is_used_again()
    {
        var indexer = new EntityIndexer();
        Entity first = indexer.CreateEntity(0, 0, 0);
        indexer.DestroyEntity(first);
        Entity second = indexer.CreateEntity(4, 0, 0);
        Assert.Equal((new Entity(0, 1), new Entity(0, 3)), (first, second));
        Assert.False(indexer.IsValid(first));
        Assert.Equal(4, indexer.GetItem(second).arrayIndex);

        TransformAccessChunk chunk = TransformAccessChunk.Create(1);
        TransformAccessEntity[] all = Enumerable.Range(0, 3).Select(i => chunk.AddTransformEntity(new GameObject("" + i).transform)).ToArray();
        chunk.DestroyTransformEntity(all[0]);
        chunk.DestroyTransformEntity(all[0]);
        Assert.Equal((2, "2"), (chunk.Count, chunk.transformAccessArray.Get(0).name));
        Assert.Equal(new TransformAccessEntity(0, 3), chunk.AddTransformEntity(camera.transform));
        chunk.Dispose();
    }
}
