namespace DrawPunchEnter;

/// <summary>On a boxer: the weapon that he holds, and the template that the player's are copied from.</summary>
public class WeaponProxy : Component
{
    public ColliderProxy colliderProxy;
    public GameObject weaponGO;

    public void ReleaseWeapon()
    {
        if (colliderProxy != null && colliderProxy.fixedJoint != null) Destroy(colliderProxy.fixedJoint);
    }
}
