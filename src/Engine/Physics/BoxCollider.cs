/*
 * Hands its entry one solid box, made from a local centre and full size.
 */
namespace Engine;

/// <summary>A box.</summary>
public sealed class BoxCollider : Collider
{
    [Stored("center")] Vector3 _center;
    [Stored("size")] Vector3 _size = Vector3.one;

    public Vector3 center { get => _center; set { _center = value; ShapeChanged(); } }
    public Vector3 size { get => _size; set { _size = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        // Halves can be negative: size -3 at scale 1 gives -1.5, which Max turns into 1.5.
        Vector3 scaled = scale * _size / 2;
        entry.Add(Solid.Box(placing.MultiplyPoint3x4(_center), transform.rotation, Vector3.Max(scaled, -scaled)));
    }
}
