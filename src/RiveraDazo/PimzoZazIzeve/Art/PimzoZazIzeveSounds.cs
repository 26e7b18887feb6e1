/*
 * Builds short sound effects as wave files, one after the other while the caller enumerates. Each
 * starts from a fresh Synth, on which tones, notes and rushes are layered by chained calls; File
 * then finishes the result and gives it a path.
 */
namespace Art;

/// <summary>Soft pops for blocks, louder things for what they leave.</summary>
sealed class PimzoZazIzeveSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // In each sound here, the first two numbers of a layer add up to less than the number
        // given to its Synth: the last note of "mix" has 0.33 + 0.4 = 0.73 of 0.8. Lengthen both
        // together.
        yield return File("pop", new Synth(0.22f).Tone(0, 0.09f, 420, 980, 1, 0.002f).Tone(0.05f, 0.13f, 700, 1250, 0.5f, 0.004f));
        yield return File("appear", new Synth(0.6f).Note(0, 0.2f, 3, 0.7f).Note(0.07f, 0.2f, 10, 0.7f).Note(0.14f, 0.4f, 15, 1));
        yield return File("rocket", new Synth(0.8f).Rush(0, 0.75f, 700, 4200, 1, 0.02f).Tone(0, 0.6f, 180, 900, 0.4f, 0.02f));
        yield return File("boom", new Synth(0.9f).Tone(0, 0.55f, 130, 38, 1, 0.003f, 0.3f).Rush(0, 0.75f, 1700, 160, 1, 0.003f));
        yield return File("crack", new Synth(0.3f).Rush(0, 0.1f, 2400, 900, 1, 0.002f).Tone(0, 0.2f, 210, 120, 0.8f, 0.002f).Rush(0.07f, 0.16f, 1500, 500, 0.6f, 0.002f));
        yield return File("squelch", new Synth(0.35f).Tone(0, 0.3f, 420, 130, 1, 0.01f, 0.7f).Rush(0.03f, 0.2f, 500, 1400, 0.5f, 0.02f));
        yield return File("ice", new Synth(0.5f).Note(0, 0.2f, 31, 0.5f, 0.002f).Note(0.04f, 0.25f, 36, 0.5f, 0.002f).Note(0.09f, 0.35f, 29, 0.4f, 0.002f).Rush(0, 0.12f, 6000, 3000, 0.6f, 0.002f));
        yield return File("zap", new Synth(0.16f).Tone(0, 0.13f, 1700, 500, 1, 0.002f, 0.8f).Rush(0, 0.1f, 5000, 2500, 0.5f, 0.002f));
        yield return File("whirl", new Synth(1.1f).Tone(0, 1, 220, 1100, 0.9f, 0.05f, 0.5f).Rush(0, 1, 500, 3800, 0.6f, 0.1f));
        yield return File("mix", new Synth(0.8f).Note(0, 0.18f, 7, 0.7f).Note(0.11f, 0.18f, 3, 0.7f).Note(0.22f, 0.18f, 10, 0.7f).Note(0.33f, 0.4f, 5, 0.9f));
        yield return File("refuse", new Synth(0.22f).Tone(0, 0.09f, 190, 150, 1, 0.003f, 0.7f).Tone(0.1f, 0.1f, 160, 120, 1, 0.003f, 0.7f));
    }

    /// <summary>
    /// The same 0.4 goes to Finish for each effect, so a change here touches the whole set. "pop"
    /// becomes "riveradazo/pimzozazizeve/pop.wav".
    /// </summary>
    static GeneratedFile File(string name, Synth synth) => new("riveradazo/pimzozazizeve/" + name + ".wav", synth.Finish(0.4f));
}
