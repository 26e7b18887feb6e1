using System.Globalization;

namespace Quenmoor;

public static partial class Utility
{
    /// <summary>Time stamps are milliseconds since 1970, as text.</summary>
    public static class Date
    {
        public static string GetTimeStamp() => GetTimeStamp(Clock.utcNow);

        /// <summary>Kept: time zones are not looked at.</summary>
        public static string GetTimeStamp(DateTime time) => Math.Round((time - DateTime.UnixEpoch).TotalMilliseconds).ToString("F0", CultureInfo.InvariantCulture);

        /// <returns>Local time.</returns>
        public static DateTime GetDateTimeByTimestamp(string text) => DateTime.UnixEpoch.ToLocalTime().AddMilliseconds(double.Parse(text));

        /// <summary>How many midnights lie between the two.</summary>
        public static int DateDiff(DateTime start, DateTime end) => (end.Date - start.Date).Days;
    }
}
