using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Adds everything that sounds to one stereo stream.</summary>
static class SoundMix
{
    public const int Rate = 48000;

    /// <summary>Frames that are mixed at once: 5 milliseconds.</summary>
    public const int Block = 240;

    /// <summary>Guards voices and mixers: the loudspeaker is fed by a thread of its own.</summary>
    public static readonly object gate = new();

    /// <summary>Nobody listens in real time, so each sound may take the time that its decoding needs.</summary>
    public static bool waitsForClips = true;

    static readonly List<Voice> voices = new();
    static readonly HashSet<SoundMixer> mixers = new();

    public static void Add(Voice voice)
    {
        lock (gate)
        {
            if (!voice.loops) voice.Soften(Room(voice));
            voices.Add(voice);
        }
    }

    /// <summary>The same sound twice at once would only be louder, so it is heard once. Of several in quick succession each is softer.</summary>
    static float Room(Voice voice)
    {
        const float succession = 0.2f, atOnce = 0.01f; // In seconds.
        List<Voice> same = voices.FindAll(v => v.clip == voice.clip && v.delay == voice.delay && v.at < v.clip.rate * succession && v.loudness > 0 && !v.paused && !v.released);
        return same.Exists(v => v.at < v.clip.rate * atOnce && v.step == voice.step && v.loudness >= voice.loudness) ? 0 : 1 / MathF.Sqrt(1 + same.Count);
    }

    public static void Move(Voice voice, SoundGroup to)
    {
        lock (gate) voice.group = to == null ? null : to;
    }

    public static void Add(SoundMixer mixer)
    {
        lock (gate) mixers.Add(mixer);
    }

    public static void Remove(SoundMixer mixer)
    {
        lock (gate) mixers.Remove(mixer);
    }

    /// <summary>The volumes of all groups, for keeping.</summary>
    public static (SoundGroup group, float decibels)[] Volumes() => [.. from mixer in mixers from g in mixer.groups select (g, g.decibels)];

    /// <summary>Fills one block, left and right taking turns, from −1 to 1.</summary>
    /// <param name="leveler">Makes it pleasant to hear; without one sounds are added as they are.</param>
    public static void Fill(Span<float> block, Leveler leveler = null)
    {
        lock (gate)
        {
            block.Clear();
            foreach (SoundMixer mixer in mixers)
                foreach (SoundGroup group in mixer.groups)
                {
                    if (group.sounds) Array.Clear(group.sum);
                    group.sounds = false;
                }
            for (int i = voices.Count - 1; i >= 0; i--)
            {
                Voice voice = voices[i];
                if (voice.group is not null) voice.group.sounds = true;
                voice.Mix(voice.group is null ? block : voice.group.sum);
                if (voice.ended || (voice.released && voice.isSilent)) voices.RemoveAt(i);
            }
            foreach (SoundMixer mixer in mixers) Sum(mixer, block);
        }
        leveler?.Apply(block);
        float volume = SoundListener.volume;
        foreach (ref Vector<float> samples in MemoryMarshal.Cast<float, Vector<float>>(block)) samples = Vector.Clamp(samples * volume, -Vector<float>.One, Vector<float>.One);
    }

    static void Sum(SoundMixer mixer, Span<float> block)
    {
        // Children come after their parents, so backwards each group is complete when it is passed on.
        for (int i = mixer.groups.Count - 1; i >= 0; i--)
        {
            SoundGroup group = mixer.groups[i];
            if (!group.sounds) continue;
            if (group.parent is not null) group.parent.sounds = true;
            // A block is a multiple of what a processor computes at once.
            Span<Vector<float>> into = MemoryMarshal.Cast<float, Vector<float>>(group.parent is null ? block : group.parent.sum);
            ReadOnlySpan<Vector<float>> sum = MemoryMarshal.Cast<float, Vector<float>>(group.sum);
            Vector<float> loudest = default;
            for (int k = 0; k < into.Length; k++)
            {
                Vector<float> samples = sum[k] * group.gain;
                into[k] += samples;
                loudest = Vector.Max(loudest, Vector.Abs(samples));
            }
            for (int k = 0; k < Vector<float>.Count; k++) group.heldLevel = MathF.Max(group.heldLevel, loudest[k]);
        }
    }

    /// <summary>Once a frame: lets meters read the loudest sample since the last one.</summary>
    public static void ReadLevels()
    {
        lock (gate)
            foreach (SoundMixer mixer in mixers)
                foreach (SoundGroup group in mixer.groups) (group.level, group.heldLevel) = (group.heldLevel, 0);
    }

    public static void Reset()
    {
        lock (gate)
        {
            voices.Clear();
            mixers.Clear();
        }
    }
}
