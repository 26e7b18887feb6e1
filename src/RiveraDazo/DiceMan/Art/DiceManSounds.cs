/*
 * Builds five short sounds and yields each as a .wav file under riveradazo/diceman/. Make runs
 * lazily, so a sound is put together when the caller asks for the next one, and File finishes them
 * all with the same 0.45.
 */
using Engine;

namespace Art;

/// <summary>Wood on ground, men who come out one after the other, one who is knocked away, lava, and a heavy board.</summary>
sealed class DiceManSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("knock", new Synth(0.3f).Tone(0, 0.16f, 310, 170, 1, 0.002f, 0.5f).Rush(0, 0.05f, 2400, 900, 0.6f, 0.002f).Tone(0.12f, 0.12f, 360, 210, 0.45f, 0.002f, 0.5f));
        var men = new Synth(0.6f);
        // Five overlapping steps, each later and higher: i = 0 gives 0, 420 and 900, i = 4 gives
        // 0.28, 700 and 1380.
        for (int i = 0; i < 5; i++) men.Tone(i * 0.07f, 0.13f, 420 + i * 70, 900 + i * 120, 0.8f, 0.004f, 0.15f);
        yield return File("men", men);
        yield return File("ouch", new Synth(0.28f).Tone(0, 0.26f, 980, 330, 1, 0.006f, 0.45f).Rush(0, 0.05f, 1500, 700, 0.5f, 0.002f));
        yield return File("groan", new Synth(0.5f).Tone(0, 0.28f, 92, 118, 1, 0.05f, 1).Tone(0.2f, 0.3f, 128, 84, 0.8f, 0.05f, 1).Rush(0, 0.4f, 380, 220, 0.5f, 0.06f));
        yield return File("hiss", new Synth(0.7f).Rush(0, 0.7f, 4200, 900, 1, 0.02f).Tone(0, 0.2f, 240, 120, 0.5f, 0.01f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/diceman/" + name + ".wav", synth.Finish(0.45f));
}
