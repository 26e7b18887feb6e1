using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The triangles of a mesh, in its own space, in a tree. Built once and shared by all colliders with that mesh.</summary>
sealed class MeshShape
{
    static readonly ConditionalWeakTable<Mesh, MeshShape> known = new();

    public readonly int version;
    public readonly Bounds bounds;
    public readonly Vector3[] corners;
    /// <summary>Three places in <see cref="corners"/> a triangle.</summary>
    public readonly int[] triangles;
    public readonly BoxTree<int> tree = new(0);
    readonly Mesh mesh;
    Vector3[] hull;

    public static MeshShape Of(Mesh mesh)
    {
        if (known.TryGetValue(mesh, out MeshShape shape) && shape.version == mesh.version) return shape;
        shape = new MeshShape(mesh);
        known.AddOrUpdate(mesh, shape);
        return shape;
    }

    MeshShape(Mesh mesh)
    {
        this.mesh = mesh;
        version = mesh.version;
        corners = mesh.rawVertices.ToArray();
        triangles = mesh.triangles;
        for (int i = 0; i + 2 < triangles.Length; i += 3)
        {
            Vector3 a = corners[triangles[i]], b = corners[triangles[i + 1]], c = corners[triangles[i + 2]];
            Bounds box = Bounds.MinMax(Vector3.Min(a, Vector3.Min(b, c)), Vector3.Max(a, Vector3.Max(b, c)));
            if (i == 0) bounds = box; else bounds.Encapsulate(box);
            tree.Add(i, box);
        }
    }

    /// <summary>The corners that matter for the convex body around the mesh.</summary>
    public Vector3[] Hull()
    {
        if (hull is not null) return hull;
        var points = new Jitter2.LinearMath.JVector[corners.Length];
        for (int i = 0; i < points.Length; i++) points[i] = corners[i].ToSolver();
        // Small meshes keep every corner; of large ones some 200 farthest points are as good.
        IEnumerable<Jitter2.LinearMath.JVector> outer = points.Length <= 64
            ? new HashSet<Jitter2.LinearMath.JVector>(points)
            : Jitter2.Collision.Shapes.ShapeHelper.SampleHull(points);
        var found = new List<Vector3>();
        foreach (Jitter2.LinearMath.JVector point in outer) found.Add(point.ToEngine());
        return hull = found.ToArray();
    }

    /// <summary>The nearest triangle whose front the ray meets, or -1. All values are in the mesh's space.</summary>
    public int Raycast(Vector3 origin, Vector3 direction, ref float length, out Vector3 shares)
    {
        var ray = new Ray { shape = this, origin = origin, direction = direction, triangle = -1, length = length };
        tree.Cast(origin, direction, length, default, ref ray);
        length = ray.length;
        shares = ray.shares;
        return ray.triangle;
    }

    struct Ray : IRayVisitor<int>
    {
        public MeshShape shape;
        public Vector3 origin, direction, shares;
        public int triangle;
        public float length;

        public float Visit(int at, float _)
        {
            Vector3 a = shape.corners[shape.triangles[at]], toB = shape.corners[shape.triangles[at + 1]] - a, toC = shape.corners[shape.triangles[at + 2]] - a;
            Vector3 side = Vector3.Cross(direction, toC);
            float facing = Vector3.Dot(toB, side);
            // At 0 or below it is seen edge-on or from behind.
            if (facing <= 0) return length;
            Vector3 from = origin - a;
            float b = Vector3.Dot(from, side) / facing;
            if (b is < 0 or > 1) return length;
            Vector3 across = Vector3.Cross(from, toB);
            float c = Vector3.Dot(direction, across) / facing;
            if (c < 0 || b + c > 1) return length;
            float far = Vector3.Dot(toC, across) / facing;
            if (far < 0 || far > length) return length;
            triangle = at;
            shares = new Vector3(1 - b - c, b, c);
            return length = far;
        }
    }

    /// <summary>The mesh was written since.</summary>
    public bool isOld => !mesh.destroyed && mesh.version != version;

    public Vector3 Normal(int triangle)
    {
        Vector3 a = corners[triangles[triangle]];
        return Vector3.Cross(corners[triangles[triangle + 1]] - a, corners[triangles[triangle + 2]] - a);
    }

    public Vector2 Texture(int set, int triangle, Vector3 shares)
    {
        System.ReadOnlySpan<Vector4> all = mesh.RawUVs(set);
        if (all.Length < corners.Length) return default;
        Vector4 a = all[triangles[triangle]], b = all[triangles[triangle + 1]], c = all[triangles[triangle + 2]];
        return new Vector2(a.x * shares.x + b.x * shares.y + c.x * shares.z, a.y * shares.x + b.y * shares.y + c.y * shares.z);
    }
}
