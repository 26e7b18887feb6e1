/*
 * Holds a colour as four floats and does arithmetic on the opacity as on the other channels,
 * without clamping, so sums may leave 0 to 1. The indexer and == go by way of the implicit
 * conversion to Vector4 and take their rules from there. Conversions to light and to hue work on
 * red, green and blue; reading text is left to ColorNames.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Shares of red, green, blue and opacity, 0 to 1, blended as stored. Equal within 0.00001.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Color : IEquatable<Color>
{
    public float r, g, b, a;

    public Color(float r, float g, float b, float a = 1) { this.r = r; this.g = g; this.b = b; this.a = a; }

    public static Color white => new(1, 1, 1);
    public static Color black => new(0, 0, 0);
    public static Color clear => new(0, 0, 0, 0);
    public static Color red => new(1, 0, 0);
    public static Color green => new(0, 1, 0);
    public static Color blue => new(0, 0, 1);
    public static Color yellow => new(1, 0.92156863f, 0.015686275f);
    public static Color cyan => new(0, 1, 1);
    public static Color magenta => new(1, 0, 1);
    public static Color gray => new(0.5f, 0.5f, 0.5f);

    public float this[int index]
    {
        readonly get => ((Vector4)this)[index];
        // The conversion yields a copy, so the changed vector has to be assigned back to the whole
        // colour.
        set { Vector4 v = this; v[index] = value; this = v; }
    }

    public static Color Lerp(Color a, Color b, float share) => LerpUnclamped(a, b, Maths.Clamp01(share));
    /// <summary>
    /// Shares outside 0 to 1 carry on along the line: 0.2 to 0.6 at 1.5 gives 0.8.
    /// </summary>
    public static Color LerpUnclamped(Color a, Color b, float share) => a + (b - a) * share;

    /// <summary>The stored value as light: for effects that add up light, not for blending.</summary>
    public readonly Color linear => new(ToLinear(r), ToLinear(g), ToLinear(b), a);
    public readonly Color gamma => new(ToGamma(r), ToGamma(g), ToGamma(b), a);

    /// <summary>
    /// The sRGB curve: a straight piece near black, a power above it, so 0.5 becomes about 0.214.
    /// Negative values take the straight piece, since a power of a negative base would be NaN.
    /// ToGamma runs the same curve backwards.
    /// </summary>
    public static float ToLinear(float v) => v <= 0.04045f ? v / 12.92f : MathF.Pow((v + 0.055f) / 1.055f, 2.4f);
    public static float ToGamma(float v) => v <= 0.0031308f ? v * 12.92f : 1.055f * MathF.Pow(v, 1 / 2.4f) - 0.055f;

    /// <summary>Reads "#rgb", "#rrggbb", "#rrggbbaa" and colour names.</summary>
    public static bool TryParse(string text, out Color color) => ColorNames.TryParse(text, out color);

    /// <summary>Hue, saturation and brightness, each 0 to 1.</summary>
    public static Color FromHsv(float h, float s, float v)
    {
        float Part(float n)
        {
            // The hue counts in sixths of the circle, shifted by n for each channel. For hue 0 at
            // full saturation and brightness k is 5, 3 and 1, which gives 1, 0 and 0: red. The
            // remainder makes hue 1 the same as 0.
            float k = (n + h * 6) % 6;
            return v - v * s * MathF.Max(0, MathF.Min(MathF.Min(k, 4 - k), 1));
        }
        return new Color(Part(5), Part(3), Part(1));
    }

    public readonly void ToHsv(out float h, out float s, out float v)
    {
        v = MathF.Max(r, MathF.Max(g, b));
        float span = v - MathF.Min(r, MathF.Min(g, b));
        // Black would divide by zero, so its saturation is set to 0; greys have no span and get
        // hue 0.
        s = v <= 0 ? 0 : span / v;
        // Sixths are counted from the strongest channel: red at 0, green at 2, blue at 4. Magenta
        // gives -1, which Repeat turns from -1/6 into 5/6.
        h = span <= 0 ? 0 : v == r ? (g - b) / span : v == g ? 2 + (b - r) / span : 4 + (r - g) / span;
        h = Maths.Repeat(h / 6, 1);
    }

    public static Color operator +(Color x, Color y) => new(x.r + y.r, x.g + y.g, x.b + y.b, x.a + y.a);
    public static Color operator -(Color x, Color y) => new(x.r - y.r, x.g - y.g, x.b - y.b, x.a - y.a);
    public static Color operator *(Color x, Color y) => new(x.r * y.r, x.g * y.g, x.b * y.b, x.a * y.a);
    public static Color operator *(Color x, float y) => new(x.r * y, x.g * y, x.b * y, x.a * y);
    public static Color operator /(Color x, float y) => x * (1 / y);
    public static bool operator ==(Color x, Color y) => (Vector4)x == (Vector4)y;
    public static bool operator !=(Color x, Color y) => !(x == y);
    public static implicit operator Vector4(Color c) => new(c.r, c.g, c.b, c.a);
    public static implicit operator Color(Vector4 v) => new(v.x, v.y, v.z, v.w);

    /// <summary>
    /// Exact, unlike ==, and in step with GetHashCode: two colours that == calls equal can still be
    /// separate dictionary keys.
    /// </summary>
    public readonly bool Equals(Color other) => r.Equals(other.r) && g.Equals(other.g) && b.Equals(other.b) && a.Equals(other.a);
    public override readonly bool Equals(object other) => other is Color c && Equals(c);
    public override readonly int GetHashCode() => HashCode.Combine(r, g, b, a);
    public override readonly string ToString() =>
        "RGBA(" + ValueText.Share(r) + ", " + ValueText.Share(g) + ", " + ValueText.Share(b) + ", " + ValueText.Share(a) + ")";
}
