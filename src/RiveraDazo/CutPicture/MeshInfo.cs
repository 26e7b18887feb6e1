namespace CutPicture;

/// <summary>A mesh as lists that can be cut and joined: the same place in each for a vertex, three numbers a triangle.</summary>
public class MeshInfo
{
    const float SameDirection = 0.999f;

    public List<Vector3> vertices = new();
    public List<Vector2> uvs = new();
    public List<Vector3> normals = new();
    public List<Vector4> tangents = new();
    public List<int> triangles = new();

    /// <summary>The box around the mesh that it was first made from; its parts keep it.</summary>
    public Vector3 size, center;

    public MeshInfo() { }

    public MeshInfo(Mesh mesh)
    {
        vertices.AddRange(mesh.vertices);
        uvs.AddRange(mesh.uv);
        normals.AddRange(mesh.normals);
        tangents.AddRange(mesh.tangents);
        triangles.AddRange(mesh.triangles);
        (size, center) = (mesh.bounds.size, mesh.bounds.center);
    }

    public void Add(Vector3 vertex, Vector2 uv, Vector3 normal, Vector4 tangent)
    {
        vertices.Add(vertex);
        uvs.Add(uv);
        normals.Add(normal);
        tangents.Add(tangent);
    }

    public Mesh GetMesh() => new()
    {
        vertices = [.. vertices],
        uv = [.. uvs],
        normals = [.. normals],
        tangents = [.. tangents],
        triangles = [.. triangles],
    };

    /// <summary>Makes one of all vertices that lie, look and face alike.</summary>
    public void CombineVertices(float range)
    {
        range *= range;
        for (int i = 0; i < vertices.Count; i++)
            for (int j = vertices.Count - 1; j > i; j--)
                if ((vertices[i] - vertices[j]).sqrMagnitude < range && (uvs[i] - uvs[j]).sqrMagnitude < range && Vector3.Dot(normals[i], normals[j]) > SameDirection)
                    Merge(i, j);
    }

    void Merge(int kept, int gone)
    {
        for (int k = 0; k < triangles.Count; k++)
        {
            if (triangles[k] == gone) triangles[k] = kept;
            else if (triangles[k] > gone) triangles[k]--;
        }
        vertices.RemoveAt(gone);
        uvs.RemoveAt(gone);
        normals.RemoveAt(gone);
        tangents.RemoveAt(gone);
    }

    /// <summary>Turns the mesh over.</summary>
    public void Reverse()
    {
        for (int i = 0; i + 2 < triangles.Count; i += 3) (triangles[i], triangles[i + 2]) = (triangles[i + 2], triangles[i]);
        for (int i = 0; i < normals.Count; i++)
        {
            normals[i] = -normals[i];
            tangents[i] = CalculateTangent(normals[i]);
        }
    }

    public static Vector4 CalculateTangent(Vector3 normal)
    {
        Vector3 side = Vector3.Cross(normal, Vector3.up);
        if (side == Vector3.zero) side = Vector3.Cross(normal, Vector3.forward);
        Vector3 tangent = Vector3.Cross(side, normal);
        return new Vector4(tangent.x, tangent.y, tangent.z, 1);
    }

    /// <summary>Lays a part of the texture on each triangle, seen along the axis that it faces most.</summary>
    public void MapperCube(Rect uvRange)
    {
        for (int i = 0; i + 2 < triangles.Count; i += 3)
        {
            Vector3 a = InBox(vertices[triangles[i]]), b = InBox(vertices[triangles[i + 1]]), c = InBox(vertices[triangles[i + 2]]);
            Vector3 normal = Vector3.Cross(b - a, c - a);
            (float x, float y, float z) = (MathF.Abs(normal.x), MathF.Abs(normal.y), MathF.Abs(normal.z));
            Vector2 Seen(Vector3 p) => uvRange.min + uvRange.size * (x > y && x > z ? new Vector2(p.y, p.z) : y > z ? new Vector2(p.x, p.z) : new Vector2(p.x, p.y));
            (uvs[triangles[i]], uvs[triangles[i + 1]], uvs[triangles[i + 2]]) = (Seen(a), Seen(b), Seen(c));
        }
    }

    Vector3 InBox(Vector3 p)
    {
        p += size / 2 - center;
        return new Vector3(Share(p.x, size.x), Share(p.y, size.y), Share(p.z, size.z));
    }

    // A picture has no depth.
    static float Share(float part, float whole) => whole == 0 ? 0 : part / whole;
}
