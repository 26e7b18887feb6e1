/*
 * Hands the base class its music clip and source, and starts that music on waking and stops it on
 * destruction. The remaining clips go through mOneShotSource.
 */
using RiveraDazo.Kits;

namespace TransRun;

/// <summary>The music of the race, and what one hears once.</summary>
public class SoundManager : FadingMusic<SoundManager>
{
    public SoundClip mBGM, mChange, mVictory, mFail, mWoodDestroy, mRockDestroy;
    public SoundSource mBGMSource, mOneShotSource;

    /// <summary>
    /// These two overrides are how the base class learns what to play, so mBGM and mBGMSource must
    /// be assigned before Awake.
    /// </summary>
    protected override SoundClip music => mBGM;
    protected override SoundSource musicSource => mBGMSource;

    public override void Awake()
    {
        PlayGameMusic();
        base.Awake();
    }

    public override void OnDestroy()
    {
        ExitStopBGM();
        base.OnDestroy();
    }

    public void PlayVictory() => mOneShotSource.PlayOnce(mVictory);
    public void PlayFail() => mOneShotSource.PlayOnce(mFail);
    public void PlayWoodDestroy() => mOneShotSource.PlayOnce(mWoodDestroy);
    public void PlayRockDestroy() => mOneShotSource.PlayOnce(mRockDestroy);
    public void PlayChange() => mOneShotSource.PlayOnce(mChange);
}
