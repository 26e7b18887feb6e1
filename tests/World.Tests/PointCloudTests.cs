/*
 * Feeds LuaPointCloudProcessor with small Lua tables and checks which points it wants loaded or
 * unloaded and where it finds a place taken. Fill makes the tables as globals, applies a test's
 * changes, pins them and hands them to the system; a test then steps two frames and uses Read, or
 * asks CheckPointCollision directly. A place packs two coordinates into one number, the first
 * times 10000 plus the second, so 1000100 is 100, 100.
 */
namespace Map.Tests;

public class PointCloudTests : MapTest
{
    LuaPointCloudProcessor Fill(int points, string changes = "")
    {
        scripts.Run($$"""
            places, sizes, groups, loaded, wanted, dropped = room({{points}}, 1000100), room({{points}}, 10000), room({{points}}, 1), room({{points}}), room(6, 6), room(6)
            limits = room(12, 200020)                          -- kept within 20, loaded within 10
            params, load, unload = { {{points}}, 1, 100, 100 }, room(1100), room(200)
            synced = 0
            {{changes}}
            """);
        // Pinning binds the table that the global holds at that moment, so the changes, which may
        // put a new table in its place, have to run before it.
        LuaArrAccess Pin(string table) => (LuaArrAccess)scripts.Run("return pin(" + table + ")")[0];
        var system = System<LuaPointCloudProcessor>();
        system.PinLuaTable(Pin("places"), Pin("sizes"), Pin("groups"), Pin("loaded"), Pin("wanted"), Pin("dropped"), Pin("limits"), Pin("params"), Pin("load"), Pin("unload"),
            (ScriptFunction)scripts.Run("return function() end")[0], (ScriptFunction)scripts.Run("return function() synced = synced + 1 end")[0]);
        return system;
    }

    [Fact]
    public void Near_points_load_their_missing_layers_and_far_ones_go()
    {
        Fill(4, """
            loaded[1] = 2                                      -- lacks layer 2
            groups[2] = 0
            places[3], loaded[3] = 1000130, 4                  -- 30 away
            places[4] = 1000105
            """);
        host.Step(2);
        // The count of points comes first, then for each one its number, its count of layers and
        // the layers. Wanted is 6, bits 1 and 2; point 1 has loaded 2, bit 1, so it gives 1, 1, 2,
        // and point 4 has nothing and gives 4, 2, 1, 2. Point 2, whose group is 0, is not told.
        Assert.Equal([2, 1, 1, 2, 4, 2, 1, 2], Read("load")[..8]);
        Assert.Equal([1, 3], Read("unload")[..2]);
        Assert.Equal([1.0], scripts.Run("return synced"));
    }

    [Theory]
    [InlineData("load", 16)]
    [InlineData("{ 0, 0, 0, 0, 0, 0, 0, 0, 0, 0 }", 3)] // The table has room for 16 values, and a point here takes 4.
    public void The_nearest_come_first_and_only_as_many_as_the_queue_holds(string queue, int told)
    {
        Fill(300, "load = " + queue + "  for i = 1, 300 do places[i] = 1000100 + i % 10 end");
        host.Step(2);
        double[] load = Read("load");
        // In the small table three points take 1 + 3 * 4 = 13 values, and a fourth would need 17.
        Assert.Equal(told, load[0]);
        // Points whose number divides by 10 lie right at the middle, so one of them has to come
        // first.
        Assert.Equal(0, load[1] % 10);
    }

    [Fact]
    public void Something_may_stand_only_where_nothing_else_does()
    {
        LuaPointCloudProcessor system = Fill(3, "places[1], sizes[1] = 100010, 12000  sizes[2], sizes[3] = 100000000, 0");
        Assert.True(system.CheckPointCollision(10, 10, 0));
        Assert.True(system.CheckPointCollision(12, 10, 2));
        Assert.False(system.CheckPointCollision(12, 10, 1));
        // Points 2 and 3 lie exactly here, but with the sizes 100000000 and 0 they are not in the
        // way.
        Assert.False(system.CheckPointCollision(100, 100, 50));
        system.Clear();
        Assert.True(system.CheckPointCollision(5000, 5000, 0));
    }
}
