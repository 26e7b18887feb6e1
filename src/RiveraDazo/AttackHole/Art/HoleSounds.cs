/*
 * Layers each sound from chained Synth calls and hands it out as a wav file named after its key in
 * the dictionary.
 */
using Engine;

namespace Art;

/// <summary>The game's sounds.</summary>
sealed class HoleSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // Filled completely before the first file is handed out. A repeated key would silently
        // replace the earlier clip, and a renamed key renames the file.
        var all = new Dictionary<string, SoundClip>
        {
            ["gulp"] = new Synth(0.16f).Tone(0, 0.15f, 620, 210, 1, 0.003f, 0.15f).Rush(0, 0.05f, 1900, 700, 0.3f, 0.002f).Finish(0.4f),
            ["grow"] = new Synth(0.6f).Tone(0, 0.34f, 240, 640, 0.8f, 0.01f, 0.3f).Note(0.2f, 0.4f, 10, 0.7f).Note(0.27f, 0.33f, 15, 0.8f).Finish(0.45f),
            ["hit"] = new Synth(0.3f).Rush(0, 0.2f, 1500, 260, 1, 0.002f).Tone(0, 0.28f, 170, 55, 0.9f, 0.003f, 0.4f).Finish(0.5f),
            ["landing"] = new Synth(0.9f).Tone(0, 0.8f, 95, 34, 1, 0.003f, 0.6f).Rush(0, 0.7f, 700, 120, 0.9f, 0.004f).Finish(0.75f),
        };
        foreach ((string name, SoundClip clip) in all) yield return new GeneratedFile("riveradazo/attackhole/sounds/" + name + ".wav", clip);
    }
}
