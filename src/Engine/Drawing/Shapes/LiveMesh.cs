/*
 * Collects points and triangles in arrays that outlive the frame and lends them to one lasting
 * Mesh. Begin comes first, with counts that cover all that follows; Point returns the index that
 * Triangle and Quad take; End hands everything over.
 */
namespace Engine;

/// <summary>A mesh of bands and quads that is written anew each frame, without garbage once it is large enough.</summary>
sealed class LiveMesh
{
    Vector3[] points = [];
    Vector4[] coordinates = [];
    Color32[] colors = [];
    int[] triangles = [];
    int used, corners;

    public readonly Mesh mesh = new();

    public void Begin(int pointCount, int triangleCount)
    {
        used = corners = 0;
        if (points.Length < pointCount)
        {
            // At least doubling keeps allocations rare: room for 100 and a need of 120 make 200.
            // Old contents may go, as all is written anew.
            int room = Math.Max(pointCount, points.Length * 2);
            points = new Vector3[room];
            coordinates = new Vector4[room];
            colors = new Color32[room];
        }
        if (triangles.Length < triangleCount * 3) triangles = new int[Math.Max(triangleCount * 3, triangles.Length * 2)];
    }

    public int Point(Vector3 at, float u, float v, Color32 color)
    {
        points[used] = at;
        coordinates[used] = new Vector4(u, v, 0, 0);
        colors[used] = color;
        return used++;
    }

    public void Triangle(int a, int b, int c)
    {
        triangles[corners++] = a;
        triangles[corners++] = b;
        triangles[corners++] = c;
    }

    /// <summary>Four points in their order around the edge.</summary>
    public void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    public Mesh End(Bounds around)
    {
        // The whole array is lent, so leftovers of a larger frame are zeroed into triangles
        // without area.
        Array.Clear(triangles, corners, triangles.Length - corners);
        mesh.Lend(points, coordinates, colors, triangles, around);
        return mesh;
    }
}
