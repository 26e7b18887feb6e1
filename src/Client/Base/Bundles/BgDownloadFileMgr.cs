using System.Collections.Concurrent;
using System.IO;

namespace Ostrel.Base;

/// <summary>Names the files of background downloads, and measures those that nobody has confirmed yet, on threads of its own.</summary>
[ScriptSlots]
public static partial class BgDownloadFileMgr
{
    const int MAX_DOWNLOAD_COUNT = 5000;
    const string HashEmpty = "00000000000000000000000000000000";

    public static string rootPath;

    static readonly ConcurrentDictionary<string, string> cachDataPathDic = new(-1, MAX_DOWNLOAD_COUNT);

    public static void InitCachingFileMgr()
    {
        if (rootPath is not null) return;
        rootPath = AssetBundleManager.HttpDownloadingPath;
        Directory.CreateDirectory(rootPath);
    }

    /// <summary>With the bundle manager ends what was known of its folder.</summary>
    internal static void Forget()
    {
        cachDataPathDic.Clear();
        rootPath = null;
        preABChecked = false;
    }

    static string PathOf(string abName, string hash)
    {
        InitCachingFileMgr();
        return AssetBundleManager.Inside(rootPath, string.Format("{0}/{1}/__data", abName, string.IsNullOrEmpty(hash) ? HashEmpty : hash.ToLowerInvariant()));
    }

    /// <summary>Where the server's version of a bundle belongs.</summary>
    public static string GetNewCachingDataPath(string abName)
    {
        if (cachDataPathDic.TryGetValue(abName, out string known)) return known;
        string hash = AssetBundleManager.hashRemote?[abName], path = PathOf(abName, hash);
        if (!string.IsNullOrEmpty(hash)) cachDataPathDic[abName] = path;
        return path;
    }

    /// <summary>Where the version lies that was downloaded last.</summary>
    public static string GetCurNewCachingDataPath(string abName) => PathOf(abName, AssetBundleManager.hashCaching?[abName]);

    public static void SetNewCachingPath(string abName) => GetNewCachingDataPath(abName);

    public static void SaveInfo(string path, string txtText) => File.WriteAllText(path, txtText + "\n");
}
