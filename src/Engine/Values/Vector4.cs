/*
 * Float quadruples in which w is an ordinary fourth component: it counts in length, dot product,
 * distance and equality like the others. Vector3 converts both ways without a cast, gaining a 0 or
 * losing w. Lerp, MoveTowards and == are built from the operators and sqrMagnitude, so a change to
 * those reaches them all.
 */
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>4 floats. <c>==</c> is true within 0.00001, <see cref="Equals(Vector4)"/> only for the same numbers.</summary>
[StructLayout(LayoutKind.Sequential)]
public struct Vector4 : IEquatable<Vector4>
{
    public float x, y, z, w;

    public Vector4(float x, float y, float z, float w) { this.x = x; this.y = y; this.z = z; this.w = w; }

    public static Vector4 zero => default;
    public static Vector4 one => new(1, 1, 1, 1);

    /// <summary>
    /// w becomes 0, not 1, so code that needs 1 there has to set it.
    /// </summary>
    public static implicit operator Vector4(Vector3 v) => new(v.x, v.y, v.z, 0);
    /// <summary>
    /// Drops w and does not divide by it: (2, 4, 6, 2) becomes (2, 4, 6).
    /// </summary>
    public static implicit operator Vector3(Vector4 v) => new(v.x, v.y, v.z);

    public float this[int index]
    {
        readonly get => index switch { 0 => x, 1 => y, 2 => z, 3 => w, _ => throw new IndexOutOfRangeException("Vector4 has the places 0 to 3, not " + index) };
        set
        {
            switch (index)
            {
                case 0: x = value; break;
                case 1: y = value; break;
                case 2: z = value; break;
                case 3: w = value; break;
                default: throw new IndexOutOfRangeException("Vector4 has the places 0 to 3, not " + index);
            }
        }
    }

    public readonly float sqrMagnitude => x * x + y * y + z * z + w * w;
    public readonly float magnitude => MathF.Sqrt(sqrMagnitude);

    /// <summary>Length 1, or zero for a vector too short to have a direction.</summary>
    public readonly Vector4 normalized
    {
        get
        {
            float length = magnitude;
            // w counts in the length: (0, 3, 0, 4) has length 5 and becomes (0, 0.6, 0, 0.8).
            // Anything up to the threshold gives zero instead of a division by almost nothing.
            return length > 0.00001f ? this / length : zero;
        }
    }

    public void Normalize() => this = normalized;

    public static float Dot(Vector4 a, Vector4 b) => a.x * b.x + a.y * b.y + a.z * b.z + a.w * b.w;
    public static float Distance(Vector4 a, Vector4 b) => (a - b).magnitude;
    /// <summary>
    /// A share outside 0 to 1 gives an end: 1.5 counts as 1. LerpUnclamped goes on past b instead.
    /// </summary>
    public static Vector4 Lerp(Vector4 a, Vector4 b, float share) => LerpUnclamped(a, b, Math.Clamp(share, 0f, 1f));
    public static Vector4 LerpUnclamped(Vector4 a, Vector4 b, float share) => a + (b - a) * share;
    public static Vector4 Min(Vector4 a, Vector4 b) => new(MathF.Min(a.x, b.x), MathF.Min(a.y, b.y), MathF.Min(a.z, b.z), MathF.Min(a.w, b.w));
    public static Vector4 Max(Vector4 a, Vector4 b) => new(MathF.Max(a.x, b.x), MathF.Max(a.y, b.y), MathF.Max(a.z, b.z), MathF.Max(a.w, b.w));
    public static Vector4 Scale(Vector4 a, Vector4 b) => new(a.x * b.x, a.y * b.y, a.z * b.z, a.w * b.w);

    /// <summary>Goes from one place towards another, at most this far and never past it.</summary>
    public static Vector4 MoveTowards(Vector4 from, Vector4 to, float step)
    {
        Vector4 way = to - from;
        float length = way.magnitude;
        // A step that reaches the target returns it exactly. A negative step moves away from it,
        // and the test for 0 then prevents 0 / 0 when both places are the same.
        return length <= step || length == 0 ? to : from + way / length * step;
    }

    public static Vector4 operator +(Vector4 a, Vector4 b) => new(a.x + b.x, a.y + b.y, a.z + b.z, a.w + b.w);
    public static Vector4 operator -(Vector4 a, Vector4 b) => new(a.x - b.x, a.y - b.y, a.z - b.z, a.w - b.w);
    public static Vector4 operator -(Vector4 a) => new(-a.x, -a.y, -a.z, -a.w);
    public static Vector4 operator *(Vector4 a, float b) => new(a.x * b, a.y * b, a.z * b, a.w * b);
    public static Vector4 operator *(float b, Vector4 a) => a * b;
    /// <summary>
    /// Component by component, giving a vector; Dot is the product that gives a number.
    /// </summary>
    public static Vector4 operator *(Vector4 a, Vector4 b) => Scale(a, b);
    public static Vector4 operator /(Vector4 a, float b) => new(a.x / b, a.y / b, a.z / b, a.w / b);
    /// <summary>
    /// The squared distance is held against 0.00001 squared, over all four components together:
    /// being off by 0.000008 in both x and w is already too far (1.28e-10).
    /// </summary>
    public static bool operator ==(Vector4 a, Vector4 b) => (a - b).sqrMagnitude < 1e-10f;
    public static bool operator !=(Vector4 a, Vector4 b) => !(a == b);

    public static implicit operator System.Numerics.Vector4(Vector4 v) => new(v.x, v.y, v.z, v.w);
    public static implicit operator Vector4(System.Numerics.Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>
    /// Compares each float by its own Equals, so NaN equals NaN and there is no tolerance.
    /// </summary>
    public readonly bool Equals(Vector4 other) => x.Equals(other.x) && y.Equals(other.y) && z.Equals(other.z) && w.Equals(other.w);
    public override readonly bool Equals(object other) => other is Vector4 v && Equals(v);
    /// <summary>
    /// Built from the same four values as Equals, so equal vectors share a hash; a component left
    /// out of Equals must go here too.
    /// </summary>
    public override readonly int GetHashCode() => HashCode.Combine(x, y, z, w);
    public override readonly string ToString() => "(" + ValueText.Of(x) + ", " + ValueText.Of(y) + ", " + ValueText.Of(z) + ", " + ValueText.Of(w) + ")";
}
