/*
 * Hands each call to the overload of the same shape in QuenmoorFrameworkLog, where the writer is
 * checked and the text is formatted. The two classes keep the same overloads, so change them
 * together.
 */
namespace Quenmoor;

/// <summary>The framework's log under the short name by which games call it.</summary>
public static class Log
{
    public static void Info(object message) => QuenmoorFrameworkLog.Info(message);
    /// <summary>
    /// A lone string is never formatted: braces in it come out as they are.
    /// </summary>
    public static void Info(string message) => QuenmoorFrameworkLog.Info(message);
    /// <summary>
    /// One to three arguments have overloads of their own, which need no array.
    /// </summary>
    public static void Info(string format, object arg0) => QuenmoorFrameworkLog.Info(format, arg0);
    public static void Info(string format, object arg0, object arg1) => QuenmoorFrameworkLog.Info(format, arg0, arg1);
    public static void Info(string format, object arg0, object arg1, object arg2) => QuenmoorFrameworkLog.Info(format, arg0, arg1, arg2);
    /// <summary>
    /// Takes four or more arguments, or an object array, whose elements then fill the placeholders
    /// one by one.
    /// </summary>
    public static void Info(string format, params object[] args) => QuenmoorFrameworkLog.Info(format, args);

    /// <summary>
    /// Values that are not strings come here, and the writer turns them into text.
    /// </summary>
    public static void Warning(object message) => QuenmoorFrameworkLog.Warning(message);
    public static void Warning(string message) => QuenmoorFrameworkLog.Warning(message);
    public static void Warning(string format, object arg0) => QuenmoorFrameworkLog.Warning(format, arg0);
    public static void Warning(string format, object arg0, object arg1) => QuenmoorFrameworkLog.Warning(format, arg0, arg1);
    public static void Warning(string format, object arg0, object arg1, object arg2) => QuenmoorFrameworkLog.Warning(format, arg0, arg1, arg2);
    public static void Warning(string format, params object[] args) => QuenmoorFrameworkLog.Warning(format, args);

    public static void Error(object message) => QuenmoorFrameworkLog.Error(message);
    public static void Error(string message) => QuenmoorFrameworkLog.Error(message);
    public static void Error(string format, object arg0) => QuenmoorFrameworkLog.Error(format, arg0);
    public static void Error(string format, object arg0, object arg1) => QuenmoorFrameworkLog.Error(format, arg0, arg1);
    public static void Error(string format, object arg0, object arg1, object arg2) => QuenmoorFrameworkLog.Error(format, arg0, arg1, arg2);
    /// <summary>
    /// As with the other levels, an empty array throws once a writer is set.
    /// </summary>
    public static void Error(string format, params object[] args) => QuenmoorFrameworkLog.Error(format, args);
}
