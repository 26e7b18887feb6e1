namespace Ostrel.Base;

/// <summary>
/// Keeps copies of assets from bundles: callers take one, use it and give it back. Every get is answered in a later frame
/// pass.
/// </summary>
[ScriptSlots]
public partial class GameObjectPool
{
    /// <summary>A get that waits for its pool.</summary>
    public class LoadNode
    {
        public Action<EngineObject, bool> callback;
        public ObjectPool pool;
    }

    /// <summary>For scripts.</summary>
    public static float m_TimeDelayCheckClear = 2;

    static Transform ms_PoolRootTrans;
    static readonly Dictionary<string, Dictionary<string, ObjectPool>> ms_Pools = new();
    static readonly Dictionary<EngineObject, ObjectPool> ms_Object2Pools = new();
    static readonly List<LoadNode> m_LoadNodes = new();
    static readonly Stack<LoadNode> m_LoadNodesInactive = new();

    public static void Initialize()
    {
        if (ms_PoolRootTrans != null)
        {
            PrintError("GameObjectPool Init multiply times!");
            throw new InvalidOperationException("GameObjectPool Init multiply times!");
        }
        Persist(new GameObject("GameObjectPool", typeof(PoolPass)));
        ms_PoolRootTrans = Holder("Pool").transform;
        CachedGameObjectPool.Initialize();
        if (prefabObjPool is not null) return;
        battleObjectPool = Holder("BattleObjectPool");
        prefabObjPool = new(battleObjectPool.transform);
    }

    internal static GameObject Holder(string name)
    {
        var holder = new GameObject(name);
        holder.SetActive(false);
        Persist(holder);
        return holder;
    }

    public static void Destroy()
    {
        prefabObjPool?.Destroy();
        prefabObjPool = null;
        if (battleObjectPool != null) DestroyNow(battleObjectPool);
        battleObjectPool = null;
    }

    /// <summary>Asks for a copy. The callback gets it and whether it was used before, and is then inactive; or nothing after a failure.</summary>
    public static void GetAsync(string assetBundleName, string assetName, Action<EngineObject, bool> callback, bool autoRelease)
    {
        if (!ms_Pools.TryGetValue(assetBundleName, out Dictionary<string, ObjectPool> ofBundle)) ms_Pools[assetBundleName] = ofBundle = new();
        assetName ??= "";
        if (!ofBundle.TryGetValue(assetName, out ObjectPool pool) || pool.GetLoadState() == LoadState.STOP)
            ofBundle[assetName] = pool = new ObjectPool(assetBundleName, assetName, ActiveObject, DeactiveObject, OnObjectAdd, OnObjectRemove, autoRelease);
        pool.Touch();
        LoadNode node = m_LoadNodesInactive.Count > 0 ? m_LoadNodesInactive.Pop() : new LoadNode();
        (node.callback, node.pool) = (callback, pool);
        m_LoadNodes.Add(node);
    }

    static void ActiveObject(EngineObject obj) { if (obj is GameObject go) go.transform.SetParent(null, false); }

    static void DeactiveObject(EngineObject obj)
    {
        if (obj is not GameObject go || go == null || ms_PoolRootTrans == null) return;
        go.SetActive(false);
        go.transform.SetParent(ms_PoolRootTrans, false);
    }

    static void OnObjectAdd(EngineObject obj, ObjectPool pool) => ms_Object2Pools[obj] = pool;
    static void OnObjectRemove(EngineObject obj, ObjectPool pool) => ms_Object2Pools.Remove(obj);

    /// <summary>Answers every get whose pool is loaded, in their order.</summary>
    internal static void Pass(HashSet<ObjectPool> unused)
    {
        unused.Clear();
        for (int i = 0, count = m_LoadNodes.Count; i < count; i++)
        {
            if (m_LoadNodes[i] is not { } node) continue;
            (ObjectPool pool, Action<EngineObject, bool> callback) = (node.pool, node.callback);
            if (pool.IsCorrupted())
            {
                Log.Error("缓存池损坏 AssetBundleName: " + pool.AssetBundleName + ", AssetName: " + pool.AssetName);
                if (unused.Add(pool))
                {
                    pool.ClearCorrupted(true);
                    ms_Pools.GetValueOrDefault(pool.AssetBundleName)?.Remove(pool.AssetName);
                }
                m_LoadNodes[i] = null;
                GetAsync(pool.AssetBundleName, pool.AssetName, callback, false);
                continue;
            }
            LoadState state = pool.GetLoadState();
            if (state is LoadState.LOADING or LoadState.NONE) continue;
            m_LoadNodes[i] = null;
            (node.pool, node.callback) = (null, null);
            m_LoadNodesInactive.Push(node);
            if (state != LoadState.STOP) pool.Process(callback);
        }
        unused.Clear();
        m_LoadNodes.RemoveAll(node => node is null);
    }

    static ObjectPool PoolOf(EngineObject obj)
    {
        if (obj == null) PrintError("Release obj is null! ");
        else if (ms_Object2Pools.TryGetValue(obj, out ObjectPool pool)) return pool;
        else PrintError(string.Format("object pool not found, object name: {0}! ", obj.name));
        return null;
    }

    public static void Release(EngineObject obj) => PoolOf(obj)?.Release(obj);
    public static string GetABNameViaObj(EngineObject obj) => PoolOf(obj)?.AssetBundleName ?? "";

    /// <summary>Destroys what is idle, and ends the pools of which nothing is out; with true all of them.</summary>
    public static void Clear(bool bDestroy)
    {
        foreach ((string bundle, Dictionary<string, ObjectPool> ofBundle) in ms_Pools.ToArray())
        {
            foreach ((string asset, ObjectPool pool) in ofBundle.ToArray())
                if (pool.Clear(bDestroy)) ofBundle.Remove(asset);
            if (ofBundle.Count == 0) ms_Pools.Remove(bundle);
        }
    }

    /// <summary>The bundles of copies that were destroyed instead of given back; one may stand there more than once.</summary>
    public static string[] CorruptedObjectPools() => ms_Object2Pools.Where(p => p.Key == null).Select(p => p.Value.AssetBundleName).ToArray();

    public static void ClearCorruptedObjectPools()
    {
        foreach ((EngineObject obj, ObjectPool pool) in ms_Object2Pools.ToArray())
        {
            if (obj != null) continue;
            pool.Clear(true);
            ms_Object2Pools.Remove(obj);
        }
    }

    // Kept for scripts: it looked for mistakes in scenes, in the editor alone.
    public static void CheckRef(EngineObject obj) { }

    /// <summary>With the pools' own objects ends what leads to them.</summary>
    internal static void Forget()
    {
        ms_Pools.Clear();
        ms_Object2Pools.Clear();
        m_LoadNodes.Clear();
        assetPrefabPool.Clear();
        cachedPool = new();
        prefabObjPool = null;
    }
}
