/*
 * Starts the loading of asset bundles and keeps the tables that say how far each has come. A
 * request takes a reference on the bundle's record and on those of its dependencies; Begin then
 * has an encrypted file read by the worker or hands the record to the source's load function.
 * Nothing is finished inside a request: CheckBundleToLoad moves the records in m_BundleToLoading
 * on, pass by pass, and names to be answered go into m_BundleToCallback. The manifest must be
 * loaded before dependencies can be asked for.
 */
namespace Ostrel.Base;

public partial class AssetBundleManager
{
    public static Action<string> OnTryLoad;
    public static int UPDATE_NUM = 1, CONST_MAX_TIME_OUT = 40, CHECK_FAKE_AB_SEC = 3;

    /// <summary>
    /// A record stands here from the first request on, so finding one does not mean that the bundle
    /// is in memory; IsMem tells that.
    /// </summary>
    internal static readonly Dictionary<string, LoadedAssetBundle> m_LoadedAssetBundles = new(SUGGEST_MAX_ASSETBUNDLE_COUNT);

    /// <summary>Failed worker requests, by bundle name.</summary>
    static readonly Dictionary<string, string> m_DownloadingErrors = new();
    static readonly List<AssetBundleLoadOperation> m_InProgressOperations = new();
    static readonly Dictionary<string, string[]> m_Dependencies = new(16000);
    /// <summary>
    /// Open requests by bundle name. An entry blocks a second opening, so TakeOpened and Revive
    /// remove it before another try.
    /// </summary>
    internal static readonly Dictionary<string, BundleRequest> abBundleDic = new();

    /// <summary>For each dependency the bundles that need it.</summary>
    static readonly Dictionary<string, List<string>> m_DependencyToOwnerDic = new(8000);

    /// <summary>For each bundle which of its dependencies are loaded.</summary>
    static readonly Dictionary<string, CountDictionary<string>> m_abDependenciesStateDic = new();
    static readonly List<string> m_BundleToCallback = new();
    internal static readonly LinkedList<LoadedAssetBundle> m_BundleToLoading = new();
    static int m_nCheckOpSize;
    static readonly Dictionary<string, bool> inMemDic = new(512);
    static readonly List<string> listDep = new(256);

    /// <summary>When a failed download is asked for again, and why it failed.</summary>
    internal static readonly Dictionary<LoadedAssetBundle, (float time, string error)> ExpireTimeDic = new();
    public static Action<string, object> CheckCallback;
    static GameObject mConfirmUI;

    /// <summary>Takes a reference on a bundle and on each dependency, and starts what is not loaded.</summary>
    /// <returns>Whether all were loaded already.</returns>
    public static bool LoadAssetBundle(string name, bool isManifest)
    {
        if (!isManifest) name = RemapVariantName(name);
        bool done = LoadAssetBundleInternal(name, isManifest, "");
        // LoadDependencies runs whatever done is, so the dependencies get their references even
        // while the bundle itself is still loading. A manifest skips this, as dependencies are
        // read from it.
        return isManifest ? done : LoadDependencies(name) & done;
    }

    public static bool LoadAssetBundleInternal(string name) => LoadAssetBundleInternal(name, false, "");

    public static bool LoadAssetBundleInternal(string name, bool isManifest, string parentAbName)
    {
        if (string.IsNullOrEmpty(name)) return false;
        if (m_LoadedAssetBundles.TryGetValue(name, out LoadedAssetBundle record))
        {
            // Counted before the state is looked at, so a caller who gets false holds a reference
            // too. From 0 to 1 an idle record is begun anew; from 1 to 2 the caller just waits for
            // the load under way.
            record.m_ReferencedCount++;
            if (record.IsMem()) return true;
            // Released and wanted again before it came: what is under way serves both.
            if (record.m_ReferencedCount != 1 || !record.IsIdle()) return false;
        }
        if (AssetLoader.PrintAB && Application.isEditor) Log.Warning(string.Format("BaseLoad_Load_AB:{0}", name));
        var identity = new CachedAssetBundle(name, Hash128.Parse(hashRemote?[name]));
        if (record is not null) record.m_cachedAssetBundle = identity;
        else m_LoadedAssetBundles[name] = record = new LoadedAssetBundle(identity, isManifest);
        // Others wait for the bundle too: it must not end with the game that was the first to ask. What cannot begin now is repaired later.
        if (GetHashCheck(name) is { } source) PlayScope.AsHost(() => Guard.Run(() => Begin(source, record)));
        else Log.Error(name + " can not load");
        return false;
    }

