namespace BrickRunnerEnter;

/// <summary>Below <see cref="CameraFollow"/>: glides aside with the runner, while he is where the course shifts.</summary>
public class CameraFollowX : Component
{
    public static CameraFollowX instance;

    public float moveSpeed = 2;
    public Transform target;
    public Vector3 offset;
    public bool isOpen;
    Vector3 velocity;

    public override void Awake() => instance = this;

    public override void LateUpdate()
    {
        if (isOpen && target != null) transform.localPosition = Follow.Value(transform.localPosition, new Vector3(target.position.x + offset.x, 0, 0), ref velocity, 1 / moveSpeed);
    }
}
