namespace RiveraDazo.Kits.Teleport;

/// <summary>Breaks once, at a wall or at the hero's weapon.</summary>
public abstract class FragileWeapon : EnemyWeaponBase
{
    public override void OnCollideSence(Collision other)
    {
        base.OnCollideSence(other);
        DestroyWeapon();
    }

    public override void OnCollidePlayerWeapon(Collision other)
    {
        base.OnCollidePlayerWeapon(other);
        DestroyWeapon();
    }

    public void DestroyWeapon()
    {
        if (isDestory) return;
        isDestory = true;
        // It hangs where it broke, and touches nothing any more.
        _collider.enabled = false;
        rig.isKinematic = true;
        rig.useGravity = false;
        isThorw = false;
        Break();
    }

    protected abstract void Break();
}
