/*
 * Composes the six sounds of the sheep game from tones, rushes and notes. The short ones are built
 * in a single chain, while win and loss are kept in a variable so that Bleat can add sheep voices
 * to them. File comes last for each, because it finishes the synth and names the result.
 */
namespace Art;

/// <summary>Stakes that go into the earth and come out of it, a wolf's nose on wood, and the sheep's opinion of the result.</summary>
sealed class ProtectSheepsSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("down", new Synth(0.3f).Tone(0, 0.12f, 190, 90, 1, 0.002f, 0.7f).Rush(0, 0.1f, 700, 300, 0.6f, 0.002f).Tone(0.05f, 0.16f, 420, 330, 0.3f, 0.003f, 0.5f));
        yield return File("up", new Synth(0.25f).Tone(0, 0.16f, 240, 620, 0.9f, 0.01f, 0.3f).Rush(0.06f, 0.12f, 900, 1800, 0.3f, 0.02f));
        yield return File("refusal", new Synth(0.25f).Tone(0, 0.09f, 220, 190, 1, 0.004f, 0.6f).Tone(0.11f, 0.1f, 190, 160, 1, 0.004f, 0.6f));
        yield return File("bump", new Synth(0.5f).Tone(0, 0.14f, 150, 70, 1, 0.002f, 0.8f).Rush(0, 0.06f, 1400, 500, 0.5f, 0.001f).Tone(0.08f, 0.3f, 900, 500, 0.4f, 0.01f, 0.6f));

        var win = new Synth(2);
        // The index sets the start, from 0 to 0.72 for the seventh note, so the first bleat at 0.9
        // comes when all have begun.
        foreach ((int i, int halfTones) in new[] { 3, 7, 10, 15, 10, 15, 19 }.Index()) win.Note(i * 0.12f, 0.55f, halfTones, 0.7f, 0.004f, 0.3f);
        Bleat(win, 0.9f, 520);
        Bleat(win, 1.3f, 640);
        yield return File("win", win);

        var loss = new Synth(1.9f).Rush(0, 0.3f, 500, 1600, 0.8f, 0.03f);
        Bleat(loss, 0.1f, 760);
        // Four notes, each a half tone lower, start at 0.6, 0.85, 1.1 and 1.35; the last is held
        // longer.
        foreach ((int i, int halfTones) in new[] { -2, -3, -4, -5 }.Index()) loss.Note(0.6f + i * 0.25f, i < 3 ? 0.25f : 0.55f, halfTones, 0.8f, 0.01f, 0.8f);
        yield return File("loss", loss);
    }

    static void Bleat(Synth synth, float at, float pitch)
    {
        // The tones start 0.055 apart but last 0.085, so they overlap into one trembling voice.
        // Each falls by a tenth, from 520 to 468 for the first bleat of win.
        for (int i = 0; i < 6; i++) synth.Tone(at + i * 0.055f, 0.085f, pitch, pitch * 0.9f, 0.5f, 0.008f, 0.95f);
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/protectsheeps/" + name + ".wav", synth.Finish(0.45f));
}
