namespace RiveraDazo.Kits.Teleport;

/// <summary>A boss's blade: deadly while its collider is on.</summary>
public class EnemySword : EnemyWeaponBase
{
    public void SetCollider(bool on) => _collider.enabled = on;

    public override void OnCollidePlayer(Collision other)
    {
        base.OnCollidePlayer(other);
        Kill(other);
    }
}
