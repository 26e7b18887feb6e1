namespace Engine;

/// <summary>Lays the flat edge collider on its object along a spline.</summary>
[Requires(typeof(EdgeCollider2D))]
public sealed class SplineEdge : SplineUser
{
    /// <summary>The longest piece between two bends.</summary>
    public float spacing = 0.4f;

    public override void Rebuild() => GetComponent<EdgeCollider2D>().points = Array.ConvertAll(Walk(spacing), p => new Vector2(p.x, p.y));
}
