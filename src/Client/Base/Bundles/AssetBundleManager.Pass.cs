namespace Ostrel.Base;

public partial class AssetBundleManager
{
    const int LocalTries = 5;

    float lastCheckFakeTime;
    List<string> m_remoteList;
    int m_checkIndex;
    readonly int m_batchSize = 100;

    /// <summary>What the opened bundle must measure. Lists name encrypted bundles as they are stored.</summary>
    static uint CrcOf(string name) => unchecked((uint)((hashRemote ?? GetHashCheck(name))?.GetEngineCrc(GetEncryAssetBundleName(name)) ?? 0));

    /// <summary>Takes each load that is under way one step on.</summary>
    void CheckBundleToLoad()
    {
        for (LinkedListNode<LoadedAssetBundle> node = m_BundleToLoading.First, next; node is not null; node = next)
        {
            next = node.Next;
            bool isUnderWay = false;
            try { isUnderWay = Advance(node.Value); }
            catch (Exception e)
            {
                // The others go on, and the sweep begins this one anew.
                Log.Exception(e);
                node.Value.ClearLoadState();
            }
            if (!isUnderWay) BundleToLoadingRemove(node);
        }
        foreach (LoadedAssetBundle record in m_BundleToRemove) Guard.Run(Finish, record);
        m_BundleToRemove.Clear();
        m_InProgressOperations.RemoveAll(operation =>
        {
            bool isUnderWay = false;
            Guard.Run(() => isUnderWay = operation.Update());
            return !isUnderWay;
        });
        m_nCheckOpSize = m_InProgressOperations.Count;
    }

    /// <returns>Whether the load is still under way.</returns>
    bool Advance(LoadedAssetBundle record)
    {
        switch (record.State)
        {
            case BundleState.Loaded:
                m_BundleToRemove.Add(record);
                return false;
            case BundleState.Paused:
                return Resume(record);
            case BundleState.Downloading:
                // The background downloader tells the end of its own.
                if (record.m_cWWW is { } download) TakeDownload(record, download);
                return true;
            case BundleState.Reading:
                return TakeRead(record, record.m_WWW);
            case BundleState.Opening:
                if (record.m_AssetBundleRequest.isDone) TakeOpened(record, record.m_AssetBundleRequest.bundle);
                return true;
            default:
                return false;
        }
    }

    /// <summary>Tells those who wait for the bundle, or for one that needs it.</summary>
    static void Finish(LoadedAssetBundle record)
    {
        failuresInRow.Remove(record.Name);
        m_DownloadingErrors.Remove(record.Name);
        foreach (string owner in m_DependencyToOwnerDic.GetValueOrDefault(record.Name) ?? [])
        {
            if (m_abDependenciesStateDic.TryGetValue(owner, out CountDictionary<string> state)) state[record.Name] = true;
            TriggerCheckLoaded(owner);
        }
        TriggerCheckLoaded(record.Name);
        record.ClearLoadState();
    }

    void TakeDownload(LoadedAssetBundle record, WWW download)
    {
        string name = record.Name;
        // A server that sends without end would take all memory until the time is out.
        bool isEndless = hashRemote?.GetSize(GetEncryAssetBundleName(name)) is > 0 and var size && download.bytesDownloaded > size;
        if (isEndless || download.error is not null || (download.isDone && download.progress < 1))
        {
            Log.Error("Downloading " + download.url + download.error);
            Pause(record, download.error + download.progress);
            if (isEndless) download.Dispose();
            return;
        }
        if (!download.isDone) return;
        byte[] bytes = download.bytes;
        if (record.m_WWW is not { } worker)
        {
            record.m_AssetBundleRequest = LoadFromMemoryAsync(record, bytes, CrcOf(name));
            return;
        }
        download.Dispose();
        record.m_cWWW = null;
        // Any page answers with 200: what does not fit the server's own list is neither kept nor decrypted.
        if (!FitsRemote(name, bytes))
        {
            worker.error = "the downloaded file does not fit the server's list";
            return;
        }
        string path = worker.assetBundlePath;
        worker.bytes = bytes;
        m_EncryptResourceWorker.RequestLoad(worker);
        Keep(path, bytes, name);
    }

