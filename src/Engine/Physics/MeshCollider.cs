namespace Engine;

/// <summary>
/// The triangles of a mesh, touched and hit from their front only. On a dynamic body the convex body around them takes
/// their place.
/// </summary>
public sealed class MeshCollider : Collider
{
    [Stored("mesh")] Mesh _mesh;

    public Mesh mesh { get => _mesh; set { _mesh = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        if (_mesh == null) return;
        entry.world.WatchMesh(entry);
        MeshShape shape = MeshShape.Of(_mesh);
        if (entry.bodyRules is not { isDynamic: true })
        {
            entry.UseMesh(shape, placing);
            return;
        }
        Vector3[] hull = shape.Hull();
        if (hull.Length > 0) entry.Add(Solid.Hull(System.Array.ConvertAll(hull, placing.MultiplyPoint3x4)));
    }
}
