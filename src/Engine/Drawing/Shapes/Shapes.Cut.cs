/*
 * Builds the bodies that start from a flat outline (wedge, stairs, arch, gear, arrow, star, heart)
 * and also coin, gem and rock. Small methods list corners against the clock, Rim.Round and Rim.Fit
 * make them a line of points with normals in the wanted size, and Extrude or Pillow gives that
 * line depth. The builders append to the MeshBuilder they get and find neighbours by counting back
 * from the newest point, so the order of the loops is part of the result. Gem and Rock work around
 * a size of 1 and leave scaling to the placement their caller has set.
 */
namespace Engine;

/// <summary>Shapes that are cut out along an outline, and those with facets.</summary>
public static partial class Shapes
{
    /// <summary>Gives an outline depth along z, with edges rounded towards front and back.</summary>
    static void Extrude(MeshBuilder into, List<Rim> outline, List<Rim> hole, float depth, float round)
    {
        float half = depth / 2;
        // The bends of front and back may at most meet in the middle: depth 0.2 with round 0.3
        // bends by 0.1 and keeps no straight wall.
        round = MathF.Min(round, half);
        Walls(into, outline, half, round);
        if (hole is not null) Walls(into, hole, half, round);

        // The faces are smaller than the outline by the rounding, which is just where the first
        // and last row of Walls end, so no gap opens. Normals of a hole point into the opening, so
        // the same step widens the hole.
        List<Vector2> edge = outline.ConvertAll(r => r.point - r.normal * round);
        if (hole is not null) edge = Polygon.WithHole(edge, hole.ConvertAll(r => r.point - r.normal * round));
        List<int> triangles = Polygon.Triangulate(edge);
        foreach (int side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The triangles count from 0 within the edge, so each face adds the number of its
            // first point. Faces have points apart from the walls because their normals look
            // straight along z.
            int first = into.count;
            foreach (Vector2 p in edge) into.Point(new Vector3(p.x, p.y, half * side), new Vector3(0, 0, side), new Vector2(p.x + 0.5f, p.y + 0.5f));
            for (int i = 0; i < triangles.Count; i += 3) into.Triangle(first + triangles[i], first + triangles[i + 1], first + triangles[i + 2]);
        }
    }

    /// <summary>
    /// Goes once around the outline, with a column of points from back to front at each place. The
    /// first place comes again at the end with the full length as its texture coordinate; sharing
    /// it would squeeze the whole picture into the last strip.
    /// </summary>
    static void Walls(MeshBuilder into, List<Rim> outline, float half, float round)
    {
        int steps = round > 0 ? 4 : 0, rows = 2 * (steps + 1);
        float length = 0;
        for (int i = 0; i <= outline.Count; i++)
        {
            (Vector2 p, Vector2 n) = outline[i % outline.Count];
            if (i > 0) length += Vector2.Distance(p, outline[i - 1].point);
            for (int row = 0; row < rows; row++)
            {
                int side = row <= steps ? -1 : 1;
                // With 4 steps the ten rows have the angles 90, 67.5, 45, 22.5, 0 and then 0 to 90
                // again; the two zeros hold the straight wall between them. Without rounding two
                // rows remain, both at 0.
                float angle = steps == 0 ? 0 : (row <= steps ? steps - row : row - steps - 1) / (float)steps * MathF.PI / 2;
                (float sin, float cos) = MathF.SinCos(angle);
                float z = side * (half - round + round * sin);
                Vector2 at = p - n * (round * (1 - cos));
                int here = into.Point(new Vector3(at.x, at.y, z), new Vector3(n.x * cos, n.y * cos, side * sin), new Vector2(length, z + 0.5f));
                if (i > 0 && row > 0) into.Quad(here, here - 1, here - rows - 1, here - rows);
            }
        }
    }

    /// <summary>
    /// Side view with z drawn to the right: foot, then the high end, and the closing line back to
    /// the first corner is the slope. Add turns it so that right becomes z.
    /// </summary>
    static Corner[] Ramp(Vector3 size, float round)
    {
        float z = size.z / 2, y = size.y / 2;
        return [new(-z, -y, round), new(z, -y, round), new(z, y, round)];
    }

