namespace ZorarEve;

/// <summary>Lets the camera glide after its target.</summary>
public class CameraFollowDriver : Component
{
    /// <summary>Metres from the field's edge at which the view stops: to the sides, and ahead, where it reaches farther.</summary>
    const float Aside = 3.4f, Ahead = 6.5f;

    public CameraFollowMode followMode;

    /// <summary>What moves; its own object when nothing else is named.</summary>
    public Transform cameraTrans, followTarget;
    public Vector3 followOffset;
    public float followSpeed = 5;

    /// <summary>Where the place that it looks after may lie; null is anywhere.</summary>
    Bounds? inside;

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
        if (followTarget != null) cameraTrans.position = Vector3.Lerp(cameraTrans.position, Seen(followTarget.position) + followOffset, followSpeed * Clock.deltaTime);
    }

    /// <summary>Beyond the field lies nothing that anybody need see.</summary>
    internal void StayOver(Bounds ground)
    {
        float aside = Math.Min(Aside, ground.extents.x);
        inside = Bounds.MinMax(ground.min + new Vector3(aside, 0, 0), ground.max - new Vector3(aside, 0, Ahead));
    }

    Vector3 Seen(Vector3 place) => inside is { } limits ? limits.ClosestPoint(place) with { y = place.y } : place;

    public Vector3 GetFollowOffset() => followOffset = cameraTrans.position - followTarget.position;
    public Vector3 GetFollowPos(Vector3 position, float offsetMultiple) => Seen(position) + followOffset * offsetMultiple;
}
