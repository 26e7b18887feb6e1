/*
 * Bursts on contact like its base kind, and launches along the given direction once the base
 * attack has freed its body to move.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>Flies where it is sent.</summary>
public class EnemyMissile : ExplodingWeapon
{
    public override void WeaponAttack(Vector3 dir, Transform player)
    {
        base.WeaponAttack(dir, player);
        Fire(dir);
    }

    public void Fire(Vector3 dir) => Launch(dir);
}
