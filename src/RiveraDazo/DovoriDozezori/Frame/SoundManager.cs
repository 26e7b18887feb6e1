/*
 * Awake builds two children: MusicRoot with one looping source, and EffectRoot, from which
 * IdleSources supplies sources for effects. Play finds a row by id and hands its clip to those
 * effect sources. Volume and the switches live in AppData, so they are kept whenever that record
 * is saved.
 */
using System.Collections;

namespace DovoriDozezoriEnter;

/// <summary>Plays sounds by number, each on a source that is idle.</summary>
public class SoundManager : MonoSingleton<SoundManager>
{
    public List<SoundInfo> soundInfos = new();
    GameObject musicRoot, effectRoot;
    SoundSource musicAudio;
    RiveraDazo.Kits.IdleSources effects;

    List<SoundSource> effectAudios => effects.sources;

    /// <summary>
    /// The setter needs Awake to have run, as it changes the record, the music source and the
    /// effect sources listed at that moment.
    /// </summary>
    public float volume
    {
        get => AppData.instance.volume;
        set
        {
            AppData.instance.volume = musicAudio.volume = value;
            foreach (SoundSource source in effectAudios) source.volume = value;
        }
    }

    public bool isMusicOn
    {
        get => AppData.instance.isMusicOn;
        set
        {
            AppData.instance.isMusicOn = value;
            if (value) musicAudio.Play();
            else musicAudio.Stop();
        }
    }

    /// <summary>
    /// Play checks this only when called, so switching it off does not stop a sound that already
    /// runs.
    /// </summary>
    public bool isEffectOn { get => AppData.instance.isEffectOn; set => AppData.instance.isEffectOn = value; }
    public bool isVibrationOn { get => AppData.instance.isVibration; set => AppData.instance.isVibration = value; }

    public override void Awake()
    {
        base.Awake();
        musicRoot = Below("MusicRoot");
        musicAudio = musicRoot.AddComponent<SoundSource>();
        musicAudio.loop = true;
        effectRoot = Below("EffectRoot");
        effects = new RiveraDazo.Kits.IdleSources(effectRoot);
    }

    GameObject Below(string name)
    {
        var made = new GameObject(name);
        made.transform.SetParent(transform, false);
        return made;
    }

    /// <summary>Kept: only rows of the kind "effect" are heard, so music stands in the table as such too.</summary>
    public void Play(SoundId id, bool isLoop = false, Action callback = null)
    {
        SoundInfo info = soundInfos.Find(i => i.id == id);
        // An unknown id yields null, which fails the pattern too. In all these cases the method
        // returns quietly and the callback is never called.
        if (info is not { type: SoundType.SoundEffect } || !isEffectOn) return;
        effects.Play(info.clip, isLoop);
        // The wait is one clip length, looped or not: a clip of 1.5 seconds calls back once, 1.5
        // seconds after Play.
        if (callback is not null) StartTask(AudioCallback(info.clip.length, callback));
    }

    IEnumerator AudioCallback(float length, Action callback)
    {
        Log.Info("AudioCallback:" + length);
        yield return Wait.Seconds(length);
        callback();
    }

    public void PauseMusic() => musicAudio.Pause();

    public void UnPauseMusic()
    {
        if (musicAudio.isPlaying) musicAudio.Resume();
        else musicAudio.Play();
    }
}
