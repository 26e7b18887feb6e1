/*
 * Adds three stores beside the main pools: the cache by category, the prefab pool and the
 * templates of the battle. Calls for the first two are passed on to cachedPool and prefabObjPool;
 * the latter is null before Initialize and after Destroy, so its users check for that. The
 * templates in assetPrefabPool are counted by entries, and ClearAssetPrefab gives back one bundle
 * reference for each.
 */
using GenericObjectPool;

namespace Ostrel.Base;

public partial class GameObjectPool
{
    static CachedGameObjectPool cachedPool = new();
    static PrefabObjPool<GameObject, PoolType> prefabObjPool;
    static GameObject battleObjectPool;

    /// <summary>Templates that the battle loaded itself; each stands for one reference on its bundle.</summary>
    static readonly Dictionary<string, Stack<EngineObject>> assetPrefabPool = new();

    public static void GetAsyncWithCache(string cacheType, string assetBundleName, string assetName, Action<EngineObject, bool> callback, bool autoRelease) =>
        cachedPool.GetAsyncWithCache(cacheType, assetBundleName, assetName, callback, autoRelease);

    public static void ReleaseWithCache(string cacheType, EngineObject obj) => cachedPool.Release(cacheType, obj);
    public static void ClearAllCachePool() => cachedPool.Clear();

    public static PrefabObjPool<GameObject, PoolType> GetPrefabPool() => prefabObjPool;

    // Kept: the last argument changes nothing.
    public static GameObject GetPrefabPoolGameObject(GameObject prefab, PoolType poolType, Transform parent, bool instantiateInWorldSpace)
    {
        GameObject found = prefabObjPool?.GetElement(prefab, poolType, prefab, null, false);
        // Moves the copy only if it stands elsewhere. Without a prefab pool found is null, and so
        // is the result.
        if (found != null && found.transform.parent != parent) found.transform.SetParent(parent);
        return found;
    }

    public static void ReleasePrefabPoolGameObject(PoolType poolType, GameObject obj)
    {
        // With the pool gone nothing could keep the copy, so a late release destroys it.
        if (prefabObjPool is not null) prefabObjPool.ReleaseElement(poolType, obj);
        else Objects.Destroy(obj);
    }

    /// <summary>
    /// Peek leaves the template stored, so its bundle reference stays counted.
    /// </summary>
    public static EngineObject GetAssetPrefab(string assetbundle) => assetPrefabPool.GetValueOrDefault(assetbundle) is { Count: > 0 } stored ? stored.Peek() : null;

    public static void AddAssetPrefab(string assetbundle, EngineObject prefab)
    {
        if (prefab == null) return;
        if (!assetPrefabPool.TryGetValue(assetbundle, out Stack<EngineObject> stored)) assetPrefabPool[assetbundle] = stored = new();
        // The same template added twice makes two entries, and later two unloads.
        stored.Push(prefab);
    }

    public static void ClearAssetPrefab()
    {
        foreach ((string bundle, Stack<EngineObject> stored) in assetPrefabPool)
            for (int i = 0; i < stored.Count; i++) AssetLoader.UnloadAssetBundle(bundle, false);
        assetPrefabPool.Clear();
    }
}
