namespace Engine;

/// <summary>A circle. On an object scaled unevenly it stays round and takes the largest scale.</summary>
public sealed class CircleCollider2D : Collider2D
{
    [Stored("radius")] float _radius = 0.5f;

    public float radius { get => _radius; set { _radius = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        entry.Add(Solid.Ball(Placed(placing, 0, 0), MathF.Abs(_radius) * MathF.Max(scale.x, scale.y)));
    }
}
