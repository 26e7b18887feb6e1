namespace ZorarEve;

/// <summary>Lets the camera glide after its target.</summary>
public class CameraFollowDriver : Component
{
    public CameraFollowMode followMode;

    /// <summary>What moves; its own object when nothing else is named.</summary>
    public Transform cameraTrans, followTarget;
    public Vector3 followOffset;
    public float followSpeed = 5;

    public override void Awake()
    {
        if (cameraTrans == null) cameraTrans = transform;
    }

    public override void Update() => FollowIn(CameraFollowMode.Update);
    public override void FixedUpdate() => FollowIn(CameraFollowMode.FixedUpdate);
    public override void LateUpdate() => FollowIn(CameraFollowMode.LateUpdate);

    void FollowIn(CameraFollowMode mode)
    {
        if (mode == followMode) FollowTarget();
    }

    public void FollowTarget()
    {
        if (followTarget != null) cameraTrans.position = Vector3.Lerp(cameraTrans.position, followTarget.position + followOffset, followSpeed * Clock.deltaTime);
    }

    public Vector3 GetFollowOffset() => followOffset = cameraTrans.position - followTarget.position;
    public Vector3 GetFollowPos(Vector3 position, float offsetMultiple) => position + followOffset * offsetMultiple;
}
