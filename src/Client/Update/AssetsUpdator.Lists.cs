/*
 * Decides which bundle lists the game runs on and hands them to AssetBundleManager. UpdateRes
 * chooses between review and normal start, and both can lead to PrepareHashCheck, which collects
 * the package's list, the servers' list and the persistent folder's list. If the servers' list is
 * missing or would cost too large a download, an older version may take its place. The steps share
 * the hash fields and run strictly one after another, since each reads what the one before it
 * left; a null hashRemote means that no list was found. CombineHashCheck and CheckUpdateFileTxt
 * keep the persistent list in step with the disk.
 */
using System.Collections;
using System.IO;
using System.Text;
using Ostrel.Base;
using Ostrel.Script;
using Library = Ostrel.Script.Utility;

// The bundle lists with which the bundle manager finds every bundle.
public partial class AssetsUpdator
{
    /// <summary>
    /// Seconds, counted in real time from the start of the wait in FindRemoteList, and applied only
    /// when use_inner_files is "true".
    /// </summary>
    const float skipFilesTimeout = 6;
    const string ListFile = "files.txt", SavedRemote = "localfiles.txt", SavedUrl = "filesVer_new";

    /// <summary>Which games, languages and sounds are wanted.</summary>
    readonly record struct Marks(string game, string language, string sound)
    {
        public static Marks Current => new(Text(ApkUpdateConfig, "res_key"), Text(ApkUpdateConfig, "ch_res_key"), Text(ApkUpdateConfig, "audio_key"));

        /// <summary>Null for a text that is no list.</summary>
        public hashCheck Read(string text) => hashCheck.Parse(text, game, language, sound) is { list: not null } read ? read : null;
    }

    static void DecideReview(bool isReviewing)
    {
        // Both flags and isSetReview are set before the callbacks run, so a handler that looks at
        // them finds the decision already made.
        s_IsReviewing = AssetBundleManager.s_IsReviewing = isReviewing;
        isSetReview = true;
        onSetReviewFinish?.Invoke();
        onSetReviewFinishCsharp?.Invoke();
    }

    IEnumerator UpdateRes()
    {
        Log("UpdateRes");
        Dictionary<string, object> serverUpdateInfo = UpdateConfig;
        // A missing version becomes -1, and the check for -1 keeps two missing versions from
        // passing as equal. With 12 on both sides and a configuration that is not the local one,
        // the app counts as under review; with no remote version, only a match with GetRwVer()
        // does.
        long remote = Number(serverUpdateInfo, "reviewing_version", -1), local = Number(assetsUpdateInfo, "reviewing_version", -1);
        if (local == GetRwVer() || (remote != -1 && remote == local && !usedLocalUpdateJson))
        {
            yield return Review(serverUpdateInfo);
            yield break;
        }
        DecideReview(false);
        Log("Updator:PrepareHashCheck Start");
        yield return PrepareHashCheck(Text(serverUpdateInfo, "files_url"));
        Log("Updator:PrepareHashCheck");
        yield return UpdateApk(serverUpdateInfo, PersistentFolder);
        // When a new app is to be installed, the update is not completed here, since the lists
        // just prepared belong to the app that is being replaced.
        if (!shouldInstallApk) yield return OnUpdateCompleted();
    }

    IEnumerator Review(Dictionary<string, object> serverUpdateInfo)
    {
        Log("***REVIEWING APP***");
        DecideReview(true);
        if (serverUpdateInfo.ContainsKey("reviewing_server_info_url"))
        {
            Log("Updator:serverInfoUrl Start");
            yield return UpdateServerInfo(StoredUrl(Text(serverUpdateInfo, "reviewing_server_info_url")));
            Log("Updator:serverInfoUrl end");
            if (ServerInfo.Instance.IsValid())
            {
                Log("update remote version res complete");
                string url = Text(serverUpdateInfo, "review_files_url");
                yield return PrepareHashCheck(url.Length > 0 ? url : Text(serverUpdateInfo, "files_url"));
                Log("Updator:PrepareHashCheck");
                yield return OnUpdateCompleted();
                yield break;
            }
        }
        // Reached when the review address is missing or when the server info is not valid after
        // the request; success has left the method above.
        RaiseError(ErrCode.EUpdateServerInfo, "Failed to update server info");
    }

