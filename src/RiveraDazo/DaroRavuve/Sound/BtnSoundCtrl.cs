/*
 * Plays its clip once and flat whenever ScreenClicks calls it, through the SoundSource on its own
 * object, and stays silent while the player's sound setting is off.
 */
namespace vuskDaroRavuve.Scripts;

/// <summary>The click of a button, which calls it.</summary>
public class BtnSoundCtrl : Component
{
    public SoundClip clip;
    SoundSource myAudioSource;

    public override void Awake()
    {
        myAudioSource = GetComponent<SoundSource>();
        myAudioSource.playOnStart = false;
        myAudioSource.spatialBlend = 1;
    }

    public void OnPlaySound()
    {
        if (!DataManager.Instance.settingData.isOpenSound) return;
        (myAudioSource.mute, myAudioSource.spatialBlend) = (false, 0);
        myAudioSource.PlayOnce(clip);
    }
}
