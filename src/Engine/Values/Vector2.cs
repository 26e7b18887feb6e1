/*
 * Float pairs for places and directions in a plane. Angles are worked out by Vector3, through the
 * implicit conversion that puts 0 in z, so its rules for vectors without length hold here too.
 * Length, normalizing, stepping and the tolerant == all come down to sqrMagnitude. Operators and
 * static methods return new values, while Normalize and the index setter change the vector they
 * are called on.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>2 floats. <c>==</c> is true within 0.00001, <see cref="Equals(Vector2)"/> only for the same numbers.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vector2 : IEquatable<Vector2>
{
    public float x, y;

    public Vector2(float x, float y) { this.x = x; this.y = y; }

    public static Vector2 zero => default;
    public static Vector2 one => new(1, 1);
    public static Vector2 up => new(0, 1);
    public static Vector2 down => new(0, -1);
    public static Vector2 left => new(-1, 0);
    public static Vector2 right => new(1, 0);

    /// <summary>
    /// Drops z without a cast: (1, 2, 3) becomes (1, 2), and the way back gives (1, 2, 0).
    /// </summary>
    public static implicit operator Vector2(Vector3 v) => new(v.x, v.y);
    public static implicit operator Vector3(Vector2 v) => new(v.x, v.y, 0);

    /// <summary>The angle between two directions, 0 to 180 degrees.</summary>
    public static float Angle(Vector2 a, Vector2 b) => Vector3.Angle(a, b);

    /// <summary>The angle from one direction to another, counter-clockwise positive, -180 to 180 degrees.</summary>
    public static float SignedAngle(Vector2 from, Vector2 to) =>
        Angle(from, to) * (from.x * to.y - from.y * to.x < 0 ? -1 : 1);

    public float this[int index]
    {
        readonly get => index switch { 0 => x, 1 => y, _ => throw new IndexOutOfRangeException("Vector2 has the places 0 to 1, not " + index) };
        set
        {
            switch (index)
            {
                case 0: x = value; break;
                case 1: y = value; break;
                default: throw new IndexOutOfRangeException("Vector2 has the places 0 to 1, not " + index);
            }
        }
    }

    public readonly float sqrMagnitude => x * x + y * y;
    public readonly float magnitude => MathF.Sqrt(sqrMagnitude);

    /// <summary>Length 1, or zero for a vector too short to have a direction.</summary>
    public readonly Vector2 normalized
    {
        get
        {
            float length = magnitude;
            // The threshold keeps the division away from zero; a NaN length fails the comparison
            // and gives zero too. (3, 4) has length 5 and becomes (0.6, 0.8).
            return length > 0.00001f ? this / length : zero;
        }
    }

    public void Normalize() => this = normalized;

    public static float Dot(Vector2 a, Vector2 b) => a.x * b.x + a.y * b.y;
    public static float Distance(Vector2 a, Vector2 b) => (a - b).magnitude;
    public static Vector2 Lerp(Vector2 a, Vector2 b, float share) => LerpUnclamped(a, b, Math.Clamp(share, 0f, 1f));
    public static Vector2 LerpUnclamped(Vector2 a, Vector2 b, float share) => a + (b - a) * share;
    /// <summary>
    /// Works on each component alone, so the result may be neither input: (1, 5) and (3, 2) give
    /// (1, 2).
    /// </summary>
    public static Vector2 Min(Vector2 a, Vector2 b) => new(MathF.Min(a.x, b.x), MathF.Min(a.y, b.y));
    public static Vector2 Max(Vector2 a, Vector2 b) => new(MathF.Max(a.x, b.x), MathF.Max(a.y, b.y));
    public static Vector2 Scale(Vector2 a, Vector2 b) => new(a.x * b.x, a.y * b.y);

    /// <summary>Goes from one place towards another, at most this far and never past it.</summary>
    public static Vector2 MoveTowards(Vector2 from, Vector2 to, float step)
    {
        Vector2 way = to - from;
        float length = way.magnitude;
        // The test for 0 matters with a negative step, where the first test fails and the division
        // would yield NaN. From (0, 0) to (3, 4) with step 2 the length is 5 and the result (1.2,
        // 1.6).
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    public static Vector2 operator +(Vector2 a, Vector2 b) => new(a.x + b.x, a.y + b.y);
    public static Vector2 operator -(Vector2 a, Vector2 b) => new(a.x - b.x, a.y - b.y);
    public static Vector2 operator -(Vector2 a) => new(-a.x, -a.y);
    public static Vector2 operator *(Vector2 a, float b) => new(a.x * b, a.y * b);
    public static Vector2 operator *(float b, Vector2 a) => a * b;
    public static Vector2 operator *(Vector2 a, Vector2 b) => Scale(a, b);
    public static Vector2 operator /(Vector2 a, float b) => new(a.x / b, a.y / b);
    /// <summary>
    /// Compares squares to save the root: 1e-10 is 0.00001 squared. With a NaN component it is
    /// false, even for a vector and itself.
    /// </summary>
    public static bool operator ==(Vector2 a, Vector2 b) => (a - b).sqrMagnitude < 1e-10f;
    public static bool operator !=(Vector2 a, Vector2 b) => !(a == b);

    public static implicit operator System.Numerics.Vector2(Vector2 v) => new(v.x, v.y);
    public static implicit operator Vector2(System.Numerics.Vector2 v) => new(v.X, v.Y);

    /// <summary>
    /// float.Equals takes NaN as equal to NaN, unlike ==, so such a vector can still be found as a
    /// key.
    /// </summary>
    public readonly bool Equals(Vector2 other) => x.Equals(other.x) && y.Equals(other.y);
    public override readonly bool Equals(object other) => other is Vector2 v && Equals(v);
    /// <summary>
    /// Goes with Equals, not with ==: two vectors that are nearly the same can have different
    /// hashes and be separate keys.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(x, y);
    public override readonly string ToString() => "(" + ValueText.Of(x) + ", " + ValueText.Of(y) + ")";
}
