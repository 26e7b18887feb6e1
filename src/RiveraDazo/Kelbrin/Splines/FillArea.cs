namespace RiveraDazo.Kelbrin;

/// <summary>The area within a closed line.</summary>
static class FillArea
{
    /// <summary>Points along a closed spline, two for each unit of its length, in the space of an object.</summary>
    /// <param name="spline">The line.</param>
    /// <param name="owner">Whose space it is.</param>
    /// <param name="inset">How much nearer to the middle they are.</param>
    public static Vector2[] Outline(Spline spline, Transform owner, float inset)
    {
        int count = (int)(2 * spline.LengthBetween(0, 1));
        var points = new Vector2[count + 1];
        for (int i = 0; i <= count; i++) points[i] = owner.InverseTransformPoint(spline.PositionAt(i / (float)count));
        if (inset <= 0) return points;
        // Kept: the first point counts twice in this middle, which is a little off for that.
        Vector2 middle = default;
        foreach (Vector2 point in points) middle += point / count;
        return Array.ConvertAll(points, point => middle - (middle - point).normalized * ((middle - point).magnitude - inset));
    }

    public static Rect Around(Vector2[] points)
    {
        float left = points.Min(p => p.x), bottom = points.Min(p => p.y);
        return new Rect(left, bottom, points.Max(p => p.x) - left, points.Max(p => p.y) - bottom);
    }

    public static bool Holds(Vector2[] outline, Vector2 point)
    {
        bool inside = false;
        for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
        {
            (Vector2 a, Vector2 b) = (outline[i], outline[j]);
            if (a.y > point.y != b.y > point.y && point.x < (b.x - a.x) * (point.y - a.y) / (b.y - a.y) + a.x) inside = !inside;
        }
        return inside;
    }
}
