/*
 * Plays music and sounds through two sources that Awake builds on child objects, so the other
 * methods need Awake to have run. Music has one looping clip that a new one replaces, while sounds
 * are fired as one-shots on the shared second source. Clips for both come from Load_Music.
 */
namespace RiveraDazo.Kits.Launch;

/// <summary>Plays a game's music and sounds by name.</summary>
public class SoundMgr<TCopy> : SingletonMonoBehavior<SoundMgr<TCopy>> where TCopy : ILaunchCopy
{
    /// <summary>Seconds in which a sound doesn't start a second time.</summary>
    public float playCD = 0.1f;

    readonly Dictionary<string, float> started = new();
    SoundSource music, sounds;

    public override void Awake()
    {
        base.Awake();
        (music, sounds) = (Source("musicBg"), Source("soundGo"));
        music.loop = true;
    }

    SoundSource Source(string name)
    {
        var holder = new GameObject(name);
        holder.transform.SetParent(transform, false);
        var source = holder.AddComponent<SoundSource>();
        source.playOnStart = false;
        return source;
    }

    public void PlayMusic(string name)
    {
        SoundClip clip = LocalAssetMgr<TCopy>.Instance.Load_Music(name);
        if (clip == null) return;
        music.clip = clip;
        music.Play();
    }

    /// <summary>Of the music that plays; 0 without any.</summary>
    public float GetMusicLength() => music.clip == null ? 0 : music.clip.length;

    public void PlaySound(string name)
    {
        // With playCD at 0.1, a sound started at 5.00 is refused at 5.05. The refusal leaves the
        // stored time alone, so 5.12 plays.
        if (started.TryGetValue(name, out float at) && Clock.time - at < playCD) return;
        // Stored before loading, so a missing clip is also looked up only once per interval.
        started[name] = Clock.time;
        SoundClip clip = LocalAssetMgr<TCopy>.Instance.Load_Music(name);
        if (clip != null) sounds.PlayOnce(clip);
    }

    public void SetMusicVol(float vol, bool mute) => music.volume = mute ? 0 : vol;

    /// <summary>(The name is fixed.)</summary>
    public void SetSoundVo(float vol, bool mute) => sounds.volume = mute ? 0 : vol;
}
