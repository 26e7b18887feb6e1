/*
 * Keeps the switches for music, sound effects and vibration in static fields that mirror
 * Preferences. The constructor loads them, and a missing key counts as on. Each Set method flips
 * its switch and stores it at once. SoundSys copies the sound switch when it is enabled or
 * refreshed, while VibrateSys asks anew for each vibration.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>What the player wants to hear and feel.</summary>
public class SoundManager : LazySingleton<SoundManager>
{
    public string Key_BGMusicStatus = "Key_BGMusicStatus", Key_SoundEffectStatus = "Key_SoundEffectStatus", Key_VibrateStatus = "Key_VibrateStatus";

    static bool isBgMusicOpen = true, isSoundEffectOpen = true, isVibrateOpen = true;

    public SoundManager() => InitData();

    public void InitData()
    {
        isBgMusicOpen = Preferences.GetInt(Key_BGMusicStatus, 1) != 0;
        isSoundEffectOpen = Preferences.GetInt(Key_SoundEffectStatus, 1) != 0;
        isVibrateOpen = Preferences.GetInt(Key_VibrateStatus, 1) != 0;
    }

    public bool GetBgMusicStatus => isBgMusicOpen;
    public bool GetSoundEffectStatus => isSoundEffectOpen;
    public bool GetVibrateStatus => isVibrateOpen;

    public bool GetCurBgMusicState() => isBgMusicOpen;
    public bool GetCurVoiceState() => isSoundEffectOpen;
    public bool GetCurVibrateState() => isVibrateOpen;

    /// <summary>
    /// The Set methods take no value: they flip the switch, so two calls bring back the earlier
    /// state.
    /// </summary>
    public void SetBgMusicStatus() => Turn(ref isBgMusicOpen, Key_BGMusicStatus);
    public void SetSoundEffectStatus() => Turn(ref isSoundEffectOpen, Key_SoundEffectStatus);
    public void SetVibrateStatus() => Turn(ref isVibrateOpen, Key_VibrateStatus);

    static void Turn(ref bool isOpen, string key)
    {
        // Through ref the static field itself changes: true becomes false and 0 is stored, which
        // InitData reads back as off.
        isOpen = !isOpen;
        Preferences.SetInt(key, isOpen ? 1 : 0);
    }
}
