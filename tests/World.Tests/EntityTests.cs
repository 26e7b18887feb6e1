/*
 * Runs the systems that work on entities kept in script tables. Fill makes the tables, applies a
 * test's changes, pins them and hands them to culling and to the transform update, which share
 * positions, states and scales. After host.Step the tests read the tables back: queues hold their
 * count first and row numbers after it, while states show what the systems changed. Marches add a
 * third system that writes positions for the transform update to use. The last two tests turn to
 * the manager that gives out codes for transforms on the screen.
 */
namespace Map.Tests;

/// <summary>Entities that live in the scripts' tables: culling, marches and transforms.</summary>
public class EntityTests : MapTest
{
    /// <summary>Eight rows; what a test changes it writes into the tables before the first frame.</summary>
    void Fill(string changes, int rows = 8, int level = 3)
    {
        // With two dollar signs, double braces insert values and single ones remain script tables.
        // Positions are flat, three numbers a row, and script indices start at 1: positions[9] is
        // the z of row 3. The indexer gives row n the id 100000 + n. Changes go in before pinning,
        // so a test may still replace a whole table.
        scripts.Run($$"""
            rows, level = {{rows}}, {{level}}
            positions, scales, radius, lod, states, parents, indexer = room(rows * 3), room(rows, 1), room(rows, 1), room(rows, 42), room(rows, 0x41), room(rows), room(rows + 1)
            for n = 1, rows do indexer[n] = 100000 + n end
            load, unload, inner, params = room(9), room(9), room(9), { rows, 0, level, 1 }
            hud = room(rows)
            {{changes}}
            pinned = {}
            for _, name in ipairs { 'positions', 'scales', 'radius', 'lod', 'states', 'parents', 'indexer', 'load', 'unload', 'inner', 'params', 'hud' } do pinned[name] = pin(_G[name]) end
            """);
        LuaArrAccess Table(string name) => scripts.Global<LuaArrAccess>("pinned." + name);
        System<LuaEntityCulling>().PinLuaTable(Table("positions"), Table("scales"), Table("radius"), Table("lod"), Table("states"), Table("parents"), Table("indexer"),
            (ScriptFunction)scripts.Run("return function() end")[0], Table("load"), Table("unload"), Table("inner"), Table("params"));
        var array = new TransformArray();
        // Transforms are added in row order, since the systems match them to the tables by index.
        for (int i = 0; i < rows; i++) array.Add(new GameObject("row " + (i + 1)).transform);
        System<LuaEntityTransformUpdate>().PinLuaTable(Table("positions"), Table("states"), Table("scales"), Table("hud"), Table("parents"), Table("indexer"), array);
    }

    /// <summary>
    /// The result must be the same with no workers and with eight.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(8)]
    public void Scripts_hear_what_comes_into_view_and_what_may_go(int workers)
    {
        Jobs.workers = workers;
        Fill("""
            states[2] = 0x43                                  -- asked for already
            states[3], positions[9] = 0x42, 90                -- loaded, out of sight
            states[4], positions[12] = 0x42, 66               -- loaded, just outside: kept
            states[5] = 0x100001                              -- skipped
            lod[6] = 54                                       -- not for this level
            states[7], lod[7] = 0x42, 4242                    -- loaded, within its inner range now
            states[8] = 0x01                                  -- comes into range
            """);
        host.Step(2);
        // A count of 2, then rows 1 and 8. Row 2 has been asked for, row 5 is skipped and row 6
        // belongs to other levels.
        Assert.Equal([2, 1, 8], Read("load")[..3]);
        Assert.Equal([1, 3], Read("unload")[..2]);
        Assert.Equal([1, 7], Read("inner")[..2]);
        // Bit 0x40 follows the level range: row 6 loses it and row 8 gains it, while row 3, merely
        // out of sight, keeps it.
        Assert.Equal([0x41, 0x43, 0x42, 0x42, 0x100001, 0x01, 0x42, 0x41], Read("states"));
    }

