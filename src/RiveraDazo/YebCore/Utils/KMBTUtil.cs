/*
 * Shortens a float by dividing it by 1000 while it exceeds 10000, four times at most, then trims
 * its decimals by where the point stands and adds the letter for the number of divisions.
 */
using System.Globalization;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

/// <summary>Large numbers in few letters: thousands, millions, billions and trillions.</summary>
public static class KMBTUtil
{
    const string Suffixes = "KMBT";

    /// <summary>"9999", but "12.35K".</summary>
    public static string FloatToKMBT(float num)
    {
        int divisions = 0;
        for (; num / 10000 > 1 && divisions < Suffixes.Length; divisions++) num /= 1000;
        string s = num.ToString("G7", CultureInfo.InvariantCulture);
        if (divisions == 0) return s;
        int point = s.IndexOf('.');
        string Rounded(string format) => num.ToString(format, CultureInfo.InvariantCulture);
        // 123.456 has its point at 3 and gives "123.5"; 1234.5 is cut, not rounded, to "1234".
        return point switch
        {
            -1 when s.Length == 2 => s + ".00",
            2 => Rounded("F2"),
            3 => Rounded("F1"),
            4 => s[..4],
            _ => s,
        } + Suffixes[divisions - 1];
    }
}
