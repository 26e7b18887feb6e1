/*
 * Builds a small scene for the map's systems: a Lua runtime with access to shared tables, a World
 * beside its LuaBarrierSystem, and a main camera. Derived tests make and pin tables with the Lua
 * helpers room and pin, fetch a system through System, and look at the results through Read, which
 * first waits for the jobs.
 */
using Engine.Testing;

namespace Map.Tests;

/// <summary>A map scene and its scripts' tables, without the client around them.</summary>
public abstract class MapTest : EngineTest
{
    protected readonly ScriptRuntime scripts = new();
    protected readonly World world;
    protected readonly Camera camera;

    protected MapTest()
    {
        LuaArrAccessAPI.RegisterPinFunc(scripts);
        scripts.Run("""
            local api = Native.LuaArrAccessAPI
            api.Init(true)
            function pin(t) local access = api.CreateLuaShareAccess() lua_safe_pin_bind(t, access) return access end
            function room(n, value) local t = {} for i = 1, n do t[i] = value or 0 end return t end
            """);
        var map = new GameObject("Map");
        map.AddComponent<LuaBarrierSystem>();
        world = map.AddComponent<World>();
        // Above the middle, looking down.
        camera = new GameObject("Camera", typeof(Camera)) { tag = "MainCamera" }.GetComponent<Camera>();
        camera.transform.SetPose(new Vector3(0, 100, 0), Rotation.Euler(new Vector3(90, 0, 0)));
    }

    protected T System<T>() where T : SystemBase => (T)world.GetOrCreateSystem(typeof(T));

    /// <summary>
    /// unpack hands over the table's values as separate results. Anything that is not a number
    /// becomes NaN, so it cannot pass for an expected number.
    /// </summary>
    protected double[] Read(string table)
    {
        // Between frames they write the tables.
        Jobs.CompleteAll();
        return Array.ConvertAll(scripts.Run("return unpack(" + table + ")"), value => value is double number ? number : double.NaN);
    }

    public override void Dispose()
    {
        // The scene goes first, because its systems work on tables that belong to the Lua runtime.
        base.Dispose();
        scripts.Dispose();
    }
}
