/*
 * Carries what pooled shots share: their setup, their lifetime and the search for what they hit.
 * Fire places a shot, initializes it and only then activates it, so that OnEnable starts a fresh
 * flight from the new position. Update casts a ray over the way since the last frame and hands
 * each new collider to one of the OnCollide methods. Subclasses do the moving, react to hits, and
 * call End when the shot is done or isOver says that its time is up.
 */
namespace vuskPimzoDTZEnter;

/// <summary>What flies, from the pool: each frame it asks what lies on the way that it has come.</summary>
public abstract class Projectile : Component
{
    public float Speed = 3;

    /// <summary>Of health. Archers and enemies give another one with each shot.</summary>
    public int Damage = 30;

    /// <summary>Seconds.</summary>
    public float timeToLive = 3;

    /// <summary>Of the pool; may be missing.</summary>
    public GameObject DestroyEffect;
    public SoundClip soundHitEnemy;
    public float soundHitEnemyVolume = 0.5f;
    public LayerMask LayerCollision;
    public WeaponEffect weaponEffect;

    [NotStored] public Vector2 force, lastPosition;
    [NotStored] public float originalSpeed;

    /// <summary>Whom it has hit: it is still there in the frame after.</summary>
    readonly List<Collider2D> touched = [];

    float timeToLiveCounter;

    protected bool isOver => timeToLiveCounter <= 0;

    public GameObject Owner { get; set; }
    public Vector2 Direction { get; set; }
    public Vector2 InitialVelocity { get; set; }
    public bool CanGoBackOwner { get; set; }

    /// <summary>0: the template's own.</summary>
    public float NewDamage { get; set; }
    public bool Explosion { get; set; }

    /// <summary>Lets one of the pool fly.</summary>
    public static void Fire(Projectile template, Vector3 from, GameObject owner, Vector2 direction, float speed, float damage)
    {
        // Without an object from the pool the shot is simply left out.
        GameObject shot = SpawnSystemHelper.GetNextObject(template.gameObject, from, false);
        if (shot == null) return;
        shot.transform.right = direction;
        shot.GetComponent<Projectile>().Initialize(owner, direction, Vector2.zero, speed, false, damage);
        shot.SetActive(true);
    }

    // Its way begins here, not where it was last in use.
    public override void OnEnable()
    {
        lastPosition = transform.position;
        // A shot that is used again would otherwise pass through those it hit in its last flight,
        // and its time would already be up.
        touched.Clear();
        timeToLiveCounter = timeToLive;
    }

    public override void Start() => originalSpeed = Speed;

    public override void Update()
    {
        timeToLiveCounter -= Clock.deltaTime;
        Vector2 now = transform.position;
        Vector2 way = now - lastPosition;
        // Casting over the whole way keeps a quick shot from jumping over a thin collider: at
        // speed 20 and 0.02 seconds a frame the ray is 0.4 long. A shot that hasn't moved has no
        // direction to cast in.
        RayHit2D[] hits = way == Vector2.zero ? [] : Physics2D.RaycastAll(lastPosition, way, way.magnitude, LayerCollision);
        lastPosition = now;
        foreach (RayHit2D hit in hits)
        {
            // The list lasts for the whole flight, so a collider is hit once even if the shot
            // stays inside it for several frames.
            if (touched.Contains(hit.collider)) continue;
            touched.Add(hit.collider);
            // The order matters, since a SimpleProjectile can take damage too. Shots of the same
            // owner, this one included, are sorted out first; other projectiles are kept from the
            // damage branch and end in OnCollideOther.
            if (hit.collider.TryGetComponent(out SimpleProjectile other) && other.Owner == Owner) OnCollideOwner();
            else if (hit.collider.TryGetComponent(out ICanTakeDamage target) && !hit.collider.TryGetComponent(out Projectile _)) OnCollideTakeDamage(hit, target);
            else OnCollideOther(hit);
        }
    }

    /// <summary>
    /// Force and weapon effect are overwritten even when left out, so nothing of them stays from an
    /// earlier flight.
    /// </summary>
    public void Initialize(GameObject owner, Vector2 direction, Vector2 initialVelocity, float speed, bool isExplosion = false, float newDamage = 0, float critPercent = 0, Vector2 force = default, WeaponEffect weaponEffect = null)
    {
        (Owner, Direction, InitialVelocity, NewDamage, Explosion) = (owner, direction, initialVelocity, newDamage, isExplosion);
        (this.force, this.weaponEffect) = (force, weaponEffect);
        // -1 keeps the speed that the shot has.
        if (speed != -1) Speed = speed;
        OnInitialized();
    }

    /// <summary>
    /// Also turns the shot and sets CanGoBackOwner, which the other overload leaves alone. Both
    /// come first because the shared part ends with OnInitialized, which may read them.
    /// </summary>
    public void Initialize(GameObject owner, Vector2 direction, Vector2 initialVelocity, float speed, bool isExplosion, bool canGoBackToOwner, float newDamage, WeaponEffect weaponEffect)
    {
        transform.right = direction;
        CanGoBackOwner = canGoBackToOwner;
        Initialize(owner, direction, initialVelocity, speed, isExplosion, newDamage, weaponEffect: weaponEffect);
    }

    public virtual void OnInitialized() { }
    public virtual void OnNotCollideWith() { }
    public virtual void OnCollideOwner() { }
    public virtual void OnCollideTakeDamage(RayHit2D hit, ICanTakeDamage target) { }
    public virtual void OnCollideTakeDamageBodyPart(RayHit2D hit, ICanTakeDamage target) { }
    public virtual void OnCollideOther(RayHit2D hit) { }

    /// <summary>Back to the pool.</summary>
    protected void End()
    {
        if (DestroyEffect != null) SpawnSystemHelper.GetNextObject(DestroyEffect, transform.position, true);
        gameObject.SetActive(false);
    }
}
