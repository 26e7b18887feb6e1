/*
 * Builds the game's sound clips. Make yields them one by one: the motor comes from the shared
 * SoundEffects table, three short effects are layered on a Synth and closed with Finish, and the
 * music comes from Tune. File puts the name between the folder and ".wav", so a name here must
 * match what loads it.
 */
using Engine;

namespace Art;

/// <summary>A motor, a change, rocks and boxes that break, and a tune in a hurry.</summary>
sealed class TransRunSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("motor", SoundEffects.All["engine"]());
        yield return File("change", new Synth(0.4f).Rush(0, 0.16f, 600, 2600, 0.6f, 0.02f).Tone(0, 0.14f, 320, 980, 0.8f, 0.004f, 0.2f).Note(0.12f, 0.26f, 15, 0.7f, 0.004f).Note(0.12f, 0.2f, 22, 0.35f, 0.004f).Finish(0.4f));
        yield return File("wood", new Synth(0.5f).Tone(0, 0.1f, 520, 240, 0.9f, 0.002f, 0.7f).Rush(0, 0.12f, 2600, 900, 1, 0.002f).Tone(0.09f, 0.1f, 410, 230, 0.6f, 0.002f, 0.7f).Tone(0.19f, 0.09f, 600, 330, 0.35f, 0.002f, 0.7f).Finish(0.5f));
        yield return File("rock", new Synth(0.7f).Rush(0, 0.4f, 900, 160, 1, 0.003f).Tone(0, 0.24f, 120, 48, 1, 0.003f, 0.6f).Rush(0.2f, 0.3f, 1500, 500, 0.4f, 0.01f).Finish(0.55f));
        yield return File("music", Tune());
    }

    /// <summary>Half tones from the middle A: a bass that gallops, and a tune that comes twice, the second time with a voice above.</summary>
    static SoundClip Tune()
    {
        const float step = 0.115f;
        // Roots hold one bass note for each of the eight bars, and the digits in bars index scale,
        // so a digit must stay below nine.
        int[] scale = [3, 5, 7, 10, 12, 15, 17, 19, 22], roots = [3, 3, 8, 10, 3, 0, 8, 10];
        string[] bars = ["5.5.6.5.", "3...4.5.", "6.6.5.4.", "5.......", "5.5.6.7.", "6...5.3.", "4.5.4.3.", "4...2.4."];
        var synth = new Synth(step * 8 * bars.Length * 2, loops: true);
        foreach ((int bar, int k, float at, int? note) in Synth.Steps(step, [.. bars, .. bars]))
        {
            int root = roots[bar % 8] - 24;
            // The bass skips the second of four steps and jumps an octave on the third, which
            // makes the gallop.
            if (k % 4 != 1) synth.Note(at, step * 1.4f, root + (k % 4 == 2 ? 12 : 0), 0.4f, 0.004f, 0.5f);
            if (k % 2 == 0) synth.Rush(at, 0.035f, 5200, 3600, k % 4 == 2 ? 0.2f : 0.09f, 0.001f);
            if (k % 4 == 0) synth.Tone(at, 0.1f, 130, 48, 0.55f, 0.002f, 0.2f);
            if (k % 4 == 2) synth.Note(at, step * 1.5f, root + 19, 0.12f, 0.004f).Note(at, step * 1.5f, root + 24 + (roots[bar % 8] == 0 ? 3 : 4), 0.12f, 0.004f);
            // A step without a melody note ends here, after bass and drums have been laid down.
            if (note is not { } place) continue;
            synth.Note(at, step * 2.6f, scale[place], 0.34f, 0.006f, 0.35f);
            // The voice above starts with the second pass and takes the entry two further on;
            // place 7 would give 9, so it is held at 8, the last.
            if (bar >= 8) synth.Note(at, step * 2.2f, scale[Math.Min(place + 2, 8)], 0.15f, 0.01f, 0.2f);
        }
        return synth.FinishInRoom(0.25f);
    }

    static GeneratedFile File(string name, SoundClip clip) => new(TransRunRoads.Folder + name + ".wav", clip);
}
