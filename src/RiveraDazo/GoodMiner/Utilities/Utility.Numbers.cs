/*
 * Float, Double and Decimal share the generic Number; the kind they pass serves its log lines and
 * exception text.
 */
using System.Globalization;
using System.Numerics;

namespace Quenmoor;

public static partial class Utility
{
    public static class Float
    {
        public static float Parse(string text) => Number<float>(text, "Float");
    }

    public static class Double
    {
        public static double Parse(string text) => Number<double>(text, "Double");
    }

    public static class Decimal
    {
        public static decimal Parse(string text) => Number<decimal>(text, "Decimal");
    }

    /// <summary>With "." on every device; no text is 0.</summary>
    static T Number<T>(string text, string kind) where T : INumber<T>
    {
        // A blank such as " " is not empty and fails in Parse.
        if (string.IsNullOrEmpty(text)) return T.Zero;
        // The comma counts as a group separator: "1,234.5" gives 1234.5.
        try { return T.Parse(text, CultureInfo.InvariantCulture); }
        catch (System.Exception e)
        {
            Log.Error(e.Message + e.StackTrace);
            Log.Error(kind + ".Parse异常, " + kind + "Text:" + text);
            // Callers see one exception type; the cause and the text are only in the log.
            throw new QuenmoorFrameworkException(kind + ".Parse异常");
        }
    }
}
