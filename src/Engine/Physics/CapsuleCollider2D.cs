/*
 * Turns a size and a direction into one capsule in the world: the setters report a change of
 * shape, and Describe works out the solid from the object's placing.
 */
namespace Engine;

/// <summary>A flat bar with round ends.</summary>
public sealed class CapsuleCollider2D : Collider2D
{
    [Stored("size")] Vector2 _size = new(1, 2);
    [Stored("lying")] bool _lying;

    public Vector2 size { get => _size; set { _size = value; ShapeChanged(); } }

    /// <summary>Its round ends are left and right instead of up and down.</summary>
    public bool lying { get => _lying; set { _lying = value; ShapeChanged(); } }

    internal override void Describe(in Matrix placing, Vector3 scale)
    {
        Vector2 across = placing.MultiplyVector(_lying ? Vector3.up * _size.y : Vector3.right * _size.x) / 2;
        Vector2 along = placing.MultiplyVector(_lying ? Vector3.right * _size.x : Vector3.up * _size.y) / 2;
        float radius = across.magnitude, length = along.magnitude;
        // The round ends add the radius again, so it comes off here: unscaled, 1 by 2 gives length
        // 1, radius 0.5 and along 0.5. A bar no longer than it is wide becomes a circle, which
        // also keeps length 0 out of the division.
        along = length > radius ? along * ((length - radius) / length) : Vector2.zero;
        Vector2 middle = Placed(placing, 0, 0);
        entry.Add(Solid.Capsule(middle - along, middle + along, radius));
    }
}
