/*
 * Awake builds two child objects, one with a looping source for music, the other as the root of
 * the effect sources; Start then asks for SoundMain. Play finds the entry for an id and sends it,
 * by its type, to the music source or to an idle effect source. Volume and switches are stored in
 * AppData, and the properties here pass them on.
 */
using System.Collections;

namespace BrickRunnerEnter;

/// <summary>Plays music and sounds by number; each sound on a source that is idle.</summary>
public class SoundManager : MonoSingleton<SoundManager>
{
    /// <summary>Of music, so that the clacking boards stay in front.</summary>
    const float MusicVolume = 0.3f;

    public List<SoundInfo> soundInfos = new();
    public GameObject musicRoot, effectRoot;
    public SoundSource musicAudio;
    RiveraDazo.Kits.IdleSources effects;

    /// <summary>
    /// The sources exist only from Awake on, so neither this nor the volume setter can be used
    /// earlier.
    /// </summary>
    public List<SoundSource> effectAudios => effects.sources;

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

    public override void Start() => Play(SoundId.SoundMain, true);

    GameObject Below(string name)
    {
        var made = new GameObject(name);
        made.transform.SetParent(transform, false);
        return made;
    }

    public void Play(SoundId id, bool isLoop = false, Action callback = null)
    {
        SoundInfo info = soundInfos.Find(i => i.id == id);
        // An id without an entry stays silent, and its callback is never called.
        if (info is null) return;
        if (info.type == SoundType.SoundEffect)
        {
            // A muted effect drops its callback too, so no game step may depend on one.
            if (!isEffectOn) return;
            effects.Play(info.clip, isLoop);
        }
        else
        {
            // The same track plays on instead of starting over; this request's callback is
            // dropped.
            if (musicAudio.clip != null && musicAudio.clip.name == info.clip.name) return;
            // Set before the switch is asked, so that turning music on later plays the track last
            // asked for.
            musicAudio.clip = info.clip;
            if (!isMusicOn) return;
            musicAudio.volume = MusicVolume;
            musicAudio.Play();
        }
        // Waits one clip length, so a looped sound calls back once, after its first round.
        if (callback is not null) StartTask(AudioCallback(info.clip.length, callback));
    }

    public IEnumerator AudioCallback(float time, Action callback)
    {
        Log.Info("AudioCallback:" + time);
        yield return Wait.Seconds(time);
        callback();
    }
}
