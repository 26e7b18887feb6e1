using System.Collections;
using System.Globalization;
using System.IO;
using AssetLoadCfg;
using com.an.logcat;
using Korvath;
using Ostrel.Base;
using Ostrel.Common;
using Library = Ostrel.Script.Utility;

public partial class AssetsUpdator
{
    const float SecondsToNextMirror = 2;

    static void TrackMemory(string ev) => TrackEvent(ev, new() { ["system_memory_size"] = Device.totalMemory }, JsonModule.Compact);

    public override void Awake()
    {
        Host.ended += Forget;
        AssetBundleManager.trackEvent -= TrackEventHandler;
        AssetBundleManager.trackEvent += TrackEventHandler;
        AssetLoader.trackEvent -= TrackEventHandler;
        AssetLoader.trackEvent += TrackEventHandler;
        operationConfig = new();
        TrackMemory("assets_updator_awake");
        InitLogEnable();
        StartRecordAsset();
        KeepScreenOn();
        FindStoredNames();
        LoadChannelCfg.LoadConfig(null);
        TrackMemory("assets_updator_CheckAgreePri");
        StartTask(CheckAgreePri());
    }

    public override void OnDestroy()
    {
        StopUnpacking();
        ms_IsReady = false;
    }

    void InitLogEnable()
    {
        gameConfig = GameConfig.ReadResource("game_config");
        bool enabled = !gameConfig.TryGetValue("ENABLE_VELDERLOG", out object on) || Convert.ToBoolean(on, CultureInfo.InvariantCulture);
        LogType level = LevelOf(gameConfig);
        string file = Folders.persistent + "/param.txt";
        if (File.Exists(file) && Application.platform == Platform.Android && Json.ReadMap(FileEd.ReadAllText(file)) is { } own && own.TryGetValue("ENABLE_LOG", out on))
        {
            enabled = Convert.ToBoolean(on, CultureInfo.InvariantCulture);
            if (enabled) level = LevelOf(own);
        }
        if (Preferences.GetInt("open_log") == 1) (enabled, level) = (true, LogType.Log);
        LogFormat("log enabled:{0}, level:{1}", enabled, level);
        Engine.Log.enabled = enabled;
        Engine.Log.filter = level;
    }

    static LogType LevelOf(Dictionary<string, object> map) =>
        map.GetValueOrDefault("VELDERLOG_TYPE") is string text && Enum.TryParse(text, out LogType level) && Enum.IsDefined(level) ? level : LogType.Log;

    void StartRecordAsset()
    {
        if (gameConfig.GetValueOrDefault("RECORD_ASSET") is not true) return;
        Log("Open record asset");
        recordAsset = new();
        AssetLoader.assetLoaderAction = name =>
        {
            recordAsset[name] = recordAsset.GetValueOrDefault(name) + 1;
            LogFormat("Record Load Asset : abName: {0} , times: {1}", name, recordAsset[name]);
        };
    }

    /// <summary>Writes the names of all bundles asked for so far, the most wanted first, and ends the recording.</summary>
    public static void StopRecordAsset()
    {
        if (recordAsset is null) return;
        File.WriteAllLines(Folders.persistent + "/asset_record.txt", recordAsset.OrderByDescending(p => p.Value).Select(p => p.Key));
        recordAsset = null;
        AssetLoader.assetLoaderAction = null;
    }

    public void KeepScreenOn()
    {
        Application.keepScreenOn = true;
        Log("Click KeepscreenOn");
        try
        {
            PhoneObject activity = Activity;
            activity.Call("runOnUiThread", new PhoneRunnable(() => activity.Call<PhoneObject>("getWindow").Call("addFlags", FLAG_KEEP_SCREEN_ON)));
        }
        catch (Exception e) { Engine.Log.Error(e.Message); }
    }

    static PhoneObject Activity => new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity");

    static void FindStoredNames()
    {
        if (ABPathKey.Instance == null)
        {
            Log("AssetsUpdator  not use GarbleAb");
            return;
        }
        isGarbleUpdateJson = Find("update.json", ref AssetBundleManager.UPDATE_CONFIG);
        isGarblePackageJson = Find(PACKAGE_JSON, ref PACKAGE_JSON);

        static bool Find(string key, ref string name)
        {
            string stored = ABPathKey.Instance.Get(key);
            if (string.IsNullOrEmpty(stored)) return false;
            name = stored;
            return true;
        }
    }

    IEnumerator CheckAgreePri()
    {
        if (KorvathSDK.Instance is { } sdk)
        {
            while (!sdk.GetIsAgreePri()) yield return null;
            isAgreePri = true;
        }
        Init();
    }

