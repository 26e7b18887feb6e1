namespace Engine;

/// <summary>A clip that sounds. The main thread says how, the mixing thread plays it.</summary>
sealed class Voice(SoundClip clip, float volume)
{
    public readonly SoundClip clip = clip;

    /// <summary>Of this play alone; the source's own volume comes on top.</summary>
    public float volume { get; private set; } = volume;

    public SoundGroup group;
    public bool loops, paused;

    /// <summary>Its source let go of it: it fades within one block and is gone.</summary>
    public bool released;

    /// <summary>It reached its end.</summary>
    public volatile bool ended;

    /// <summary>Of this play alone; the source's pitch comes on top.</summary>
    public double speed = 1;

    /// <summary>Frames of the clip for each one that is heard.</summary>
    public double step = 1;
    public float left, right;

    /// <summary>Where it stands, in frames of the clip.</summary>
    public double at;

    /// <summary>Frames of silence before it begins.</summary>
    public long delay;

    float heardLeft, heardRight;
    bool begun;

    public float loudness => left + right;
    public bool isSilent => heardLeft == 0 && heardRight == 0;

    public void Soften(float share) => (volume, left, right) = (volume * share, left * share, right * share);

    /// <summary>Adds a block to what the group plays. Loudness moves evenly over the block, so that nothing clicks.</summary>
    public void Mix(Span<float> into)
    {
        bool fades = paused || released;
        if (fades && (!begun || isSilent)) return;
        int first = 0, count = into.Length / 2;
        if (delay > 0)
        {
            first = (int)Math.Min(delay, count);
            delay -= first;
            if (first == count) return;
        }
        float toLeft = fades ? 0 : left, toRight = fades ? 0 : right;
        if (!begun) (heardLeft, heardRight, begun) = (toLeft, toRight, true);
        float changeLeft = (toLeft - heardLeft) / (count - first), changeRight = (toRight - heardRight) / (count - first);
        // Read once: this runs for each sample of each sound.
        short[] raw = clip.raw;
        int frames = clip.frames, channels = clip.channels, second = channels - 1;
        bool isWhole = clip.ready >= raw.Length;
        (double place, float nowLeft, float nowRight) = (at, heardLeft, heardRight);
        for (int i = first; i < count; i++)
        {
            if (place >= frames)
            {
                if (!loops || frames == 0) { ended = true; break; }
                place %= frames;
            }
            int here = (int)place, next = here + 1 < frames ? here + 1 : loops ? 0 : here;
            if (!isWhole && clip.ready < (next + 1) * channels)
            {
                // Loudspeakers go on with silence; where time moves by the step, it stands still meanwhile.
                if (!SoundMix.waitsForClips) break;
                clip.WaitFor(next);
            }
            float share = (float)(place - here);
            nowLeft += changeLeft;
            nowRight += changeRight;
            here *= channels;
            next *= channels;
            float sample = Between(raw[here], raw[next], share);
            into[i * 2] += sample * nowLeft;
            into[i * 2 + 1] += (second == 0 ? sample : Between(raw[here + 1], raw[next + 1], share)) * nowRight;
            place += step;
        }
        (at, heardLeft, heardRight) = (place, toLeft, toRight);
    }

    static float Between(float a, float b, float share) => (a + (b - a) * share) / 32768;
}
