/*
 * Builds the blade's mesh as text, from three outlines that run from base to tip. Strip joins two
 * outlines between neighbouring heights, once for x above zero and once mirrored, and Face writes
 * the points and triangles. All faces share one running count, so points and corners must grow
 * together. A last loop closes the back, and only then is the triangle list written after the
 * positions.
 */
using System.Text;
using static System.FormattableString;

namespace Art;

/// <summary>The blade of the knife: its tip points up, its ground edge forward.</summary>
sealed class KnifeKingBlade : Generator
{
    /// <summary>Forward and up: back, tip, and where the grinding begins; then the edge itself.</summary>
    static readonly (float z, float y)[] back = [(-0.16f, 0), (-0.17f, 0.5f), (-0.16f, 1), (-0.1f, 1.35f), (0.02f, 1.62f)];
    /// <summary>
    /// Strips pair the three outlines by index, so they need equal lengths. All end at (0.02,
    /// 1.62), where the quad from back to ground shrinks to a triangle.
    /// </summary>
    static readonly (float z, float y)[] ground = [(0.2f, 0), (0.24f, 0.5f), (0.2f, 0.95f), (0.12f, 1.28f), (0.02f, 1.62f)];
    static readonly (float z, float y)[] edge = [(0.42f, 0.03f), (0.44f, 0.5f), (0.38f, 0.98f), (0.25f, 1.34f), (0.02f, 1.62f)];

    const float Thick = 0.055f;

    public override IEnumerable<GeneratedFile> Make()
    {
        var points = new StringBuilder("positions:\n");
        var corners = new List<int>();
        int count = 0;
        // Each face has points of its own, so that its edges stay sharp.
        void Face((float x, float y, float z) a, (float x, float y, float z) b, (float x, float y, float z) c, (float x, float y, float z) d)
        {
            foreach ((float x, float y, float z) in new[] { a, b, c, d }) points.Append(Invariant($"- [{x}, {y}, {z}]\n"));
            // Two triangles split the quad along a to c: with count at 4 they are 4, 5, 6 and 4,
            // 6, 7.
            corners.AddRange([count, count + 1, count + 2, count, count + 2, count + 3]);
            count += 4;
        }
        for (int side = -1; side <= 1; side += 2)
            for (int i = 0; i < back.Length - 1; i++)
            {
                Strip(side, i, back, Thick, ground, Thick);
                // Thickness 0 brings both sides together at x = 0, which makes the edge sharp.
                Strip(side, i, ground, Thick, edge, 0);
            }
        void Strip(int side, int i, (float z, float y)[] from, float thickFrom, (float z, float y)[] to, float thickTo)
        {
            var a = (side * thickFrom, from[i].y, from[i].z);
            var b = (side * thickFrom, from[i + 1].y, from[i + 1].z);
            var c = (side * thickTo, to[i + 1].y, to[i + 1].z);
            var d = (side * thickTo, to[i].y, to[i].z);
            // Mirroring x flips the winding, so the other side takes its corners in reverse to
            // keep facing outward.
            if (side > 0) Face(a, b, c, d);
            else Face(a, d, c, b);
        }
        for (int i = 0; i < back.Length - 1; i++)
            Face((-Thick, back[i].y, back[i].z), (-Thick, back[i + 1].y, back[i + 1].z), (Thick, back[i + 1].y, back[i + 1].z), (Thick, back[i].y, back[i].z));
        points.Append("triangles: [").AppendJoin(", ", corners).Append("]\n");
        yield return new("riveradazo/knifeking/art/blade.mesh", points.ToString());
    }
}
