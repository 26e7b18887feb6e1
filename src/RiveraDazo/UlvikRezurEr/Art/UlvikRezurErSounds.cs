/*
 * Make builds each sound from tones and rushes laid over each other in a Synth; File finishes it
 * at a peak and gives it its path.
 */
using Engine;

namespace Art;

/// <summary>Rubber balls, and glass that clinks and bursts.</summary>
sealed class UlvikRezurErSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("ball", new Synth(0.22f).Tone(0, 0.18f, 190, 110, 1, 0.002f, 0.3f).Rush(0, 0.04f, 1200, 600, 0.4f, 0.002f));
        yield return File("clink", new Synth(0.6f).Tone(0, 0.55f, 2350, 2340, 0.8f, 0.001f, 0.1f).Tone(0, 0.3f, 3890, 3880, 0.4f, 0.001f, 0));
        // A bang, and splinters that ring as they fall.
        var burst = new Synth(1.1f).Rush(0, 0.3f, 5200, 2400, 1, 0.001f).Tone(0, 0.12f, 900, 500, 0.5f, 0.001f, 0.7f);
        float[] rings = [2900, 3600, 2450, 4100, 3250, 4700, 2750, 3900];
        // The eighth ring starts at 0.555 and ends at 0.895, within the synth's 1.1, with strength
        // 0.185. More than twelve rings would take the strength below zero.
        for (int i = 0; i < rings.Length; i++) burst.Tone(0.03f + i * 0.075f, 0.34f, rings[i], rings[i] * 0.995f, 0.5f - i * 0.045f, 0.001f, 0.05f);
        yield return File("glass", burst, 0.55f);
        var laugh = new Synth(0.8f);
        for (int i = 0; i < 4; i++) laugh.Tone(i * 0.17f, 0.12f, 1150 - i * 60, 900 - i * 60, 1, 0.012f, 0.3f);
        yield return File("laugh", laugh, 0.35f);
    }

    static GeneratedFile File(string name, Synth synth, float peak = 0.45f) => new("riveradazo/ulvikrezurer/" + name + ".wav", synth.Finish(peak));
}
