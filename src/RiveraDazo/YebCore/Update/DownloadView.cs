using System.Collections;
using System.IO;
using System.Text.Json.Nodes;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>
/// Leads an app through its start: servers, update, loading. It has no screen of its own; without a listener nothing is shown, and
/// what it would ask for counts as agreed.
/// </summary>
public class DownloadView : Component
{
    /// <summary>Whether the update server is asked first where everything lies.</summary>
    public static bool EnableGM;

    /// <summary>A download is on its way.</summary>
    public bool IsVersionUpdate;

    readonly ResDownloader down = new();
    DownloadType _downloadType;
    IDownloadListener _loadListener;

    public void SetDownloadListener(IDownloadListener listener) => _loadListener = listener;

    public override void Awake() => down.SetCheckHandler(OnCheckEvent);
    public override void OnDestroy() => down.Dispose();

    public void StartGame()
    {
        _downloadType = DownloadType.GameUpdate;
        _loadListener?.ShowUpdateView();
        if (EnableGM) AskServer();
        else CheckRelease();
    }

    /// <summary>Later, when the player has got further and needs more.</summary>
    public void DownloadByStep()
    {
        ResourceLoad.UnloadAllResource();
        _downloadType = DownloadType.GameDownloadByStep;
        _loadListener?.ShowUpdateView();
        CheckVersion();
    }

    static string Text(string key) => Localization.GetByKey(key);
    void ShowRetry(string tip, string detail, Action again) => _loadListener?.ShowTipView(tip, Text("retry"), detail, again);

    void Confirm(string notice, Action agreed)
    {
        if (_loadListener is not null && UrlManager.Instance.GetIsShowUpdateView()) _loadListener.ShowConfirmView(notice, agreed);
        else agreed();
    }

    void AskServer()
    {
        UrlManager urls = UrlManager.Instance;
        var data = new HttpData(urls.GetGameUrl() + "/api/update") { method = EHttpMethod.Post, isEncrypt = false };
        data.AddPostData("gamekey", urls.GetGameKey());
        new HTTPRequest(data, OnServerAnswer).Start();
        _loadListener?.UpdateProgress(0, Text("request_account_server"));
    }

    void OnServerAnswer(HTTPResponse response)
    {
        if (this == null) return;
        if (TakeServerAnswer(response) is { } tip) ShowRetry(tip, null, AskServer);
        else CheckRelease();
    }

    /// <returns>What to tell the player, or null when all is well.</returns>
    static string TakeServerAnswer(HTTPResponse response)
    {
        if (response.Error is not null) return Localization.GetByKey("connect_update_server_fail", response.Error);
        if (response.responseStr.Length == 0) return "null";
        try
        {
            JsonObject answer = JsonNode.Parse(response.responseStr).AsObject();
            int code = ParseUtil.GetJsonValue<int>(answer, "code");
            if (code != 200) return Localization.GetByKey("server_error", code);
            if (answer["data"] is JsonObject data) UrlManager.Instance.ParseServerJson(data);
            return null;
        }
        catch (Exception e) { return Localization.GetByKey("connect_update_server_fail", e.Message); }
    }

    void CheckRelease()
    {
        _loadListener?.UpdateProgress(0, Text("extract_res"));
        if (ResourceLoad.GetLocalAppInfo().isReleaseOk) CheckVersion();
        else StartTask(ClearOldTables());
    }

    /// <summary>Throws away the databases of an older app, so that they are copied anew.</summary>
    IEnumerator ClearOldTables()
    {
        string folder = ResourceLoad.GetUpdateResPath() + "/db";
        if (Directory.Exists(folder))
        {
            string tempDir = folder + Guid.NewGuid();
            Directory.Move(folder, tempDir);
            FileUtils.Instance.ClearFolder(tempDir);
            Log.Info("tempDir " + tempDir);
        }
        yield return null;
        AppInfo info = ResourceLoad.GetLocalAppInfo();
        info.isReleaseOk = true;
        bool saved = ResourceLoad.SaveLocalAppInfo(info);
        yield return Wait.FrameEnd;
        if (saved) CheckRelease();
        // On a full disk it would go round for ever.
        else CheckVersion();
    }

    void CheckVersion()
    {
        IsVersionUpdate = false;
        _loadListener?.UpdateProgress(0, Text("check_update"));
        down.Clear();
        down.CheckUpdateMode();
    }

    void OnCheckEvent(UpdateMode updateMode, string errorMsg)
    {
        if (this == null) return;
        if (!string.IsNullOrEmpty(errorMsg))
        {
            UpdateEvents.Tell("AnalysisTypeGameResCompareError", "AnalysisParamResCompareError", errorMsg);
            ShowRetry(Localization.GetByKey("connect_update_server_fail", errorMsg), null, CheckVersion);
            return;
        }
        switch (updateMode)
        {
            case UpdateMode.UpdateRes:
                // Kept: the player is told a fifth less.
                string size = (down.GetTotalUpdateSize() * 0.8 / (1 << 20)).ToString("0.00");
                Confirm(Localization.GetByKey("update_content", down.GetUpdateNotice(), size), () =>
                {
                    // A button may be pressed twice.
                    if (IsVersionUpdate) return;
                    IsVersionUpdate = true;
                    down.StartUpdateRes();
                });
                break;
            case UpdateMode.UpdateApp:
                Confirm(Text("download_app_tips"), () => Application.OpenAddress(UrlManager.Instance.GetForceUpdateUrl()));
                break;
            default:
                UpdateEvents.Tell("AnalysisTypeGameResCompareSuccess");
                StartTask(Finish());
                break;
        }
    }

    public override void Update()
    {
        if (!IsVersionUpdate) return;
        if (!down.IsDownloadComplete())
        {
            _loadListener?.UpdateProgress(down.GetProgress(), "");
            return;
        }
        IsVersionUpdate = false;
        EndDownload();
    }

    void EndDownload()
    {
        down.WriteToLocal();
        ResourceLoad.UnloadAllResource();
        _loadListener?.ShowUpdateView();
        if (down.IsDownloadError())
        {
            UpdateEvents.Tell("AnalysisTypeGameResDownloadError", "AnalysisParamResDownloadError", "download_file_error");
            ShowRetry(Text("download_file_error"), string.Concat(down.GetDownloadError().Concat(down.GetSaveError()).Select(error => error + "\n")), CheckVersion);
            return;
        }
        _loadListener?.UpdateProgress(100, Text("enter_game"));
        UpdateEvents.Tell("AnalysisTypeGameResDownloadSuccess");
        Log.Info("download success ");
        StartTask(Finish());
    }

    IEnumerator Finish()
    {
        _loadListener?.UpdateProgress(0, Text("enter_game"));
        yield return Wait.FrameEnd;
        if (_downloadType == DownloadType.GameUpdate) StartTask(Launch());
        else _loadListener?.ShowTipView(Text("download_success_tips"), Text("sure"), null, () => { });
    }

    IEnumerator Launch()
    {
        LuaManager.Instance.InitStart();
        GameManager.Instance.InitLuaCall();
        yield return Wait.FrameEnd;
        if (_loadListener is null) yield break;
        int count = _loadListener.GetLoadCount();
        for (int next = 1; next <= count;)
        {
            if (_loadListener.DoLoad(next)) next++;
            // Kept: it counts the step that comes, and so ends above 100.
            _loadListener.UpdateProgress(next * 99 / count, "");
            yield return Wait.FrameEnd;
        }
        _loadListener.UpdateProgress(100, "");
        _loadListener.OnLoadDone();
    }
}
