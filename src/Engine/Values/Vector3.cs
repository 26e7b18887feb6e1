/*
 * Float triples for places and directions in space, with the geometry that Vector2 borrows for its
 * angles. Dot, Cross and sqrMagnitude are the base: Angle, Project and Slerp are built on them,
 * and RotateTowards on Angle and Slerp. Angle and SignedAngle give degrees, while RotateTowards
 * takes radians. Vectors too short to have a direction are caught by small thresholds before a
 * division, so those paths return a plain value instead of NaN.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>3 floats. <c>==</c> is true within 0.00001, <see cref="Equals(Vector3)"/> only for the same numbers.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vector3 : IEquatable<Vector3>
{
    public float x, y, z;

    public Vector3(float x, float y, float z) { this.x = x; this.y = y; this.z = z; }

    public static Vector3 zero => default;
    public static Vector3 one => new(1, 1, 1);
    public static Vector3 up => new(0, 1, 0);
    public static Vector3 down => new(0, -1, 0);
    public static Vector3 left => new(-1, 0, 0);
    public static Vector3 right => new(1, 0, 0);
    public static Vector3 forward => new(0, 0, 1);
    public static Vector3 back => new(0, 0, -1);

    public Vector3(float x, float y) : this(x, y, 0) { }

    /// <summary>
    /// Perpendicular to both, zero when they are parallel, and of opposite sign when the inputs are
    /// swapped: right with up gives forward, up with right gives back.
    /// </summary>
    public static Vector3 Cross(Vector3 a, Vector3 b) =>
        new(a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x);

    /// <summary>The angle between two directions, 0 to 180 degrees; 0 when one has no length.</summary>
    public static float Angle(Vector3 a, Vector3 b)
    {
        // One root of the product of the squares is the product of both lengths, so neither input
        // has to be normalized.
        float lengths = MathF.Sqrt(a.sqrMagnitude * b.sqrMagnitude);
        // Rounding can push the quotient slightly past 1, where Acos returns NaN, hence the clamp.
        // For (1, 0, 0) and (1, 1, 0) it is 1 / 1.4142 = 0.7071, which is 45 degrees.
        return lengths < 1e-15f ? 0 : MathF.Acos(Math.Clamp(Dot(a, b) / lengths, -1f, 1f)) * Maths.ToDegrees;
    }

    /// <summary>The angle from one direction to another, clockwise positive when looking along the axis.</summary>
    public static float SignedAngle(Vector3 from, Vector3 to, Vector3 axis) =>
        Angle(from, to) * (Dot(axis, Cross(from, to)) < 0 ? -1 : 1);

    public static Vector3 Project(Vector3 v, Vector3 onto)
    {
        float length = onto.sqrMagnitude;
        // Dividing by the squared length lets onto have any length: (3, 4, 0) onto (2, 0, 0) is 6
        // / 4 = 1.5 times onto, so (3, 0, 0).
        return length < 1e-15f ? zero : onto * (Dot(v, onto) / length);
    }

    /// <summary>
    /// Takes away the part along the normal, which may have any length; a zero normal leaves v as
    /// it is.
    /// </summary>
    public static Vector3 ProjectOnPlane(Vector3 v, Vector3 normal) => v - Project(v, normal);
    /// <summary>
    /// The normal must have length 1, because nothing here divides by its length: (1, -1, 0) on up
    /// gives (1, 1, 0).
    /// </summary>
    public static Vector3 Reflect(Vector3 v, Vector3 normal) => v - 2 * Dot(v, normal) * normal;

    /// <summary>Turns one direction towards another by at most this many radians, and its length by at most this much.</summary>
    public static Vector3 RotateTowards(Vector3 from, Vector3 to, float radians, float lengthStep)
    {
        // Angle answers in degrees, but the limit it is compared with is in radians.
        float angle = Angle(from, to) * Maths.ToRadians;
        // Length and direction are stepped apart from each other and joined only in the returned
        // product.
        float length = Maths.MoveTowards(from.magnitude, to.magnitude, lengthStep);
        // Keeps a vanishing angle out of the division below.
        if (angle < 1e-6f) return to.normalized * length;
        // The share of the arc is capped at 1, so the turn ends at the target: 0.5 radians of a
        // right angle (1.5708) is a share of 0.318. Slerp clamps a negative share to 0.
        return Slerp(from.normalized, to.normalized, MathF.Min(1, radians / angle)).normalized * length;
    }

    /// <summary>Between two vectors along the arc; the length changes evenly.</summary>
    public static Vector3 Slerp(Vector3 a, Vector3 b, float share)
    {
        share = Math.Clamp(share, 0f, 1f);
        float la = a.magnitude, lb = b.magnitude;
        // Without a length there is no direction to turn, so it goes straight.
        if (la < 0.00001f || lb < 0.00001f) return LerpUnclamped(a, b, share);
        Vector3 from = a / la, to = b / lb;
        float dot = Math.Clamp(Dot(from, to), -1f, 1f);
        // Below about a quarter of a degree the arc is almost a line, and the side vector would
        // come from a remainder too small to trust.
        if (dot > 0.99999f) return LerpUnclamped(a, b, share);
        // The unit vector at right angles to from, on the side of to. For opposite vectors that
        // remainder vanishes and any perpendicular will do.
        Vector3 side = dot < -0.99999f ? AnySide(from) : (to - from * dot).normalized;
        float angle = MathF.Acos(dot) * share;
        // Walks the arc in the plane of from and side. Halfway from (1, 0, 0) to (0, 3, 0) the
        // angle is 45 degrees and the length 2, so about (1.414, 1.414, 0).
        return (from * MathF.Cos(angle) + side * MathF.Sin(angle)) * (la + (lb - la) * share);
    }

    /// <summary>
    /// Expects length 1. A cross product with a parallel vector is zero, so a v close to up or down
    /// is crossed with right instead.
    /// </summary>
    static Vector3 AnySide(Vector3 v) => Cross(v, MathF.Abs(v.y) < 0.9f ? up : right).normalized;

    public float this[int index]
    {
        readonly get => index switch { 0 => x, 1 => y, 2 => z, _ => throw new IndexOutOfRangeException("Vector3 has the places 0 to 2, not " + index) };
        set
        {
            switch (index)
            {
                case 0: x = value; break;
                case 1: y = value; break;
                case 2: z = value; break;
                default: throw new IndexOutOfRangeException("Vector3 has the places 0 to 2, not " + index);
            }
        }
    }

    public readonly float sqrMagnitude => x * x + y * y + z * z;
    public readonly float magnitude => MathF.Sqrt(sqrMagnitude);

    /// <summary>Length 1, or zero for a vector too short to have a direction.</summary>
    public readonly Vector3 normalized
    {
        get
        {
            float length = magnitude;
            return length > 0.00001f ? this / length : zero;
        }
    }

    public void Normalize() => this = normalized;

    public static float Dot(Vector3 a, Vector3 b) => a.x * b.x + a.y * b.y + a.z * b.z;
    public static float Distance(Vector3 a, Vector3 b) => (a - b).magnitude;
    public static Vector3 Lerp(Vector3 a, Vector3 b, float share) => LerpUnclamped(a, b, Math.Clamp(share, 0f, 1f));
    public static Vector3 LerpUnclamped(Vector3 a, Vector3 b, float share) => a + (b - a) * share;
    public static Vector3 Min(Vector3 a, Vector3 b) => new(MathF.Min(a.x, b.x), MathF.Min(a.y, b.y), MathF.Min(a.z, b.z));
    public static Vector3 Max(Vector3 a, Vector3 b) => new(MathF.Max(a.x, b.x), MathF.Max(a.y, b.y), MathF.Max(a.z, b.z));
    public static Vector3 Scale(Vector3 a, Vector3 b) => new(a.x * b.x, a.y * b.y, a.z * b.z);

    /// <summary>Goes from one place towards another, at most this far and never past it.</summary>
    public static Vector3 MoveTowards(Vector3 from, Vector3 to, float step)
    {
        Vector3 way = to - from;
        float length = way.magnitude;
        // Returning the target itself avoids rounding at the end, so repeated steps do arrive
        // exactly.
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    public static Vector3 operator +(Vector3 a, Vector3 b) => new(a.x + b.x, a.y + b.y, a.z + b.z);
    public static Vector3 operator -(Vector3 a, Vector3 b) => new(a.x - b.x, a.y - b.y, a.z - b.z);
    public static Vector3 operator -(Vector3 a) => new(-a.x, -a.y, -a.z);
    public static Vector3 operator *(Vector3 a, float b) => new(a.x * b, a.y * b, a.z * b);
    public static Vector3 operator *(float b, Vector3 a) => a * b;
    public static Vector3 operator *(Vector3 a, Vector3 b) => Scale(a, b);
    public static Vector3 operator /(Vector3 a, float b) => new(a.x / b, a.y / b, a.z / b);
    /// <summary>
    /// Nearness does not carry over: a == b and b == c do not promise a == c.
    /// </summary>
    public static bool operator ==(Vector3 a, Vector3 b) => (a - b).sqrMagnitude < 1e-10f;
    public static bool operator !=(Vector3 a, Vector3 b) => !(a == b);

    public static implicit operator System.Numerics.Vector3(Vector3 v) => new(v.x, v.y, v.z);
    public static implicit operator Vector3(System.Numerics.Vector3 v) => new(v.X, v.Y, v.Z);

    public readonly bool Equals(Vector3 other) => x.Equals(other.x) && y.Equals(other.y) && z.Equals(other.z);
    public override readonly bool Equals(object other) => other is Vector3 v && Equals(v);
    /// <summary>
    /// Fits the exact Equals; vectors that are only == may land in different buckets.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(x, y, z);
    public override readonly string ToString() => "(" + ValueText.Of(x) + ", " + ValueText.Of(y) + ", " + ValueText.Of(z) + ")";
}
