namespace DrawPunchEnter;

/// <summary>
/// Moves a part of a boxer into the poses that are written for it. They say how the body lies as the joint's own axes see it, so
/// the part turns the other way. Poses have four numbers with a w of 1, whatever their length.
/// </summary>
public class Muscle : Component
{
    /// <summary>x, y and z of the pose it begins with.</summary>
    public Vector3 rest;

    /// <summary>How the joint's axes are turned against those of the part, in degrees. Those of both arms mirror each other.</summary>
    public Vector3 axes;

    /// <summary>Heavier parts need stronger muscles; the controller counts with those of light ones.</summary>
    public float strength = 1;

    DrivenJoint joint;
    Rotation _targetRotation;

    public Rotation targetRotation
    {
        get => _targetRotation;
        set
        {
            _targetRotation = value;
            Rotation frame = Rotation.Euler(axes);
            joint.target = frame * Rotation.Inverse(value) * Rotation.Inverse(frame);
        }
    }

    public void SetDrive(JointDrive drive) => (joint.spring, joint.damper) = (drive.spring * strength, drive.damper * strength);

    public override void Awake()
    {
        joint = GetComponent<DrivenJoint>();
        targetRotation = new Rotation(rest.x, rest.y, rest.z, 1);
    }
}
