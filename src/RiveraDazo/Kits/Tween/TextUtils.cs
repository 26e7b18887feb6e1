namespace RiveraDazo.Kits.Tweening;

/// <summary>Numbers and times as games show them.</summary>
public class TextUtils
{
    /// <summary>1500 as "1.5K". Kept: the letter is chosen before the number is rounded, so 999,999 is "1000.0K".</summary>
    public static string Parse(long num) => num switch
    {
        <= 999 or long.MaxValue => num.ToString(),
        <= 999_999 => $"{num / 1e3f:0.0}K",
        <= 999_999_999 => $"{num / 1e6f:0.0}M",
        <= 999_999_999_999 => $"{num / 1e9f:0.0}B",
        _ => $"{num / 1e12f:0.0}T",
    };

    public static string Comma(int num) => $"{num:N0}";

    /// <summary>Minutes and seconds; there are no hours.</summary>
    public static string SecToTime(int sec) => $"{sec / 60:D1}:{sec % 60:D2}";

    public static string Color(string text, Color color)
    {
        Color32 c = color;
        return $"<color=#{c.r:X2}{c.g:X2}{c.b:X2}>{text}</color>";
    }
}
