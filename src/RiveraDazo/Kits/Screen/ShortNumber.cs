using System.Globalization;

namespace RiveraDazo.Kits;

/// <summary>Large numbers as players read them: 1234 is "1.2K". The digit is cut, not rounded.</summary>
public static class ShortNumber
{
    /// <summary>From a thousand on, each a thousand times the one before.</summary>
    const string Letters = "KMBTPEZYS";

    /// <param name="exactEnd">Whether the last letter ends at 10^30 itself, or at its value in single precision.</param>
    public static string Write(double number, bool exactEnd = false)
    {
        if (number < 1000) return ((int)(float)number).ToString();
        for (int i = 0; i < Letters.Length; i++)
        {
            if (!(number < Bound(i + 1, exactEnd))) continue;
            string quotient = (number / Bound(i, exactEnd)).ToString(CultureInfo.InvariantCulture);
            int point = quotient.IndexOf('.');
            return (point < 0 ? quotient : quotient[..Math.Min(point + 2, quotient.Length)]) + Letters[i];
        }
        return "";
    }

    /// <summary>The same without an end: beyond the last letter it is a whole number again.</summary>
    public static string WriteAny(double number)
    {
        string text = Write(number);
        return text == "" ? Math.Truncate(number).ToString("F0", CultureInfo.InvariantCulture) : text;
    }

    /// <summary>Kept: from 10^12 on in single precision.</summary>
    static double Bound(int i, bool exactEnd) => i < 3 || (exactEnd && i == Letters.Length) ? Math.Pow(1000, i + 1) : (float)Math.Pow(1000, i + 1);
}
