/*
 * Gives the music to the base class and plays single cries and the victory sound through a second
 * source, choosing the cry by the figure's kind.
 */
using RiveraDazo.Kits;
using static YebEscapeAscension.GameDefine;

namespace YebEscapeAscension;

/// <summary>The music, and what one cries on the way.</summary>
public class SoundManager : FadingMusic<SoundManager>
{
    /// <summary>Real seconds in which nobody cries twice.</summary>
    const float Breath = 3;

    [Stored("mBGM")] SoundClip mBGM;
    [Stored("mVictory")] SoundClip mVictory;
    [Stored("mDamage")] SoundClip mDamage;
    [Stored("mDamageMale")] SoundClip mDamageMale;
    [Stored("mDead")] SoundClip mDead;
    [Stored("mDeadMale")] SoundClip mDeadMale;
    [Stored("mBGMSource")] SoundSource mBGMSource;
    [Stored("mOneShotSource")] SoundSource mOneShotSource;

    /// <summary>
    /// Makes the first cry pass the test in PlayDamage, however early it comes.
    /// </summary>
    float mLastDamageTime = float.NegativeInfinity;

    protected override SoundClip music => mBGM;
    protected override SoundSource musicSource => mBGMSource;

    public void PlayVictory() => mOneShotSource.PlayOnce(mVictory);

    public void PlayDamage(ERoleType roleType)
    {
        // Real time is used, so a change in game speed does not alter the pause. A cry that is
        // held back does not lengthen it; PlayDead has no such limit.
        if (Clock.realtimeSinceStartup - mLastDamageTime <= Breath) return;
        mOneShotSource.PlayOnce(roleType.IsFemale() ? mDamage : mDamageMale);
        mLastDamageTime = Clock.realtimeSinceStartup;
    }

    public void PlayDead(ERoleType roleType) => mOneShotSource.PlayOnce(roleType.IsFemale() ? mDead : mDeadMale);
}
