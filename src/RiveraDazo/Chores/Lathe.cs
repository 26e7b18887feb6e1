/*
 * Builds the mesh once, in Awake, by sampling the profile at 41 points and sweeping each around
 * the upright axis in 57 columns, the last lying on the first but with u at 1, so the picture
 * closes.
 */
namespace Chores;

/// <summary>Turns a line of radius and height into a round body. Both pictures run once around it.</summary>
[ClassOrder(-50)]
public class Lathe : Component
{
    const int Rows = 40, Sides = 56;

    /// <summary>Radius and height, from the foot up.</summary>
    public Vector3[] profile = [];

    public override void Awake() => GetComponent<MeshRenderer>().sharedMesh = Make();

    Mesh Make()
    {
        var line = new SplineLine(profile);
        Vector3[] points = [.. Enumerable.Range(0, Rows + 1).Select(i => line.PointAt(i / (float)Rows))];
        // By surface, not by length: nobody wants to scrub a tip for long.
        var heights = new float[Rows + 1];
        // Adds radius sum times slant, the side area of a cone slice without its constant pi,
        // which the division by the total makes needless. Radii 1 and 1 at slant 2 add 4, radii 0
        // and 1 add 2. Max keeps v from falling where a radius is negative.
        for (int i = 1; i <= Rows; i++) heights[i] = heights[i - 1] + Math.Max(0, points[i].x + points[i - 1].x) * Vector3.Distance(points[i], points[i - 1]);
        var vertices = new List<Vector3>();
        var normals = new List<Vector3>();
        var uvs = new List<Vector4>();
        var triangles = new List<int>();
        for (int i = 0; i <= Rows; i++)
        {
            Vector3 way = points[Math.Min(Rows, i + 1)] - points[Math.Max(0, i - 1)];
            for (int side = 0; side <= Sides; side++)
            {
                float round = side / (float)Sides;
                (float sin, float cos) = MathF.SinCos(round * MathF.Tau);
                vertices.Add(new Vector3(-sin * points[i].x, points[i].y, cos * points[i].x));
                // The profile's direction turned by a quarter: an upright wall, way (0, 1), faces
                // straight outward.
                normals.Add(new Vector3(-sin * way.y, -way.x, cos * way.y).normalized);
                uvs.Add(new Vector4(round, heights[i] / heights[Rows], round, heights[i] / heights[Rows]));
                if (i == 0 || side == 0) continue;
                // A row holds Sides + 1 vertices, so here = 58 gives below = 1 and the quad 0, 57,
                // 58, 1.
                int here = vertices.Count - 1, below = here - Sides - 1;
                triangles.AddRange([below - 1, here - 1, here, below - 1, here, below]);
            }
        }
        var mesh = new Mesh { name = name, vertices = vertices.ToArray(), normals = normals.ToArray(), triangles = triangles.ToArray() };
        mesh.SetUVs(0, uvs.ToArray());
        return mesh;
    }
}
