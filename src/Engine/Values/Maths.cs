using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>What games need beside <see cref="Math"/> and <see cref="MathF"/>. Angles in degrees.</summary>
public static class Maths
{
    public const float ToRadians = MathF.PI / 180;
    public const float ToDegrees = 180 / MathF.PI;

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Clamp01(float v) => v < 0 ? 0 : v > 1 ? 1 : v;

    /// <summary>Interpolates; the share is held between 0 and 1.</summary>
    public static float Lerp(float a, float b, float share) => a + (b - a) * Clamp01(share);

    /// <summary>Where a value lies between two others, 0 to 1; 0 when they are equal.</summary>
    public static float InverseLerp(float a, float b, float value) => a == b ? 0 : Clamp01((value - a) / (b - a));

    public static float MoveTowards(float from, float to, float step) =>
        MathF.Abs(to - from) <= step ? to : from + MathF.Sign(to - from) * step;

    /// <summary>The remainder that is never negative: Repeat(-1, 3) is 2.</summary>
    public static float Repeat(float value, float length) => length == 0 ? 0 : value - MathF.Floor(value / length) * length;

    /// <summary>Up to the length and back again, without end.</summary>
    public static float PingPong(float value, float length) => length - MathF.Abs(Repeat(value, length * 2) - length);

    /// <summary>The shortest way from one angle to another, -180 to 180.</summary>
    public static float DeltaAngle(float from, float to)
    {
        float way = Repeat(to - from, 360);
        return way > 180 ? way - 360 : way;
    }

    public static float LerpAngle(float from, float to, float share) => from + DeltaAngle(from, to) * Clamp01(share);

    public static float MoveTowardsAngle(float from, float to, float step)
    {
        float way = DeltaAngle(from, to);
        return MathF.Abs(way) <= step ? to : from + MathF.Sign(way) * step;
    }

    public static float SmoothStep(float from, float to, float share)
    {
        share = Clamp01(share);
        return from + (to - from) * share * share * (3 - 2 * share);
    }

    /// <summary>Moves a value towards another like a damped spring that never swings over.</summary>
    /// <param name="from">The present value.</param>
    /// <param name="to">Where it shall end.</param>
    /// <param name="velocity">Its speed, kept between the calls.</param>
    /// <param name="seconds">About how long it takes.</param>
    /// <param name="step">The time since the last call.</param>
    public static float SmoothDamp(float from, float to, ref float velocity, float seconds, float step)
    {
        float stiffness = 2 / MathF.Max(0.0001f, seconds), fade = MathF.Exp(-stiffness * step), way = from - to;
        float pull = (velocity + stiffness * way) * step;
        velocity = (velocity - stiffness * pull) * fade;
        float now = to + (way + pull) * fade;
        if (to > from != now > to) return now;
        velocity = 0;
        return to;
    }

    public static bool Approximately(float a, float b) =>
        MathF.Abs(a - b) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 1e-7f);

    /// <summary>Rounds halves to the even neighbour, as stored results expect.</summary>
    public static int RoundToInt(float value) => (int)MathF.Round(value, MidpointRounding.ToEven);
    public static int FloorToInt(float value) => (int)MathF.Floor(value);
    public static int CeilToInt(float value) => (int)MathF.Ceiling(value);
}