    /// <summary>
    /// A plain bundle goes to the source's load function, an encrypted local one is read from its
    /// file by the worker, and an encrypted one from the server is downloaded before the worker
    /// gets it.
    /// </summary>
    static void Begin(hashCheck source, LoadedAssetBundle record)
    {
        string name = record.Name;
        bool isManifest = record.m_IsLoadingAssetBundleManifest;
        if (!IsEncryptType(name)) source.loadFunc?.Invoke(source, name, record, isManifest, false);
        else if (isLocal || source != hashRemote) BeginReading(source, record);
        else
        {
            // A download is kept in the persistent folder, under that list's name for it.
            record.m_WWW = new EncryptResourceLoader(name, hashPersistent.pathFunc(name), true);
            // The loader must be on the record by now: TakeDownload knows an encrypted download by
            // it and passes the bytes to the worker, where it would otherwise open them as a
            // bundle.
            source.loadFunc?.Invoke(source, name, record, isManifest, true);
        }
    }

    static void BeginReading(hashCheck source, LoadedAssetBundle record)
    {
        record.m_WWW = new EncryptResourceLoader(record.Name, source.pathFunc(record.Name), true);
        m_EncryptResourceWorker.RequestLoad(record.m_WWW);
        // In the load pass at once: nothing else would bring it there for a request of one asset.
        m_BundleToLoading.AddFirst(record);
    }

    static void NoManifest() => Log.Error("Please initialize AssetBundleManifest by calling AssetBundleManager.Initialize()");

    /// <summary>
    /// Each call takes one reference on each dependency. Without a manifest it returns false and
    /// stores nothing, so a later call can still fill the tables.
    /// </summary>
    public static bool LoadDependencies(string name)
    {
        if (m_AssetBundleManifest == null)
        {
            NoManifest();
            return false;
        }
        // The owner lists are filled only together with this entry, which keeps a name from being
        // added to them twice.
        if (!m_Dependencies.TryGetValue(name, out string[] needed))
        {
            m_Dependencies[name] = needed = m_AssetBundleManifest.GetAllDependencies(name);
            if (needed.Length > 0)
            {
                if (!m_abDependenciesStateDic.TryGetValue(name, out CountDictionary<string> state)) m_abDependenciesStateDic[name] = state = new(needed.Length);
                foreach (string dependency in needed)
                {
                    if (!m_DependencyToOwnerDic.TryGetValue(dependency, out List<string> owners)) m_DependencyToOwnerDic[dependency] = owners = new(8);
                    owners.Add(name);
                    // Finish marks only dependencies that arrive later, so those in memory are
                    // marked here. With 2 of 3 in memory, Answer holds the owner back until the
                    // third is marked; a missed mark would keep it waiting.
                    if (GetLoadState(dependency)?.IsMem() == true) state[dependency] = true;
                }
            }
        }
        bool all = true;
        // There is no short cut after the first false, as each dependency must still be counted
        // and started. Indirect ones are in the list already, so nothing recurses.
        foreach (string dependency in needed) all &= LoadAssetBundleInternal(dependency, false, name);
        return all;
    }

    /// <summary>The variant of a bundle that stands first in <see cref="Variants"/>.</summary>
    public static string RemapVariantName(string name)
    {
        string[] variants = m_AssetBundleManifest == null ? [] : m_AssetBundleManifest.GetAllAssetBundlesWithVariant();
        if (Array.IndexOf(variants, name) < 0) return name;
        string plain = name.Split('.')[0], best = name;
        // The lowest place in m_Variants wins. With hd before sd there, ui.sd becomes ui.hd if the
        // manifest has both; if no variant is listed, the name stays.
        int place = int.MaxValue;
        foreach (string variant in variants)
        {
            string[] parts = variant.Split('.');
            if (parts[0] != plain) continue;
            int found = Array.IndexOf(m_Variants, parts[1]);
            if (found >= 0 && found < place) (best, place) = (variant, found);
        }
        return best;
    }

    public static LoadedAssetBundle GetLoadState(string name) => name is null ? null : m_LoadedAssetBundles.GetValueOrDefault(name);
    public static bool IsIdle() => m_BundleToLoading.Count == 0;
    public static int Count() => m_LoadedAssetBundles.Count;

    /// <summary>The record, when it and all its dependencies are there, loaded too if asked.</summary>
    public static LoadedAssetBundle GetLoadedAssetBundle(string name, out string error, bool checkAB)
    {
        // A recorded failure comes before the record itself. Null without an error means that
        // something is still missing or loading.
        if (m_DownloadingErrors.TryGetValue(name, out error)) return null;
        bool There(string bundle) => GetLoadState(bundle) is { } record && (!checkAB || record.IsMem());
        return There(name) && (m_Dependencies.GetValueOrDefault(name)?.All(d => string.IsNullOrEmpty(d) || There(d)) ?? true) ? GetLoadState(name) : null;
    }

