namespace LaserBeam3D;

/// <summary>The game's sounds, played on whatever source the caller has. Once the round is decided, most fall silent.</summary>
public class LaserBeam3DAudioManager : Component
{
    /// <summary>Where the beam's sound goes on when it has run out: after its beginning.</summary>
    const float RayOn = 0.7f;

    static LaserBeam3DAudioManager _ins;

    public static LaserBeam3DAudioManager Ins => _ins;

    public SoundClip RaySE, StoneSE, BadGuySE, WinSE, GirlSE, FailSE;
    public SoundSource bgmSC;

    static bool isDecided => LaserBeam3DGameManager.Ins.m_IsGameEnd;

    public override void Awake()
    {
        bgmSC.volume = LaserBeam3DEnter.bgmVolume;
        if (_ins == null) _ins = this;
    }

    public void NowPlaySE(SoundSource source, SoundClip clip)
    {
        if (!isDecided) PlaySE(source, clip);
    }

    /// <summary>For the end of a round.</summary>
    public void PlaySE(SoundSource source, SoundClip clip) => PlayFrom(source, clip, 0);

    public void PlayOneShotSE(SoundSource source, SoundClip clip)
    {
        if (isDecided) return;
        source.volume = LaserBeam3DEnter.bgmVolume;
        source.PlayOnce(clip);
    }

    /// <summary>Called again and again while the beam fires.</summary>
    public void PlayRaySE(SoundSource source)
    {
        if (isDecided || source.isPlaying) return;
        PlayFrom(source, RaySE, source.clip == RaySE ? RayOn : 0);
    }

    public void StopRaySE(SoundSource source)
    {
        source.time = 0;
        source.Stop();
        source.clip = null;
    }

    static void PlayFrom(SoundSource source, SoundClip clip, float seconds)
    {
        source.volume = LaserBeam3DEnter.bgmVolume;
        source.clip = clip;
        source.Play();
        source.time = seconds;
    }
}
