namespace KnifeKing;

/// <summary>Lets the camera glide after its target, always at the same distance.</summary>
public class FixedFollowCamera : Component
{
    /// <summary>Closer than this it stays, so that it does not tremble.</summary>
    const float Near = 0.05f;

    [NotStored] public GameObject target;

    /// <summary>Axes that do not follow. (The names are fixed: templates use them.)</summary>
    public bool freazeX, freazeY, freazeZ;
    public float smoothTime = 0.3f;

    float xVelocity, yVelocity, zVelocity;
    Vector3 offset, startPosition;

    public override void Start()
    {
        startPosition = transform.position;
        offset = new Vector3(13.7f, 3.42f, -13.6f);
    }

    public void SetTarget(GameObject target) => this.target = target;

    public void ResetPosition() => transform.position = startPosition;

    public override void FixedUpdate()
    {
        if (target == null) return;
        Vector3 place = transform.position, goal = target.transform.position + offset;
        if (!freazeX) place.x = Follow.Value(place.x, goal.x, ref xVelocity, smoothTime);
        if (!freazeY && MathF.Abs(place.y - goal.y) > Near) place.y = Follow.Value(place.y, goal.y, ref yVelocity, smoothTime);
        if (!freazeZ && MathF.Abs(place.z - goal.z) > Near) place.z = Follow.Value(place.z, goal.z, ref zVelocity, smoothTime);
        transform.position = place;
    }
}
