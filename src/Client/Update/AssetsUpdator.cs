using System.Threading;
using Ostrel.Base;
using Ostrel.Common;

/// <summary>
/// Brings the client up to date before the main scene opens. Most of its state belongs to the process, so a second visit to
/// the start-up scene starts no second update.
/// </summary>
public partial class AssetsUpdator : Component
{
    const int FLAG_KEEP_SCREEN_ON = 128;
    const int TRUNK_SIZE = 2048;
    const int DOWNLOAD_RETRY_TIMES = 3;
    const float DOWNLOAD_RETRY_INTERVAL = 3;
    const int MaxTry = 20;
    const int _6M = 6291456;
    static readonly Language[] CN_LANGS = [Language.Chinese, Language.ChineseSimplified, Language.ChineseTraditional];

    static bool ms_IsReady;

    /// <summary>Told when it is known whether the game runs in review mode.</summary>
    public static Action onSetReviewFinish, onSetReviewFinishCsharp;
    public static bool isSetReview, s_IsReviewing;

    /// <summary>Kept for scripts.</summary>
    public static bool s_last_IsReviewing;
    static Status currStatus;
    public static UpdateProgress OnProgress, OnDownload;

    /// <summary>Gets the name of each patch or package whose download starts.</summary>
    public static Action<string> StartDownloadApk;
    public static Action<bool> IsUpdateDll;
    public static ErrorCallback OnError;
    public static UpdateCompleteCallback OnCompleted;
    public static StatusChangedCallback OnStatusChanged;

    /// <summary>The update file of the servers, or the local one in its place. Null until there is one.</summary>
    public static Dictionary<string, object> UpdateConfig;

    /// <summary>The update file that came with the client.</summary>
    public static Dictionary<string, object> ApkUpdateConfig;

    /// <summary>Kept for scripts.</summary>
    public static Dictionary<string, object> UrlConfig;

    /// <summary>What the platform SDK adds to the configuration.</summary>
    public static Dictionary<string, object> ExtParams;

    /// <summary>What the updater found out: "GetStreamingAssetsPath_filesVer", "wholepackage", "remote_filesVer", "use_inner_files".</summary>
    public static Dictionary<string, object> local_config = new();
    public static Action<string> OnUpdateDriverNodeUrl;

    /// <summary>Kept: nothing calls it.</summary>
    public static Action OnInitDynamicUrl;
    static bool first = true, enableLuaApk, isAgreePri;
    public static string PACKAGE_JSON = "package.json";
    static bool isGarbleUpdateJson, isGarblePackageJson;
    public static bool isUseLocalUpdateJson, usedLocalUpdateJson;
    static Dictionary<string, int> recordAsset;

    int iReportFilesFinish;
    Thread m_ThreadUnpack;
    readonly Queue<ZipData> m_QueueToUnpack = new();
    string ChannelStr = "0";
    bool shouldInstallApk;
    Dictionary<string, object> gameConfig = new(), operationConfig = new();
    float startTime, loopTimes;
    Dictionary<string, object> assetsUpdateInfo;
    long assetsVersion;
    hashCheck hashRemote, hashStreamingAssets, hashPersistent;
    int totalZip, downloadTryTimes;
    volatile int unpackedZip;
    GameObject mConfirmUI;
    string cachefullfileName;

    public static bool IsReady => ms_IsReady;

    public static int URL_LENGTH { get => AssetBundleManager.URL_LENGTH; set => AssetBundleManager.URL_LENGTH = value; }

    static string PersistentFolder => BaseLoader.GetBasePersistentUrl().Replace("file://", "");

    /// <summary>A value of a configuration as the switches compare it. Kept: a JSON true reads "True", which does not count as "true".</summary>
    static string Text(object value) => value switch
    {
        null => "",
        string text => text,
        Dictionary<string, object> or List<object> => Json.Write(value),
        _ => Convert.ToString(value, System.Globalization.CultureInfo.InvariantCulture),
    };

    static string Text(Dictionary<string, object> map, string key) => Text(map?.GetValueOrDefault(key));

    /// <summary>Another host in the same process starts from the beginning.</summary>
    internal static void Forget()
    {
        ms_IsReady = isSetReview = s_IsReviewing = enableLuaApk = isAgreePri = isGarbleUpdateJson = isGarblePackageJson = isUseLocalUpdateJson = usedLocalUpdateJson = false;
        first = true;
        currStatus = Status.None;
        UpdateConfig = ApkUpdateConfig = ExtParams = null;
        local_config = new();
        PACKAGE_JSON = "package.json";
        recordAsset = null;
        AssetLoader.assetLoaderAction = null;
        AssetBundleManager.trackEvent -= TrackEventHandler;
        AssetLoader.trackEvent -= TrackEventHandler;
        AssetBundleManager.Forget();
        OldResVersionManager.Forget();
    }

    public static void TrackEvent(string ev, Dictionary<string, object> fields, JsonModule module) => AssetBundleManager.TrackEvent(ev, fields, module);

    static void Track(string ev, Dictionary<string, object> fields = null) => TrackEvent(ev, fields ?? new(), JsonModule.Indented);

    public static void StartEvent(string action, string msg) => Korvath.KorvathSDK.Instance?.StartEvent(action, msg);

    static void TrackEventHandler(string eventName, string properties) => Korvath.KorvathSDK.Instance?.TrackEvent(eventName, properties);

    public static void Log(object message) => LogHelpBase.LogMessage(message);
    public static void LogWarning(object message) => LogHelpBase.LogMessage(message);
    public static void LogFormat(string format, params object[] args) => LogHelpBase.LogMessage(string.Format(format, args));
    public static void LogWarningFormat(string format, params object[] args) => LogHelpBase.LogMessage(string.Format(format, args));
    public static void LogError(object message) => LogHelpBase.LogError(message);
    public static void LogErrorFormat(string format, params object[] args) => LogHelpBase.LogError(string.Format(format, args));
}
