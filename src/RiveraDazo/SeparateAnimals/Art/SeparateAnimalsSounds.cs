/*
 * Yields four sound files one by one, each layered from tones and rushes on a Synth of its own;
 * File adds the folder and ending and finishes them all with the same value.
 */
namespace Art;

/// <summary>A rope that is wound up, a roar, a bite, and a stroke that is no use.</summary>
sealed class SeparateAnimalsSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        var rope = new Synth(1.1f).Rush(0, 0.35f, 600, 2400, 0.7f, 0.05f);
        // The term with i squared makes the turns follow faster: the first argument goes from 0.1
        // to 0.207, but at the end just from 0.9 to 0.947.
        for (int i = 0; i < 12; i++) rope.Tone(0.1f + i * (0.11f - i * 0.003f), 0.05f, 210 + i * 16, 180 + i * 16, 0.6f, 0.003f, 0.9f);
        yield return File("rope", rope);
        var roar = new Synth(0.7f).Rush(0, 0.6f, 260, 420, 0.5f, 0.1f);
        for (int i = 0; i < 14; i++) roar.Tone(i * 0.04f, 0.06f, 92 + i % 7 * 6, 84 + i % 7 * 6, 0.8f, 0.005f, 1);
        yield return File("roar", roar);
        yield return File("bite", new Synth(0.5f).Tone(0, 0.09f, 190, 90, 1, 0.002f, 0.8f).Rush(0, 0.06f, 2600, 900, 0.9f, 0.002f).Tone(0.16f, 0.1f, 170, 80, 0.9f, 0.002f, 0.8f).Rush(0.12f, 0.38f, 900, 300, 0.5f, 0.02f));
        yield return File("refusal", new Synth(0.34f).Tone(0, 0.13f, 196, 190, 1, 0.006f, 0.8f).Tone(0.15f, 0.18f, 147, 140, 1, 0.006f, 0.8f));
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/separateanimals/" + name + ".wav", synth.Finish(0.45f));
}
