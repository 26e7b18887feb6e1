/*
 * Measures what the battle's own code adds to a frame. Measure starts the game as far as its
 * script manager, loads a battle through a demo script and lets it run in. It then alternates
 * between frames of the running battle and frames with the clock stopped and the battle's
 * components off, so that both sides draw nearly the same picture. The medians of the two lists
 * make the ratio.
 */
using System.Threading;
using Ostrel.Base;
using Ostrel.Battle;
using Ostrel.Script;
using Packer;

namespace Bench.Drawing;

/// <summary>
/// A battle of twelve with effects, bars and texts, against the same pictures standing still with the battle's own components
/// switched off. What the main thread does counts, so each body is a single triangle and the window tiny: a machine without a
/// graphics card would bend and paint whole bodies on it.
/// </summary>
sealed class BattleFrame : Row
{
    /// <summary>
    /// Of the 12 frames, Add keeps 10, so 25 turns give 250 times for each side.
    /// </summary>
    const int Turns = 25, Frames = 12;

    public override string name => "a frame of a battle of twelve, against drawing alone";
    public override double target => 2;

    public override double Measure()
    {
        using var host = new WindowHost(new Window("battle", new Vector2Int(27, 48), screenNeeded: false), new HostOptions { installFolder = ProjectContent.InstallFolder }, stepped: true);
        Ostrel.Sdk.BasicPhone.Register();
        // These must be set before the main scene loads, as its start-up may already read them.
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        Engine.Scenes.Load("main");
        // The script manager appears some frames after the scene, and its update function later
        // still; the script below needs it ready.
        Until(host, static () => LuaManager.Instance != null && LuaManager.Instance.UpdateFunc is not null);
        GameObject template = null;
        AssetLoader.LoadAssetAsync("art/maps/battle/player.prefab", null, found => template = (GameObject)found);
        Until(host, () => template != null);
        BattlePlayer player = Copy(template).GetComponent<BattlePlayer>();
        // The copy of the player must exist by now, because the script reaches it through
        // BattlePlayer.Instance. The same six heroes on both sides make the twelve.
        LuaManager.Instance.luaEnv.Run("""
            require('hub').enter({ update = function() end })
            local demo = require 'battle_demo'
            local all = { 'bram', 'toro', 'kip', 'fenn', 'ilva', 'mia' }
            demo.lineups.all = { lower = all, upper = all, background = 'meadow' }
            demo.fill(Native.Ostrel.Battle.BattlePlayer.Instance, 'all', 7)
            """);
        bool isLoaded = false;
        // Registered before Load, so that an early completion is not missed.
        player.RegisterLoadingCompleteHandler(() => isLoaded = true);
        player.Load();
        Until(host, () => isLoaded);
        var triangle = new Mesh { vertices = [default, Vector3.up, Vector3.right], normals = [Vector3.up, Vector3.up, Vector3.up], triangles = [0, 1, 2], boneWeights = [new(0), new(1), new(2)], bindPoses = [Matrix.identity, Matrix.identity, Matrix.identity] };
        foreach (SkinnedMeshRenderer body in player.GetComponentsInChildren<SkinnedMeshRenderer>()) body.sharedMesh = triangle;
        player.Play();
        // Lets the battle get going, so that its opening is not what gets measured.
        for (int i = 0; i < 240; i++) host.StepFrame();

        // Takes only parts that are enabled now, so switching back on does not wake those that
        // were off. The player itself is left out and stays enabled.
        Component[] parts = player.GetComponentsInChildren<Component>().Where(part => part != player && part.enabled && part.GetType().Assembly == typeof(BattlePlayer).Assembly).ToArray();
        var ours = new List<double>();
        var others = new List<double>();
        for (int turn = 0; turn < Turns; turn++)
        {
            Add(host, ours);
            // Read anew in each turn, since the battle may change its speed while it runs.
            float speed = Clock.timeScale;
            // With the clock at 0 the pictures stand still where the battle just was, and the
            // battle goes on from there after the switch back.
            Clock.timeScale = 0;
            Switch(parts, false);
            Add(host, others);
            Switch(parts, true);
            Clock.timeScale = speed;
        }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  ours {Median(ours) * 1000:0.000} ms, other {Median(others) * 1000:0.000} ms"));
        return Median(ours) / Median(others);
    }

    /// <summary>
    /// Has no time limit, so the condition must be one that stepping brings about. The sleep gives
    /// loading on other threads some room.
    /// </summary>
    static void Until(WindowHost host, Func<bool> holds)
    {
        while (!holds())
        {
            host.StepFrame();
            Thread.Sleep(1);
        }
    }

    static void Switch(Component[] parts, bool value)
    {
        // A part may have been destroyed in the course of the battle, which the comparison with !=
        // null notices.
        foreach (Component part in parts)
            if (part != null) part.enabled = value;
    }

    static void Add(WindowHost host, List<double> times)
    {
        for (int i = 0; i < Frames; i++)
        {
            double seconds = Seconds(() => host.StepFrame());
            // The first two frames after a switch still carry its cost and are dropped.
            if (i > 1) times.Add(seconds);
            // The device finishes in its own time.
            Engine.Drawing.device.Read(null, 0, 0, 1, 1);
        }
    }

    /// <summary>
    /// Sorts a copy and takes the upper of the two middle values if the count is even: of 250
    /// times, the one at index 125. The list must not be empty.
    /// </summary>
    static double Median(List<double> times) => times.Order().ElementAt(times.Count / 2);
}
