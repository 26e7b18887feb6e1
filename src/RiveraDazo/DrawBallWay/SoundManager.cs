using System.Collections;

namespace DrawBallWay;

/// <summary>Music that fades from one clip to the next, and the sounds of the ball.</summary>
public class SoundManager : Component
{
    public enum EFadeMode { None, FadeIn, FadeOut }

    const float Shortest = 0.001f, Silent = 0.1f;

    public static SoundManager Instance;

    [NotStored] public float MaxBgVolume = 0.7f;
    [Stored("bgm")] SoundClip bgm;
    [Stored("mDeathClip")] SoundClip mDeathClip;
    [Stored("mBattleWinClip")] SoundClip mBattleWinClip;
    [Stored("mBattleOverClip")] SoundClip mBattleOverClip;
    [Stored("bgmSource")] SoundSource bgmSource;
    [Stored("onShotSource")] SoundSource onShotSource;

    SoundClip mLastBGMClip, mNextSoundClip;
    EFadeMode mFadeMode;
    float mFadeOutDuration, mFadeOutElpase, mFadeInDuration, mFadeInElpase, mMinVolume, mCurVolume;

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

    public void PlayGameMusic() => PlayBGMusic(bgm, 0.7f, 0.5f, 0.5f);
    public void PlayDeath() => onShotSource.PlayOnce(mDeathClip);
    public void PlayWin() => onShotSource.PlayOnce(mBattleWinClip);
    public void PlayOver() => onShotSource.PlayOnce(mBattleOverClip);

    public void PlayBGMusic(SoundClip clip, float maxvo, float fadeouttime, float fadeintime)
    {
        if (clip == mLastBGMClip) return;
        MaxBgVolume = maxvo;
        mLastBGMClip = clip;
        mFadeInDuration = fadeintime;
        mFadeInElpase = 0;
        if (bgmSource.isPlaying)
        {
            (mFadeOutDuration, mFadeOutElpase, mNextSoundClip) = (fadeouttime, 0, clip);
            (mCurVolume, mMinVolume, mFadeMode) = (bgmSource.volume, 0, EFadeMode.FadeOut);
            return;
        }
        bgmSource.clip = clip;
        bgmSource.volume = 0;
        bgmSource.Play();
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
        bgmSource.volume = MaxBgVolume * Math.Min(1, mFadeInElpase / mFadeInDuration);
        if (mFadeInElpase < mFadeInDuration) return;
        mFadeMode = EFadeMode.None;
        mFadeInElpase = 0;
    }

    void FadeOut()
    {
        mFadeOutElpase += Clock.fixedDeltaTime;
        bgmSource.volume = mCurVolume - (mCurVolume - mMinVolume) * mFadeOutElpase / mFadeOutDuration;
        if (mFadeOutElpase < mFadeOutDuration) return;
        bgmSource.clip = mNextSoundClip;
        mFadeMode = EFadeMode.None;
        if (mFadeInDuration > 0)
        {
            mFadeMode = EFadeMode.FadeIn;
            mFadeOutElpase = 0;
            bgmSource.volume = 0;
        }
        bgmSource.Play();
    }

    public void StopBGM(float fadeTime, float targetvolume)
    {
        mFadeMode = EFadeMode.None;
        mMinVolume = targetvolume;
        mCurVolume = bgmSource.volume;
        StartTask(Stopping(fadeTime));
        mLastBGMClip = null;
    }

    IEnumerator Stopping(float fadeTime)
    {
        if (!bgmSource.isPlaying) yield break;
        for (float t = fadeTime; t > 0; t -= Clock.deltaTime)
        {
            bgmSource.volume = mCurVolume - (mCurVolume - mMinVolume) * (1 - t / fadeTime);
            yield return null;
        }
        if (mMinVolume <= Silent) bgmSource.Stop();
    }

    public void ExitStopBGM()
    {
        if (bgmSource == null) return;
        bgmSource.volume = 0;
        bgmSource.Stop();
    }
}