    void Init()
    {
        TrackMemory("assets_updator_init");
        LogDebug files = LogDebug.Instance;
        Engine.Log.received -= files.HandleLog;
        Engine.Log.received += files.HandleLog;
        files.EnableLogFile = true;
        files.MAX_CACHED_COUNT = 3000;
        StartTask(loadStreamingAssetsBg());
        gameConfig = GameConfig.ReadResource("game_config");
        ChannelStr = Text(gameConfig["CHANNEL_ID"]);
        if (gameConfig.TryGetValue("ENABLE_LUA_APK", out object lua)) enableLuaApk = Convert.ToBoolean(lua, CultureInfo.InvariantCulture);
        AssetBundleManager.s_IsEnableHttpsocket2Rewww = Convert.ToBoolean(gameConfig.GetValueOrDefault("ENABLE_HTTPSOCKET_2_REWWW", false), CultureInfo.InvariantCulture);
        ms_IsReady = false;
        LogFormat("game_config:{0}, version:{1}", Json.Write(gameConfig), Application.version);
        if (!first) return;
        first = false;
        Library.OnBeginSample += static _ => { };
        Library.OnEndSample += static () => { };
        StartTask(InitStart());
    }

    /// <summary>Routes the phone's own log into the file logger.</summary>
    /// <param name="gameConfig">Kept unused.</param>
    public void InitLogCat(Dictionary<string, object> gameConfig)
    {
        LogcatManager device = LogcatManager.Instance;
        if (!device.isEnable()) return;
        Engine.Log.Error("isEnable:" + true);
        Engine.Log.received -= LogDebug.Instance.HandleLog;
        device.logMessageReceivedThreaded -= LogCallback;
        device.logMessageReceivedThreaded += LogCallback;
        device.Start();
        Log("ProcessID" + Environment.ProcessId);
        device.AddPattern(Environment.ProcessId.ToString(CultureInfo.InvariantCulture));
    }

    static void LogCallback(string line)
    {
        try { LogDebug.Instance.HandleLog(line, "", LogType.Log); }
        catch (Exception e) { Engine.Log.Error("AssetsUpdator.LogCallback:" + e.Message); }
    }

    IEnumerator InitStart()
    {
        Log("AssetsUpdator Start");
        TrackMemory("assets_updator_initstart");
        startTime = Clock.realtimeSinceStartup;
        loopTimes = 0;
        if (KorvathSDK.Instance is { } sdk)
        {
            TrackEvent("asset_updator_start", new() { ["system_memory_size"] = Device.totalMemory, ["last_role_id"] = LastRole }, JsonModule.Compact);
            StartEvent("updateBegin", "ver=" + Now);
            sdk.SetSuperProperties(Json.Write(new Dictionary<string, object> { ["system_memory_size"] = Device.totalMemory }));
        }
        StartTask(CheckUpdateFileTxt());
        while (UpdateConfig is null)
        {
            yield return Load();
            loopTimes++;
            if (UpdateConfig is not null) break;
            yield return Wait.Seconds(SecondsToNextMirror);
            AssetBundleManager.NEXT_DNS();
        }
        yield return UpdateRes();
        Log("Starting update");
        StopTasks();
    }

    static double LastRole => Preferences.GetFloat("last_role_id", -1);

    static int GetTimeout(int i) => AssetBundleManager.GetTimeout(i);
    static bool isCn() => Array.IndexOf(CN_LANGS, Application.systemLanguage) >= 0;

    /// <summary>A switch in small letters: from the operations configuration, else from the package, else empty.</summary>
    public string GetConfigByDomainOrLocal(string key)
    {
        string value = "", source = "none";
        if (operationConfig.TryGetValue(key, out object found)) (value, source) = (Text(found), "domain");
        else
        {
            Log("domain operationConfig中" + key + "未配置或者获取异常");
            if (assetsUpdateInfo is not null && assetsUpdateInfo.TryGetValue(key, out found)) (value, source) = (Text(found), "inPackage");
        }
        Track("domain_or_package_switch", new() { [key] = value, ["type"] = source });
        return value.ToLowerInvariant();
    }

    /// <summary>The package's own number, which decides on review mode.</summary>
    public int GetRwVer()
    {
        if (assetsUpdateInfo is null || !assetsUpdateInfo.TryGetValue("vision", out object vision))
        {
            Log("UpdateConfig cannot find key vision");
            return 0;
        }
        LogFormat("UpdateConfig key vision:{0}", vision);
        if (int.TryParse(Text(vision), NumberStyles.Integer, CultureInfo.InvariantCulture, out int number)) return number;
        Log("UpdateConfig vision form exception:" + Text(vision));
        return 0;
    }
}
