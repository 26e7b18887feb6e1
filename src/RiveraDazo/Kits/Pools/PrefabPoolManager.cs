namespace RiveraDazo.Kits;

/// <summary>Lends copies of templates by their path and takes them back. The scene lists the templates.</summary>
/// <typeparam name="TSelf">The game's own class.</typeparam>
public abstract class PrefabPoolManager<TSelf> : Component where TSelf : PrefabPoolManager<TSelf>
{
    /// <summary>For components that want to know when their object is lent and taken back.</summary>
    public interface IPoolItem
    {
        void OnSpawnFromPool();
        void OnRecoverToPool();
    }

    /// <summary>Names the pool that a copy came from.</summary>
    public class PoolItemInfo : Component
    {
        public string assetPath;
    }

    /// <summary>A template with its idle copies, the longest idle first.</summary>
    [Serializable]
    public class PrefabItem
    {
        public string assetPath;
        public EngineObject assetObj;
        [NotStored] public List<GameObject> mPrefabList = new();

        public GameObject Get()
        {
            while (mPrefabList.Count > 0)
            {
                GameObject idle = mPrefabList[0];
                mPrefabList.RemoveAt(0);
                // It may have been destroyed while it waited.
                if (idle == null) continue;
                idle.SetActive(true);
                foreach (IPoolItem item in ItemsOf(idle)) item.OnSpawnFromPool();
                return idle;
            }
            return Copy(assetObj) as GameObject;
        }

        public void Recycle(GameObject go)
        {
            foreach (IPoolItem item in ItemsOf(go)) item.OnRecoverToPool();
            go.SetActive(false);
            go.transform.SetParent(Instance.RootTrans, true);
            go.transform.localPosition = Vector3.zero;
            mPrefabList.Add(go);
        }

        static IPoolItem[] ItemsOf(GameObject go) => go.GetComponentsInChildren<Component>(true).OfType<IPoolItem>().ToArray();
    }

    public static TSelf Instance;

    public Transform RootTrans;
    public List<PrefabItem> mPrefabArr = new();
    readonly Dictionary<string, PrefabItem> mPrefabDict = new();

    /// <summary>Whether a delay belongs to the object itself and ends with it, and whether objects without a pool wait too.</summary>
    protected virtual bool delaysOnObject => false;

    public override void Awake()
    {
        foreach (PrefabItem pool in mPrefabArr) mPrefabDict.Add(pool.assetPath, pool);
        Instance = (TSelf)this;
    }

    public override void OnDestroy() => Instance = null;

    /// <returns>An active copy, or null when no pool has this path.</returns>
    public GameObject Get(string assetPath)
    {
        if (!mPrefabDict.TryGetValue(assetPath, out PrefabItem pool)) return null;
        GameObject lent = pool.Get();
        lent.AddCompIfNull<PoolItemInfo>().assetPath = assetPath;
        return lent;
    }

    /// <param name="delay">Seconds; below 0 means now.</param>
    public void Recycle(GameObject go, float delay = -1)
    {
        if (go.TryGetComponent(out PoolItemInfo info) && mPrefabDict.TryGetValue(info.assetPath, out PrefabItem pool))
        {
            if (delay < 0) pool.Recycle(go);
            else (delaysOnObject ? (Component)info : this).StartDelayCall(delay, () => Recycle(go));
        }
        else if (delay < 0 || !delaysOnObject) Destroy(go);
        else this.StartDelayCall(delay, () => Destroy(go));
    }
}
