/*
 * Turns a colour name or hex digits after "#" into a Color. Both ways end in one number with red
 * in the highest byte and opacity in the lowest, which FromBits takes apart.
 */
using System.Globalization;

namespace Engine;

/// <summary>The one reader of colours written as text: marks in texts, tables, palettes.</summary>
static class ColorNames
{
    /// <summary>
    /// Values differ from the properties of Color: "green" is 0, 128, 0 here, while Color.green is
    /// what "lime" gives.
    /// </summary>
    static readonly Dictionary<string, uint> Names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["aqua"] = 0x00ffffff, ["black"] = 0x000000ff, ["blue"] = 0x0000ffff, ["brown"] = 0xa52a2aff,
        ["cyan"] = 0x00ffffff, ["darkblue"] = 0x0000a0ff, ["fuchsia"] = 0xff00ffff, ["green"] = 0x008000ff,
        ["gray"] = 0x808080ff, ["grey"] = 0x808080ff, ["lightblue"] = 0xadd8e6ff, ["lime"] = 0x00ff00ff,
        ["magenta"] = 0xff00ffff, ["maroon"] = 0x800000ff, ["navy"] = 0x000080ff, ["olive"] = 0x808000ff,
        ["orange"] = 0xffa500ff, ["purple"] = 0x800080ff, ["red"] = 0xff0000ff, ["silver"] = 0xc0c0c0ff,
        ["teal"] = 0x008080ff, ["white"] = 0xffffffff, ["yellow"] = 0xffff00ff,
    };

    public static bool TryParse(string text, out Color color)
    {
        // Callers that ignore a false result get white.
        color = Color.white;
        if (string.IsNullOrEmpty(text)) return false;
        if (text[0] != '#')
        {
            if (!Names.TryGetValue(text.Trim(), out uint named)) return false;
            color = FromBits(named);
            return true;
        }
        string digits = text[1..];
        // Short forms double each digit: "f80" becomes "ff8800", and the next step adds "ff" for
        // full opacity.
        if (digits.Length is 3 or 4)
            digits = string.Concat(digits[0], digits[0], digits[1], digits[1], digits[2], digits[2]) + (digits.Length == 4 ? new string(digits[3], 2) : "");
        if (digits.Length == 6) digits += "ff";
        // Eight hex digits fit a uint exactly, and this style admits no sign, blanks or "0x".
        if (digits.Length != 8 || !uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out uint bits)) return false;
        color = FromBits(bits);
        return true;
    }

    static Color FromBits(uint v) => new Color32((byte)(v >> 24), (byte)(v >> 16), (byte)(v >> 8), (byte)v);
}
