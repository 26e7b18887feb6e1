/*
 * Plays the game's sounds at this component's own position; other code reaches it through the
 * static Instance. The sounds for a won or lost game run as a task, which waits for the clip's
 * length before it calls back.
 */
using System.Collections;

namespace ProtectSheeps;

public class SoundMgr : Component
{
    public static SoundMgr Instance;

    public SoundClip gameSuccess, gameFail, woodDown, woodUp;

    public override void Awake()
    {
        // The first to wake is kept.
        if (Instance == null) Instance = this;
    }

    public override void OnDestroy() => Instance = null;

    public void PlayWoodDown() => Play(woodDown);
    public void PlayWoodUp() => Play(woodUp);

    /// <param name="callback">Called when the sound is over.</param>
    public void PlayGameSuccessEvent(Action callback) => StartTask(PlayThen(gameSuccess, callback));
    public void PlayGameFailEvent(Action callback) => StartTask(PlayThen(gameFail, callback));

    void Play(SoundClip clip) => SoundSource.PlayAt(clip, transform.position);

    IEnumerator PlayThen(SoundClip clip, Action callback)
    {
        Play(clip);
        yield return Wait.Seconds(clip.length);
        Log.Info("声音播放完毕，继续向下执行");
        // Null is allowed: then nothing follows the sound.
        callback?.Invoke();
    }
}
