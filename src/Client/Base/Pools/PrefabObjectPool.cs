/*
 * Keeps one PrefabPool for each template and finds the pool of a copy again when it comes back.
 * Get enters the copy in ms_Object2Pools through OnObjectAdd, and its release takes it out through
 * OnObjectRemove, so the table covers the time between the two. Idle game objects hang under
 * ms_PoolRootTrans.
 */
namespace Ostrel.Base;

/// <summary>Copies of templates that callers already hold, without limits; they outlive scenes.</summary>
[ScriptSlots]
public static class PrefabObjectPool
{
    static Transform ms_PoolRootTrans;

    /// <summary>By the template's instance id.</summary>
    static readonly Dictionary<int, PrefabPool<EngineObject>> ms_Pools = new();
    static readonly Dictionary<EngineObject, PrefabPool<EngineObject>> ms_Object2Pools = new();

    public static EngineObject Get(EngineObject prefab)
    {
        if (ms_PoolRootTrans == null)
        {
            // Also when a host before this one had one.
            ms_Pools.Clear();
            ms_Object2Pools.Clear();
            ms_PoolRootTrans = GameObjectPool.Holder("PrefabPool").transform;
        }
        if (!ms_Pools.TryGetValue(prefab.instanceId, out PrefabPool<EngineObject> pool))
            ms_Pools[prefab.instanceId] = pool = new(prefab, ActiveObject, DeactiveObject, OnObjectAdd, OnObjectRemove);
        return pool.Get();
    }

    /// <summary>
    /// A null, unknown or already released object finds no pool here and is ignored.
    /// </summary>
    public static void Release(EngineObject obj, bool destroy) { if (obj != null && ms_Object2Pools.TryGetValue(obj, out PrefabPool<EngineObject> pool)) pool.Release(obj, destroy); }

    /// <summary>
    /// Pools with copies still out remain. Unused bundles are freed after the loop, when the ended
    /// pools have let go of their templates.
    /// </summary>
    public static void Clear()
    {
        foreach ((int id, PrefabPool<EngineObject> pool) in ms_Pools.ToArray())
            if (pool.Clear()) ms_Pools.Remove(id);
        Bundles.FreeUnused();
    }

    static void ActiveObject(EngineObject obj) { if (obj is GameObject go) go.transform.SetParent(null, false); }
    static void DeactiveObject(EngineObject obj) { if (obj is GameObject go && go != null) go.transform.SetParent(ms_PoolRootTrans, false); }
    static void OnObjectAdd(EngineObject obj, PrefabPool<EngineObject> pool) => ms_Object2Pools[obj] = pool;
    static void OnObjectRemove(EngineObject obj, PrefabPool<EngineObject> pool) => ms_Object2Pools.Remove(obj);
}
