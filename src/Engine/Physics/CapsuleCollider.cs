/*
 * Turns centre, radius, height and axis into a segment with a thickness, which Describe adds to
 * the entry as one solid capsule.
 */
namespace Engine;

/// <summary>A tube with round ends.</summary>
public sealed class CapsuleCollider : Collider
{
    [Stored("center")] Vector3 _center;
    [Stored("radius")] float _radius = 0.5f;
    [Stored("height")] float _height = 2;
    [Stored("direction")] int _direction = 1;

    public Vector3 center { get => _center; set { _center = value; ShapeChanged(); } }
    public float radius { get => _radius; set { _radius = value; ShapeChanged(); } }

    /// <summary>The whole length, both ends included.</summary>
    public float height { get => _height; set { _height = value; ShapeChanged(); } }

    /// <summary>The local axis it lies along: 0 is x, 1 is y, 2 is z.</summary>
    public int direction { get => _direction; set { _direction = Math.Clamp(value, 0, 2); ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        Vector3 axis = default;
        axis[_direction] = 1;
        // The remainder wraps round to the other two axes: for direction 2 they are 0 and 1. The
        // larger scale counts, as the tube stays round.
        float across = MathF.Max(scale[(_direction + 1) % 3], scale[(_direction + 2) % 3]);
        float thick = MathF.Abs(_radius) * across;
        // Half the height less the round end: height 2 and radius 0.5 at scale 1 reach 0.5 each
        // way. A height below twice the radius gives 0, so both ends coincide.
        Vector3 reach = transform.rotation * axis * MathF.Max(0, MathF.Abs(_height * scale[_direction]) / 2 - thick);
        Vector3 middle = placing.MultiplyPoint3x4(_center);
        entry.Add(Solid.Capsule(middle - reach, middle + reach, thick));
    }
}