    [Fact]
    public void A_queue_takes_no_more_than_fits_and_damaged_rows_are_left_out()
    {
        // Damages rows 1 to 5, each by one bad value; positions[5] is the y of row 2. The load
        // table has four places, room for a count and three rows, and unload has none.
        Fill("load, unload = { 0, 0, 0, 0 }, {}  states[1], positions[5], radius[3], lod[4] = nil, 'x', true, 0/0  states[5] = nil");
        host.Step(2);
        Assert.Equal([3, 6, 7, 8], Read("load"));
        // Makes many new tables and collects them, so that memory damaged by a write past a
        // queue's end would show itself here.
        scripts.Run("for i = 1, 20 do local t = {} for j = 1, 1000 do t[j] = j end end collectgarbage()");
    }

    [Fact]
    public void A_table_that_is_too_short_is_told_once_and_one_that_is_gone_stops_the_work()
    {
        // Claims 9000 rows while positions holds 24 numbers. The size has to be checked before the
        // work; once the number is right again, all 8 rows are reported.
        Fill("params[1] = 9000");
        host.Step(5);
        Expect("the table 'positions' has room for");
        scripts.Run("params[1] = rows");
        host.Step(2);
        Assert.Equal(8, Read("load")[0]);
        // Only while no job is at work may a table go.
        LuaBarrierSystem.Instance.AddFeedback(() => scripts.Run("positions, load = nil, nil  collectgarbage()  collectgarbage()"));
        host.Step(3);
        Assert.False(scripts.Global<LuaArrAccess>("pinned.positions").IsValid());
    }

    [Fact]
    public void No_row_is_told_again_by_a_frame_that_comes_to_nothing()
    {
        Fill("");
        host.Step(2);
        Assert.Equal(8, Read("load")[0]);
        // Makes the next frame fail before culling. The queue must then read 0, or scripts would
        // load the 8 rows of the frame before once more.
        LuaEntityCulling.Instance.luaFillEntitiesParamFunc = (ScriptFunction)scripts.Run("return function() error('no numbers today') end")[0];
        host.Step();
        Expect("no numbers today");
        Assert.Equal(0, Read("load")[0]);
    }

    [Fact]
    public void Loaded_entities_move_and_children_follow()
    {
        // Bit 0x08 asks for the transform to be written and is cleared afterwards: 0x4A becomes
        // 0x42. Row 2 lacks it and still follows its parent, which is named by id and not by row
        // number.
        Fill("""
            states[1], positions[1], positions[3], scales[1] = 0x4A, 5, 7, 2
            states[2], parents[2] = 0x442, 100001              -- child of the first
            states[3], lod[3] = 0x4A, 54                       -- leaves its range: parked
            states[4], hud[4] = 0x5A, 0                        -- faces the camera
            """);
        host.Step(2);
        Transform Row(int n) => GameObject.Find("row " + n).transform;
        Assert.Equal((new Vector3(5, 0, 7), new Vector3(2, 2, 2)), (Row(1).position, Row(1).localScale));
        Assert.Equal(new Vector3(5, 0, 7), Row(2).position);
        // A row that leaves its level range is moved far away, and its state loses 0x40 as well.
        Assert.Equal(999999, Row(3).position.x);
        // The height seen at distance 100 with a half angle of 30 degrees, divided by 12.8: about
        // 9.02. Scaling by it keeps the size on the screen constant.
        Assert.Equal(2 * 100 * MathF.Tan(MathF.PI / 6) / 12.8f, Row(4).localScale.x, 0.001f);
        Assert.Equal([0x42, 0x442, 0x02, 0x52], Read("states")[..4]);
    }

