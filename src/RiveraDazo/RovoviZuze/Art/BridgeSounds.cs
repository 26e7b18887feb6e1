/*
 * Builds four short sounds, each a chain of notes, tones and rushes laid into one Synth and closed
 * by Finish.
 */
using Engine;

namespace Art;

/// <summary>Wood on wood, higher with each bar, and what comes of a bump.</summary>
sealed class BridgeSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("clack", new Synth(0.22f).Note(0, 0.2f, 0, 1, 0.002f, 0.15f).Note(0, 0.1f, 12, 0.4f, 0.001f, 0.08f).Rush(0, 0.04f, 3400, 1600, 0.6f, 0.001f).Finish(0.3f));
        yield return File("step", new Synth(0.2f).Tone(0, 0.16f, 240, 150, 1, 0.002f, 0.6f).Rush(0, 0.05f, 2200, 900, 0.9f, 0.001f).Note(0, 0.18f, 7, 0.5f, 0.002f, 0.12f).Finish(0.35f));
        // The falling tone is the bump. The four later rushes, each weaker than the one before,
        // come at uneven distances, like bars that drop one after another.
        yield return File("spill", new Synth(0.7f).Tone(0, 0.2f, 190, 60, 1, 0.002f, 0.5f).Rush(0, 0.08f, 2800, 800, 0.8f, 0.001f).Rush(0.16f, 0.05f, 2600, 1200, 0.6f, 0.001f).Rush(0.27f, 0.05f, 2200, 1000, 0.5f, 0.001f).Rush(0.36f, 0.05f, 2900, 1500, 0.4f, 0.001f).Rush(0.48f, 0.05f, 2000, 900, 0.3f, 0.001f).Finish(0.5f));
        // Two low tones, the second deeper, with a short gap between.
        yield return File("refuse", new Synth(0.3f).Tone(0, 0.1f, 190, 170, 1, 0.004f, 0.8f).Tone(0.13f, 0.14f, 150, 130, 1, 0.004f, 0.8f).Finish(0.3f));
    }

    static GeneratedFile File(string name, SoundClip clip) => new("riveradazo/rovovizuze/" + name + ".wav", clip);
}
