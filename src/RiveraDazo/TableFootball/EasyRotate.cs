/*
 * Spins the object around its local z axis, scaled by frame time so that the frame rate does not
 * matter.
 */
namespace RiveraDazo.TableFootball;

public class EasyRotate : Component
{
    /// <summary>Degrees a second.</summary>
    public float Speed = 180;

    public override void Update()
    {
        Vector3 angles = transform.localEulerAngles;
        angles.z += Speed * Clock.deltaTime;
        transform.localEulerAngles = angles;
    }
}
