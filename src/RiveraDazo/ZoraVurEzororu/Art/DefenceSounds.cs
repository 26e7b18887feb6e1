/*
 * Builds the wav files of the game from layers of synthesized sound. Make chains Tone, Note and
 * Rush calls on a Synth and hands it to File, which finishes it at a given peak and puts it in the
 * sounds folder. Being an iterator, it builds a sound when the caller asks for the next one. In
 * each sound the start plus length of every layer stays below the length given to its Synth.
 */
namespace Art;

/// <summary>The sounds of the game; "audiomanager.prefab" says which number each has.</summary>
sealed class DefenceSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("merge", new Synth(0.6f).Tone(0, 0.2f, 140, 60, 1, 0.002f).Note(0.06f, 0.4f, 3, 0.5f).Note(0.14f, 0.4f, 10, 0.5f), 0.45f);
        yield return File("put", new Synth(0.18f).Tone(0, 0.14f, 190, 80, 1, 0.002f).Rush(0, 0.08f, 1500, 400, 0.4f, 0.002f), 0.4f);
        yield return File("blow", new Synth(0.3f).Rush(0, 0.1f, 900, 2600, 0.6f, 0.02f).Tone(0.08f, 0.12f, 1400, 1380, 0.3f, 0.001f, 0.6f).Tone(0.08f, 0.14f, 170, 70, 0.8f, 0.002f), 0.25f);
        yield return File("bow", new Synth(0.35f).Tone(0, 0.14f, 330, 240, 0.8f, 0.001f, 0.7f).Rush(0, 0.25f, 3200, 1400, 0.5f, 0.01f), 0.22f);
        yield return File("roar", new Synth(1.6f).Tone(0, 1.2f, 90, 60, 1, 0.1f, 0.9f).Tone(0.05f, 1.1f, 137, 84, 0.7f, 0.1f, 0.9f).Rush(0, 1.2f, 300, 150, 0.8f, 0.1f), 0.6f);
        yield return File("horn", new Synth(1.6f).Note(0, 0.35f, -9, 0.7f, 0.03f, 0.7f).Note(0.38f, 1, -2, 0.8f, 0.03f, 0.7f), 0.4f);
        yield return File("groan", new Synth(1.2f).Tone(0, 1, 180, 55, 1, 0.02f, 0.9f).Rush(0.6f, 0.5f, 500, 120, 0.8f, 0.01f), 0.5f);
        yield return File("thunder", new Synth(2.6f).Rush(0, 0.5f, 4000, 300, 1, 0.002f).Tone(0.02f, 1.2f, 80, 38, 1, 0.01f).Rush(0.8f, 0.6f, 3000, 200, 0.8f, 0.002f).Rush(1.6f, 0.9f, 2500, 120, 0.7f, 0.002f), 0.45f);
        yield return File("fire", new Synth(2.8f).Rush(0, 2.6f, 500, 900, 0.7f, 0.3f).Rush(0.1f, 0.5f, 1800, 500, 0.5f, 0.02f), 0.35f);
        yield return File("meteor", new Synth(2.8f).Rush(0, 0.4f, 400, 1600, 0.5f, 0.2f).Tone(0.4f, 0.5f, 110, 40, 1, 0.002f).Tone(1, 0.5f, 100, 38, 0.9f, 0.002f).Tone(1.6f, 0.5f, 120, 42, 0.9f, 0.002f).Tone(2.2f, 0.5f, 95, 36, 0.9f, 0.002f), 0.5f);
        var blades = new Synth(2.8f);
        // The results of the calls are dropped, so the layers must gather in the Synth itself. i *
        // 7 % 5 runs 0, 2, 4, 1, 3 and repeats, giving 1500, 1820, 2140, 1660, 1980. The last
        // stroke ends at 11 * 0.21 + 0.25 = 2.56, within 2.8.
        for (int i = 0; i < 12; i++) blades.Tone(i * 0.21f, 0.25f, 1500 + i * 7 % 5 * 160, 1480 + i * 7 % 5 * 160, 0.5f, 0.001f, 0.5f).Rush(i * 0.21f, 0.07f, 4000, 1500, 0.4f, 0.002f);
        yield return File("blades", blades, 0.3f);
        var blessing = new Synth(1.4f);
        // Starts 0.09 apart with notes 3, 7, 11, 15, 19, so they overlap; the last ends at 0.36 +
        // 0.7 = 1.06 of 1.4.
        for (int i = 0; i < 5; i++) blessing.Note(i * 0.09f, 0.7f, 3 + i * 4, 0.5f, 0.01f, 0.1f);
        yield return File("blessing", blessing, 0.35f);
        yield return File("stomp", new Synth(0.9f).Tone(0, 0.5f, 90, 35, 1, 0.002f).Rush(0, 0.6f, 700, 120, 0.9f, 0.002f), 0.55f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(DefenceBoard.Folder + "sounds/" + name + ".wav", synth.Finish(peak));
}