    /// <summary>
    /// Side view like Ramp, going down the steps from the high end. With 2 steps and a size of 1
    /// the corners after the top right are (0, 0.5), (0, 0) and (-0.5, 0).
    /// </summary>
    static List<Corner> Steps(Vector3 size, Measures m)
    {
        int count = Math.Max(1, m.count);
        float z = size.z / 2, y = size.y / 2;
        List<Corner> corners = [new(-z, -y, m.round), new(z, -y, m.round), new(z, y, m.round)];
        for (int i = count; i > 0; i--)
        {
            float front = -z + size.z * (i - 1) / count;
            corners.Add(new(front, -y + size.y * i / count, m.round));
            // The lowest step needs no inner corner: it would be the foot that opens the list.
            if (i > 1) corners.Add(new(front, -y + size.y * (i - 1) / count, m.round / 2));
        }
        return corners;
    }

    /// <summary>The upright shapes: drawn in a square of 1, then brought to size.</summary>
    static void Cut(MeshBuilder into, ShapeKind kind, Vector3 size, Measures m)
    {
        List<Rim> hole = null, outline;
        switch (kind)
        {
            case ShapeKind.Star:
                Pillow(into, Rim.Fit(Rim.Round(Rays(Math.Max(3, m.count), 0.56f, m.round), true), size), size.z / 2);
                return;
            case ShapeKind.Heart:
                Pillow(into, Rim.Fit(Rim.Round(HeartLine(m.round), true, 4), size), size.z / 2);
                return;
            case ShapeKind.Arch:
                // Drawn in real size, unlike the others here, so that the thickness of the wall is
                // a length and not a share.
                outline = Rim.Round(Gate(size.x / 2, size.y / 2, m.thick, m.round), true);
                break;
            case ShapeKind.Gear:
                outline = Rim.Round(Teeth(Math.Max(3, m.count), m.round), true, 3);
                hole = new();
                // Runs with the clock, against the direction of the teeth, and its normals point
                // to the middle, out of the material.
                for (int i = 24; i > 0; i--)
                {
                    Vector2 p = Around(i / 24f, 0.5f - m.thick).point;
                    // The hole does not pass through Rim.Fit below, so it is scaled here.
                    // Thickness is a share of the size: 0.3 leaves a radius of 0.2, which is 0.4
                    // in a gear 2 wide.
                    hole.Add(new Rim(new Vector2(p.x * size.x, p.y * size.y), -p.normalized));
                }
                break;
            default:
                const float Shaft = 0.2f, Head = 0.02f;
                outline = Rim.Round(
                [
                    new(-Shaft, -0.5f, m.round), new(Shaft, -0.5f, m.round), new(Shaft, Head, m.round / 2), new(0.5f, Head, m.round),
                    new(0, 0.5f, m.round), new(-0.5f, Head, m.round), new(-Shaft, Head, m.round / 2),
                ], true);
                break;
        }
        Extrude(into, Rim.Fit(outline, size), hole, size.z, m.round);
    }

    /// <summary>Blown up like a balloon: the outline drawn together towards the middle while it rises to front and back.</summary>
    static void Pillow(MeshBuilder into, List<Rim> outline, float half)
    {
        // Each place of the outline gives an arc from the point at -half over the outline itself,
        // in row 6, to the point at +half. The outline must be visible as a whole from its middle,
        // or the skin folds over itself.
        const int Rows = 12;
        for (int i = 0; i <= outline.Count; i++)
        {
            (Vector2 p, Vector2 n) = outline[i % outline.Count];
            for (int row = 0; row <= Rows; row++)
            {
                (float sin, float cos) = MathF.SinCos(row * MathF.PI / Rows);
                // At right angles to both the outline and the arc: times the arc's direction (p *
                // cos, half * sin) the two parts cancel out. It is not of length 1 here.
                Vector3 normal = new(n.x * half * sin, n.y * half * sin, -Vector2.Dot(p, n) * cos);
                int here = into.Point(new Vector3(p.x * sin, p.y * sin, -half * cos), normal, new Vector2(p.x * sin + 0.5f, p.y * sin + 0.5f));
                if (i > 0 && row > 0) into.Quad(here, here - 1, here - Rows - 2, here - Rows - 1);
            }
        }
    }

