/*
 * Makes the game's sounds as .wav files. Make yields them one by one, most of them built by a
 * chain of Synth calls, while the music comes from a function in Music.All. File puts each name
 * below the game's folder as it stands, so another spelling here means another path.
 */
using Engine;

namespace Art;

/// <summary>A blade through fruit, and iron on iron.</summary>
sealed class SwordCutRunSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("slash", new Synth(0.3f).Rush(0, 0.16f, 1500, 5200, 0.8f, 0.01f).Tone(0.03f, 0.2f, 260, 120, 0.8f, 0.002f, 0.4f).Rush(0.05f, 0.14f, 900, 400, 0.7f, 0.002f).Finish(0.3f));
        yield return File("effect", new Synth(0.7f).Tone(0, 0.6f, 300, 1300, 1, 0.03f, 0.3f).Rush(0, 0.7f, 600, 3000, 0.7f, 0.1f).Finish(0.4f));
        yield return File("combo", new Synth(0.4f).Rush(0, 0.12f, 1800, 5600, 0.6f, 0.01f).Note(0.02f, 0.36f, 12, 0.8f, 0.002f, 0.3f).Note(0.02f, 0.2f, 19, 0.3f, 0.002f).Finish(0.35f));
        // Four notes climb 0.09 apart, and the last, 15, sounds with its octave, 27. It lasts
        // until 0.27 + 1 = 1.27, just within the 1.3 of the Synth.
        yield return File("prefect", new Synth(1.3f).Note(0, 0.5f, 3, 0.8f).Note(0.09f, 0.5f, 7, 0.8f).Note(0.18f, 0.6f, 10, 0.8f).Note(0.27f, 1, 15, 1).Note(0.27f, 0.9f, 27, 0.25f).Finish(0.5f));
        yield return File("obstqcle", new Synth(0.6f).Tone(0, 0.5f, 920, 880, 0.7f, 0.001f, 1).Tone(0, 0.35f, 1370, 1330, 0.5f, 0.001f, 0.8f).Tone(0, 0.3f, 150, 60, 1, 0.002f, 0.5f).Rush(0, 0.06f, 4000, 1500, 0.8f, 0.001f).Finish(0.5f));
        // Up a scale of five notes.
        for (int i = 0; i < 14; i++) yield return File("note" + i, new Synth(0.55f).Note(0, 0.5f, i / 5 * 12 + scale[i % 5], 0.8f, 0.002f, 0.35f).Note(0, 0.25f, i / 5 * 12 + scale[i % 5] + 12, 0.3f, 0.001f).Finish(0.26f));
        yield return File("music", Music.All["calm1"]());
    }

    /// <summary>
    /// Steps within an octave; every five notes add 12. Note 7 gives 12 - 5 = 7, and the highest,
    /// 13, gives 24 - 2 = 22.
    /// </summary>
    static readonly int[] scale = [-9, -7, -5, -2, 0];

    static GeneratedFile File(string name, SoundClip clip) => new("riveradazo/swordcutrun/" + name + ".wav", clip);
}
