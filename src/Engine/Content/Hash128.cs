using System.Globalization;

namespace Engine;

/// <summary>What tells two versions of a bundle apart.</summary>
public readonly record struct Hash128(UInt128 value)
{
    public bool isValid => value != 0;

    /// <summary>From 32 hexadecimal digits; anything else gives zero.</summary>
    public static Hash128 Parse(string text) =>
        text is { Length: 32 } && UInt128.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out UInt128 value) ? new(value) : default;

    public override string ToString() => value.ToString("x32", CultureInfo.InvariantCulture);
}
