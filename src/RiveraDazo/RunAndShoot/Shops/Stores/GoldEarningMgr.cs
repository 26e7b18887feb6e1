/*
 * Measures the time since LastTime and turns it into gold. SetLastTime starts the measure anew and
 * LoadData brings back the kept time, so one of them has to run before the span is asked for.
 */
using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Gold for the time without playing.</summary>
public class GoldEarningMgr : LazySingleton<GoldEarningMgr>
{
    const double MostHours = 4, NoticeMinutes = 10;

    public static readonly string Key_RunAndShooting_OffLineTime = "Key_RunAndShooting_OffLineTime";

    /// <summary>The player left.</summary>
    DateTime _lastTime;

    public DateTime LastTime
    {
        get => _lastTime;
        set => KeptTime.Write(Key_RunAndShooting_OffLineTime, _lastTime = value);
    }

    public void LoadData() => _lastTime = KeptTime.ReadOrBegin(Key_RunAndShooting_OffLineTime);
    public void SetLastTime() => LastTime = KeptTime.now;
    public TimeSpan GetTimeSpan() => KeptTime.now - _lastTime;
    public bool IsMoreThenTimes() => GetTimeSpan().TotalMinutes > NoticeMinutes;
    /// <summary>
    /// Hours beyond the fourth add nothing, and fractions are cut off: with a multiplier of 100,
    /// 1.5 hours give 150 and 6 hours give 400.
    /// </summary>
    public int GetEarningGoldNumber() => (int)(Math.Min(GetTimeSpan().TotalHours, MostHours) * PlayerDataMgr.Instance.GetMultiplierByLevel());
}
