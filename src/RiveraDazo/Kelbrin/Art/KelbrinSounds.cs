/*
 * Synthesises the game's short sounds and yields them one by one as wave files, each finished
 * alike by File and computed only when the caller asks for the next.
 */
namespace Art;

/// <summary>Steel that slides, and a lot of gold.</summary>
sealed class KelbrinSounds : Generator
{
    /// <summary>Half tones that sound well in any order.</summary>
    static readonly int[] scale = [12, 14, 16, 19, 21];

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("pull", new Synth(0.55f).Rush(0, 0.4f, 1800, 5200, 1, 0.03f).Tone(0.02f, 0.3f, 900, 1500, 0.25f, 0.03f, 0.8f).Tone(0.38f, 0.16f, 1900, 1850, 0.5f, 0.002f, 0.6f));
        // Five notes give coin2 to coin6; a longer scale adds files.
        for (int i = 0; i < scale.Length; i++)
            yield return File("coin" + (i + 2), new Synth(0.35f).Note(0, 0.09f, scale[i], 0.7f, 0.002f, 0.5f).Note(0.05f, 0.3f, scale[i] + 5, 1, 0.002f, 0.4f));
        // Uses the first four notes, so the scale needs at least four: wake1 sounds 12 - 5 = 7 and
        // 12 + 7 = 19.
        for (int i = 0; i < 4; i++)
            yield return File("wake" + (i + 1), new Synth(0.4f).Note(0, 0.35f, scale[i] - 5, 0.8f, 0.02f, 0.1f).Note(0.06f, 0.3f, scale[i] + 7, 0.5f, 0.01f, 0.1f));
        yield return File("gone", new Synth(0.3f).Rush(0, 0.28f, 900, 250, 1, 0.01f).Tone(0, 0.15f, 240, 110, 0.6f));
        yield return File("boom", new Synth(1).Tone(0, 0.6f, 120, 36, 1, 0.003f, 0.3f).Rush(0, 0.9f, 1400, 150, 1, 0.004f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/kelbrin/" + name + ".wav", synth.Finish(0.4f));
}
