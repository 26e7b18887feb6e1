namespace Engine;

/// <summary>Points and triangles. Arrays are copied in and out. The front of a triangle is clockwise for the viewer.</summary>
public sealed partial class Mesh : EngineObject
{
    // These four may still have to be worked out.
    Vector3[] _vertices { get { Settle(); return field; } set; } = [];
    Vector3[] _normals { get { Settle(); return field; } set; } = [];
    public Bounds bounds { get { Settle(); return field; } set; }
    internal int version { get { Settle(); return field; } set; }

    Vector4[] _tangents = [];
    Color32[] _colors = [];
    readonly Vector4[][] uvs = [[], [], [], []];
    int[][] parts = [[]];

    internal object device;

    public int vertexCount => _vertices.Length;
    public int partCount { get => parts.Length; set { Array.Resize(ref parts, value); for (int i = 0; i < value; i++) parts[i] ??= []; version++; } }

    public Vector3[] vertices { get => (Vector3[])_vertices.Clone(); set { _vertices = (Vector3[])value.Clone(); version++; } }
    public Vector3[] normals { get => (Vector3[])_normals.Clone(); set { _normals = (Vector3[])value.Clone(); version++; } }
    public Vector4[] tangents { get => (Vector4[])_tangents.Clone(); set { _tangents = (Vector4[])value.Clone(); version++; } }
    public Color32[] colors { get => (Color32[])_colors.Clone(); set { _colors = (Color32[])value.Clone(); version++; } }

    /// <summary>One of four sets of texture coordinates, four numbers a point.</summary>
    public Vector4[] GetUVs(int set) => (Vector4[])uvs[set].Clone();
    public void SetUVs(int set, Vector4[] value) { uvs[set] = (Vector4[])value.Clone(); version++; }

    public Vector2[] uv
    {
        get => Array.ConvertAll(uvs[0], static v => new Vector2(v.x, v.y));
        set { uvs[0] = Array.ConvertAll(value, static v => new Vector4(v.x, v.y, 0, 0)); version++; }
    }

    /// <summary>All triangles; writing makes one part.</summary>
    public int[] triangles
    {
        get => parts.Length == 1 ? (int[])parts[0].Clone() : [.. System.Linq.Enumerable.SelectMany(parts, static p => p)];
        set { parts = [(int[])value.Clone()]; RecalculateBounds(); version++; }
    }

    public int[] GetTriangles(int part) => (int[])parts[part].Clone();
    public void SetTriangles(int[] value, int part) { parts[part] = (int[])value.Clone(); RecalculateBounds(); version++; }

    /// <summary>Without normals, tangents and further coordinates, as sprites and interface elements are.</summary>
    internal bool isFlat => _normals.Length == 0 && _tangents.Length == 0 && uvs[1].Length == 0 && uvs[2].Length == 0 && uvs[3].Length == 0;

    // The engine reads without copying.
    internal ReadOnlySpan<Vector3> rawVertices => _vertices;
    internal ReadOnlySpan<Vector3> rawNormals => _normals;
    internal ReadOnlySpan<Vector4> rawTangents => _tangents;
    internal ReadOnlySpan<Color32> rawColors => _colors;
    internal ReadOnlySpan<Vector4> RawUVs(int set) => uvs[set];
    internal ReadOnlySpan<int> RawTriangles(int part) => parts[part];

    /// <summary>Takes arrays over that nobody else holds.</summary>
    internal void Keep(Vector3[] vertices, Vector3[] normals, Vector4[] uv, Color32[] colors, int[][] parts)
    {
        (_vertices, _normals, uvs[0], _colors, this.parts) = (vertices, normals, uv, colors, parts);
        RecalculateBounds();
        version++;
    }

    public void RecalculateBounds()
    {
        if (_vertices.Length == 0) { bounds = default; return; }
        Vector3 min = _vertices[0], max = min;
        foreach (Vector3 v in _vertices) { min = Vector3.Min(min, v); max = Vector3.Max(max, v); }
        bounds = Bounds.MinMax(min, max);
    }

    public void RecalculateNormals()
    {
        var sums = new Vector3[_vertices.Length];
        foreach (int[] part in parts)
            for (int i = 0; i + 2 < part.Length; i += 3)
            {
                Vector3 a = _vertices[part[i]], n = Vector3.Cross(_vertices[part[i + 1]] - a, _vertices[part[i + 2]] - a);
                for (int k = 0; k < 3; k++) sums[part[i + k]] += n;
            }
        for (int i = 0; i < sums.Length; i++) sums[i] = sums[i].normalized;
        _normals = sums;
        version++;
    }

    /// <summary>
    /// Cuts a closed mesh along a plane in its own space into two closed ones, above and below it. The new faces are one part
    /// more at the end, so that they can have a material of their own.
    /// </summary>
    /// <returns>False where the plane passes by; then both are null.</returns>
    public bool Cut(Plane plane, out Mesh above, out Mesh below) => MeshCut.Try(this, plane, out above, out below);

    public void Clear()
    {
        _vertices = _normals = [];
        _tangents = [];
        _colors = [];
        _weights = [];
        _bindPoses = [];
        _morphs = [];
        Array.Fill(uvs, []);
        parts = [[]];
        bounds = default;
        version++;
    }

    protected internal override void Release() => Drawing.device?.Free(this);

    protected internal override EngineObject CopyAsset()
    {
        var copy = new Mesh { name = name, _vertices = _vertices, _normals = _normals, _tangents = _tangents, _colors = _colors, bounds = bounds, parts = (int[][])parts.Clone(), _weights = _weights, _bindPoses = _bindPoses, _morphs = _morphs };
        // The arrays themselves are never written in place, so copies may share them.
        uvs.CopyTo(copy.uvs, 0);
        return copy;
    }
}
