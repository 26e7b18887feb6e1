/*
 * Yields the game's sounds as .wav files: some are mixed here from tones and noise and finished at
 * a given peak, the others are taken from the shared effects and music by key.
 */
using Engine;

namespace Art;

/// <summary>Wooden tiles that clack, a leap, a blow, and a scale of stairs.</summary>
sealed class NumberDuelSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("clack", new Synth(0.14f).Tone(0, 0.1f, 880, 700, 1, 0.001f, 0.7f).Rush(0, 0.04f, 3200, 1400, 0.8f, 0.001f).Tone(0, 0.12f, 330, 300, 0.5f, 0.002f), 0.35f);
        yield return File("leap", new Synth(0.5f).Rush(0, 0.5f, 400, 2200, 1, 0.12f).Tone(0, 0.3f, 260, 640, 0.5f, 0.02f, 0.3f), 0.3f);
        yield return File("hit", new Synth(0.5f).Tone(0, 0.34f, 170, 44, 1, 0.002f, 0.5f).Rush(0, 0.12f, 2600, 500, 0.9f, 0.001f).Tone(0.02f, 0.1f, 420, 130, 0.6f, 0.001f, 0.8f), 0.6f);
        // Two low tones, one after the other: the second starts at 0.13, after the first has ended
        // at 0.1, and is over at 0.27, within the 0.3 of the whole.
        yield return File("refuse", new Synth(0.3f).Tone(0, 0.1f, 190, 170, 1, 0.004f, 0.8f).Tone(0.13f, 0.14f, 150, 130, 1, 0.004f, 0.8f), 0.3f);
        yield return File("stair", new Synth(0.5f).Note(0, 0.5f, 3, 1, 0.003f, 0.4f).Note(0, 0.3f, 15, 0.35f, 0.002f, 0.2f).Rush(0, 0.05f, 2000, 900, 0.4f, 0.001f), 0.35f);
        yield return File("treasure", SoundEffects.All["win"]());
        yield return File("lost", SoundEffects.All["lose"]());
        yield return File("music", Music.All["calm3"]());
    }

    /// <summary>
    /// Finishes the mix first, then goes the same way as the shared clips.
    /// </summary>
    static GeneratedFile File(string name, Synth synth, float peak) => File(name, synth.Finish(peak));
    static GeneratedFile File(string name, SoundClip clip) => new("riveradazo/numberduel/" + name + ".wav", clip);
}
