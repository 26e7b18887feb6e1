namespace BrickRunnerEnter;

/// <summary>Glides after the runner's height and depth; x stays in the middle.</summary>
public class CameraFollow : Component
{
    public float moveSpeed = 2;
    public Transform target;

    /// <summary>Written by the runner, who knows how high he stands.</summary>
    public Vector3 offset;
    Vector3 velocity;

    public override void LateUpdate()
    {
        if (target == null) return;
        Vector3 to = target.position + offset;
        transform.position = Follow.Value(transform.position, new Vector3(0, to.y, to.z), ref velocity, 1 / moveSpeed);
    }
}
