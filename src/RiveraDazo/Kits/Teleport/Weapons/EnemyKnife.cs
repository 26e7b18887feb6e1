namespace RiveraDazo.Kits.Teleport;

/// <summary>A thrown blade.</summary>
public class EnemyKnife : BreakableWeapon
{
    /// <summary>It flies with its point ahead.</summary>
    public bool headToPlayer;

    public override void WeaponAttack(Vector3 dir, Transform player)
    {
        base.WeaponAttack(dir, player);
        if (headToPlayer) transform.up = dir;
        AddVelocity(dir);
    }

    public void AddVelocity(Vector3 dir) => Fly(dir * 4);

    /// <summary>Kept: it flies on after that.</summary>
    public override void OnCollidePlayer(Collision other)
    {
        base.OnCollidePlayer(other);
        Kill(other);
    }
}
