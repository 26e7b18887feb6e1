using System.Collections;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Plays sounds by name on sources from a pool. What a play doesn't set, a source keeps from the one before.</summary>
public abstract class VorqSfxMgr<C> : VorqMonoSingleton<C, VorqSfxMgr<C>> where C : ICopy
{
    const int Sources = 5;
    const float StaticVolume = 0.1f;

    /// <summary>The template of the sources.</summary>
    public SoundSource prefab;
    public UDictionary<string, SoundClip> dict = new();
    bool isInited;

    protected virtual string poolName => "PolySoundVfx";

    public override void Start()
    {
        if (prefab == null) return;
        VorqGame<C>.RegisterOnAsyncInited(() =>
        {
            VorqGame<C>.WarmPool(poolName, prefab.gameObject, Sources);
            isInited = true;
        });
    }

    SoundSource Take(string soundName)
    {
        if (string.IsNullOrEmpty(soundName) || !isInited) return null;
        if (!dict.TryGetValue(soundName, out SoundClip clip) || clip == null)
        {
            Log.Error("Sound not found: " + soundName);
            return null;
        }
        GameObject taken = VorqGame<C>.PoolObject(poolName, transform);
        if (taken == null) return null;
        SoundSource source = taken.GetComponent<SoundSource>();
        source.clip = clip;
        source.name = "as:" + soundName;
        Prepare(source);
        return source;
    }

    /// <summary>For games that set more on a source before it plays.</summary>
    protected virtual void Prepare(SoundSource source) { }

    /// <summary>Looping sources stay until they are given back.</summary>
    public SoundSource PlaySfx(string soundName, bool isLoop = true)
    {
        SoundSource source = Take(soundName);
        if (source == null) return null;
        source.loop = isLoop;
        source.Play();
        if (!isLoop) StartTask(BackAfter(source, source.clip.length));
        return source;
    }

    /// <param name="soundName">Its name in the table.</param>
    /// <param name="duration">Seconds until the source is free again; the sound itself goes on.</param>
    /// <param name="v">The pitch.</param>
    public SoundSource PlaySfxForAWhile(string soundName, float duration, float v)
    {
        SoundSource source = Take(soundName);
        if (source == null) return null;
        StartTask(BackAfter(source, duration));
        source.loop = false;
        source.Play();
        source.pitch = v;
        return source;
    }

    public SoundSource PlayStaticSfx(string soundName, bool Play)
    {
        SoundSource source = Take(soundName);
        if (source == null) return null;
        (source.volume, source.loop) = (StaticVolume, true);
        if (Play) source.Play();
        else source.Pause();
        return source;
    }

    IEnumerator BackAfter(SoundSource source, float seconds)
    {
        yield return Wait.Seconds(seconds);
        BackSfx(source);
    }

    public void BackSfx(SoundSource audio) { if (audio != null) VorqGame<C>.ReturnObject(audio.gameObject); }
}
