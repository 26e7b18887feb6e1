using System.Collections;
using Ostrel.Script;

namespace ZAZIzeves.Scripts;

/// <summary>Plays the game's sounds.</summary>
public class SoundBase : Component
{
    public const string VolumeKey = "soundVolume";
    const string MusicKey = "musicVolume";

    public static SoundBase Instance;

    public SoundClip click, itemExplosion, bombExplosion, bonusAppear, ballExplosion, rocketSound, noMatch;
    public SoundClip[] pinWheelSound = [];
    public SoundClip cash;
    public SoundSource _audioSource;

    /// <summary>Of the effects, and of the music.</summary>
    public SoundMixer audioMixer, audioMixerMusic;

    /// <summary>Plays beside the effects.</summary>
    public SoundSource music;

    /// <summary>They have just begun, and may not begin again yet.</summary>
    public List<SoundClip> clipsPlaying = new();

    public override void Awake()
    {
        _audioSource = GetComponent<SoundSource>();
        if (Instance == null) Instance = this;
        else if (Instance != this) Destroy(gameObject);
        if (audioMixer == null && SoundEngine.Instance != null) JoinClient();
    }

    /// <summary>The client's volumes hold for this game too.</summary>
    void JoinClient()
    {
        audioMixer = audioMixerMusic = SoundEngine.Instance.mixer;
        _audioSource.group = audioMixer.FindGroups("Master/SFX")[0];
        music.group = audioMixerMusic.FindGroups("Master/BGM")[0];
    }

    public override void Start()
    {
        if (audioMixer != null) audioMixer.SetFloat(VolumeKey, Preferences.GetInt(VolumeKey));
    }

    /// <summary>Nobody is left to allow them again.</summary>
    public override void OnDisable() => clipsPlaying.Clear();

    public void PlayOneShot(SoundClip clip)
    {
        if (clip != null) _audioSource.PlayOnce(clip);
    }

    public void PlaySoundsRandom(SoundClip[] clips)
    {
        if (clips.Length > 0) PlayOneShot(clips[Chance.Range(0, clips.Length)]);
    }

    /// <summary>Ten blocks that burst at once are heard once.</summary>
    public void PlayLimitSound(SoundClip clip)
    {
        if (clipsPlaying.Contains(clip)) return;
        clipsPlaying.Add(clip);
        PlayOneShot(clip);
        StartTask(AllowAgain());
    }

    IEnumerator AllowAgain()
    {
        yield return Wait.Seconds(0.1f);
        clipsPlaying.RemoveAt(0);
    }

    public void MuteMusic(bool mute)
    {
        if (audioMixerMusic != null) audioMixerMusic.SetFloat(MusicKey, mute ? -80 : 0);
    }
}
