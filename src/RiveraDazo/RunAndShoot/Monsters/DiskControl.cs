namespace RunAndShootEnter;

/// <summary>The floor of the arena, which the player turns. (The name is fixed.)</summary>
public class DiskControl : Component
{
    public Transform roadCenter;

    /// <summary>Seconds into the present turn, and of all of it.</summary>
    public float curRotateTime, totalRotateTime;
    Rotation targetQuaternion, startQuaternion;

    public override void Awake()
    {
        if (roadCenter == null) roadCenter = transform;
        targetQuaternion = roadCenter.rotation;
    }

    public override void OnEnable() => PlayerController.Instance.OnSteerRotateAction += RoadRotate;

    public override void OnDisable()
    {
        if (PlayerController.Instance != null) PlayerController.Instance.OnSteerRotateAction -= RoadRotate;
    }

    /// <summary>Quick turns add up, also where one cuts the other short.</summary>
    public void RoadRotate(float angle, float rotateTime)
    {
        (curRotateTime, totalRotateTime) = (0, rotateTime);
        startQuaternion = roadCenter.rotation;
        targetQuaternion = Rotation.AngleAxis(angle, roadCenter.up) * targetQuaternion;
    }

    public override void Update() => UpdateRoadAngle();

    public void UpdateRoadAngle()
    {
        if (curRotateTime >= totalRotateTime) return;
        curRotateTime += Clock.deltaTime;
        roadCenter.rotation = Rotation.Slerp(startQuaternion, targetQuaternion, Math.Min(1, curRotateTime / totalRotateTime));
    }
}
