/*
 * Starts the level's music on waking and stops it before the base class is torn down. The base
 * class does the playing, and asks for the clip and the source through the two overridden
 * properties. Effects go through a source of their own, apart from the music's.
 */
namespace DrawBallWay;

/// <summary>The music, and the sounds of the ball.</summary>
public class SoundManager : RiveraDazo.Kits.FadingMusic<SoundManager>
{
    [Stored("bgm")] SoundClip bgm;
    [Stored("mDeathClip")] SoundClip mDeathClip;
    [Stored("mBattleWinClip")] SoundClip mBattleWinClip;
    [Stored("mBattleOverClip")] SoundClip mBattleOverClip;
    [Stored("bgmSource")] SoundSource bgmSource;
    [Stored("onShotSource")] SoundSource onShotSource;

    protected override SoundClip music => bgm;
    protected override SoundSource musicSource => bgmSource;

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

    public void PlayDeath() => onShotSource.PlayOnce(mDeathClip);
    public void PlayWin() => onShotSource.PlayOnce(mBattleWinClip);
    public void PlayOver() => onShotSource.PlayOnce(mBattleOverClip);
}
