namespace Engine;

/// <summary>Shows a mesh at its object's place.</summary>
public sealed class MeshRenderer : Renderer
{
    [Stored("mesh")] Mesh _mesh;
    Mesh ownMesh;

    /// <summary>The mesh itself; what is changed in it shows everywhere it is used.</summary>
    public Mesh sharedMesh { get => _mesh; set => _mesh = value; }

    /// <summary>This renderer's own copy: the first reading makes it, and from then on <see cref="sharedMesh"/> is that copy too.</summary>
    public Mesh mesh
    {
        get
        {
            if (_mesh == null) _mesh = new Mesh { name = name };
            else if (_mesh != ownMesh) _mesh = (Mesh)_mesh.CopyAsset();
            return ownMesh = _mesh;
        }
        set => _mesh = value;
    }

    public override Bounds bounds => _mesh == null ? new Bounds(transform.position, default) : _mesh.bounds.Transformed(transform.localToWorld);

    /// <summary>The box around the mesh in the object's own space.</summary>
    public Bounds localBounds => _mesh == null ? default : _mesh.bounds;

    /// <summary>Whether the ray meets the front of what is drawn, and how far away. For picking by sight; colliders are asked through <see cref="Physics"/>.</summary>
    public bool Raycast(Ray ray, out float distance)
    {
        distance = float.PositiveInfinity;
        if (_mesh == null) return false;
        // The direction keeps its changed length, so the distance stays that of the world.
        Matrix toMesh = transform.worldToLocal;
        return MeshShape.Of(_mesh).Raycast(toMesh.MultiplyPoint3x4(ray.origin), toMesh.MultiplyVector(ray.direction), ref distance, out _) >= 0;
    }

    protected internal override void Release() => _mesh = ownMesh = null;

    protected internal override void Draw(DrawCollector into)
    {
        if (_mesh != null) AddMesh(into, _mesh, transform.localToWorld);
    }
}
