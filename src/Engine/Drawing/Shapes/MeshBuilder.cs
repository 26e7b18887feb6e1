namespace Engine;

/// <summary>
/// Puts a mesh together from points and triangles. Triangles are turned so that their front looks the way of their
/// normals, so nobody has to think about the order of points, also under a mirroring placement.
/// </summary>
public sealed class MeshBuilder
{
    const int MostParts = 100;

    readonly List<Vector3> points = new(), normals = new();
    readonly List<Vector4> uvs = new();
    readonly List<Color32> colors = new();
    readonly List<BoneWeight> weights;
    readonly IReadOnlyList<Vector3> bones;
    readonly List<List<int>> parts = [new()];
    int _part;
    Matrix _placement = Matrix.identity, forNormals = Matrix.identity;

    /// <param name="bones">Where each bone stands; null for a mesh without.</param>
    public MeshBuilder(IReadOnlyList<Vector3> bones = null)
    {
        this.bones = bones;
        if (bones is not null) weights = new();
    }

    /// <summary>Put before everything that is added from now on.</summary>
    public Matrix placement
    {
        get => _placement;
        set { _placement = value; forNormals = value.inverse.transpose; }
    }

    /// <summary>Given to all points from now on.</summary>
    public Color32 color { get; set; } = Color.white;

    /// <summary>What moves all points from now on, in a mesh that has bones.</summary>
    public BoneWeight bone { get; set; }

    /// <summary>The mesh part, and with it the material slot, that triangles from now on go into: 0 to 99.</summary>
    public int part
    {
        get => _part;
        set => _part = value is >= 0 and < MostParts ? value : throw new FormatException("a mesh has the parts 0 to " + (MostParts - 1) + ", not " + value);
    }

    /// <summary>How many points there are.</summary>
    public int count => points.Count;

    public int Point(Vector3 position, Vector3 normal, Vector2 uv)
    {
        points.Add(_placement.MultiplyPoint3x4(position));
        normals.Add(forNormals.MultiplyVector(normal).normalized);
        uvs.Add(new Vector4(uv.x, uv.y, 0, 0));
        colors.Add(color);
        weights?.Add(bone);
        return points.Count - 1;
    }

    public void Triangle(int a, int b, int c)
    {
        Vector3 front = Vector3.Cross(points[b] - points[a], points[c] - points[a]);
        if (front.sqrMagnitude < 1e-14f) return;
        bool turned = Vector3.Dot(front, normals[a] + normals[b] + normals[c]) < 0;
        while (parts.Count <= part) parts.Add(new());
        List<int> triangles = parts[part];
        triangles.Add(a);
        triangles.Add(turned ? c : b);
        triangles.Add(turned ? b : c);
    }

    /// <summary>Four points in their order around the edge.</summary>
    public void Quad(int a, int b, int c, int d)
    {
        Triangle(a, b, c);
        Triangle(a, c, d);
    }

    /// <summary>A flat piece with sharp edges; its front looks away from <paramref name="inside"/>.</summary>
    public void Facet(Vector3 inside, params Vector3[] corners)
    {
        Vector3 normal = Vector3.Cross(corners[1] - corners[0], corners[2] - corners[0]).normalized;
        if (Vector3.Dot(normal, corners[0] - inside) < 0) normal = -normal;
        int first = points.Count;
        foreach (Vector3 corner in corners) Point(corner, normal, new Vector2(corner.x + 0.5f, corner.y + 0.5f));
        for (int i = 2; i < corners.Length; i++) Triangle(first, first + i - 1, first + i);
    }

    /// <summary>Colours the points from a first one on by their height, from the lowest to the highest.</summary>
    public void Shade(int first, Color low, Color high)
    {
        float bottom = float.MaxValue, top = float.MinValue;
        for (int i = first; i < count; i++) (bottom, top) = (MathF.Min(bottom, points[i].y), MathF.Max(top, points[i].y));
        for (int i = first; i < count; i++) colors[i] = Color.Lerp(low, high, (points[i].y - bottom) / MathF.Max(top - bottom, 1e-6f));
    }

    /// <summary>Makes one point of all that lie in the same small cube, and drops the triangles that vanish with them.</summary>
    /// <param name="first">Earlier points stay as they are.</param>
    /// <param name="distance">The side of a cube.</param>
    public void Merge(int first, float distance)
    {
        var cubes = new Dictionary<(int, int, int), int>();
        var moved = new int[count - first];
        var shares = new List<int>();
        int kept = first;
        for (int i = first; i < count; i++)
        {
            Vector3 p = points[i] / distance;
            var cube = ((int)MathF.Round(p.x), (int)MathF.Round(p.y), (int)MathF.Round(p.z));
            if (!cubes.TryGetValue(cube, out int to))
            {
                cubes[cube] = to = kept++;
                shares.Add(0);
                (points[to], normals[to], uvs[to], colors[to]) = (points[i], normals[i], uvs[i], colors[i]);
                if (weights is not null) weights[to] = weights[i];
            }
            else
            {
                points[to] += (points[i] - points[to]) / (shares[to - first] + 1);
                normals[to] += normals[i];
            }
            shares[to - first]++;
            moved[i - first] = to;
        }
        // Two sides of a thin thing cancel each other out.
        for (int i = first; i < kept; i++) normals[i] = normals[i].sqrMagnitude > 0.01f ? normals[i].normalized : Vector3.up;
        int gone = count - kept;
        points.RemoveRange(kept, gone);
        normals.RemoveRange(kept, gone);
        uvs.RemoveRange(kept, gone);
        colors.RemoveRange(kept, gone);
        weights?.RemoveRange(kept, gone);
        foreach (List<int> triangles in parts)
        {
            int end = 0;
            for (int i = 0; i < triangles.Count; i += 3)
            {
                int a = To(triangles[i]), b = To(triangles[i + 1]), c = To(triangles[i + 2]);
                if (a == b || b == c || c == a) continue;
                (triangles[end], triangles[end + 1], triangles[end + 2]) = (a, b, c);
                end += 3;
            }
            triangles.RemoveRange(end, triangles.Count - end);
        }

        int To(int i) => i < first ? i : moved[i - first];
    }

    public Mesh ToMesh(string name)
    {
        var mesh = new Mesh { name = name };
        mesh.Keep([.. points], [.. normals], [.. uvs], [.. colors], [.. parts.Select(p => p.ToArray())]);
        if (bones is null) return mesh;
        mesh.boneWeights = weights.ToArray();
        mesh.bindPoses = [.. bones.Select(b => Matrix.Translate(-b))];
        // The unmoved places, for patterns that have to stay on the figure.
        mesh.SetUVs(1, [.. points.Select(p => new Vector4(p.x, p.y, p.z, 0))]);
        return mesh;
    }
}
