/*
 * Moves a bullet, foresees where it will strike and sorts out what it touches. OnUpdate pushes it
 * along its right axis and casts a ray ahead to keep _hitPos current, because the trigger event
 * that follows brings no contact point. OnTriggerEnter then uses that point for effects and
 * deaths. Membership in BulletPool's createBulletList marks a bullet as live, and restore ends it.
 */
namespace RuduvOdururoEnter;

/// <summary>Flies straight on, as fast in slow motion as otherwise, and settles what it hits. One of the hero's goes through enemies.</summary>
public partial class BulletItem : Pooled_BehaviorUnit
{
    const float Life = 1, Sight = 5;

    public float speed = 5;
    public float t;
    public BulletType bulletType;

    /// <summary>Where it will strike.</summary>
    public Vector3 _hitPos;
    public EnemyItem tempEnemyItem;

    /// <summary>A switch lies ahead; walls behind it no longer count.</summary>
    public bool isJiantou;

    public override void OnEnable()
    {
        // The gun's type completes the name of a SoundId: BQ asks for ShootingBQ. An unknown name
        // is logged and the shot stays silent.
        string sound = "Shooting" + Player._instance.gunInfo.type;
        if (Enum.TryParse(sound, out SoundId id)) SoundManager.Instance.Play(id);
        else Log.Error("The gun table names no sound '" + sound + "'; types are JJQ, SQ, LDQ, BQ, XDQ, CFQ and JTL");
    }

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }

    public void Info() => (t, isJiantou) = (0, false);

    protected override void OnUpdate()
    {
        // While the player is held the bullet neither moves nor ages.
        if (Player.isHeld) return;
        transform.position += transform.right * (speed * Clock.fixedDeltaTime);
        t += Clock.fixedDeltaTime;
        if (t >= Life)
        {
            t = 0;
            restore();
            return;
        }
        // The ray reports the nearest collider within 5 units. If it finds none, or one that does
        // not concern this bullet, _hitPos keeps its last value.
        if (!Physics.Raycast(transform.position, transform.right, out RayHit hit, Sight)) return;
        string tag = hit.collider.tag;
        if (tag == "Jiantou") isJiantou = true;
        if (tag == "Jiantou" || (tag == "Enemy" && bulletType == BulletType.My) || (tag == "Player" && bulletType == BulletType.Enemy) || (tag == "Wall" && !isJiantou)) _hitPos = hit.point;
    }

    public override void restore()
    {
        // Destroy takes effect later in the frame, so leaving the list first is what makes
        // OnTriggerEnter ignore further contacts.
        BulletPool._instance.createBulletList.Remove(gameObject);
        base.restore();
        Destroy(gameObject);
    }

    public override void OnTriggerEnter(Collider other)
    {
        // It is gone at the end of the frame; two things may be met in one step.
        if (!BulletPool._instance.createBulletList.Contains(gameObject)) return;
        bool isMine = bulletType == BulletType.My;
        // Drums, walls and switches use the bullet up. After an enemy, the player, a mirror or a
        // lock it flies on until Life runs out or something else stops it.
        switch (other.tag)
        {
            case "drum" when isMine:
                SoundManager.Instance.Play(SoundId.Boom);
                var barrel = other.GetComponent<ObsItem>();
                EffectPool._instance.CreateOne(barrel.transform, Vector3.zero, barrel.obsType == ObsType.xiaoyoutong ? 7 : 1);
                barrel.Boom();
                restore();
                break;
            case "Enemy" when isMine && other.GetComponent<EnemyItem>().isShow:
                Hit(other.GetComponent<EnemyItem>());
                break;
            case "Player" when !isMine && Player._instance.isInDanger:
                SoundManager.Instance.Play(SoundId.Die);
                Splash();
                Player._instance.Die(transform.right, _hitPos);
                break;
            case "reflex" when isMine:
                Log.Info("击中反弹...");
                // The mirror's right axis must be the normal of its surface; its sign does not
                // matter. With that axis at (1, 0, 0), a heading of (0.6, 0.8, 0) becomes (-0.6,
                // 0.8, 0).
                transform.right = Vector3.Reflect(transform.right, -other.transform.right);
                break;
            case "Wall":
                Log.Info("子弹击中墙壁...");
                EffectPool._instance.CreateOne(_hitPos, 8);
                restore();
                break;
            case "Jiantou":
                Log.Info("击中箭头...");
                other.transform.parent.GetComponent<ObsItem>().Launch();
                EffectPool._instance.CreateOne(_hitPos, 8);
                restore();
                break;
            case "lock":
                Log.Info("击断锁链...");
                other.transform.parent.GetComponent<ObsItem>().Drop();
                break;
        }
    }

    void Splash() => EffectPool._instance.CreateOne(transform, transform.right, 0);
}
