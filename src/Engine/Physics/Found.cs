namespace Engine;

/// <summary>A hit, before it is told to a caller as <see cref="RayHit"/> or <see cref="RayHit2D"/>.</summary>
struct Found
{
    public ColliderEntry entry;
    public Vector3 point, normal, shares;
    public float distance;

    /// <summary>On meshes: the triangle, and the shares of its corners in <see cref="shares"/>.</summary>
    public int triangle;
}
