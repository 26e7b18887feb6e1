namespace YebMultiMaze;

/// <summary>Lends copies of templates. It outlives the game, so its next opening finds them.</summary>
public class PoolManager : SingletonMonoBehaviorAutoCreateNoDestroy<PoolManager>
{
    /// <summary>Kept for the tools that set it.</summary>
    public bool logStatus;

    readonly Dictionary<GameObject, ObjectPool<GameObject>> m_prefabLookup = new(), m_instanceLookup = new();

    /// <summary>All copies made, to destroy them in the end.</summary>
    readonly List<GameObject> made = new();

    Transform root => transform;

    /// <summary>Makes a pool, unless the template has one.</summary>
    public void WarmPool(GameObject prefab, int size)
    {
        if (m_prefabLookup.ContainsKey(prefab)) return;
        m_prefabLookup[prefab] = new ObjectPool<GameObject>(() =>
        {
            GameObject copy = Copy(prefab, root);
            copy.SetActive(false);
            made.Add(copy);
            return copy;
        }, size);
    }

    public GameObject SpawnObject(GameObject prefab) => SpawnObject(prefab, Vector3.zero, Rotation.identity);

    public GameObject SpawnObject(GameObject prefab, Vector3 position, Rotation rotation)
    {
        WarmPool(prefab, 1);
        ObjectPool<GameObject> pool = m_prefabLookup[prefab];
        GameObject copy;
        // Some may have gone down with a level.
        do copy = pool.GetItem();
        while (copy == null);
        copy.transform.SetPose(position, rotation);
        copy.SetActive(true);
        copy.CallBelow("OnSpawned", required: false);
        m_instanceLookup[copy] = pool;
        return copy;
    }

    /// <param name="clone">A copy that was lent.</param>
    /// <param name="delay">In real seconds.</param>
    /// <returns>False for what was never lent.</returns>
    public bool ReleaseObject(GameObject clone, float delay = 0)
    {
        if (!m_instanceLookup.ContainsKey(clone)) return false;
        if (delay > 0) Tweens.Later(delay, () => TakeBack(clone)).RealTime();
        else TakeBack(clone);
        return true;
    }

    void TakeBack(GameObject clone)
    {
        if (!m_instanceLookup.Remove(clone, out ObjectPool<GameObject> pool) || clone == null) return;
        clone.CallBelow("OnDespawned", required: false);
        clone.SetActive(false);
        clone.transform.SetParent(root);
        pool.ReleaseItem(clone);
    }

    /// <summary>An opening may bring its template anew: nobody would ask for copies of the old one again.</summary>
    public void KeepOnly(GameObject prefab)
    {
        if (!m_prefabLookup.ContainsKey(prefab)) ClearPool();
    }

    /// <summary>The copies go; the next one that is asked for is made anew.</summary>
    public void ClearPool()
    {
        foreach (GameObject copy in made)
            if (copy != null) Destroy(copy);
        made.Clear();
        m_instanceLookup.Clear();
        m_prefabLookup.Clear();
    }
}
