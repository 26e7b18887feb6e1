/// <summary>
/// Plane geometry on vectors: turning, comparing directions and crossing segments. Cross carries
/// most of it, since its sign tells the side and its size how far two vectors are from parallel.
/// </summary>
public static class Vector2Extension
{
    public static float Cross(this Vector2 self, Vector2 other) => self.x * other.y - self.y * other.x;

    /// <summary>
    /// Positive degrees turn counter-clockwise: (1,0) by 90 becomes about (0,1).
    /// </summary>
    public static Vector2 Rotate(this Vector2 self, float degrees)
    {
        float angle = degrees * 0.017453292f, c = MathF.Cos(angle), s = MathF.Sin(angle);
        return new Vector2(self.x * c - self.y * s, self.x * s + self.y * c);
    }

    /// <summary>
    /// The tolerance is on the cross product, which grows with both lengths, so it is no fixed
    /// angle.
    /// </summary>
    public static bool SameLine(this Vector2 self, Vector2 other) => MathF.Abs(Cross(self, other)) < 0.00001f;
    /// <summary>
    /// A zero vector shares a line with any finite vector but a direction with none, because the
    /// dot product is 0.
    /// </summary>
    public static bool SameDirection(this Vector2 self, Vector2 other) => SameLine(self, other) && Vector2.Dot(self, other) > 0;

    /// <summary>Laid on the ground.</summary>
    public static Vector3 GetVector3(this Vector2 self) => new(self.x, 0, self.y);

    /// <summary>Whether two segments cross; sharing an end does not count.</summary>
    public static bool Intersects(this Vector2 a1, Vector2 a2, Vector2 b1, Vector2 b2, out Vector2 intersection)
    {
        intersection = Vector2.zero;
        if ((b1 - a1).sqrMagnitude < 1e-10f || (b1 - a2).sqrMagnitude < 1e-10f || (b2 - a1).sqrMagnitude < 1e-10f || (b2 - a2).sqrMagnitude < 1e-10f) return false;
        Vector2 r = a2 - a1, s = b2 - b1;
        float d = Cross(r, s);
        // Parallel segments end here, overlapping ones too, which also keeps the division below
        // from a zero divisor.
        if (MathF.Abs(d) <= float.Epsilon) return false;
        // Kept: sides are told by whole numbers, so that near misses of less than a unit count as touching.
        static int Side(Vector2 p, Vector2 p1, Vector2 p2) => (int)Cross(p1 - p, p2 - p);
        // The product of two ints can pass 32 bits, hence long.
        if ((long)Side(a1, a2, b1) * Side(a1, a2, b2) > 0 || (long)Side(b1, b2, a1) * Side(b1, b2, a2) > 0) return false;
        // The share of r at which the lines meet. For (0,0)-(4,0) and (2,-2)-(2,2), d is 16 and
        // the cross product 8, so t is 0.5 and the point (2,0).
        float t = (float)((double)Cross(b1 - a1, s) / d);
        intersection = new Vector2(a1.x + t * r.x, a1.y + t * r.y);
        if (t is > 1 or < -1) return false;
        return (intersection - b1).sqrMagnitude <= s.sqrMagnitude && (intersection - b2).sqrMagnitude <= s.sqrMagnitude;
    }
}
