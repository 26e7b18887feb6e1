/*
 * Looks up the AudioPlay on the object named "Audio" when first asked, and again whenever the kept
 * one equals null.
 */
namespace RirizidOriduv;

public class AudioManager : Singleton<AudioManager>
{
    AudioPlay mAudioPlay;

    public AudioPlay audioPlay()
    {
        if (mAudioPlay == null) mAudioPlay = GameObject.Find("Audio").GetComponent<AudioPlay>();
        return mAudioPlay;
    }
}
