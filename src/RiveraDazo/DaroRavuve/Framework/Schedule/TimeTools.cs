namespace vuskDaroRavuve.Scripts.Framework.Tools.Schedule;

/// <summary>When times of the calendar come next. Times are local.</summary>
public static class TimeTools
{
    public enum Period { Year, Month, Day, Hour, Minute, Second }

    /// <param name="value">Which month of the next year, day of the next month, hour of the next day, and so on.</param>
    public static DateTime GetNextTime(int value, Period period)
    {
        DateTime now = Clock.localNow;
        DateTime Next(long ticks) => new(now.Ticks - now.Ticks % ticks + ticks, now.Kind);
        return period switch
        {
            // Kept: an hour after midnight, and with the present part of a second.
            Period.Year => new DateTime(now.Year + 1, value, 1, 1, 0, 0, now.Kind).AddTicks(now.Ticks % TimeSpan.TicksPerSecond),
            Period.Month => new DateTime(now.Year, now.Month, 1, 0, 0, 0, now.Kind).AddMonths(1).AddDays(value - 1),
            Period.Day => now.Date.AddDays(1).AddHours(value),
            Period.Hour => Next(TimeSpan.TicksPerHour).AddMinutes(value),
            Period.Minute => Next(TimeSpan.TicksPerMinute).AddSeconds(value),
            Period.Second => Next(TimeSpan.TicksPerSecond).AddMilliseconds(value),
            _ => throw new ArgumentOutOfRangeException(nameof(period)),
        };
    }

    public static DateTime GetNextTimeOfDay(int hour, int minute, int second)
    {
        DateTime now = Clock.localNow, today = now.Date + new TimeSpan(hour, minute, second);
        return today < now ? today.AddDays(1) : today;
    }

    public static TimeSpan GetNextTimeNeedSpanOfDay(int hour, int minute, int second) => GetNextTimeOfDay(hour, minute, second) - Clock.localNow;
}
