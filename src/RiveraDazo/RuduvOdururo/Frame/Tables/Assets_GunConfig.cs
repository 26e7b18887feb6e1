namespace RuduvOdururoEnter;

/// <summary>Where the muzzle of each gun lies in the hero's hand.</summary>
public class Assets_GunConfig : DataAsset
{
    public List<Vector3> list_ShootPos = new();

    public static Assets_GunConfig Instance => ConfigManager.Instance.Assets_GunConfig;
}
