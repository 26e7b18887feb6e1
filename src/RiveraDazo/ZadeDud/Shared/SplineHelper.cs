namespace RiveraDazo.ZadeDud;

/// <summary>Finds the share of a spline at which a length is reached.</summary>
public static class SplineHelper
{
    /// <param name="sc">The spline.</param>
    /// <param name="length">From its beginning.</param>
    /// <param name="acc">How exact the share is to be.</param>
    /// <returns>-1 for a length that the spline does not have.</returns>
    public static float SplineLengthToPercent(Spline sc, float length, float acc) => IsOn(sc, length) ? Find(sc, length, acc) : -1;

    /// <summary>The same, measured from its end.</summary>
    public static float SplineLengthToPercentReverse(Spline sc, float length, float acc) => IsOn(sc, length) ? Find(sc, sc.LengthBetween(0, 1) - length, acc) : -1;

    static bool IsOn(Spline sc, float length) => length >= 0 && length <= sc.LengthBetween(0, 1);

    static float Find(Spline sc, float length, float acc)
    {
        float left = 0, right = 1, current = 0.5f;
        while (right - left > acc)
        {
            float measured = sc.LengthBetween(0, current);
            if (measured == length) break;
            if (measured < length) left = current;
            else right = current;
            current = (left + right) / 2;
        }
        return current;
    }
}
