namespace Engine;

/// <summary>A ball. On an object scaled unevenly it stays round and takes the largest scale.</summary>
public sealed class SphereCollider : Collider
{
    [Stored("center")] Vector3 _center;
    [Stored("radius")] float _radius = 0.5f;

    public Vector3 center { get => _center; set { _center = value; ShapeChanged(); } }
    public float radius { get => _radius; set { _radius = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        entry.Add(Solid.Ball(placing.MultiplyPoint3x4(_center), MathF.Abs(_radius) * MathF.Max(scale.x, MathF.Max(scale.y, scale.z))));
    }
}
