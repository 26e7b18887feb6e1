/*
 * Sends messages with their level to the one writer that SetLogHelper put in place. Plain messages
 * pass unchanged, while formats first go through QuenmoorUtility.String, which shares its code
 * with TextFormat. The writer is static, so one call to SetLogHelper counts for all callers, and
 * messages logged before it are dropped.
 */
namespace Quenmoor;

/// <summary>The framework's log. Without a writer it does nothing, and formats nothing.</summary>
public static class QuenmoorFrameworkLog
{
    /// <summary>
    /// Null until SetLogHelper is called, and each method below checks it with "?.".
    /// </summary>
    static ILogHelper s_LogHelper;

    /// <param name="logHelper">Null switches the log off.</param>
    public static void SetLogHelper(ILogHelper logHelper) => s_LogHelper = logHelper;

    /// <summary>
    /// The object goes on as it is; making text of it is the writer's task.
    /// </summary>
    public static void Info(object message) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Info, message);
    public static void Info(string message) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Info, message);
    /// <summary>
    /// "?." skips its arguments too when there is no writer, so Format doesn't run then. A bad
    /// format therefore throws only while a writer is set.
    /// </summary>
    public static void Info(string format, object arg0) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Info, QuenmoorUtility.String.Format(format, arg0));
    public static void Info(string format, object arg0, object arg1) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Info, QuenmoorUtility.String.Format(format, arg0, arg1));
    public static void Info(string format, object arg0, object arg1, object arg2) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Info, QuenmoorUtility.String.Format(format, arg0, arg1, arg2));
    /// <summary>
    /// Null or empty args make Format throw, so a text without placeholders belongs in the overload
    /// with a single string.
    /// </summary>
    public static void Info(string format, params object[] args) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Info, QuenmoorUtility.String.Format(format, args));

    public static void Warning(object message) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Warning, message);
    public static void Warning(string message) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Warning, message);
    public static void Warning(string format, object arg0) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Warning, QuenmoorUtility.String.Format(format, arg0));
    public static void Warning(string format, object arg0, object arg1) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Warning, QuenmoorUtility.String.Format(format, arg0, arg1));
    public static void Warning(string format, object arg0, object arg1, object arg2) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Warning, QuenmoorUtility.String.Format(format, arg0, arg1, arg2));
    /// <summary>
    /// Differs from Info in the level alone; a change to the null check or the formatting must be
    /// made for all three levels.
    /// </summary>
    public static void Warning(string format, params object[] args) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Warning, QuenmoorUtility.String.Format(format, args));

    public static void Error(object message) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Error, message);
    public static void Error(string message) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Error, message);
    public static void Error(string format, object arg0) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Error, QuenmoorUtility.String.Format(format, arg0));
    public static void Error(string format, object arg0, object arg1) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Error, QuenmoorUtility.String.Format(format, arg0, arg1));
    public static void Error(string format, object arg0, object arg1, object arg2) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Error, QuenmoorUtility.String.Format(format, arg0, arg1, arg2));
    /// <summary>
    /// The caller has built the array before this runs, so a log that is switched off saves the
    /// formatting but not the arguments.
    /// </summary>
    public static void Error(string format, params object[] args) => s_LogHelper?.Log(QuenmoorFrameworkLogLevel.Error, QuenmoorUtility.String.Format(format, args));
}