    IEnumerator PrepareHashCheck(string fileUrl)
    {
        // Cleared first, so that a step that fails leaves null behind and not the list of an
        // earlier run.
        hashRemote = hashStreamingAssets = hashPersistent = null;
        AssetsSync.Instance.m_BaseDownloadingPath = PersistentFolder;
        iReportFilesFinish = totalZip = unpackedZip = 0;
        Library.SetSharpZipDefaultCodePage(Encoding.UTF8.CodePage);
        // Taken once, before HookChResKey may replace res_key further down, so the lists of this
        // run are read with the key as it was here.
        Marks marks = Marks.Current;
        // The parsed list lands in the bundle manager's field, not in this class's; whoever passes
        // this callback on must copy it from there afterwards.
        void TakePackaged(string text) => AssetBundleManager.hashRemote = marks.Read(text);

        yield return ReadPackageList();
        if (s_IsReviewing)
        {
            Track("update_file_start", new() { ["isReviewing"] = true });
            yield return AssetBundleManager.InitHashStreamingCheckFiles2(TakePackaged);
            // In review no servers' list is fetched: the package's second list serves as the
            // remote one, or its files.txt if that gives nothing.
            hashRemote = AssetBundleManager.hashRemote ?? hashStreamingAssets;
        }
        Track("update_file_init", new() { ["usedLocalUpdateJson"] = usedLocalUpdateJson });
        if (!string.IsNullOrEmpty(fileUrl) && !s_IsReviewing)
        {
            Log("PreFileTxt");
            if (!usedLocalUpdateJson) yield return FindRemoteList(fileUrl, marks, TakePackaged);
            if (!string.IsNullOrEmpty(Config.HookChResKey)) ApkUpdateConfig["res_key"] = Config.HookChResKey;
        }
        LogFormat("Updator:hashRemote == hashStreamingAssets:{0}", hashRemote == hashStreamingAssets);
        ReadPersistentList();
        OldResVersionManager.SetRemoteFilesUrl(Text(UpdateConfig, "files_url"), usedLocalUpdateJson);
        AssetBundleManager.hashStreamingAssets = hashStreamingAssets;
        AssetBundleManager.hashPersistent = hashPersistent;
        AssetBundleManager.InitHashCachingCheck();

        // hashRemote is still null here outside review when there is no address, when the local
        // configuration is used, or when the wait for the download timed out.
        if (hashRemote is not null) yield return MaybeKeepOldVersion(marks);
        else if (!s_IsReviewing) yield return DoWithoutRemoteList(marks, TakePackaged);
        this.Print("hashcr", hashRemote == hashStreamingAssets);
        // Set again at the end, because the steps above use the manager's field for their own
        // results; from here on it agrees with hashRemote.
        AssetBundleManager.hashRemote = hashRemote;
        // The number tells where the list came from: 2 the saved download, 3 or 4 the route of the
        // older version, 5 the package after that route gave nothing, 6 the package because its
        // version equals the remote one.
        if (hashRemote is not null && iReportFilesFinish != 1) Track("update_file_finish", new() { ["finish_id"] = iReportFilesFinish });
    }

    IEnumerator ReadPackageList()
    {
        using Engine.WebRequest request = AskPackage(ListFile);
        Log("GetStreamingAssetsPath:" + request.url);
        yield return request;
        // A failure is only logged; hashStreamingAssets then stays null, and CombineHashCheck does
        // nothing without it.
        if (request.error is null)
        {
            hashStreamingAssets = hashCheck.Parse(request.text, "", "", "");
            Log("GetStreamingAssetsPath finish:" + request.url);
        }
        else LogFormat("Download fileUrl list {0} failed!", request.url);
        Log("Updator:hashStreamingAssets");
    }

