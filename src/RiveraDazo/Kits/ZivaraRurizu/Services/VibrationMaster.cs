/*
 * Passes vibration requests on to Vibration only while the player's stored switch is on.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>The player's switch before <see cref="Vibration"/>.</summary>
public static class VibrationMaster
{
    public static bool isVibrate
    {
        get => VibrationSettingData.instance.isVibrate;
        set
        {
            VibrationSettingData.instance.isVibrate = value;
            // Save writes the same instance that was just changed, so the switch outlives the
            // session.
            VibrationSettingData.Save();
        }
    }

    public static void Vibrate(long milliseconds)
    {
        if (isVibrate) Vibration.Vibrate(milliseconds);
    }
}
