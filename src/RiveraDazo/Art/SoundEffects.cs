using Engine;

namespace Art;

/// <summary>The short sounds that games share. Pitches that sound together stand in harmonic intervals.</summary>
public static class SoundEffects
{
    public static readonly Dictionary<string, Func<SoundClip>> All = new()
    {
        ["click"] = () => new Synth(0.09f).Tone(0, 0.09f, 900, 700, 1, 0.003f).Finish(0.4f),
        ["pop"] = () => new Synth(0.14f).Tone(0, 0.14f, 350, 900, 1, 0.004f, 0.1f).Finish(0.5f),
        ["tick"] = () => new Synth(0.05f).Tone(0, 0.05f, 1320, 1250, 1, 0.002f, 0.1f).Finish(0.3f),
        ["coin"] = () => new Synth(0.5f).Note(0, 0.15f, 14, 0.7f).Note(0.07f, 0.43f, 19, 1).Note(0.07f, 0.3f, 31, 0.2f).Finish(0.45f),
        ["chirp"] = () => new Synth(0.42f).Tone(0, 0.07f, 700, 1050, 0.5f, 0.004f).Note(0.04f, 0.38f, 15, 1).Note(0.04f, 0.22f, 27, 0.25f).Finish(0.45f),
        ["hit"] = () => new Synth(0.22f).Tone(0, 0.22f, 190, 70, 1, 0.003f).Rush(0, 0.08f, 1400, 500, 0.8f, 0.002f).Finish(0.6f),
        ["break"] = () => Break().Finish(0.55f),
        ["whoosh"] = () => new Synth(0.45f).Rush(0, 0.45f, 400, 1900, 1, 0.16f).Finish(0.4f),
        ["jump"] = () => new Synth(0.28f).Tone(0, 0.28f, 300, 720, 1, 0.01f, 0.3f).Finish(0.45f),
        ["splash"] = () => Splash().Finish(0.5f),
        ["shot"] = () => new Synth(0.25f).Tone(0, 0.2f, 520, 90, 0.8f, 0.003f, 0.4f).Rush(0, 0.25f, 2400, 300, 1, 0.003f).Finish(0.5f),
        ["alarm"] = () => new Synth(1).Tone(0, 0.5f, 620, 880, 1, 0.02f).Tone(0.5f, 0.5f, 620, 880, 1, 0.02f).Finish(0.35f),
        ["engine"] = () => Motor().Finish(0.35f),
        // Up through the chord of C, and down through that of A minor.
        ["win"] = () => Chain(0.13f, 3, 7, 10, 15).Note(0.39f, 1.1f, 10, 0.5f).Note(0.39f, 1.1f, 7, 0.4f).Finish(0.5f),
        ["lose"] = () => Chain(0.24f, 7, 3, 0, -5).Finish(0.4f),
    };

    static Synth Chain(float apart, params int[] halfTones)
    {
        var synth = new Synth(apart * (halfTones.Length - 1) + 1.1f);
        for (int i = 0; i < halfTones.Length; i++) synth.Note(i * apart, i == halfTones.Length - 1 ? 1.1f : 0.5f, halfTones[i], 0.8f, 0.01f);
        return synth;
    }

    /// <summary>A crack, then splinters that ring higher and softer.</summary>
    static Synth Break()
    {
        Synth synth = new Synth(0.6f).Rush(0, 0.18f, 1800, 500, 1, 0.002f).Tone(0, 0.12f, 240, 110, 0.7f, 0.003f);
        for (int i = 0; i < 6; i++) synth.Note(0.05f + i * 0.055f, 0.16f, 24 + i * 5 % 12, 0.25f - i * 0.03f, 0.002f, 0.1f);
        return synth;
    }

    /// <summary>Water that rushes, and drops that fall back.</summary>
    static Synth Splash()
    {
        Synth synth = new Synth(0.8f).Rush(0, 0.55f, 1500, 500, 1, 0.02f);
        for (int i = 0; i < 4; i++) synth.Tone(0.2f + i * 0.11f, 0.12f, 420 + i * 90, 900 + i * 120, 0.3f - i * 0.05f, 0.006f, 0);
        return synth;
    }

    /// <summary>Whole waves only, so that it loops; pitch makes it run faster.</summary>
    static Synth Motor()
    {
        var synth = new Synth(1, loops: true);
        // Soft strokes that overlap: sixteen a second.
        for (int i = 0; i < 16; i++) synth.Tone(i / 16f, 0.2f, 96, 64, i % 2 == 0 ? 1 : 0.8f, 0.02f, 0.7f);
        return synth;
    }
}
