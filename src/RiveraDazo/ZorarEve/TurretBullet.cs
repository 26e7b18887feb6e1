/*
 * Moves a pooled ball from shot to burst. The turret spawns and places it, then Init arms it;
 * Update moves it until a collision starts the burst, whose end returns it to the pool.
 */
namespace ZorarEve;

/// <summary>A ball of paint: flies, paints what it touches and bursts.</summary>
public class TurretBullet : Component
{
    /// <summary>
    /// Added to the direction, which moveSpeed multiplies: at 10 the ball gains 3 metres a second
    /// downwards each second.
    /// </summary>
    const float Pull = 0.3f;

    public int ATK, team;

    /// <summary>The ball, and how it bursts.</summary>
    public MeshAnimator meshAnimator;
    public Collider _collider;
    public Vector3 moveDir;

    /// <summary>Metres a second.</summary>
    public int moveSpeed = 10;

    public override void Awake()
    {
        _collider.enabled = false;
        moveDir = Vector3.zero;
    }

    /// <summary>
    /// Subscribed once per object, not per shot, so a reused ball is returned once per burst.
    /// </summary>
    public override void Start() => meshAnimator.OnPlayComplete += () => ObjectPoolManager.Instance.DeSpawn(ObjectPoolKey.TurretBullet, gameObject);

    public void Init(int team, Vector3 moveDir, int atk)
    {
        meshAnimator.Init(team);
        (this.team, ATK) = (team, atk);
        _collider.enabled = true;
        this.moveDir = moveDir.normalized;
        // Teams count from 1, channels from 0.
        GetComponentInChildren<CollisionPainter>().brush.splatChannel = team - 1;
    }

    public override void Update()
    {
        if (meshAnimator.isPlaying) return;
        moveDir += Vector3.down * (Clock.deltaTime * Pull);
        transform.position += moveDir * (Clock.deltaTime * moveSpeed);
    }

    public override void OnCollisionEnter(Collision touch)
    {
        if (touch.gameObject.GetComponent<ICanBeAttackedByColor>() is { } target && target.IsCanLook(team))
        {
            Burst();
            target.BeAttack(team, new OneAttack { BeAttacker = touch.gameObject, ATK = ATK });
        }
        if (touch.collider.gameObject.layer is 12 or 13) Burst();
    }

    void Burst()
    {
        // The collider doubles as the mark of a live ball, so a second Burst from the same touch
        // does nothing.
        if (!_collider.enabled) return;
        _collider.enabled = false;
        Explode();
    }

    public void Explode()
    {
        meshAnimator.Play();
        moveDir = Vector3.zero;
    }
}
