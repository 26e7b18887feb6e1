using System.Globalization;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    const int Canceled = -121;

    /// <summary>Failed downloads go through the engine's web request instead of the background downloader.</summary>
    public static bool s_IsEnableHttpsocket2Rewww = true;

    /// <summary>Failures in a row, and when the bundle may be asked for again once every mirror has failed.</summary>
    static readonly Dictionary<string, int> failuresInRow = new();

    /// <summary>Starts a bundle's download anew, on the next mirror.</summary>
    public static void ReWWW(LoadedAssetBundle la, string error, object param)
    {
        if (la is null) return;
        string name = la.Name, stored = GetEncryPath(name, false, name);
        RetryTimes(stored);
        if (!CheckLocalHash(name)) abBundleDic.Remove(name);
        if (hashRemote is null) return;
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
        if (IsEncryptType(name))
        {
            string path = GetEncryPath(Inside(BaseDownloadingPath, name), false, name);
            m_DownloadingErrors.Remove(name);
            la.m_cWWW = makeWWWPure(url, CONST_MAX_TIME_OUT);
            la.m_WWW = new EncryptResourceLoader(name, path, true);
        }
        else if (string.IsNullOrEmpty(name) || s_IsEnableHttpsocket2Rewww)
        {
            if (wasInBackground) Log.Warning("The background download failed, so the bundle is asked for directly: " + url);
            if (string.IsNullOrEmpty(url)) Log.Error("download url is null");
            else la.m_cWWW = makeWWWPure(url, CONST_MAX_TIME_OUT);
        }
        else la.m_bgId = LoadBackground(la, url, la.m_cachedAssetBundle, unchecked((uint)hashRemote.GetEngineCrc(name)), true);
        ExpireTimeDic.Remove(la);
        Log.Error(Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture) + string.Format(" ReWWW:{2},{0},{1},{3}", name, la.m_cachedAssetBundle.hash, error, la.m_bgId));
        TrackEvent("repeat_load", new() { ["asset_name"] = name, ["error"] = error, ["system_memory_size"] = Device.totalMemory }, JsonModule.Indented);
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
        failuresInRow.Remove(assetBundleName ?? "");
        if (GetLoadState(assetBundleName) is not { } record) return;
        record.m_bgId = 0;
        if (record.m_ReferencedCount == 0 || record.IsResValid()) return;
        if (GetHashCheck(assetBundleName) is { } source && source != hashRemote) loadFuncLocal(source, assetBundleName, record, record.m_IsLoadingAssetBundleManifest, false);
        else Log.Error(assetBundleName + " can not load-OnFinishDownLoadFunc");
    }

    public static void OnCancelDownLoadFunc(string assetBundleName)
    {
        if (!string.IsNullOrEmpty(hashCaching?[assetBundleName])) OnFinishDownLoadFunc(assetBundleName);
    }

    public static void OnErrorEventHandler(string abname, string url, int errcode, string errorDes)
    {
        if (errcode == Canceled || GetLoadState(abname) is not { } record || record.m_ReferencedCount < 1 || record.IsResValid()) return;
        string error = url + errcode.ToString(CultureInfo.InvariantCulture) + errorDes;
        int failures = failuresInRow[abname] = failuresInRow.GetValueOrDefault(abname) + 1;
        // At once on the next mirror; but when all have failed in a row, the network is down and a pause saves it a storm.
        if (failures % Math.Max(1, resource_urls?.Length ?? 1) != 0) ReWWW(record, error, null);
        else Dispatcher.instance.StartTask(Later(record, error));
    }

    static System.Collections.IEnumerator Later(LoadedAssetBundle record, string error)
    {
        yield return Wait.RealSeconds(DELAY_RECALL_TIME);
        if (record.m_ReferencedCount >= 1 && !record.IsResValid() && record.m_cWWW is null && record.m_bgId == 0) ReWWW(record, error, null);
    }
}
