/*
 * Synthesizes the game's sound effects as wave files. Make layers rushes and tones on a Synth,
 * Bubbles and Shatter add runs of short notes to it, and File names the result and finishes it at
 * the given peak. The sounds come in the order of AudioManager's numbers, sprays 0 to 3 first and
 * the captured base last.
 */
using Engine;

namespace Art;

/// <summary>Paint that hisses, splats and gurgles.</summary>
sealed class PaintSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        for (int i = 0; i < 4; i++) yield return File("spray" + i, new Synth(0.5f, loops: true).Rush(0, 0.5f, 1500 + i * 160, 1900 + i * 120, 1, 0.1f).Rush(0.25f, 0.5f, 1700 + i * 160, 1500 + i * 120, 1, 0.1f), 0.1f);
        yield return File("hit", new Synth(0.16f).Rush(0, 0.12f, 1500, 420, 1, 0.002f).Tone(0, 0.12f, 360, 180, 0.6f, 0.002f), 0.3f);
        yield return File("dive", Bubbles(new Synth(0.5f).Rush(0, 0.3f, 1200, 380, 0.9f, 0.01f), 4, 260), 0.34f);
        yield return File("turret", new Synth(0.3f).Tone(0, 0.2f, 480, 110, 1, 0.002f, 0.3f).Rush(0, 0.16f, 1400, 300, 0.7f, 0.002f), 0.34f);
        yield return File("death", Bubbles(new Synth(0.8f).Rush(0, 0.45f, 1900, 260, 1, 0.003f).Tone(0, 0.3f, 300, 80, 0.9f, 0.003f, 0.4f), 6, 330), 0.48f);
        yield return File("swim", Bubbles(new Synth(0.6f, loops: true).Rush(0, 0.6f, 420, 620, 0.7f, 0.15f), 5, 220), 0.16f);
        yield return File("base", new Synth(0.3f).Tone(0, 0.24f, 880, 860, 0.7f, 0.002f, 0.5f).Rush(0, 0.12f, 1800, 600, 0.8f, 0.002f), 0.26f);
        yield return File("captured", Shatter(), 0.55f);
    }

    static Synth Bubbles(Synth synth, int count, float pitch)
    {
        // Bubbles start 0.07 s apart and last 0.09 s, so neighbours overlap a little. The
        // remainders scatter the pitch without chance: for i = 0 to 3 the start rises by 0, 47, 94
        // and 11.
        for (int i = 0; i < count; i++) synth.Tone(0.06f + i * 0.07f, 0.09f, pitch + i * 47 % 130, pitch * 2 + i * 83 % 210, 0.4f, 0.005f, 0);
        return synth;
    }

    /// <summary>A dome of glass breaks, and paint rushes out.</summary>
    static Synth Shatter()
    {
        Synth synth = new Synth(1.6f).Rush(0, 0.3f, 2800, 900, 1, 0.002f).Rush(0.1f, 1.1f, 900, 260, 0.9f, 0.1f).Tone(0, 0.4f, 150, 60, 1, 0.003f, 0.4f);
        // Twelve different pitches, since 7 and 17 share no factor: 22, 29, 36, 26 and so on,
        // while the fourth argument sinks from 0.3 to 0.08.
        for (int i = 0; i < 12; i++) synth.Note(0.04f + i * 0.05f, 0.3f, 22 + i * 7 % 17, 0.3f - i * 0.02f, 0.002f, 0.1f);
        return synth;
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new("riveradazo/zorareve/sounds/" + name + ".wav", synth.Finish(peak));
}