    /// <summary>What of a bundle and its dependencies is not loaded; always the same list object.</summary>
    public static List<string> CheckLoadDependencies(string name)
    {
        listDep.Clear();
        if (m_AssetBundleManifest == null)
        {
            NoManifest();
            return listDep;
        }
        // An empty list is also the answer for a bundle without a record, so it does not prove
        // that the bundle is loaded.
        if (GetLoadState(name) is not { } record) return listDep;
        if (!record.IsMem()) listDep.Add(name);
        string[] needed = m_AssetBundleManifest.GetAllDependencies(name);
        foreach (string dependency in needed)
            if (GetLoadState(dependency)?.IsMem() == false) listDep.Add(dependency);
        if (needed.Length > 0 && listDep.Count == 0) inMemDic[name] = true;
        return listDep;
    }

    public static void TriggerCheckLoaded(string name)
    {
        // Finish calls this for the same owner once per dependency that arrives; one entry is
        // enough for the callback pass.
        if (!m_BundleToCallback.Contains(name)) m_BundleToCallback.Add(name);
    }

    /// <summary>
    /// Takes back the mark that Finish set in each owner's state. The owner lists stay, so loading
    /// the bundle again sets it anew.
    /// </summary>
    public static void TriggerUnLoaded(string name)
    {
        if (!m_DependencyToOwnerDic.TryGetValue(name, out List<string> owners)) return;
        foreach (string owner in owners) m_abDependenciesStateDic.GetValueOrDefault(owner)?.Remove(name);
    }

    public static void BundleToLoadingRemove(LinkedListNode<LoadedAssetBundle> node) => m_BundleToLoading.Remove(node);

    /// <summary>
    /// Runs make only when the name has no request; otherwise the one there is returned, and the
    /// new path or bytes are not used.
    /// </summary>
    static BundleRequest Create(LoadedAssetBundle record, string how, Func<BundleRequest> make)
    {
        if (abBundleDic.TryGetValue(record.Name, out BundleRequest running))
        {
            Log.Error("AssetBundleCreateRequest exist-" + how + ":" + record.Name);
            return running;
        }
        return abBundleDic[record.Name] = make();
    }

    public static BundleRequest LoadFromFileAsync(LoadedAssetBundle record, string path, uint crc, ulong offset) =>
        Create(record, nameof(LoadFromFileAsync), () => Bundle.OpenLater(path, crc, (long)offset));

    public static BundleRequest LoadFromMemoryAsync(LoadedAssetBundle record, byte[] bytes, uint crc) =>
        Create(record, nameof(LoadFromMemoryAsync), () => Bundle.OpenLater(bytes, crc));

    /// <summary>Downloads in the background what the server alone has; anything else is loaded from where it is.</summary>
    public static uint LoadBackground(LoadedAssetBundle record, string url, CachedAssetBundle identity, uint crc, bool forceRemote)
    {
        string name = record.Name;
        if (!forceRemote && !IsRemote(name))
        {
            // The end is reported inside this call, and 0 tells that no background task was
            // started.
            OnFinishDownLoadFunc(name);
            return 0;
        }
        BgDownloadMgr downloads = BgDownloadMgr.Instance;
        if (downloads.GetTask(name) is not 0 and var running) return running;
        if (downloads.RequestObj(name, forceRemote) is not { } prepared) return 0;
        record.m_bgId = prepared.Taskid;
        prepared.Start();
        return prepared.Taskid;
    }

    public static void CheckSaveFile(string path, byte[] bytes, string name)
    {
        // Saved first: if this throws, the hash list does not come to name a file that was not
        // written.
        SaveFile(path, bytes, name);
        if (GetHashCheck(name) != hashPersistent) SaveLocalHash(name);
    }

    public static void instCheckCallback(string name, object o)
    {
        foreach (string dependency in m_Dependencies.GetValueOrDefault(name) ?? []) GetLoadState(dependency);
    }

    /// <summary>The panel that says that the content cannot be reached.</summary>
    public static void ShowConfirm(bool show)
    {
        if (mConfirmUI == null) mConfirmUI = GameObject.Find("ConfirmRoot");
        if (mConfirmUI != null && mConfirmUI.transform.childCount > 0) mConfirmUI.transform.GetChild(0).gameObject.SetActive(show);
    }
}
