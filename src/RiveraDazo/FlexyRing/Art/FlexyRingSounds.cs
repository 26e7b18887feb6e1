/*
 * Builds the three sounds of a band, each layered on a Synth of its own and finished at its own
 * peak by File.
 */
namespace Art;

/// <summary>Rubber: it creaks when it is stretched, twangs when it snaps, and whirrs away.</summary>
sealed class FlexyRingSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        var creak = new Synth(0.5f);
        // Over seven turns the pair 210 and 240 climbs to 414 and 468.
        for (int i = 0; i < 7; i++) creak.Tone(i * 0.055f, 0.07f, 210 + i * 34, 240 + i * 38, 0.5f + i * 0.05f, 0.004f, 0.9f);
        yield return File("stretch", creak, 0.3f);
        yield return File("snap", new Synth(0.6f).Tone(0, 0.5f, 250, 176, 1, 0.002f, 0.8f).Tone(0, 0.3f, 508, 350, 0.4f, 0.002f, 0.5f).Rush(0, 0.05f, 3000, 900, 0.6f, 0.001f), 0.5f);
        var whirl = new Synth(0.9f).Note(0.05f, 0.35f, 3, 0.6f).Note(0.15f, 0.5f, 10, 0.7f);
        // The falling factor ends at 0.2 in the sixth turn, so it stays above zero.
        for (int i = 0; i < 6; i++) whirl.Rush(i * 0.09f, 0.08f, 700 + i * 260, 1500 + i * 300, 0.5f - i * 0.06f, 0.02f);
        yield return File("whirl", whirl, 0.45f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(FlexyRingLevels.Folder + name + ".wav", synth.Finish(peak));
}
