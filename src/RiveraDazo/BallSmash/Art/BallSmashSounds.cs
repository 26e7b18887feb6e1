/*
 * Synthesizes the game's sounds as wave files, each from tones and rushes of noise laid over one
 * another, and finished at a peak of its own. The names must match those that the game plays, such
 * as "fire_loop".
 */
namespace Art;

/// <summary>A rubber ball, a layer that rings like a bar of wood, and fire.</summary>
sealed class BallSmashSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("jump", 0.16f, new Synth(0.16f).Tone(0, 0.14f, 240, 420, 1, 0.004f, 0.3f));
        yield return File("brick", 0.3f, new Synth(0.3f).Tone(0, 0.26f, 523, 520, 1, 0.002f, 0.6f).Tone(0, 0.1f, 2090, 2070, 0.35f, 0.001f).Rush(0, 0.05f, 3400, 1200, 0.6f, 0.001f));
        yield return File("fire_start", 0.5f, new Synth(0.8f).Rush(0, 0.7f, 500, 2600, 1, 0.12f).Tone(0, 0.5f, 110, 330, 0.6f, 0.05f, 0.8f));
        var fire = new Synth(1, loops: true);
        // Each rush outlasts the 0.1 to the next, so the fire has no gaps; the remainders of 3 and
        // 4 make all ten differ.
        for (int i = 0; i < 10; i++) fire.Rush(i * 0.1f, 0.22f, 500 + i % 3 * 160, 760 + i % 4 * 90, 0.7f, 0.09f);
        yield return File("fire_loop", 0.25f, fire);
        yield return File("wall", 0.45f, new Synth(0.25f).Tone(0, 0.22f, 170, 90, 1, 0.002f, 0.8f).Tone(0, 0.1f, 690, 660, 0.4f, 0.002f, 0.5f));
    }

    static GeneratedFile File(string name, float peak, Synth synth) => new(BallSmashSegments.Folder + name + ".wav", synth.Finish(peak));
}
