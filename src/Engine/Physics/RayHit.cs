namespace Engine;

/// <summary>Where a ray or a moved shape meets a collider.</summary>
public struct RayHit
{
    public Collider collider;
    public Vector3 point, normal;
    public float distance;

    /// <summary>On mesh colliders: the first two sets of texture coordinates at the point.</summary>
    public Vector2 textureCoord, textureCoord2;

    public readonly Transform transform => collider?.transform;
    public readonly GameObject gameObject => collider?.gameObject;
}
