/*
 * Represents turns as quaternions: the axis times the sine of half the angle, and its cosine in w.
 * The factories build them from angles, axes or directions; reading angles, inverting, measuring
 * and blending first normalize, which also makes an unset value the identity. The two products
 * skip that step and expect length 1. A quaternion and its negative are the same turn, which Angle
 * and the blends allow for.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// A turn in space. Degrees about the axes act in the order z, x, y. Positive turns are clockwise when looking along
/// the axis, since our space is left-handed.
/// </summary>
[StructLayout(LayoutKind.Sequential)]
public struct Rotation : IEquatable<Rotation>
{
    public float x, y, z, w;

    public Rotation(float x, float y, float z, float w) { this.x = x; this.y = y; this.z = z; this.w = w; }

    public static Rotation identity => new(0, 0, 0, 1);

    public static Rotation Euler(Vector3 degrees) => Euler(degrees.x, degrees.y, degrees.z);

    public static Rotation Euler(float x, float y, float z)
    {
        (float sx, float cx) = MathF.SinCos(x * Maths.ToRadians / 2);
        (float sy, float cy) = MathF.SinCos(y * Maths.ToRadians / 2);
        (float sz, float cz) = MathF.SinCos(z * Maths.ToRadians / 2);
        // The product of the half-angle turns y * x * z multiplied out, so z acts first. Euler(0,
        // 90, 0) gives (0, 0.7071, 0, 0.7071).
        return new Rotation(
            cy * sx * cz + sy * cx * sz,
            sy * cx * cz - cy * sx * sz,
            cy * cx * sz - sy * sx * cz,
            cy * cx * cz + sy * sx * sz);
    }

    public static Rotation AngleAxis(float degrees, Vector3 axis)
    {
        axis = axis.normalized;
        (float s, float c) = MathF.SinCos(degrees * Maths.ToRadians / 2);
        // Without a direction there is no axis to turn about, and x, y, z, w would no longer have
        // length 1.
        return axis == Vector3.zero ? identity : new Rotation(axis.x * s, axis.y * s, axis.z * s, c);
    }

    /// <summary>Forward looks along a direction and up points as near to the given one as it can.</summary>
    public static Rotation LookRotation(Vector3 forward, Vector3 up)
    {
        forward = forward.normalized;
        if (forward == Vector3.zero) return identity;
        // Zero when up runs along forward or is zero itself. Up then says nothing about the roll,
        // and the shortest turn from the forward axis is taken.
        Vector3 right = Vector3.Cross(up, forward).normalized;
        if (right == Vector3.zero)
            return FromToRotation(Vector3.forward, forward);
        // The given up may lean towards forward; this one is at right angles to both axes, as
        // FromAxes requires.
        up = Vector3.Cross(forward, right);
        return FromAxes(right, up, forward);
    }

    public static Rotation LookRotation(Vector3 forward) => LookRotation(forward, Vector3.up);

    /// <summary>From three axes of length 1 that stand upright on each other.</summary>
    public static Rotation FromAxes(Vector3 right, Vector3 up, Vector3 forward)
    {
        // The trace equals 4w² - 1. The cases below pick a component that is large enough, so that
        // s, four times its size, is never a divisor near zero.
        float trace = right.x + up.y + forward.z;
        if (trace > 0)
        {
            float s = MathF.Sqrt(trace + 1) * 2;
            return new Rotation((up.z - forward.y) / s, (forward.x - right.z) / s, (right.y - up.x) / s, s / 4);
        }
        if (right.x >= up.y && right.x >= forward.z)
        {
            float s = MathF.Sqrt(1 + right.x - up.y - forward.z) * 2;
            return new Rotation(s / 4, (right.y + up.x) / s, (forward.x + right.z) / s, (up.z - forward.y) / s);
        }
        if (up.y > forward.z)
        {
            // Half a turn about y has right.x -1, up.y 1 and forward.z -1: s is 4 and the result
            // (0, 1, 0, 0).
            float s = MathF.Sqrt(1 + up.y - right.x - forward.z) * 2;
            return new Rotation((right.y + up.x) / s, s / 4, (up.z + forward.y) / s, (forward.x - right.z) / s);
        }
        else
        {
            float s = MathF.Sqrt(1 + forward.z - right.x - up.y) * 2;
            return new Rotation((forward.x + right.z) / s, (up.z + forward.y) / s, s / 4, (right.y - up.x) / s);
        }
    }

    public static Rotation FromToRotation(Vector3 from, Vector3 to)
    {
        from = from.normalized;
        to = to.normalized;
        float dot = Vector3.Dot(from, to);
        // For opposite directions the cross product vanishes and every axis at right angles will
        // do. It is made with up, or with right when from lies too close to up.
        if (dot < -0.99999f)
            return AngleAxis(180, Vector3.Cross(from, MathF.Abs(from.y) < 0.9f ? Vector3.up : Vector3.right));
        Vector3 axis = Vector3.Cross(from, to);
        // The cross product has length sin and w is 1 + cos of the full angle; their ratio is the
        // tangent of half the angle, so normalizing gives the turn without trigonometry.
        return new Rotation(axis.x, axis.y, axis.z, 1 + dot).normalized;
    }

    /// <summary>Length 1. All zeros, as an unset field has it, counts as no rotation.</summary>
    public readonly Rotation normalized
    {
        get
        {
            float length = MathF.Sqrt(x * x + y * y + z * z + w * w);
            return length < 1e-12f ? identity : new Rotation(x / length, y / length, z / length, w / length);
        }
    }

    /// <summary>
    /// Degrees about each axis, in [0, 360). Angles within 0.01 of a whole degree are that degree: games compare them
    /// with 0, 90, 180 and 270.
    /// </summary>
    public Vector3 eulerAngles
    {
        readonly get
        {
            Rotation q = normalized;
            // The sine of the angle about x. Near 1 or -1, y and z turn about the same line and
            // cannot be told apart, so y takes the whole turn and z is 0: Euler(90, 30, 10) reads
            // back as (90, 20, 0). The limit also keeps Asin within its domain.
            float sinX = 2 * (q.w * q.x - q.y * q.z);
            Vector3 angles;
            if (MathF.Abs(sinX) > 0.999999f)
                angles = new Vector3(90 * MathF.Sign(sinX), 2 * MathF.Atan2(q.y, q.w) * Maths.ToDegrees, 0);
            else
                angles = new Vector3(
                    MathF.Asin(sinX) * Maths.ToDegrees,
                    MathF.Atan2(2 * (q.w * q.y + q.x * q.z), 1 - 2 * (q.x * q.x + q.y * q.y)) * Maths.ToDegrees,
                    MathF.Atan2(2 * (q.w * q.z + q.x * q.y), 1 - 2 * (q.x * q.x + q.z * q.z)) * Maths.ToDegrees);
            return new Vector3(Snap(angles.x), Snap(angles.y), Snap(angles.z));
        }
        set => this = Euler(value);
    }

    static float Snap(float degrees)
    {
        // Rounding comes before wrapping, so that 359.995 becomes 360 and then 0, and -0.004
        // becomes 0 rather than nearly 360. -90 wraps to 270.
        float whole = MathF.Round(degrees);
        if (MathF.Abs(degrees - whole) < 0.01f) degrees = whole;
        degrees = Maths.Repeat(degrees, 360);
        return degrees >= 360 ? 0 : degrees;
    }

    public static Rotation Inverse(Rotation q)
    {
        // Negating the axis inverts a turn only at length 1.
        q = q.normalized;
        return new Rotation(-q.x, -q.y, -q.z, q.w);
    }

    public static float Dot(Rotation a, Rotation b) => a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w;

    /// <summary>The angle between two rotations, 0 to 180 degrees.</summary>
    public static float Angle(Rotation a, Rotation b)
    {
        // The absolute value treats q and -q as one turn; Min guards Acos against rounding just
        // above 1.
        float dot = MathF.Min(MathF.Abs(Dot(a.normalized, b.normalized)), 1);
        // Turns less than about 0.16 degrees apart count as equal, and RotateTowards then returns
        // its target.
        return dot > 0.999999f ? 0 : MathF.Acos(dot) * 2 * Maths.ToDegrees;
    }

    /// <summary>Between two rotations, the shortest way at even speed.</summary>
    public static Rotation Slerp(Rotation a, Rotation b, float share) => SlerpUnclamped(a, b, Maths.Clamp01(share));

    public static Rotation SlerpUnclamped(Rotation a, Rotation b, float share)
    {
        a = a.normalized;
        b = b.normalized;
        float dot = Dot(a, b);
        // A negative dot means the long way round; flipping b's share takes the short one.
        float sign = dot < 0 ? -1 : 1;
        dot = MathF.Abs(dot);
        float fromA = 1 - share, fromB = share;
        // Below about 3.6 degrees of turn the sine is too small to divide by, and a straight mix,
        // normalized at the end, is near enough.
        if (dot < 0.9995f)
        {
            float angle = MathF.Acos(dot), sin = MathF.Sin(angle);
            fromA = MathF.Sin((1 - share) * angle) / sin;
            fromB = MathF.Sin(share * angle) / sin;
        }
        fromB *= sign;
        return new Rotation(
            a.x * fromA + b.x * fromB, a.y * fromA + b.y * fromB,
            a.z * fromA + b.z * fromB, a.w * fromA + b.w * fromB).normalized;
    }

    public static Rotation Lerp(Rotation a, Rotation b, float share) => Slerp(a, b, share);

    public static Rotation RotateTowards(Rotation from, Rotation to, float degrees)
    {
        float angle = Angle(from, to);
        // From 0 to 90 degrees with a step of 30 the share is 1/3. A step that reaches the target
        // returns it exactly, so repeated calls do not swing past.
        return angle <= degrees || angle == 0 ? to : SlerpUnclamped(from, to, degrees / angle);
    }

    /// <summary>First b, then a.</summary>
    public static Rotation operator *(Rotation a, Rotation b) => new(
        a.w * b.x + a.x * b.w + a.y * b.z - a.z * b.y,
        a.w * b.y + a.y * b.w + a.z * b.x - a.x * b.z,
        a.w * b.z + a.z * b.w + a.x * b.y - a.y * b.x,
        a.w * b.w - a.x * b.x - a.y * b.y - a.z * b.z);

    public static Vector3 operator *(Rotation q, Vector3 v)
    {
        var axis = new Vector3(q.x, q.y, q.z);
        // Equals q * v * inverse(q) at length 1, with fewer multiplications. A quarter turn about
        // y takes (0, 0, 1) to (1, 0, 0).
        Vector3 t = 2 * Vector3.Cross(axis, v);
        return v + q.w * t + Vector3.Cross(axis, t);
    }

    /// <summary>
    /// Tolerant for length 1. The exact comparison is needed for two unset values, whose dot is 0.
    /// A rotation and its negative do not count as equal here, though Angle gives 0 for them.
    /// </summary>
    public static bool operator ==(Rotation a, Rotation b) => Dot(a, b) > 0.999999f || a.Equals(b);
    public static bool operator !=(Rotation a, Rotation b) => !(a == b);

    public static implicit operator System.Numerics.Quaternion(Rotation q) => new(q.x, q.y, q.z, q.w);
    public static implicit operator Rotation(System.Numerics.Quaternion q) => new(q.X, q.Y, q.Z, q.W);

    /// <summary>
    /// Exact by component, to agree with GetHashCode; == is wider.
    /// </summary>
    public readonly bool Equals(Rotation o) => x.Equals(o.x) && y.Equals(o.y) && z.Equals(o.z) && w.Equals(o.w);
    public override readonly bool Equals(object other) => other is Rotation q && Equals(q);
    public override readonly int GetHashCode() => HashCode.Combine(x, y, z, w);
    public override readonly string ToString() =>
        "(" + ValueText.Of(x) + ", " + ValueText.Of(y) + ", " + ValueText.Of(z) + ", " + ValueText.Of(w) + ")";
}
