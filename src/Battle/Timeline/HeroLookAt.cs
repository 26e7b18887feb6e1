/// <summary>
/// When its character turns away from where it looked, head and eyes stay with that point as far as they can, and follow
/// softly. The point lies before the character as it stood when this was enabled.
/// </summary>
public class HeroLookAt : Component
{
    /// <summary>How far before the character the point lies.</summary>
    [Stored] float TARGET_OFFSET = 4;

    /// <summary>Degrees that the head may turn from the root's direction, and the eyes from the head's.</summary>
    public float MAX_ANGLE = 60, MAX_EYE_ANGLE = 30;

    /// <summary>How fast head and eyes follow; higher is faster.</summary>
    public float speed = 1, speedEye = 2;

    /// <summary>Degrees by which the character turns before its head does.</summary>
    public float startRotateHeadAngle = 15;
    public HeroBoneData boneRoot = new(), boneHead = new(), boneLeftEye = new(), boneRightEye = new();
    Vector3 _vec3Target, _vec3LastForward;
    Transform _tran;
    bool _bStartRotateHead;

    public override void Awake()
    {
        _tran = transform;
        Init();
    }

    public override void OnEnable() => Init();

    public void Init()
    {
        _vec3LastForward = _tran.forward;
        _vec3Target = _tran.position + _vec3LastForward * TARGET_OFFSET;
        _bStartRotateHead = false;
        boneHead.lastAngle = boneLeftEye.lastAngle = boneRightEye.lastAngle = 0;
    }

    public override void LateUpdate()
    {
        _bStartRotateHead |= Vector3.Angle(_vec3LastForward, _tran.forward) > startRotateHeadAngle;
        if (_bStartRotateHead) Turn(boneHead, GetRotationAxis(boneRoot.bone, boneRoot.forwardAxis), MAX_ANGLE, speed);
        Vector3 face = GetRotationAxis(boneHead.bone, boneHead.forwardAxis);
        Turn(boneLeftEye, face, MAX_EYE_ANGLE, speedEye);
        Turn(boneRightEye, face, MAX_EYE_ANGLE, speedEye);
    }

    /// <param name="data">The bone.</param>
    /// <param name="ahead">The direction that the limit is measured from.</param>
    /// <param name="limit">Degrees.</param>
    /// <param name="rate">How fast it follows.</param>
    void Turn(HeroBoneData data, Vector3 ahead, float limit, float rate)
    {
        Transform bone = data.bone;
        if (bone == null) return;
        Vector3 wanted = Flat(_vec3Target - bone.position);
        ahead = Flat(ahead);
        if (Vector3.Angle(ahead, wanted) > limit) wanted = Rotation.AngleAxis(IsRight(ahead, wanted) ? limit : -limit, Vector3.up) * ahead;
        Vector3 axis = GetRotationAxis(bone, data.forwardAxis), now = Flat(axis);
        float angle = Vector3.Angle(now, wanted) * (IsRight(now, wanted) ? 1 : -1) + data.offsetAngle;
        data.lastAngle += (angle - data.lastAngle) * Math.Min(1, Clock.deltaTime * rate);
        bone.Rotate(axis, data.offsetUpAngle, inWorld: true);
        bone.Rotate(Vector3.up, data.lastAngle, inWorld: true);
    }

    /// <summary>The zero vector without a bone.</summary>
    public Vector3 GetRotationAxis(Transform bone, RotationAxis axis) => bone == null ? Vector3.zero : axis switch
    {
        RotationAxis.X => bone.right,
        RotationAxis.Y => bone.up,
        RotationAxis.Z => bone.forward,
        RotationAxis.NegativeX => -bone.right,
        RotationAxis.NegativeY => -bone.up,
        _ => -bone.forward,
    };

    /// <summary>Whether <paramref name="b"/> lies to the right of <paramref name="a"/>, seen from above. Ahead and behind count as right.</summary>
    public bool IsRight(Vector3 a, Vector3 b) => Vector3.Cross(Flat(a), Flat(b)).normalized.y >= 0;

    static Vector3 Flat(Vector3 v) => new(v.x, 0, v.z);
}
