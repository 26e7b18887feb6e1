/*
 * Holds one switch for vibration, in memory and in SettingData, and asks it before every
 * vibration. SetVibrator and SoundVibrator reach the phone's tool through Shake, while
 * EngineVibrator uses Haptics. The constructor loads the switch, or stores it as on when there is
 * no entry yet.
 */
using GoodMiner;
using RiveraDazo.Kits;

namespace Quenmoor;

/// <summary>Lets the phone vibrate, unless the player has switched that off. (The name is fixed.)</summary>
public partial class Visrator : LazySingleton<Visrator>
{
    const string mainKey = "visratorIsOnKey", PhoneTool = "com.ostrel.VibratorTool";
    const int Milliseconds = 60;

    /// <summary>
    /// Setting this directly lasts only as long as the object; IsOn also saves the value.
    /// </summary>
    public bool Visrator_IsOn = true;

    public Visrator()
    {
        if (SettingData.ContainsKey(mainKey)) Visrator_IsOn = SettingData.Get<bool>(mainKey);
        else SettingData.SetAndSave(mainKey, true);
    }

    public bool IsOn
    {
        get => Visrator_IsOn;
        set
        {
            SettingData.SetAndSave(mainKey, value);
            Visrator_IsOn = value;
        }
    }

    /// <param name="intensity">1 lasts 60 milliseconds.</param>
    public void SetVibrator(float intensity)
    {
        // The cast drops fractions: 0.5 gives 30 milliseconds, 0.01 gives 0.
        if (Visrator_IsOn) Shake((long)(intensity * Milliseconds));
    }

    /// <summary>Kept: all styles feel the same.</summary>
    public void SoundVibrator(Style style)
    {
        if (Visrator_IsOn) Shake(Milliseconds);
    }

    static void Shake(object milliseconds) =>
        new PhoneObject(PhoneTool).Call("setVibrator", new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity"), milliseconds);

    public void EngineVibrator()
    {
        if (Visrator_IsOn) Haptics.Vibrate();
    }
}
