namespace DriftPark;

/// <summary>Music, the squealing tyres, and everything else that sounds.</summary>
public class DriftParkMusicManager : Component
{
    public static DriftParkMusicManager Ins;

    public SoundSource BgmAudioSource, CarAudioSource, OtherAudioSource;

    /// <summary>The drift goes round and round; a crash, a parked car, something light that is knocked over, and both ends.</summary>
    public SoundClip DriftSE, CrashSE, PassSE, PZhuangSE, LoseSE, WinSE;

    static bool isOver => DriftParkGameManager.Ins.IsGameEnd;

    public override void Awake()
    {
        if (Ins == null) Ins = this;
    }

    public override void Start()
    {
        BgmAudioSource.volume = DriftParkEnter.bgmVolume;
        CarAudioSource.volume = OtherAudioSource.volume = DriftParkEnter.effectVolume;
    }

    /// <summary>Also after the end.</summary>
    public void PlaySE(SoundSource source, SoundClip clip)
    {
        source.clip = clip;
        source.Play();
    }

    /// <summary>Kept for other builds of the game: nothing here asks.</summary>
    public void NowPlaySE(SoundSource source, SoundClip clip)
    {
        if (!isOver) PlaySE(source, clip);
    }

    public void PlayOneShotSE(SoundSource source, SoundClip clip)
    {
        if (!isOver) source.PlayOnce(clip);
    }

    public void PlayDriftSE()
    {
        if (!isOver && !CarAudioSource.isPlaying) PlaySE(CarAudioSource, DriftSE);
    }

    public void StopDriftSE()
    {
        CarAudioSource.time = 0;
        CarAudioSource.Stop();
        CarAudioSource.clip = null;
    }

    public void PlayCrash() => PlayOneShotSE(OtherAudioSource, CrashSE);
    public void PlayObstacle() => PlayOneShotSE(OtherAudioSource, PZhuangSE);
    public void PlayPass() => PlayOneShotSE(OtherAudioSource, PassSE);
}
