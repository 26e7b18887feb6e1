using System.Collections;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Named pools of copies of templates.</summary>
public abstract class VorqPoolMgr<C> : VorqMonoSingleton<C, VorqPoolMgr<C>> where C : ICopy
{
    const int StartSize = 2;

    /// <summary>The templates that get a pool at the start: an asset with <see cref="IPoolTemplates"/>.</summary>
    public DataAsset poolRefer;
    [NotStored] public List<VorqPooledObject> poolOjectList = new();
    public bool logStatus;

    /// <summary>Holds copies that are out and have no other parent.</summary>
    public Transform root;

    /// <summary>Holds copies that came back. They stay active, so it should not be.</summary>
    public Transform poolDefaultParent;
    bool dirty;
    readonly Dictionary<GameObject, VorqObjectPool<GameObject>> instanceLookup = new();
    [NotStored] public Dictionary<string, VorqObjectPool<GameObject>> prefabLookup = new();

    public override bool needAysncInit => true;

    public override void Awake()
    {
        if (poolRefer is IPoolTemplates wanted)
            foreach ((string name, GameObject template) in wanted.templates) poolOjectList.Add(new VorqPooledObject { go = template, prefabName = name });
        Warm();
    }

    /// <summary>Makes the pools of the start, and reports that it is over.</summary>
    protected void Warm()
    {
        foreach (VorqPooledObject one in poolOjectList) warmPool(one.prefabName, one.go, StartSize);
        SetAysncInitBool(true);
    }

    /// <summary>Makes a pool, unless there is one of this name.</summary>
    public void warmPool(string poolName, GameObject prefab, int size)
    {
        if (prefab == null || prefabLookup.ContainsKey(poolName)) return;
        var pool = new VorqObjectPool<GameObject>(() => InstantiatePrefab(prefab), size);
        foreach (GameObject copy in pool.Items) copy.SetActive(false);
        prefabLookup[poolName] = pool;
        dirty = true;
    }

    public GameObject InstantiatePrefab(GameObject prefab)
    {
        GameObject copy = Copy(prefab);
        if (root != null) copy.transform.SetParent(root);
        return copy;
    }

    // Kept: without a position the copy stands at the world's origin, whatever its parent.
    public GameObject spawnObject(string poolName, Transform parent) => spawnObject(poolName, Vector3.zero, Rotation.identity, parent);

    public GameObject spawnObject(string poolName, Vector3 position, Rotation rotation, Transform parent)
    {
        if (!prefabLookup.TryGetValue(poolName, out VorqObjectPool<GameObject> pool))
        {
            Log.Error("no pool : " + poolName);
            return null;
        }
        GameObject copy;
        // Copies that were destroyed while they waited are passed over.
        do copy = pool.GetItem();
        while (copy == null);
        copy.transform.SetParent(parent != null ? parent : root);
        copy.transform.SetPose(position, rotation);
        copy.SetActive(true);
        instanceLookup[copy] = pool;
        dirty = true;
        return copy;
    }

    public void releaseObject(GameObject clone, bool returnToPool, bool destro)
    {
        if (instanceLookup.Remove(clone, out VorqObjectPool<GameObject> pool))
        {
            pool.ReleaseItem(clone);
            dirty = true;
            if (returnToPool)
            {
                if (poolDefaultParent != null) clone.transform.SetParent(poolDefaultParent);
                return;
            }
        }
        else OnStranger(clone);
        if (destro) VorqGame<C>.DestroyVorq(clone);
    }

    /// <summary>An object came back that no pool handed out.</summary>
    protected virtual void OnStranger(GameObject clone) { }

    /// <summary>Hides the copies of every pool of which some are out; they still count as out.</summary>
    public void ReturnPoolAll()
    {
        foreach (VorqObjectPool<GameObject> pool in instanceLookup.Values.Distinct())
            foreach (GameObject copy in pool.Items)
                if (copy != null) copy.SetActive(false);
    }

    public override void Update()
    {
        if (!logStatus || !dirty) return;
        PrintStatus();
        dirty = false;
    }

    public void PrintStatus()
    {
        foreach ((string name, VorqObjectPool<GameObject> pool) in prefabLookup)
            Log.Info(string.Format("Object Pool for Prefab: {0} In Use: {1} Total {2}", name, pool.CountUsedItems, pool.Count));
    }

    public IEnumerator WaitAllLoaded() { yield return null; }

    public override void OnDestroy()
    {
        foreach (VorqObjectPool<GameObject> pool in prefabLookup.Values) pool.Dispose();
        base.OnDestroy();
    }
}
