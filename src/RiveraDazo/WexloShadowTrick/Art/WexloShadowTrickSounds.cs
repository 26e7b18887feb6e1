/*
 * Synthesizes three effects, lamp, turn and win. Each chain of tones, rushes or notes is finished
 * at its own peak, from 0.35 to 0.5, and named as a .wav under the level folder.
 */
namespace Art;

/// <summary>A lamp's switch, a turn through the air, and a shadow that wakes up.</summary>
sealed class WexloShadowTrickSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("lamp", new Synth(0.6f).Tone(0, 0.05f, 1500, 900, 1, 0.001f, 0.7f).Tone(0.05f, 0.05f, 900, 1400, 0.7f, 0.001f, 0.7f).Tone(0.07f, 0.5f, 220, 220, 0.25f, 0.08f, 0.6f), 0.4f);
        yield return File("turn", new Synth(0.9f).Rush(0, 0.5f, 300, 1500, 1, 0.02f).Rush(0.35f, 0.5f, 1500, 300, 0.8f, 0.1f).Tone(0.85f, 0.05f, 500, 400, 0.3f, 0.002f, 0.4f), 0.35f);
        var win = new Synth(1.9f);
        // The notes start 0.09 apart, so the fifth starts at 4 * 0.09 = 0.36. Each has a quieter
        // partner 12 keys higher and 0.02 later.
        foreach ((int i, int key) in new[] { -9, -5, -2, 3, 7 }.Index()) win.Note(i * 0.09f, 1.1f, key, 0.8f, 0.006f, 0.35f).Note(i * 0.09f + 0.02f, 0.7f, key + 12, 0.3f, 0.01f, 0.1f);
        yield return File("win", win.Note(0.62f, 1.2f, 10, 0.6f).Note(0.62f, 1.2f, 3, 0.5f), 0.5f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(WexloShadowTrickLevels.Folder + name + ".wav", synth.Finish(peak));
}
