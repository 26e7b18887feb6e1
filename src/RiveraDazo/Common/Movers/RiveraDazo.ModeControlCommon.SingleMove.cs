namespace RiveraDazo.ModeControlCommon;

/// <summary>Drives a body along the z axis. Its way to the side stays free.</summary>
public class SingleMove : Component
{
    public Body rigidbody;
    public bool isMove;
    public uint speed = 1;
    public float dir = 3;

    float _z;

    public override void Awake() => _z = dir * speed;

    public override void FixedUpdate()
    {
        if (isMove) rigidbody.velocity = new Vector3(rigidbody.velocity.x, 0, _z);
    }
}
