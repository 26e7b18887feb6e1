using System.Globalization;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    const int Canceled = -121;

    /// <summary>Failed downloads go through the engine's web request instead of the background downloader.</summary>
    public static bool s_IsEnableHttpsocket2Rewww = true;

    /// <summary>Failures since the bundle was loaded last.</summary>
    static readonly Dictionary<string, int> failuresInRow = new();

    /// <summary>Starts a bundle's download anew, on the next mirror.</summary>
    public static void ReWWW(LoadedAssetBundle la, string error, object param)
    {
        if (la is null) return;
        string name = la.Name, stored = GetEncryPath(name, false, name);
        RetryTimes(stored);
        if (!CheckLocalHash(name)) abBundleDic.Remove(name);
        if (hashRemote is null) return;
        ExpireTimeDic.Remove(la);
        // The next mirror; the failed address only when there is no other.
        string url = GetResUrlOffset(stored) ?? la.m_cWWW?.url;
        if (la.m_cWWW is { isDone: true })
        {
            la.m_cWWW.Dispose();
            la.m_cWWW = null;
        }
        BgDownloadMgr.Instance.CancleTask(name);
        bool wasInBackground = la.m_bgId != 0;
        la.m_bgId = 0;
        if (!m_BundleToLoading.Contains(la)) m_BundleToLoading.AddFirst(la);
        bool isDirect = IsEncryptType(name) || string.IsNullOrEmpty(name) || s_IsEnableHttpsocket2Rewww;
        if (isDirect && wasInBackground) Log.Warning("The background download failed, so the bundle is asked for directly: " + url);
        if (!isDirect) la.m_bgId = LoadBackground(la, url, la.m_cachedAssetBundle, unchecked((uint)hashRemote.GetEngineCrc(name)), true);
        // Also where the disk takes no file, and nothing began.
        if (isDirect || la.IsIdle()) AskDirectly(la, url);
        Log.Error(Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture) + string.Format(" ReWWW:{2},{0},{1},{3}", name, la.m_cachedAssetBundle.hash, error, la.m_bgId));
        TrackEvent("repeat_load", new() { ["asset_name"] = name, ["error"] = error, ["system_memory_size"] = Device.totalMemory }, JsonModule.Indented);
    }

    /// <summary>Into memory, whatever the disk is like.</summary>
    static void AskDirectly(LoadedAssetBundle record, string url)
    {
        string name = record.Name;
        if (!m_BundleToLoading.Contains(record)) m_BundleToLoading.AddFirst(record);
        m_DownloadingErrors.Remove(name);
        record.m_bgId = 0;
        if (string.IsNullOrEmpty(url))
        {
            Log.Error("download url is null");
            return;
        }
        if (IsEncryptType(name)) record.m_WWW = new EncryptResourceLoader(name, GetEncryPath(Inside(BaseDownloadingPath, name), false, name), true);
        record.m_cWWW = makeWWWPure(url, CONST_MAX_TIME_OUT);
    }

    public static void RegisterDownLoadFunc()
    {
        BgDownloadMgr downloads = BgDownloadMgr.Instance;
        downloads.UnRegisterDownloadFinishHandler(OnFinishDownLoadFunc);
        downloads.RegisterDownloadFinishHandler(OnFinishDownLoadFunc);
        downloads.UnRegisterDownloadErrorHandler(OnErrorEventHandler);
        downloads.RegisterDownloadErrorHandler(OnErrorEventHandler);
        downloads.UnRegisterDownloadCancleHandler(OnCancelDownLoadFunc);
        downloads.RegisterDownloadCancleHandler(OnCancelDownLoadFunc);
        BgDownloadFileMgr.InitCachingFileMgr();
        _ = Dispatcher.instance;
    }

    /// <summary>Loads what a background download brought.</summary>
    public static void OnFinishDownLoadFunc(string assetBundleName)
    {
        if (GetLoadState(assetBundleName) is not { } record) return;
        record.m_bgId = 0;
        ExpireTimeDic.Remove(record);
        if (record.m_ReferencedCount == 0 || !record.IsIdle()) return;
        if (GetHashCheck(assetBundleName) is { } source && source != hashRemote)
        {
            if (IsEncryptType(assetBundleName)) BeginReading(source, record);
            else loadFuncLocal(source, assetBundleName, record, record.m_IsLoadingAssetBundleManifest, false);
        }
        else Log.Error(assetBundleName + " can not load-OnFinishDownLoadFunc");
    }

    public static void OnCancelDownLoadFunc(string assetBundleName)
    {
        if (!string.IsNullOrEmpty(hashCaching?[assetBundleName])) OnFinishDownLoadFunc(assetBundleName);
    }

    public static void OnErrorEventHandler(string abname, string url, int errcode, string errorDes)
    {
        if (errcode == Canceled || GetLoadState(abname) is not { } record || record.m_ReferencedCount < 1 || record.IsResValid()) return;
        // On a full disk the next try would end in the same way.
        if (errcode == BgDownloadMgr.NotKept) AskDirectly(record, url);
        else Retry(record, url + errcode.ToString(CultureInfo.InvariantCulture) + errorDes);
    }

    static int CountFailure(string name) => failuresInRow[name] = failuresInRow.GetValueOrDefault(name) + 1;

    /// <summary>At once on the next mirror; but when all have failed in a row, the network is down and a pause saves it a storm.</summary>
    static void Retry(LoadedAssetBundle record, string error)
    {
        if (CountFailure(record.Name) % Math.Max(1, resource_urls?.Length ?? 1) != 0) ReWWW(record, error, null);
        else Pause(record, error);
    }

    static void Pause(LoadedAssetBundle record, string error)
    {
        ExpireTimeDic[record] = (Clock.realtimeSinceStartup + DELAY_RECALL_TIME, error);
        if (!m_BundleToLoading.Contains(record)) m_BundleToLoading.AddFirst(record);
    }

    /// <returns>Whether somebody still waits for the bundle.</returns>
    static bool Resume(LoadedAssetBundle record)
    {
        (float time, string error) = ExpireTimeDic[record];
        if (Clock.realtimeSinceStartup <= time) return true;
        ExpireTimeDic.Remove(record);
        if (record.m_ReferencedCount >= 1) ReWWW(record, error, null);
        else record.ClearLoadState();
        return record.m_ReferencedCount >= 1;
    }
}
