/*
 * Synthesizes the game's sounds as wave files. Make builds each effect by chaining notes, tones
 * and rushes on a Synth, and Tune builds the music step by step from strings of digits. File
 * finishes a Synth with the given peak, which sets how loud the sounds are beside each other.
 */
using Engine;

namespace Art;

/// <summary>A crayon that scratches, a cart that rattles, and a tune to race to.</summary>
sealed class DrawBreakSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("scratch", new Synth(0.12f).Rush(0, 0.11f, 2600, 3600, 1, 0.01f), 0.12f);
        yield return File("join", new Synth(0.4f).Note(0, 0.12f, 7, 0.8f, 0.002f, 0.4f).Note(0.07f, 0.3f, 14, 1, 0.002f, 0.4f), 0.35f);
        // Three, two, one, go: half a second apart.
        yield return File("go", new Synth(2.2f).Note(0, 0.2f, 3, 0.8f, 0.003f, 0.5f).Note(0.5f, 0.2f, 3, 0.8f, 0.003f, 0.5f).Note(1, 0.2f, 3, 0.8f, 0.003f, 0.5f).Note(1.5f, 0.6f, 15, 1, 0.003f, 0.5f), 0.4f);
        yield return File("tires", new Synth(0.6f).Tone(0, 0.5f, 900, 1250, 0.5f, 0.02f, 0.9f).Tone(0, 0.5f, 1210, 1630, 0.35f, 0.02f, 0.9f).Rush(0, 0.55f, 2400, 1200, 0.7f, 0.02f), 0.22f);
        var motor = new Synth(0.8f);
        // Sixteen short tones, each 9 higher than the last, make the motor climb. The last starts
        // at 0.675, within the 0.8 seconds of the Synth. Tone's result is dropped here, as it adds
        // to motor itself.
        for (int i = 0; i < 16; i++) motor.Tone(i * 0.045f, 0.06f, 70 + i * 9, 84 + i * 9, 1, 0.004f, 1);
        yield return File("boost", motor.Rush(0, 0.6f, 400, 1500, 0.4f, 0.15f), 0.3f);
        yield return File("crash", new Synth(0.5f).Tone(0, 0.18f, 170, 70, 1, 0.002f, 0.7f).Rush(0, 0.1f, 1500, 500, 0.7f, 0.002f).Tone(0.13f, 0.09f, 640, 560, 0.4f, 0.002f, 0.9f).Tone(0.22f, 0.08f, 820, 700, 0.3f, 0.002f, 0.9f), 0.45f);
        yield return File("snap", new Synth(0.25f).Rush(0, 0.05f, 4200, 1600, 1, 0.001f).Tone(0.01f, 0.12f, 520, 190, 0.9f, 0.001f, 0.8f), 0.4f);
        yield return File("music", Tune(), 0.3f);
    }

    /// <summary>A bass that walks, a banjo between the beats, and a tune above.</summary>
    static Synth Tune()
    {
        const float Step = 0.15f;
        string[] bars = ["7.457.4.", "2.4.2...", "7.457.9.", "7.......", "9.797.5.", "4.5.7...", "5.424.2.", "0......."];
        // One for each bar, or the lookup below fails.
        int[] roots = [0, 7, 0, 7, 5, 0, 7, 0];
        // Eight steps in each of eight bars make 9.6 seconds, so every string needs eight
        // characters to fill its bar.
        var synth = new Synth(Step * 8 * bars.Length, loops: true);
        foreach ((int bar, int k, float at, int? note) in Synth.Steps(Step, bars))
        {
            // The chords are moved by -9 and the tune by +3, which is 12 apart; to change the key,
            // move both alike.
            int root = roots[bar] - 9;
            // Bass on steps 0 and 4, the second one 7 higher: a bar with root 7 plays -26, then
            // -19. The chord falls between them, on steps 2 and 6.
            if (k % 4 == 0) synth.Note(at, 0.28f, root - 24 + (k == 4 ? 7 : 0), 0.6f, 0.005f, 0.5f);
            if (k % 4 == 2) foreach (int tone in new[] { 0, 4, 7 }) synth.Note(at, 0.12f, root + tone, 0.2f, 0.002f, 0.7f);
            if (k % 2 == 1) synth.Rush(at, 0.03f, 6000, 7000, 0.12f, 0.002f);
            // A step without a note leaves the tune silent while the rest plays on.
            if (note is { } place) synth.Note(at, 0.24f, place + 3, 0.42f, 0.003f, 0.5f);
        }
        return synth;
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new("riveradazo/drawbreak/" + name + ".wav", synth.Finish(peak));
}
