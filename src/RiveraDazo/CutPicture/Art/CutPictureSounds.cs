/*
 * Builds two sounds as chains of synthesizer calls and yields them as wav files, with File giving
 * both the same folder and finishing value.
 */
namespace Art;

/// <summary>A knife through a crust onto a plate, and a fanfare for exact halves.</summary>
sealed class CutPictureSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("cut", new Synth(0.4f).Rush(0, 0.16f, 2600, 6200, 1, 0.03f).Tone(0.13f, 0.1f, 260, 120, 0.8f, 0.002f).Note(0.14f, 0.24f, 31, 0.25f, 0.002f, 0.3f));
        var perfect = new Synth(1.7f);
        int[] rise = [3, 7, 10, 15, 19, 22];
        // The notes start 0.09 apart, so the last begins at 0.45 and is held for 1.1 instead of
        // 0.4. The two notes added below start with it and make the closing chord.
        for (int i = 0; i < rise.Length; i++) perfect.Note(i * 0.09f, i == rise.Length - 1 ? 1.1f : 0.4f, rise[i], 0.8f, 0.005f);
        yield return File("perfect", perfect.Note(0.45f, 1.1f, 15, 0.5f).Note(0.45f, 1.1f, 10, 0.5f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/cutpicture/" + name + ".wav", synth.Finish(0.45f));
}