    /// <summary>A full disk must not keep a bundle from those who wait for it: it is downloaded again next time.</summary>
    static void Keep(string path, byte[] bytes, string name) => Guard.Run(() => CheckSaveFile(path, bytes, name));

    static bool TakeRead(LoadedAssetBundle record, EncryptResourceLoader worker)
    {
        if (worker.error is { } error)
        {
            m_DownloadingErrors[record.Name] = error;
            Log.Error("Downloading " + record.Name + error);
            TrackEvent("asset_load_error", new() { ["asset_name"] = record.Name, ["error_msg"] = error }, JsonModule.Indented);
            record.ClearLoadState();
            return false;
        }
        if (!worker.isDone) return true;
        record.m_AssetBundleRequest = LoadFromMemoryAsync(record, worker.bytes, CrcOf(record.Name));
        record.m_WWW = null;
        return true;
    }

    static void TakeOpened(LoadedAssetBundle record, Bundle bundle)
    {
        string name = record.Name;
        if (record.m_cWWW is { } download)
        {
            if (bundle != null) Keep(hashPersistent.pathFunc(name), download.bytes, name);
            else Log.Error("cWWW is done,but assetBundle is null :" + download.url);
            download.Dispose();
            record.m_cWWW = null;
        }
        record.m_AssetBundle = bundle;
        if (bundle != null) return;
        abBundleDic.Remove(name);
        record.m_AssetBundleRequest = null;
        Log.Error("m_AssetBundle create null:" + name);
        Retry(record, "ab_init_failed");
    }

    static bool FitsRemote(string name, byte[] bytes)
    {
        string stored = GetEncryAssetBundleName(name);
        if (hashRemote is null) return true;
        int size = hashRemote.GetSize(stored);
        long sum = hashRemote.GetCheckSum(stored);
        return (size == 0 || size == bytes.Length) && (sum == 0 || sum == Crc32.Of(bytes));
    }

    /// <summary>Finds bundles that somebody holds and that nothing happens to, and loads them again.</summary>
    void CheckFakeBundle()
    {
        if (Config.IsTrue("p_CheckFakeBundle", false))
        {
            try { CheckFakeBundleBatch(m_batchSize); }
            catch (Exception e) { LogDebug.LogError(string.Format("CheckFakeBundleNew Error:{0}", e), "AssetBundleManager"); }
            return;
        }
        if (Clock.realtimeSinceStartup - lastCheckFakeTime < CHECK_FAKE_AB_SEC) return;
        lastCheckFakeTime = Clock.realtimeSinceStartup;
        foreach (LoadedAssetBundle record in m_LoadedAssetBundles.Values.ToArray()) Guard.Run(Revive, record);
    }

    void CheckFakeBundleBatch(int count)
    {
        if (m_remoteList is null)
        {
            if (hashRemote is null) return;
            m_remoteList = hashRemote.Names().Order(StringComparer.Ordinal).Select(GetPlainName).ToList();
        }
        count = Math.Min(count, m_remoteList.Count);
        for (int i = 0; i < count; i++)
        {
            if (m_checkIndex + i >= m_remoteList.Count)
            {
                m_checkIndex = 0;
                return;
            }
            Guard.Run(Revive, GetLoadState(m_remoteList[m_checkIndex + i]));
        }
        m_checkIndex += count;
    }

    static void Revive(LoadedAssetBundle record)
    {
        if (record is null || string.IsNullOrEmpty(record.Name) || !record.MissOperate() || m_BundleToLoading.Contains(record)) return;
        abBundleDic.Remove(record.Name);
        if (hashRemote is not null) ReWWW(record, "MissOperate", null);
        // Without a server there is only the same file again, which may have been busy for a moment.
        else if (GetHashCheck(record.Name) is { } source && CountFailure(record.Name) <= LocalTries) Begin(source, record);
    }
}
