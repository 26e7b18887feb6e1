/*
 * Synthesizes the game's sounds as wav files: one combo for each step of the scale, then four
 * single effects. Make yields them one at a time, and File finishes each Synth with the same
 * setting and adds the folder.
 */
namespace Art;

/// <summary>Soft paws, purrs, and a bell that rings higher with each row of a chain.</summary>
sealed class FallingUnblockSounds : Generator
{
    /// <summary>
    /// Has to rise, or later combos would not ring higher. Its length sets the number of combo
    /// files.
    /// </summary>
    static readonly int[] scale = [3, 5, 7, 10, 12, 15, 17, 19, 22, 24];

    public override IEnumerable<GeneratedFile> Make()
    {
        // Names count from 1. Each combo adds two notes at fixed distances above its step: combo1
        // plays 3, 10 and 15.
        for (int i = 0; i < scale.Length; i++)
            yield return File("combo" + (i + 1), new Synth(0.8f).Note(0, 0.3f, scale[i], 0.8f, 0.003f, 0.4f).Note(0.08f, 0.6f, scale[i] + 7, 0.7f, 0.003f, 0.3f).Note(0.16f, 0.6f, scale[i] + 12, 0.5f, 0.003f, 0.2f));
        yield return File("place", new Synth(0.3f).Tone(0, 0.14f, 210, 120, 1, 0.004f, 0.5f).Tone(0.03f, 0.2f, 620, 880, 0.35f, 0.03f, 0.5f));
        yield return File("miss", new Synth(0.3f).Tone(0, 0.1f, 260, 220, 0.8f, 0.01f, 0.5f).Tone(0.12f, 0.14f, 220, 170, 0.8f, 0.01f, 0.5f));
        yield return File("purr", new Synth(0.6f).Note(0, 0.2f, -2, 0.8f, 0.003f, 0.4f).Note(0.07f, 0.2f, 3, 0.8f, 0.003f, 0.4f).Note(0.14f, 0.4f, 10, 0.7f, 0.003f, 0.3f).Rush(0.25f, 0.3f, 1800, 900, 0.25f, 0.02f));
        yield return File("rainbow", new Synth(1).Tone(0, 0.6f, 400, 1900, 0.5f, 0.03f, 0.4f).Note(0.35f, 0.5f, 15, 0.6f, 0.003f).Note(0.42f, 0.5f, 19, 0.6f, 0.003f).Note(0.49f, 0.5f, 22, 0.6f, 0.003f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/fallingunblock/" + name + ".wav", synth.Finish(0.4f));
}
