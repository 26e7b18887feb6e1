using System.Globalization;

namespace RiveraDazo.Kits;

/// <summary>Large numbers as players read them: 1234 is "1.2K". The digit is cut, not rounded.</summary>
public static class ShortNumber
{
    /// <summary>From a thousand on, each a thousand times the one before.</summary>
    const string Letters = "KMBTPEZYS";

    public static string Write(double number)
    {
        if (number < 1000) return ((int)(float)number).ToString();
        for (int i = 0; i < Letters.Length; i++)
        {
            // Kept: from 10^12 on steps are those of single precision, but for the very last.
            if (!(number < (i < 3 || i == Letters.Length - 1 ? Power(i + 1) : (float)Power(i + 1)))) continue;
            string quotient = (number / (i < 3 ? Power(i) : (float)Power(i))).ToString(CultureInfo.InvariantCulture);
            int point = quotient.IndexOf('.');
            return (point < 0 ? quotient : quotient[..Math.Min(point + 2, quotient.Length)]) + Letters[i];
        }
        return "";
    }

    static double Power(int i) => Math.Pow(1000, i + 1);

    /// <summary>The same without an end: beyond the last letter it is a whole number again.</summary>
    public static string WriteAny(double number)
    {
        string text = Write(number);
        return text == "" ? Math.Truncate(number).ToString("F0", CultureInfo.InvariantCulture) : text;
    }
}
