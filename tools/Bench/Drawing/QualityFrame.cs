/*
 * Builds a wood of one ground plane and 200 cones before a camera with bloom, and compares the
 * processor time of a frame at two quality presets. Measure goes through four presets in each of
 * six turns and keeps the least time for each in a dictionary. The result is the time at
 * ReferPerformance divided by that at HighQuality; the two presets between them are only printed,
 * when BENCH_TIMES is set.
 */
using Packer;

namespace Bench.Drawing;

/// <summary>A frame of a small wood in the sun, at the lowest preset against the highest. All that it costs counts, painting too.</summary>
sealed class QualityFrame : Row
{
    public override string name => "a frame at the lowest quality, against the highest";
    public override double target => 0.6;

    public override double Measure()
    {
        using var host = new WindowHost(new Window("wood", new Vector2Int(1080, 1920), screenNeeded: false), new HostOptions { installFolder = ProjectContent.InstallFolder }, stepped: true);
        var camera = new GameObject("camera").AddComponent<Camera>();
        camera.tag = "MainCamera";
        camera.transform.SetPose(new Vector3(0, 9, -13), Rotation.Euler(32, 0, 0));
        var profile = new PostProfile { bloom = new BloomSettings() };
        camera.gameObject.AddComponent<BloomStandalone>().profile = profile;
        for (int i = 0; i <= 200; i++)
        {
            var tree = new GameObject("tree").AddComponent<MeshRenderer>();
            (tree.sharedMesh, tree.sharedMaterial) = (Shapes.Get(i == 0 ? ShapeKind.Plane : ShapeKind.Cone), new Material("Lit") { color = Color.green });
            // Trees stand 14 to a row. Number 30 is in column 30 % 14 = 2, so x = -7, and in row
            // 30 / 14 = 2, so z = -1. The row relies on integer division.
            tree.transform.position = i == 0 ? Vector3.zero : new Vector3(i % 14 * 1.5f - 10, 1, i / 14 * 2 - 5);
            if (i == 0) tree.transform.localScale = Vector3.one * 20;
        }
        CustomQualitySettings settings = CustomQualitySettings.Inst;
        (settings.ppProfile, settings.IsRunInEditor) = (profile, true);
        settings.SetPreset(ePreset.HighQuality);
        for (int i = 0; i < 5; i++) host.StepFrame();

        var times = new Dictionary<ePreset, double>();
        // Going round all presets in each turn spreads a busy moment of the machine over them,
        // instead of spoiling one.
        for (int turn = 0; turn < 6; turn++)
            foreach (ePreset preset in new[] { ePreset.ReferPerformance, ePreset.LowQuality, ePreset.MediumQuality, ePreset.HighQuality })
            {
                settings.SetPreset(preset);
                // The new sizes are made in the first one.
                for (int i = 0; i < 4; i++)
                {
                    double seconds = ProcessorSeconds(() =>
                    {
                        host.StepFrame();
                        // The read is inside the timed call, so a frame ends only when the device
                        // has drawn it.
                        Engine.Drawing.device.Read(null, 0, 0, 1, 1);
                    });
                    // The first two frames after a change are left out, so 12 frames a preset
                    // compete. A preset without a time yet starts at double.MaxValue, which any
                    // real time beats.
                    if (i > 1) times[preset] = Math.Min(times.GetValueOrDefault(preset, double.MaxValue), seconds);
                }
            }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine("  " + string.Join(", ", times.Select(t => FormattableString.Invariant($"{t.Key} {t.Value * 1000:0.0} ms"))));
        return times[ePreset.ReferPerformance] / times[ePreset.HighQuality];
    }
}
