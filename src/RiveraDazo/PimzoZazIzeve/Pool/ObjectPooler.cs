/*
 * Hands out copies of templates by name, so that they can be used again and again. On enabling, it
 * gathers the templates from the assets and fills up the stock of each through Make, which also
 * enters the copy in pooledObjects. GetPooledObject looks there first and calls Make only when
 * nothing suits and the template may expand. A copy is found by itemName, the name of its
 * template, and being switched off marks it as free; that is why PutBack does no more than that.
 */
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.Items;

namespace ZAZIzeves.Scripts.Pool;

/// <summary>Copies of templates that are made before they are wanted. One that is switched off is free.</summary>
public class ObjectPooler : Component
{
    public const string DefaultRootObjectPoolName = "Pooled Objects";

    public static ObjectPooler Instance;

    public string rootPoolName = DefaultRootObjectPoolName;
    public List<PoolBehaviour> pooledObjects = new();
    public List<ObjectPoolItem> itemsToPool = new();
    public PoolerScriptable PoolSettings;

    public override void OnEnable()
    {
        LoadList();
        Instance = this;
        DropDestroyed();
        foreach (ObjectPoolItem item in itemsToPool)
        {
            if (item.objectToPool == null) continue;
            // Copies in use count too, and only the shortfall is made: with amountToPool 5 and 3
            // copies there, two are made; with 5 or more there, none.
            for (int missing = item.amountToPool - pooledObjects.Count(copy => copy.itemName == item.objectToPool.name); missing > 0; missing--) Make(item);
        }
    }

    /// <summary>
    /// Replaces the whole list: the settings' own items come first, so they win where
    /// GetPooledObject finds two items of one name.
    /// </summary>
    void LoadList()
    {
        ResourceAssets assets = ResourceAssets.Instance;
        PoolSettings = assets.poolerScriptable;
        itemsToPool = [.. PoolSettings.itemsToPool, .. assets.pbBlocks.Select(block => block.ConvertToObjectPoolItem()), .. assets.pbPrefabs.Select(one => one.ConvertToObjectPoolItem())];
    }

    void DropDestroyed() => pooledObjects.RemoveAll(copy => copy == null);

    PoolBehaviour Make(ObjectPoolItem item)
    {
        GameObject copy = Copy(item.objectToPool, Holder(item.poolName));
        copy.name = item.objectToPool.name;
        if (!copy.TryGetComponent(out PoolBehaviour pooled)) pooled = copy.AddComponent<PoolBehaviour>();
        pooled.itemName = item.objectToPool.name;
        if (pooled.parentPath != "")
        {
            copy.transform.SetParent(GameObject.Find(pooled.parentPath).transform, false);
            // The new parent may have another scale, so the local scale is taken from the template
            // again after the move.
            copy.transform.localScale = item.objectToPool.transform.localScale;
        }
        copy.SetActive(false);
        pooledObjects.Add(pooled);
        return pooled;
    }

    Transform Holder(string name)
    {
        if (GameObject.Find(name).Exists(out GameObject found)) return found.transform;
        var holder = new GameObject(name);
        // Below the game in any case, so that it ends with it.
        holder.transform.SetParent(name == rootPoolName ? transform.root : transform, false);
        return holder.transform;
    }

    /// <param name="name">Of the template.</param>
    /// <param name="activatedBy">Not used.</param>
    /// <param name="active">It comes switched on.</param>
    /// <param name="canBeActive">One that is in use will do.</param>
    /// <returns>Null when none is free and no more may be made.</returns>
    public GameObject GetPooledObject(string name, object activatedBy, bool active, bool canBeActive)
    {
        DropDestroyed();
        // For a copy with an Item, being switched off is not enough: canBePooled must allow it
        // too.
        PoolBehaviour found = pooledObjects.Find(copy => (canBeActive || !copy.gameObject.activeSelf) && copy.itemName == name && (!copy.TryGetComponent(out Item item) || item.canBePooled));
        if (itemsToPool.Count == 0) LoadList();
        if (found == null && itemsToPool.Find(item => item.objectToPool != null && item.objectToPool.name == name && item.shouldExpand) is { } template) found = Make(template);
        if (found == null) return null;
        // A copy handed out with active false still counts as free, so a later call can return it
        // again until the caller switches it on.
        found.gameObject.SetActive(active);
        return found.gameObject;
    }

    public void PutBack(GameObject obj) => obj.SetActive(false);

    public void HideObjects(string tag)
    {
        // Searches the scene instead of pooledObjects, so a PoolBehaviour that Make never entered
        // is hidden too.
        foreach (PoolBehaviour copy in FindObjects<PoolBehaviour>())
            if (copy.itemName == tag) copy.gameObject.SetActive(false);
    }

    /// <summary>Takes copies out of the pool; their objects stay.</summary>
    public void DestroyObjects(string tag)
    {
        foreach (PoolBehaviour copy in pooledObjects)
            if (copy != null && copy.itemName == tag) DestroyNow(copy);
        // Waits until the loop is over, since removing entries while foreach runs over the list
        // would throw.
        DropDestroyed();
    }
}
