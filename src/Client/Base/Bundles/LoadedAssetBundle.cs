namespace Ostrel.Base;

/// <summary>What the load engine knows of one bundle: how many hold it, what is loaded, and what is under way.</summary>
[ScriptSlots]
public class LoadedAssetBundle
{
    /// <summary>A file that the decryption worker reads.</summary>
    public EncryptResourceLoader m_WWW;

    /// <summary>A download.</summary>
    public WWW m_cWWW;
    public CachedAssetBundle m_cachedAssetBundle;
    public int retryTime = 1;

    /// <summary>The background download that was begun for it, or 0. Whether that still runs, only the downloader knows.</summary>
    public uint m_bgId;
    public bool m_IsLoadingAssetBundleManifest;
    public int m_ReferencedCount = 1;
    public Bundle m_AssetBundle;
    public BundleRequest m_AssetBundleRequest;
    public AssetRequest m_LoadAssetRequest;
    public string m_AssetName;

    public LoadedAssetBundle(CachedAssetBundle bundle, bool isManifest)
    {
        m_cachedAssetBundle = bundle;
        m_IsLoadingAssetBundleManifest = isManifest;
    }

    public LoadedAssetBundle(EncryptResourceLoader www, CachedAssetBundle bundle, bool isManifest) : this(bundle, isManifest) => m_WWW = www;

    public LoadedAssetBundle(WWW www, CachedAssetBundle bundle, bool isManifest) : this(bundle, isManifest)
    {
        m_cWWW = www;
        retryTime = 5;
    }

    public LoadedAssetBundle(uint bgId, CachedAssetBundle bundle, bool isManifest) : this(bundle, isManifest)
    {
        m_bgId = bgId;
        retryTime = 5;
    }

    public LoadedAssetBundle(BundleRequest request, CachedAssetBundle bundle, bool isManifest) : this(bundle, isManifest) => m_AssetBundleRequest = request;

    public string Name => m_cachedAssetBundle.name;

    /// <summary>The main asset's name.</summary>
    public string AssetName
    {
        get
        {
            if (m_AssetName is null && m_AssetBundle != null) m_AssetName = m_AssetBundle.assetNames.Count > 0 ? m_AssetBundle.assetNames[0] : "";
            return m_AssetName;
        }
    }

    /// <summary>The one answer to what happens to it: everybody who has to know asks here, and nobody reads it off the requests.</summary>
    public BundleState State =>
        m_AssetBundle != null ? BundleState.Loaded
        : AssetBundleManager.ExpireTimeDic.ContainsKey(this) ? BundleState.Paused
        : m_AssetBundleRequest is not null ? BundleState.Opening
        : m_cWWW is not null || BgDownloadMgr.Instance.GetTask(Name) != 0 ? BundleState.Downloading
        : m_WWW is not null ? BundleState.Reading
        : BundleState.Idle;

    public bool IsMem() => State == BundleState.Loaded;
    public bool IsResValid() => State is BundleState.Loaded or BundleState.Opening;

    /// <summary>Nothing is loaded and nothing is under way.</summary>
    public bool IsIdle() => State == BundleState.Idle;

    /// <summary>Somebody holds it, and nothing happens to it.</summary>
    public bool MissOperate() => m_ReferencedCount >= 1 && IsIdle();
    public bool IsDispose() => m_ReferencedCount == 0;

    /// <summary>Starts the load of the asset once; true when it is done.</summary>
    public bool LoadAsset(System.Action<object> callback, int loadType)
    {
        if (m_AssetBundle != null && m_LoadAssetRequest is null)
        {
            if (string.IsNullOrEmpty(AssetName)) return false;
            m_LoadAssetRequest = new LoadConfig { callback = callback, loadType = loadType }.Load(m_AssetBundle, AssetName);
        }
        return m_LoadAssetRequest is { isDone: true };
    }

    public void ClearLoadState()
    {
        m_WWW?.Dispose();
        m_WWW = null;
        m_cWWW?.Dispose();
        m_cWWW = null;
        if (m_AssetBundleRequest is { isDone: true }) m_AssetBundleRequest = null;
    }

    /// <summary>Unloads the bundle with its assets; the record stays for the next request.</summary>
    public void Dispose()
    {
        if (m_AssetBundle != null)
        {
            m_AssetBundle.Unload(true);
            m_AssetBundle = null;
            m_AssetBundleRequest = null;
            AssetBundleManager.abBundleDic.Remove(Name);
        }
        if (m_AssetBundleRequest is { isDone: false }) Log.Error("Dispose find m_AssetBundleRequest un finish: " + Name);
        ClearLoadState();
        AssetBundleManager.ExpireTimeDic.Remove(this);
        m_ReferencedCount = 0;
        m_bgId = 0;
        m_LoadAssetRequest = null;
    }
}
