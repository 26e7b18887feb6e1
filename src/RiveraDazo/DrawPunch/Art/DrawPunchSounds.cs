/*
 * Builds five sounds from swept tones and rushes of noise laid over each other in a Synth, and
 * writes each as a wav file. File finishes the Synth at the given peak, which sets how loud the
 * sounds are beside each other.
 */
using Engine;

namespace Art;

/// <summary>A deep thud, gongs, a whirl, and a hall full of people.</summary>
sealed class DrawPunchSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("thud", new Synth(0.45f).Tone(0, 0.34f, 150, 38, 1, 0.002f, 0.5f).Rush(0, 0.09f, 2600, 500, 0.9f, 0.001f).Tone(0, 0.07f, 420, 130, 0.7f, 0.001f, 0.8f), 0.62f);
        yield return File("skill", new Synth(0.7f).Rush(0, 0.5f, 500, 3600, 0.6f, 0.12f).Tone(0.04f, 0.55f, 220, 880, 0.5f, 0.1f, 0.6f).Tone(0.1f, 0.5f, 110, 40, 1, 0.01f, 0.4f));
        var gong = new Synth(1.6f);
        // Two strokes 0.22 s apart, each of four pitches that are no whole multiples of the
        // lowest, which gives the metal ring.
        foreach ((float start, float loud) in new[] { (0f, 1f), (0.22f, 0.8f) })
            foreach ((float pitch, float share) in new[] { (620f, 1f), (1180f, 0.6f), (1710f, 0.4f), (2630f, 0.2f) }) gong.Tone(start, 1.2f, pitch, pitch * 0.997f, loud * share, 0.002f, 0.2f);
        yield return File("gong", gong, 0.4f);
        var crowd = new Synth(3, loops: true);
        // 24 steps of 0.125 s fill the 3 s loop exactly, and each rush overlaps the next ones, so
        // no gap is heard.
        for (int i = 0; i < 24; i++) crowd.Rush(i * 0.125f, 0.4f, 700 + i % 5 * 90, 620 + i % 7 * 60, 0.5f, 0.15f);
        yield return File("crowd", crowd, 0.09f);
        var cheer = new Synth(2.2f);
        for (int i = 0; i < 12; i++) cheer.Rush(i * 0.06f, 1.4f, 800 + i * 40, 1500 - i * 30, 0.5f, 0.2f).Tone(0.1f + i * 0.05f, 0.6f, 500 + i % 5 * 70, 700 + i % 4 * 60, 0.12f, 0.1f, 0.6f);
        yield return File("cheer", cheer, 0.4f);
    }

    static GeneratedFile File(string name, Synth synth, float peak = 0.5f) => new("riveradazo/drawpunch/" + name + ".wav", synth.Finish(peak));
}
