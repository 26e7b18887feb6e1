/*
 * Builds the game's sounds from tones, rushes and notes, without any recording. Make yields them
 * one by one, and each passes through File, which finishes the synth and names the wave file in
 * the game's folder.
 */
using Engine;

namespace Art;

/// <summary>Bubbles, gulps, and what growls in the deep.</summary>
sealed class ZadeDudSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("plip", new Synth(0.12f).Tone(0, 0.11f, 520, 980, 1, 0.004f, 0.05f), 0.3f);
        yield return File("gulp", new Synth(0.34f).Tone(0, 0.12f, 420, 170, 1, 0.005f, 0.5f).Rush(0, 0.06f, 1800, 700, 0.5f, 0.003f).Tone(0.13f, 0.18f, 150, 300, 0.8f, 0.02f, 0.3f));
        var grow = new Synth(0.9f).Rush(0, 0.5f, 500, 3000, 0.25f, 0.2f);
        // Five notes start 0.08 apart, the last at 0.32; with 0.5 each they end at 0.82, within
        // the 0.9 of the sound.
        foreach ((int i, int note) in new[] { -9, -5, -2, 3, 7 }.Index()) grow.Note(i * 0.08f, 0.5f, note, 0.5f, 0.006f, 0.3f);
        yield return File("grow", grow);
        yield return File("growl", new Synth(1.3f).Tone(0, 1.2f, 70, 48, 1, 0.2f, 1).Tone(0.05f, 1.1f, 106, 71, 0.6f, 0.2f, 1).Rush(0, 1, 300, 120, 0.4f, 0.3f));
        yield return File("knot", new Synth(0.16f).Tone(0, 0.07f, 300, 190, 1, 0.002f, 0.3f).Rush(0, 0.05f, 2600, 900, 0.6f, 0.002f).Tone(0.06f, 0.09f, 420, 360, 0.5f, 0.003f, 0.3f), 0.35f);
        yield return File("score", new Synth(0.5f).Note(0, 0.2f, 3, 0.6f).Note(0.07f, 0.25f, 7, 0.6f).Note(0.14f, 0.36f, 10, 0.7f));
        yield return File("pull", new Synth(1.2f).Tone(0, 1.1f, 140, 620, 0.5f, 0.1f, 0.4f).Rush(0, 1.1f, 400, 2600, 0.5f, 0.3f));
        yield return File("no", new Synth(0.24f).Tone(0, 0.1f, 210, 190, 1, 0.004f, 0.3f).Tone(0.11f, 0.12f, 165, 140, 1, 0.004f, 0.3f), 0.35f);
        var stream = new Synth(2, loops: true);
        // The remainders 5 and 3 mix the pitches: the first runs through 7 steps, the second
        // through 5, so no two of the 13 drops are alike. The last ends at 1.936, before the loop
        // closes at 2.
        for (int i = 0; i < 13; i++) stream.Tone(i * 0.153f, 0.1f, 260 + i * 5 % 7 * 40, 420 + i * 3 % 5 * 70, 0.5f, 0.01f, 0.1f);
        yield return File("stream", stream, 0.3f);
    }

    static GeneratedFile File(string name, Synth synth, float peak = 0.45f) => new("riveradazo/zadedud/" + name + ".wav", synth.Finish(peak));
}
