/*
 * Synthesises the eight sounds of the game as wav files. Each is a chain on a new Synth that
 * layers bursts and tones at their own start times and ends with Finish, whose clip Sound files
 * under the game's folder.
 */
namespace Art;

/// <summary>Shots, steps, and the note that ends a road.</summary>
sealed class GunSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return Sound("pistol", new Synth(0.35f).Rush(0, 0.12f, 3800, 500, 1, 0.001f).Tone(0, 0.12f, 260, 70, 0.8f).Finish(0.6f));
        yield return Sound("rifle", new Synth(0.4f).Rush(0, 0.16f, 4600, 300, 1, 0.001f).Tone(0, 0.16f, 190, 50, 1).Finish(0.65f));
        yield return Sound("shotgun", new Synth(0.6f).Rush(0, 0.3f, 2600, 180, 1, 0.001f).Tone(0, 0.24f, 150, 40, 1).Finish(0.7f));
        yield return Sound("ray", new Synth(0.5f).Tone(0, 0.4f, 1800, 240, 0.8f).Tone(0, 0.4f, 1210, 160, 0.5f).Finish(0.5f));
        yield return Sound("crack", new Synth(0.4f).Rush(0, 0.06f, 5200, 2200, 1, 0.001f).Note(0.02f, 0.35f, 31, 0.5f, 0.002f).Finish(0.5f));
        yield return Sound("reload", new Synth(0.5f).Rush(0, 0.04f, 3000, 1600, 0.8f, 0.001f).Rush(0.16f, 0.05f, 1800, 900, 1, 0.001f).Rush(0.3f, 0.05f, 3400, 2000, 1, 0.001f).Finish(0.5f));
        // Four notes start 0.06 apart and ring together; the last ends at 0.18 + 1.2 = 1.38, just
        // within the 1.4 of the clip.
        yield return Sound("last", new Synth(1.4f).Note(0, 1.2f, 7, 0.8f, 0.003f).Note(0.06f, 1.2f, 14, 0.7f, 0.003f).Note(0.12f, 1.2f, 19, 0.7f, 0.003f).Note(0.18f, 1.2f, 26, 0.6f, 0.003f).Finish(0.6f));
        // Steps fall at 0 and 0.2 in a clip of 0.4, so the beat stays even when it repeats.
        var steps = new Synth(0.4f);
        for (int i = 0; i < 2; i++) steps.Rush(i * 0.2f, 0.05f, 700, 260, 0.5f, 0.002f);
        yield return Sound("steps", steps.Finish(0.16f));
    }

    static GeneratedFile Sound(string name, Engine.SoundClip clip) => new("riveradazo/ruduvodururo/sound/" + name + ".wav", clip);
}