    /// <summary>The servers' list: from the last download, from the package, or from the servers.</summary>
    IEnumerator FindRemoteList(string fileUrl, Marks marks, Action<string> takePackaged)
    {
        // A number in local_config goes before the one in the address, on either side. The
        // package's list is used only if both numbers agree and are at least 1, so two missing
        // numbers that read as 0 do not count as a match.
        long localFilesVer = local_config.ContainsKey("GetStreamingAssetsPath_filesVer")
            ? Number(local_config, "GetStreamingAssetsPath_filesVer", 0) : GetFileVer(Text(assetsUpdateInfo, "files_url"));
        long remoteFilesVer = local_config.ContainsKey("remote_filesVer") ? Number(local_config, "remote_filesVer", 0) : GetFileVer(fileUrl);
        // The saved list belongs to one address, so it is read only while that address is
        // unchanged. If the file cannot be read as a list, the result is null and the download
        // below starts after all.
        if (Preferences.GetText(SavedUrl) == fileUrl)
        {
            Log("Updator:hashRemoteCache0");
            Track("update_file_start", new() { ["saveFilesUrl"] = fileUrl });
            hashRemote = marks.Read(ReadLocalFile(PersistentFolder + SavedRemote));
            iReportFilesFinish = 2;
            Log("Updator:hashRemoteCache1");
        }
        else if (localFilesVer >= 1 && localFilesVer == remoteFilesVer)
        {
            Track("update_file_start", new() { ["useStreamingAssetsFiles2"] = localFilesVer });
            yield return AssetBundleManager.InitHashStreamingCheckFiles2(takePackaged);
            hashRemote = AssetBundleManager.hashRemote;
            iReportFilesFinish = 6;
            Track("SkipRemoteHash", new() { ["localFilesVer"] = localFilesVer, ["remoteFilesVer"] = remoteFilesVer });
        }
        if (hashRemote is null)
        {
            Log("Updator:DownloadFiles2Txt");
            DownloadFiles2Txt(fileUrl, SavedUrl);
        }
        float start = Clock.realtimeSinceStartup;
        // Looks once a frame until the list has arrived. On timeout hashRemote stays null, which
        // sends PrepareHashCheck to DoWithoutRemoteList.
        while (hashRemote is null)
        {
            if (Text(local_config, "use_inner_files") == "true" && Clock.realtimeSinceStartup - start > skipFilesTimeout)
            {
                Track("download_files2_timeout");
                Log("download_files2_timeout");
                StopListDownload();
                yield break;
            }
            yield return null;
        }
    }

    void ReadPersistentList()
    {
        string path = PersistentFolder + ListFile;
        Log("basePersistentPath:" + path);
        string text = ReadLocalFile(path);
        if (string.IsNullOrEmpty(text)) LogFormat("Download basePersistentPath filetxt {0} failed!", path);
        else
        {
            hashPersistent = hashCheck.Parse(text, "", "", "");
            Log("hashPersistent:finish");
        }
        // Later steps use this list without a null check, so a missing file gives an empty one. It
        // is marked unchanged because it matches the disk, and CheckUpdateFileTxt would otherwise
        // write it at once.
        hashPersistent ??= new hashCheck();
        hashPersistent.list ??= new();
        hashPersistent.isDirty = false;
        Log("Updator:hashPersistent");
    }

    /// <summary>A large update may wait: the game then starts on the version that is here.</summary>
    IEnumerator MaybeKeepOldVersion(Marks marks)
    {
        // GetDiffList is given no lists, so the manager's fields must be filled before the call.
        AssetBundleManager.hashRemote = hashRemote;
        AssetBundleManager.mCacheList = [AssetBundleManager.hashCaching, hashPersistent, hashStreamingAssets, hashRemote];
        string[] names = AssetBundleManager.GetDiffList(false, false);
        if (names is not { Length: > 0 }) yield break;
        // Added up as long, because the sizes of many bundles together can exceed an int.
        long size = names.Sum(name => (long)hashRemote.GetSize(name));
        LogFormat("UseOldResVersion downLoad-res-size:{0}   OPEN_CONDITIONS__UPDATE_RES_SIZE:{1}", size, OldResVersionManager.OPEN_CONDITIONS__UPDATE_RES_SIZE);
        LogFormat("UseOldResVersion UseNewVersion:{0}", size);
        if (Preferences.GetInt("UseNewVersionEnterGame") != 0)
        {
            Engine.Log.Error("UseNewVersionEnterGame == true");
            yield break;
        }
        if (size <= OldResVersionManager.OPEN_CONDITIONS__UPDATE_RES_SIZE) yield break;
        yield return OldResVersionManager.UseOldResVersionByCoroutine("exceed_update_res_size", marks.game, marks.language, marks.sound);
        // The manager's field holds the outcome of the call above, so it is copied back before
        // PrepareHashCheck publishes hashRemote.
        hashRemote = AssetBundleManager.hashRemote;
    }

