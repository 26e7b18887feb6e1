/*
 * Synthesizes four sounds as wave files: a looping squeal, a crash, a cone and a bell. Each is
 * layered from noise and tones on a Synth, and File finishes it with its own peak, from 0.16 for
 * the squeal to 0.55 for the crash.
 */
namespace Art;

/// <summary>Squealing tyres, bent metal, a rolling cone, and the bell of a parked car.</summary>
sealed class DriftParkSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // Goes round and round while a car drifts.
        var squeal = new Synth(1.2f, loops: true).Rush(0, 1.2f, 2600, 2200, 0.5f, 0.02f);
        // Eight tones start 0.15 apart and so fill the 1.2 seconds; each lasts 0.24, overlapping
        // the next without a gap.
        for (int i = 0; i < 8; i++) squeal.Tone(i * 0.15f, 0.24f, 1240 + i % 3 * 70, 1120 + i % 2 * 60, 0.5f, 0.03f, 0.9f).Tone(i * 0.15f, 0.24f, 1690 + i % 2 * 50, 1560, 0.25f, 0.03f, 0.9f);
        yield return File("drift", squeal, 0.16f);
        yield return File("crash", new Synth(0.9f).Rush(0, 0.3f, 3200, 500, 1, 0.002f).Tone(0, 0.28f, 150, 55, 1, 0.002f, 0.6f).Tone(0.05f, 0.5f, 620, 580, 0.3f, 0.002f, 0.9f).Tone(0.22f, 0.4f, 880, 840, 0.2f, 0.002f, 0.9f).Rush(0.3f, 0.4f, 4200, 2600, 0.25f, 0.01f), 0.55f);
        yield return File("cone", new Synth(0.3f).Tone(0, 0.12f, 420, 260, 1, 0.002f, 0.5f).Tone(0.1f, 0.1f, 360, 240, 0.5f, 0.002f, 0.5f).Rush(0, 0.05f, 1500, 700, 0.5f, 0.002f), 0.35f);
        var bell = new Synth(0.9f).Rush(0, 0.12f, 900, 300, 0.4f, 0.002f);
        // The notes start at 0.05, 0.12, 0.19 and 0.26, and the last ends at 0.76, within the 0.9
        // seconds.
        foreach ((int i, int tone) in new[] { 7, 12, 16, 19 }.Index()) bell.Note(0.05f + i * 0.07f, 0.5f, tone, 0.7f);
        yield return File("pass", bell, 0.4f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(DriftParkLevels.Folder + name + ".wav", synth.Finish(peak));
}
