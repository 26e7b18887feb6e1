/*
 * Fires the crossbow by itself while the game is played. Update first turns it towards the aim,
 * then Shoot sends an arrow if more than shootingRate seconds have passed. A place pointed at
 * through CrossbowShootPointBtn goes before the nearest enemy, whom CheckTarget finds and keeps in
 * target. The arrow is a pooled copy from SpawnSystemHelper, and Init gives it its damage, its
 * speed and the boost that BoostItemUI has on.
 */
namespace vuskPimzoDTZEnter;

/// <summary>Shoots by itself: where the player has pointed, or else at the nearest enemy.</summary>
public class CrossbowController : LevelPart<CrossbowController>
{
    /// <summary>Of an arrow.</summary>
    public float speed = 20;
    public int damage = 20;

    /// <summary>Seconds between two shots.</summary>
    public float shootingRate = 1;
    public Transform firePoint;
    public LayerMask layerAsTarget;

    /// <summary>How far it sees by itself.</summary>
    public float checkRadius = 6;
    public WeaponEffect weaponEffect;
    public SoundClip soundShoot;

    /// <summary>Of the pool; one for each effect of its own.</summary>
    public ArrowProjectile normalArrow, freezeArrow, lightningArrow, poisonedArrow;
    public Animator crossBowAnimator;

    [NotStored] public float lastShootTime = -999;
    [NotStored] public GameObject target;

    static CrossbowShootPointBtn pointed => CrossbowShootPointBtn.Instance;

    /// <summary>
    /// Needs a pointed place or a target; with neither there is no position to read. Both callers
    /// make sure of one first.
    /// </summary>
    Vector3 aim => (pointed.isWorking ? (Vector3)pointed.forcePoint : target.transform.position) - transform.position;

    public GameObject getTarget() => target;

    public override void Start()
    {
        if (crossBowAnimator == null) crossBowAnimator = GetComponent<Animator>();
    }

    public override void Update()
    {
        if (!GameManager.isPlaying) return;
        // target comes from the last search, so between two shots the crossbow follows that enemy,
        // even if another comes nearer.
        if (pointed.isWorking || target != null) Turn(transform, aim);
        Shoot();
    }

    /// <summary>
    /// z is dropped so that it turns only in the plane of the field. up is the way an arrow flies,
    /// since it moves along its own y.
    /// </summary>
    static void Turn(Transform one, Vector3 way) => one.up = new Vector3(way.x, way.y, 0);

    void Shoot()
    {
        // && binds before ||: it is too early, or there is neither an enemy nor a pointed place.
        // Once a shot is due, CheckTarget runs even while a place is pointed at, which keeps
        // target fresh.
        if (shootingRate >= Clock.time - lastShootTime || !CheckTarget() && !pointed.isWorking) return;
        // CrossbowShootPointBtn compares this time with the one it stored, to learn that its place
        // has been shot at.
        lastShootTime = Clock.time;
        // The arrow is chosen by the crossbow's own effect alone; the boost changes no template
        // and travels along in Init.
        ArrowProjectile template = weaponEffect.effectType switch
        {
            WEAPON_EFFECT.POISON => poisonedArrow,
            WEAPON_EFFECT.FREEZE => freezeArrow,
            WEAPON_EFFECT.LIGHTING => lightningArrow,
            _ => normalArrow,
        };
        GameObject arrow = SpawnSystemHelper.GetNextObject(template.gameObject, firePoint.position, true);
        if (arrow == null) return;
        // A pooled arrow still has the direction of its last flight.
        Turn(arrow.transform, aim);
        // Needed for each shot, as the copy keeps the values of its last one. Init varies the
        // damage by up to a tenth, so 20 becomes about 18 to 22.
        arrow.GetComponent<ArrowProjectile>().Init(damage, speed, Chance.value < 0.2f, weaponEffect, BoostItemUI.Instance.currentEffect);
        crossBowAnimator.SetTrigger("shoot");
        SoundManager.PlaySfx(soundShoot);
    }

    bool CheckTarget()
    {
        target = Targets.Nearest(transform.position, checkRadius, layerAsTarget);
        return target != null;
    }
}
