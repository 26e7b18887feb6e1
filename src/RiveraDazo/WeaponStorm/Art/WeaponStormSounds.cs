/*
 * Builds the game's sounds as wave files. Make hands them out one at a time, so a sound is worked
 * out just when the caller asks for the next. Most are layered from Tone and Rush on a Synth and
 * go through both File helpers, while "win" and "music" are taken from shared collections and need
 * the second helper alone.
 */
using Engine;

namespace Art;

/// <summary>Steel that clinks and cuts, a blast, a gate, and what becomes of the hero.</summary>
sealed class WeaponStormSounds : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        yield return File("clink", new Synth(0.45f).Tone(0, 0.42f, 1760, 1750, 1, 0.001f, 0.6f).Tone(0, 0.3f, 2637, 2630, 0.5f, 0.001f, 0.4f).Rush(0, 0.03f, 5200, 3000, 0.5f, 0.001f), 0.3f);
        yield return File("cut", new Synth(0.24f).Rush(0, 0.2f, 5200, 1400, 1, 0.004f).Tone(0, 0.14f, 1320, 880, 0.5f, 0.001f, 0.7f), 0.32f);
        yield return File("puff", new Synth(0.32f).Tone(0, 0.2f, 380, 90, 1, 0.002f, 0.4f).Rush(0.02f, 0.28f, 900, 300, 0.7f, 0.01f), 0.4f);
        yield return File("blast", new Synth(0.8f).Rush(0, 0.7f, 700, 4200, 1, 0.02f).Tone(0, 0.45f, 140, 52, 1, 0.002f, 0.5f).Tone(0.02f, 0.5f, 1400, 2200, 0.25f, 0.01f, 0.5f), 0.55f);
        // Each layer's first two numbers add up to less than the number given to its Synth, here
        // 0.95 + 0.14 = 1.09 of 1.1. Keep to that when a layer is moved or stretched.
        yield return File("gate", new Synth(1.1f).Rush(0, 1.05f, 240, 130, 1, 0.05f).Tone(0, 1, 74, 46, 0.8f, 0.04f, 0.8f).Tone(0.95f, 0.14f, 120, 60, 1, 0.002f, 0.5f), 0.45f);
        yield return File("fall", new Synth(1).Tone(0, 0.95f, 1150, 190, 1, 0.02f, 0.3f), 0.35f);
        yield return File("crumble", new Synth(0.4f).Rush(0, 0.08f, 900, 300, 1, 0.002f).Rush(0.1f, 0.07f, 700, 260, 0.8f, 0.002f).Rush(0.19f, 0.18f, 500, 180, 0.6f, 0.002f), 0.3f);
        yield return File("swipe", new Synth(0.28f).Rush(0, 0.26f, 600, 3200, 1, 0.05f), 0.35f);
        yield return File("alarm", new Synth(0.2f).Tone(0, 0.08f, 620, 640, 1, 0.004f, 0.4f).Tone(0.08f, 0.11f, 930, 960, 1, 0.004f, 0.4f), 0.25f);
        yield return File("caught", new Synth(1.1f).Tone(0, 0.12f, 240, 90, 1, 0.002f, 0.6f).Tone(0.1f, 0.5f, 420, 980, 0.6f, 0.01f, 0.3f).Tone(0.62f, 0.42f, 900, 230, 0.6f, 0.01f, 0.3f), 0.45f);
        yield return File("win", SoundEffects.All["win"]());
        yield return File("music", Music.All["calm1"]());
    }

    /// <summary>
    /// Finishes the synth with its peak, then leaves the path to the other overload: "clink"
    /// becomes riveradazo/weaponstorm/sounds/clink.wav.
    /// </summary>
    static GeneratedFile File(string name, Synth synth, float peak) => File(name, synth.Finish(peak));
    static GeneratedFile File(string name, SoundClip clip) => new("riveradazo/weaponstorm/sounds/" + name + ".wav", clip);
}