    /// <summary>
    /// At clock 15, a leg from 10 to 20 is half done, so the way from (0, 0) to (10, 10) gives (5,
    /// 5). Before the start the unit waits at its first node, here (30, 0). A record whose id is
    /// not that of the row, or whose length runs beyond its data, leaves position and state alone.
    /// A moved row gains 0x08, the request that the transform update clears.
    /// </summary>
    [Theory]
    [InlineData("{ 100001, 20002, 10, 0, 20, 10000000100000 }", 15, 5, 5, 0, 0x4A)]   // halfway
    [InlineData("{ 100001, 20002, 10, 0, 14, 10000000100000 }", 15, 10, 10, 1, 0x4A)] // arrived: told in each frame
    [InlineData("{ 100001, 20001, 10, 0, 20, 10000000100000 }", 15, 5, 5, 1, 0x4A)]   // the script has not moved on yet
    [InlineData("{ 100001, 20001, 18, 300000, 20, 10000000100000 }", 15, 30, 0, 0, 0x4A)] // not yet under way
    [InlineData("{ 200001, 20002, 10, 0, 20, 10000000100000 }", 15, 0, 0, 0, 0x42)]   // somebody else has the slot
    [InlineData("{ 100001, 90002, 10, 0, 20, 10000000100000 }", 15, 0, 0, 0, 0x42)]   // a record without its end
    public void Marches_follow_their_nodes(string nodes, float clock, double x, double z, double told, double state)
    {
        Fill("states[1] = 0x42");
        scripts.Run("nodes, starts, march, queue = " + nodes + ", { 1 }, { 1, 3, 1, 6 }, room(4)");
        // Time is moved before the march system gets its tables, so the single update below sees
        // the clock at 15.
        host.Step((int)(clock * 10), 0.1);
        LuaArrAccess Pin(string table) => (LuaArrAccess)scripts.Run("return pin(" + table + ")")[0];
        var system = System<LuaEntityMovementSystem>();
        system.PinLuaTable(Pin("nodes"), Pin("starts"), scripts.Global<LuaArrAccess>("pinned.positions"), scripts.Global<LuaArrAccess>("pinned.states"),
            scripts.Global<LuaArrAccess>("pinned.indexer"), (ScriptFunction)scripts.Run("return function() end")[0], Pin("march"), Pin("queue"));
        // The job must be finished before the barrier is called, and both before the tables are
        // read.
        system.ScheduleUpdate(default).Complete();
        LuaBarrierSystem.Instance.SyncPointCall();
        Assert.Equal([x, 0, z], Read("positions")[..3].Select(v => Math.Round(v, 3)));
        Assert.Equal((told, state), (Read("queue")[0], Read("states")[0]));
    }

    /// <summary>
    /// A code stays with its transform when others leave: after the first is removed, SetScale with
    /// the second code must still reach the second object. Removing a code twice gives false.
    /// </summary>
    [Fact]
    public void Things_on_the_screen_keep_their_codes_while_others_leave()
    {
        var manager = new GameObject("Hub").AddComponent<TransformaccessMgr>();
        Transform first = new GameObject("a").transform, second = new GameObject("b").transform;
        int one = manager.AddTransform(first, 0), two = manager.AddTransform(second, 0);
        Assert.Equal((10000, 10001), (one, two));
        manager.SetPosition(two, 3, 0, 4, 0);
        host.Step();
        Assert.True(manager.Removed(one, 0));
        Assert.False(manager.Removed(one, 0));
        Assert.Equal(new Vector3(3, 0, 4), second.position);
        manager.SetScale(two, 2, 2, 2, 0);
        host.Step();
        Assert.Equal(2 * 2 * Vector3.Distance(camera.transform.position, second.position) * MathF.Tan(MathF.PI / 6) / 12.8f, second.localScale.x, 0.001f);
        // Together with the one still there, 9999 more fill all 10000 places. Null transforms take
        // a place too. The next one gets 0 and a message.
        for (int i = 1; i < 10000; i++) Assert.NotEqual(0, manager.AddTransform(null, 0));
        Assert.Equal(0, manager.AddTransform(first, 0));
        Expect("'a' does not fit");
    }

    [Fact]
    public void A_thing_may_come_to_the_screen_and_leave_it_as_often_as_it_likes()
    {
        var manager = new GameObject("Hub").AddComponent<TransformaccessMgr>();
        Transform thing = new GameObject("a").transform;
        int last = 0;
        for (int i = 0; i < 110000; i++)
        {
            int code = manager.AddTransform(thing, 0);
            // Codes must stay positive, and the code of the round before must no longer remove
            // anything, even if its place is in use again. In the first round that code is 0,
            // which must be refused too. With 110000 rounds, far more than the 10000 places, reuse
            // is certain.
            if (code <= 0 || manager.Removed(last, 0) || !manager.Removed(code, 0)) Assert.Fail("Time " + i + ": code " + code + " after " + last);
            last = code;
        }
    }
}
