/*
 * Moves the volume of one music source by a small state machine. PlayBGMusic stores the clip and
 * the times and sets the mode; FixedUpdate then takes one step at a time, and FadeOut swaps the
 * clip at its end and hands over to FadeIn. StopBGM leaves that machine and fades in a task of its
 * own, frame by frame. Both ways down share mCurVolume and mMinVolume as the start and the end of
 * the fall.
 */
using System.Collections;

namespace RiveraDazo.Kits;

/// <summary>Music that fades from one clip to the next.</summary>
public abstract class FadingMusic<TSelf> : LevelPart<TSelf> where TSelf : FadingMusic<TSelf>
{
    public enum EFadeMode { None, FadeIn, FadeOut }

    /// <summary>
    /// Shortest keeps a zero duration from becoming a divisor in the fades.
    /// </summary>
    const float Shortest = 0.001f, Silent = 0.1f;

    [NotStored] public float MaxBgVolume = 0.7f;

    SoundClip mLastBGMClip, mNextSoundClip;
    EFadeMode mFadeMode;
    float mFadeOutDuration, mFadeOutElpase, mFadeInDuration, mFadeInElpase, mMinVolume, mCurVolume;

    /// <summary>Of the game.</summary>
    protected abstract SoundClip music { get; }

    /// <summary>Plays nothing but music.</summary>
    protected abstract SoundSource musicSource { get; }

    public void PlayGameMusic()
    {
        if (music != null) PlayBGMusic(music, 0.7f, 0.5f, 0.5f);
    }

    public void PlayBGMusic(SoundClip clip, float maxvo, float fadeouttime, float fadeintime)
    {
        // The clip already chosen is ignored, even with another volume or other times; StopBGM
        // forgets it, so that it can be started again.
        if (clip == mLastBGMClip) return;
        MaxBgVolume = maxvo;
        mLastBGMClip = clip;
        mFadeInDuration = fadeintime;
        mFadeInElpase = 0;
        // While something plays, the new clip waits in mNextSoundClip until the old one has sunk
        // from its present volume to 0.
        if (musicSource.isPlaying)
        {
            (mFadeOutDuration, mFadeOutElpase, mNextSoundClip) = (fadeouttime, 0, clip);
            (mCurVolume, mMinVolume, mFadeMode) = (musicSource.volume, 0, EFadeMode.FadeOut);
            return;
        }
        musicSource.clip = clip;
        musicSource.volume = 0;
        musicSource.Play();
        mFadeMode = EFadeMode.FadeIn;
    }

    public override void FixedUpdate()
    {
        if (mFadeMode == EFadeMode.FadeIn && MathF.Abs(mFadeInDuration) >= Shortest) FadeIn();
        else if (mFadeMode == EFadeMode.FadeOut && MathF.Abs(mFadeOutDuration) >= Shortest) FadeOut();
    }

    void FadeIn()
    {
        mFadeInElpase += Clock.fixedDeltaTime;
        // With a maximum of 0.7 and a duration of 0.5, 0.25 seconds give 0.35; Min keeps the last
        // step from overshooting.
        musicSource.volume = MaxBgVolume * Math.Min(1, mFadeInElpase / mFadeInDuration);
        if (mFadeInElpase < mFadeInDuration) return;
        mFadeMode = EFadeMode.None;
        mFadeInElpase = 0;
    }

    void FadeOut()
    {
        mFadeOutElpase += Clock.fixedDeltaTime;
        // From 0.7 to 0 in 0.5 seconds, 0.1 seconds give 0.7 - 0.7 * 0.2 = 0.56.
        musicSource.volume = mCurVolume - (mCurVolume - mMinVolume) * mFadeOutElpase / mFadeOutDuration;
        if (mFadeOutElpase < mFadeOutDuration) return;
        musicSource.clip = mNextSoundClip;
        mFadeMode = EFadeMode.None;
        if (mFadeInDuration > 0)
        {
            mFadeMode = EFadeMode.FadeIn;
            mFadeOutElpase = 0;
            musicSource.volume = 0;
        }
        musicSource.Play();
    }

    public void StopBGM(float fadeTime, float targetvolume)
    {
        // With the mode at None, FixedUpdate no longer writes the volume that the task is about to
        // lower.
        mFadeMode = EFadeMode.None;
        mMinVolume = targetvolume;
        mCurVolume = musicSource.volume;
        StartTask(StopBGMWithFade(fadeTime));
        mLastBGMClip = null;
    }

    public IEnumerator StopBGMWithFade(float fadeTime)
    {
        if (!musicSource.isPlaying) yield break;
        // The time left counts down, so 1 - t / fadeTime climbs from 0 towards 1; a fadeTime of 0
        // skips the loop and so never divides.
        for (float t = fadeTime; t > 0; t -= Clock.deltaTime)
        {
            musicSource.volume = mCurVolume - (mCurVolume - mMinVolume) * (1 - t / fadeTime);
            yield return null;
        }
        // A target above Silent leaves the music playing softly.
        if (mMinVolume <= Silent) musicSource.Stop();
    }

    public void ExitStopBGM()
    {
        if (musicSource == null) return;
        musicSource.volume = 0;
        musicSource.Stop();
    }
}
