/*
 * Cuts names and paths down to the part that is wanted and reads numbers from text. The number
 * readers use the invariant culture, so a point is the decimal sign whatever the device's
 * language, and they throw nothing on bad text.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

public static class StringExtension
{
    /// <summary>Only the letters from A to Z.</summary>
    public static string GetEnglishName(this string str) => string.Concat(str.Where(char.IsAsciiLetter));

    /// <summary>"Sword (Clone)" becomes "Sword".</summary>
    public static string GetNameNoBrackets(this string str) => Regex.Replace(str, @"\([^()]*\)", "").Trim();

    /// <summary>"a/b/c/" becomes "c"; both kinds of stroke count.</summary>
    public static string GetLastPartNameOfPath(this string path) => path.Split(['/', '\\'], StringSplitOptions.RemoveEmptyEntries).LastOrDefault("");

    public static bool IsNullOrEmpty(this string val) => string.IsNullOrEmpty(val);

    // 0 for whatever is no number.
    public static int ToInt32(this string str) => int.TryParse(str, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
    /// <summary>
    /// A number out of range gives 0 too: "3000000000" is read here, but ToInt32 makes 0 of it.
    /// </summary>
    public static long ToInt64(this string val) => long.TryParse(val, NumberStyles.Integer, CultureInfo.InvariantCulture, out long number) ? number : 0;
    /// <summary>
    /// Commas are skipped as group signs, so "1,234.5" gives 1234.5 and "1,5" gives 15.
    /// </summary>
    public static float ToFloat(this string val) => float.TryParse(val, NumberStyles.Float | NumberStyles.AllowThousands, CultureInfo.InvariantCulture, out float number) ? number : 0;
}
