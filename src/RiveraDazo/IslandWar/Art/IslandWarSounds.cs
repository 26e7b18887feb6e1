/*
 * Builds the sound effects and the music as wave files from layered synthetic tones. Make is an
 * iterator, so a clip is computed only when the caller asks for the next file. An effect is one
 * chain: a Synth of a given length, layers with their own start and length, and a Finish that
 * yields the clip. Cheer and March add their layers in loops instead, and File joins folder, name
 * and ending into the path.
 */
using Engine;

namespace Art;

/// <summary>Horns, swords, shots and the sea, and a march.</summary>
sealed class IslandWarSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // The second blast starts at 0.3, before the first ends at 0.4, so the two overlap. Its
        // notes -2 and -14 lie an octave apart. It ends at 0.3 + 0.8 = 1.1, just the length given
        // to Synth.
        yield return File("horn", new Synth(1.1f).Note(0, 0.4f, -9, 0.8f, 0.04f, 0.8f).Note(0.3f, 0.8f, -2, 1, 0.04f, 0.8f).Note(0.3f, 0.8f, -14, 0.5f, 0.04f, 0.8f).Finish(0.4f));
        yield return File("drums", new Synth(0.9f).Tone(0, 0.25f, 130, 60, 1, 0.003f, 0.4f).Tone(0.18f, 0.2f, 130, 60, 0.7f, 0.003f, 0.4f).Tone(0.32f, 0.5f, 110, 48, 1, 0.003f, 0.4f).Finish(0.5f));
        yield return File("boat", new Synth(0.9f).Rush(0, 0.6f, 1400, 400, 1, 0.03f).Tone(0, 0.16f, 240, 130, 0.5f, 0.004f, 0.6f).Rush(0.35f, 0.5f, 900, 1600, 0.4f, 0.1f).Finish(0.45f));
        yield return File("land", new Synth(0.7f).Rush(0, 0.5f, 2400, 700, 1, 0.01f).Tone(0, 0.2f, 120, 60, 0.8f, 0.004f, 0.5f).Finish(0.45f));
        yield return File("swords", new Synth(0.35f).Tone(0, 0.3f, 2300, 2100, 0.4f, 0.001f, 0.5f).Tone(0.01f, 0.25f, 3100, 3000, 0.2f, 0.001f, 0.3f).Rush(0, 0.07f, 4000, 1500, 0.7f, 0.001f).Tone(0.12f, 0.2f, 1900, 1800, 0.3f, 0.001f, 0.5f).Finish(0.3f));
        yield return File("bow1", new Synth(0.3f).Tone(0, 0.14f, 420, 180, 0.8f, 0.002f, 0.5f).Rush(0.03f, 0.25f, 1200, 3200, 0.7f, 0.04f).Finish(0.3f));
        yield return File("bow2", new Synth(0.3f).Tone(0, 0.14f, 500, 210, 0.8f, 0.002f, 0.5f).Rush(0.03f, 0.25f, 1500, 3600, 0.7f, 0.04f).Finish(0.3f));
        yield return File("musket", new Synth(0.5f).Rush(0, 0.35f, 3000, 300, 1, 0.001f).Tone(0, 0.16f, 300, 60, 1, 0.001f, 0.5f).Finish(0.45f));
        yield return File("fire", new Synth(0.6f).Rush(0, 0.55f, 500, 1700, 1, 0.12f).Tone(0, 0.4f, 180, 340, 0.3f, 0.05f, 0.6f).Finish(0.35f));
        yield return File("ice", new Synth(0.7f).Note(0, 0.5f, 27, 0.5f, 0.004f, 0.1f).Note(0.06f, 0.5f, 34, 0.4f, 0.004f, 0.1f).Note(0.12f, 0.55f, 39, 0.4f, 0.004f, 0.1f).Rush(0, 0.3f, 2600, 4200, 0.3f, 0.05f).Finish(0.3f));
        yield return File("growl", new Synth(0.4f).Tone(0, 0.36f, 150, 90, 1, 0.02f, 1).Rush(0, 0.3f, 700, 300, 0.6f, 0.03f).Finish(0.35f));
        // The hiss ends at 0.5, where the low burst begins; move one and the other must follow.
        yield return File("fuse", new Synth(0.6f).Rush(0, 0.5f, 5200, 4200, 0.4f, 0.02f).Rush(0.5f, 0.1f, 900, 200, 1, 0.002f).Finish(0.3f));
        yield return File("crash", new Synth(1.1f).Rush(0, 0.7f, 1100, 140, 1, 0.002f).Tone(0, 0.4f, 110, 38, 1, 0.002f, 0.6f).Tone(0.16f, 0.2f, 420, 200, 0.4f, 0.002f, 0.7f).Tone(0.3f, 0.2f, 330, 170, 0.3f, 0.002f, 0.7f).Rush(0.3f, 0.6f, 1800, 500, 0.4f, 0.02f).Finish(0.6f));
        yield return File("alarm", new Synth(1.3f).Note(0, 0.5f, 10, 1, 0.003f, 0.3f).Note(0.22f, 0.5f, 10, 1, 0.003f, 0.3f).Note(0.44f, 0.8f, 10, 1, 0.003f, 0.3f).Note(0.44f, 0.8f, 17, 0.4f, 0.003f, 0.2f).Finish(0.4f));
        yield return File("cheer", Cheer());
        yield return File("music", March());
    }

    /// <summary>Many throats, each a little off.</summary>
    static SoundClip Cheer()
    {
        var synth = new Synth(1.8f);
        // The remainders spread the voices without chance, so the file comes out the same each
        // time. Voice 8 starts at 0.15 and goes from 260 + 184 % 170 = 274 to 420 + 296 % 240 =
        // 476. The latest voice ends at 1.71, within the 1.8 of the clip.
        for (int i = 0; i < 14; i++) synth.Tone(i % 5 * 0.05f, 1.2f + i % 4 * 0.12f, 260 + i * 23 % 170, 420 + i * 37 % 240, 0.16f, 0.12f, 0.9f);
        return synth.Rush(0, 1.7f, 900, 1300, 0.6f, 0.15f).Finish(0.35f);
    }

    /// <summary>Half tones from the middle A: drums, a low pipe and a tune above.</summary>
    static SoundClip March()
    {
        const float step = 0.17f;
        // Digits in the bars are places in this scale, not half tones: 4 means 7. There is one
        // root for each of the eight bars.
        int[] scale = [0, 2, 3, 5, 7, 8, 10, 12, 14, 15], roots = [0, 0, -4, -2, 0, 3, -2, 0];
        string[] bars = ["4...4.3.", "2...0...", "5...5.4.", "3.......", "4...4.6.", "7...6.4.", "3.4.3.1.", "0......."];
        // Eight steps in a bar and eight bars played twice make 128 steps, or 21.76 in length.
        var synth = new Synth(step * 8 * bars.Length * 2, loops: true);
        foreach ((int bar, int k, float at, int? note) in Synth.Steps(step, [.. bars, .. bars]))
        {
            if (k % 4 == 0) synth.Tone(at, 0.2f, 110, 50, 0.5f, 0.003f, 0.3f);
            if (k is 2 or 6 or 7) synth.Rush(at, 0.06f, 2600, 1800, 0.12f, 0.002f);
            // The pipe rests on steps 3 and 7 and rises a fifth on 2 and 6. In bar 2 the root -4
            // gives -28, then -21.
            if (k % 4 != 3) synth.Note(at, step * 1.5f, roots[bar % 8] - 24 + (k % 4 == 2 ? 7 : 0), 0.3f, 0.01f, 0.5f);
            // Drums and pipe come before this, so they go on where the tune has no new note.
            if (note is not { } place) continue;
            synth.Note(at, step * 3.4f, scale[place], 0.26f, 0.02f, 0.5f);
            // Only the second time round a softer voice joins, two places higher in the scale:
            // digit 4 adds place 6. The limit of 9 keeps digits 8 and 9 inside the array.
            if (bar >= 8) synth.Note(at, step * 3, scale[Math.Min(place + 2, 9)], 0.13f, 0.03f, 0.3f);
        }
        return synth.FinishInRoom(0.22f);
    }

    static GeneratedFile File(string name, SoundClip clip) => new(IslandWarSoldiers.Folder + "sound/" + name + ".wav", clip);
}
