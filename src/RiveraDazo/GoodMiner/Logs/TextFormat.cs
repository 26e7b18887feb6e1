/*
 * Fills placeholders using one builder per thread, which Begin checks the format for, empties and
 * hands out. Each Format copies the result into a string before the builder is used again.
 */
using System.Text;

namespace Quenmoor;

/// <summary>Formats texts without a new builder for each.</summary>
public abstract class TextFormat
{
    const int Capacity = 1024;

    /// <summary>
    /// No initializer here, as it would run for one thread only; Begin creates the builder on each
    /// thread's first use.
    /// </summary>
    [ThreadStatic] static StringBuilder s_CachedStringBuilder;

    public static string Format(string format, object arg0) => Begin(format).AppendFormat(format, arg0).ToString();
    public static string Format(string format, object arg0, object arg1) => Begin(format).AppendFormat(format, arg0, arg1).ToString();
    public static string Format(string format, object arg0, object arg1, object arg2) => Begin(format).AppendFormat(format, arg0, arg1, arg2).ToString();

    public static string Format(string format, params object[] args)
    {
        StringBuilder text = Begin(format);
        // Format("x") without arguments lands here and throws.
        if (args is null or []) throw new QuenmoorFrameworkException("Args is invalid.");
        return text.AppendFormat(format, args).ToString();
    }

    static StringBuilder Begin(string format)
    {
        if (string.IsNullOrEmpty(format)) throw new QuenmoorFrameworkException("Format is invalid.");
        return (s_CachedStringBuilder ??= new StringBuilder(Capacity)).Clear();
    }
}
