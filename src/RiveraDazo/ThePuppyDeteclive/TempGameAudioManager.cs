/*
 * Plays the level's four sounds and sets one volume for them all. Awake claims the instance,
 * through which TempGameManager passes the volume on; a source left unset is skipped both when
 * playing and when setting the volume.
 */
namespace ThePuppyDeteclive;

/// <summary>The sounds of the game. Each may be missing.</summary>
public class TempGameAudioManager : LevelSingle<TempGameAudioManager>
{
    public SoundSource Win, Fail, Correct, Wrong;
    public SoundClip ClipCorrect, ClipWrong;

    public override void Awake() => BecomeInstance();

    public void PlayAudioWin() => Play(Win);
    public void PlayAudioFail() => Play(Fail);
    public void PlayAudioCorrect() => Play(Correct);
    public void PlayAudioWrong() => Play(Wrong);

    static void Play(SoundSource source)
    {
        if (source != null) source.Play();
    }

    public void SetFXVolume(float volume)
    {
        foreach (SoundSource source in new[] { Win, Fail, Correct, Wrong })
            if (source != null) source.volume = volume;
    }
}
