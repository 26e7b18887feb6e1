/*
 * Turns the arena floor over time: RoadRotate stores both end rotations and restarts the clock,
 * and Update blends between them until the time is up.
 */
namespace RunAndShootEnter;

/// <summary>Turns a road about its centre: the floor of the arena.</summary>
public class RoadControl : Component
{
    public static RoadControl Instance;

    /// <summary>Itself unless set.</summary>
    public Transform roadCenter;
    public float smoothness = 0.2f;
    float curRotateTime, totalRotateTime;
    Rotation targetQuaternion, startQuaternion;

    public override void Awake()
    {
        Instance = this;
        if (roadCenter == null) roadCenter = transform;
    }

    /// <param name="angle">Degrees.</param>
    /// <param name="rotateTime">Seconds.</param>
    public void RoadRotate(float angle, float rotateTime)
    {
        startQuaternion = roadCenter.rotation;
        // The angle adds to the present rotation, so a call during a turn starts from wherever the
        // floor stands then.
        targetQuaternion = Rotation.AngleAxis(angle, roadCenter.up) * startQuaternion;
        (curRotateTime, totalRotateTime) = (0, rotateTime);
    }

    public override void Update()
    {
        if (curRotateTime >= totalRotateTime) return;
        curRotateTime += Clock.deltaTime;
        // The last frame may overshoot: 1.03 of 1 second is capped to 1, which lands on the
        // target.
        roadCenter.rotation = Rotation.Slerp(startQuaternion, targetQuaternion, Math.Min(1, curRotateTime / totalRotateTime));
    }
}
