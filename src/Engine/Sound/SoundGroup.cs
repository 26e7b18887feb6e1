namespace Engine;

/// <summary>A channel of a mixer: sounds that are made louder or softer together.</summary>
public sealed class SoundGroup : EngineObject
{
    // What it mixes now, and the loudest sample of late; the mixing thread works on them.
    internal readonly float[] sum = new float[SoundMix.Block * 2];
    internal float gain = 1, heldLevel;

    /// <summary>Something was mixed into the sum: most groups are silent most of the time.</summary>
    internal bool sounds;
    float _decibels;

    internal SoundGroup(SoundMixer mixer, SoundGroup parent, string name)
    {
        this.mixer = mixer;
        this.parent = parent;
        this.name = name;
        path = parent is null ? name : parent.path + "/" + name;
    }

    public SoundMixer mixer { get; }
    public SoundGroup parent { get; }

    /// <summary>With the groups above: "Master/SFX/CV".</summary>
    public string path { get; }

    /// <summary>The loudest sample that left the group since the last frame, 1 being full scale.</summary>
    public float level { get; internal set; }

    /// <summary>Kept as set, but +20 at most is heard, and −80 is silence.</summary>
    internal float decibels
    {
        get => _decibels;
        set
        {
            _decibels = value;
            gain = value <= -80 ? 0 : MathF.Pow(10, MathF.Min(value, 20) / 20);
        }
    }
}
