/*
 * Moves a lent lump of snow step by step until it hurts somebody, touches something solid or runs
 * out of time. Fly sets up each loan anew, because the pool lends the same object again; Burst
 * ends the loan and leaves a puff in its place.
 */
namespace BokraXueRen;

/// <summary>A thrown lump of snow. It drops soon: who wants to hit has to come near.</summary>
public class SnowShot : Component
{
    public float speed = 7.5f, gravity = 5, seconds = 0.42f;

    /// <summary>Shown where it bursts.</summary>
    public GameObject puff;
    public LayerMask solidLayers;

    DamageDealer dealer;
    PoolObj lent;
    Vector2 velocity;
    float until;
    bool isGone;

    public override void Awake()
    {
        dealer = GetComponent<DamageDealer>();
        dealer.onHit.AddListener(_ => Burst());
    }

    public void Fly(PoolObj lent, int facing, int damage)
    {
        this.lent = lent;
        dealer.damage = damage;
        dealer.EnableDamage();
        velocity = new Vector2(facing * speed, 0.6f);
        isGone = false;
        // With the defaults it gets about 7.5 * 0.42 = 3.15 to the side and ends roughly 0.19
        // below its start.
        until = Clock.time + seconds;
    }

    public override void FixedUpdate()
    {
        if (isGone) return;
        velocity.y -= gravity * Clock.deltaTime;
        transform.position += (Vector3)(velocity * Clock.deltaTime);
        if (Clock.time >= until || Physics2D.Touches(Probe2D.Circle(transform.position, 0.08f), solidLayers, triggers: false)) Burst();
    }

    void Burst()
    {
        isGone = true;
        dealer.DisableDamage();
        // The pool takes it back in a later Update; until then isGone and the disabled dealer keep
        // it from acting.
        PoolManager.Instance.SetEndTime(lent, 0.001f);
        GameObject shown = PoolManager.Instance.Spawn(puff, 0.6f, null).obj;
        shown.transform.position = transform.position;
        shown.GetComponent<ParticleSystem>().Play();
    }
}
