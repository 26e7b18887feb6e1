/*
 * Plays a level's music and effects through two sources that Awake adds to its own object, the
 * music one looping. The static members reach these through Instance, so Awake must come first.
 * Switching sound or music off works by volume, whereas PauseMusic uses mute.
 */
namespace vuskPimzoDTZEnter;

/// <summary>The game's music, and one source for all its sounds.</summary>
public class SoundManager : LevelPart<SoundManager>
{
    public SoundClip beginSoundInMainMenu;

    public SoundClip musicsGame;
    public float musicsGameVolume = 0.5f;
    public SoundClip soundClick, coinCollect, soundFail;

    /// <summary>One of them, when the wall has fallen.</summary>
    public SoundClip[] soundScreams = [];
    public SoundClip soundPause, soundShowStagePanel, soundAddArcher, soundUpgradeArcher, soundPurchased, soundUpgrade, soundNotEnoughCoin;
    public SoundClip soundVictoryPanel, soundStar1, soundStar2, soundStar3;
    public SoundClip BTsoundOpen, BTsoundHide, BTsoundUseBoost, soundTimeUp, soundTimeDown;

    SoundSource musicAudio, soundFx;

    public static float MusicVolume { get => Instance.musicAudio.volume; set => Instance.musicAudio.volume = value; }
    public static float SoundVolume { get => Instance.soundFx.volume; set => Instance.soundFx.volume = value; }

    public override void Awake()
    {
        base.Awake();
        musicAudio = gameObject.AddComponent<SoundSource>();
        (musicAudio.loop, musicAudio.volume) = (true, 0.5f);
        soundFx = gameObject.AddComponent<SoundSource>();
    }

    public override void Start() => PlayMusic(musicsGame, musicsGameVolume);

    public static void PlaySfx(SoundClip clip)
    {
        // Without an instance the sound is simply dropped. The setting is not asked here, because
        // switched-off sound has its source at volume 0.
        if (Instance != null) Instance.soundFx.PlayOnce(clip);
    }

    public static void PlaySfx(SoundClip clip, float volume)
    {
        if (GlobalValue.isSound) Instance.soundFx.PlayOnce(clip, volume);
    }

    public static void PlaySfx(SoundClip[] clips)
    {
        if (clips.Length > 0) PlaySfx(Any(clips));
    }

    public static void PlaySfx(SoundClip[] clips, float volume)
    {
        if (clips.Length > 0) PlaySfx(Any(clips), volume);
    }

    /// <summary>
    /// Needs at least one clip; both callers check for that.
    /// </summary>
    static SoundClip Any(SoundClip[] clips) => clips[Chance.Range(0, clips.Length)];

    public static void Click() => PlaySfx(Instance.soundClick);
    public void ClickBut() => Click();

    public static void PlayMusic(SoundClip clip)
    {
        if (Instance == null || clip == null) return;
        Instance.musicAudio.clip = clip;
        Instance.musicAudio.Play();
    }

    public static void PlayMusic(SoundClip clip, float volume)
    {
        // Music that is switched off still plays, only at volume 0, so MenuManager.TurnMusic can
        // bring it in later by volume alone.
        MusicVolume = GlobalValue.isMusic ? volume : 0;
        PlayMusic(clip);
    }

    /// <summary>
    /// Leaves the volume alone, so a switch made during a pause still counts once the mute ends.
    /// </summary>
    public void PauseMusic(bool paused) => musicAudio.mute = paused;
}
