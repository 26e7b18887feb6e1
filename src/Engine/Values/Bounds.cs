/*
 * Holds a box as centre and half size, from which corners and full size are worked out at each
 * read. The growing methods go by way of the corners: they take the lower and the upper one of
 * both inputs and rebuild the box with MinMax. Contains and Intersects compare distances between
 * centres with half sizes, so they rely on extents that are not negative.
 */
namespace Engine;

/// <summary>A box along the axes: its centre and half its size.</summary>
public struct Bounds : IEquatable<Bounds>
{
    public Vector3 center, extents;

    public Bounds(Vector3 center, Vector3 size) { this.center = center; extents = size / 2; }

    public static Bounds MinMax(Vector3 min, Vector3 max) => new((min + max) / 2, max - min);

    public Vector3 size { readonly get => extents * 2; set => extents = value / 2; }
    public readonly Vector3 min => center - extents;
    public readonly Vector3 max => center + extents;

    /// <summary>
    /// A default box is a point at the origin, not an empty set: adding (4, 0, 0) to it gives
    /// centre 2 and half size 2 along x. To enclose points alone, start from the first of them.
    /// </summary>
    public void Encapsulate(Vector3 point) => this = MinMax(Vector3.Min(min, point), Vector3.Max(max, point));
    public void Encapsulate(Bounds other) => this = MinMax(Vector3.Min(min, other.min), Vector3.Max(max, other.max));
    /// <summary>
    /// The amount goes to the full size, so Expand(2) moves each face out by 1.
    /// </summary>
    public void Expand(float amount) => extents += Vector3.one * (amount / 2);

    public readonly bool Contains(Vector3 p)
    {
        Vector3 way = p - center;
        return MathF.Abs(way.x) <= extents.x && MathF.Abs(way.y) <= extents.y && MathF.Abs(way.z) <= extents.z;
    }

    public readonly bool Intersects(Bounds other)
    {
        // Boxes meet when, on all three axes, their centres are no further apart than both half
        // sizes together. Touching faces count, as the border does in Contains.
        Vector3 way = other.center - center, reach = other.extents + extents;
        return MathF.Abs(way.x) <= reach.x && MathF.Abs(way.y) <= reach.y && MathF.Abs(way.z) <= reach.z;
    }

    public readonly Vector3 ClosestPoint(Vector3 p) => Vector3.Min(Vector3.Max(p, min), max);

    /// <summary>The smallest box along the axes that holds this one after a placement.</summary>
    public readonly Bounds Transformed(Matrix m)
    {
        Vector3 e = extents;
        // Absolute values add up the furthest reach of the turned half edges, whatever their
        // signs: a quarter turn about z makes extents (1, 2, 3) into (2, 1, 3).
        return new Bounds
        {
            center = m.MultiplyPoint3x4(center),
            extents = new Vector3(
                MathF.Abs(m.m00) * e.x + MathF.Abs(m.m01) * e.y + MathF.Abs(m.m02) * e.z,
                MathF.Abs(m.m10) * e.x + MathF.Abs(m.m11) * e.y + MathF.Abs(m.m12) * e.z,
                MathF.Abs(m.m20) * e.x + MathF.Abs(m.m21) * e.y + MathF.Abs(m.m22) * e.z),
        };
    }

    public static bool operator ==(Bounds a, Bounds b) => a.center == b.center && a.extents == b.extents;
    public static bool operator !=(Bounds a, Bounds b) => !(a == b);
    public readonly bool Equals(Bounds o) => center.Equals(o.center) && extents.Equals(o.extents);
    public override readonly bool Equals(object other) => other is Bounds b && Equals(b);
    public override readonly int GetHashCode() => HashCode.Combine(center, extents);
    public override readonly string ToString() => "Center: " + center + ", Extents: " + extents;
}
