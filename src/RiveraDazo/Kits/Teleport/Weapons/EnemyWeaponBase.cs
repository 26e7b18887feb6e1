namespace RiveraDazo.Kits.Teleport;

/// <summary>What hurts the hero, thrown or in a hand. Each kind says what happens when it touches something.</summary>
public abstract class EnemyWeaponBase : Component
{
    /// <summary>It spins in flight, by so many degrees a second.</summary>
    public bool canRotate;
    public float rotateSpeed = 500;

    /// <summary>From its launch until it breaks.</summary>
    [NotStored] public bool isThorw;
    [NotStored] public bool isDestory;
    protected Body rig;
    protected Collider _collider;

    public override void Awake()
    {
        rig = GetComponent<Body>();
        _collider = GetComponent<Collider>();
    }

    public override void Update()
    {
        if (isThorw && canRotate && !isDestory) transform.Rotate(Vector3.forward, rotateSpeed * Clock.deltaTime, inWorld: true);
    }

    public virtual void InitWeapon() { }

    /// <param name="dir">From the thrower to the hero, of length 1; zero for a rocket.</param>
    /// <param name="player">The hero, or none.</param>
    public virtual void WeaponAttack(Vector3 dir, Transform player)
    {
        isThorw = true;
        rig.isKinematic = false;
        rig.useGravity = false;
        _collider.isTrigger = false;
    }

    public virtual void OnCollidePlayer(Collision other) => GameManager.Tell("击中玩家");
    public virtual void OnCollideSence(Collision other) => GameManager.Tell("击中场景");
    public virtual void OnCollidePlayerWeapon(Collision other) => GameManager.Tell("击中玩家武器");

    public override void OnCollisionEnter(Collision other)
    {
        GameObject touched = other.gameObject;
        if (touched.layer == Layer.Hero) OnCollidePlayer(other);
        if (touched.layer == Layer.Scenery)
        {
            OnCollideSence(other);
            if (touched.GetComponent<PropBase>().Exists(out PropBase prop)) prop.EnemyTakeEffect();
        }
        if (touched.layer == Layer.Weapon && touched.GetComponentInParent<WeaponCtrl>() != null) OnCollidePlayerWeapon(other);
    }

    /// <summary>The hero dies, pushed away from here.</summary>
    protected void Kill(Collision other)
    {
        if (other.collider.Hero().Exists(out PlayerController hero)) hero.PlayerDead(hero.transform.position - transform.position);
    }

    protected void Fly(Vector3 velocity) => rig.AddForce(velocity, ForceMode.VelocityChange);
}
