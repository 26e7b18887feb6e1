using Engine;

namespace Art;

/// <summary>A sound while it is made: tones and rushes of air are added at their times. All begin softly, so nothing clicks.</summary>
public sealed class Synth
{
    public const int Rate = 44100;

    readonly float[] samples;

    // Noise is the same in each packing, so that unchanged content stays unchanged.
    uint noise = 12345;

    /// <param name="seconds">The whole length.</param>
    /// <param name="loops">What sounds on past the end goes on at the start, so that the loop has no seam.</param>
    public Synth(float seconds, bool loops = false)
    {
        samples = new float[(int)MathF.Round(seconds * Rate)];
        this.loops = loops;
    }

    readonly bool loops;

    /// <summary>The pitch of a key, counted in half tones from the middle A.</summary>
    public static float Pitch(float halfTones) => 440 * MathF.Pow(2, halfTones / 12);

    /// <summary>The steps of a tune that is written in bars of eight: a digit is a note's place in the scale, anything else a rest.</summary>
    /// <param name="step">Seconds.</param>
    /// <returns>The bar, the step in it, its start in seconds, and the note.</returns>
    public static IEnumerable<(int bar, int k, float at, int? note)> Steps(float step, params IEnumerable<string> bars)
    {
        foreach ((int bar, string notes) in bars.Index())
            for (int k = 0; k < 8; k++)
                yield return (bar, k, bar * (step * 8) + k * step, char.IsDigit(notes[k]) ? notes[k] - '0' : null);
    }

    void Add(float start, float seconds, Func<float, float> wave)
    {
        int first = (int)(start * Rate), count = (int)(seconds * Rate);
        for (int i = 0; i < count; i++)
        {
            int at = first + i;
            if (at >= samples.Length && !loops) break;
            samples[at % samples.Length] += wave((float)i / Rate);
        }
    }

    /// <summary>Rises within the attack, then fades as a string or a bell does, and is silent at its end.</summary>
    static float Shape(float t, float seconds, float attack)
    {
        float rise = t < attack ? 0.5f - 0.5f * MathF.Cos(MathF.PI * t / attack) : 1;
        float left = 1 - t / seconds;
        return rise * left * left;
    }

    /// <summary>A tone that glides from one pitch to another.</summary>
    /// <param name="warmth">How strong the overtones are, from 0, a flute, to 1, a reed.</param>
    public Synth Tone(float start, float seconds, float from, float to, float loudness, float attack = 0.006f, float warmth = 0.25f)
    {
        double turn = 0;
        Add(start, seconds, t =>
        {
            turn += (from + (to - from) * t / seconds) / Rate;
            double angle = 2 * Math.PI * turn;
            double wave = Math.Sin(angle) + warmth * (Math.Sin(2 * angle) / 2 + Math.Sin(3 * angle) / 3) + warmth * warmth * Math.Sin(4 * angle) / 4;
            return (float)wave * loudness * Shape(t, seconds, attack);
        });
        return this;
    }

    public Synth Note(float start, float seconds, float halfTones, float loudness, float attack = 0.006f, float warmth = 0.25f) =>
        Tone(start, seconds, Pitch(halfTones), Pitch(halfTones), loudness, attack, warmth);

    /// <summary>A rush of air around a pitch that glides: wind, water, splinters.</summary>
    public Synth Rush(float start, float seconds, float from, float to, float loudness, float attack = 0.006f)
    {
        float low = 0, band = 0, soft = 0;
        Add(start, seconds, t =>
        {
            noise = noise * 1664525 + 1013904223;
            float sharp = 2 * MathF.Sin(MathF.PI * (from + (to - from) * t / seconds) / Rate);
            low += sharp * band;
            band += sharp * ((noise >> 8) / 8388608f - 1 - low - band);
            // Twice filtered: what is left of the high hiss hurts the ears.
            soft += sharp * (band - soft);
            return soft * loudness * Shape(t, seconds, attack);
        });
        return this;
    }

    /// <summary>The finished clip, with its loudest sample at the given share of full scale.</summary>
    public SoundClip Finish(float peak)
    {
        float loudest = 1e-6f;
        foreach (float sample in samples) loudest = MathF.Max(loudest, MathF.Abs(sample));
        return new SoundClip(Array.ConvertAll(samples, s => SoundFile.Whole(s / loudest * peak)), 1, Rate);
    }

    /// <summary>A finished loop in a room, for two loudspeakers: walls on both sides answer, later and softer. Music has no hiss, so half the rate is enough.</summary>
    public SoundClip FinishInRoom(float peak)
    {
        const int walls = 24;
        int frames = samples.Length / 2;
        var heard = new float[frames * 2];
        for (int i = 0; i < heard.Length; i++) heard[i] = samples[i / 2 * 2];
        for (int wall = 0; wall < walls; wall++)
        {
            float seconds = 0.023f * MathF.Pow(1.17f, wall), share = 0.35f * MathF.Exp(-seconds / 0.35f) * (wall % 4 < 2 ? 1 : -1);
            int away = (int)(seconds * Rate / 2);
            for (int i = 0; i < frames; i++) heard[i * 2 + wall % 2] += share * samples[(i + frames - away) % frames * 2];
        }
        float loudest = heard.Max(MathF.Abs);
        return new SoundClip(Array.ConvertAll(heard, s => SoundFile.Whole(s / loudest * peak)), 2, Rate / 2);
    }
}
