/*
 * Reuses game objects instead of copying a template for every request. Get looks among the waiting
 * objects in _mainPool first and makes a copy only when none is left, while Push parks an object
 * under a holder beneath PoolObj. The object's name is the key both ways, so it must not change
 * while the object is lent. Assets from LoadResAsync go into the separate _resPool.
 */
namespace vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;

/// <summary>Lends objects by name, and keeps assets that are used again and again.</summary>
public class Pool : BaseManager<Pool>
{
    GameObject PoolObj;
    Dictionary<string, PoolData> _mainPool;
    Dictionary<string, BaseResInPool> _resPool = new();

    void Prepare()
    {
        _mainPool ??= new();
        if (PoolObj == null) PoolObj = new GameObject("Pool") { layer = LayerMask.NameToLayer("L12") };
    }

    GameObject Waiting(string name, Transform parent)
    {
        Prepare();
        return _mainPool.TryGetValue(name, out PoolData data) ? data.Get(parent) : null;
    }

    /// <param name="path">Of the template, without its name.</param>
    /// <param name="loadable">Whether one is made when none waits.</param>
    public void Get(string path, string name, bool loadable, Transform parent, Action<GameObject> callBack)
    {
        GameObject found = Waiting(name, parent);
        if (found != null || !loadable)
        {
            // Reached with null when none waits and loadable is false, so callBack must expect
            // that; a missing template below calls nothing at all.
            callBack?.Invoke(found);
            return;
        }
        bool hasParent = parent != null;
        ResMgr.Instance.LoadAsync<GameObject>(path + name, template =>
        {
            if (template == null) return;
            GameObject made = hasParent ? Copy(template, parent) : Copy(template);
            // Push files by this name: a copy lent as "Title" goes back under "Title", where the
            // next Get finds it.
            made.name = name;
            callBack?.Invoke(made);
        });
    }

    /// <param name="path">Has no effect.</param>
    public GameObject Get(string path, string name, GameObject template, Transform parent)
    {
        GameObject found = Waiting(name, parent);
        if (found != null || template == null) return found;
        found = Copy(template, parent);
        found.name = name;
        return found;
    }

    public void Push(GameObject obj)
    {
        if (obj == null) return;
        Prepare();
        if (!_mainPool.TryGetValue(obj.name, out PoolData data))
        {
            var holder = new GameObject(obj.name);
            holder.transform.SetParent(PoolObj.transform);
            _mainPool.Add(obj.name, data = new PoolData(holder));
        }
        data.Push(obj);
    }

    /// <param name="callback">Called in any case: what waits for a row of assets must not wait for one that is missing.</param>
    public void LoadResAsync<T>(string path, string name, Action callback, Action<float> process = null) where T : EngineObject
    {
        ResMgr.Instance.LoadAsync<T>(path + name, asset =>
        {
            if (asset == null) Log.Error("There is no " + path + name);
            else
            {
                asset.name = name;
                // The first asset under a name stays, and path is no part of the key.
                _resPool.TryAdd(name, new ResInPool<T>(asset));
            }
            callback?.Invoke();
        }, process);
    }

    public void OnDestroy()
    {
        // Before the first Prepare there is no PoolObj to destroy.
        if (_mainPool is null) return;
        _mainPool = null;
        _resPool = null;
        DestroyNow(PoolObj);
        Instance = null;
    }
}
