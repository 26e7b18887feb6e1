namespace RiveraDazo.ZadeDud;

public static class TimeUtil
{
    /// <summary>Such as "2: 05". Whole days do not count, and with hours no part gets a zero in front.</summary>
    public static string ConvertSeconds(int seconds)
    {
        TimeSpan time = TimeSpan.FromSeconds(seconds);
        if (time.Hours >= 1) return $"{time.Hours}: {time.Minutes}: {time.Seconds}";
        return (time.Minutes >= 1 ? time.Minutes + ": " : "") + time.Seconds.ToString("00");
    }
}
