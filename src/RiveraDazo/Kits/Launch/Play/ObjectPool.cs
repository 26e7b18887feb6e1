namespace RiveraDazo.Kits.Launch;

/// <summary>
/// Lends objects by the name of their template. They are filed by the name they have when they come back; the one that came
/// first goes first.
/// </summary>
public partial class ObjectPool<TSelf, TCopy> : LazySingleton<TSelf> where TSelf : class, new() where TCopy : ILaunchCopy
{
    readonly Dictionary<string, List<GameObject>> poolDic = new();
    readonly Dictionary<string, GameObject> GODic = new();

    /// <summary>Idle objects wait below it.</summary>
    Transform poolTrans;

    public Transform PoolTrans => poolTrans;
    public Transform GetTrans() => poolTrans;

    public void Init() => poolTrans = new GameObject("Pool").transform;

    public void Clear()
    {
        poolDic.Clear();
        GODic.Clear();
        allPoolDic.Clear();
        if (poolTrans != null) DestroyNow(poolTrans.gameObject);
    }

    static string Filed(string name) => name + "(Clone)";

    /// <param name="path">The template's folder; null when it lies in none.</param>
    /// <param name="key">The template's name, or a member of an enumeration that is called so.</param>
    /// <param name="reset">Puts it where its parent is, without a turn.</param>
    public GameObject GetObj(string path, object key, Transform parent, bool reset)
    {
        string name = key.ToString();
        GameObject lent = TakeIdle(Filed(name));
        if (lent != null) lent.transform.SetParent(parent, true);
        else lent = Copy(Template(path, name), parent);
        lent.name = Filed(name);
        if (reset) (lent.transform.localPosition, lent.transform.localEulerAngles) = (Vector3.zero, Vector3.zero);
        lent.SetActive(true);
        return lent;
    }

    public GameObject GetGO(string path, object key, Transform parent, bool reset) => GetObj(path, key, parent, reset);
    public GameObject Get(string path, object key, Transform parent, bool reset) => GetObj(path, key, parent, reset);
    public GameObject Get(string path, object key, bool reset) => GetObj(path, key, poolTrans, reset);
    // Also where the key is a text, which could be a path.
    [System.Runtime.CompilerServices.OverloadResolutionPriority(1)]
    public GameObject Get(object key, Transform parent, bool reset) => GetObj(null, key, parent, reset);
    public GameObject Get(object key, bool reset) => GetObj(null, key, poolTrans, reset);

    GameObject TakeIdle(string filed)
    {
        if (!poolDic.TryGetValue(filed, out List<GameObject> idle)) return null;
        // Someone may have destroyed them since.
        idle.RemoveAll(o => o == null);
        GameObject first = idle.FirstOrDefault();
        if (first != null) idle.RemoveAt(0);
        return first;
    }

    GameObject Template(string path, string name)
    {
        if (GODic.TryGetValue(name, out GameObject template) && template != null) return template;
        return GODic[name] = LocalAssetMgr<TCopy>.Instance.Load_Prefab(path is null ? name : path + "/" + name);
    }

    /// <param name="toPool">Moves it below the pool; otherwise it waits where it is.</param>
    public GameObject Recycle(GameObject o, bool toPool)
    {
        if (!poolDic.TryGetValue(o.name, out List<GameObject> idle)) poolDic[o.name] = idle = new();
        idle.Add(o);
        if (toPool) o.transform.SetParent(poolTrans, true);
        o.SetActive(false);
        return o;
    }
}
