namespace Engine;

/// <summary>A chain of lines, touched from both sides.</summary>
public sealed class EdgeCollider2D : Collider2D
{
    /// <summary>Chains without a radius still need some body for rays to hit.</summary>
    const float LeastRadius = 0.001f;

    [Stored("points")] Vector2[] _points = [new(-0.5f, 0), new(0.5f, 0)];
    [Stored("edgeRadius")] float _edgeRadius;

    /// <summary>At least two. Read and written as a copy; it may be written every frame.</summary>
    public Vector2[] points { get => (Vector2[])_points.Clone(); set { _points = (Vector2[])value.Clone(); ShapeChanged(); } }

    public float edgeRadius { get => _edgeRadius; set { _edgeRadius = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        float radius = MathF.Max(LeastRadius, _edgeRadius * MathF.Max(scale.x, scale.y));
        for (int i = 0; i + 1 < _points.Length; i++)
            entry.Add(Solid.Capsule(Placed(placing, _points[i].x, _points[i].y), Placed(placing, _points[i + 1].x, _points[i + 1].y), radius));
    }
}
