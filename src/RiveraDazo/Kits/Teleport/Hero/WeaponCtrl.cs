/*
 * Turns a finished drag into flight and sorts out what the weapon strikes on its way. Awake
 * fetches the collider and body that Init and Shoot need, and Init then keeps the weapon from
 * colliding with the hero. The ShootWeapon event brings the speed to Shoot. Each new collision
 * goes to both HitEnemy and HitSceneProp, whose layer tests let at most one of them act.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>The hero's weapon: flies, bounces, kills whom it touches, and takes him along.</summary>
public class WeaponCtrl : Listener
{
    Collider _collider;
    [NotStored] public Body rig;
    [NotStored] public PlayerController playerController;

    /// <summary>It spins when it is thrown: as a roll, or its picture about its own height.</summary>
    public bool canRotate, rotateForY;

    /// <summary>Less than a metre above something.</summary>
    [NotStored] public bool isGround;
    public ParticleSystem hitEffectPrefab, hitGEffectPrefab;
    ParticleSystem hitEffectIns, hitGEffectIns;

    /// <summary>Since it last struck something that is no enemy.</summary>
    readonly GameTimer timer = new();

    /// <summary>
    /// Each read passes the kept instance through Effects.Once and stores what comes back, so use
    /// the property and not the field.
    /// </summary>
    public ParticleSystem HitEffectIns => hitEffectIns = Effects.Once(hitEffectIns, hitEffectPrefab, transform.parent);
    public ParticleSystem HitGEffectIns => hitGEffectIns = Effects.Once(hitGEffectIns, hitGEffectPrefab, transform.parent);

    public override void Awake()
    {
        _collider = GetComponent<Collider>();
        rig = GetComponent<Body>();
    }

    public override void Start() => Hear(MyEventType.ShootWeapon, Shoot);

    public void Init(PlayerController playerController)
    {
        this.playerController = playerController;
        foreach (Collider part in playerController.GetComponentsInChildren<Collider>()) Physics.Ignore(_collider, part);
    }

    /// <param name="dir">Its speed, in metres a second.</param>
    public void Shoot(Vector2 dir)
    {
        // The old motion must go first: the push adds to the speed the body already has, so a
        // second throw in mid-flight would otherwise stray from the arrow.
        rig.Halt();
        transform.rotation = Rotation.LookRotation(Vector3.back, dir);
        rig.AddForce(dir, ForceMode.VelocityChange);
        if (canRotate && rotateForY)
        {
            Transform picture = transform.GetChild(0);
            Tweens.Stop(picture);
            picture.TweenLocalRotation(new Vector3(0, 720, 0), 2, Turning.Added);
        }
        else if (canRotate) rig.AddTorque(Vector3.forward * 100, ForceMode.VelocityChange);
        AudioManager.Instance.PlaySound("01attack", false);
    }

    public override void FixedUpdate() => isGround = Physics.Raycast(transform.position, Vector3.down, 1, 1 << Layer.Scenery);

    public override void OnCollisionEnter(Collision other)
    {
        HitEnemy(other);
        HitSceneProp(other);
    }

    public void HitEnemy(Collision other)
    {
        if (other.gameObject.layer != Layer.Enemy) return;
        // The tag is read from the struck object itself, so a shield blocks before its bearer is
        // even looked up.
        if (other.gameObject.tag == Layer.Shield)
        {
            AudioManager.Instance.PlaySound("03block", false);
            return;
        }
        Vector3 point = other.contacts[0].point, way = point - transform.position;
        if (other.gameObject.GetComponentInParent<EnemyBase>().Exists(out EnemyBase enemy))
        {
            // Touching an enemy that is already dead brings no slow motion and no effect.
            if (enemy.isDead) return;
            Strike(point);
            enemy.EnemyDead(way, point, 0);
        }
        if (!other.gameObject.GetComponentInParent<EnemyBossStateMachine>().Exists(out EnemyBossStateMachine boss) || boss.isDead) return;
        if (boss.canHurt)
        {
            Strike(point);
            boss.GetHurt(way, point, 2000);
        }
        else if (boss.healtlh > 0)
        {
            // It glances off, so that one sees that this was no hit.
            HitGEffectIns.PlayAt(point);
            AudioManager.Instance.PlaySound("03block", false);
        }
    }

    void Strike(Vector3 point)
    {
        GameManager.Instance.TimeScaleChangeSlowAndCountDown(true);
        HitEffectIns.PlayAt(point);
    }

    public void HitSceneProp(Collision other)
    {
        if (other.gameObject.layer != Layer.Scenery) return;
        // After a touch that sounded, one 0.1 seconds later stays silent and one 0.3 seconds later
        // sounds again. A silent touch does not restart the timer.
        if (timer.seconds >= 0.3f)
        {
            timer.Restart();
            HitGEffectIns.PlayAt(other.contacts[0].point);
            AudioManager.Instance.PlaySound("11hitwall", false);
        }
        // This stands outside the timer, so a keg struck 0.1 seconds after a wall still goes off.
        if (other.gameObject.GetComponent<PropBase>().Exists(out PropBase prop)) prop.TakeEffect();
    }
}
