/*
 * Turns dates into culture-independent text and back, so a changed device language does not
 * matter; unreadable text gives the caller's fallback.
 */
using System.Globalization;

namespace ZAZIzeves.Scripts;

/// <summary>Dates as the preferences hold them.</summary>
public static class Dates
{
    public static string Written(this DateTime date) => date.ToString(CultureInfo.InvariantCulture);

    public static DateTime Read(string text, DateTime otherwise) => DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime date) ? date : otherwise;
}
