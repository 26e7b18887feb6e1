namespace Engine;

/// <summary>Plays sounds: one clip of its own, and any number of others over it.</summary>
public sealed partial class SoundSource : Component
{
    [Stored("clip")] SoundClip _clip;
    [Stored("volume")] float _volume = 1;

    /// <summary>Also the speed: at 2 it is an octave higher and half as long.</summary>
    public float pitch = 1;
    public bool mute, loop;

    /// <summary>The clip starts whenever the source is enabled.</summary>
    public bool playOnStart = true;

    /// <summary>0 is heard the same everywhere, 1 comes from the object's place.</summary>
    public float spatialBlend;

    /// <summary>The mixer group it runs through. Null leads to the one that the client has for its game, or past all mixers.</summary>
    public SoundGroup group;

    // The source's own clip and the others that sound now.
    Voice own;
    readonly List<Voice> others = new();
    bool paused;

    /// <summary>A new clip stops the old one.</summary>
    public SoundClip clip
    {
        get => _clip;
        set
        {
            if (_clip == value) return;
            Release(ref own);
            _clip = value;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float volume { get => _volume; set => _volume = Maths.Clamp01(value); }

    /// <summary>Whether the clip or any other sound of this source is heard; not while it is paused.</summary>
    public bool isPlaying
    {
        get
        {
            if (paused) return false;
            if (own is { ended: false }) return true;
            foreach (Voice voice in others)
                if (!voice.ended) return true;
            return false;
        }
    }

    /// <summary>Where the clip stands, in seconds.</summary>
    public float time
    {
        get
        {
            lock (SoundMix.gate) return own is null || _clip == null ? 0 : (float)Math.Min(own.at, _clip.frames) / _clip.rate;
        }
        set
        {
            lock (SoundMix.gate)
                if (own is not null && _clip != null) own.at = Math.Clamp((double)value * _clip.rate, 0, _clip.frames);
        }
    }

    /// <summary>Starts the clip from its beginning. Without one nothing is heard.</summary>
    public void Play() => PlayDelayed(0);

    public void PlayDelayed(float seconds)
    {
        MainThread.Check();
        paused = false;
        Release(ref own);
        if (_clip == null || !isActiveAndEnabled) return;
        own = Begin(new Voice(_clip, 1) { delay = (long)(Math.Max(0, seconds) * SoundMix.Rate) });
    }

    /// <summary>Plays a sound once, over all others of this source.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1)
    {
        MainThread.Check();
        if (clip == null || !isActiveAndEnabled) return;
        others.Add(Begin(new Voice(clip, MathF.Max(0, volume))));
    }

    /// <summary>Plays a sound over all others, from a point in seconds; whoever holds the voice may end it.</summary>
    internal Voice Begin(SoundClip clip, float volume, double speed, double from)
    {
        MainThread.Check();
        if (clip == null || !isActiveAndEnabled) return null;
        Voice voice = Begin(new Voice(clip, MathF.Max(0, volume)) { speed = speed, at = from * clip.rate });
        others.Add(voice);
        return voice;
    }

    Voice Begin(Voice voice)
    {
        Tell(voice);
        SoundMix.Add(voice);
        return voice;
    }

    public void Pause() => paused = true;
    public void Resume() => paused = false;

    /// <summary>Ends the clip and all other sounds of this source.</summary>
    public void Stop()
    {
        Release(ref own);
        foreach (Voice voice in others) voice.released = true;
        others.Clear();
        paused = false;
    }

    // Games that are closed keep their sources.
    protected internal override void Release() => _clip = null;

    static void Release(ref Voice voice)
    {
        if (voice is not null) voice.released = true;
        voice = null;
    }

    /// <summary>Plays a sound at a place in the world, past all mixers, with a source that vanishes when it ends.</summary>
    public static void PlayAt(SoundClip clip, Vector3 position, float volume = 1)
    {
        if (clip == null) return;
        var source = new GameObject("sound " + clip.name).AddComponent<SoundSource>();
        source.transform.position = position;
        source.spatialBlend = 1;
        source.volume = volume;
        source.isTemporary = true;
        source.clip = clip;
        source.Play();
    }
}
