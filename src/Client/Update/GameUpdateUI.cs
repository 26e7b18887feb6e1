/*
 * Listens to the static events of AssetsUpdator and turns them into texts, a progress bar, message
 * boxes and tracking events. Awake reads the game configuration and subscribes; OnDestroy takes
 * the same handlers off, since static events would otherwise go on calling a destroyed screen.
 * Progress and error events also go through Tell, which reports them to the platform SDK.
 * needRebootApp and newestVersion are set by events and only change the texts shown. At completion
 * the screen switches to its tips and loads scene 1.
 */
using System.Globalization;
using Korvath;
using Ostrel.Common;
using Library = Ostrel.Script.Utility;

namespace Ostrel.GameUp;

/// <summary>Shows what the updater does, and opens the main scene when it is done.</summary>
public partial class GameUpdateUI : Component
{
    const float BarShare = 0.9513889f, BackgroundShare = 0.9777778f;
    const double Megabyte = 1048576;

    public Slider progressBar;
    public Rectangle progressBg;
    public Label infoTextMesh;
    public GameObject reinstallMsgBox;
    public Button btnDownload;
    public Label tipsTextMesh;
    public GameObject forceUpdateAppStore;
    public Rectangle TipsProgressBg, startUpCanvas;

    Dictionary<string, object> gameConfig;
    int channelID;
    bool isDomestic;
    string newestVersion = "1.0.1";
    bool needRebootApp, startUpdate;
    /// <summary>
    /// Time and byte count of the previous byte report, from which OnUpdateProgress works out the
    /// speed at the next one.
    /// </summary>
    float lastTime;
    int lastBytes;

    static string TextOf(string key) => PackLangManager.Instance.GetText(key);

