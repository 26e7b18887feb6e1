/*
 * Turns a generator's raw draws into numbers, directions, rotations and points. The state lives in
 * the core that the caller passes, and none is kept here. Reordering the draws within a method
 * changes its results, and adding or dropping one shifts what later calls get from the same core.
 * The round shapes take a unit vector and scale it by a drawn radius.
 */
namespace Ostrel.Common;

/// <summary>Ranges, directions and places drawn from a <see cref="RandomCore"/>. How often each draws is part of the promise.</summary>
[ScriptSlots]
public static class Random
{
    const float FullTurn = 6.2831855f, Third = 0.33333334f;

    public static float RangedRandom(RandomCore core, float min, float max)
    {
        // The draw weighs min, so a larger one lands nearer to min: 0.25 on the range 2 to 10
        // gives 0.5 + 7.5 = 8.
        float f = core.GetFloat();
        // Two rounded products: a fused multiply-add would give other last bits on some processors.
        float low = f * min, high = (1 - f) * max;
        return low + high;
    }

    /// <summary>The second bound is never returned, whichever is larger.</summary>
    public static int RangedRandom(RandomCore core, int min, int max)
    {
        unchecked
        {
            // The unsigned cast gives the true span even where the subtraction overflows an int.
            // Falling bounds count down, so 5 and 2 give 5, 4 or 3; equal bounds return without a
            // draw.
            if (min < max) return min + (int)(core.Get() % (uint)(max - min));
            return min > max ? min - (int)(core.Get() % (uint)(min - max)) : min;
        }
    }

    public static float Random01(RandomCore core) => core.GetFloat();

    public static Vector3 RandomUnitVector(RandomCore core)
    {
        // Slices of equal height cover equal areas of a sphere, so an even z with an even angle
        // favours no direction.
        float z = core.GetSignedFloat(), angle = RangedRandom(core, 0f, FullTurn), r = MathF.Sqrt(1 - z * z);
        return new Vector3(r * MathF.Cos(angle), r * MathF.Sin(angle), z);
    }

    public static Vector3 RandomUnitVector2(RandomCore core)
    {
        float angle = RangedRandom(core, 0f, FullTurn);
        return new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0);
    }

    public static Rotation RandomQuaternion(RandomCore core)
    {
        float a = RangedRandom(core, -1f, 1f), b = RangedRandom(core, -1f, 1f), c = RangedRandom(core, -1f, 1f), d = RangedRandom(core, -1f, 1f);
        // Scaling to length 1 makes a valid rotation, but favours directions towards the cube's
        // corners.
        float s = 1 / MathF.Sqrt(a * a + b * b + c * c + d * d);
        // A quaternion and its negative are the same turn; this picks the one whose last part is
        // not negative.
        if (d * s < 0) s = -s;
        return new Rotation(a * s, b * s, c * s, d * s);
    }

    public static Rotation RandomQuaternionUniformDistribution(RandomCore core)
    {
        float u = RangedRandom(core, 0f, 1f), t1 = RangedRandom(core, 0f, FullTurn), t2 = RangedRandom(core, 0f, FullTurn);
        // The squares of s1 and s2 add up to 1, so the result has length 1 without scaling.
        float s1 = MathF.Sqrt(1 - u), s2 = MathF.Sqrt(u), w = s2 * MathF.Cos(t2), sign = w < 0 ? -1 : 1;
        return new Rotation(s1 * MathF.Sin(t1) * sign, s1 * MathF.Cos(t1) * sign, s2 * MathF.Sin(t2) * sign, w * sign);
    }

    public static Vector3 RandomPointInsideCube(RandomCore core, Vector3 extents)
    {
        float x = RangedRandom(core, -extents.x, extents.x), y = RangedRandom(core, -extents.y, extents.y);
        return new Vector3(x, y, RangedRandom(core, -extents.z, extents.z));
    }

    public static Vector3 RandomPointBetweenCubes(RandomCore core, Vector3 min, Vector3 max)
    {
        Vector3 point = default;
        for (int i = 0; i < 3; i++)
        {
            // The sign of the draw picks the side and its size the distance: from 1 to 3, 0.5
            // gives 2 and -0.5 gives -2.
            float a = core.GetSignedFloat(), d = a * (max[i] - min[i]);
            point[i] = a > 0 ? min[i] + d : d - min[i];
        }
        return point;
    }

    public static Vector3 RandomPointInsideUnitSphere(RandomCore core)
    {
        Vector3 v = RandomUnitVector(core);
        // Volume grows with the cube of the radius, hence the cube root: a draw of 0.125 gives
        // radius 0.5.
        return v * MathF.Pow(Random01(core), Third);
    }

    /// <summary>A point in an ellipsoid. (The name is fixed: scripts use it.)</summary>
    public static Vector3 RanomPointInsideEllipsoid(RandomCore core, Vector3 extents) => Vector3.Scale(extents, RandomPointInsideUnitSphere(core));

    public static Vector3 RandomPointBetweenSphere(RandomCore core, float minRadius, float maxRadius)
    {
        Vector3 v = RandomUnitVector(core);
        return v * ((maxRadius - minRadius) * MathF.Pow(core.GetFloat(), Third) + minRadius);
    }

    public static Vector3 RandomPointBetweenEllipsoid(RandomCore core, Vector3 maxExtents, float minRange)
    {
        Vector3 v = RandomUnitVector(core);
        // minRange is compared before the cube root, so 0.125 keeps points out of the inner half
        // of the extents.
        return Vector3.Scale(maxExtents, v) * MathF.Pow(RangedRandom(core, minRange, 1f), Third);
    }

    public static Vector2 RandomPointInsideUnitCircle(RandomCore core)
    {
        Vector3 v = RandomUnitVector2(core);
        // Area grows with the square of the radius, so a draw of 0.25 gives 0.5.
        float r = MathF.Sqrt(core.GetFloat());
        return new Vector2(v.x * r, v.y * r);
    }

    public static Vector3 RandomBarycentricCoord(RandomCore core)
    {
        float a = core.GetFloat(), b = core.GetFloat();
        // Folds the far half of the square onto the triangle: 0.9 and 0.6 become 0.1 and 0.4,
        // leaving 0.5 for the third.
        if (a + b > 1) (a, b) = (1 - a, 1 - b);
        return new Vector3(a, b, 1 - a - b);
    }
}
