namespace DrawBreak;

/// <summary>A car on four wheel colliders that drives while the finger is down.</summary>
public class CarCtrl : Component
{
    /// <summary>Torque of the motor, and the degrees that the front wheels are turned.</summary>
    public float moveSpeed, angle;
    public WheelCollider leftF, leftB, rightF, rightB;
    public Transform model_leftF, model_leftB, model_rightF, model_rightB;

    public Body rig { get; private set; }

    public override void Awake() => rig = GetComponent<Body>();

    public override void Update()
    {
        leftF.steerAngle = rightF.steerAngle = angle;
        float torque = !GameManager.instance.isDrawing && Input.GetMouseButton(0) ? moveSpeed : 0;
        foreach ((WheelCollider wheel, Transform model) in new[] { (leftF, model_leftF), (leftB, model_leftB), (rightF, model_rightF), (rightB, model_rightB) })
        {
            wheel.motorTorque = torque;
            WheelColCtrl.Show(wheel, model);
        }
    }
}
