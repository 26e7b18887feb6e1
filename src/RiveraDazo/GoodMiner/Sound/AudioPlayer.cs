/*
 * Loops one clip on a source that the owner supplies, and moves through Begin, Normal, End and
 * Over. Init starts the sound and must come before SetStop and Reset; the owner's calls to Update
 * carry the fades and the changes of state that follow them. Enter is the one place where the
 * state changes, and reaching Over stops the source and releases its clip.
 */
namespace GoodMiner;

/// <summary>A sound that goes on until it is stopped, and may rise and sink gently.</summary>
public class AudioPlayer(string audioName) : IAudioPlayer
{
    enum StateEnum { Over = 0, Begin = 1, Normal = 2, End = 3 }

    const float fixBeginDuration = 1, fixEndDuration = 0.6f;

    SoundSource audioSource;
    StateEnum curState;
    bool bBeginGently, bEndGently;
    float beginGentlyTime, endGentlyTime;

    public bool isPlaying => audioSource != null && audioSource.isPlaying;

    public void Init(SoundSource audioSrc)
    {
        audioSource = audioSrc;
        audioSource.clip = GI.AssetMgr.GetAudioClip(ABConfig.Audio, AudioConfig.Folder + audioName);
        audioSource.loop = true;
        beginGentlyTime = endGentlyTime = 0;
        audioSource.Play();
        Enter(StateEnum.Begin);
    }

    /// <summary>
    /// Has an effect only until Begin is over, so call it before the first Update after Init.
    /// </summary>
    public void SetStart(bool bGently) => bBeginGently = bGently;

    public void SetStop(bool bGently)
    {
        // Set before Enter, which reads it to choose between fading and stopping at once.
        bEndGently = bGently;
        Enter(StateEnum.End);
    }

    public void Destroy() => Enter(StateEnum.Over);

    /// <summary>From the start again.</summary>
    public void Reset()
    {
        Enter(StateEnum.Over);
        Init(audioSource);
    }

    public void Update()
    {
        if (curState == StateEnum.Begin && !Fades(bBeginGently, ref beginGentlyTime, fixBeginDuration, 0, GI.AudioMgr.VolumeBGM)) Enter(StateEnum.Normal);
        if (curState == StateEnum.End && !Fades(bEndGently, ref endGentlyTime, fixEndDuration, GI.AudioMgr.VolumeBGM, 0)) Enter(StateEnum.Over);
    }

    /// <summary>
    /// True while the fade is still going on. Sinking from 0.8 over 0.6 seconds, the volume is 0.4
    /// after 0.3 seconds.
    /// </summary>
    bool Fades(bool gently, ref float time, float duration, float from, float to)
    {
        if (!gently) return false;
        time += Clock.deltaTime;
        audioSource.volume = Maths.Lerp(from, to, time / duration);
        if (time < duration) return true;
        time = 0;
        return false;
    }

    void Enter(StateEnum state)
    {
        // A new player is already in Over, so Destroy before Init ends here and does not touch the
        // missing source.
        if (state == curState) return;
        curState = state;
        // The inner call does the whole clean-up; the outer one then returns at the next test,
        // since its own state is End.
        if (state == StateEnum.End && !bEndGently) Enter(StateEnum.Over);
        if (state != StateEnum.Over) return;
        audioSource.Stop();
        audioSource.clip = null;
        beginGentlyTime = endGentlyTime = 0;
    }
}
