using System.Globalization;

namespace ZivaraRurizuMiniGame;

/// <summary>Large numbers for small labels.</summary>
public static class NumbersFormat
{
    /// <summary>As in Greece, and in Vietnam. Written out, since not every system knows all languages.</summary>
    static readonly NumberFormatInfo Greek = new() { NumberDecimalSeparator = ",", NumberGroupSeparator = "." };

    /// <param name="culture">Its separators; those of no language unless it is named.</param>
    public static string ToKMB(this decimal num, IFormatProvider culture = null)
    {
        IFormatProvider language = culture ?? CultureInfo.InvariantCulture;
        return Math.Abs(num) switch
        {
            > 999_999_999 => (num / 1_000_000_000).ToString("0.###B", language),
            > 999_999 => (num / 1_000_000).ToString("0.##M", language),
            > 999 => (num / 1000).ToString("0.#K", language),
            _ => num.ToString(language),
        };
    }

    public static string ToKMB(this double num, IFormatProvider culture = null) => ToKMB((decimal)num, culture);

    public static string NumberFormatVN(this decimal num) => num < 10 ? num.ToString(CultureInfo.InvariantCulture) : num.ToString("#,0", Greek);
    public static string NumberFormatVN(this double num) => NumberFormatVN((decimal)num);

    public static string NumberAutoKMBFormatVN(this decimal num, int length) => num.ToString(CultureInfo.InvariantCulture).Length > length ? num.ToKMB(Greek) : num.NumberFormatVN();
    public static string NumberAutoKMBFormatVN(this double num, int length) => NumberAutoKMBFormatVN((decimal)num, length);
}
