/*
 * Owns one player for music and one for effects, and tells followers when a setting changes. Awake
 * makes the players, and Start then raises both events once. The static properties work on
 * AudioSettingData; their setters change it and raise the matching event, whose first handler
 * saves. Setting them needs the instance, because the events belong to it.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>Sounds and music of both rope games, as loud as the player wants them.</summary>
public class AudioManager : SorvuSingleton<AudioManager>
{
    /// <summary>Of all effects, whatever the player has set.</summary>
    public static float effectVolume = 1;

    MusicSubscriber _musicSubscriber;
    SfxSubscriber _sfxSubscriber;

    /// <summary>
    /// Save stands first in both events, so a change is stored before later subscribers hear of it,
    /// and raising them needs no null check.
    /// </summary>
    public event Action UpdateMusicVolumn = AudioSettingData.Save, UpdateSfxVolumn = AudioSettingData.Save;

    public static MusicSubscriber musicSubscriber => instance._musicSubscriber;
    public static SfxSubscriber sfxSubscriber => instance._sfxSubscriber;

    static AudioSettingData settings => AudioSettingData.instance;

    public static bool muteMusic
    {
        get => settings.musicSettings.mute;
        set
        {
            settings.musicSettings.mute = value;
            instance.UpdateMusicVolumn();
        }
    }

    public static float musicVol
    {
        get => settings.musicSettings.volumn;
        set
        {
            settings.musicSettings.volumn = value;
            instance.UpdateMusicVolumn();
        }
    }

    public static bool muteSFX
    {
        get => settings.sfxSettings.mute;
        set
        {
            settings.sfxSettings.mute = value;
            instance.UpdateSfxVolumn();
        }
    }

    public static float sfxVol
    {
        get => settings.sfxSettings.volumn;
        set
        {
            settings.sfxSettings.volumn = value;
            instance.UpdateSfxVolumn();
        }
    }

    public void MuteAll(bool value)
    {
        // Both are set before either event is raised, so a handler that looks at the two finds
        // them in agreement.
        settings.musicSettings.mute = settings.sfxSettings.mute = value;
        UpdateMusicVolumn();
        UpdateSfxVolumn();
        AudioSettingData.Save();
    }

    public override void Awake()
    {
        base.Awake();
        _musicSubscriber = Make<MusicSubscriber>();
        _sfxSubscriber = Make<SfxSubscriber>();
    }

    T Make<T>() where T : AudioSubscriber
    {
        // The SoundSource is put on the object before the subscriber, so it is already there when
        // the subscriber is added.
        var player = new GameObject("player", typeof(SoundSource)).AddComponent<T>();
        player.Init(transform);
        return player;
    }

    public override void Start()
    {
        // Nothing has changed yet, but subscribers get to take over the stored volume and mute
        // this way.
        UpdateMusicVolumn();
        UpdateSfxVolumn();
    }
}
