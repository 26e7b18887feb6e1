using Ostrel.Common;

namespace Ostrel.Base;

/// <summary>
/// Finds, loads, counts and unloads bundles. Everything is static; the component runs the passes of each frame.
/// </summary>
[HostService]
[ScriptSlots]
public partial class AssetBundleManager : Component
{
    public const float DELAY_RECALL_TIME = 3, TIMEOUT_RECALL_TIME = 120, TRIM_UNLOAD_COUNT_SCALE = 1.5f;
    public const int SUGGEST_MAX_ASSETBUNDLE_COUNT = 8000, MAX_REWWW_URL_TIMES = 2;
    public const string HashCachingPath = "ncfiles.txt";

    public static BundleManifest m_AssetBundleManifest;
    public static bool isManifestDone;

    /// <summary>The remote version file; the updater may set it beforehand.</summary>
    public static string serverUpdateJson;
    public static string UPDATE_CONFIG = "update.json";
    public static int DNS_IND;
    public static List<string> DNS_LIST;
    public static string file_url, resource_url, res_key, ch_res_key, audio_key;
    public static string[] resource_urls;
    public static int URL_LENGTH = 2;
    public static bool s_IsReviewing;

    /// <summary>Only the package answers, and nothing is downloaded: how the client runs without a server.</summary>
    public static bool s_IsLocalReviewing;
    public static float loadTimeThreshold = 222;
    public static int m_workparam, m_abBaseOffset, m_abNameMod;
    public static EncryptResourceWorker m_EncryptResourceWorker;
    public static string basePersistentPath = "";
    static string[] m_Variants = [];
    public static Action<string, object[]> on_event;
    static ABPathKey abpathInstance;

    /// <summary>When the manager's object is destroyed.</summary>
    public static event Action OnDestroyAction;

    /// <summary>The key of the version file and of encrypted bundles, made from the pass phrase in the settings.</summary>
    public static string UpdateConfigEncryptKey => AlgorithmUtils.HashUtf8MD5(Settings.Need("bundle_pass_phrase"));

    public static string[] Variants { get => m_Variants; set => m_Variants = value; }
    public static BundleManifest AssetBundleManifestObject { set => m_AssetBundleManifest = value; }

    public static void OnEvent(string mark, object[] args) => on_event?.Invoke(mark, args);

    public static T ToObj<T>(string text) => System.Text.Json.JsonSerializer.Deserialize<T>(text);

    readonly List<LoadedAssetBundle> m_BundleToRemove = new();
    float saveListFrom;

    public override void Awake()
    {
        CheckCallback = instCheckCallback;
        Host.ended += Forget;
    }

    public override void Update()
    {
        for (int i = 0; i < UPDATE_NUM; i++) _Update();
    }

    void _Update()
    {
        CheckBundleToLoad();
        CheckBundleToCallBack();
        CheckListToCallBack();
        CheckRemoveBundle();
        CheckFakeBundle();
        // A full disk must not end the frame's other passes; the list stays dirty and is tried again, but not in each frame.
        if (hashLocal is { isDirty: true } && Clock.realtimeSinceStartup >= saveListFrom && !Guard.Run(UpdateFileTxt)) saveListFrom = Clock.realtimeSinceStartup + DELAY_RECALL_TIME;
        if (!secret.Check()) return;
        secret.Reset();
        Dump();
    }

    public override void OnDestroy()
    {
        // What came since the last save would count as missing at the next start.
        if (hashLocal is { isDirty: true }) Guard.Run(UpdateFileTxt);
        if (hashCaching is { isDirty: true }) UpdateCachingFileTxt();
        m_EncryptResourceWorker?.Close();
        m_EncryptResourceWorker = null;
        hashRemote = hashLocal = hashPersistent = hashStreamingAssets = hashCaching = null;
        // Else a next start would count as done after a pass that failed.
        m_AssetBundleManifest = null;
        ClearMGRCollection();
        // Else a bundle that was on its way would count as on its way for ever.
        BgDownloadMgr.Instance.Dispose();
        DownloadMgr.Forget();
        FSMgr.Instance.Dispose();
        if (OnDestroyAction is not null)
            foreach (Delegate one in OnDestroyAction.GetInvocationList())
            {
                try { ((Action)one)(); }
                catch (Exception e) { this.PrintError(e); }
            }
        OnDestroyAction = null;
        ForgetFolders();
        cachPathDic.Clear();
        checkCachPathExistDic.Clear();
        userUniformProperties.Clear();
        Bundles.UnloadAll(true);
        this.print("AssetBundleManager Destroy finish..");
    }

    /// <summary>Another host in the same process starts from the beginning.</summary>
    internal static void Forget()
    {
        hashRemote = hashLocal = hashPersistent = hashStreamingAssets = hashStreamingAssetsFiles2 = hashCaching = null;
        mCacheList = new();
        serverUpdateJson = null;
        DNS_IND = 0;
        DNS_LIST = null;
        isLocal = s_IsReviewing = s_IsLocalReviewing = false;
        s_IsEnableHttpsocket2Rewww = true;
        m_DownloadingErrors.Clear();
        failuresInRow.Clear();
        cacheRetryTimesDic.Clear();
        m_AssetBundleName2Size.Clear();
        BgDownloadMgr.ForgetListeners();
        Config.userData.Clear();
    }

    /// <summary>Forgets every request and record, and what was known of dependencies: owners are told only at a bundle's first request.</summary>
    static void ClearMGRCollection()
    {
        inMemDic.Clear();
        inMemAssetDic.Clear();
        m_abCallbackDic.Clear();
        m_DependencyToOwnerDic.Clear();
        m_LoadedAssetBundles.Clear();
        m_BundleToCallback.Clear();
        m_ListToCallback.Clear();
        m_BundleToLoading.Clear();
        m_BundleToUnLoad.Clear();
        ExpireTimeDic.Clear();
        abBundleDic.Clear();
        m_InProgressOperations.Clear();
        m_Dependencies.Clear();
        m_abDependenciesStateDic.Clear();
    }
}
