namespace Engine;

/// <summary>Cuts a flat outline into triangles.</summary>
static class Polygon
{
    /// <summary>Triples of places in <paramref name="outline"/>, which runs against the clock.</summary>
    public static List<int> Triangulate(IReadOnlyList<Vector2> outline)
    {
        var left = new List<int>();
        for (int i = 0; i < outline.Count; i++)
            if (i == 0 || (outline[i] - outline[left[^1]]).sqrMagnitude > 1e-12f) left.Add(i);
        var triangles = new List<int>();
        // Each round cuts one corner off that holds no other point.
        while (left.Count >= 3)
        {
            int best = -1;
            for (int i = 0; i < left.Count && best < 0; i++)
                if (IsEar(outline, left, i)) best = i;
            // Numbers too close to tell apart: any corner will do, and it has next to no area.
            if (best < 0) best = 0;
            triangles.AddRange([left[(best + left.Count - 1) % left.Count], left[best], left[(best + 1) % left.Count]]);
            left.RemoveAt(best);
        }
        return triangles;
    }

    static bool IsEar(IReadOnlyList<Vector2> outline, List<int> left, int i)
    {
        Vector2 a = outline[left[(i + left.Count - 1) % left.Count]], b = outline[left[i]], c = outline[left[(i + 1) % left.Count]];
        if (Side(a, b, c) <= 0) return false;
        foreach (int k in left)
        {
            Vector2 p = outline[k];
            // A bridge to a hole passes its two points twice.
            if (p.Equals(a) || p.Equals(b) || p.Equals(c)) continue;
            if (Side(a, b, p) >= 0 && Side(b, c, p) >= 0 && Side(c, a, p) >= 0) return false;
        }
        return true;
    }

    static float Side(Vector2 a, Vector2 b, Vector2 p) => (b.x - a.x) * (p.y - a.y) - (b.y - a.y) * (p.x - a.x);

    /// <summary>One outline that goes around a hole too: in by the shortest way, round the hole, and back.</summary>
    public static List<Vector2> WithHole(List<Vector2> outline, List<Vector2> hole)
    {
        int from = 0, to = 0;
        float nearest = float.MaxValue;
        for (int i = 0; i < outline.Count; i++)
            for (int k = 0; k < hole.Count; k++)
                if ((outline[i] - hole[k]).sqrMagnitude is var way && way < nearest) (nearest, from, to) = (way, i, k);
        var joined = outline.GetRange(0, from + 1);
        for (int k = 0; k <= hole.Count; k++) joined.Add(hole[(to + k) % hole.Count]);
        joined.AddRange(outline.GetRange(from, outline.Count - from));
        return joined;
    }
}
