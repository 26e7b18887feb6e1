using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>This part opens bundles, and closes those that nobody needs, at most a second later.</summary>
public abstract partial class AssetBundles<TCopy, TList>
{
    const float CheckInterval = 1;

    static readonly Dictionary<string, AssetBundleInfo> m_loadDic = new();

    /// <summary>Bundles that may have become unused.</summary>
    static readonly Queue<string> m_waitCheckList = new();
    static readonly HashSet<string> m_dontUnloadDic = new();

    static readonly LoadAsyncTasks<AssetBundleInfo> m_taskList = new(TCopy.AddTimer, TCopy.RemoveTimer, abInfo => abInfo.IsPreloadDone(), abInfo => abInfo.Release());

    /// <returns>Null when there is no such file.</returns>
    public static AssetBundleInfo CreateAssetBundleInfo(string abName, bool bPreload)
    {
        if (m_loadDic.TryGetValue(abName, out AssetBundleInfo open)) return open;
        string path = TCopy.FullPathForFilename(abName);
        if (path.Length == 0) return null;
        AssetBundleInfo abInfo = TCopy.Make(abName);
        abInfo.checkUnused = CheckAssetBundleInfo;
        abInfo.LoadBundle(path, bPreload);
        return m_loadDic[abName] = abInfo;
    }

    /// <summary>The same with all bundles that it needs.</summary>
    public static AssetBundleInfo LoadAssetBundleInfo(string abName, bool bPreload)
    {
        if (m_assetInfoDic?.GetValueOrDefault(abName) is not { } listed) return null;
        if (!m_loadDic.TryGetValue(abName, out AssetBundleInfo abInfo))
        {
            abInfo = CreateAssetBundleInfo(abName, bPreload);
            if (abInfo is null) return null;
            foreach (string needed in listed.depends) abInfo.AddDepencey(CreateAssetBundleInfo(needed, bPreload));
        }
        if (!bPreload) abInfo.CancelAsyncAndLoadAB();
        return abInfo;
    }

    /// <returns>A copy of the template, which keeps the bundle open.</returns>
    public static GameObject LoadGameObject(string resName)
    {
        if (Open(resName) is not var (abInfo, path)) return null;
        GameObject template = abInfo.LoadAsset<GameObject>(path);
        if (template == null) return null;
        GameObject copy = Copy(template);
        BindGameObject(copy, abInfo);
        return copy;
    }

    /// <summary>The bundle stays open until <see cref="ReleaseAB"/>, even when it lacks the asset.</summary>
    public static T LoadAssetAndRetainAB<T>(string resName) where T : EngineObject
    {
        if (Open(resName) is not var (abInfo, path)) return null;
        abInfo.Retain();
        return abInfo.LoadAsset<T>(path);
    }

    public static T LoadAssetWithBinding<T>(GameObject bindObj, string resName) where T : EngineObject
    {
        if (Open(resName) is not var (abInfo, path)) return null;
        T asset = abInfo.LoadAsset<T>(path);
        if (asset != null) BindGameObject(bindObj, abInfo);
        return asset;
    }

    static (AssetBundleInfo, string)? Open(string resName) =>
        Find(resName) is { } file && LoadAssetBundleInfo(file.assetBundleName, false) is { } abInfo ? (abInfo, file.path) : null;

    public static void BindGameObject(GameObject go, AssetBundleInfo abInfo) => TCopy.Listen(go).AddListener(abInfo);

    public static void ReleaseAB(string resName)
    {
        if (Open(resName) is not var (abInfo, _)) return;
        abInfo.Release();
        CheckAssetBundleInfo(abInfo.abName);
    }

    /// <summary>A bundle for the interface. Nobody here closes it.</summary>
    public static Bundle GetUiKitAssetBundle(string bundleName)
    {
        InitConfig();
        string path = TCopy.FullPathForFilename(bundleName);
        if (path.Length == 0) return null;
        AssetBundleInfo.CountUse(path);
        return Bundle.Open(path);
    }

    /// <summary>Closes the bundle soon, unless somebody needs it then.</summary>
    public static void CheckAssetBundleInfo(string abName)
    {
        if (Application.isQuitting || m_dontUnloadDic.Contains(abName)) return;
        m_waitCheckList.Enqueue(abName);
        if (!Timers.Exists(OnCheckUnusedEvent)) TCopy.AddTimer(CheckInterval, OnCheckUnusedEvent);
    }

    public static void CheckAllUnused()
    {
        foreach ((string abName, AssetBundleInfo abInfo) in m_loadDic)
            if (abInfo.IsUnused) CheckAssetBundleInfo(abName);
    }

    public static void OnCheckUnusedEvent(object param)
    {
        // Closing one puts those that it needed into the queue.
        while (m_waitCheckList.TryDequeue(out string abName))
        {
            if (!m_loadDic.TryGetValue(abName, out AssetBundleInfo abInfo) || !abInfo.IsUnused) continue;
            abInfo.Dispose();
            m_loadDic.Remove(abName);
            Log.Info(string.Format("check \"{0}\" is unused , and remove it", abName));
        }
        StopCheckUnused();
    }

    public static void StopCheckUnused() => TCopy.RemoveTimer(OnCheckUnusedEvent);

    /// <summary>Such a bundle stays open until <see cref="ResetAll"/>.</summary>
    public static void AddDontUnloadBundleName(string abName) => m_dontUnloadDic.Add(abName);

    /// <summary>Forgets what an earlier opening of the game left: its requests ended with it, and its call-backs are not this one's.</summary>
    public static void BeginAnew()
    {
        m_taskList.Clear();
        ResetAll();
    }

    /// <summary>Closes all bundles. The next name that is asked for reads the list anew.</summary>
    public static void ResetAll()
    {
        foreach (AssetBundleInfo abInfo in m_loadDic.Values) abInfo.CancelAsync();
        Engine.Bundles.UnloadAll(true);
        m_loadDic.Clear();
        m_fileDic = null;
        m_dirDic = null;
        m_assetInfoDic = null;
    }

    public static void LogAllLoadAB()
    {
        foreach (string abName in m_loadDic.Keys) Log.Info(abName + " 加载中");
        Log.Info("总个数 " + m_loadDic.Count);
    }

    /// <param name="resNameList">Whole names.</param>
    /// <param name="bAllInAB">Loads all that is in their bundles.</param>
    /// <param name="name">For <see cref="StopPreloadTaskByName"/>.</param>
    public static void Preload(List<string> resNameList, bool bAllInAB, string name, Action doneCall)
    {
        var task = new LoadAsyncTask<AssetBundleInfo> { name = name, doneCall = doneCall };
        foreach (string resName in resNameList)
        {
            if (Find(resName) is not { } file || LoadAssetBundleInfo(file.assetBundleName, true) is not { } abInfo) continue;
            if (bAllInAB) abInfo.PreloadAll<EngineObject>();
            else abInfo.Preload<EngineObject>(file.path);
            abInfo.Retain();
            task.requestList.Add(abInfo);
        }
        m_taskList.Add(task);
    }

    public static void StartPreload() => m_taskList.Start();
    public static void StopPreload() => m_taskList.Stop();
    public static void UpdatePreload(object param) => m_taskList.Update(param);

    /// <summary>Its call-back never comes.</summary>
    public static void StopPreloadTaskByName(string name) => m_taskList.StopByName(name);
}
