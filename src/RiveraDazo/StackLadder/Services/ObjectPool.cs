namespace StackLadderEnter;

/// <summary>
/// Lends copies of the game's templates by their path: pieces of the road and what lies on it until they are given back, flying
/// parts until the next run, and effects for some seconds.
/// </summary>
public class ObjectPool : Singleton<ObjectPool>
{
    /// <summary>Idle objects wait below it.</summary>
    public Transform ObjectPoolTR;

    /// <summary>A missing template is kept as null, and not looked for again.</summary>
    public Dictionary<string, GameObject> prefabDic = new();

    public Dictionary<string, ObjectInfo> objectDic = new();
    public Dictionary<string, List<GameObject>> autoDic = new();
    public Dictionary<string, List<Material>> materialDic = new();
    public Dictionary<string, Sprite> spriteDic = new();
    public List<DelayRecliam> delayList = new();

    /// <summary>Lent until the next reset. (The names are fixed.)</summary>
    public List<GameObject> waitRecliamList = new();

    public void Init()
    {
        ObjectPoolTR = new GameObject("ObjectPool").transform;
        Send.RegisterMsg(SendType.TotalReset, TotalReset);
    }

    public void Clear()
    {
        prefabDic.Clear();
        objectDic.Clear();
        autoDic.Clear();
        materialDic.Clear();
        spriteDic.Clear();
        delayList.Clear();
        waitRecliamList.Clear();
        if (ObjectPoolTR != null) DestroyNow(ObjectPoolTR.gameObject);
        ObjectPoolTR = null;
        Send.UnregisterMsg(SendType.TotalReset, TotalReset);
    }

    public GameObject GetPrefab(string path)
    {
        if (!prefabDic.TryGetValue(path, out GameObject template)) prefabDic[path] = template = LocalAssetMgr.Instance.Load_Prefab(path);
        return template;
    }

    ObjectInfo Info(string name)
    {
        if (!objectDic.TryGetValue(name, out ObjectInfo info)) objectDic[name] = info = new ObjectInfo { path = name };
        return info;
    }

    /// <summary>It is as it was put away, so the caller places it and switches it on.</summary>
    /// <returns>Null without a template.</returns>
    public GameObject GetObj(string name)
    {
        GameObject go = Info(name).Get();
        if (go != null) go.transform.SetParent(ObjectPoolTR, true);
        return go;
    }

    /// <param name="active">It stays in sight until the next reset.</param>
    public void Reclaim(GameObject go, bool active)
    {
        if (active)
        {
            WaitRecliam(go);
            return;
        }
        go.transform.SetParent(ObjectPoolTR, true);
        go.SetActive(false);
        Info(go.name).canUseList.Add(go);
    }

    public void WaitRecliam(GameObject go)
    {
        go.transform.SetParent(ObjectPoolTR, true);
        waitRecliamList.Add(go);
    }

    public void TotalReset(object[] _)
    {
        foreach (GameObject go in waitRecliamList)
            if (go != null) Reclaim(go, false);
        waitRecliamList.Clear();
    }

    /// <summary>Whoever switches such an object off gives it back.</summary>
    public GameObject GetObjAuto(string path)
    {
        if (!autoDic.TryGetValue(path, out List<GameObject> list)) autoDic[path] = list = new();
        list.RemoveAll(o => o == null);
        GameObject idle = list.Find(o => !o.activeSelf);
        if (idle != null)
        {
            Body body = idle.GetComponent<Body>();
            if (body != null) body.velocity = Vector3.zero;
            return idle;
        }
        GameObject template = GetPrefab(path);
        if (template == null) return null;
        GameObject made = Copy(template, ObjectPoolTR);
        made.SetActive(false);
        list.Add(made);
        return made;
    }

    public void AddDelay(GameObject go, float time) => delayList.Add(new DelayRecliam(go, time));
    public void RemoveDelay(DelayRecliam record) => delayList.Remove(record);

    public void Update()
    {
        foreach (DelayRecliam record in delayList.ToArray()) record.Update();
    }

    public Material GetMaterial(string path)
    {
        if (!materialDic.TryGetValue(path, out List<Material> list)) materialDic[path] = list = new();
        if (list.Count == 0)
        {
            Material copy = Copy(LocalAssetMgr.Instance.Load_Material(path));
            copy.name = path;
            list.Add(copy);
        }
        return list[0];
    }

    public Sprite GetSprite(string atlas, string name)
    {
        string key = atlas + "/" + name;
        if (!spriteDic.TryGetValue(key, out Sprite sprite)) spriteDic[key] = sprite = LocalAssetMgr.Instance.Load_UISprite(atlas, name);
        return sprite;
    }
}
