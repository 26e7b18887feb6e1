namespace RunAndShootEnter;

/// <summary>His two hands, for guns.</summary>
public class WeaponSys : Component
{
    public Transform leftTf, rightTf;
    GunConfig gunConfig;

    public override void Awake() => gunConfig = Launch.Instance.ScriptableObjectAssetsCtr.gunConfig;

    // Bodies wear their guns.
    public void SetWeapon(int index) { }
}
