/*
 * Builds the sound effects of the game from tones, rushes of noise and notes laid into a Synth,
 * and adds one piece of music. Make hands the files out one by one as the caller asks for them.
 * The effects pass through File, which finishes the Synth and puts the folder and the .wav ending
 * round the name; the music takes its path and its sound without File.
 */
using Engine;

namespace Art;

/// <summary>Bubbles that pop higher and higher, cubs that squeak, pots that ring.</summary>
sealed class DadorevUvurazSounds : Generator
{
    /// <summary>Half tones of a scale that always sounds pleasant.</summary>
    static readonly int[] scale = [3, 7, 10, 15, 19];

    public override IEnumerable<GeneratedFile> Make()
    {
        // The count has to match the length of scale, five, since scale[i] is read without a
        // check.
        for (int i = 0; i < 5; i++)
        {
            var combo = new Synth(0.6f);
            // A broken major chord: steps 0, 4 and 7 above the root, each 0.07 s after the last.
            // The third note begins at 0.14 s and lasts 0.4 s, so it ends at 0.54 s, inside the
            // 0.6 s of the Synth.
            for (int note = 0; note < 3; note++) combo.Note(note * 0.07f, 0.4f, scale[i] + new[] { 0, 4, 7 }[note], 0.6f, 0.004f, 0.2f);
            yield return File("combo" + i, combo);
        }
        // Both ends of the glide climb with i: 340 to 900, 430 to 1060, 520 to 1220.
        for (int i = 0; i < 3; i++) yield return File("pop" + i, new Synth(0.14f).Tone(0, 0.1f, 340 + i * 90, 900 + i * 160, 1, 0.003f, 0.2f).Rush(0, 0.05f, 2600, 1400, 0.4f, 0.002f));
        yield return File("shoot", new Synth(0.3f).Rush(0, 0.26f, 700, 2600, 1, 0.02f).Tone(0, 0.12f, 240, 520, 0.5f, 0.005f, 0.3f));
        yield return File("close", new Synth(0.3f).Rush(0, 0.24f, 2200, 600, 1, 0.03f));
        yield return File("burst", new Synth(0.6f).Tone(0, 0.3f, 260, 60, 1, 0.003f, 0.4f).Rush(0, 0.5f, 2400, 300, 0.8f, 0.004f));
        yield return File("leaf", new Synth(0.6f).Rush(0, 0.5f, 900, 3200, 0.7f, 0.1f).Tone(0, 0.45f, 300, 1100, 0.6f, 0.05f, 0.1f));
        yield return File("wave", new Synth(0.7f).Rush(0, 0.65f, 400, 1600, 1, 0.2f).Rush(0.2f, 0.45f, 2200, 700, 0.5f, 0.1f));
        yield return File("full", new Synth(0.9f).Note(0, 0.4f, 7, 0.6f).Note(0.1f, 0.4f, 10, 0.6f).Note(0.2f, 0.6f, 19, 0.8f));
        yield return File("charge", new Synth(0.5f).Tone(0, 0.4f, 300, 1500, 0.7f, 0.02f, 0.8f).Rush(0, 0.4f, 1800, 3600, 0.4f, 0.02f));
        yield return File("alert", new Synth(0.5f).Tone(0, 0.16f, 620, 600, 1, 0.01f, 0.5f).Tone(0.2f, 0.2f, 620, 580, 1, 0.01f, 0.5f));
        yield return File("pot", new Synth(0.5f).Tone(0, 0.4f, 620, 600, 1, 0.002f, 0.4f).Tone(0, 0.1f, 200, 320, 0.7f, 0.002f));
        // A little bear is glad: two squeaks upwards.
        yield return File("cub0", new Synth(0.4f).Tone(0, 0.12f, 700, 1250, 1, 0.012f, 0.6f).Tone(0.15f, 0.2f, 900, 1600, 1, 0.012f, 0.6f));
        yield return File("cub1", new Synth(0.4f).Tone(0, 0.2f, 800, 1450, 1, 0.015f, 0.5f).Tone(0.2f, 0.14f, 1450, 1250, 0.7f, 0.012f, 0.5f));
        yield return new GeneratedFile("riveradazo/dadorevuvuraz/music.wav", Music.All["calm3"]());
    }

    /// <summary>
    /// Takes the bare name, without folder or ending.
    /// </summary>
    static GeneratedFile File(string name, Synth synth) => new("riveradazo/dadorevuvuraz/" + name + ".wav", synth.Finish(0.4f));
}
