namespace RunAndShootEnter;

/// <summary>What belongs to guns, by name: they themselves, their bullets, and effects of a hit and a kill.</summary>
public class GunListConfig : DataAsset
{
    public List<GameObject> modeList_Gun, bulletList, hitEffectList, dieEffectList;
    Dictionary<string, GameObject> _dicGunMode, _dicBullet, _dicHitEffect, _dicDieEffect;

    public void Deserialize()
    {
        (_dicGunMode, _dicBullet) = (Named.Index(modeList_Gun), Named.Index(bulletList));
        (_dicHitEffect, _dicDieEffect) = (Named.Index(hitEffectList), Named.Index(dieEffectList));
    }

    public GameObject GetGunMode(string name) => Named.Make(_dicGunMode, name);

    // These are the templates themselves.
    public GameObject GetBulletMode(string name) => Named.Find(_dicBullet, name);
    public GameObject GetHitEffect(string name) => Named.Find(_dicHitEffect, name);
    public GameObject GetDieEffect(string name) => Named.Find(_dicDieEffect, name);
}
