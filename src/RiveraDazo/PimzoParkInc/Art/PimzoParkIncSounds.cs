/*
 * Builds four short sounds from synthesizer tones and yields each as a wave file. File finishes
 * every one of them with its own peak, so their loudness is balanced there.
 */
using Engine;

namespace Art;

/// <summary>Hoots, a car that makes off, and tyres that bump.</summary>
sealed class PimzoParkIncSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // Two short notes a third apart, as small cars hoot.
        yield return File("horn", new Synth(0.34f).Tone(0, 0.11f, 440, 436, 0.8f, 0.008f, 0.9f).Tone(0, 0.11f, 554, 550, 0.7f, 0.008f, 0.9f).Tone(0.15f, 0.17f, 440, 430, 0.8f, 0.008f, 0.9f).Tone(0.15f, 0.17f, 554, 545, 0.7f, 0.008f, 0.9f), 0.34f);
        var away = new Synth(0.9f).Rush(0, 0.8f, 500, 2200, 0.45f, 0.12f);
        // Each tone lasts longer than the 0.05 to the next, so the fourteen blend into one rising
        // hum. The last starts at 0.65 with pitch 233 and ends at 0.77, within the 0.9 of the
        // whole.
        for (int i = 0; i < 14; i++) away.Tone(i * 0.05f, 0.12f, 90 + i * 11, 70 + i * 9, 0.7f - i * 0.035f, 0.015f, 0.8f);
        yield return File("away", away, 0.4f);
        yield return File("gone", new Synth(0.6f).Note(0, 0.18f, 15, 0.6f).Note(0.08f, 0.5f, 22, 0.8f), 0.34f);
        yield return File("bump", new Synth(0.3f).Tone(0, 0.16f, 170, 80, 1, 0.003f).Tone(0.03f, 0.24f, 620, 560, 0.35f, 0.003f, 0.4f), 0.5f);
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new("riveradazo/pimzoparkinc/" + name + ".wav", synth.Finish(peak));
}
