using System;

namespace Engine;

/// <summary>A sound: 16-bit samples at their own rate, for one or two loudspeakers.</summary>
public sealed class SoundClip : EngineObject
{
    internal readonly short[] samples;

    /// <param name="samples">For two channels left and right take turns.</param>
    /// <param name="rate">Samples a second.</param>
    public SoundClip(short[] samples, int channels, int rate)
    {
        if (channels is not (1 or 2)) throw new ArgumentOutOfRangeException(nameof(channels), channels + " channels cannot be played; give 1 or 2");
        if (rate is < 1000 or > 384000) throw new ArgumentOutOfRangeException(nameof(rate), rate + " samples a second is no usable rate");
        this.samples = samples;
        this.channels = channels;
        this.rate = rate;
    }

    public int channels { get; }
    public int rate { get; }

    /// <summary>Moments, each with a sample for every channel.</summary>
    public int frames => samples.Length / channels;

    /// <summary>In seconds.</summary>
    public float length => (float)frames / rate;
}
