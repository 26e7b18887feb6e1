/*
 * Synthesises the game's four sound effects: Make builds each Synth in turn, and File finishes it
 * with a peak of its own and names it as a .wav in the levels' folder.
 */
namespace Art;

/// <summary>Wooden tiles: taken, put together, shuffled.</summary>
sealed class DadUderuSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("take", new Synth(0.16f).Tone(0, 0.05f, 1500, 900, 1, 0.001f, 0.4f).Tone(0.004f, 0.1f, 620, 480, 0.7f, 0.002f, 0.5f).Rush(0, 0.03f, 3000, 1500, 0.3f, 0.001f), 0.4f);
        var match = new Synth(0.9f);
        int[] rise = [7, 12, 16, 19];
        for (int i = 0; i < rise.Length; i++) match.Note(i * 0.065f, i == rise.Length - 1 ? 0.6f : 0.25f, rise[i], 0.8f, 0.003f);
        yield return File("match", match.Rush(0, 0.12f, 1200, 4200, 0.35f, 0.01f), 0.45f);
        var shuffle = new Synth(0.7f);
        // The third number runs 1300, 1060, 820 and starts over, while the factor 0.8 falls to 0.4
        // at the ninth tone.
        for (int i = 0; i < 9; i++) shuffle.Tone(i * 0.06f, 0.06f, 1300 - i % 3 * 240, 700, 0.8f - i * 0.05f, 0.001f, 0.4f);
        yield return File("shuffle", shuffle, 0.35f);
        yield return File("heart", new Synth(0.5f).Tone(0, 0.14f, 95, 60, 1, 0.004f, 0.5f).Tone(0.19f, 0.16f, 85, 52, 0.8f, 0.004f, 0.5f), 0.5f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(DadUderuLevels.Folder + name + ".wav", synth.Finish(peak));
}
