namespace ZizedOzoziru.QoppGame;

/// <summary>What all knives do alike.</summary>
static class KnifeHits
{
    /// <summary>Where a knife meets a man, wall or ground.</summary>
    public const string Effect = "Battle/HitEffect/Hit_Role";

    static BattleWeaponItem weapon => BattleDataManager.GetInstance().GetWeaponData();

    /// <summary>Nearest to the hand first.</summary>
    public static IEnumerable<RayHit> Sorted(RayHit[] hits, Vector3 from) => hits.OrderBy(hit => Vector3.Distance(hit.point, from));

    public static void PlayThrowSound()
    {
        if (weapon.audioPath.Length > 0) SoundUtil.Play2DEffect(weapon.audioPath);
    }

    /// <summary>Of one hit. With a critical value it is a matter of luck.</summary>
    /// <param name="tell">Hears how it came about.</param>
    public static float DrawDamage(Action<string> tell = null)
    {
        float damage = weapon.damage;
        tell?.Invoke("damage1 " + damage);
        tell?.Invoke("weaponItem.critVal " + weapon.critVal);
        if (weapon.critVal > 0)
        {
            int share = Chance.Range(weapon.minCritPer, weapon.maxCritPer);
            tell?.Invoke("ratio " + share / 10000f);
            damage = damage * weapon.critVal * share / 10000;
        }
        tell?.Invoke("weaponItem " + weapon.bulletPath);
        tell?.Invoke("damage2 " + damage);
        return damage;
    }

    public static bool IsGrass(GameObject thing) => thing.name.Contains("Grass_Big", StringComparison.Ordinal);

    public static void Rustle(GameObject grass)
    {
        if (grass.GetComponent<Animator>().Exists(out Animator animator)) animator.Play("hit", 0, 0);
    }

    /// <param name="time">Seconds until it goes.</param>
    public static void ShowEffect(Transform parent, Vector3 at, string template, float time)
    {
        GameObject effect = BundleLoader.LoadBattleAndInstantiate(template);
        if (effect == null) return;
        effect.transform.SetParent(parent);
        effect.transform.position = at;
        effect.FindOrAdd<DelayedDestroyController>().DelayDestroy(time);
    }

    public static void ShowShootEffect(Transform knife)
    {
        if (weapon.shootPath.Length > 0) ShowEffect(knife.parent, knife.position, weapon.shootPath, 2);
    }

    /// <summary>A body that code moves.</summary>
    public static Body FindBody(GameObject knife, bool isKinematic)
    {
        if (knife.GetComponent<Body>().Exists(out Body found)) return found;
        Body added = knife.AddComponent<Body>();
        (added.useGravity, added.isKinematic) = (false, isKinematic);
        return added;
    }
}
