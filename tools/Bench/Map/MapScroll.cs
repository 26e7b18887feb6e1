/*
 * Drags a finger in circles over the loaded map and compares frames of the full map with frames in
 * which its entities are hidden. Measure waits for the map, presses the finger down, and then
 * switches between the two states in 15 turns through clear, a script function it defines itself.
 * Add moves the finger and collects the frame times. The finger's angle runs on from call to call,
 * so the whole run is one drag. The result is the ratio of the two medians.
 */
using System.Threading;
using Ostrel.Base;
using Ostrel.Script;
using Packer;

namespace Bench.Map;

/// <summary>
/// A frame of the whole map under a finger that drags it to and fro, against the same frame of land without anything on it.
/// All that a frame costs counts, painting too, so on a machine without a graphics card the land itself is most of it.
/// </summary>
sealed class MapScroll : Row
{
    const int Turns = 15, Frames = 14;

    public override string name => "scrolling the full map, against an empty one";
    public override double target => 2;

    float way;

    public override double Measure()
    {
        using var host = new WindowHost(new Window("map", new Vector2Int(540, 960), screenNeeded: false), new HostOptions { installFolder = ProjectContent.InstallFolder }, stepped: true);
        Ostrel.Sdk.BasicPhone.Register();
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        Engine.Scenes.Load("map");
        // The scene comes up over several frames, so the host must be stepped until the world and
        // its first four systems exist.
        while (World.Instance == null || World.Instance.systemBases.Count < 4)
        {
            host.StepFrame();
            Thread.Sleep(1);
        }
        for (int i = 0; i < 200; i++) host.StepFrame();
        // The demo's own functions and armies are kept in locals, so that clear(false) can put
        // them back. clear(true) gathers the active children anew and hides them, and clear(false)
        // shows that same list. The calls must alternate: a second clear(true) would find the
        // children inactive and forget them.
        LuaManager.Instance.luaEnv.Run("""
            local demo, things = require 'map_demo', {}
            local update, armies, lift = demo.update, demo.armies, demo.lift
            local function nothing() end
            function clear(isEmpty)
              if isEmpty then
                things = {}
                local root = Native.World.Instance.transform.parent
                for i = 0, root.childCount - 1 do
                  local child = root:GetChild(i).gameObject
                  -- What the scene and the land are made of stays.
                  if child.activeSelf and (child.name == 'Way' or child.name:find('Clone') or child.name == 'Hud') then things[#things + 1] = child end
                end
              end
              for _, one in ipairs(things) do one:SetActive(not isEmpty) end
              Native.World.Instance.enabled = not isEmpty
              demo.update, demo.lift, demo.armies = isEmpty and nothing or update, isEmpty and nothing or lift, isEmpty and {} or armies
            end
            """);
        // No release follows, so the moves that Add injects all belong to this press.
        Input.Inject(new(InputEvent.Kind.Press, new Vector2(540, 900)));
        var full = new List<double>();
        var empty = new List<double>();
        for (int turn = 0; turn < Turns; turn++)
        {
            Add(host, full);
            LuaManager.Instance.luaEnv.Run("clear(true)");
            Add(host, empty);
            LuaManager.Instance.luaEnv.Run("clear(false)");
        }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  ours {Median(full) * 1000:0.000} ms, other {Median(empty) * 1000:0.000} ms"));
        return Median(full) / Median(empty);
    }

    void Add(WindowHost host, List<double> times)
    {
        for (int i = 0; i < Frames; i++)
        {
            // A full circle takes about 126 frames and a call only 14, so over the turns both
            // states meet all directions of the drag.
            way += 0.05f;
            Input.Inject(new(InputEvent.Kind.Move, new Vector2(540 + 400 * MathF.Sin(way), 900 + 300 * MathF.Cos(way))));
            double seconds = ProcessorSeconds(() =>
            {
                host.StepFrame();
                Engine.Drawing.device.Read(null, 0, 0, 1, 1);
            });
            // The first two frames bear the cost of the switch and are left out. That leaves 12 a
            // call, 180 for each state.
            if (i > 1) times.Add(seconds);
        }
    }

    /// <summary>
    /// With an even count this is the upper of the two middle values, index 90 of 180. An empty
    /// list throws.
    /// </summary>
    static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
