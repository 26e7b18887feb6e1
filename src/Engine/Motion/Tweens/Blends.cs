/*
 * Tells a tween of each kind how to mix two values, add one to another and measure how far apart
 * they are. Shares outside 0 to 1 are let through, as some easings need.
 */
namespace Engine;

/// <summary>The kinds of values that tweens know.</summary>
static class Blends
{
    public static readonly Blend<float> Float = new((a, b, t) => a + (b - a) * t, (a, b) => a + b, (a, b) => MathF.Abs(b - a));
    /// <summary>
    /// The double keeps the difference from overflowing; halves round to even, so 0 to 5 at 0.5
    /// gives 2.
    /// </summary>
    public static readonly Blend<int> Int = new((a, b, t) => (int)Math.Round(a + ((double)b - a) * t), (a, b) => a + b, (a, b) => Math.Abs((float)b - a));
    /// <summary>
    /// A double is exact only to 2^53, so from share 1 on b itself is returned.
    /// </summary>
    public static readonly Blend<long> Long = new((a, b, t) => t >= 1 ? b : a + (long)Math.Round((b - a) * (double)t), (a, b) => a + b, (a, b) => Math.Abs((float)b - a));
    public static readonly Blend<Vector2> V2 = new(Vector2.LerpUnclamped, (a, b) => a + b, Vector2.Distance);
    public static readonly Blend<Vector3> V3 = new(Vector3.LerpUnclamped, (a, b) => a + b, Vector3.Distance);
    public static readonly Blend<Vector4> V4 = new(Vector4.LerpUnclamped, (a, b) => a + b, Vector4.Distance);
    public static readonly Blend<Color> Tint = new(Color.LerpUnclamped, (a, b) => a + b, (a, b) => Vector4.Distance(a, b));
    /// <summary>
    /// Turns add by multiplying, so their order counts.
    /// </summary>
    public static readonly Blend<Rotation> Turn = new(Rotation.SlerpUnclamped, (a, b) => a * b, Rotation.Angle);
}
