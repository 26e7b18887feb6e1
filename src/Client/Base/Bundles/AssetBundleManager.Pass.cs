namespace Ostrel.Base;

public partial class AssetBundleManager
{
    float lastCheckFakeTime;
    List<string> m_remoteList;
    int m_checkIndex;
    readonly int m_batchSize = 100;

    static uint RemoteCrc(string name) => unchecked((uint)(hashRemote?.GetEngineCrc(name) ?? 0));

    /// <summary>Looks at each load that is under way and takes it one step on.</summary>
    void CheckBundleToLoad()
    {
        for (LinkedListNode<LoadedAssetBundle> node = m_BundleToLoading.First, next; node is not null; node = next)
        {
            next = node.Next;
            LoadedAssetBundle record = node.Value;
            if (record.IsIdle())
            {
                record.ClearLoadState();
                BundleToLoadingRemove(node);
            }
            else if (record.IsMem() || Failed(record))
            {
                m_BundleToRemove.Add(record);
                BundleToLoadingRemove(node);
            }
            else Advance(record);
        }
        foreach (LoadedAssetBundle record in m_BundleToRemove)
        {
            if (record.IsMem())
            {
                foreach (string owner in m_DependencyToOwnerDic.GetValueOrDefault(record.Name) ?? [])
                {
                    if (m_abDependenciesStateDic.TryGetValue(owner, out CountDictionary<string> state)) state[record.Name] = true;
                    TriggerCheckLoaded(owner);
                }
                TriggerCheckLoaded(record.Name);
            }
            record.ClearLoadState();
        }
        m_BundleToRemove.Clear();
        m_InProgressOperations.RemoveAll(o => !o.Update());
        m_nCheckOpSize = m_InProgressOperations.Count;
    }

    static bool Failed(LoadedAssetBundle record)
    {
        if (record.m_WWW?.error is not { } error) return false;
        m_DownloadingErrors[record.Name] = error;
        Log.Error("Downloading " + record.Name + error);
        TrackEvent("asset_load_error", new() { ["asset_name"] = record.Name, ["error_msg"] = error }, JsonModule.Indented);
        return true;
    }

    void Advance(LoadedAssetBundle record)
    {
        if (record.m_cWWW is { } download && !Downloaded(record, download)) return;
        if (record.m_WWW is { isDone: true } worker && record.m_AssetBundleRequest is null && worker.bytes is not null)
        {
            record.m_AssetBundleRequest = LoadFromMemoryAsync(record, worker.bytes, RemoteCrc(record.Name));
            worker.bytes = null;
            return;
        }
        if (record.m_AssetBundleRequest is not { isDone: true } created) return;
        record.m_AssetBundle = created.bundle;
        if (created.bundle != null) return;
        abBundleDic.Remove(record.Name);
        record.m_AssetBundleRequest = null;
        Log.Error("m_AssetBundle create null:" + record.Name);
        ReWWW(record, "ab_init_failed", null);
    }

    /// <returns>Whether the rest of the step may follow.</returns>
    bool Downloaded(LoadedAssetBundle record, WWW download)
    {
        string name = record.Name;
        bool whole = download.progress >= 1;
        if (download.error is not null || (download.isDone && !whole))
        {
            if (!ExpireTimeDic.TryGetValue(record, out float again))
            {
                ExpireTimeDic[record] = Clock.realtimeSinceStartup + DELAY_RECALL_TIME;
                Log.Error("Downloading " + download.url + download.error);
            }
            else if (again < Clock.realtimeSinceStartup) ReWWW(record, download.error + download.progress, null);
            return false;
        }
        if (!download.isDone) return true;
        byte[] bytes = download.bytes;
        if (record.m_WWW is { } worker)
        {
            string path = worker.assetBundlePath;
            download.Dispose();
            record.m_cWWW = null;
            // Any page answers with 200: what does not fit the server's own list is neither kept nor decrypted.
            if (!FitsRemote(name, bytes))
            {
                worker.error = "the downloaded file does not fit the server's list";
                return false;
            }
            CheckSaveFile(path, bytes, name);
            worker.bytes = bytes;
            m_EncryptResourceWorker.RequestLoad(worker);
            return true;
        }
        if (record.m_AssetBundleRequest is null)
        {
            record.m_AssetBundleRequest = LoadFromMemoryAsync(record, bytes, RemoteCrc(name));
            return false;
        }
        if (!record.m_AssetBundleRequest.isDone) return false;
        if (record.m_AssetBundleRequest.bundle != null) CheckSaveFile(hashPersistent.pathFunc(name), bytes, name);
        else Log.Error("cWWW is done,but assetBundle is null :" + download.url);
        download.Dispose();
        record.m_cWWW = null;
        return true;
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
        foreach (LoadedAssetBundle record in m_LoadedAssetBundles.Values.ToArray()) Revive(record);
    }

    void CheckFakeBundleBatch(int count)
    {
        if (m_remoteList is null)
        {
            if (hashRemote is null) return;
            m_remoteList = hashRemote.Names().Order(StringComparer.Ordinal).ToList();
        }
        count = Math.Min(count, m_remoteList.Count);
        for (int i = 0; i < count; i++)
        {
            if (m_checkIndex + i >= m_remoteList.Count)
            {
                m_checkIndex = 0;
                return;
            }
            Revive(GetLoadState(m_remoteList[m_checkIndex + i]));
        }
        m_checkIndex += count;
    }

    static void Revive(LoadedAssetBundle record)
    {
        if (record is null || string.IsNullOrEmpty(record.Name) || !record.MissOperate() || m_BundleToLoading.Contains(record)) return;
        abBundleDic.Remove(record.Name);
        ReWWW(record, "MissOperate", null);
    }
}
