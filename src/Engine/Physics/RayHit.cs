namespace Engine;

/// <summary>Where a ray or a moved shape meets a collider.</summary>
public struct RayHit
{
    public Collider collider;
    public Vector3 point, normal;
    public float distance;

    /// <summary>On mesh colliders: the first two sets of texture coordinates at the point.</summary>
    public Vector2 textureCoord, textureCoord2;

    internal RayHit(in Found found)
    {
        this = default;
        collider = (Collider)found.entry.part;
        point = found.point;
        normal = found.normal;
        distance = found.distance;
        if (found.entry.mesh is null || found.shares == Vector3.zero) return;
        textureCoord = found.entry.mesh.Texture(0, found.triangle, found.shares);
        textureCoord2 = found.entry.mesh.Texture(1, found.triangle, found.shares);
    }

    public readonly Body body => collider?.body;

    public readonly Transform transform => collider?.transform;
    public readonly GameObject gameObject => collider?.gameObject;
}
