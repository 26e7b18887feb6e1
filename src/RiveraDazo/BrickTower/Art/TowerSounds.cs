/*
 * Builds four short effects, each a chain of calls on a fresh Synth whose Finish gives the clip to
 * be written.
 */
using Engine;

namespace Art;

/// <summary>Bricks on a back, bows, and a tower that grows.</summary>
sealed class TowerSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // In these chains the first two numbers of a call add up to less than the Synth's own: in
        // grow the latest is 0.28 + 0.6 = 0.88, under 0.9.
        yield return File("clack", new Synth(0.16f).Tone(0, 0.12f, 520, 430, 1, 0.001f, 0.5f).Rush(0, 0.035f, 3600, 1800, 0.8f, 0.001f).Finish(0.3f));
        yield return File("gulp", new Synth(0.2f).Tone(0, 0.07f, 300, 170, 0.9f, 0.002f, 0.8f).Tone(0.06f, 0.1f, 210, 420, 1, 0.004f, 0.5f).Finish(0.35f));
        yield return File("volley", new Synth(0.4f).Tone(0, 0.12f, 240, 150, 0.8f, 0.002f, 0.7f).Rush(0.03f, 0.34f, 2600, 700, 1, 0.02f).Finish(0.3f));
        yield return File("grow", new Synth(0.9f).Tone(0, 0.16f, 110, 70, 1, 0.003f, 0.5f).Rush(0, 0.14f, 900, 400, 0.7f, 0.004f).Note(0.12f, 0.3f, 3, 0.6f).Note(0.2f, 0.3f, 7, 0.6f).Note(0.28f, 0.6f, 10, 0.8f).Note(0.28f, 0.5f, 15, 0.4f).Finish(0.45f));
    }

    static GeneratedFile File(string name, SoundClip clip) => new("riveradazo/bricktower/" + name + ".wav", clip);
}
