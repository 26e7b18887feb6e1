namespace Engine;

/// <summary>Where a flat ray or a moved flat shape meets a collider. It counts as false when nothing was hit.</summary>
public struct RayHit2D
{
    public Collider2D collider;
    public Vector2 point, normal;
    public float distance;

    /// <summary>The distance as a share of the ray's length.</summary>
    public float fraction;

    public readonly Transform transform => collider?.transform;
    public readonly GameObject gameObject => collider?.gameObject;

    public static implicit operator bool(RayHit2D hit) => hit.collider is not null;
}
