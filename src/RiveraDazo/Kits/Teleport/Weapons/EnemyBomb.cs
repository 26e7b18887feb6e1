namespace RiveraDazo.Kits.Teleport;

/// <summary>A rocket: flies as it points.</summary>
public class EnemyBomb : ExplodingWeapon
{
    public override void WeaponAttack(Vector3 dir, Transform player)
    {
        base.WeaponAttack(dir, player);
        Fire();
    }

    public void Fire() => Launch(transform.up);
}
