using System.Diagnostics;
using System.Net.Http;
using System.Text;
using System.Threading;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>
/// Finds out whether the servers have something newer, and downloads the files that changed. Each file that has come is noted at
/// once, so an update that was broken off goes on where it ended.
/// </summary>
public class ResDownloader
{
    const int MostThreads = 2;
    const int MillisecondsToWait = 10000;

    UpdateCheckCall _checkHandler;
    HTTPRequest request;
    AppInfo _remoteAppInfo;
    AssetTotalInfo _remote, _local;
    string _resBaseUrl = "", _localUpdatePath = "";
    readonly List<AssetInfo> _updates = new();

    /// <summary>They have changed too, but the player's resources are not so far yet.</summary>
    readonly List<AssetInfo> _waits = new();
    long _totalUpdateSize;

    /// <summary>Ended, well or not. Who notes a result holds its lock.</summary>
    readonly List<string> _downloadList = new();
    readonly List<string> _downloadFailList = new(), _SaveFailList = new();
    volatile bool _isDownError;
    readonly List<DownloadThread> _threadList = new();

    internal object results => _downloadList;

    public void SetCheckHandler(UpdateCheckCall checkHandler) => _checkHandler = checkHandler;

    /// <summary>Breaks off what is under way, for another check.</summary>
    public void Clear()
    {
        request?.Clear();
        DisposeThread();
        _isDownError = false;
        _resBaseUrl = "";
        _updates.Clear();
        _waits.Clear();
        _downloadList.Clear();
        _downloadFailList.Clear();
        _SaveFailList.Clear();
        _totalUpdateSize = 0;
    }

    /// <summary>Begins the check. The handler hears of its end.</summary>
    public void CheckUpdateMode()
    {
        UrlManager urls = UrlManager.Instance;
        if (!urls.IsCheckUpdate())
        {
            _checkHandler(UpdateMode.None, null);
            return;
        }
        string address = urls.GetUpdateUrl(false) + PathConst.APP_INFO_FILE_NAME;
        UpdateEvents.Tell("AnalysisTypeGameResCompareBegin", "AnalysisParamResCompareUrl", address);
        var data = new HttpData(address);
        data.AddCandidateUrl(urls.GetUpdateUrl(true) + PathConst.APP_INFO_FILE_NAME);
        Ask<AppInfo>(data, CompareApp);
    }

    void Ask<T>(HttpData data, Action<T, string> next)
    {
        data.retryCount = 1;
        request = new HTTPRequest(data, response =>
        {
            string error = response.Error;
            T record = default;
            // A network's log-in page, for one, comes as a good answer.
            try { if (error is null) record = RecordJson.Read<T>(response.responseStr); }
            catch (FormatException e) { error = response.Url + ": " + e.Message; }
            if (error is null) next(record, response.Url);
            else _checkHandler(UpdateMode.None, error);
        });
        request.Start();
    }

    void CompareApp(AppInfo remote, string url)
    {
        _remoteAppInfo = remote;
        AppInfo local = ResourceLoad.GetLocalAppInfo();
        if (remote.appVersion != local.appVersion) _checkHandler(UpdateMode.UpdateApp, null);
        else if (remote.assetTotalHash == local.assetTotalHash) _checkHandler(UpdateMode.None, null);
        else
        {
            _resBaseUrl = url[..url.IndexOf(PathConst.APP_INFO_FILE_NAME, StringComparison.Ordinal)];
            Ask<AssetTotalInfo>(new HttpData(_resBaseUrl + PathConst.ASSET_INFO_FILE_NAME), CompareResources);
        }
    }

    void CompareResources(AssetTotalInfo remote, string url)
    {
        var watch = Stopwatch.StartNew();
        _remote = remote;
        _local = AssetBundleManager.GetLocalAssetInfo();
        Log.Info("parse " + watch.ElapsedMilliseconds);
        watch.Restart();
        int curLevel = ResourceLoad.GetLocalAppInfo().curLevel;
        CheckUpdateList(_local.allAssetBundles, _remote.allAssetBundles, curLevel);
        CheckUpdateList(_local.allLuaAsset, _remote.allLuaAsset, curLevel);
        CheckUpdateList(_local.needReleaseAsset, _remote.needReleaseAsset, curLevel);
        Log.Info("CheckUpdateList " + watch.ElapsedMilliseconds);
        _checkHandler(UpdateMode.UpdateRes, null);
    }

    void CheckUpdateList(List<AssetInfo> local, List<AssetInfo> remote, int curLevel)
    {
        var hashes = new Dictionary<string, string>();
        foreach (AssetInfo entry in local) hashes[entry.bundleName] = entry.hash;
        foreach (AssetInfo entry in remote)
        {
            if (hashes.TryGetValue(entry.bundleName, out string hash) && hash == entry.hash) continue;
            if (curLevel < entry.level)
            {
                _waits.Add(entry);
                continue;
            }
            _totalUpdateSize += entry.fileSize;
            _updates.Add(entry);
        }
        HashSet<string> offered = [.. remote.Select(entry => entry.bundleName)];
        local.RemoveAll(entry => !offered.Contains(entry.bundleName));
    }

