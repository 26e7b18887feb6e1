/*
 * Builds the game's seven sounds, each as a chain of calls on a new Synth that File closes and
 * names. Make yields them one by one, so a sound is put together only when the caller asks for it.
 */
using Engine;

namespace Art;

/// <summary>Doors, locks, and at last the flush.</summary>
sealed class FindToiletSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // In every chain the first two arguments of a call add up to no more than the number given
        // to Synth; keep to that when changing one. In "refused" it is 0.14 + 0.15 = 0.29 of 0.3.
        yield return File("slide", new Synth(0.2f).Rush(0, 0.16f, 500, 1300, 0.8f, 0.04f).Tone(0, 0.12f, 240, 320, 0.6f, 0.01f));
        yield return File("drop", new Synth(0.2f).Tone(0, 0.2f, 190, 110, 1, 0.003f, 0.3f).Rush(0, 0.06f, 1200, 500, 0.5f, 0.003f));
        yield return File("refused", new Synth(0.3f).Tone(0, 0.13f, 180, 165, 1, 0.005f, 0.8f).Tone(0.14f, 0.15f, 150, 135, 1, 0.005f, 0.8f));
        yield return File("lock", new Synth(0.4f).Rush(0, 0.05f, 2400, 1400, 0.6f, 0.002f).Note(0.05f, 0.3f, 12, 0.8f).Note(0.11f, 0.28f, 19, 0.9f));
        yield return File("portal", new Synth(0.6f).Tone(0, 0.55f, 260, 980, 0.8f, 0.05f, 0.1f).Tone(0.06f, 0.5f, 390, 1470, 0.4f, 0.05f, 0));
        yield return File("late", new Synth(1.5f).Tone(0, 0.16f, 620, 980, 1, 0.005f, 0.5f).Tone(0.55f, 0.3f, 330, 300, 0.9f, 0.02f, 0.6f).Tone(0.87f, 0.6f, 280, 190, 1, 0.02f, 0.6f));
        // Three glad notes while he runs up, a sigh when he sits, and water.
        yield return File("flush", new Synth(3.2f).Note(0, 0.25f, 3, 0.5f).Note(0.13f, 0.25f, 7, 0.5f).Note(0.26f, 0.7f, 15, 0.6f)
            .Tone(1, 0.55f, 430, 240, 0.6f, 0.1f, 0.3f).Rush(1, 0.5f, 900, 400, 0.5f, 0.1f)
            .Rush(1.6f, 1.5f, 1500, 300, 1.3f, 0.08f).Tone(2.5f, 0.14f, 160, 260, 0.4f, 0.02f, 0.1f).Tone(2.68f, 0.14f, 140, 240, 0.35f, 0.02f, 0.1f).Tone(2.88f, 0.2f, 120, 220, 0.3f, 0.02f, 0.1f));
    }

    /// <summary>
    /// The one place that sets folder, ending and the value for Finish, so all sounds share them.
    /// </summary>
    static GeneratedFile File(string name, Synth synth) => new("riveradazo/findtoilet/" + name + ".wav", synth.Finish(0.5f));
}
