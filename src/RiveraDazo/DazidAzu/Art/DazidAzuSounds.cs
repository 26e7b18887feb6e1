/*
 * Builds the game's sounds, most of them from Synth tones and rushes laid over one another, and
 * passes those to File, which finishes each with its own peak. Loops build water, creak and bricks
 * out of many short pieces; chest and music are taken ready-made from the shared tables.
 */
namespace Art;

/// <summary>Small feet patter, big ones thunder, and a wall comes down.</summary>
sealed class DazidAzuSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("step", new Synth(0.16f).Tone(0, 0.12f, 190, 70, 1, 0.001f, 0.5f).Rush(0, 0.05f, 1500, 400, 0.5f, 0.001f), 0.5f);
        yield return File("slider", new Synth(0.4f).Tone(0, 0.4f, 320, 760, 1, 0.02f, 0.4f).Tone(0, 0.4f, 324, 768, 0.5f, 0.02f, 0.2f), 0.3f);
        yield return File("speed", new Synth(0.9f).Rush(0, 0.9f, 500, 5200, 1, 0.05f).Tone(0, 0.7f, 220, 1240, 0.7f, 0.03f, 0.4f), 0.5f);
        yield return File("horn", new Synth(0.5f).Tone(0, 0.16f, 392, 392, 1, 0.01f, 0.9f).Tone(0, 0.16f, 494, 494, 0.8f, 0.01f, 0.9f).Tone(0.22f, 0.26f, 392, 392, 1, 0.01f, 0.9f).Tone(0.22f, 0.26f, 494, 494, 0.8f, 0.01f, 0.9f), 0.35f);
        var water = new Synth(1.6f);
        // The remainders scatter the pitches without a random source, so they come out the same
        // each time: i = 3 gives 380 + 411 % 300 = 491 and 760 + 633 % 420 = 973.
        for (int i = 0; i < 14; i++) water.Tone(i * 0.11f, 0.1f, 380 + i * 137 % 300, 760 + i * 211 % 420, 0.5f, 0.01f, 0.1f);
        yield return File("water", water.Rush(0, 1.5f, 700, 1100, 0.5f, 0.2f), 0.35f);
        yield return File("splash", new Synth(0.9f).Rush(0, 0.8f, 3200, 300, 1.2f, 0.004f).Tone(0.05f, 0.3f, 260, 70, 0.8f, 0.01f, 0.3f), 0.6f);
        var creak = new Synth(1.5f);
        for (int i = 0; i < 9; i++) creak.Tone(i * 0.16f, 0.13f, 150 + i * 61 % 90, 260 + i * 83 % 170, 0.8f, 0.02f, 0.5f).Rush(i * 0.16f, 0.03f, 1400, 600, 0.5f, 0.001f);
        yield return File("creak", creak, 0.5f);
        var bricks = new Synth(1.3f).Rush(0, 0.3f, 2400, 300, 1.2f, 0.001f).Tone(0, 0.5f, 120, 36, 1.3f, 0.001f, 0.5f);
        // Later bricks are weaker: the first factor falls from 0.55 to 0.2 at i = 10, the second
        // from 0.4 to 0.2.
        for (int i = 0; i < 11; i++) bricks.Tone(0.1f + i * 0.09f, 0.07f, 250 + i * 173 % 260, 120, 0.55f - i * 0.035f, 0.001f, 0.8f).Rush(0.1f + i * 0.09f, 0.04f, 1800, 700, 0.4f - i * 0.02f, 0.001f);
        yield return File("bricks", bricks, 0.7f);
        yield return new("riveradazo/dazidazu/sounds/chest.wav", SoundEffects.All["win"]());
        yield return new("riveradazo/dazidazu/sounds/music.wav", Music.All["calm2"]());
    }

    static GeneratedFile File(string name, Synth synth, float peak) => new("riveradazo/dazidazu/sounds/" + name + ".wav", synth.Finish(peak));
}
