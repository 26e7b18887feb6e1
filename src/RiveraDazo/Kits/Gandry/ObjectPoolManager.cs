namespace RiveraDazo.Kits.Gandry;

/// <summary>The pools of a level, by name.</summary>
public abstract class ObjectPoolManager<TSelf, TPool, TCopy> : GandryMonoSingleton<TSelf, TCopy>
    where TSelf : Component where TPool : GandryObjectPool<string> where TCopy : IGandryCopy
{
    readonly Dictionary<string, TPool> allPool = new();

    public override void Awake()
    {
        base.Awake();
        foreach (TPool pool in GetComponentsInChildren<TPool>()) allPool.Add(pool.key, pool);
    }

    public void AddOnePool(string key, GameObject poolPrefab)
    {
        var holder = new GameObject(key);
        holder.transform.SetParent(transform, false);
        var pool = holder.AddComponent<TPool>();
        (pool.key, pool.Object) = (key, poolPrefab);
        allPool.Add(key, pool);
    }

    public void SetPoolObjectQuantity(string key, int initialQuantity)
    {
        for (int i = 0; i < initialQuantity; i++) allPool[key].InstantiateObject();
    }

    public GameObject Spawn(string key)
    {
        if (!allPool.ContainsKey(key)) Log.Error("不存在这个对象池");
        return allPool[key].Spawn();
    }

    public void DeSpawn(string key, GameObject target) => allPool[key].DeSpawn(target);
}
