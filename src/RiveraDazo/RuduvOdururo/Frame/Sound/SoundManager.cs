/*
 * Finds clips in soundInfos by their SoundId and plays them on sources that Awake creates, so
 * Awake must run before the rest is used. Play sends an entry by its type either to the
 * IdleSources on effectRoot or to the one music source; PlayFoot has a looping source for steps.
 * Volume and the two switches live in AppData, and music is switched apart from effects and steps.
 */
using System.Collections;
using RiveraDazo.Kits;

namespace RuduvOdururoEnter;

/// <summary>Plays every sound by its number: music, the hero's steps, and effects over each other.</summary>
public class SoundManager : MonoSingleton<SoundManager>
{
    public List<SoundInfo> soundInfos = new();
    public GameObject musicRoot, effectRoot;
    public SoundSource musicAudio, footAudio;
    public int fileID, soundID;
    public string soundName = "";
    [NotStored] public Dictionary<string, int> dic = new();
    IdleSources effects;

    public List<SoundSource> effectAudios => effects.sources;

    public float volume
    {
        get => AppData.Instance.volume;
        // Stored for later and also written to each existing source, so that sounds already
        // playing change at once.
        set
        {
            AppData.Instance.volume = musicAudio.volume = footAudio.volume = value;
            foreach (SoundSource source in effectAudios) source.volume = value;
        }
    }

    public bool isMusicOn
    {
        get => AppData.Instance.isMusicOn;
        set
        {
            AppData.Instance.isMusicOn = value;
            // Starts the clip that Play last left in musicAudio, even one chosen while music was
            // off.
            if (value) musicAudio.Play();
            else musicAudio.Stop();
        }
    }

    public bool isEffectOn { get => AppData.Instance.isEffectOn; set => AppData.Instance.isEffectOn = value; }

    public override void Awake()
    {
        base.Awake();
        (musicRoot, musicAudio) = Below("MusicRoot");
        (effectRoot, footAudio) = Below("EffectRoot");
        effects = new IdleSources(effectRoot);
    }

    (GameObject, SoundSource) Below(string name)
    {
        var made = new GameObject(name);
        made.transform.SetParent(transform, false);
        var source = made.AddComponent<SoundSource>();
        // Music and steps repeat until they are stopped, paused or given another clip.
        source.loop = true;
        return (made, source);
    }

    public void Play(SoundId id, bool isLoop = false, Action callback = null, float _time = 0)
    {
        SoundInfo info = soundInfos.Find(i => i.id == id);
        // An id without an entry is passed over in silence, and its callback never runs.
        if (info is null) return;
        if (info.type == SoundType.SoundEffect)
        {
            if (!isEffectOn) return;
            effects.Play(info.clip, isLoop, _time);
        }
        else
        {
            // Asking again for the current music does not restart it; this also returns before the
            // callback is set up.
            if (musicAudio.clip != null && musicAudio.clip.name == info.clip.name) return;
            // Set before the switch is checked, so that turning music on later plays the right
            // clip.
            musicAudio.clip = info.clip;
            if (!isMusicOn) return;
            musicAudio.Play();
        }
        // Runs once after a single clip length, also for a looped sound; a sound that was switched
        // off never gets here.
        if (callback is not null) StartTask(AudioCallback(info.clip.length, callback));
    }

    public IEnumerator AudioCallback(float time, Action callback)
    {
        Log.Info("AudioCallback:" + time);
        yield return Wait.Seconds(time);
        callback();
    }

    public void PlayFoot(SoundId id)
    {
        // A missing entry is null and fails the pattern just as music does, so only effects can
        // serve as steps.
        if (!isEffectOn || soundInfos.Find(i => i.id == id) is not { type: SoundType.SoundEffect } info) return;
        footAudio.clip = info.clip;
        footAudio.Play();
    }

    public void PauseFoot() => footAudio.Pause();
    public void UnPauseFoot() => footAudio.Resume();

    public void PauseMusicAudio()
    {
        // Each group is paused only if its switch is on; UnPause makes the same checks, so music
        // that is off is not resumed.
        if (isMusicOn) musicAudio.Pause();
        if (!isEffectOn) return;
        footAudio.Pause();
        effectAudios.ForEach(s => s.Pause());
    }

    public void UnPause()
    {
        if (isMusicOn) musicAudio.Resume();
        if (!isEffectOn) return;
        footAudio.Resume();
        effectAudios.ForEach(s => s.Resume());
    }
}
