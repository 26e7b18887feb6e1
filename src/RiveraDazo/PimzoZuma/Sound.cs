/*
 * Plays single sounds through one shared source and stores the on/off choice. Switching off only
 * mutes that source: Awake applies the stored choice, SetEnabled stores and applies a new one.
 */
namespace vuskPimzoZadiEnter;

public class Sound : ScenePart<Sound>
{
    public enum Button { Default }
    public enum Others { Shoot, Hit, Explosion, Match, FireBall, MoveBack, Pause, Win, Fail, ChangeColor }

    const string Key = "sound_enabled";

    /// <summary>For single sounds, and for loops.</summary>
    public SoundSource audioSource, loopAudioSource;

    /// <summary>By the two lists above.</summary>
    public SoundClip[] buttonClips = [], otherClips = [];

    public override void Awake()
    {
        base.Awake();
        audioSource.mute = !IsEnabled();
    }

    /// <summary>
    /// The enum's number is the index, so the clips must keep its order: Hit takes otherClips[1].
    /// </summary>
    public static void Play(Others type, float volume) => Play(instance.otherClips[(int)type], volume);
    public static void PlayButton(Button type, float volume) => Play(instance.buttonClips[(int)type], volume);

    static void Play(SoundClip clip, float volume)
    {
        instance.audioSource.volume = volume;
        instance.audioSource.PlayOnce(clip);
    }

    public static bool IsEnabled() => GamePrefs.GetBool(Key, true);

    public static void SetEnabled(bool on)
    {
        GamePrefs.SetBool(Key, on);
        instance.audioSource.mute = !on;
    }
}
