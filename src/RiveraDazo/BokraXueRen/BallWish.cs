namespace BokraXueRen;

/// <summary>Snow hardly hurts somebody in armour: for a moment a thought over him shows what would.</summary>
public class BallWish : Component
{
    const float Seconds = 1.2f;

    public GameObject thought;

    float until;

    public override void Awake() => GetComponent<DamageReceiver>().hurt += _ => until = Clock.time + Seconds;

    /// <summary>The pool lends him again.</summary>
    public override void OnEnable() => until = 0;
    public override void Update() => thought.SetActive(Clock.time < until);
}
