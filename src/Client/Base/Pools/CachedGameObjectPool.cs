/*
 * Keeps spare copies by category in front of GameObjectPool, so that a repeated get can be
 * answered at once. GetAsyncWithCache makes a CachedInfo when a category is first used and passes
 * the request on to it; Release takes the copy back to that category. Initialize belongs before
 * both: without it categories get the default limit and idle copies no holder.
 */
namespace Ostrel.Base;

/// <summary>Keeps a number of idle copies for each category, ready at once.</summary>
[ScriptSlots]
public class CachedGameObjectPool
{
    public static string Cached_Type_Character = "character";
    public static int AllMaxCachedCount = 60;
    const int defaultCachedCount = 20;

    static readonly Dictionary<string, CachedTypeInfo> cachedTypeMap = new();
    static readonly HashSet<CachedTypeInfo> cachedTypeInfo = [new() { cacheType = Cached_Type_Character, maxCachedCount = 40 }];
    static Transform rootTransform;

    readonly Dictionary<string, CachedInfo> cachedPool = new();

    public static void Initialize()
    {
        cachedTypeMap.Clear();
        // The map shares these objects with the set, so ResetAllMaxCachedCount reaches both.
        foreach (CachedTypeInfo info in cachedTypeInfo) cachedTypeMap[info.cacheType] = info;
        rootTransform = GameObjectPool.Holder(nameof(CachedGameObjectPool)).transform;
    }

    /// <summary>Holds for categories that are first used from now on.</summary>
    public static void ResetAllMaxCachedCount(int count)
    {
        AllMaxCachedCount = count;
        // Limits only go down here: after 10 and then 60, "character" stays at 10.
        foreach (CachedTypeInfo info in cachedTypeInfo) info.maxCachedCount = Math.Min(count, info.maxCachedCount);
    }

    public void GetAsyncWithCache(string cacheType, string assetBundleName, string assetName, Action<EngineObject, bool> callback, bool autoRelease)
    {
        // The limit is fixed at this moment: 40 for "character", 20 for an unlisted category,
        // neither above AllMaxCachedCount.
        if (!cachedPool.TryGetValue(cacheType, out CachedInfo category))
            cachedPool[cacheType] = category = new CachedInfo(Math.Min(cachedTypeMap.GetValueOrDefault(cacheType)?.maxCachedCount ?? defaultCachedCount, AllMaxCachedCount));
        category.GetAsyncWithCache(assetBundleName, assetName, callback, autoRelease);
    }

    public void Release(string cacheType, EngineObject obj)
    {
        // Only a copy that the category had handed out moves under the inactive holder, which
        // hides it.
        if (cachedPool.TryGetValue(cacheType, out CachedInfo category) && category.Release(obj) && obj is GameObject go) go.transform.SetParent(rootTransform);
    }

    public void Clear() { foreach (CachedInfo category in cachedPool.Values) category.ClearCache(); }
}
