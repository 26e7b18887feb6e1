using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The mesh of a graphic while it is built. Pictures add their quads as bottom left, top left, top right, bottom right;
/// texts as top left, top right, bottom right, bottom left.
/// </summary>
public sealed class MeshBuffer
{
    readonly List<MeshVertex> vertices = new();
    readonly List<int> triangles = new();

    public int vertexCount => vertices.Count;
    public int indexCount => triangles.Count;

    internal ReadOnlySpan<MeshVertex> points => CollectionsMarshal.AsSpan(vertices);
    internal ReadOnlySpan<int> indices => CollectionsMarshal.AsSpan(triangles);

    public void Clear()
    {
        vertices.Clear();
        triangles.Clear();
    }

    public void AddVertex(in MeshVertex vertex) => vertices.Add(vertex);
    public void AddVertex(Vector3 position, Color32 color, Vector4 uv0 = default) => vertices.Add(new MeshVertex(position, color, uv0));

    /// <summary>Three vertices by number.</summary>
    public void AddTriangle(int a, int b, int c)
    {
        triangles.Add(a);
        triangles.Add(b);
        triangles.Add(c);
    }

    /// <summary>Four vertices, drawn as the triangles 0, 1, 2 and 2, 3, 0.</summary>
    public void AddQuad(ReadOnlySpan<MeshVertex> corners)
    {
        int first = vertices.Count;
        for (int i = 0; i < 4; i++) vertices.Add(corners[i]);
        CloseQuad(first);
    }

    /// <summary>An upright rectangle in one colour, with its part of the picture.</summary>
    public void AddQuad(Rect place, Color32 color, Rect uv)
    {
        int first = vertices.Count;
        AddVertex(new Vector3(place.xMin, place.yMin), color, new Vector4(uv.xMin, uv.yMin, 0, 0));
        AddVertex(new Vector3(place.xMin, place.yMax), color, new Vector4(uv.xMin, uv.yMax, 0, 0));
        AddVertex(new Vector3(place.xMax, place.yMax), color, new Vector4(uv.xMax, uv.yMax, 0, 0));
        AddVertex(new Vector3(place.xMax, place.yMin), color, new Vector4(uv.xMax, uv.yMin, 0, 0));
        CloseQuad(first);
    }

    void CloseQuad(int first)
    {
        AddTriangle(first, first + 1, first + 2);
        AddTriangle(first + 2, first + 3, first);
    }

    public MeshVertex GetVertex(int index) => vertices[index];
    public void SetVertex(int index, in MeshVertex vertex) => vertices[index] = vertex;

    /// <summary>Fills the list with three vertices a triangle: a quad gives its vertices 0, 1, 2, 2, 3, 0.</summary>
    public void ToTriangles(List<MeshVertex> into)
    {
        into.Clear();
        foreach (int index in triangles) into.Add(vertices[index]);
    }

    /// <summary>Takes over a list of triangles. Six vertices in the order that <see cref="ToTriangles"/> writes become one quad again.</summary>
    public void FromTriangles(List<MeshVertex> from)
    {
        Clear();
        int i = 0;
        while (i + 2 < from.Count)
        {
            if (i + 5 < from.Count && Same(from[i + 2], from[i + 3]) && Same(from[i], from[i + 5]))
            {
                AddQuad([from[i], from[i + 1], from[i + 2], from[i + 4]]);
                i += 6;
                continue;
            }
            int first = vertices.Count;
            for (int k = 0; k < 3; k++) vertices.Add(from[i + k]);
            AddTriangle(first, first + 1, first + 2);
            i += 3;
        }
    }

    static bool Same(MeshVertex a, MeshVertex b) =>
        MemoryMarshal.AsBytes(new ReadOnlySpan<MeshVertex>(in a)).SequenceEqual(MemoryMarshal.AsBytes(new ReadOnlySpan<MeshVertex>(in b)));
}
