namespace TransRun;

/// <summary>What one sees of a ride: it leans into hills and dives, its wheels turn, and its shadow stays on the ground.</summary>
public class RideLook : Component
{
    const float MostLean = 35, LeanPace = 8;

    public Transform look, shadow;

    /// <summary>What turns, by so many degrees a metre.</summary>
    public Transform[] turning = [];
    public Vector3 turn;

    /// <summary>Turns also while the ride stands: so many metres a second.</summary>
    public float idleTurn;

    /// <summary>Of somebody with legs; it hears his speed.</summary>
    public Animator legs;

    Body body;
    float lean;

    public override void Awake() => body = GetComponent<Body>();

    public override void OnEnable() => lean = 0;

    public override void Update()
    {
        Vector3 speed = body.velocity;
        float wanted = speed.z < 1 ? 0 : Math.Clamp(-MathF.Atan2(speed.y, speed.z) * 180 / MathF.PI, -MostLean, MostLean);
        lean += (wanted - lean) * MathF.Min(1, Clock.deltaTime * LeanPace);
        look.localRotation = Rotation.Euler(lean, 0, 0);
        foreach (Transform part in turning) part.Rotate(turn * (MathF.Max(speed.z, idleTurn) * Clock.deltaTime));
        if (legs != null) legs.SetFloat("Speed", speed.z);
    }

    public override void LateUpdate()
    {
        if (!GameDefine.FindGround(transform.position, out RayHit hit)) return;
        shadow.position = hit.point + hit.normal * 0.04f;
        shadow.rotation = Rotation.FromToRotation(Vector3.back, hit.normal);
    }
}
