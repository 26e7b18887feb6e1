using System.Globalization;

namespace Ostrel.Base;

public partial class LogDebug
{
    static string Line(string message, string tag) =>
        (string.IsNullOrEmpty(tag) ? "LogDebug" : tag) + " " + DateTime.Now.ToString("yyyy-MM-dd.HH-mm-ss-ff", CultureInfo.InvariantCulture) + " :" + message;

    /// <summary>An error line that names its part of the client and the time.</summary>
    public static void LogError(string message, string tag = "") => Log.Error(Line(message, tag));
    public static void LogWarning(string message, string tag = "") => Log.Warning(Line(message, tag));
}
