/*
 * Plays music on one source and effects on another, and keeps two switches and two volumes in
 * SettingData. Awake has to run first, because it sets Instance, makes both sources and restores
 * or creates the settings. Paths are resolved below AudioConfig.Folder, either at once through
 * FromBundle or later through the resourceLoader callback; both ways end in the overloads that
 * take a clip. Effects pass MayPlay, while music is started regardless of its switch.
 */
using Ostrel.Script;

namespace GoodMiner;

using Utility = Quenmoor.Utility;

/// <summary>One music and any number of effects, as loud as the player wants them.</summary>
public class AudioManager : Component, IAudioManager
{
    /// <summary>
    /// These strings are the keys of the saved settings. Changing one, even its capitals, loses
    /// what players have stored under it.
    /// </summary>
    const string openBGMKey = "switchBGMKey", openEffectAudioKey = "SwitchEffectAudioKey", bgmVolumeKey = "bgmVolumeKey", effectVolumeKey = "effectVolumeKey";
    const float FirstVolume = 0.8f;

    public static AudioManager Instance { get; private set; }

    SoundSource audioBackground, audioEffect;
    float bgmVolume = 1, effectVolume = 1;
    bool openBGM, openEffectAudio;

    public override void Awake()
    {
        Instance = this;
        Persist(gameObject);
        // The sources must exist before the settings are read, because the VolumeBGM setter writes
        // to audioBackground.
        audioBackground = AddSource("Master/BGM");
        audioEffect = AddSource("Master/SFX");
        audioEffect.playOnStart = false;
        // This one key stands for all four settings.
        if (SettingData.ContainsKey(openBGMKey))
        {
            // The fields are set directly, which avoids saving the values just read; the source
            // therefore has to be switched by hand below.
            openBGM = SettingData.Get<bool>(openBGMKey);
            openEffectAudio = SettingData.Get<bool>(openEffectAudioKey);
            VolumeBGM = SettingData.Get<float>(bgmVolumeKey);
            VolumeEffect = SettingData.Get<float>(effectVolumeKey);
            audioBackground.enabled = openBGM;
        }
        else
        {
            VolumeBGM = VolumeEffect = FirstVolume;
            // Chained assignments run from right to left, so openBGMKey, the key tested above, is
            // written last, after the other three.
            OpenBGMAudio = OpenEffectAudio = true;
        }
    }

    /// <summary>What the player sets in the client counts too. A scene that runs without the client has no mixer.</summary>
    SoundSource AddSource(string group)
    {
        var source = gameObject.AddComponent<SoundSource>();
        if (SoundEngine.Instance != null) source.group = SoundEngine.Instance.mixer.FindGroups(group).FirstOrDefault();
        return source;
    }

    /// <summary>
    /// Held between 0 and 1, so 1.4 becomes 1, and heard at once in the running music.
    /// </summary>
    public float VolumeBGM
    {
        get => bgmVolume;
        set
        {
            bgmVolume = audioBackground.volume = Maths.Clamp01(value);
            SettingData.SetAndSave(bgmVolumeKey, bgmVolume);
        }
    }

    /// <summary>
    /// Only stored here: the play methods copy it to the source before each sound, so a change
    /// counts from the next effect on.
    /// </summary>
    public float VolumeEffect
    {
        get => effectVolume;
        set
        {
            effectVolume = Maths.Clamp01(value);
            SettingData.SetAndSave(effectVolumeKey, effectVolume);
        }
    }

    /// <summary>
    /// Bars new effects only; one that is already sounding is not stopped.
    /// </summary>
    public bool OpenEffectAudio
    {
        get => openEffectAudio;
        set
        {
            SettingData.SetAndSave(openEffectAudioKey, value);
            openEffectAudio = value;
        }
    }

    public bool OpenBGMAudio
    {
        get => openBGM;
        set
        {
            SettingData.SetAndSave(openBGMKey, value);
            audioBackground.enabled = openBGM = value;
        }
    }

