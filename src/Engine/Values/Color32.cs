/*
 * Packs a colour into one byte per channel and converts implicitly to and from Color, so blending
 * is done in floats and rounded once at the end.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A colour in four bytes, as pictures and meshes hold it.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Color32 : IEquatable<Color32>
{
    public byte r, g, b, a;

    public Color32(byte r, byte g, byte b, byte a) { this.r = r; this.g = g; this.b = b; this.a = a; }

    /// <summary>
    /// Clamping comes first, since a byte cannot hold results beyond 0 to 255. Halves round to the
    /// even neighbour: 0.5 gives 127.5 and so 128.
    /// </summary>
    static byte Byte(float share) => (byte)MathF.Round(Maths.Clamp01(share) * 255);

    public static implicit operator Color32(Color c) => new(Byte(c.r), Byte(c.g), Byte(c.b), Byte(c.a));
    public static implicit operator Color(Color32 c) => new(c.r / 255f, c.g / 255f, c.b / 255f, c.a / 255f);

    public static Color32 Lerp(Color32 a, Color32 b, float share) => Color.Lerp(a, b, share);

    public static bool operator ==(Color32 a, Color32 b) => a.Equals(b);
    public static bool operator !=(Color32 a, Color32 b) => !a.Equals(b);
    public readonly bool Equals(Color32 o) => r == o.r && g == o.g && b == o.b && a == o.a;
    public override readonly bool Equals(object other) => other is Color32 c && Equals(c);
    /// <summary>
    /// The four bytes fill the 32 bits without overlap, so different colours have different hashes.
    /// </summary>
    public override readonly int GetHashCode() => r | g << 8 | b << 16 | a << 24;
    public override readonly string ToString() => FormattableString.Invariant($"RGBA({r}, {g}, {b}, {a})");
}
