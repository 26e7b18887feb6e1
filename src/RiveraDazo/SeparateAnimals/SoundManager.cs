using RiveraDazo.Kits;

namespace SeparateAnimals;

/// <summary>The meadow's music, and how a round ends.</summary>
public class SoundManager : FadingMusic
{
    public static SoundManager Instance;

    public SoundClip mBGM, mWin, mLose;
    public SoundSource mBGMSource, mOneShotSource;

    protected override SoundClip music => mBGM;
    protected override SoundSource musicSource => mBGMSource;

    public override void Awake()
    {
        Instance = this;
        PlayGameMusic();
    }

    public override void OnDestroy()
    {
        ExitStopBGM();
        if (Instance == this) Instance = null;
    }

    public void PlayWin() => mOneShotSource.PlayOnce(mWin);
    public void PlayLose() => mOneShotSource.PlayOnce(mLose);
}
