/*
 * Wraps texts in rich-text colour tags. Both Color overloads hand four whole numbers to Wrap, in
 * the order red, green, blue, alpha, and Wrap appends each as hex digits; float channels are
 * scaled by 255 first.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>Colours for the log.</summary>
public static class StringColor
{
    public static string Color(this string stringInput, Color color) =>
        Wrap(stringInput, color.r.OfByte(), color.g.OfByte(), color.b.OfByte(), color.a.OfByte());

    public static string Color(this string stringInput, Color32 color) => Wrap(stringInput, color.r, color.g, color.b, color.a);

    static string Wrap(string text, params ReadOnlySpan<int> parts)
    {
        string result = "#";
        // ToHex returns the text so far with the new digits behind it: 255, 0, 0, 255 builds
        // "#ff0000ff".
        foreach (int part in parts) result = part.ToHex(result);
        return string.Format("<color={1}>{0}</color>", text, result);
    }

    /// <summary>
    /// 0.5 gives 127.5, which rounds to 128.
    /// </summary>
    static int OfByte(this float share) => (share * 255).RoundToInt();

    /// <summary>The text with the number's two digits behind it.</summary>
    public static string ToHex(this int number, string result) => result + GetHexString(number.ToString("x"), true);

    /// <summary>
    /// Without the zero, a small channel would shift the digits after it: 10 is "a" and becomes
    /// "0a".
    /// </summary>
    public static string GetHexString(this string stringInput, bool doubleZero) => doubleZero && stringInput.Length < 2 ? stringInput.InsertBefore("0") : stringInput;
    public static int RoundToInt(this float number) => (int)MathF.Round(number);
    public static int ToInt(this byte number) => number;
    public static string InsertBefore(this string text, string insertor) => insertor + text;
}
