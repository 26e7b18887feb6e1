/*
 * Stores the player's vibration switch, which starts from the project's GameSettings.
 */
namespace ZivaraRurizuMiniGame;

[Serializable]
public class VibrationSettingData : Serializable<VibrationSettingData>
{
    public bool isVibrate = GameSettings.isVibrate;
}
