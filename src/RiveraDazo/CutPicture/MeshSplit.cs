/*
 * Does all its work in the constructor, in the mesh's own space; SplitObject.Split then reads both
 * sides and the line of the cut. Vertices are shared out first, because triangles can be
 * renumbered only when each corner has its place. Triangles on one side move over whole, while a
 * crossed one leaves one triangle with its lone corner and two beyond.
 */
namespace CutPicture;

/// <summary>Cuts a mesh along a plane into what lies on its positive side and what lies beyond.</summary>
public sealed class MeshSplit
{
    const float Near = 0.001f;

    readonly MeshInfo mesh;
    readonly Vector3 point, normal;

    public readonly MeshInfo positive = new(), negative = new();

    /// <summary>The line of the cut: a pair of points for each triangle that it crosses, seen from the positive side.</summary>
    public readonly List<Vector3> edges = new();

    public MeshSplit(MeshInfo mesh, Vector3 point, Vector3 normal)
    {
        (this.mesh, this.point, this.normal) = (mesh, point, normal);
        var isPositive = new bool[mesh.vertices.Count];
        // The index of each vertex within its own side: sides +, -, + give places 0, 0, 1.
        var places = new int[mesh.vertices.Count];
        for (int i = 0; i < places.Length; i++)
        {
            // A vertex on the plane counts as positive, so a crossed triangle has exactly one lone
            // corner.
            isPositive[i] = Vector3.Dot(mesh.vertices[i] - point, normal) >= 0;
            MeshInfo side = isPositive[i] ? positive : negative;
            places[i] = side.vertices.Count;
            side.Add(mesh.vertices[i], mesh.uvs[i], mesh.normals[i], mesh.tangents[i]);
        }
        for (int i = 0; i + 2 < mesh.triangles.Count; i += 3)
        {
            int a = mesh.triangles[i], b = mesh.triangles[i + 1], c = mesh.triangles[i + 2];
            // Corners are passed on in turned order, never swapped, which keeps the way the
            // triangle faces.
            if (isPositive[a] == isPositive[b] && isPositive[b] == isPositive[c]) (isPositive[a] ? positive : negative).triangles.AddRange([places[a], places[b], places[c]]);
            else if (isPositive[b] == isPositive[c]) Cross(a, b, c);
            else if (isPositive[c] == isPositive[a]) Cross(b, c, a);
            else Cross(c, a, b);
        }
        // Merging renumbers vertices and makes places stale, so it waits until all triangles are
        // in.
        foreach (MeshInfo side in new[] { positive, negative })
        {
            side.CombineVertices(Near);
            (side.center, side.size) = (mesh.center, mesh.size);
        }

        void Cross(int lone, int next, int last)
        {
            (MeshInfo top, MeshInfo bottom) = isPositive[lone] ? (positive, negative) : (negative, positive);
            // Read before AddCrossing, which appends one vertex to both sides: first lands at up,
            // second at up + 1.
            int up = top.vertices.Count, down = bottom.vertices.Count;
            Vector3 first = AddCrossing(lone, next), second = AddCrossing(lone, last);
            top.triangles.AddRange([places[lone], up, up + 1]);
            bottom.triangles.AddRange([places[next], places[last], down + 1, places[next], down + 1, down]);
            edges.AddRange(isPositive[lone] ? [first, second] : [second, first]);
        }
    }

    /// <summary>Gives both sides a vertex where the plane crosses an edge.</summary>
    Vector3 AddCrossing(int lone, int other)
    {
        Vector3 from = mesh.vertices[lone], way = mesh.vertices[other] - from;
        // Heights of 1 and -3 over the plane give -1 / -4, a quarter of the way.
        float share = Math.Clamp(Vector3.Dot(point - from, normal) / Vector3.Dot(way, normal), 0, 1);
        Vector3 place = from + way * share;
        foreach (MeshInfo side in new[] { positive, negative })
            side.Add(place,
                Vector2.Lerp(mesh.uvs[lone], mesh.uvs[other], share),
                Vector3.Lerp(mesh.normals[lone], mesh.normals[other], share).normalized,
                Vector4.Lerp(mesh.tangents[lone], mesh.tangents[other], share).normalized);
        return place;
    }
}
