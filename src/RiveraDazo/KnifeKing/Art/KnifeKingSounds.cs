/*
 * Yields the game's sound files one by one, as the caller asks for them. Most are layered from
 * tones and rushes on a Synth, which the first File overload finishes at a given peak before the
 * second names the clip and puts it in the sounds folder. The last two come from the shared
 * SoundEffects.
 */
using Engine;

namespace Art;

/// <summary>Blades in the air, in fruit, in wood and on stone.</summary>
sealed class KnifeKingSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // Three swishes and three thuds that take turns.
        for (int i = 0; i < 3; i++)
        {
            // The numbers climb with i, so the three variants differ: 700, 830 and 960 here, for
            // fly1 to fly3.
            yield return File("fly" + (i + 1), new Synth(0.3f).Rush(0, 0.28f, 700 + i * 130, 2300 + i * 250, 1, 0.08f), 0.26f);
            yield return File("floor" + (i + 1), new Synth(0.35f).Tone(0, 0.14f, 210 + i * 22, 95, 1, 0.001f, 0.5f).Tone(0, 0.3f, 1250 + i * 90, 1240 + i * 90, 0.16f, 0.001f, 0.6f).Rush(0, 0.04f, 2600, 900, 0.6f, 0.001f), 0.42f);
        }
        yield return File("fruit1", new Synth(0.26f).Rush(0, 0.16f, 2600, 700, 1, 0.002f).Tone(0.01f, 0.16f, 420, 190, 0.7f, 0.002f, 0.2f), 0.42f);
        yield return File("fruit2", new Synth(0.26f).Rush(0, 0.16f, 3100, 900, 1, 0.002f).Tone(0.01f, 0.16f, 520, 240, 0.7f, 0.002f, 0.2f), 0.42f);
        yield return File("longCut", new Synth(0.3f).Rush(0, 0.24f, 5200, 1500, 1, 0.004f).Tone(0, 0.18f, 1500, 900, 0.4f, 0.001f, 0.7f), 0.36f);
        yield return File("metal", new Synth(0.5f).Tone(0, 0.45f, 2093, 2080, 1, 0.001f, 0.6f).Tone(0, 0.3f, 3136, 3110, 0.5f, 0.001f, 0.5f), 0.26f);
        // The shared clips skip Finish here, so no peak is given for them.
        yield return File("finish", SoundEffects.All["lose"]());
        yield return File("success", SoundEffects.All["win"]());
    }

    static GeneratedFile File(string name, Synth synth, float peak) => File(name, synth.Finish(peak));
    static GeneratedFile File(string name, SoundClip clip) => new("riveradazo/knifeking/sounds/" + name + ".wav", clip);
}
