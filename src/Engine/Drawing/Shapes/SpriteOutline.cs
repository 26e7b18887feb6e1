using Clipper2Lib;

namespace Engine;

/// <summary>Covers what is to be seen in a part of a picture, and little more. Holes are filled.</summary>
static class SpriteOutline
{
    /// <summary>Fainter pixels are air: soft shadows and the last of a smooth edge.</summary>
    const byte Air = 25;

    /// <summary>Larger pictures are looked at in blocks of pixels, so that it takes a moment only.</summary>
    const int MostCells = 512;

    /// <summary>What is smaller is dust, as a share of the whole rectangle.</summary>
    const double Dust = 0.0005;

    // Outlines are computed in whole numbers.
    const int Fine = 16;

    /// <summary>Triangles over all that is to be seen, in pixels from the rectangle's lower left corner.</summary>
    /// <param name="triangles">Clockwise triples of places in the list of points; none when nothing is to be seen.</param>
    public static List<Vector2> Cover(Picture picture, Rect part, out List<int> triangles)
    {
        int width = (int)part.width, height = (int)part.height, longest = Math.Max(width, height);
        double least = Dust * width * height * Fine * Fine, slack = Fine * (1 + longest / 300.0);
        Paths64 strips = Strips(picture, (int)part.x, (int)part.y, width, height, (longest + MostCells - 1) / MostCells);
        Paths64 shapes = [.. Clipper.Union(strips, FillRule.NonZero).Where(p => Clipper.Area(p) > least)];
        // Simpler lines cut corners off. Half as far outwards, they lose next to nothing and take in next to no air.
        Paths64 wider = Clipper.InflatePaths(Clipper.SimplifyPaths(shapes, slack), slack / 2, JoinType.Miter, EndType.Polygon);
        Paths64 whole = [new Rect64(0, 0, width * Fine, height * Fine).AsPath()];
        Paths64 outlines = Clipper.Intersect([.. wider.Where(Clipper.IsPositive)], whole, FillRule.NonZero);

        var points = new List<Vector2>();
        triangles = new();
        // Even triangles: games add up their areas, and thin ones would cost accuracy.
        if (outlines.Count == 0 || Clipper.Triangulate(outlines, out Paths64 found) != TriangulateResult.success) return points;
        var known = new Dictionary<Point64, int>();
        foreach (Path64 triangle in found)
        {
            if (Clipper.IsPositive(triangle)) triangle.Reverse();
            foreach (Point64 corner in triangle)
            {
                if (known.TryAdd(corner, points.Count)) points.Add(new Vector2(corner.X, corner.Y) / Fine);
                triangles.Add(known[corner]);
            }
        }
        return points;
    }

    /// <summary>A rectangle for each row of neighbours that are to be seen.</summary>
    static Paths64 Strips(Picture picture, int left, int low, int width, int height, int cell)
    {
        Color32[] pixels = picture.ToShow();
        var strips = new Paths64();
        for (int y = 0; y < height; y += cell)
            for (int x = 0, from = -1; x < width + cell; x += cell)
            {
                bool shown = x < width && IsShown(x, y);
                if (shown && from < 0) from = x;
                if (shown || from < 0) continue;
                strips.Add(new Rect64(from * Fine, y * Fine, Math.Min(x, width) * Fine, Math.Min(y + cell, height) * Fine).AsPath());
                from = -1;
            }
        return strips;

        bool IsShown(int x, int y)
        {
            for (int v = y; v < Math.Min(y + cell, height); v++)
                for (int u = x; u < Math.Min(x + cell, width); u++)
                    if (pixels[(low + v) * picture.width + left + u].a > Air) return true;
            return false;
        }
    }
}
