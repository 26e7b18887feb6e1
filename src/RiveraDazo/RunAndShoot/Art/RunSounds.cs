/*
 * Builds the sounds of the run from tones, noise and notes. Make yields them one by one: numbered
 * series for blows and coins, single effects, and the looping tune from Run. The effects go
 * through File, which sets folder and peak, while Run finishes its own clip. Coins and melody both
 * read their pitches from scale, so a change there alters both.
 */
using Engine;

namespace Art;

/// <summary>Blows that tear the air and land deep, coins that climb the scale of the music, and the tune to which he runs.</summary>
sealed class RunSounds : Generator
{
    /// <summary>Half tones from the middle A; five notes of one scale, over which any tune is pleasant.</summary>
    static readonly int[] scale = [0, 3, 5, 7, 10, 12, 15, 17, 19, 22, 24, 27, 29];

    /// <summary>
    /// One chord a bar, in turn, as half tones like the scale; the first tone also leads the bass.
    /// </summary>
    static readonly int[][] chords = [[0, 3, 7], [-4, 0, 3], [3, 7, 10], [-2, 2, 5]];

    /// <summary>
    /// Each row is a bar of eight steps; a digit is a place in scale, a dot starts no note.
    /// </summary>
    static readonly string[] tune =
    [
        "5..5..4.", "3...4...", "2..2..3.", "4.......", "5..5..6.", "7...6...", "5..4..3.", "2.3.4...",
        "7..7..6.", "5...6...", "4..4..5.", "6.......", "7..7..8.", "9...8...", "7..6..5.", "4.5.3...",
    ];

    public override IEnumerable<GeneratedFile> Make()
    {
        for (int i = 0; i < 4; i++)
        {
            // Each of the four blows is higher than the last: the factor is 1, 1.16, 1.32, 1.48.
            float up = 1 + i * 0.16f;
            yield return File("strike" + (i + 1), new Synth(0.42f).Rush(0, 0.3f, 500 * up, 3400 * up, 1, 0.02f).Tone(0, 0.24f, 180 * up, 620 * up, 0.45f, 0.01f, 0.5f), 0.42f);
            yield return File("hit" + (i + 1), new Synth(0.5f).Tone(0, 0.36f, 170 * up, 40, 1, 0.002f, 0.5f).Rush(0, 0.11f, 3000, 600, 0.9f, 0.001f).Note(0.01f, 0.3f, 12 + i * 3, 0.22f, 0.002f), 0.62f);
        }
        yield return File("miss", new Synth(0.3f).Rush(0, 0.28f, 700, 1500, 1, 0.06f), 0.28f);
        // Soles on the road.
        var skid = new Synth(0.6f).Rush(0, 0.2f, 1400, 700, 0.5f, 0.02f);
        // Nine squeaks, each lower and fainter; the last starts at 0.456 s and ends at 0.506 s,
        // within the 0.6 s of the sound.
        for (int i = 0; i < 9; i++) skid.Tone(0.2f + i * 0.032f, 0.05f, 1500 - i * 60, 1300 - i * 60, 0.3f - i * 0.025f, 0.004f, 0.7f);
        yield return File("back", skid, 0.36f);
        yield return File("spring", new Synth(0.7f).Tone(0, 0.5f, 160, 980, 1, 0.006f, 0.35f).Rush(0.05f, 0.6f, 600, 2600, 0.5f, 0.1f), 0.5f);
        yield return File("land", new Synth(0.35f).Tone(0, 0.3f, 130, 45, 1, 0.002f, 0.4f).Rush(0, 0.16f, 900, 300, 0.5f, 0.003f), 0.5f);
        yield return File("hurt", new Synth(0.4f).Tone(0, 0.2f, 420, 150, 0.9f, 0.003f, 0.8f).Tone(0.02f, 0.34f, 140, 50, 1, 0.003f, 0.4f), 0.55f);
        // Place 0 is skipped, so 13 notes give coin1 to coin12. The fainter second note is an
        // octave higher.
        for (int i = 0; i < scale.Length - 1; i++) yield return File("coin" + (i + 1), new Synth(0.4f).Note(0, 0.36f, scale[i + 1] + 12, 1, 0.003f).Note(0, 0.2f, scale[i + 1] + 24, 0.3f, 0.003f), 0.2f);
        yield return new("riveradazo/runandshoot/frame/run.wav", Run());
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new("riveradazo/runandshoot/frame/" + name + ".wav", synth.Finish(peak));

    static SoundClip Run()
    {
        const float Step = 0.205f, Bar = Step * 8;
        // 16 rows of 1.64 s make 26.24 s; another row lengthens the loop.
        var synth = new Synth(Bar * tune.Length, loops: true);
        foreach ((int bar, int k, float at, int? note) in Synth.Steps(Step, tune))
        {
            int[] chord = chords[bar % chords.Length];
            // Chords last 1.2 bars and so overlap the next one.
            if (k == 0) foreach (int tone in chord) synth.Note(at, Bar * 1.2f, tone - 12, 0.1f, Step, 0.2f);
            // His steps: low on the beat, bright between.
            if (k % 2 == 0) synth.Tone(at, 0.14f, 130, 42, k % 4 == 0 ? 0.6f : 0.42f, 0.002f, 0.2f);
            else synth.Rush(at, 0.05f, 5200, 4200, 0.11f, 0.001f);
            if (k % 4 == 2) synth.Rush(at, 0.12f, 2300, 1300, 0.2f, 0.001f);
            // Bass two octaves below the chord, but only one on steps 3 and 7.
            synth.Note(at, Step * 0.9f, chord[0] - 24 + (k % 4 == 3 ? 12 : 0), 0.3f, 0.004f, 0.45f);
            // Only the melody rests here; beat, chord and bass above sound on steps without a note
            // too.
            if (note is not { } place) continue;
            synth.Note(at, Step * 2.6f, scale[place], 0.3f, 0.008f, 0.3f);
            // From the ninth bar a second voice lies two places lower: 7 gives 17 with 12 below.
            // Digits in these rows must be at least 2, or the index turns negative.
            if (bar >= 8) synth.Note(at, Step * 2, scale[place - 2], 0.12f, 0.01f, 0.2f);
        }
        return synth.FinishInRoom(0.24f);
    }
}