    public override void Awake()
    {
        Log.Warning("cost time,app start:" + Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture));
        // Must come before InitProgressUI and IsIOS, whose answers depend on channelID.
        ReadGameConfig();
        InitProgressUI(false);
        AssetsUpdator.OnStatusChanged += OnUpdatorStatusChanged;
        AssetsUpdator.OnProgress += OnUpdateProgress;
        AssetsUpdator.OnDownload += OnDownloadApkProgress;
        AssetsUpdator.OnError += OnUpdateError;
        AssetsUpdator.OnCompleted += OnUpdateComplete;
        AssetsUpdator.IsUpdateDll += SetNeedRebootApp;
        AssetsUpdator.StartDownloadApk += SetNewestVersion;
        AssetsUpdator.onSetReviewFinishCsharp += OnSetReviewFinishCsharp;
        reinstallMsgBox.SetActive(false);
        SetTipsActive(false);
        forceUpdateAppStore.SetActive(false);
        // Hides again what InitProgressUI may have shown above. Start calls that method once more,
        // and the bar appears then unless the review rule holds it back.
        progressBg.gameObject.SetActive(false);
        // The text stays hidden here until OnSetReviewFinishCsharp learns that no review is
        // running.
        if (IsIOS()) SetInfoActive(false);
        btnDownload.onClick.AddListener(downloadNewVersion);
    }

    public override void OnDestroy()
    {
        AssetsUpdator.OnStatusChanged -= OnUpdatorStatusChanged;
        AssetsUpdator.OnProgress -= OnUpdateProgress;
        AssetsUpdator.OnDownload -= OnDownloadApkProgress;
        AssetsUpdator.OnError -= OnUpdateError;
        AssetsUpdator.OnCompleted -= OnUpdateComplete;
        AssetsUpdator.IsUpdateDll -= SetNeedRebootApp;
        AssetsUpdator.StartDownloadApk -= SetNewestVersion;
        AssetsUpdator.onSetReviewFinishCsharp -= OnSetReviewFinishCsharp;
    }

    public override void Start()
    {
        ModifyTabletBg();
        InitProgressUI(false);
    }

    void ReadGameConfig()
    {
        try
        {
            // If this read fails, gameConfig stays null, which ReportUpdateEvent and
            // downloadNewVersion test for. If only a conversion below fails, gameConfig is kept
            // and the values not yet read stay 0 and false.
            gameConfig = GameConfig.ReadResource("game_config");
            channelID = Convert.ToInt32(gameConfig["CHANNEL_ID"], CultureInfo.InvariantCulture);
            isDomestic = Convert.ToBoolean(gameConfig["KORVATHSDK_DOMESTIC"], CultureInfo.InvariantCulture);
        }
        // The updater tells what that means for the start; the screen goes on without.
        catch (Exception e) { Log.Error("game_config: " + e.Message); }
    }

    void SetNeedRebootApp(bool needed) => needRebootApp = needed;
    void SetNewestVersion(string version) => newestVersion = version;

    /// <summary>
    /// Fits the bars to the canvas: at a width of 1080 both backgrounds become 1056 wide and the
    /// bar 1027.5. The argument picks the background to show, the one for tips when true.
    /// </summary>
    public void InitProgressUI(bool isInitTipsUI)
    {
        float width = startUpCanvas.rect.width;
        progressBg.SetSize(0, width * BackgroundShare);
        ((Rectangle)progressBar.transform).SetSize(0, width * BarShare);
        TipsProgressBg.SetSize(0, width * BackgroundShare);
        TipsProgressBg.SetSize(1, progressBg.rect.height);
        // Where IsIOS holds, nothing is shown while the review state is unknown or a review is
        // running. The sizes are already set by then, so a later showing needs no new layout.
        if ((!AssetsUpdator.isSetReview || AssetsUpdator.s_IsReviewing) && IsIOS()) return;
        (isInitTipsUI ? TipsProgressBg : progressBg).gameObject.SetActive(true);
    }

    string WithReboot(string text) => needRebootApp ? text + TextOf("will_reboot") : text;

    void OnUpdatorStatusChanged(AssetsUpdator.Status status)
    {
        // A status without a case leaves the last text standing. The reboot notice joins only the
        // patch and extraction texts.
        switch (status)
        {
            case AssetsUpdator.Status.LoadingLocalVersionInfo: SetInfoText(TextOf("load_local_version")); break;
            case AssetsUpdator.Status.RequestingRemoteVersionInfo: SetInfoText(TextOf("req_remote_ver")); break;
            case AssetsUpdator.Status.RequestingPatchInfo: SetInfoText(WithReboot(TextOf("req_patch_info"))); break;
            case AssetsUpdator.Status.WaitingForExtraction: SetInfoText(WithReboot(TextOf("wait_extraction"))); break;
            case AssetsUpdator.Status.UpdateServerInfo: SetInfoText(TextOf("update_server_info")); break;
        }
    }

    /// <summary>In bytes of bytes, or per cent of 100.</summary>
    void OnUpdateProgress(int current, int total)
    {
        // The cast keeps the fraction: 25 of 100 gives 0.25, where whole-number division would
        // give 0.
        progressBar.value = (float)current / total;
        string what = newestVersion;
        // A total of exactly 100 is the sign for per cent, and size and speed are then left out of
        // the text.
        if (total != 100)
        {
            float now = Clock.realtimeSinceStartup, seconds = now - lastTime;
            // Two reports at the same instant give 0 instead of a division by zero, and a count
            // that starts over gives 0 instead of a negative speed. Going from 1048576 to 3145728
            // bytes in 2 seconds gives 2097152 / 2 / 1024 = 1024 KB/s.
            double speed = seconds <= 0 ? 0 : Math.Max(0, current - lastBytes) / seconds / 1024;
            (lastTime, lastBytes) = (now, current);
            what += string.Format(CultureInfo.InvariantCulture, "({0:F2}M {1:F1}KB/s)", total / Megabyte, speed);
        }
        string text = string.Format(CultureInfo.InvariantCulture, TextOf("download_patch"), what, progressBar.value * 100);
        SetInfoText(needRebootApp ? WithReboot(text + "\n") : text);
        // The begin event goes out once in the life of this screen, with the first report, whether
        // that counts bytes or per cent.
        if (!startUpdate)
        {
            startUpdate = true;
            Tell("updateBegin", "ver=" + AssetsUpdator.Now, "update_begin", sdk => sdk.TrackUpdateBegin());
        }
        // Both numbers are whole, so the comparison is exact; a run that stops short sends no end
        // event.
        if (current == total) Tell("updateEnd", "ver=" + AssetsUpdator.Now + "update = 100%", "update_end", sdk => sdk.TrackUpdateEnd());
    }

    /// <summary>
    /// Shares the bar with OnUpdateProgress but sends no begin or end event.
    /// </summary>
    void OnDownloadApkProgress(int current, int total)
    {
        progressBar.value = (float)current / total;
        SetInfoText(string.Format(CultureInfo.InvariantCulture, TextOf("download_apk"), newestVersion, progressBar.value * 100));
    }

    void OnUpdateError(AssetsUpdator.ErrCode code, string message)
    {
        // The two named codes open a box and leave the info text alone; other codes are written
        // into that text.
        switch (code)
        {
            case AssetsUpdator.ErrCode.EShowAppStoreUI:
                ShowForcedUpdate();
                Log.Warning(string.Format("The force version has expired : {0} - {1}", code, message));
                break;
            case AssetsUpdator.ErrCode.EReinstall:
                reinstallMsgBox.SetActive(true);
                Log.Warning(string.Format("The version has expired : {0} - {1}", code, message));
                break;
            default:
                // Must come before the event below, which reads this text back through
                // GetInfoText. The event's key is the code's name without its first letter, as
                // EReinstall would give Reinstall.
                SetInfoText(string.Format(CultureInfo.InvariantCulture, TextOf("update_error"), code));
                Log.Error(string.Format("OnUpdateError {0} - {1}", code, message));
                // The service takes "key:value" texts; neither may hold its marks.
                if (Settings.Get("update_error_event") is { } token)
                    AppsFlyerNew.Instance.SendEvent(token, -1, "", code.ToString()[1..] + ":" + GetInfoText().Replace(':', ' ').Replace(',', ' '));
                break;
        }
        // Stands after the switch so that a forced update and a reinstall are reported as well.
        Tell("updateError", "error=" + code, "update_error", sdk => sdk.TrackUpdateError(string.Format("OnUpdateError {0} - {1}", code, message)));
    }

    void ShowForcedUpdate()
    {
        forceUpdateAppStore.SetActive(true);
        // Without an update configuration, or without a limit in it, the box is still shown and
        // the skip button keeps the state it has in the scene.
        if (AssetsUpdator.UpdateConfig?.GetValueOrDefault("skip_install_version") is not { } limit) return;
        Transform skip = forceUpdateAppStore.transform.Find("btns/skip");
        if (skip != null) skip.gameObject.SetActive(Library.VersionIsHigher(Application.version, Convert.ToString(limit, CultureInfo.InvariantCulture)));
    }

    /// <summary>Tells the platform what happened, in its three ways.</summary>
    void Tell(string action, string message, string eventName, Action<IKorvathSDK> domestic)
    {
        // Without an SDK instance nothing is reported. With one, domestic builds get their own
        // call on top of the two general ones.
        if (KorvathSDK.Instance is not { } sdk) return;
        sdk.StartEvent(action, message);
        ReportUpdateEvent(eventName);
        if (isDomestic) domestic(sdk);
    }

    /// <summary>
    /// Can be called without Tell's test for the SDK: a missing instance then throws inside the try
    /// and leaves only a log line, so a failed report does not stop the update.
    /// </summary>
    public void ReportUpdateEvent(string eventName)
    {
        if (gameConfig is null) return;
        try
        {
            IKorvathSDK sdk = KorvathSDK.Instance;
            sdk.TrackEvent(eventName, Json.Write(new Dictionary<string, object>
            {
                ["pid"] = gameConfig["CHANNEL_ID"], ["uuid"] = sdk.GetUUID(), ["imei_idfa"] = sdk.GetImeiMD5(), ["radid"] = sdk.GetRadid(), ["rsid"] = sdk.GetRsid(),
            }));
        }
        catch (Exception e) { Log.Error("ReportUpdateEvent Error,message:" + e.Message); }
    }

    void OnUpdateComplete()
    {
        bool isReviewing = AssetsUpdator.s_IsReviewing;
        // Brings up the background for the tips; during a review InitProgressUI itself holds it
        // back where IsIOS holds.
        InitProgressUI(true);
        if (isReviewing) SetTipsActive(false);
        else
        {
            // Where IsIOS holds and the review state is still unknown, the tips stay hidden,
            // though their text is written all the same.
            if (AssetsUpdator.isSetReview || !IsIOS()) SetTipsActive(true);
            SetTipsText(TextOf("load_configuration"));
            // Both stand in the same place.
            SetInfoActive(false);
        }
        // Reached with or without a review; only the texts differ.
        Scenes.Load(1);
    }

    void OnSetReviewFinishCsharp()
    {
        // The counterpart to the hiding in Awake. Other machines were not hidden for the review,
        // so there is nothing to bring back.
        if (!IsIOS()) return;
        progressBg.gameObject.SetActive(!AssetsUpdator.s_IsReviewing);
        if (!AssetsUpdator.s_IsReviewing) SetInfoActive(true);
    }

    public void downloadNewVersion()
    {
        Dictionary<string, object> update = AssetsUpdator.UpdateConfig;
        if (gameConfig is not null && update is not null)
        {
            // A missing VERSION_TYPE counts as 0 and picks the address for China; another number,
            // such as 1, picks the general one. The two keys must match the update configuration
            // letter for letter, spelling included.
            bool isAbroad = Convert.ToInt32(gameConfig.GetValueOrDefault("VERSION_TYPE", 0), CultureInfo.InvariantCulture) != 0;
            Application.OpenAddress(update.GetValueOrDefault(isAbroad ? "downdload_url" : "downdload_url_china") as string ?? "");
            return;
        }
        // Without one of the configurations no address can be chosen, so the store page from
        // Settings is opened. The log names game_config first if both are missing.
        Log.Error(gameConfig is null ? "解析game_config.json失败" : "解析update.json失败");
        Application.OpenAddress(Settings.Need("store_page"));
    }
}
