/*
 * Sends a shot off towards the player's target and reports its first hit on something tagged
 * "CanBeGrabbed" with the shooter's damage. SetData starts each flight, and ClearData ends it and
 * lets go of the shooter.
 */
namespace DrawPunchEnter;

/// <summary>A shot of the player's boxer, who has picked up a weapon.</summary>
public class BulletPlayerItemView(GameObject item, BulletType type) : FlyingItemView(item, type)
{
    const float PlainDistance = 20, AimedForce = 600, StraightForce = 2000;

    PlayerItemView itemView;

    public void SetData(Transform muzzle, Vector3 direction, PlayerItemView shooter)
    {
        Launch(muzzle);
        itemView = shooter;
        // The push grows with the distance: a target 10 metres away gives 0.5, and so 1000 instead
        // of 2000. Without a target the factor is 1.
        float distance = shooter.TargetTR == null ? 1 : Vector3.Distance(shooter.TargetTR.position, shooter.BodyTR.position) / PlainDistance;
        float factor = StraightForce;
        // Launch has set dir to the muzzle's forward, so this must come after it. Only a gun flies
        // in the given direction.
        if (shooter.weaponType == EnemyWeaponType.Gun) (dir, factor) = (direction, AimedForce);
        rb.AddForce(dir * (distance * factor));
        foreach (Collider part in shooter.colliderList)
            if (part != null) Physics.Ignore(collider, part);
    }

    protected override void OnColliderEnter(Collision collision)
    {
        if (isHit || State != ItemState.Use || collision.gameObject.tag != "CanBeGrabbed") return;
        isHit = true;
        Send.SendMsg(SendType.PlayerATK, collision.gameObject, itemView.Damage);
    }

    public override void ClearData()
    {
        base.ClearData();
        itemView = null;
    }
}
