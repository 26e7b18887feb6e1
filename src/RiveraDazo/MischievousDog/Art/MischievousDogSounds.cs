/*
 * Makes the sound effects of the game from tones and rushes, each on a Synth of its own, and adds
 * a piece of music from Music.All. File gives the effects their path and finishes them with the
 * same value of 0.45, so that one number governs them together.
 */
using Engine;

namespace Art;

/// <summary>A band that creaks, wood that thuds, and dogs that yelp.</summary>
sealed class MischievousDogSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        var creak = new Synth(0.5f);
        // Nine tones, 0.045 apart and each higher than the last; the final one starts at 0.36,
        // within the Synth's 0.5.
        for (int i = 0; i < 9; i++) creak.Tone(i * 0.045f, 0.05f, 150 + i * 16, 190 + i * 18, 0.7f, 0.004f, 0.9f);
        yield return File("creak", creak);
        yield return File("launch", new Synth(0.4f).Tone(0, 0.16f, 420, 130, 0.8f, 0.003f, 0.5f).Rush(0.02f, 0.36f, 500, 2100, 0.8f, 0.1f));
        yield return File("wood", new Synth(0.2f).Tone(0, 0.16f, 260, 170, 1, 0.002f, 0.6f).Rush(0, 0.04f, 1600, 800, 0.5f, 0.002f));
        yield return File("yelp", new Synth(0.3f).Tone(0, 0.11f, 520, 980, 1, 0.01f, 0.6f).Tone(0.12f, 0.16f, 900, 520, 0.8f, 0.01f, 0.6f));
        yield return File("boom", new Synth(0.9f).Tone(0, 0.5f, 130, 38, 1, 0.003f, 0.3f).Rush(0, 0.8f, 1300, 160, 1, 0.004f));
        // Ha, ha, ha.
        var laugh = new Synth(0.9f);
        for (int i = 0; i < 4; i++) laugh.Tone(i * 0.2f, 0.13f, 560 - i * 50, 400 - i * 40, 1, 0.015f, 0.7f);
        yield return File("laugh", laugh);
        yield return new GeneratedFile("riveradazo/mischievousdog/art/bgm.mp3", Music.All["calm2"]());
    }

    static GeneratedFile File(string name, Synth synth) => new("riveradazo/mischievousdog/" + name + ".wav", synth.Finish(0.45f));
}
