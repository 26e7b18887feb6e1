namespace Engine;

/// <summary>
/// Lays a picture on the meshes in front of it, as a projector would: blots, tracks, bullet holes. It looks along z, and moves
/// with its parent. Its renderer's material is the picture, best with the shader "Decal".
/// </summary>
[Requires(typeof(MeshRenderer))]
public sealed class Decal : Component
{
    /// <summary>Surfaces that are steeper than this to the way it looks would only show stretched pixels.</summary>
    const float Steepest = 0.2f;

    /// <summary>A triangle has three corners, and each side of the box may add one.</summary>
    const int MostCorners = 9;

    readonly record struct Corner(Vector3 at, Vector3 normal);

    /// <summary>A box around the object: the picture's width and height, and how deep it reaches, half to each side.</summary>
    public Vector3 size = Vector3.one;

    readonly List<Vector3> points = new(), normals = new();
    readonly List<int> triangles = new();

    /// <summary>Looks for what is there now, and takes the form of it. What moves away later takes nothing of the picture along.</summary>
    public void Build()
    {
        points.Clear();
        normals.Clear();
        triangles.Clear();
        foreach (Renderer surface in Drawing.Within(new Bounds(default, size).Transformed(transform.localToWorld)))
            if (surface is MeshRenderer drawn && drawn.sharedMesh != null && drawn.GetComponent<Decal>() == null)
                Cover(drawn.sharedMesh, transform.worldToLocal * drawn.transform.localToWorld);
        var renderer = GetComponent<MeshRenderer>();
        renderer.shadowCasting = ShadowCasting.Off;
        renderer.sharedMesh = new Mesh
        {
            name = "decal",
            vertices = [.. points],
            normals = [.. normals],
            uv = [.. points.Select(p => new Vector2(p.x / size.x + 0.5f, p.y / size.y + 0.5f))],
            triangles = [.. triangles],
        };
    }

    void Cover(Mesh mesh, Matrix placement)
    {
        ReadOnlySpan<Vector3> places = mesh.rawVertices, directions = mesh.rawNormals;
        Matrix forNormals = placement.inverse.transpose;
        Vector3 half = size / 2;
        Span<Corner> corners = stackalloc Corner[MostCorners], cut = stackalloc Corner[MostCorners];
        for (int part = 0; part < mesh.partCount; part++)
        {
            ReadOnlySpan<int> from = mesh.RawTriangles(part);
            for (int i = 0; i + 2 < from.Length; i += 3)
            {
                Vector3 a = placement.MultiplyPoint3x4(places[from[i]]), b = placement.MultiplyPoint3x4(places[from[i + 1]]), c = placement.MultiplyPoint3x4(places[from[i + 2]]);
                Vector3 front = Vector3.Cross(b - a, c - a).normalized;
                if (front.z > -Steepest) continue;
                for (int k = 0; k < 3; k++)
                    corners[k] = new Corner(k == 0 ? a : k == 1 ? b : c, directions.Length > 0 ? forNormals.MultiplyVector(directions[from[i + k]]).normalized : front);
                int count = 3;
                for (int side = 0; side < 6 && count > 0; side++)
                {
                    count = Cut(corners[..count], cut, side / 2, side % 2 == 0 ? 1 : -1, half[side / 2]);
                    cut[..count].CopyTo(corners);
                }
                for (int k = 0; k < count; k++)
                {
                    if (k > 1) triangles.AddRange([points.Count - k, points.Count - 1, points.Count]);
                    points.Add(corners[k].at);
                    normals.Add(corners[k].normal);
                }
            }
        }
    }

    /// <summary>Keeps what lies on the inner side of one side of the box.</summary>
    static int Cut(ReadOnlySpan<Corner> corners, Span<Corner> into, int axis, int sign, float reach)
    {
        int count = 0;
        for (int i = 0; i < corners.Length; i++)
        {
            Corner here = corners[i], next = corners[(i + 1) % corners.Length];
            float room = reach - here.at[axis] * sign, nextRoom = reach - next.at[axis] * sign;
            if (room >= 0) into[count++] = here;
            if (room >= 0 == nextRoom >= 0) continue;
            float share = room / (room - nextRoom);
            into[count++] = new Corner(Vector3.Lerp(here.at, next.at, share), Vector3.Lerp(here.normal, next.normal, share).normalized);
        }
        return count;
    }
}
