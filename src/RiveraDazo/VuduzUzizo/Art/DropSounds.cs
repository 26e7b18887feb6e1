/*
 * Makes one sound file, bite.mp3, by chaining two Rush calls and one Tone on a single Synth before
 * Finish.
 */
namespace Art;

/// <summary>A bite into something crisp.</summary>
sealed class DropSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        Synth synth = new Synth(0.22f).Rush(0, 0.07f, 3200, 900, 0.9f).Rush(0.08f, 0.1f, 2200, 700, 0.6f).Tone(0, 0.08f, 240, 120, 0.5f, 0.003f, 0.4f);
        yield return new GeneratedFile("riveradazo/vuduzuzizo/res/audio/bite.mp3", synth.Finish(0.45f));
    }
}
