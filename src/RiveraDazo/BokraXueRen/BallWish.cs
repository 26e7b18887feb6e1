namespace BokraXueRen;

/// <summary>Snow hardly hurts somebody in armour: for a moment a thought over him shows what would. Where that can't come, the armour wears off.</summary>
public class BallWish : Component
{
    const float Seconds = 1.2f;

    /// <summary>Half of the thought's width, in metres.</summary>
    const float Half = 0.9f;

    /// <summary>Metres: a ball lies a little lower than he stands.</summary>
    const float SameFloor = 0.5f;

    /// <summary>So often counts what hits worn armour.</summary>
    const int Worn = 3;

    public GameObject thought;

    DamageReceiver receiver;
    float until;

    static BokraXueRenGame game => BokraXueRenGame.Instance;

    /// <summary>Balls only roll down, and snow makes them of imps without armour.</summary>
    bool canBallCome => FindObjects<SnowMove>().Any(IsAbove) || game.m_enemys.Exists(one => !one.obj.TryGetComponent(out BallWish _) && IsAbove(one.obj.transform));

    public override void Awake()
    {
        receiver = GetComponent<DamageReceiver>();
        receiver.hurt += _ =>
        {
            bool isHopeful = canBallCome;
            until = isHopeful ? Clock.time + Seconds : 0;
            receiver.weakness = isHopeful ? 1 : Worn;
        };
    }

    bool IsAbove(Component one) => one.transform.position.y > transform.position.y - SameFloor;

    /// <summary>The pool lends him again.</summary>
    public override void OnEnable() => until = 0;

    public override void LateUpdate()
    {
        float middle = game.m_cam.transform.position.x, edge = BokraXueRenGame.HalfWidth, x = transform.position.x;
        // Outside the picture an arrow shows the way to him.
        thought.SetActive(Clock.time < until && MathF.Abs(x - middle) <= edge);
        Vector3 at = thought.transform.position;
        thought.transform.position = new Vector3(Math.Clamp(x, middle - edge + Half, middle + edge - Half), at.y, at.z);
    }
}