    /// <summary>A point on a circle, against the clock from the top.</summary>
    static Corner Around(float share, float radius, float round = 0)
    {
        (float sin, float cos) = MathF.SinCos(share * MathF.Tau);
        // A share of 0 is the top and 0.25 the left, so rising shares go against the clock.
        return new Corner(-sin * radius, cos * radius, round);
    }

    /// <summary>
    /// Tips and notches take turns, starting with a tip at the top: 5 rays give 10 corners, 36
    /// degrees apart, with notches at 0.28 for an inner share of 0.56.
    /// </summary>
    static List<Corner> Rays(int count, float inner, float round)
    {
        var corners = new List<Corner>();
        for (int i = 0; i < count * 2; i++) corners.Add(Around(i / (count * 2f), i % 2 == 0 ? 0.5f : 0.5f * inner, round));
        return corners;
    }

    /// <summary>
    /// Four corners for each tooth, placed in shares of its part of the turn. With 8 teeth a part
    /// is 45 degrees: the tip takes 17.1 of them, the foot 26.1, and 18.9 stay free up to the next
    /// tooth.
    /// </summary>
    static List<Corner> Teeth(int count, float round)
    {
        const float Foot = 0.38f;
        var corners = new List<Corner>();
        for (int i = 0; i < count; i++)
            foreach ((float at, float radius) in (ReadOnlySpan<(float, float)>)[(-0.29f, Foot), (-0.19f, 0.5f), (0.19f, 0.5f), (0.29f, Foot)])
                corners.Add(Around((i + at) / count, radius, round));
        return corners;
    }

    /// <summary>
    /// One line around both legs, so the opening is part of the outline and stays open at the
    /// ground. Outer and inner bend have the same centre, as y - x equals inY - inX, and the wall
    /// keeps its thickness over the top.
    /// </summary>
    static Corner[] Gate(float x, float y, float wall, float round)
    {
        float inX = x - wall, inY = y - wall;
        return
        [
            new(inX, -y, round), new(x, -y, round), new(x, y, x), new(-x, y, x), new(-x, -y, round),
            new(-inX, -y, round), new(-inX, inY, inX), new(inX, inY, inX),
        ];
    }

    static List<Corner> HeartLine(float round)
    {
        // Two round lobes, and lines from them that touch and meet in the tip.
        const float Lobe = 0.27f, Apart = 0.23f, High = 0.2f;
        List<Corner> corners = [new(0, -0.5f, round)];
        // At -40 degrees the line from the tip touches the lobe; at 150 it has reached the middle,
        // as 0.23 - 0.27 * 0.866 is about 0. The left lobe runs backwards to keep one direction
        // around.
        for (int degrees = -40; degrees <= 150; degrees += 10) corners.Add(OnLobe(degrees, 1));
        for (int degrees = 150; degrees >= -40; degrees -= 10) corners.Add(OnLobe(degrees, -1));
        return corners;

        static Corner OnLobe(int degrees, int side)
        {
            (float sin, float cos) = MathF.SinCos(degrees * Maths.ToRadians);
            return new Corner((Apart + Lobe * cos) * side, High + Lobe * sin, Lobe);
        }
    }

    /// <summary>A flat round body with a raised edge and a star on both faces.</summary>
    static void Coin(MeshBuilder into, Vector3 size, float round)
    {
        // The body is built round with the width as its measure, and the placement stretches it to
        // the height. Add puts the old placement back.
        Matrix upright = into.placement * Matrix.Scale(new Vector3(1, size.x == 0 ? 1 : size.y / size.x, 1));
        float r = size.x / 2, h = size.z / 2, edge = r * 0.76f, deep = h * 0.55f;
        into.placement = upright * Matrix.Rotate(Rotation.Euler(90, 0, 0));
        // Half a cut from axis to axis: sunken face, slope of 45 degrees, rim, and the same back.
        // The slope ends before the rim only while 0.45 * h is less than 0.24 * r.
        Turn(into, Rim.Round([new(0, -deep), new(edge, -deep, round / 3), new(edge + (h - deep), -h, round / 2), new(r, -h, round), new(r, h, round), new(edge + (h - deep), h, round / 2), new(edge, deep, round / 3), new(0, deep)], false), false);
        into.placement = upright;
        // A single star goes through the whole coin. Its middle rises to h, as high as the rim,
        // and so stands out of both sunken faces.
        Cut(into, ShapeKind.Star, new Vector3(r * 1.05f, r * 1.05f, h * 2), new Measures(default, 0.04f, 0, 5));
    }

