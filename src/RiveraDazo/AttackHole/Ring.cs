/*
 * Builds a flat, upward-facing ring of triangles and gives it to the renderer beside it. Awake
 * sets the sizes, replacing the fields' initial values, before the first build. After that Update
 * rebuilds only when segments differs from preSegments, so a new radius alone changes nothing.
 */
namespace AttackHole;

/// <summary>The ground: a disc with an opening, which the hole carries about.</summary>
public class Ring : Component
{
    public float radius = 1, innerRadius = 0.01f;
    public int segments = 30;

    /// <summary>With which the mesh was built.</summary>
    public int preSegments;

    /// <summary>Shows it.</summary>
    public MeshRenderer _meshFilter;

    public override void Awake()
    {
        GameManager.Getinstance.ring = this;
        _meshFilter = GetComponent<MeshRenderer>();
        (radius, innerRadius, segments) = (10, 0.035f, 20);
        preSegments = segments;
        DrawPolygon();
    }

    public override void Update()
    {
        if (segments == preSegments) return;
        segments = Math.Max(segments, 3);
        preSegments = segments;
        DrawPolygon();
    }

    public void DrawPolygon() => _meshFilter.sharedMesh = CreateMesh();

    public Mesh CreateMesh()
    {
        int n = segments;
        // The first n lie on the opening, the next n on the rim at the same angles.
        var vertices = new Vector3[2 * n];
        var triangles = new List<int>(6 * n);
        for (int i = 0; i < n; i++)
        {
            // Negative, so that the triangles below wind to face up, like their normals.
            float angle = -i * 2 * MathF.PI / n;
            var way = new Vector3(MathF.Cos(angle), 0, MathF.Sin(angle));
            (vertices[i], vertices[n + i]) = (way * innerRadius, way * radius);
            // Wraps to close the ring: with n = 20, i = 19 joins 0.
            int next = (i + 1) % n;
            triangles.AddRange([i, n + i, n + next, i, n + next, next]);
        }
        return new Mesh
        {
            vertices = vertices,
            normals = [.. vertices.Select(_ => Vector3.up)],
            uv = [.. vertices.Select(v => new Vector2(v.x / radius * 0.5f + 0.5f, v.z / radius * 0.5f + 0.5f))],
            triangles = [.. triangles],
        };
    }
}
