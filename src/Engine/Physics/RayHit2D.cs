namespace Engine;

/// <summary>Where a flat ray or a moved flat shape meets a collider. It counts as false when nothing was hit.</summary>
public struct RayHit2D
{
    public Collider2D collider;
    public Vector2 point, normal;
    public float distance;

    /// <summary>The distance as a share of the ray's length.</summary>
    public float fraction;

    internal RayHit2D(in Found found, float length)
    {
        collider = (Collider2D)found.entry.part;
        point = found.point;
        normal = found.normal;
        distance = found.distance;
        fraction = length is > 0 and < float.PositiveInfinity ? distance / length : 0;
    }

    public readonly Body2D body => collider?.body;
    public readonly Transform transform => collider?.transform;
    public readonly GameObject gameObject => collider?.gameObject;

    public static implicit operator bool(RayHit2D hit) => hit.collider is not null;
}
