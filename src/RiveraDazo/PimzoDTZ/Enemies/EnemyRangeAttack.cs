/*
 * Looks down from shootingPoint with a ray and fires a pooled bullet the same way.
 * SmartEnemyGrounded asks CheckAttack first and calls Shoot on a hit, and Shoot itself keeps shots
 * shootingRate apart.
 */
namespace vuskPimzoDTZEnter;

/// <summary>Shoots straight down, once something is near enough.</summary>
public class EnemyRangeAttack : Component
{
    public LayerMask targetAsLayer;
    public SoundClip soundShoot;
    public float soundShootVolume = 0.5f, bulletSpeed = 20;
    public Transform shootingPoint;
    public float damage = 30, checkTargetDistance = 5;

    /// <summary>Of the pool.</summary>
    public Projectile bullet;

    /// <summary>Seconds between two shots.</summary>
    public float shootingRate = 1;

    /// <summary>
    /// So far back that the first shot need not wait.
    /// </summary>
    [NotStored] public float lastShoot = -999;
    [NotStored] public Vector3 _target;

    public bool CheckAttack() => Physics2D.Raycast(shootingPoint.position, Vector2.down, checkTargetDistance, targetAsLayer);

    /// <returns>Whether a bullet has left.</returns>
    public bool Shoot()
    {
        if (shootingRate >= Clock.time - lastShoot) return false;
        lastShoot = Clock.time;
        SoundManager.PlaySfx(soundShoot, soundShootVolume);
        // Varies by a tenth either way: 30 becomes 27 to 33.
        Projectile.Fire(bullet, shootingPoint.position, gameObject, Vector2.down, bulletSpeed, damage * Chance.Range(0.9f, 1.1f));
        return true;
    }
}
