/*
 * Builds the notes for kills and the sounds of blade and dash with Synth, and passes each to
 * Sound, which names its wav file.
 */
namespace Art;

/// <summary>Steel, wind, and one note more for each who falls.</summary>
sealed class AssassinSounds : Generator
{
    /// <summary>Up a chord, from one kill to the next.</summary>
    static readonly int[] combo = [3, 7, 10, 15];

    public override IEnumerable<GeneratedFile> Make()
    {
        // Gives combo1 to combo4. Each note has its octave, 12 higher, and a fifth, 7 higher, that
        // grows with the row: 0 for the first, 0.45 for the last.
        for (int i = 0; i < combo.Length; i++)
            yield return Sound("combo" + (i + 1), new Synth(0.7f).Note(0, 0.7f, combo[i], 1, 0.003f).Note(0, 0.4f, combo[i] + 12, 0.35f, 0.003f).Note(0.02f, 0.5f, combo[i] + 7, 0.15f * i, 0.003f).Finish(0.3f));
        yield return Sound("slash", new Synth(0.4f).Rush(0, 0.16f, 3200, 900, 1, 0.01f).Note(0.03f, 0.35f, 34, 0.35f, 0.002f, 0.6f).Note(0.03f, 0.3f, 41, 0.2f, 0.002f, 0.6f).Finish(0.35f));
        yield return Sound("dash", new Synth(0.3f).Rush(0, 0.3f, 500, 2400, 1, 0.05f).Finish(0.4f));
        yield return Sound("dashfar", new Synth(0.4f).Rush(0, 0.4f, 400, 2900, 1, 0.08f).Finish(0.45f));
    }

    static GeneratedFile Sound(string name, Engine.SoundClip clip) => new("riveradazo/dovoridozezori/sound/" + name + ".wav", clip);
}
