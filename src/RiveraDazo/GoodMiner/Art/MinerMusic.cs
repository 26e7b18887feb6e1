using Engine;

namespace Art;

/// <summary>A miner's walking tune: bass and plucked chords in turn, and somebody who whistles to it.</summary>
sealed class MinerMusic : Generator
{
    const float Step = 0.19f;

    /// <summary>Half tones from the middle A: the chords of F, B flat and C.</summary>
    static readonly Dictionary<char, int[]> chords = new() { ['F'] = [-4, 0, 3], ['B'] = [1, 5, 8], ['C'] = [3, 7, 10] };

    /// <summary>A chord and eight steps of the tune a bar; a digit is a note of the scale, a dot a rest.</summary>
    static readonly string[] bars =
    [
        "F2.3.4...", "F4.3.2...", "B5.5.4.3.", "F4.......",
        "F2.3.4.2.", "B5...3...", "C3.2.1.0.", "C1.......",
        "F4.4.5.4.", "B3...5...", "C3.1.2.1.", "F2.......",
    ];

    static readonly int[] scale = [3, 5, 8, 10, 12, 15];

    public override IEnumerable<GeneratedFile> Make()
    {
        var synth = new Synth(Step * 8 * bars.Length, loops: true);
        foreach ((int bar, int k, float at, int? note) in Synth.Steps(Step, bars.Select(bar => bar[1..])))
        {
            int[] chord = chords[bars[bar][0]];
            if (k % 4 == 0) synth.Note(at, Step * 3, chord[k == 0 ? 0 : 2] - 24, 0.5f, 0.008f, 0.35f);
            if (k % 4 == 2) foreach (int tone in chord) synth.Note(at, Step * 2.2f, tone - 12, 0.16f, 0.003f, 0.8f);
            // The last plucked note is a light one between the beats.
            if (k == 7) synth.Note(at, Step * 1.6f, chord[1], 0.1f, 0.003f, 0.8f);
            if (note is { } place) synth.Note(at, Step * 3.6f, scale[place], 0.3f, 0.02f, 0.06f);
        }
        yield return new GeneratedFile("riveradazo/goodminer/art/audios/bgm.mp3", synth.Finish(0.36f));
        // Wood on wood.
        SoundClip knock = new Synth(0.12f).Tone(0, 0.1f, 640, 520, 1, 0.002f, 0.5f).Tone(0, 0.05f, 1480, 1300, 0.5f, 0.001f, 0.3f).Finish(0.38f);
        yield return new GeneratedFile("riveradazo/goodminer/art/audios/button.mp3", knock);
    }
}
