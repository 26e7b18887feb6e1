/*
 * Vibrates the device on request, but only while the vibration setting, read from SoundManager at
 * each call, is on.
 */
namespace RunAndShootEnter;

/// <summary>Lets the phone shake.</summary>
public class VibrateSys : Component
{
    public static VibrateSys Instance;

    public override void Awake() => Instance = this;

    public void PlayVibrate()
    {
        if (SoundManager.Instance.GetCurVibrateState()) Haptics.Vibrate();
    }
}
