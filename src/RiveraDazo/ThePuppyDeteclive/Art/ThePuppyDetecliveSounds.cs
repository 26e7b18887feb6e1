/*
 * Synthesises two wave files, building each sound from layers placed by start time on one Synth
 * and handing it to File, which finishes it.
 */
namespace Art;

/// <summary>A glad bark, and a puzzled whine.</summary>
sealed class ThePuppyDetecliveSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        var bark = new Synth(0.9f);
        // Two barks, 0.2 apart, of three layers each. The chain's result is dropped, so this
        // relies on the calls changing the same synth.
        foreach (float at in new[] { 0f, 0.2f }) bark.Tone(at, 0.13f, 330, 620, 1, 0.01f, 0.9f).Tone(at + 0.05f, 0.1f, 640, 300, 0.8f, 0.01f, 0.9f).Rush(at, 0.1f, 1500, 700, 0.5f, 0.01f);
        yield return File("bark", bark.Note(0.36f, 0.3f, 12, 0.5f).Note(0.46f, 0.4f, 19, 0.5f));
        yield return File("whine", new Synth(0.7f).Tone(0, 0.28f, 760, 880, 0.7f, 0.04f, 0.4f).Tone(0.26f, 0.4f, 840, 420, 0.8f, 0.04f, 0.4f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/thepuppydeteclive/" + name + ".wav", synth.Finish(0.5f));
}
