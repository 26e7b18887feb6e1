namespace Bench.Map;

/// <summary>
/// A frame in which 20,000 soldiers march, all in view: where each one is, whether it is seen, and its transform. Ours counts
/// from the call that schedules the jobs until the scripts may read what they found and the scene has taken over the transforms.
/// The bound is meant for eight processors that have nothing else to do.
/// </summary>
class MapJobs : Row
{
    const int Count = 20000;

    public override string name => "jobs over 20,000 entities in scripts' tables, against a plain loop over C# arrays";
    public override double target => 0.5;

    protected virtual int workers => Jobs.workers;

    public override double Measure()
    {
        using var host = new HeadlessHost();
        using var scripts = new ScriptRuntime();
        LuaArrAccessAPI.RegisterPinFunc(scripts);
        var map = new GameObject("map");
        var barrier = map.AddComponent<LuaBarrierSystem>();
        var world = map.AddComponent<World>();
        Camera camera = new GameObject("camera", typeof(Camera)) { tag = "MainCamera" }.GetComponent<Camera>();
        camera.transform.SetPose(new Vector3(500, 900, 500), Rotation.Euler(90, 0, 0));
        var soldiers = new TransformArray(Count);
        for (int i = 0; i < Count; i++) soldiers.Add(new GameObject("soldier").transform);
        scripts.globals.Set("world", world);
        scripts.globals.Set("soldiers", soldiers);
        scripts.Run($$"""
            local count, Native = {{Count}}, Native
            Native.LuaArrAccessAPI.Init(true)
            local function room(n, value) local t = {} for i = 1, n do t[i] = value or 0 end return t end
            tables = {
              positions = room(3 * count), scales = room(count, 1), radius = room(count, 1), lod = room(count, 1111), states = room(count, 0x42), parents = room(count),
              indexer = room(count), hud = room(count), load = room(count + 2), unload = room(count + 2), changed = room(count + 2), params = room(4),
              nodes = room(6 * count), starts = room(count), march = room(4), passed = room(count + 2),
            }
            access = {}
            local t = tables
            for i = 1, count do
              local x, z, n = i % 140 + 430, math.floor(i / 140) + 430, 6 * (i - 1)
              t.indexer[i], t.starts[i] = 100000 + i, n + 1
              t.nodes[n + 1], t.nodes[n + 2], t.nodes[n + 3], t.nodes[n + 5] = 100000 + i, 20002, 0, 1000
              t.nodes[n + 4], t.nodes[n + 6] = z * 1e12 + x * 1e4, (z + 20) * 1e12 + (x + 10) * 1e4
            end
            t.params[1], t.params[3], t.params[4] = count, 1, 1
            t.march[1], t.march[2], t.march[3], t.march[4] = count, 1, 1, 6
            for name, one in pairs(t) do
              access[name] = Native.LuaArrAccessAPI.CreateLuaShareAccess()
              lua_safe_pin_bind(one, access[name])
            end
            local p, fill = access, function() end
            world:GetOrCreateSystem(Native.LuaEntityMovementSystem):PinLuaTable(p.nodes, p.starts, p.positions, p.states, p.indexer, fill, p.march, p.passed)
            world:GetOrCreateSystem(Native.LuaEntityCulling):PinLuaTable(p.positions, p.scales, p.radius, p.lod, p.states, p.parents, p.indexer, fill, p.load, p.unload, p.changed, p.params)
            world:GetOrCreateSystem(Native.LuaEntityTransformUpdate):PinLuaTable(p.positions, p.states, p.scales, p.hud, p.parents, p.indexer, soldiers)
            """);
        host.Step(3);
        var plain = new PlainMap(table => Read((LuaArrAccess)scripts.Run("return access." + table)[0], table == "nodes" ? 6 : table == "positions" ? 3 : 1));
        Jobs.workers = workers;
        // Many rounds: on a machine that others use, too, all processors are seldom free at once.
        return Ratio(() =>
        {
            world.LateUpdate();
            barrier.SyncPointCall();
            _ = camera.transform.position;
        }, () => plain.Step(camera), rounds: 1500);
    }

    static double[] Read(LuaArrAccess table, int width) => Enumerable.Range(1, Count * width).Select(table.GetDouble).ToArray();
}
