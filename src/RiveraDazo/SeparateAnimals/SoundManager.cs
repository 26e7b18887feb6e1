/*
 * Hands the base class the meadow's music clip and source, starts the music once the base has
 * awoken, and stops it before the base is torn down. The short sounds share a second source, so
 * playing one does not touch the music's.
 */
using RiveraDazo.Kits;

namespace SeparateAnimals;

/// <summary>The meadow's music and sounds.</summary>
public class SoundManager : FadingMusic<SoundManager>
{
    public SoundClip mBGM, mWin, mLose, rope, roar, bite, refusal;
    public SoundSource mBGMSource, mOneShotSource;

    protected override SoundClip music => mBGM;
    protected override SoundSource musicSource => mBGMSource;

    public override void Awake()
    {
        base.Awake();
        PlayGameMusic();
    }

    public override void OnDestroy()
    {
        ExitStopBGM();
        base.OnDestroy();
    }

    public void PlayWin() => mOneShotSource.PlayOnce(mWin);
    public void PlayLose() => mOneShotSource.PlayOnce(mLose);
    public void PlayRope() => mOneShotSource.PlayOnce(rope);
    public void PlayRoar() => mOneShotSource.PlayOnce(roar);
    public void PlayBite() => mOneShotSource.PlayOnce(bite);
    public void PlayRefusal() => mOneShotSource.PlayOnce(refusal);
}
