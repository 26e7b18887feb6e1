using System.Threading;
using System.Threading.Tasks;

namespace Engine;

/// <summary>A sound: 16-bit samples at their own rate, for one or two loudspeakers. Long ones are still being decoded when they begin.</summary>
public sealed class SoundClip : EngineObject
{
    /// <summary>All samples; those from <see cref="ready"/> on are not decoded yet.</summary>
    internal readonly short[] raw;
    volatile int _ready;
    Task decoding;

    /// <param name="samples">For two channels left and right take turns.</param>
    /// <param name="rate">Samples a second.</param>
    public SoundClip(short[] samples, int channels, int rate)
    {
        if (channels is not (1 or 2)) throw new ArgumentOutOfRangeException(nameof(channels), channels + " channels cannot be played; give 1 or 2");
        if (rate is < 1000 or > 384000) throw new ArgumentOutOfRangeException(nameof(rate), rate + " samples a second is no usable rate");
        raw = samples;
        _ready = samples.Length;
        this.channels = channels;
        this.rate = rate;
    }

    public int channels { get; }
    public int rate { get; }

    /// <summary>Moments, each with a sample for every channel.</summary>
    public int frames => raw.Length / channels;

    /// <summary>In seconds.</summary>
    public float length => (float)frames / rate;

    /// <summary>All samples, after waiting for them.</summary>
    internal short[] samples
    {
        get
        {
            decoding?.Wait();
            return raw;
        }
    }

    /// <summary>How many samples are decoded.</summary>
    internal int ready => _ready;

    /// <summary>Waits until this frame is decoded.</summary>
    internal void WaitFor(int frame)
    {
        while (_ready < Math.Min((frame + 1) * channels, raw.Length)) Thread.Yield();
    }

    /// <summary>Fills the samples from the first on: the beginning now, the rest beside the game.</summary>
    /// <param name="next">Writes the next piece at a place and tells how long it is; 0 at the end.</param>
    /// <param name="now">Samples that must be there before this returns.</param>
    /// <param name="done">Called at the end, on any thread.</param>
    internal void Decode(Func<int, int> next, int now, Action done)
    {
        _ready = 0;
        if (Go(next, now)) decoding = Background.Run(() => Rest(next, done));
        else done();
    }

    bool Go(Func<int, int> next, int until)
    {
        while (_ready < until && _ready < raw.Length && !destroyed)
        {
            int count = next(_ready);
            // A file that is shorter than it says ends in silence.
            _ready = count > 0 ? _ready + count : raw.Length;
        }
        return _ready < raw.Length && !destroyed;
    }

    void Rest(Func<int, int> next, Action done)
    {
        try
        {
            Go(next, int.MaxValue);
            done();
        }
        catch (Exception e) { Log.Warning("The sound '" + name + "' is damaged and falls silent: " + e.Message); }
        finally { _ready = raw.Length; }
    }
}
