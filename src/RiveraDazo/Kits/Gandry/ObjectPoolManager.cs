/*
 * Finds the pool for a key and leaves the lending to it. Awake collects the pools already below
 * the manager, AddOnePool makes further ones, and both fill allPool. A key needs its pool there
 * before objects are made, lent or returned under it.
 */
namespace RiveraDazo.Kits.Gandry;

/// <summary>The pools of a level.</summary>
/// <typeparam name="TKey">What they are known by: a name, or an enumeration.</typeparam>
public abstract class ObjectPoolManager<TSelf, TPool, TKey, TCopy> : GandryMonoSingleton<TSelf, TCopy>
    where TSelf : Component where TPool : GandryObjectPool<TKey> where TCopy : IGandryCopy
{
    protected readonly Dictionary<TKey, TPool> allPool = new();

    public override void Awake()
    {
        base.Awake();
        // Add throws when two pools share a key.
        foreach (TPool pool in GetComponentsInChildren<TPool>()) allPool.Add(pool.key, pool);
    }

    public void AddOnePool(TKey key, GameObject poolPrefab)
    {
        var holder = new GameObject(key.ToString());
        holder.transform.SetParent(transform, false);
        var pool = holder.AddComponent<TPool>();
        (pool.key, pool.Object) = (key, poolPrefab);
        allPool.Add(key, pool);
    }

    public void SetPoolObjectQuantity(TKey key, int initialQuantity)
    {
        // Adds to what is there: asking for 5 twice makes 10 copies.
        for (int i = 0; i < initialQuantity; i++) allPool[key].InstantiateObject();
    }

    public GameObject Spawn(TKey key)
    {
        // This only logs; the lookup after it throws KeyNotFoundException.
        if (!allPool.ContainsKey(key)) Log.Error("不存在这个对象池");
        return allPool[key].Spawn();
    }

    public void DeSpawn(TKey key, GameObject target) => allPool[key].DeSpawn(target);
}
