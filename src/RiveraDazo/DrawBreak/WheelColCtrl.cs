/*
 * Lets two wheel colliders carry and drive a cart while their models only copy the pose.
 */
namespace DrawBreak;

/// <summary>Two wheel colliders, in place of drawn wheels.</summary>
public class WheelColCtrl : Component
{
    public WheelCollider leftCol, rightCol;
    public Transform leftM, rightM;

    public override void Update()
    {
        Show(leftCol, leftM);
        Show(rightCol, rightM);
    }

    internal static void Show(WheelCollider wheel, Transform model)
    {
        // The collider's own transform shows neither spin nor suspension, so the pose is asked
        // for.
        wheel.GetPose(out Vector3 position, out Rotation rotation);
        model.SetPose(position, rotation);
    }

    /// <summary>
    /// Stays in force until it is set again.
    /// </summary>
    public void SetDrive(float torque) => leftCol.motorTorque = rightCol.motorTorque = torque;
    public void SetBrake(float torque) => leftCol.brakeTorque = rightCol.brakeTorque = torque;
}
