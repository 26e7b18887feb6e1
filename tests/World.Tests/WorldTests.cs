/*
 * Checks how a map's world runs its systems and how the parts they share behave when something
 * fails, ends or is reused. The tests create systems through System<T>() or the world, push frames
 * with host.Step and claim each expected error with Expect. The small nested systems at the top
 * exist only to give the ordering tests something to sort and count. The Lua tests go through
 * scripts.Run, where globals such as kept carry state from one call to the next.
 */
namespace Map.Tests;

public class WorldTests : MapTest
{
    readonly List<string> calls = new();

    class First : SystemBase { }

    [RunAfter(typeof(First))]
    class Second : SystemBase { }

    /// <summary>
    /// Second already runs after First, so asking to run after Second and before First closes a
    /// ring.
    /// </summary>
    [RunAfter(typeof(Second)), RunBefore(typeof(First))]
    class Circle : SystemBase { }

    class Counter : SystemBase
    {
        public int frames;

        /// <summary>
        /// Handing back the dependency unchanged means that counting adds no job to the chain.
        /// </summary>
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
        // Second is asked for before First, so the order checked below comes from the attribute
        // and not from the order of these calls.
        System<Second>();
        Assert.Same(System<First>(), System<First>());
        Assert.Equal([typeof(Counter), typeof(First), typeof(Second)], world.systemBases.Select(s => s.GetType()));
        System<Circle>();
        Expect("Circular dependency detected in system group!");

        host.Step(2);
        Assert.Equal(2, counter.frames);
        // Two more frames run with this camera, yet the count stays at 2.
        camera.orthographic = true;
        host.Step(2);
        Assert.Equal(2, counter.frames);
        world.RemoveSystem(null);
    }

    [Fact]
    public void A_script_error_in_one_system_stops_no_other()
    {
        var points = System<LuaPointCloudProcessor>();
        var counter = System<Counter>();
        scripts.globals.Set("points", points);
        // The error is raised inside the callback handed to PinLuaTable, so it appears only once a
        // frame runs the system.
        scripts.Run("local t = pin(room(200)) points:PinLuaTable(t, t, t, t, t, t, t, t, t, t, function() error('no points today') end, nil)");
        host.Step();
        Expect("no points today");
        Assert.Equal(1, counter.frames);
    }

    [Fact]
    public void A_map_that_ends_leaves_the_next_one_alone()
    {
        System<LuaEntityCulling>();
        Destroy(world.gameObject);
        // The next world is set up before any frame runs, so whatever the old one still clears
        // while stepping must leave the static instances of the new one alone.
        World next = new GameObject("Next map").AddComponent<World>();
        SystemBase culling = next.GetOrCreateSystem(typeof(LuaEntityCulling));
        host.Step(2);
        Assert.Equal((next, culling), (World.Instance, LuaEntityCulling.Instance));
    }

    [Fact]
    public void A_table_that_goes_lets_no_other_go_before_the_jobs_are_done()
    {
        // The table kept has weak values, so kept[1] turns nil as soon as nothing else holds t.
        // The local t itself ends with this script.
        scripts.Run("kept = setmetatable({}, { __mode = 'v' }) local t = room(9) kept[1], access = t, pin(t)");
        LuaArrAccessAPI.HoldTables();
        scripts.Run("pin(room(5)):OnGC() collectgarbage() collectgarbage() assert(kept[1], 'jobs write into a table that is gone')");
        // The sync point ends the hold, and only then may the collector take the table.
        LuaBarrierSystem.Instance.SyncPointCall();
        scripts.Run("collectgarbage() collectgarbage() assert(not kept[1])");
    }

    [Fact]
    public void Feedback_runs_once_after_the_jobs_and_a_failing_one_stops_no_other()
    {
        LuaBarrierSystem barrier = LuaBarrierSystem.Instance;
        barrier.AddFeedback(() => throw new InvalidOperationException("bad callback"));
        barrier.AddFeedback(() =>
        {
            calls.Add("one");
            // A callback added while callbacks run waits for the next round, so "two" is missing
            // after the step and comes when the barrier is destroyed.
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
        // Both entities have 0 as their first number, but the second number went from 1 to 3,
        // which is how the old name is told from the new one.
        Assert.Equal((new Entity(0, 1), new Entity(0, 3)), (first, second));
        Assert.False(indexer.IsValid(first));
        Assert.Equal(4, indexer.GetItem(second).arrayIndex);

        TransformAccessChunk chunk = TransformAccessChunk.Create(1);
        TransformAccessEntity[] all = Enumerable.Range(0, 3).Select(i => chunk.AddTransformEntity(new GameObject("" + i).transform)).ToArray();
        chunk.DestroyTransformEntity(all[0]);
        // Destroying the same entity again changes nothing: three less one leaves 2, and the last
        // transform, "2", has moved into place 0.
        chunk.DestroyTransformEntity(all[0]);
        Assert.Equal((2, "2"), (chunk.Count, chunk.transformAccessArray.Get(0).name));
        Assert.Equal(new TransformAccessEntity(0, 3), chunk.AddTransformEntity(camera.transform));
        chunk.Dispose();
    }
}
