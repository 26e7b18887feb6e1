namespace RiveraDazo.Kits.Launch;

/// <summary>Objects by key. One that is switched off, by whomever, is free and is lent again.</summary>
public class GameObjectPool<TSelf> : LazySingleton<TSelf> where TSelf : class, new()
{
    readonly Dictionary<string, List<GameObject>> cache = new();
    GameObject GameObjectPoolGO;

    /// <summary>All that is lent lies below it.</summary>
    public Transform holder => GameObjectPoolGO.transform;

    public void Init() => GameObjectPoolGO = new GameObject("GameObjectPoolTR");

    public void Clear()
    {
        Destroy(GameObjectPoolGO);
        cache.Clear();
    }

    /// <param name="prefab">The same for each call with the key.</param>
    public GameObject CreateObject(string key, GameObject prefab, Vector3 position, Rotation rotation)
    {
        if (!cache.TryGetValue(key, out List<GameObject> made)) cache[key] = made = new();
        // Levels destroy what they were lent.
        made.RemoveAll(o => o == null);
        GameObject free = made.Find(o => !o.activeSelf);
        if (free == null) made.Add(free = Copy(prefab, position, rotation));
        else
        {
            (free.transform.position, free.transform.rotation) = (position, rotation);
            free.SetActive(true);
        }
        free.transform.SetParent(GameObjectPoolGO.transform, true);
        return free;
    }

    public void CollectObject(GameObject go) => go.SetActive(false);

    /// <summary>At once.</summary>
    public void Destroy(GameObject go)
    {
        if (go != null) DestroyNow(go);
    }

    public void ClearKey(string key)
    {
        if (cache.Remove(key, out List<GameObject> made)) made.ForEach(Destroy);
    }

    public void ClearAll()
    {
        foreach (string key in cache.Keys.ToArray()) ClearKey(key);
    }
}
