using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

/// <summary>
/// Keeps copies of templates that nobody needs at the moment, each under its template's name. Looking for pools that are idle for
/// long, and emptying them, is spread over frames.
/// </summary>
public class PrefabPoolManager : BaseManager<PrefabPoolManager>
{
    const float SecondsBetweenChecks = 10;
    const int ChecksPerFrame = 2;

    readonly Dictionary<string, PrefabPool> _pool = new();
    readonly NamesInTurn checks = new(), removals = new();

    /// <summary>Idle copies stand below it, far away from everything.</summary>
    Transform _poolTrans;
    float _checkSpaceTime;

    public override void Awake()
    {
        _poolTrans = transform.Find("PoolRoot");
        if (_poolTrans != null) return;
        _poolTrans = new GameObject("PoolRoot").transform;
        _poolTrans.position = Vector3.one * 999999;
        _poolTrans.SetParent(transform);
    }

    /// <summary>Whoever asks for a pool keeps it from being emptied.</summary>
    public PrefabPool GetPrefabPool(string name)
    {
        removals.Remove(name);
        if (!_pool.TryGetValue(name, out PrefabPool pool)) _pool[name] = pool = new PrefabPool(name);
        return pool;
    }

    /// <returns>An active copy, or null when none is idle.</returns>
    public GameObject Get(string name)
    {
        checks.Remove(name);
        return GetPrefabPool(name).Get();
    }

    /// <summary>Takes back an object and all lent ones below it, each into its own pool. What comes from no pool is destroyed.</summary>
    public void Recycle(GameObject go)
    {
        if (go == null) return;
        List<PrefabInfo> lent = ListPoolStatic<PrefabInfo>.Get();
        go.GetComponentsInChildren(true, lent);
        // All are taken apart first, so that none is told of the others below it.
        foreach (PrefabInfo info in lent) Park(info.gameObject);
        bool isPooled = false;
        foreach (PrefabInfo info in lent)
        {
            isPooled |= info.gameObject == go;
            GetPrefabPool(info.prefabName).Recycle(info.gameObject);
        }
        ListPoolStatic<PrefabInfo>.Recycle(lent);
        if (!isPooled) Destroy(go);
    }

    public void Destroy(GameObject go)
    {
        if (go == null) return;
        Park(go);
        Objects.Destroy(go);
    }

    void Park(GameObject go)
    {
        go.transform.SetParent(_poolTrans);
        go.transform.localPosition = Vector3.zero;
    }

    /// <summary>Empties a pool soon, or all of them without a name.</summary>
    public void Clear(string name = null)
    {
        if (string.IsNullOrEmpty(name)) foreach (string each in _pool.Keys) removals.Add(each);
        else if (_pool.ContainsKey(name)) removals.Add(name);
    }

    public override void LateUpdate()
    {
        _checkSpaceTime -= Clock.deltaTime;
        if (_checkSpaceTime < 0)
        {
            _checkSpaceTime = SecondsBetweenChecks;
            checks.Clear();
            foreach (string name in _pool.Keys) checks.Add(name);
        }
        else
            for (int i = 0; i < ChecksPerFrame && checks.TryTake(out string name); i++)
                if (_pool[name].CheckIsRemove()) Clear(name);

        if (!removals.TryTake(out string unused)) return;
        _pool[unused].Clear();
        _pool.Remove(unused);
        checks.Remove(unused);
    }

    public override void OnDestroy()
    {
        Log.Info("对象池销毁========================");
        checks.Clear();
        removals.Clear();
    }
}
