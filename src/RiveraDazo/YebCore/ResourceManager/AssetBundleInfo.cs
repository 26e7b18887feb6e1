namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>A bundle that is open or being opened, and who needs it.</summary>
public class AssetBundleInfo(string abName)
{
    /// <summary>How often each file was opened.</summary>
    public static readonly Dictionary<string, int> TestUse = new();

    public readonly string abName = abName;

    /// <summary>Of the manager that opened it: closes a bundle soon, unless somebody needs it then.</summary>
    internal Action<string> checkUnused;

    readonly Dictionary<string, EngineObject> m_loaded = new();
    readonly List<AssetBundleInfo> m_depABInfoList = new();

    /// <summary>Assets to load ahead once the bundle is open.</summary>
    readonly List<string> m_waitPreloadList = new();
    readonly List<AssetRequest> m_requestList = new();

    /// <summary>By code and by other bundles.</summary>
    int m_refCount;

    /// <summary>By scene objects.</summary>
    int m_useCount;
    float m_usedTime;
    string m_abPath;
    Bundle m_assetBundle;
    BundleRequest m_bundleCreateRequest;

    // Kept: whoever releases more often than he retained keeps the bundle open.
    public bool IsUnused => m_requestList.Count == 0 && m_useCount == 0 && m_refCount == 0 && m_bundleCreateRequest is null;

    /// <param name="bPreload">It is opened in the background.</param>
    public void LoadBundle(string abPath, bool bPreload)
    {
        CountUse(abPath);
        m_abPath = abPath;
        if (bPreload) m_bundleCreateRequest = Bundle.OpenLater(abPath);
        else m_assetBundle = Bundle.Open(abPath);
    }

    internal static void CountUse(string abPath) => TestUse[abPath] = TestUse.GetValueOrDefault(abPath) + 1;

    public void AddUse() => m_useCount++;
    public void SubUse() => m_useCount--;
    public void Retain() => m_refCount++;
    public void Release() => m_refCount--;
    public void UpdateUsedTime() => m_usedTime = Clock.realtimeSinceStartup;

    /// <summary>Opens the bundle now, with those it needs, when that was only under way.</summary>
    public void CancelAsyncAndLoadAB()
    {
        if (m_bundleCreateRequest is not null)
        {
            CancelAsync();
            m_assetBundle = Bundle.Open(m_abPath);
        }
        foreach (AssetBundleInfo needed in m_depABInfoList) needed.CancelAsyncAndLoadAB();
        CheckWaitPreloadList();
    }

    /// <summary>What is still to come is closed as soon as it is there.</summary>
    internal void CancelAsync()
    {
        if (m_bundleCreateRequest is not { } late) return;
        m_bundleCreateRequest = null;
        late.completed += _ =>
        {
            if (late.bundle != null) late.bundle.Unload(true);
        };
    }

    public T LoadAsset<T>(string assetName) where T : EngineObject
    {
        if (m_loaded.TryGetValue(assetName, out EngineObject known)) return known as T;
        if (!IsOpen()) return null;
        T asset = m_assetBundle.Contains(assetName) ? m_assetBundle.Load<T>(assetName) : null;
        if (asset == null) Log.Warning("不存在的资源 :" + assetName);
        else m_loaded.Add(assetName, asset);
        return asset;
    }

    public void Preload<T>(string assetName) where T : EngineObject
    {
        if (m_loaded.ContainsKey(assetName)) return;
        if (m_bundleCreateRequest is not null) m_waitPreloadList.Add(assetName);
        else if (IsOpen()) m_requestList.Add(m_assetBundle.LoadLater(assetName, typeof(T)));
    }

    // Kept: all of a bundle that is still being opened is not loaded ahead.
    public void PreloadAll<T>() where T : EngineObject
    {
        if (m_bundleCreateRequest is null && IsOpen()) m_requestList.Add(m_assetBundle.LoadAllLater(typeof(T)));
    }

    bool IsOpen()
    {
        if (m_assetBundle != null) return true;
        Log.Warning("尚未加载assetbundle");
        return false;
    }

    public void CheckWaitPreloadList()
    {
        foreach (string assetName in m_waitPreloadList) Preload<EngineObject>(assetName);
        m_waitPreloadList.Clear();
    }

    /// <summary>Whether it is still being opened.</summary>
    public bool IsPreloadBundle()
    {
        if (m_bundleCreateRequest is null) return false;
        if (!m_bundleCreateRequest.isDone) return true;
        m_assetBundle = m_bundleCreateRequest.bundle;
        m_bundleCreateRequest = null;
        CheckWaitPreloadList();
        return false;
    }

    public bool IsPreloadDone()
    {
        if (m_depABInfoList.Exists(needed => needed.IsPreloadBundle()) || IsPreloadBundle() || m_requestList.Exists(request => !request.isDone)) return false;
        m_requestList.Clear();
        return true;
    }

    /// <summary>Keeps a bundle open that this one needs. (The name is fixed.)</summary>
    public void AddDepencey(AssetBundleInfo depInfo)
    {
        // A list from a server may say that a bundle needs itself.
        if (depInfo is null || depInfo == this) return;
        m_depABInfoList.Add(depInfo);
        depInfo.Retain();
    }

    public void Dispose()
    {
        if (m_assetBundle != null) m_assetBundle.Unload(true);
        foreach (AssetBundleInfo needed in m_depABInfoList)
        {
            needed.Release();
            checkUnused(needed.abName);
        }
        m_depABInfoList.Clear();
    }
}
