/*
 * Builds the game's sounds from tones, notes and rushes of noise and writes each as a wave file.
 * Short effects are chained in one expression, while the tunes for winning and losing are put
 * together in loops and end with Trumpet. All of them pass through File, which finishes them at
 * the same setting and gives them their path.
 */
namespace Art;

/// <summary>A trunk that blows, balls that clack, and what bursts.</summary>
sealed class PimzoZumaSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("shoot", new Synth(0.25f).Tone(0, 0.14f, 300, 620, 0.8f, 0.004f, 0.3f).Rush(0, 0.16f, 1500, 500, 0.5f, 0.003f));
        yield return File("hit", new Synth(0.16f).Tone(0, 0.06f, 1250, 900, 1, 0.001f, 0.5f).Tone(0.03f, 0.07f, 1700, 1300, 0.5f, 0.001f, 0.4f));
        yield return File("match", new Synth(0.7f).Note(0, 0.25f, 3, 0.8f).Note(0.06f, 0.25f, 7, 0.8f).Note(0.12f, 0.5f, 12, 0.9f).Rush(0, 0.1f, 2600, 900, 0.4f, 0.002f));
        yield return File("bang", new Synth(0.9f).Tone(0, 0.5f, 130, 45, 1, 0.002f, 0.9f).Rush(0, 0.8f, 900, 120, 1.4f, 0.002f));
        yield return File("fall", new Synth(0.8f).Tone(0, 0.75f, 1500, 420, 0.6f, 0.05f, 0.15f).Rush(0, 0.7f, 2200, 700, 0.3f, 0.1f));
        yield return File("back", new Synth(0.9f).Tone(0, 0.3f, 700, 350, 0.7f, 0.01f, 0.5f).Tone(0.25f, 0.3f, 560, 280, 0.7f, 0.01f, 0.5f).Tone(0.5f, 0.38f, 440, 220, 0.7f, 0.01f, 0.5f));
        yield return File("hold", new Synth(1.1f).Note(0, 0.5f, 15, 0.7f, 0.01f, 0.1f).Note(0.12f, 0.5f, 10, 0.7f, 0.01f, 0.1f).Note(0.24f, 0.8f, 3, 0.8f, 0.01f, 0.1f));
        yield return File("paint", new Synth(0.5f).Rush(0, 0.3f, 500, 1500, 1, 0.02f).Tone(0.05f, 0.3f, 350, 800, 0.6f, 0.02f, 0.2f));

        var win = new Synth(2.2f);
        // The notes begin 0.13 apart, so the last of the eight starts at 0.91, and the trumpet at
        // 1.1 comes in over its end.
        foreach ((int i, int halfTones) in new[] { 3, 7, 10, 15, 12, 15, 19, 22 }.Index()) win.Note(i * 0.13f, 0.7f, halfTones, 0.7f, 0.004f, 0.4f);
        // The synth adds to itself, so nothing has to be returned. With 1 the trumpet climbs from
        // 420 over 580 to 660.
        Trumpet(win, 1.1f, 1);
        yield return File("win", win);

        var loss = new Synth(2);
        // Nine falling tones, each starting lower than the one before, from 900 down to 340. The
        // last ends at 0.71, just before the trumpet.
        for (int i = 0; i < 9; i++) loss.Tone(i * 0.08f, 0.07f, 900 - i * 70, 700 - i * 60, 0.5f, 0.002f, 0.4f);
        // With -1 the trumpet sinks from 420 over 260 to 180.
        Trumpet(loss, 0.8f, -1);
        yield return File("loss", loss);
    }

    /// <summary>The elephant's opinion.</summary>
    static void Trumpet(Synth synth, float at, int way) => synth.Tone(at, 0.28f, 420, 420 + way * 160, 0.7f, 0.03f, 1).Tone(at + 0.26f, 0.6f, 420 + way * 160, 420 + way * 240, 0.8f, 0.03f, 1);

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/pimzozuma/" + name + ".wav", synth.Finish(0.5f));
}
