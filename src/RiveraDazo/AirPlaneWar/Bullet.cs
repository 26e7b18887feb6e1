namespace AirPlaneVaz;

/// <summary>One shot. It flies up (mode 1), along its own down axis (2), where its target was (3), or after its target (4).</summary>
public class Bullet : Component
{
    /// <summary>Metres a second.</summary>
    public float flySpeed = 6;

    /// <summary>Degrees.</summary>
    public float _rotateSpeed = 10;

    [NotStored] public bool Inited;
    [NotStored] public int _moveMode;
    [NotStored] public Vector3 moveDirection;
    [NotStored] public GameObject targetGameObject;

    /// <summary>The last turn, in degrees.</summary>
    [NotStored] public float angle;

    public void Init(int moveMode, GameObject target)
    {
        (_moveMode, targetGameObject) = (moveMode, target);
        if (moveMode == 1) moveDirection = Vector3.up;
        else if (moveMode == 2) moveDirection = -transform.up;
        else if (moveMode == 3) UpdateDirection();
        Inited = true;
    }

    public void SetMoveMode(int moveMode) => _moveMode = moveMode;

    /// <summary>Always downward, and no more than half a right angle to the side.</summary>
    public void UpdateDirection()
    {
        if (targetGameObject == null)
        {
            moveDirection = Vector3.down;
            return;
        }
        moveDirection = new Vector3(toTarget.x, -1, 0).normalized;
        ChangeForward(_rotateSpeed);
    }

    /// <summary>Turns its lower side to the target, at once.</summary>
    public void ChangeForward(float rotateSpeed)
    {
        Vector3 to = toTarget, up = transform.up;
        if (up == -to) return;
        angle = MathF.Min(Vector3.Angle(up, to), rotateSpeed);
        transform.up = -Vector3.Lerp(up, to, rotateSpeed / angle);
    }

    // The boss flies nearer to the camera than all others.
    Vector3 toTarget => ((Vector3)(Vector2)(targetGameObject.transform.position - transform.position)).normalized;

    public override void Update()
    {
        if (!Inited || !AirVazEnter.isPlaying) return;
        if (_moveMode == 4) UpdateDirection();
        transform.position += moveDirection * flySpeed * Clock.deltaTime;
    }
}
