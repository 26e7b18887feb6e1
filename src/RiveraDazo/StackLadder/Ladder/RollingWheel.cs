/*
 * Turns the wheel about its own x axis by the way made along the parent's forward, so sideways
 * movement does not spin it.
 */
namespace StackLadderEnter;

/// <summary>Turns as far as it rolls.</summary>
public class RollingWheel : Component
{
    public float radius = 0.7f;

    Vector3 last;

    /// <summary>
    /// Without this, a move made while disabled would count as rolling in the first frame.
    /// </summary>
    public override void OnEnable() => last = transform.position;

    public override void LateUpdate()
    {
        float way = Vector3.Dot(transform.position - last, transform.parent.forward);
        last = transform.position;
        // A way of 0.7 is one radian, about 57.3 degrees.
        transform.Rotate(way / radius * (180 / MathF.PI), 0, 0);
    }
}
