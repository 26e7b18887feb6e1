/*
 * Gives each key a pool on waking, then sizes the two splash pools.
 */
using RiveraDazo.Kits.Gandry;

namespace ZorarEve;

/// <summary>A pool for each kind of effect.</summary>
public class ObjectPoolManager : ObjectPoolManager<ObjectPoolManager, GandryObjectPool, ObjectPoolKey, GandryCopy>
{
    /// <summary>Each spray leaves 25 splashes a second.</summary>
    const int SplashesAtFirst = 200;

    public override void Awake()
    {
        base.Awake();
        // The key's name is also the prefab's, so rename both together. A key that already has a
        // pool keeps it.
        foreach (ObjectPoolKey key in Enum.GetValues<ObjectPoolKey>())
            if (!allPool.ContainsKey(key)) AddOnePool(key, ZorarEveEnter.allPrefabs.GetPrefab(key.ToString()));
        // At 25 a second, 200 are what one spray leaves in 8 seconds.
        SetPoolObjectQuantity(ObjectPoolKey.WaterSplashedInAllDirectionsEffect, SplashesAtFirst);
        SetPoolObjectQuantity(ObjectPoolKey.SplashEffect, SplashesAtFirst);
    }
}
