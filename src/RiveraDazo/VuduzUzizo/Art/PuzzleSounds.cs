/*
 * Composes the puzzles' short sounds from notes, tones and rushes, each on a Synth of its own, so
 * nothing carries over between them. Make is an iterator: a sound is built only when the caller
 * moves on to it, and File then finishes it and gives it its path.
 */
using Engine;

namespace Art;

/// <summary>What the puzzles call by name. The reader goes by the first bytes, not by the ending.</summary>
sealed class PuzzleSounds : Generator
{
    /// <summary>Half tones above A4: a short rise for each way to cheer.</summary>
    static readonly int[][] cheers = [[3, 7, 10, 15], [0, 4, 7, 12], [5, 9, 12, 17], [7, 7, 12, 14], [3, 10, 8, 15]];

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int i = 0; i < cheers.Length; i++)
        {
            var synth = new Synth(0.9f);
            // The notes start at 0, 0.1, 0.2 and 0.3; the last is held for 0.5, so it ends at 0.8,
            // within the 0.9 above.
            for (int note = 0; note < 4; note++) synth.Note(note * 0.1f, note == 3 ? 0.5f : 0.16f, cheers[i][note], 0.8f, 0.006f, 0.5f);
            // Numbers run from 1 to the count of rows; PlayEndParticle picks from 1 to 5, so both
            // must change together.
            yield return File("success0" + (i + 1), synth);
        }
        yield return File("click", new Synth(0.09f).Tone(0, 0.08f, 900, 620, 1, 0.003f, 0.3f));
        yield return File("coins", new Synth(0.4f).Note(0, 0.12f, 19, 0.8f).Note(0.07f, 0.3f, 24, 1));
        yield return File("failure", new Synth(0.5f).Tone(0, 0.18f, 300, 260, 1, 0.01f, 0.8f).Tone(0.19f, 0.3f, 230, 150, 1, 0.01f, 0.8f));
        yield return File("tips", new Synth(0.6f).Note(0, 0.2f, 12, 0.7f).Note(0.12f, 0.2f, 16, 0.7f).Note(0.24f, 0.34f, 19, 0.8f));
        yield return File("win", new Synth(1.3f).Note(0, 0.2f, 3, 0.7f).Note(0.14f, 0.2f, 7, 0.7f).Note(0.28f, 0.9f, 10, 0.6f).Note(0.28f, 0.9f, 15, 0.7f).Rush(0.28f, 0.7f, 5000, 2500, 0.15f));
        yield return File("endlihua", new Synth(1.1f).Rush(0, 0.3f, 500, 1800, 0.5f, 0.2f).Rush(0.3f, 0.7f, 3800, 1500, 0.8f).Note(0.3f, 0.6f, 15, 0.4f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/vuduzuzizo/res/audio/" + name + ".mp3", synth.Finish(0.45f));
}
