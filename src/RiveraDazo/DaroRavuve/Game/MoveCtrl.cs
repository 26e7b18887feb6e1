namespace vuskDaroRavuve.Scripts;

/// <summary>Turns a wanted direction into the turn and the speed of the body.</summary>
public class MoveCtrl : Component
{
    /// <summary>The share of the way that it turns in a second.</summary>
    const float Turn = 6;

    /// <summary>Metres a second, for a direction of length 1.</summary>
    public float speed = 1;
    [NotStored] public Body myRigidbody;
    Role role;
    [NotStored] public Vector3 direction;

    /// <summary>The local height that it keeps.</summary>
    float playY;

    public override void Awake()
    {
        myRigidbody = GetComponent<Body>();
        role = GetComponent<Role>();
        playY = transform.localPosition.y;
    }

    public void Move(Vector3 direction)
    {
        this.direction = role.CanMove() ? direction : Vector3.zero;
        if (!role.CanMove()) return;
        myRigidbody.rotation = Rotation.Slerp(myRigidbody.rotation, Rotation.LookRotation(direction, new Vector3(0, 3, 0)), Turn * Clock.deltaTime);
        // Brakes that add up stop it, and never drive it backwards.
        float factor = Math.Max(0, 1 + role.speedUpBuff - role.speedDownBuff);
        myRigidbody.velocity = myRigidbody.rotation * Vector3.forward * (direction.magnitude * speed * factor);
        transform.localPosition = transform.localPosition with { y = playY };
    }
}
