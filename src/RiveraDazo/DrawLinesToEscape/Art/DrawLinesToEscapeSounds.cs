/*
 * Builds the sound effects of the game as wave files, each from a few tones and rushes laid into
 * one Synth. Make describes a sound and passes it to File, which finishes it at a peak and puts it
 * into the folder of the game. As an iterator it builds a sound only when the next file is asked
 * for.
 */
namespace Art;

/// <summary>A whistling star, scissors, and what animals have to say.</summary>
sealed class DrawLinesToEscapeSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        var whistle = new Synth(0.8f, loops: true);
        // Eight steps of 0.1 fill the 0.8 of the loop. The pitches climb 1320, 1430, 1540, 1650
        // and start over at the fifth step.
        for (int i = 0; i < 8; i++) whistle.Tone(i * 0.1f, 0.24f, 1320 + i % 4 * 110, 1480 + i % 4 * 110, 0.5f, 0.06f, 0.05f);
        // Finished at a peak of 0.2, less than half of the 0.45 that the others get.
        yield return File("whistle", whistle, 0.2f);
        yield return File("snip", new Synth(0.3f).Rush(0, 0.06f, 3000, 5200, 1, 0.002f).Rush(0.09f, 0.1f, 5200, 2400, 1, 0.002f).Tone(0.1f, 0.16f, 1800, 2300, 0.5f, 0.002f, 0.3f));
        yield return File("plop", new Synth(0.24f).Tone(0, 0.09f, 170, 90, 1, 0.003f, 0.4f).Tone(0.06f, 0.14f, 260, 620, 0.7f, 0.01f, 0.1f));
        yield return File("yelp", new Synth(0.5f).Tone(0, 0.14f, 620, 1100, 1, 0.01f, 0.6f).Tone(0.15f, 0.32f, 980, 380, 0.8f, 0.01f, 0.6f));
        yield return File("meow", new Synth(0.6f).Tone(0, 0.2f, 620, 900, 0.8f, 0.04f, 0.9f).Tone(0.18f, 0.4f, 900, 480, 0.9f, 0.02f, 0.9f));
        yield return File("squeak", new Synth(0.3f).Tone(0, 0.1f, 2100, 2900, 0.8f, 0.008f, 0.3f).Tone(0.11f, 0.16f, 2800, 1700, 0.8f, 0.008f, 0.3f));
        yield return File("chomp", new Synth(0.7f).Tone(0, 0.09f, 190, 90, 1, 0.002f, 0.8f).Rush(0, 0.06f, 2600, 900, 0.9f, 0.002f).Tone(0.18f, 0.1f, 170, 80, 0.9f, 0.002f, 0.8f).Tone(0.4f, 0.26f, 120, 70, 1, 0.03f, 1));
        yield return File("fizzle", new Synth(0.6f).Tone(0, 0.5f, 1100, 160, 0.8f, 0.01f, 0.2f).Rush(0.05f, 0.5f, 1800, 300, 0.8f, 0.05f));
        yield return File("bark", new Synth(0.42f).Tone(0, 0.12f, 330, 210, 1, 0.006f, 1).Tone(0.19f, 0.15f, 380, 220, 1, 0.006f, 1));
    }

    static GeneratedFile File(string name, Synth synth, float peak = 0.45f) => new("riveradazo/drawlinestoescape/" + name + ".wav", synth.Finish(peak));
}
