namespace RiveraDazo.Kits.Tweening;

/// <summary>Vectors as directions, and as ranges from x to y.</summary>
public class VectorUtils
{
    public static float GetRad(Vector2 v) => MathF.Atan2(v.y, v.x);
    public static float GetDeg(Vector2 v) => GetRad(v) * Maths.ToDegrees;

    // A vector without length points to the right.
    public static void ClampMag(ref Vector2 v, float mag) => SetMag(ref v, MathF.Min(v.magnitude, mag));
    public static void SetMag(ref Vector2 v, float mag) => SetRadMag(ref v, GetRad(v), mag);
    public static void SetRad(ref Vector2 v, float rad) => SetRadMag(ref v, rad, v.magnitude);
    public static void SetDeg(ref Vector2 v, float deg) => SetRad(ref v, deg * Maths.ToRadians);
    public static void SetRadMag(ref Vector2 v, float rad, float mag) => v = new Vector2(mag * MathF.Cos(rad), mag * MathF.Sin(rad));

    public static float Random(Vector2 range) => Chance.Range(range.x, range.y);

    /// <summary>Both ends included.</summary>
    public static int Random(Vector2Int range) => Chance.Range(range.x, range.y + 1);

    /// <summary>0 at x, 1 at y, and on beyond them.</summary>
    public static float PercentOf(Vector2 range, float value) => (value - range.x) / (range.y - range.x);
    public static float PercentBy(Vector2 range, float percent) => range.x + (range.y - range.x) * percent;
}
