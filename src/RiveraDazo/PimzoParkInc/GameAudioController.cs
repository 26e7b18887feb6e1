/*
 * Plays the music and the short sounds through static methods that reach one shared instance.
 * Awake registers it; Start creates a source for music and six voices, and until then isOn keeps
 * the short sounds silent. Play hands each clip to the next voice in turn. Sounds that come in
 * showers pass PlaySeldom first, which drops those too close to the last of their kind.
 */
using vusk.MiniGameBase;

namespace PimzoParkInc;

/// <summary>All sounds of the game. While the volume is 0 nothing plays, and nothing counts as played.</summary>
public class GameAudioController : Component
{
    const float Apart = 0.07f, HornDelay = 0.1f;
    const int Voices = 6;
    const string VolumeKey = "PimzoParkInc.volume";

    static GameAudioController instance;
    static float lastVibrationTime, lastCoinCollectedSound, lastBounceSpawnSound, lastBounceHideSound;

    public SoundClip[] music = [];
    public SoundClip hit, horn, driveAway, finish, obstacleHit, click, bounceSpawn, bounceHide, coin;

    readonly List<SoundSource> voices = new();
    SoundSource musicSource;
    int next;

    /// <summary>
    /// Kept in the preferences, so it can be read and set without an instance; a living one takes
    /// the new value over at once.
    /// </summary>
    public static float Volume
    {
        get => Preferences.GetFloat(VolumeKey, 1);
        set
        {
            Preferences.SetFloat(VolumeKey, value);
            if (instance != null) instance.ApplyVolume();
        }
    }

    public override void Awake()
    {
        instance = this;
        ForgetTimes();
    }

    public override void Start()
    {
        // The client's mixer: its own volumes count too.
        musicSource = AddSource(MusicController.Instance.GetBGMAudioMixer());
        for (int i = 0; i < Voices; i++) voices.Add(AddSource(MusicController.Instance.GetFXAudioMixer()));
        ApplyVolume();
        if (music.Length == 0) return;
        musicSource.clip = music[Chance.Range(0, music.Length)];
        // It also begins again after the game was hidden.
        musicSource.loop = musicSource.playOnStart = true;
        musicSource.Play();
    }

    SoundSource AddSource(SoundGroup group)
    {
        var source = gameObject.AddComponent<SoundSource>();
        source.playOnStart = false;
        source.group = group;
        return source;
    }

    void ApplyVolume()
    {
        musicSource.volume = Volume * 0.5f;
        foreach (SoundSource voice in voices) voice.volume = Volume;
    }

    static bool isOn => instance != null && instance.voices.Count > 0 && Volume != 0;

    static void Play(SoundClip clip, float pitch = 1)
    {
        if (!isOn || clip == null) return;
        // Pitch belongs to the voice, so sounds that overlap need voices of their own. The seventh
        // sound takes the first voice again.
        SoundSource voice = instance.voices[instance.next++ % Voices];
        voice.pitch = pitch;
        voice.PlayOnce(clip);
    }

    /// <summary>Such sounds come in showers: one each 0.07 seconds is enough.</summary>
    static void PlaySeldom(SoundClip clip, float pitch, ref float last)
    {
        // isOn is asked first, so that a sound that stays silent does not move the time on.
        if (!isOn || !IsDue(ref last)) return;
        Play(clip, pitch);
    }

    /// <summary>
    /// A refused call leaves last as it was, so a steady shower still sounds: after one at 1.00, a
    /// call at 1.05 is dropped and one at 1.08 plays.
    /// </summary>
    static bool IsDue(ref float last)
    {
        if (Clock.time - last < Apart) return false;
        last = Clock.time;
        return true;
    }

    public static void PlayBounceSpawn(float pitch) => PlaySeldom(instance.bounceSpawn, pitch, ref lastBounceSpawnSound);
    public static void PlayBounceHide(float pitch) => PlaySeldom(instance.bounceHide, pitch, ref lastBounceHideSound);
    public static void PlayCoinCollected(float pitch) => PlaySeldom(instance.coin, pitch, ref lastCoinCollectedSound);

    public static void PlayShortHorn()
    {
        Play(instance.hit);
        // The horn follows 0.1 seconds after the hit, and the instance may be gone by then, hence
        // the second check.
        Tweens.Later(HornDelay, () => { if (instance != null) Play(instance.horn); }).TiedTo(instance);
    }

    public static void PlayDriveAway() => Play(instance.driveAway);
    public static void PlayFinish() => Play(instance.finish);
    public static void PlayObstacleHit() => Play(instance.obstacleHit);
    public static void PlayClick() => Play(instance.click);

    /// <summary>Kept: it only counts the time and shakes nothing.</summary>
    public static void Vibrate() => IsDue(ref lastVibrationTime);

    public static void ReleaseStreams()
    {
        if (instance == null) return;
        foreach (SoundSource source in instance.GetComponents<SoundSource>()) source.Stop();
    }

    public static void Reset()
    {
        instance = null;
        ForgetTimes();
    }

    /// <summary>
    /// Negative infinity makes the first sound of each kind due at whatever time the clock shows.
    /// </summary>
    static void ForgetTimes() => lastVibrationTime = lastCoinCollectedSound = lastBounceSpawnSound = lastBounceHideSound = float.NegativeInfinity;
}
