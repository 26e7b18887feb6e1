using Engine;

namespace Art;

/// <summary>A humming beam, a girl who calls, a villain who did not see it coming, and stones.</summary>
sealed class LaserBeam3DSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // It starts up, then goes on evenly: a long stroke repeats the part after 0.7 seconds.
        var ray = new Synth(2.7f).Tone(0, 0.7f, 180, 620, 0.6f, 0.02f, 0.8f).Rush(0, 0.5f, 900, 3200, 0.4f, 0.02f);
        for (int i = 0; i < 26; i++) ray.Tone(0.1f + i * 0.1f, 0.3f, 312, 318, 0.5f, 0.1f, 0.9f).Rush(0.1f + i * 0.1f, 0.3f, 3000, 2600, 0.25f, 0.1f);
        yield return File("ray", ray, 0.3f);
        yield return File("girl", new Synth(0.75f).Tone(0, 0.22f, 820, 1020, 1, 0.02f, 0.3f).Tone(0.26f, 0.4f, 1080, 760, 1, 0.03f, 0.3f), 0.3f);
        yield return File("villain", new Synth(0.55f).Tone(0, 0.14f, 420, 300, 1, 0.005f, 0.8f).Tone(0.1f, 0.4f, 360, 120, 0.9f, 0.02f, 0.9f));
        yield return File("stone", new Synth(0.7f).Tone(0, 0.35f, 120, 48, 1, 0.002f, 0.6f).Rush(0, 0.3f, 1400, 260, 0.9f, 0.002f).Rush(0.16f, 0.4f, 700, 200, 0.4f, 0.02f), 0.6f);
    }

    static GeneratedFile File(string name, Synth synth, float peak = 0.45f) => new("riveradazo/laserbeam3d/" + name + ".wav", synth.Finish(peak));
}
