/*
 * Sorts idle elements into one CorePool for each key, made at the first get or release. Limits
 * live apart in maxCountSet, so one that was set before the pool exists, or before Destroy removed
 * it, holds for the next pool of that key.
 */
namespace GenericObjectPool;

/// <summary>A list of idle elements for each use.</summary>
public class BasePool<T1, T2> where T2 : class, new()
{
    internal const int defaultCachedCount = 20;

    readonly Dictionary<T1, CorePool<T2>> cachedPool = new();
    readonly Dictionary<T1, int> maxCountSet = new();

    CorePool<T2> PoolOf(T1 type)
    {
        if (!cachedPool.TryGetValue(type, out CorePool<T2> pool)) cachedPool[type] = pool = new CorePool<T2> { MaxCachedCount = maxCountSet.GetValueOrDefault(type, defaultCachedCount) };
        return pool;
    }

    public void SetMaxCachedCount(T1 type, int maxCount)
    {
        maxCountSet[type] = maxCount;
        if (cachedPool.TryGetValue(type, out CorePool<T2> pool)) pool.MaxCachedCount = maxCount;
    }

    public T2 GetElement(T1 type, Func<T2> createElement) => PoolOf(type).GetElement(createElement);
    public void ReleaseElement(T1 type, T2 element, Action<T2> destroyFunc) => PoolOf(type).ReleaseElement(element, destroyFunc);

    public void Destroy(Action<T2> destroy)
    {
        // The callback must not get or release under a new key: that would add to cachedPool
        // during the loop and make it throw.
        foreach (CorePool<T2> pool in cachedPool.Values) pool.Clear(destroy);
        cachedPool.Clear();
    }

    public void Destroy(T1 type, Action<T2> destroy) { if (cachedPool.Remove(type, out CorePool<T2> pool)) pool.Clear(destroy); }

    /// <summary>
    /// Counts what waits, not what is in use.
    /// </summary>
    public int TotalCount() => cachedPool.Values.Sum(pool => pool.Count);
}
