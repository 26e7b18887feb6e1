namespace DrawPunchEnter;

/// <summary>
/// Moves a part of a boxer into the poses that are written for it. They say how the part's own axes see it, so it turns the other
/// way, and the left arm's axes are turned half round. Poses have four numbers with a w of 1, whatever their length.
/// </summary>
public class Muscle : Component
{
    static readonly Rotation HalfRound = new(0, 0, 1, 0);

    /// <summary>x, y and z of the pose it begins with.</summary>
    public Vector3 rest;

    public bool isLeftArm;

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
            Rotation turn = Rotation.Inverse(value);
            joint.target = isLeftArm ? HalfRound * turn * Rotation.Inverse(HalfRound) : turn;
        }
    }

    public void SetDrive(JointDrive drive) => (joint.spring, joint.damper) = (drive.spring * strength, drive.damper * strength);

    public override void Awake()
    {
        joint = GetComponent<DrivenJoint>();
        targetRotation = new Rotation(rest.x, rest.y, rest.z, 1);
    }
}
