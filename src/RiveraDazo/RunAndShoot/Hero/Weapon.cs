/*
 * Puts a bullet and a muzzle effect at the gun's front for each shot that WeaponTrigger lets
 * through.
 */
namespace RunAndShootEnter;

/// <summary>His gun.</summary>
public class Weapon : Component
{
    public GameObject bulletPrefab, fireEffect;
    public Transform gunFront;

    public void InitData(GameObject bullet) => bulletPrefab = bullet;

    public void Fire()
    {
        CreateButtle(bulletPrefab, 0);
        SceneGen.Drop(fireEffect, gunFront.position, Rotation.identity);
        PlayerController hero = PlayerController.Instance;
        if (!hero.IsAddBulletBuff) return;
        // With the buff one shot is three bullets: an intervalAngle of 10 gives 0, 10 and -10
        // degrees.
        CreateButtle(bulletPrefab, hero.intervalAngle);
        CreateButtle(bulletPrefab, -hero.intervalAngle);
    }

    /// <param name="angle">Degrees from straight ahead.</param>
    public void CreateButtle(GameObject bullet, float angle) =>
        SceneGen.Drop(bullet, gunFront.position, Rotation.Euler(0, angle, 0)).GetComponent<Bullet>().SetVelocity(angle);
}
