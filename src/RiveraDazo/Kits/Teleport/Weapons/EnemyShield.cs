/*
 * Kills the hero on contact, unless the EnemyBase found above it in Awake is already dead.
 */
namespace RiveraDazo.Kits.Teleport;

/// <summary>Deadly to run into, while somebody holds it.</summary>
public class EnemyShield : EnemyWeaponBase
{
    EnemyBase enemyBase;

    public override void Awake()
    {
        base.Awake();
        enemyBase = GetComponentInParent<EnemyBase>();
    }

    public override void OnCollidePlayer(Collision other)
    {
        base.OnCollidePlayer(other);
        if (enemyBase.isDead || !other.collider.Hero().Exists(out PlayerController hero)) return;
        GameManager.Tell("护盾击中玩家");
        // Kill would pass the offset from here; this death gets a zero vector instead.
        hero.PlayerDead(Vector3.zero);
    }
}
