using System.Globalization;

namespace ZivaraRurizuMiniGame;

/// <summary>Large numbers for small labels.</summary>
public static class NumbersFormat
{
    const string Greek = "el-GR";

    public static string ToKMB(this decimal num, string culture = null)
    {
        CultureInfo language = culture is null ? CultureInfo.InvariantCulture : CultureInfo.GetCultureInfo(culture);
        return Math.Abs(num) switch
        {
            > 999_999_999 => (num / 1_000_000_000).ToString("0.###B", language),
            > 999_999 => (num / 1_000_000).ToString("0.##M", language),
            > 999 => (num / 1000).ToString("0.#K", language),
            _ => num.ToString(language),
        };
    }

    public static string ToKMB(this double num, string culture = null) => ToKMB((decimal)num, culture);

    public static string NumberFormatVN(this decimal num) => num < 10 ? num.ToString(CultureInfo.InvariantCulture) : num.ToString("#,0", new NumberFormatInfo { NumberGroupSeparator = "." });
    public static string NumberFormatVN(this double num) => NumberFormatVN((decimal)num);

    public static string NumberAutoKMBFormatVN(this decimal num, int length) => num.ToString(CultureInfo.InvariantCulture).Length > length ? num.ToKMB(Greek) : num.NumberFormatVN();
    public static string NumberAutoKMBFormatVN(this double num, int length) => NumberAutoKMBFormatVN((decimal)num, length);
}