    /// <summary>In bytes.</summary>
    public long GetTotalUpdateSize() => _totalUpdateSize;
    public string GetUpdateNotice() => _remoteAppInfo?.updateNotice ?? "update";

    public void StartUpdateRes()
    {
        _localUpdatePath = ResourceLoad.GetUpdateResPath();
        UpdateEvents.Tell("AnalysisTypeGameResDownloadBegin", "AnalysisParamResDownloadUrl", _resBaseUrl);
        ResourceLoad.MakePath();
        // What does not divide evenly makes one thread more.
        foreach (AssetInfo[] part in _updates.Chunk(Math.Max(1, _updates.Count / MostThreads)))
        {
            var thread = new DownloadThread(this);
            foreach (AssetInfo entry in part) thread.AddTask(entry);
            _threadList.Add(thread);
        }
        foreach (DownloadThread thread in _threadList) thread.Start();
    }

    /// <summary>In hundredths.</summary>
    public int GetProgress() => _updates.Count == 0 ? 0 : _downloadList.Count * 100 / _updates.Count;

    /// <summary>Whether all files have ended, well or not.</summary>
    public bool IsDownloadComplete() => _downloadList.Count == _updates.Count;
    public bool IsDownloadError() => _isDownError;
    public List<string> GetDownloadError() => _downloadFailList;
    public List<string> GetSaveError() => _SaveFailList;

    /// <summary>Where the servers' files lie, with a slash at its end.</summary>
    public string GetBaseUrl() => _resBaseUrl;

    /// <summary>After the download: notes that the app has everything, if that is so. Otherwise the next start checks again.</summary>
    public void WriteToLocal()
    {
        if (_isDownError || _waits.Count > 0) return;
        AppInfo local = ResourceLoad.GetLocalAppInfo();
        if (local.assetTotalHash == _remoteAppInfo.assetTotalHash) return;
        local.assetTotalHash = _remoteAppInfo.assetTotalHash;
        if (!ResourceLoad.SaveLocalAppInfo(local)) _isDownError = true;
    }

    /// <summary>Gets a text while the calling thread waits.</summary>
    public string SimpleHttp(string url)
    {
        (System.Net.HttpStatusCode status, byte[] body) = WebConnections.Get(url, MillisecondsToWait, 1024, long.MaxValue, CancellationToken.None);
        return body is null ? throw new HttpRequestException(url + ": " + status) : Encoding.UTF8.GetString(body);
    }

    public void DisposeThread()
    {
        lock (results)
            foreach (DownloadThread thread in _threadList) thread.Dispose();
        _threadList.Clear();
    }

    public void Dispose() => DisposeThread();

    /// <summary>Puts a file in its place, whole or not at all. For the downloads' threads.</summary>
    /// <param name="assetBundleName">As the server tells it; one that leads out of the folder is refused.</param>
    public bool SaveAssetBundleFile(byte[] data, string assetBundleName)
    {
        try
        {
            string path = Folders.Below(_localUpdatePath, assetBundleName) ?? throw new ArgumentException("'" + assetBundleName + "' leads out of the folder of updates");
            ResourceLoad.SaveFile(data, path);
            return true;
        }
        catch (Exception e)
        {
            Log.Warning("save file fail  message : " + e.Message);
            return false;
        }
    }

    /// <summary>Notes how the download of a file ended. For the downloads' threads.</summary>
    public void SetDownloadResult(string name, bool bSuccess, string error)
    {
        lock (results)
        {
            if (!bSuccess) Fail(_downloadFailList, error);
            else
                try { NoteLocally(name); }
                catch (Exception e) { Fail(_SaveFailList, "record error " + e + ", save file is error : " + name); }
            _downloadList.Add(name);
        }
    }

    void Fail(List<string> list, string error)
    {
        Log.Warning(error);
        list.Add(error);
        _isDownError = true;
    }

    void NoteLocally(string name)
    {
        AssetInfo remote = ListOf(_remote, name).Find(entry => entry.bundleName == name) ?? throw new ArgumentException("The server's list lacks " + name);
        List<AssetInfo> list = ListOf(_local, name);
        if (list.Find(entry => entry.bundleName == name) is { } known) (known.depends, known.resources, known.hash) = (remote.depends, remote.resources, remote.hash);
        else list.Add(remote);
        ResourceLoad.SaveJson(_local, _localUpdatePath + "/" + PathConst.ASSET_INFO_FILE_NAME);
    }

    static List<AssetInfo> ListOf(AssetTotalInfo info, string name) =>
        name.StartsWith(PathConst.AB_DIR_NAME + "/", StringComparison.Ordinal) ? info.allAssetBundles
        : name.StartsWith("Lua/", StringComparison.Ordinal) ? info.allLuaAsset
        : name.StartsWith("Release/", StringComparison.Ordinal) ? info.needReleaseAsset
        : throw new ArgumentException("No list has files like " + name);
}
