using Engine;

namespace Art;

/// <summary>
/// Calm loops: slow chords below, a bass, and a tune that only uses notes which fit every chord. It comes twice, the second time
/// with another voice above it and plucked notes in its rests.
/// </summary>
public static class Music
{
    /// <summary>Half tones from the middle A; five notes of one scale, over which any tune is pleasant.</summary>
    static readonly int[] scale = [3, 5, 7, 10, 12, 15, 17, 19];

    public static readonly Dictionary<string, Func<SoundClip>> All = new()
    {
        // Each row of the tune is a bar of eight steps; a dot is a rest, a digit a note of the scale.
        ["calm1"] = () => Play(0.32f, 0, [[3, 7, 10], [0, 3, 7], [-4, 0, 3], [-2, 2, 5]],
            "2.4.3.2.", "0...2...", "5.4.2...", "1.2.1...", "2.4.5.4.", "3...2...", "2.3.4.2.", "1......."),
        ["calm2"] = () => Play(0.38f, -3, [[3, 7, 10], [-4, 0, 3], [0, 3, 7], [-2, 2, 5]],
            "4...2.3.", "2.......", "4...5.4.", "1...3...", "4...2.3.", "5.......", "2.3.2.0.", "1......."),
        ["calm3"] = () => Play(0.26f, 2, [[-4, 0, 3], [-2, 2, 5], [3, 7, 10], [0, 3, 7]],
            "0.2.4.2.", "1.3.1.3.", "2.4.5.4.", "3.2.0...", "0.2.4.5.", "3...1...", "4.3.2.3.", "2......."),
    };

    /// <summary>For a game that plays its music softly. Peaks that find no room are bent, not cut.</summary>
    public static SoundClip Louder(SoundClip clip, float times)
    {
        short Raise(short sample)
        {
            float value = sample * times / short.MaxValue;
            return SoundFile.Whole(value / MathF.Pow(1 + MathF.Pow(value, 4), 0.25f));
        }
        return new SoundClip(Array.ConvertAll(clip.samples, Raise), clip.channels, clip.rate);
    }

    static SoundClip Play(float step, int key, int[][] chords, params string[] bars)
    {
        float bar = step * 8;
        var synth = new Synth(bar * bars.Length * 2, loops: true);
        for (int i = 0; i < bars.Length * 2; i++)
        {
            int[] chord = chords[i % chords.Length];
            string tune = bars[i % bars.Length];
            bool isFull = i >= bars.Length;
            float start = i * bar;
            // Chords swell, and reach into the next bar.
            foreach (int note in chord) synth.Note(start, bar * 1.5f, key + note - 12, 0.16f, step * 2, 0.15f);
            synth.Note(start, bar, key + chord[0] - 24, 0.4f, 0.03f, 0.3f);
            synth.Note(start + step * 4, bar / 2, key + chord[2] - 24, 0.25f, 0.03f, 0.3f);
            for (int k = 0; k < 8; k++)
            {
                int place = tune[k] - '0';
                if (tune[k] != '.') synth.Note(start + k * step, step * 5, key + scale[place], 0.34f, 0.012f, 0.12f);
                if (isFull && tune[k] != '.') synth.Note(start + k * step, step * 4, key + scale[place + 2], 0.13f, 0.02f, 0.08f);
                else if (isFull) synth.Note(start + k * step, step * 2.5f, key + chord[k % 3], 0.1f, 0.004f, 0.3f);
            }
        }
        // Well below the sounds of a game.
        return synth.FinishInRoom(0.27f);
    }
}
