namespace Engine;

/// <summary>A flat box, with rounded corners where a radius is set.</summary>
public sealed class BoxCollider2D : Collider2D
{
    [Stored("size")] Vector2 _size = Vector2.one;
    [Stored("edgeRadius")] float _edgeRadius;

    public Vector2 size { get => _size; set { _size = value; ShapeChanged(); } }

    /// <summary>Grows the box by this much and rounds it.</summary>
    public float edgeRadius { get => _edgeRadius; set { _edgeRadius = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        float x = _size.x / 2, y = _size.y / 2;
        entry.AddPlate([Placed(placing, -x, -y), Placed(placing, x, -y), Placed(placing, x, y), Placed(placing, -x, y)], _edgeRadius * MathF.Max(scale.x, scale.y));
    }
}