    IEnumerator DoWithoutRemoteList(Marks marks, Action<string> takePackaged)
    {
        yield return OldResVersionManager.UseOldResVersionByCoroutine("download_files2_timeout", marks.game, marks.language, marks.sound);
        iReportFilesFinish = usedLocalUpdateJson ? 3 : 4;
        if (AssetBundleManager.hashRemote is null)
        {
            Log("Updator:GetStreamingAssetsFiles2");
            yield return AssetBundleManager.InitHashStreamingCheckFiles2(takePackaged);
            iReportFilesFinish = 5;
        }
        if (AssetBundleManager.hashRemote is not { } found) yield break;
        // Written out and parsed again to apply the marks. That yields a new object, which is why
        // its name and its two functions are carried over by hand.
        hashRemote = marks.Read(found.ToJson());
        if (hashRemote is not null)
        {
            // An older version is found by its own rules only.
            (hashRemote.name, hashRemote.pathFunc, hashRemote.loadFunc) = (found.name, found.pathFunc, found.loadFunc);
        }
        Track("SkipRemoteHash");
        Log("Updator:SkipRemoteHash");
    }

    /// <summary>Takes out of the persistent folder what the package has as well.</summary>
    void CombineHashCheck(hashCheck remote, hashCheck persistent, hashCheck stream)
    {
        if (remote is null || stream is null) return;
        string folder = AssetsSync.Instance.m_BaseDownloadingPath = PersistentFolder;
        var superfluous = new List<string>();
        foreach (string name in remote.Names())
        {
            // Three cases: if package and remote agree, the persistent entry becomes the packaged
            // one, and a file with that same content may go. If they differ and no file is on
            // disk, the entry goes. If they differ and a file is there, both stay.
            string[] packaged = stream.GetListKeyContent(name);
            if (packaged is not null && remote.CheckSame(name, packaged))
            {
                // Must be asked before Update, which makes the entry equal to the packaged one and
                // the answer meaningless.
                if (persistent.CheckSame(name, packaged)) superfluous.Add(name);
                persistent.Update(name, packaged);
            }
            else if (!File.Exists(AssetBundleManager.Inside(folder, name))) persistent.list.Remove(name);
        }
        // The list is written after the files are gone; a delete that throws ends the method
        // before that.
        foreach (string name in superfluous) File.Delete(AssetBundleManager.Inside(folder, name));
        AssetsSync.Instance.UpdateFileTxt(persistent);
    }

    /// <summary>Saves the persistent list whenever it changed.</summary>
    IEnumerator CheckUpdateFileTxt()
    {
        while (true)
        {
            // Null waits for the next frame. The pause is kept in a variable because C# allows no
            // yield return inside a catch block. A failed save marks the list as changed again, so
            // the next round retries it.
            object pause = null;
            try { AssetsSync.Instance.UpdateFileTxt(hashPersistent); }
            catch (Exception e)
            {
                // A full disk, for example: not sixty times a second.
                Engine.Log.Error(e.ToString());
                pause = Wait.RealSeconds(1);
            }
            yield return pause;
        }
    }

    void SetCopyStreamingasset()
    {
        const string Key = "p_copy_streamingasset_out";
        // Only the exact text "true" switches this on, while bool.ToString stores it as "True" or
        // "False".
        bool value = GetConfigByDomainOrLocal(Key) == "true";
        this.Print(Key, value);
        Config.SetConfig(Key, value.ToString());
    }
}
