/*
 * Holds the player's counters and moments in one shared object. Plain properties live in memory
 * and begin anew with the client; those with a key go through Preferences or KeptTime at each
 * access and so survive it. IsFullIntitalTime compares the last offer with the player's clock.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Counters and moments that outlive a run; some of them also the client.</summary>
public class GameNodeMgr : LazySingleton<GameNodeMgr>
{
    /// <summary>Seconds between two offers of a body or trail.</summary>
    const float intitalTime = 180;

    /// <summary>
    /// Values are kept under these texts, so changing one loses sight of what was saved. Some
    /// differ from their property: this one belongs to OffLineTime.
    /// </summary>
    public static readonly string Key_RunAndShooting_GoldEaringDayValue = "Key_RunAndShooting_GoldEaringDayValue";
    public static readonly string Key_RunAndShooting_EnterMapTimes = "Key_RunAndShooting_EnterMapTimes";
    public static readonly string Key_RunAndShooting_DieWithMonster = "Key_RunAndShooting_DieWithMonster";
    public static readonly string Key_RunAndShooting_FirstLevel = "Key_RunAndShooting_FirstLevel";
    public static readonly string Key_RunAndShooting_NewSignInFreeSkinTime = "Key_RunAndShooting_NewSignInFreeSkinTime";
    public static readonly string Key_RunAndShooting_FirstEnterGame = "Key_RunAndShooting_FirstEnterGame";
    public static readonly string Key_RunAndShooting_NewFreeSkinShowTimes = "Key_RunAndShooting_NewFreeSkinShowTimes";

    // Since the client has started.
    public int FailureNumber { get; set; }
    public int VictoryNumber { get; set; }
    public int ResultNumber_Buff { get; set; }
    public int PlayGameTimes { get; set; }

    /// <summary>When the last such offer was made.</summary>
    public DateTime OnTrialTime { get; set; }

    /// <summary>Since then gold was earned without playing.</summary>
    public DateTime OffLineTime
    {
        // Reading may write: where no readable moment is kept, now is stored and counting starts
        // there. Moments are kept to the second only.
        get => KeptTime.ReadOrBegin(Key_RunAndShooting_GoldEaringDayValue);
        set => KeptTime.Write(Key_RunAndShooting_GoldEaringDayValue, value);
    }

    /// <summary>
    /// Launch also sets this when the game is entered for the first time.
    /// </summary>
    public DateTime LastSignInTime
    {
        get => KeptTime.ReadOrBegin(Key_RunAndShooting_NewSignInFreeSkinTime);
        set => KeptTime.Write(Key_RunAndShooting_NewSignInFreeSkinTime, value);
    }

    /// <summary>
    /// Nothing is cached in these five: adding one reads the kept number and then writes it.
    /// </summary>
    public int EnterMapTimes { get => Preferences.GetInt(Key_RunAndShooting_EnterMapTimes); set => Preferences.SetInt(Key_RunAndShooting_EnterMapTimes, value); }
    public int DieWithMonsterNumber { get => Preferences.GetInt(Key_RunAndShooting_DieWithMonster); set => Preferences.SetInt(Key_RunAndShooting_DieWithMonster, value); }
    public int FirstLevel { get => Preferences.GetInt(Key_RunAndShooting_FirstLevel); set => Preferences.SetInt(Key_RunAndShooting_FirstLevel, value); }
    /// <summary>
    /// Launch takes any value but 0 as entered before, and otherwise sets 1.
    /// </summary>
    public int FirstEnterGame { get => Preferences.GetInt(Key_RunAndShooting_FirstEnterGame); set => Preferences.SetInt(Key_RunAndShooting_FirstEnterGame, value); }
    public int NewFreeSkinTimes { get => Preferences.GetInt(Key_RunAndShooting_NewFreeSkinShowTimes); set => Preferences.SetInt(Key_RunAndShooting_NewFreeSkinShowTimes, value); }

    /// <summary>
    /// Until an offer is noted, OnTrialTime is the earliest DateTime, so this is true. After one at
    /// 12:00:00 it is true again from 12:03:00 on.
    /// </summary>
    public bool IsFullIntitalTime() => (KeptTime.now - OnTrialTime).TotalSeconds >= intitalTime;
}
