/*
 * Makes two short sounds as wav files by layering tones and noise in a Synth: "out" is led by
 * tones that climb, "bang" by one that falls, and each is finished to its own peak.
 */
using Engine;

namespace Art;

/// <summary>Monsters that leave in a high arc, shells, and what a magician does.</summary>
sealed class RunMonsterSounds : Generator
{
    const string Folder = "riveradazo/runandshoot/monsters/";

    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("out", new Synth(0.9f).Tone(0, 0.75f, 520, 1500, 0.7f, 0.01f, 0.4f).Tone(0, 0.2f, 300, 700, 0.6f, 0.004f, 0.7f).Rush(0, 0.5f, 900, 2600, 0.3f, 0.05f), 0.34f);
        yield return File("bang", new Synth(0.6f).Tone(0, 0.5f, 150, 34, 1, 0.002f, 0.5f).Rush(0, 0.3f, 2200, 300, 1, 0.002f), 0.6f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(Folder + name + ".wav", synth.Finish(peak));
}
