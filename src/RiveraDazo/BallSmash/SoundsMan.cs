/*
 * Plays sounds by name from a static table that Awake empties and Start fills from the children;
 * until then a call finds nothing and returns false. An idle source plays itself, while a busy
 * one, or a change of pitch, takes a short-lived copy under the same parent.
 */
namespace BallSmash;

/// <summary>The game's own sounds: its children's, under their names.</summary>
public class SoundsMan : Component
{
    /// <summary>Seconds after which a copy of a source is gone.</summary>
    const float CopyLife = 2;

    [NotStored] public static Dictionary<string, SoundSource> m_clips = new();
    public static bool m_sfxMute;
    static SoundsMan _instance;

    public override void Awake()
    {
        _instance = this;
        // The table is static and outlives the component, so the sources of an earlier one are
        // dropped here.
        m_clips.Clear();
    }

    public override void Start()
    {
        foreach (Transform child in transform)
            if (child.TryGetComponent(out SoundSource source)) m_clips[child.name] = source;
    }

    public static void MuteSFX(bool mute) => m_sfxMute = mute;

    public static bool Play(string name, float delay)
    {
        if (m_sfxMute || !Find(name, out SoundSource source)) return false;
        if (source.isPlaying) source = Extra(source, delay);
        source.PlayDelayed(delay);
        return true;
    }

    /// <param name="name">Of the sound.</param>
    /// <param name="pitch">Times that of its source.</param>
    /// <param name="delay">Seconds.</param>
    public static bool PlayPitch(string name, float pitch, float delay)
    {
        if (m_sfxMute || !Find(name, out SoundSource source)) return false;
        // A copy even when the source is idle, so that the source keeps its own pitch.
        SoundSource extra = Extra(source, delay);
        extra.pitch = source.pitch * pitch;
        extra.PlayDelayed(delay);
        return true;
    }

    public static bool Stop(string name)
    {
        if (!Find(name, out SoundSource source)) return false;
        if (source.isPlaying) source.Stop();
        return true;
    }

    static bool Find(string name, out SoundSource source) => m_clips.TryGetValue(name, out source) && source != null;

    static SoundSource Extra(SoundSource source, float delay)
    {
        SoundSource extra = Copy(source, _instance.transform);
        // The delay is added so that it doesn't eat into the 2 seconds: with 0.5 the copy goes
        // after 2.5.
        Destroy(extra.gameObject, CopyLife + delay);
        return extra;
    }
}
