/*
 * Builds five sounds from sliding tones and noise and writes each as a wave file scaled to its own
 * peak. The three voices differ only in the pitches given to Scream.
 */
namespace Art;

/// <summary>Wet feet, thuds, and three ways to scream.</summary>
sealed class SlidePoolSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        // A slide, then the water that laps at the deck: this one goes round and round.
        var lapping = new Synth(9, loops: true).Rush(0, 0.5f, 700, 2200, 1, 0.03f).Rush(0.2f, 0.5f, 1800, 600, 0.5f, 0.1f);
        // The last lap starts at 8.1 and lasts 1.3, so it reaches over the seam of the nine-second
        // loop.
        for (int i = 0; i < 9; i++) lapping.Rush(0.9f + i * 0.9f, 1.3f, 420 + i % 3 * 70, 260, 0.16f + i % 2 * 0.06f, 0.4f);
        yield return File("huadong", lapping, 0.22f);
        yield return File("zhuangdao", new Synth(0.4f).Tone(0, 0.22f, 190, 70, 1, 0.003f, 0.5f).Rush(0, 0.08f, 900, 300, 0.6f, 0.002f).Tone(0.05f, 0.3f, 300, 420, 0.25f, 0.02f, 0.3f), 0.5f);
        yield return File("boy", Scream(330, 620, 210), 0.4f);
        yield return File("girl", Scream(760, 1180, 980), 0.3f);
        yield return File("jifei", Scream(420, 820, 300), 0.36f);
    }

    static Synth Scream(float from, float top, float to)
    {
        var voice = new Synth(1.1f).Tone(0, 0.3f, from, top, 0.8f, 0.02f, 0.8f);
        // Each piece falls 1.4 steps but the next starts one step down, so the voice wobbles: 620
        // to 505, then again from 538.
        for (int i = 0; i < 5; i++) voice.Tone(0.16f + i * 0.13f, 0.26f, top + (to - top) * i / 5, top + (to - top) * (i + 1.4f) / 5, 1 - i * 0.14f, 0.03f, 0.8f);
        return voice;
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new(SlidePoolLevels.Folder + name + ".wav", synth.Finish(peak));
}
