/*
 * Plays the game's sound effects through two sources. Most clips go through Play to the one-shot
 * source, while soldiers' strikes share a source that is started only when it is silent. Start
 * takes the volume for both from IslandVazEnter, and StopAllSound stops both.
 */
using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>All that one hears once.</summary>
public class SoundManager : LevelPart<SoundManager>
{
    public SoundClip mEnterBattle, mStartBattle, mPutBoat, mDragSolider, mClickButton, mWin, mFail, mCheer;
    public SoundClip[] mArcherAtkArr = [];
    public SoundClip mHunterAtk, mFireMageAtk, mIceManAtk, mArcticWolfAtk, mBombmanAtk, mBuildingBreak, mAlarm;

    /// <summary>With a clip of its own, for all who strike: twenty swords at once are one sound.</summary>
    public SoundSource mSoliderAtkSource;
    public SoundSource mOneShotSource;

    public override void Start() => ChangeSoundVolumn(IslandVazEnter.effectVolume);

    void Play(SoundClip clip) => mOneShotSource.PlayOnce(clip);

    public void PlayEnterBattle() => Play(mEnterBattle);
    public void PlayStartBattle() => Play(mStartBattle);
    public void PlayPutBoat() => Play(mPutBoat);
    public void PlayDragSolider() => Play(mDragSolider);
    public void PlayClickButton() => Play(mClickButton);

    public void PlayWin()
    {
        Play(mCheer);
        Play(mWin);
    }

    public void PlayFail() => Play(mFail);

    public void PlaySoliderAtk()
    {
        // A strike that comes while the clip still plays is dropped, not queued.
        if (!mSoliderAtkSource.isPlaying) mSoliderAtkSource.Play();
    }

    /// <summary>
    /// Picks a clip at random, so the array needs at least one; it starts empty and has to be
    /// filled from outside.
    /// </summary>
    public void PlayArcherAtk() => Play(mArcherAtkArr[Chance.Range(0, mArcherAtkArr.Length)]);
    public void PlayHunterAtk() => Play(mHunterAtk);
    public void PlayFireMageAtk() => Play(mFireMageAtk);
    public void PlayIceManAtk() => Play(mIceManAtk);
    public void PlayArcticWolfAtk() => Play(mArcticWolfAtk);
    public void PlayBombmanAtk() => Play(mBombmanAtk);
    public void PlayBuildingBreak() => Play(mBuildingBreak);
    public void PlayAlarm() => Play(mAlarm);

    /// <summary>(A "Volumn" is a volume; the name is fixed.)</summary>
    public void ChangeSoundVolumn(float value)
    {
        if (mSoliderAtkSource != null) mSoliderAtkSource.volume = value;
        if (mOneShotSource != null) mOneShotSource.volume = value;
    }

    /// <summary>
    /// Needs both sources to be set, unlike ChangeSoundVolumn, which passes over a missing one.
    /// </summary>
    public void StopAllSound()
    {
        mSoliderAtkSource.Stop();
        mOneShotSource.Stop();
    }
}