    static void Gem(MeshBuilder into, int sides)
    {
        const float Table = 0.3f, Girdle = 0.18f;
        for (int i = 0; i < sides; i++)
        {
            // The upper ring is turned by half a side against the girdle, so triangles pointing up
            // and down take turns between them. Places past the last side simply come round again.
            Vector3 a = At(i, 0.5f, Girdle), b = At(i + 1, 0.5f, Girdle), c = At(i + 0.5f, Table, 0.5f), d = At(i + 1.5f, Table, 0.5f);
            // The corners do not keep one direction: a, b, c and b, c, d run opposite ways. Each
            // call gets zero, a point inside the body, along with them.
            into.Facet(Vector3.zero, a, b, c);
            into.Facet(Vector3.zero, b, c, d);
            into.Facet(Vector3.zero, a, b, new Vector3(0, -0.5f, 0));
            into.Facet(Vector3.zero, c, d, new Vector3(0, 0.5f, 0));
        }

        Vector3 At(float place, float radius, float y)
        {
            (float sin, float cos) = MathF.SinCos(place * MathF.Tau / sides);
            return new Vector3(sin * radius, y, cos * radius);
        }
    }

    /// <summary>A ball cut flat from many sides, with soft edges. Each number gives another rock.</summary>
    static void Rock(MeshBuilder into, int form)
    {
        // The same number gives the same row of chances. Two are drawn for each cut, first turn,
        // then depth; another order or one more draw would change all rocks.
        var chance = new Random(form);
        var cuts = new Vector3[13];
        for (int i = 0; i < cuts.Length; i++)
        {
            // Evenly spread directions, then shaken; the length says how deep the cut goes.
            float y = 1 - (i + 0.5f) * 2 / cuts.Length, across = MathF.Sqrt(1 - y * y), turn = i * 2.4f + chance.NextSingle() * 0.7f;
            // Dividing by 0.4 to 0.5 gives lengths of 2 to 2.5, and a cut lies at 1 / length, so
            // between 0.4 and 0.5 from the middle.
            cuts[i] = new Vector3(MathF.Cos(turn) * across, y, MathF.Sin(turn) * across) / (0.4f + chance.NextSingle() * 0.1f);
        }

        const int Rows = 18, Sides = 28;
        for (int row = 0; row <= Rows; row++)
            for (int k = 0; k <= Sides; k++)
            {
                float down = row * MathF.PI / Rows, round = k * MathF.Tau / Sides;
                Vector3 outward = Direction(down, round), at = Surface(outward);
                // Two directions along the ball. Near the poles up is almost the same as outward
                // and their cross product would vanish, so right takes its place.
                Vector3 across = Vector3.Cross(outward, MathF.Abs(outward.y) < 0.9f ? Vector3.up : Vector3.right).normalized, up = Vector3.Cross(outward, across);
                // Taken from two tiny steps over the finished surface, as the cuts bend it away
                // from the ball. The next line turns it outward where it points in.
                Vector3 normal = Vector3.Cross(Surface(outward + across * 0.02f) - at, Surface(outward + up * 0.02f) - at);
                int here = into.Point(at, Vector3.Dot(normal, at) < 0 ? -normal.normalized : normal.normalized, new Vector2(k / (float)Sides, 1 - row / (float)Rows));
                if (row > 0 && k > 0) into.Quad(here, here - 1, here - Sides - 2, here - Sides - 1);
            }

        static Vector3 Direction(float down, float round) => new(MathF.Sin(down) * MathF.Cos(round), MathF.Cos(down), MathF.Sin(down) * MathF.Sin(round));

        Vector3 Surface(Vector3 direction)
        {
            Vector3 d = direction.normalized;
            float sum = 0;
            // A soft maximum: the cut that faces the direction most decides, and near an edge two
            // cuts blend. A higher power makes sharper edges. Some cut must face each direction,
            // or the sum is 0 and the distance endless.
            foreach (Vector3 cut in cuts) sum += MathF.Pow(MathF.Max(0, Vector3.Dot(d, cut)), 12);
            return d * MathF.Pow(sum, -1 / 12f);
        }
    }
}
