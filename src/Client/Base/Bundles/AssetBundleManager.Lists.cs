using System.Collections;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading.Tasks;
using Ostrel.Common;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    const int AttemptsPerMirror = 6;

    public static hashCheck hashRemote, hashStreamingAssets, hashStreamingAssetsFiles2, hashPersistent, hashLocal, hashCaching;
    public static string hashRemoteCacheText = "";

    /// <summary>
    /// The lists in the order in which they are asked. All have the wanted version, so the package, which nobody changes, comes
    /// before the persistent folder. Files without a version (<see cref="LocalPathNoVer"/>) are sought the other way round: there
    /// only the place tells which one is newer.
    /// </summary>
    internal static List<hashCheck> mCacheList = new();
    public static bool isLocal;
    static readonly Dictionary<string, string> cachPathDic = new(8000);
    static readonly Dictionary<string, bool> checkCachPathExistDic = new(8000);
    static readonly Dictionary<string, int> m_AssetBundleName2Size = new();

    static void Step(string text) => LogHelpBase.Instance.Log(text);

    /// <summary>Fetches or reads the lists that are not there yet, and gives each its rules.</summary>
    public static IEnumerator PrepareHashCheck(string fileUrl)
    {
        string persistent = BaseLoader.GetBasePersistentUrl().Replace("file://", "");
        static string Class(hashCheck hc) => hc is null ? "" : nameof(hashCheck);
        Step(string.Format("hashRemote:{0},hashPersistent:{1},hashStreamingAssets:{2}", Class(hashRemote), Class(hashPersistent), Class(hashStreamingAssets)));
        Step("remote file.txt url:" + fileUrl);
        if (!string.IsNullOrEmpty(fileUrl) && !s_IsLocalReviewing && hashRemote is null)
        {
            bool[] done = [false];
            yield return FetchRemoteList(fileUrl.Replace("files.txt", "files2.txt"), done);
            if (!done[0]) yield break;
        }
        Step("ABM:hashRemote");
        Step("basePersistentPath:" + persistent + ListFile);
        if (hashPersistent is null)
        {
            hashPersistent = ReadLocalList(persistent + ListFile);
            if (hashPersistent is null) Log.Info(string.Format("Download basePersistentPath filetxt {0} failed!", persistent + ListFile));
            hashPersistent ??= new hashCheck();
            // The file says so; a list that was here before may have changes that nobody saved yet.
            hashPersistent.isDirty = false;
        }
        hashPersistent.list ??= new();
        Step("ABM:hashPersistent");
        hashLocal = hashPersistent;
        // Anew each time: one unreadable answer must not switch downloads off for the whole run.
        isLocal = hashRemote == hashStreamingAssets;
        yield return InitHashStreamingCheck();
        InitHashCachingCheck();
        InitHashCheck();
    }

    static IEnumerator FetchRemoteList(string address, bool[] done)
    {
        int attempts = URL_LENGTH * AttemptsPerMirror, timeout = 0;
        if (s_IsReviewing)
        {
            long[] best = [-1];
            yield return Probe(new Uri(address).Host, best);
            attempts = best[0] is >= 0 and <= 5000 ? 1 : 0;
            timeout = 30;
        }
        for (int i = 0; i < attempts; i++)
        {
            TrackEvent("update_file_start", new() { ["url"] = address, ["times"] = i }, JsonModule.Indented);
            using WWW request = makeWWW(address, timeout > 0 ? timeout : GetTimeout(i));
            yield return request;
            if (string.IsNullOrEmpty(request.error))
            {
                TrackEvent("update_file_finish", new() { ["url"] = address, ["times"] = i }, JsonModule.Indented);
                // Some other answer in JSON would count as a list without bundles, and nobody would ask again.
                hashRemote = hashCheck.Parse(request.text, res_key, ch_res_key, audio_key) is { list: not null } read ? read : null;
                done[0] = true;
                yield break;
            }
            TrackEvent("update_file_error", new()
            {
                ["url"] = address, ["times"] = i, ["error"] = request.error, ["downloadProgress"] = request.progress, ["downloadedBytes"] = request.bytesDownloaded,
            }, JsonModule.Indented);
            Log.Error(string.Format("Download fileUrl list {0} failed!", address));
        }
        // A review without a way to the server goes on with what is here.
        done[0] = attempts == 0;
    }

    /// <summary>Whether the host can be reached: the best time in milliseconds, or -1.</summary>
    static IEnumerator Probe(string host, long[] best)
    {
        Task<IPAddress[]> names = null;
        try { names = Dns.GetHostAddressesAsync(host); }
        catch (Exception e)
        {
            Log.Warning("Dns BeginGetHostAddresses Exception : ex = " + e);
            TrackEvent("ping_test_gethost_exception", new() { ["exception"] = e.ToString(), ["host"] = host }, JsonModule.Indented);
        }
        double until = Clock.realtimeSinceStartup + 3;
        while (names is { IsCompleted: false } && Clock.realtimeSinceStartup < until) yield return null;
        if (names is not { IsCompletedSuccessfully: true }) yield break;
        List<Ping> pings = names.Result.Where(a => a.AddressFamily == AddressFamily.InterNetwork).Select(a => new Ping(a.ToString())).ToList();
        int finished = 0;
        while (pings.Count > 0)
        {
            foreach (Ping ping in pings.Where(p => p.isDone).ToArray())
            {
                pings.Remove(ping);
                finished++;
                var fields = new Dictionary<string, object> { ["cdn_ip"] = ping.address, ["url"] = host, ["times"] = finished };
                // A near server answers in less than a millisecond, which is 0.
                if (ping.time >= 0)
                {
                    fields["rtt"] = ping.time;
                    best[0] = best[0] < 0 ? ping.time : Math.Min(best[0], ping.time);
                }
                else fields["ping_status"] = "Request Timeout";
                TrackEvent(ping.time >= 0 ? "ping_test_success" : "ping_test_error", fields, JsonModule.Indented);
            }
            yield return null;
        }
    }

    static IEnumerator ReadPackaged(string file, Action<string> take)
    {
        string address = BaseLoader.GetStreamingAssetsPath() + file;
        using WWW request = makeWWW(address, 5);
        yield return request;
        if (string.IsNullOrEmpty(request.error)) take(request.text);
        else Log.Error(string.Format("Download fileUrl list {0} failed!", address));
    }

    /// <summary>The list of the package.</summary>
    public static IEnumerator InitHashStreamingCheck()
    {
        Step("GetStreamingAssetsPath:" + BaseLoader.GetStreamingAssetsPath() + ListFile);
        if (hashStreamingAssets is null) yield return ReadPackaged(ListFile, text =>
            {
                hashStreamingAssets = hashCheck.Parse(text, "", "", "");
                if (hashStreamingAssets is null) Log.Error(string.Format("The package's {0} is no list; it has {1} characters", ListFile, text.Length));
            });
        Step("ABM:hashStreamingAssets");
        if (hashStreamingAssets is not { } list) yield break;
        list.name = "hashStreamingAssets";
        list.loadFunc = loadFuncLocalSteaming;
        list.pathFunc = name => BaseInternalPath + GetEncryAssetBundleName(name);
    }

    /// <summary>The package's copy of a server list.</summary>
    public static IEnumerator InitHashStreamingCheckFiles2(Action<string> File2Callback)
    {
        if (hashStreamingAssetsFiles2 is null)
            yield return ReadPackaged("files2.txt", text =>
            {
                hashStreamingAssetsFiles2 = hashCheck.Parse(text, "", "", "");
                File2Callback?.Invoke(text);
            });
        Step("ABM:hashStreamingAssetsFiles2");
    }

    /// <summary>The list of background downloads.</summary>
    public static hashCheck InitHashCachingCheck()
    {
        abpathInstance = ABPathKey.Instance;
        if (hashCaching is null)
        {
            string path = HttpDownloadingPath + HashCachingPath;
            if (File.Exists(path)) hashCaching = ReadLocalList(path);
            else Log.Info("hashCaching is null, cachingPath is not exist");
            hashCaching ??= new hashCheck();
            hashCaching.isDirty = false;
        }
        hashCaching.list ??= new();
        Step("ABM:hashCaching");
        hashCaching.name = "hashCaching";
        hashCaching.loadFunc = loadFuncLocal;
        hashCaching.pathFunc = name => BgDownloadFileMgr.GetNewCachingDataPath(GetEncryAssetBundleName(name));
        return hashCaching;
    }

    public static void InitHashCheck()
    {
        mCacheList = [hashCaching, hashStreamingAssets, hashPersistent, hashRemote];
        if (hashRemote is { } remote && !isLocal && remote.name != "hashRemoteVirtual")
        {
            remote.name = "hashRemote";
            remote.loadFunc = remoteLoadFunc;
            remote.pathFunc = name => GetResUrlOffset(GetEncryAssetBundleName(name));
        }
        hashPersistent.name = "hashPersistent";
        hashPersistent.loadFunc = loadFuncLocal;
        hashPersistent.pathFunc = name => GetEncryPath(Inside(BaseDownloadingPath, name), false, name);
    }

    /// <summary>The list whose source serves a bundle: the first with the server's checksum, else the server's own. Null for an unknown bundle.</summary>
    public static hashCheck GetHashCheck(string name)
    {
        if (s_IsLocalReviewing) return hashStreamingAssets;
        if (hashRemote is null) return null;
        string stored = GetEncryAssetBundleName(name);
        long sum = hashRemote.GetCheckSum(stored);
        return sum == 0 ? null : mCacheList.Find(list => list is not null && list.GetCheckSum(stored) == sum);
    }

    /// <summary>Whether the bundle needs no download.</summary>
    public static bool IsLocalFile(string name)
    {
        if (string.IsNullOrEmpty(name))
        {
            Log.Warning("IsLocalFile assetbundleName is Null");
            return false;
        }
        return hashStreamingAssets == hashRemote || (GetHashCheck(name) is { } list && list != hashRemote);
    }

    public static bool IsRemote(string name) => !isLocal && !s_IsLocalReviewing && hashRemote is not null && GetHashCheck(name) == hashRemote;
    public static bool IsInRemote(string name) => hashRemote?.GetListKeyContent(GetEncryAssetBundleName(name)) is not null;

    /// <summary>Whether the server's version was downloaded in the background.</summary>
    public static bool IsNewCaching(string name)
    {
        string stored = GetEncryAssetBundleName(name);
        return hashRemote is not null && hashCaching is not null && hashRemote.GetCheckSum(stored) is not 0 and var sum && hashCaching.GetCheckSum(stored) == sum;
    }

    /// <summary>Whether the engine's cache folder holds the present version. Each path is looked at once.</summary>
    public static bool IsInCaching(string name)
    {
        if (hashRemote is null) return false;
        if (!cachPathDic.TryGetValue(name, out string path))
            cachPathDic[name] = path = BaseLoader.GetPersistentRelativeUrl().Replace("file://", "") + "/Caching/" + name.Split('.')[0] + "/" + hashRemote[name] + "/__data";
        if (!checkCachPathExistDic.TryGetValue(path, out bool exists)) checkCachPathExistDic[path] = exists = File.Exists(path);
        return exists;
    }

    /// <summary>Names still to download, without unwanted languages and sounds.</summary>
    public static string[] GetDiffList(bool addLangRes, bool addAudio)
    {
        if (hashRemote is null) return null;
        var without = new HashSet<string>();
        if (!addLangRes && hashRemote.langkey2mark is not null) without.UnionWith(hashRemote.langmark2list?.Values.SelectMany(n => n) ?? []);
        if (!addAudio && hashRemote.audiokey2mark is not null) without.UnionWith(hashRemote.audiomark2list?.Values.SelectMany(n => n) ?? []);
        return hashRemote.Names().Where(n => !without.Contains(n) && !IsLocalFile(n)).Reverse().ToArray();
    }

    /// <summary>Bytes to download for a bundle and what is known of its dependencies.</summary>
    public static int GetResSize(string assetBundleName)
    {
        if (m_AssetBundleName2Size.TryGetValue(assetBundleName, out int size)) return size;
        if (hashRemote is null) return 0;
        size = hashRemote.GetSize(assetBundleName) + (m_Dependencies.GetValueOrDefault(assetBundleName)?.Sum(hashRemote.GetSize) ?? 0);
        return m_AssetBundleName2Size[assetBundleName] = size;
    }
}
