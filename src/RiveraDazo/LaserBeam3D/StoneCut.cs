using Clipper2Lib;

namespace LaserBeam3D;

/// <summary>What a cut leaves of a stone. Outlines are closed lines, and one inside another is a hole.</summary>
public static class StoneCut
{
    /// <summary>Places behind the point with which outlines are counted.</summary>
    const int Places = 5;

    /// <summary>Square metres: less is dust.</summary>
    const float Dust = 0.006f;

    /// <summary>Metres by which an outline may change to get fewer corners.</summary>
    const double Slack = 0.004;

    /// <returns>The parts that are left, each with its holes, the largest first; null when the cut touches nothing.</returns>
    public static List<Vector2[][]> Subtract(Vector2[][] paths, Vector2 from, Vector2 to, float width)
    {
        PathsD stone = Read(paths);
        // A line of one point would have no width.
        if (from == to) to.x += Spot;
        PathsD cut = Clipper.InflatePaths([[new PointD(from.x, from.y), new PointD(to.x, to.y)]], width / 2, JoinType.Round, EndType.Round, precision: Places);
        var left = new PolyTreeD();
        Clipper.BooleanOp(ClipType.Difference, stone, cut, left, FillRule.EvenOdd, Places);
        var parts = new List<Vector2[][]>();
        Collect(left, parts);
        float before = Area(paths), after = parts.Sum(Area);
        if (before - after < Least) return null;
        parts.RemoveAll(part => Area(part) < Dust);
        parts.Sort((a, b) => Area(b).CompareTo(Area(a)));
        return parts;
    }

    const float Spot = 0.001f, Least = 0.00001f;

    static void Collect(PolyPathD holder, List<Vector2[][]> parts)
    {
        foreach (PolyPathD outline in holder.Cast<PolyPathD>())
        {
            var part = new List<Vector2[]> { Write(outline.Polygon) };
            foreach (PolyPathD hole in outline.Cast<PolyPathD>())
            {
                part.Add(Write(hole.Polygon));
                Collect(hole, parts);
            }
            part.RemoveAll(path => path.Length < 3);
            if (part.Count > 0) parts.Add([.. part]);
        }
    }

    /// <summary>Without its holes, in square metres.</summary>
    public static float Area(Vector2[][] paths)
    {
        float outer = 0, all = 0;
        foreach (Vector2[] path in paths)
        {
            float area = (float)Math.Abs(Clipper.Area(Read(path)));
            (outer, all) = (MathF.Max(outer, area), all + area);
        }
        return outer * 2 - all;
    }

    /// <summary>The surface in triangles, three points each, clockwise; shrunk by some metres.</summary>
    public static Vector2[] Fill(Vector2[][] paths, float inset = 0)
    {
        PathsD outline = Read(paths);
        if (inset > 0) outline = Clipper.InflatePaths(Clipper.Union(outline, FillRule.EvenOdd), -inset, JoinType.Miter, EndType.Polygon, precision: Places);
        if (outline.Count == 0 || Clipper.Triangulate(outline, Places, out PathsD triangles) != TriangulateResult.success) return [];
        var points = new List<Vector2>();
        foreach (PathD triangle in triangles)
        {
            if (Clipper.Area(triangle) > 0) triangle.Reverse();
            points.AddRange(triangle.Select(p => new Vector2((float)p.x, (float)p.y)));
        }
        return [.. points];
    }

    static PathsD Read(Vector2[][] paths) => [.. paths.Select(Read)];
    static PathD Read(Vector2[] path) => [.. path.Select(p => new PointD(p.x, p.y))];
    static Vector2[] Write(PathD path) => [.. Clipper.SimplifyPath(path, Slack).Select(p => new Vector2((float)p.x, (float)p.y))];
}
