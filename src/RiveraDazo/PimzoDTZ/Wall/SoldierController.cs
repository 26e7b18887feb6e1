/*
 * Shoots at the nearest enemy within checkRadius as soon as more than shootingRate seconds have
 * passed since the last shot. Update tests the game and the time first, so CheckTarget searches
 * only when a shot is due. What it finds stays in target, which ShootCo uses for the pose and the
 * flight, and BowTurn for the bow.
 */
using System.Collections;

namespace vuskPimzoDTZEnter;

/// <summary>An archer on the wall, who shoots at the nearest enemy.</summary>
public class SoldierController : Component
{
    /// <summary>Where the bonus of this kind is kept; may be missing.</summary>
    public UpgradedCharacterParameter upgradedCharacterID;
    public int damage = 20;

    /// <summary>Seconds between two shots.</summary>
    public float shootingRate = 1;
    public Transform firePoint;
    public LayerMask layerAsTarget;
    public float checkRadius = 6;

    /// <summary>Of the pool.</summary>
    public Projectile bullet;
    public float bulletSpeed = 35;
    public SoundClip soundShowup, soundShoot;
    public float soundShootVolume = 0.5f;
    public Animator anim;

    [NotStored] public int extraDamage;
    /// <summary>
    /// The time lies far in the past, so that the first shot need not wait.
    /// </summary>
    [NotStored] public float lastShootTime = -999, angle;
    [NotStored] public GameObject target;

    public override void Start()
    {
        SoundManager.PlaySfx(soundShowup);
        if (anim == null) anim = GetComponent<Animator>();
        // Read once: a bonus that grows later counts only for archers who start after that.
        if (upgradedCharacterID != null) extraDamage = upgradedCharacterID.UpgradeRangeDamage;
    }

    public override void Update()
    {
        if (GameManager.isPlaying && shootingRate < Clock.time - lastShootTime && CheckTarget()) StartTask(ShootCo());
    }

    bool CheckTarget()
    {
        target = Targets.Nearest(transform.position, checkRadius, layerAsTarget);
        return target != null;
    }

    IEnumerator ShootCo()
    {
        // Set ahead of the wait below, so that Update does not begin another shot during it.
        lastShootTime = Clock.time;
        anim.SetTrigger("shoot");
        angle = Vector2.Angle(Vector2.right, target.transform.position - transform.position);
        // The angle is 0 to the right and 90 straight up, without a sign. The arms are tried in
        // order: 70 fails < 45, passes < 80 and gives 60; from 175 on it is 0.
        anim.SetInt("angle", angle switch { < 45 => 30, < 80 => 60, < 110 => 90, < 145 => 120, < 175 => 160, _ => 0 });
        SoundManager.PlaySfx(soundShoot, soundShootVolume);
        yield return Wait.Seconds(0.1f);
        // Measured anew after the wait and from firePoint, as the enemy may have walked on since
        // the pose was chosen.
        Vector2 way = target.transform.position - firePoint.position;
        Projectile.Fire(bullet, firePoint.position, gameObject, way.normalized, bulletSpeed, (damage + extraDamage) * Chance.Range(0.9f, 1.1f));
    }
}