    public void PlayBlockEffect(string effectPath)
    {
        if (!openEffectAudio || string.IsNullOrEmpty(effectPath)) return;
        SoundClip clip = FromBundle(effectPath);
        if (clip != null) PlayBlockEffect(clip);
    }

    /// <summary>
    /// Puts the clip into the shared source and restarts it, which is why only one such effect
    /// sounds at a time.
    /// </summary>
    public void PlayBlockEffect(SoundClip clip)
    {
        if (!MayPlay(clip)) return;
        audioEffect.volume = effectVolume;
        audioEffect.clip = clip;
        audioEffect.Play();
    }

    public void PlayEffect(string effectPath)
    {
        // The clip may arrive later, so the clip overload asks MayPlay again: effects switched off
        // in the meantime stay silent. An asset of another type becomes null through the cast and
        // is logged there.
        if (openEffectAudio && !string.IsNullOrEmpty(effectPath))
            GoldMinerEnter.Instance.resourceLoader(AudioConfig.Folder + effectPath, asset => PlayEffect(asset as SoundClip));
    }

    public void PlayEffect(SoundClip clip)
    {
        if (!MayPlay(clip)) return;
        audioEffect.volume = effectVolume;
        audioEffect.PlayOnce(clip);
    }

    /// <summary>
    /// A missing clip is reported only while effects are on; with effects off the answer is false
    /// without a log entry.
    /// </summary>
    bool MayPlay(SoundClip clip)
    {
        if (openEffectAudio && clip == null) Engine.Log.Error("音效_clip为 null，请检测");
        return openEffectAudio && clip != null;
    }

    static SoundClip FromBundle(string name)
    {
        string path = AudioConfig.Folder + name;
        SoundClip clip = GI.AssetMgr.GetAudioClip(ABConfig.Audio, path);
        if (clip == null) Engine.Log.Error(Utility.String.Format("音效[{0}]未找到，请检测", path));
        return clip;
    }

    /// <summary>Also with music switched off: then it is silent until it is switched on.</summary>
    public void PlayBGM(SoundClip clip, bool loop)
    {
        audioBackground.clip = clip;
        audioBackground.loop = loop;
        audioBackground.volume = bgmVolume;
        audioBackground.Play();
    }

    public void PlayBGM(string bgmPath, bool loop)
    {
        if (string.IsNullOrEmpty(bgmPath)) return;
        string path = AudioConfig.Folder + bgmPath;
        Engine.Log.Info("++++++path:" + path);
        // The music changes when the loader calls back. If two requests overlap, the one whose
        // callback runs last remains.
        GoldMinerEnter.Instance.resourceLoader(path, asset => PlayBGM(asset as SoundClip, loop));
    }

    /// <summary>
    /// The clip is fetched before anything fades, so a missing one leaves the old music untouched.
    /// With a volume of 0.8 and times of 2 and 1, the old music sinks for 1 second, then the new
    /// one rises to 0.8 in 2 seconds.
    /// </summary>
    public void PlayBGMWithTween(string bgmPath, bool loop, float durationStartTime, float durationEndTime)
    {
        SoundClip clip = string.IsNullOrEmpty(bgmPath) ? null : FromBundle(bgmPath);
        if (clip == null) return;
        audioBackground.TweenVolume(0, durationEndTime).Ease(Ease.QuadInOut).OnEnd(() =>
        {
            PlayBGM(clip, loop);
            // PlayBGM has just set the full volume; without this zero the new music would start
            // loud and have nothing to rise to.
            audioBackground.volume = 0;
            audioBackground.TweenVolume(bgmVolume, durationStartTime).Ease(Ease.QuadInOut);
        });
    }

    public void PauseBGM() => audioBackground.Pause();
    public void StopBGM() => audioBackground.Stop();

    public void RestartBGM()
    {
        if (openBGM) audioBackground.Play();
    }
}
