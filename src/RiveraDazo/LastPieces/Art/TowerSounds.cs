/*
 * Makes the three sounds boom, hit and blast, each from tones and rushes layered on a Synth of its
 * own, which File finishes at the given loudness and stores as a wave file.
 */
using Engine;

namespace Art;

/// <summary>A deep gun, blocks that clack, and powder.</summary>
sealed class TowerSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("boom", new Synth(0.8f).Tone(0, 0.6f, 130, 38, 1, 0.002f, 0.5f).Rush(0, 0.4f, 1800, 200, 1, 0.002f).Tone(0, 0.08f, 420, 120, 0.6f, 0.001f), 0.6f);
        // The three later tones, at 0.09, 0.19 and 0.33, get weaker, 0.5, 0.45 and 0.3, like
        // blocks knocking together after the blow.
        yield return File("hit", new Synth(0.7f).Tone(0, 0.25f, 210, 60, 1, 0.002f, 0.6f).Rush(0, 0.12f, 2600, 600, 0.9f, 0.001f).Tone(0.09f, 0.12f, 520, 420, 0.5f, 0.001f, 0.7f).Tone(0.19f, 0.12f, 430, 350, 0.45f, 0.001f, 0.7f).Tone(0.33f, 0.12f, 610, 500, 0.3f, 0.001f, 0.7f), 0.55f);
        yield return File("blast", new Synth(1.3f).Tone(0, 1.1f, 110, 26, 1, 0.002f, 0.5f).Rush(0, 0.9f, 2200, 120, 1, 0.003f), 0.75f);
    }

    static GeneratedFile File(string name, Synth sound, float loudness) => new("riveradazo/lastpieces/" + name + ".wav", sound.Finish(loudness));
}
