/*
 * Builds the skin of a rope as a mesh of eight-sided rings, one around each particle of its strand
 * and a narrower one beyond either end. The first call of Show has Prepare size the arrays and lay
 * out the triangles; later calls reuse these and overwrite points, normals and coordinates from
 * the strand's present places.
 */
using Point = System.Numerics.Vector3;

namespace Engine;

/// <summary>The round skin of a rope, written anew in each frame.</summary>
sealed class RopeTube
{
    const int Sides = 8;

    readonly Mesh mesh = new() { name = "rope" };
    Vector3[] points = [], normals = [];
    Vector4[] coordinates = [];
    int[] triangles = [];

    public void Show(RopeBody rope, MeshRenderer renderer)
    {
        Strand strand = rope.strand;
        // One more ring at either end closes it.
        int rings = strand.count + 2;
        // The arrays keep the size of the first strand shown, so a tube can go on only with
        // strands of that count. Ten particles give 12 rings of 9 points, 108 in all.
        if (points.Length == 0) Prepare(rings);
        Matrix toObject = renderer.transform.worldToLocal * rope.FromSpace;
        Point up = MathF.Abs(Way(strand, 0).Y) < 0.9f ? Point.UnitY : Point.UnitX;
        Vector3 low = toObject.MultiplyPoint3x4(strand.places[0]), high = low;
        float passed = 0;
        for (int ring = 0; ring < rings; ring++)
        {
            int i = Math.Clamp(ring - 1, 0, strand.count - 1);
            Point way = Way(strand, i), middle = strand.places[i];
            // The ring's first corner turns as little as the rope allows.
            up -= way * Point.Dot(up, way);
            // Where the rope turns into the old direction, almost nothing is left to normalize, so
            // a new one is made square to the way.
            up = up.LengthSquared() > 1e-8f ? Point.Normalize(up) : Point.Normalize(Point.Cross(way, MathF.Abs(way.X) < 0.9f ? Point.UnitX : Point.UnitZ));
            Point side = Point.Cross(way, up);
            bool isTip = ring == 0 || ring == rings - 1;
            float radius = isTip ? 0.4f * strand.radius : strand.radius;
            if (isTip) middle += way * (ring == 0 ? -radius : radius);
            else if (i > 0) passed += (strand.places[i] - strand.places[i - 1]).Length();
            for (int k = 0; k <= Sides; k++)
            {
                (float sine, float cosine) = MathF.SinCos(k * MathF.Tau / Sides);
                Point away = up * cosine + side * sine;
                int at = ring * (Sides + 1) + k;
                points[at] = toObject.MultiplyPoint3x4(middle + away * radius);
                normals[at] = toObject.MultiplyVector(isTip ? way * (ring == 0 ? -1 : 1) : away).normalized;
                // Length is counted in circumferences of the rope: at radius 0.05 a metre advances
                // the second number by about 3.18. The tip rings add nothing to it.
                coordinates[at] = new Vector4((float)k / Sides, passed / (strand.radius * MathF.Tau), 0, 0);
                (low, high) = (Vector3.Min(low, points[at]), Vector3.Max(high, points[at]));
            }
        }
        mesh.Lend(points, coordinates, [], triangles, Bounds.MinMax(low, high), normals);
        if (renderer.sharedMesh != mesh) renderer.sharedMesh = mesh;
    }

    static Point Way(Strand strand, int i)
    {
        // Spans both neighbours, so that a ring shares the bend at its particle; at an end the
        // particle itself replaces the missing neighbour.
        Point way = strand.places[Math.Min(i + 1, strand.count - 1)] - strand.places[Math.Max(i - 1, 0)];
        float length = way.Length();
        return length > 1e-6f ? way / length : Point.UnitY;
    }

    void Prepare(int rings)
    {
        // The ninth corner lies on the first but has coordinate 1 instead of 0, so the last side
        // does not run back through the whole pattern.
        const int Row = Sides + 1;
        points = new Vector3[rings * Row];
        normals = new Vector3[rings * Row];
        coordinates = new Vector4[rings * Row];
        var corners = new List<int>();
        for (int ring = 0; ring + 1 < rings; ring++)
            for (int k = 0; k < Sides; k++)
            {
                int a = ring * Row + k, b = a + Row;
                corners.AddRange([a, a + 1, b + 1, a, b + 1, b]);
            }
        for (int k = 2; k < Sides; k++)
        {
            int last = (rings - 1) * Row;
            corners.AddRange([0, k, k - 1, last, last + k - 1, last + k]);
        }
        triangles = corners.ToArray();
    }
}
