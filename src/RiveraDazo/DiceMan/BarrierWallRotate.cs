/*
 * Circles rotatePoint about the up axis, equally fast whatever the fixed step.
 */
namespace DiceMan;

public class BarrierWallRotate : Component
{
    public Transform rotatePoint;

    public override void FixedUpdate() => transform.RotateAround(rotatePoint.position, Vector3.up, 20 * Clock.fixedDeltaTime);
}
