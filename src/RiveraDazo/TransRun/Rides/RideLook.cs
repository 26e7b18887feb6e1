using static TransRun.GameDefine;

namespace TransRun;

/// <summary>
/// What one sees of a ride: it leans into hills and dives, its wheels turn, its shadow stays on the ground. On a road that is nothing
/// for it, it splashes or sparks, shakes, and looks unhappy.
/// </summary>
public class RideLook : Component
{
    const float MostLean = 35, LeanPace = 8;

    /// <summary>Seconds until trouble shows on a wrong road and before something, metres a second below which somebody stands, and metres above which nothing splashes.</summary>
    const float TroubleAfter = 0.12f, StuckAfter = 0.5f, Standing = 0.7f, Near = 1.2f;

    /// <summary>Degrees, and radians a second.</summary>
    const float Shake = 5, ShakePace = 42;

    public Transform look, shadow;

    /// <summary>What turns, by so many degrees a metre.</summary>
    public Transform[] turning = [];
    public Vector3 turn;

    /// <summary>Turns also while the ride stands: so many metres a second.</summary>
    public float idleTurn;

    /// <summary>Of somebody with legs; it hears his speed.</summary>
    public Animator legs;

    public ParticleSystem splash, sparks;
    public GameObject mood;

    PlayerControl control;
    Body body;
    float lean, troubled;
    bool isNearGround;

    public override void Awake() => (control, body) = (GetComponent<PlayerControl>(), GetComponent<Body>());

    public override void OnEnable()
    {
        (lean, troubled) = (0, 0);
        SetVisible(true);
        mood.SetActive(false);
    }

    /// <summary>The rider got off. From the pool it comes back in full.</summary>
    public void Hide()
    {
        SetVisible(false);
        mood.SetActive(false);
    }

    void SetVisible(bool isVisible)
    {
        look.gameObject.SetActive(isVisible);
        shadow.gameObject.SetActive(isVisible);
    }

    public override void Update()
    {
        Vector3 speed = body.velocity;
        float wanted = speed.z < 1 ? 0 : Math.Clamp(-MathF.Atan2(speed.y, speed.z) * 180 / MathF.PI, -MostLean, MostLean);
        lean += (wanted - lean) * MathF.Min(1, Clock.deltaTime * LeanPace);
        ShowTrouble(speed);
        look.localRotation = Rotation.Euler(lean, 0, mood.activeSelf ? MathF.Sin(Clock.time * ShakePace) * Shake : 0);
        foreach (Transform part in turning) part.Rotate(turn * (MathF.Max(speed.z, idleTurn) * Clock.deltaTime));
        if (legs != null) legs.SetFloat("Speed", speed.z);
    }

    void ShowTrouble(Vector3 speed)
    {
        bool isStuck = control.IsRunning && !control.IsComplete && speed.magnitude < Standing;
        bool isOutOfPlace = control.IsOutOfPlace && isNearGround;
        troubled = isStuck || isOutOfPlace ? troubled + Clock.deltaTime : 0;
        bool isTroubled = troubled > (isOutOfPlace ? TroubleAfter : StuckAfter), isWet = control.CurRoadType is ERoadType.Pool or ERoadType.PoolSteep;
        if (isTroubled != mood.activeSelf) mood.SetActive(isTroubled);
        Emit(splash, isTroubled && isWet);
        Emit(sparks, isTroubled && !isWet);
    }

    static void Emit(ParticleSystem effect, bool on)
    {
        if (on == effect.isPlaying) return;
        if (on) effect.Play();
        else effect.Stop();
    }

    public override void LateUpdate()
    {
        isNearGround = FindGround(transform.position, out RayHit hit) && hit.distance < Near;
        if (hit.collider == null) return;
        shadow.position = hit.point + hit.normal * 0.04f;
        shadow.rotation = Rotation.FromToRotation(Vector3.back, hit.normal);
    }
}
