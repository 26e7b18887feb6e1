/*
 * Brings the bundle system up in one pass that can be repeated. Initialize gets the server's
 * version text through FetchVersion, takes the addresses from it, has PrepareHashCheck load the
 * lists, waits briefly for the check of earlier downloads and then loads the manifest. The steps
 * depend on each other: addresses come before lists, and lists before the manifest, whose source
 * they decide. The version text, lists and mirror index are static, so a later pass goes on with
 * what an earlier one obtained.
 */
using System.Collections;
using System.Globalization;
using System.IO;
using System.Text;
using AssetLoadCfg;
using Ostrel.Common;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    /// <summary>
    /// Both are seconds of real time, so slow frames count too.
    /// </summary>
    const float ManifestLimit = 10, PreCheckLimit = 3;
    /// <summary>
    /// 600 × 1024 × 1024 bytes.
    /// </summary>
    const long CacheBytes = 629145600;

    /// <summary>One pass: version file, lists, worker, manifest. When it fails, the manifest stays away and the loader tries again.</summary>
    public static IEnumerator Initialize(string manifestBundle)
    {
        float start = Clock.time;
        // Collects the steps passed for the closing event abm_each_initialize, which a pass that
        // ends early does not send.
        var marks = new StringBuilder(">>1");
        // A later pass finds the holder of the first one and adds no second.
        GameObject holder = GameObject.Find("/AssetBundleManager");
        if (holder == null) holder = new GameObject("AssetBundleManager", typeof(AssetBundleManager));
        Persist(holder);
        InitThreadCheckSumResDownloaded();
        if (s_IsLocalReviewing) LogHelpBase.bPrintT = false;
        // A quarter of the memory, but at least 300: a total of 8000 gives 2000, and 1000 gives
        // 300 instead of 250.
        MEM_UNLOAD_SIZE = Math.Max(300, Device.totalMemory / 4);
        Step("Initialize2");
        ClearMGRCollection();
        Bundles.UnloadAll(false);

        if (string.IsNullOrEmpty(serverUpdateJson)) yield return FetchVersion(marks);
        if (string.IsNullOrEmpty(serverUpdateJson))
        {
            Step("ABM:serverUpdateJson == null");
            // Without the version text there are no server addresses for the steps below.
            yield break;
        }
        UpdateInfo version = UpdateInfo.FromJson(serverUpdateJson);
        // Replaces the address that FetchVersion took from the local file. A review uses its own
        // list only if the version names one.
        file_url = s_IsReviewing && version.ReviewFilesUrl is not null ? version.ReviewFilesUrl : version.FilesUrl;
        InitResUrls(version.ResourceUrl?.Replace("$platform", BaseLoader.GetPlatformFolderForAssetBundles()), version.Update_Urls);
        Step("ABM:remote_update_json");
        marks.Append(">>6");
        Step("Initialize6");
        marks.Append(">>7");

        _ = new BundleCache(PersistentCachingPath) { maximumAvailableStorageSpace = CacheBytes };
        SetEncryptSets();
        m_workparam = LoadChannelCfg.TryGetResKeyInt("worker");
        m_abBaseOffset = LoadChannelCfg.TryGetResKeyInt("abBaseOffset");
        m_abNameMod = LoadChannelCfg.TryGetResKeyInt("abNameMod");
        Log.Info(string.Format("worker:{0}, baseoffset:{1}, namemod:{2}", m_workparam, m_abBaseOffset, m_abNameMod));
        // Each pass makes a new worker, so the one before is closed first.
        m_EncryptResourceWorker?.Close();
        m_EncryptResourceWorker = new EncryptResourceWorker(m_workparam) { ins = ABPathKey.Instance };

        yield return PrepareHashCheck(file_url);
        // Without the server's list GetHashCheck finds no source for any bundle, the manifest
        // included. A local review goes on, because there it answers with the package's list.
        if (!s_IsLocalReviewing && hashRemote is null) yield break;
        RegisterDownLoadFunc();
        basePersistentPath = BaseLoader.GetBasePersistentUrl().Replace("file://", "");
        yield return PreABCheck();

        // Cleared before the request; clearing it afterwards could wipe out an answer that came at
        // once.
        isManifestDone = false;
        TrackEvent("manifest_load", new() { ["log_begin"] = 1 }, JsonModule.Indented);
        LoadAssetAsync(manifestBundle, null, typeof(BundleManifest), found =>
        {
            Log.Info("LoadAssetAsync:" + manifestBundle + (found is not null));
            // Set even when nothing was found, so a failed load ends the wait below without using
            // up the limit.
            isManifestDone = true;
            m_AssetBundleManifest = found as BundleManifest;
            TrackEvent("manifest_load", new() { ["log_begin"] = 0 }, JsonModule.Indented);
        }, true);
        float since = Clock.realtimeSinceStartup;
        while (!isManifestDone)
        {
            if (Clock.realtimeSinceStartup - since > ManifestLimit)
            {
                Log.Info("TimeOut:" + manifestBundle);
                // The request is given up, so its hold on the bundle is returned.
                UnloadAssetBundle(manifestBundle, false);
                break;
            }
            yield return null;
        }
        Step("ABM:AssetBundleManifest");
        marks.Append(">>8");
        ShowConfirm(m_AssetBundleManifest == null);
        TrackEvent("abm_each_initialize", new() { ["since_start_time"] = Clock.time, ["consume"] = Clock.time - start, ["log_step"] = marks.ToString() }, JsonModule.Indented);
        // Runs as a task of the dispatcher, so this pass ends without waiting for the downloads to
        // be measured.
        if (m_AssetBundleManifest != null && Dispatcher.exists) Dispatcher.instance.StartTask(SetNewCachingPath());
        LogHelpBase.Instance.PrintAll();
    }

    /// <summary>Waits for the check of earlier downloads, but not long.</summary>
    public static IEnumerator PreABCheck()
    {
        float since = Clock.realtimeSinceStartup;
        while (!BgDownloadFileMgr.preABChecked && Clock.realtimeSinceStartup - since <= PreCheckLimit) yield return null;
        yield return null;
    }

    /// <summary>
    /// The plain file goes through ReadLocalFile, which can fall back on a backup. Under another
    /// name the bytes are decrypted, with no such fallback. A missing file gives null either way.
    /// </summary>
    static string ReadVersion(string path)
    {
        if (UPDATE_CONFIG == "update.json") return ReadLocalFile(path);
        if (!File.Exists(path)) return null;
        string text = DecryptUpdateConfig(File.ReadAllBytes(path));
        Log.Info("AssetBundleManager Initialize update.json decryptor done. " + text.Length + " characters");
        return text;
    }

    /// <summary>Reads the local version file for its addresses and fetches the remote one from them in turn.</summary>
    static IEnumerator FetchVersion(StringBuilder marks)
    {
        Step("ABM:ReadLocalFile_update_json");
        marks.Append(">>2");
        string path = LocalPathNoVer(UPDATE_CONFIG, false), packaged = BaseInternalPath + UPDATE_CONFIG, text = null;
        // A damaged copy would keep the client from ever starting again; the package still has its own.
        if (path == packaged || !Guard.Run(() => text = ReadVersion(path)) || !UpdateInfo.IsOne(text)) text = ReadVersion(packaged);
        if (string.IsNullOrEmpty(text)) yield break;
        UpdateInfo local = UpdateInfo.FromJson(text);
        // FetchRemoteList later parses the server's list with these three keys.
        res_key = local.Res_Key;
        ch_res_key = local.Ch_Res_Key;
        audio_key = local.Audio_Key;
        file_url = local.FilesUrl;
        // DNS_IND outlives the pass, so a new one starts at the mirror reached last. If it lies
        // outside the list, the single UpdateUrl serves.
        string address = local.Update_Urls is { } urls && DNS_IND < urls.Length ? urls[DNS_IND] : local.UpdateUrl;
        LogHelpBase.LogMessage(address);
        // The mirror changes after each failure, so the tries go round the mirrors instead of
        // spending six on one. With URL_LENGTH 2 there are 12 tries.
        for (int i = 0, attempts = URL_LENGTH * AttemptsPerMirror; i < attempts; i++)
        {
            TrackEvent("update_config_start", new() { ["url"] = address, ["times"] = i }, JsonModule.Indented);
            using WWW request = makeWWW(address, GetTimeout(i));
            yield return request;
            string error = request.error;
            // Any page answers with 200, and this text serves all later passes.
            if (string.IsNullOrEmpty(error) && !UpdateInfo.IsOne(request.text)) error = "this is no version file";
            if (string.IsNullOrEmpty(error))
            {
                serverUpdateJson = request.text;
                TrackEvent("update_config_finish", new() { ["url"] = address, ["times"] = i }, JsonModule.Indented);
                yield break;
            }
            Log.Error(string.Format("Remote UpdateJson times-{0}: {1}{2}", i, address, error));
            TrackEvent("update_config_error", new() { ["url"] = address, ["times"] = i, ["error"] = error }, JsonModule.Indented);
            // After the last try serverUpdateJson is still empty, and Initialize ends on that.
            if (!s_IsLocalReviewing && i == attempts - 1) yield break;
            Step(string.Format("ABM:remote_update_jsonFail-{0}", i));
            marks.Append(">>5");
            // With no mirrors the same address is tried again; this also keeps the remainder below
            // from dividing by zero.
            if (local.Update_Urls is not { Length: > 0 }) continue;
            // Wraps round: with three mirrors, 2 is followed by 0.
            DNS_IND = (DNS_IND + 1) % local.Update_Urls.Length;
            address = local.Update_Urls[DNS_IND];
            LogHelpBase.LogMessage(string.Format("ChangeDnsInd:{0}", DNS_IND));
        }
    }
}
