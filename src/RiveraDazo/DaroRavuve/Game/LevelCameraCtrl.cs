namespace vuskDaroRavuve.Scripts;

/// <summary>Carries the camera after the player, and from field to field.</summary>
public class LevelCameraCtrl : Component
{
    /// <summary>The share of the way that it makes up in a second.</summary>
    const float Follow = 5;

    /// <summary>Where the first harvester stands, so that the first flight is short.</summary>
    static readonly Vector3 start = new(-119, 20, -78.85f);

    public static LevelCameraCtrl Instance;

    Transform target, farPoint;
    [NotStored] public Camera wCamera;
    bool isSmooth;

    /// <summary>What the camera does not look beyond, where no far point says it.</summary>
    public LayerMask limitMask;
    public float distance = 10, offsetZ = -6;

    public override void Awake()
    {
        transform.position = start;
        Instance = this;
        wCamera = GetComponentInChildren<Camera>();
    }

    public void SetTarget(Transform target, Transform farPoint) => (this.target, this.farPoint) = (target, farPoint);

    /// <param name="duration">Seconds, after a pause of half a second.</param>
    public void SmoothToTarget(Transform target, Action onSmoothAnimCompleted, bool isRaiseCamera, float duration)
    {
        isSmooth = true;
        this.target = target;
        transform.TweenPosition(target.position, duration).Delay(0.5f).Ease(Ease.SineInOut).OnEnd(() =>
        {
            isSmooth = false;
            onSmoothAnimCompleted?.Invoke();
        });
        if (isRaiseCamera) wCamera.transform.TweenLocalPositionAxis(1, 37, duration / 2).Ease(Ease.SineIn).Loop(2, true);
    }

    public override void LateUpdate()
    {
        if (isSmooth || target == null) return;
        Vector3 goal = target.position;
        if (farPoint != null) goal.z = Math.Min(goal.z, farPoint.position.z + offsetZ);
        else if (Physics.Raycast(goal, Vector3.forward, out RayHit limit, distance, limitMask)) goal.z = limit.point.z - distance;
        transform.position = Vector3.Lerp(transform.position, goal, Math.Min(1, Follow * Clock.deltaTime));
    }
}
