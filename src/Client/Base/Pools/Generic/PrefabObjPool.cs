/*
 * Lends out copies grouped by template and limits them by use. GetElement finds or makes the
 * template's PrefabInfo and lets its cachedPool supply the copy; object2Prefab remembers the
 * template of a copy, so ReleaseElement finds the way back from the copy alone. A use counts as
 * off until SetActive turns it on. SetMaxCachedCount reaches the pools that exist and is
 * remembered for pools made later.
 */
namespace GenericObjectPool;

/// <summary>Copies of templates that callers already hold. A use that is switched off gets plain copies.</summary>
public class PrefabObjPool<T1, T2>(Transform rootTransform)
{
    readonly Dictionary<T1, PrefabInfo<T1, T2>> prefabPool = new();
    readonly Dictionary<GameObject, T1> object2Prefab = new();
    readonly Dictionary<T2, bool> poolSwitch = new();
    readonly Dictionary<T2, int> maxCountSet = new();

    bool IsOn(T2 type) => poolSwitch.GetValueOrDefault(type);

    public void SetActive(T2 type, bool bActive) => poolSwitch[type] = bActive;

    public void SetMaxCachedCount(T2 type, int maxCount)
    {
        foreach (PrefabInfo<T1, T2> info in prefabPool.Values) info.cachedPool.SetMaxCachedCount(type, maxCount);
        maxCountSet[type] = maxCount;
    }

    public GameObject GetElement(T1 prefab, T2 type, GameObject original, Transform parent, bool instantiateInWorldSpace)
    {
        // A plain copy is not entered in object2Prefab, so nothing ties it to a pool.
        if (!IsOn(type)) return Copy(original, parent, instantiateInWorldSpace);
        if (!prefabPool.TryGetValue(prefab, out PrefabInfo<T1, T2> info))
        {
            prefabPool[prefab] = info = new PrefabInfo<T1, T2> { prefab = prefab, type = type, cachedPool = new(rootTransform) };
            info.cachedPool.SetMaxCachedCount(type, maxCountSet.GetValueOrDefault(type, BasePool<T2, GameObjectInfo>.defaultCachedCount));
        }
        if (info.cachedPool.GetElement(type, original, parent, instantiateInWorldSpace, out GameObject element)) object2Prefab[element] = prefab;
        info.refreshTime = Clock.realtimeSinceStartup;
        return element;
    }

    /// <summary>
    /// Given to the cached pool as a callback by ReleaseElement, so that the pool can take a copy
    /// out of object2Prefab.
    /// </summary>
    public void DestroyGameObject(GameObjectInfo gameObjectInfo) => object2Prefab.Remove(gameObjectInfo.gameObject);

    public void ReleaseElement(T2 type, GameObject element)
    {
        if (element == null) return;
        if (!IsOn(type))
        {
            object2Prefab.Remove(element);
            Objects.Destroy(element);
        }
        else if (object2Prefab.TryGetValue(element, out T1 prefab))
        {
            if (prefabPool.TryGetValue(prefab, out PrefabInfo<T1, T2> info) && info.cachedPool.Made(element)) info.cachedPool.ReleaseElement(type, element, DestroyGameObject);
            else
            {
                // Its pool was cleared while it was out; the template may have a new one.
                object2Prefab.Remove(element);
                Objects.Destroy(element);
            }
        }
    }

    public void ClearPool(T2 type, bool removeContainer)
    {
        // The loop runs over a snapshot because it may remove entries from prefabPool.
        foreach (PrefabInfo<T1, T2> info in prefabPool.Values.ToArray())
        {
            info.cachedPool.ClearPool(type);
            if (removeContainer && info.cachedPool.TotalCount() == 0) prefabPool.Remove(info.prefab);
        }
    }

    /// <summary>
    /// Switches and limits stay, so a later GetElement builds new pools under the same settings.
    /// </summary>
    public void Destroy()
    {
        foreach (PrefabInfo<T1, T2> info in prefabPool.Values) info.cachedPool.Destroy();
        prefabPool.Clear();
        object2Prefab.Clear();
    }
}
