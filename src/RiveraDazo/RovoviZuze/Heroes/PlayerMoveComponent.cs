using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Steers the player's hero; only that one has it.</summary>
public class PlayerMoveComponent : Component
{
    /// <summary>So deep he gets into what stops him, which is a touch for both.</summary>
    const float Touch = 0.01f;

    /// <summary>His feet do not scrape along the ground.</summary>
    const float Lifted = 0.05f;

    /// <summary>Metres a second, and how fast it turns.</summary>
    public float MoveSpeed = 4.5f, AngleSpeed = 1000;
    public GameJoystickView touch;

    /// <summary>The stairway that stops him: at a step that nobody has paid for, or before its door.</summary>
    internal StairwayTag refusal { get; private set; }

    PlayerHeroAnimationComponent motion;
    CapsuleCollider body;

    public override void Awake()
    {
        motion = GetComponent<PlayerHeroAnimationComponent>();
        body = GetComponent<CapsuleCollider>();
    }

    public override void Update()
    {
        refusal = null;
        // Whoever still holds the stick would run off the podium.
        if (!GameApplicationManager.Instance.GameIsRunning) return;
        var way = new Vector3(touch.Horizontal, 0, touch.Vertical);
        if (way != Vector3.zero)
        {
            Move(transform.forward * MoveSpeed * Clock.deltaTime);
            transform.rotation = Rotation.Slerp(transform.rotation, Rotation.LookRotation(way), Maths.Clamp01(Clock.deltaTime * AngleSpeed));
            motion.PlayRun();
        }
        else if (!motion.IsWinOrLost()) motion.PlayIdle();
    }

    /// <summary>Along walls and up the stairs. Put into them, he would come out on the other side of a thin one.</summary>
    void Move(Vector3 way)
    {
        int solid = LayerMask.GetMask("Default", "L14", "L15");
        for (int turn = 0; turn < 3 && way.sqrMagnitude > 1e-8f; turn++)
        {
            float length = way.magnitude, half = body.height / 2 - body.radius;
            Vector3 middle = transform.position + body.center + Vector3.up * Lifted;
            Probe shape = Probe.Capsule(middle - Vector3.up * half, middle + Vector3.up * half, body.radius - 2 * Touch);
            if (!Physics.Sweep(shape, way / length, out RayHit hit, length, solid, triggers: false))
            {
                transform.position += way;
                return;
            }
            if (hit.collider.GetComponent<HalfPaceAiTag>() != null || hit.collider.GetComponent<StairGuard>() != null) refusal = hit.collider.GetComponentInParent<StairwayTag>();
            float free = MathF.Max(0, hit.distance - Touch);
            transform.position += way * (free / length);
            way *= 1 - free / length;
            way -= hit.normal * MathF.Min(0, Vector3.Dot(way, hit.normal));
        }
    }
}
