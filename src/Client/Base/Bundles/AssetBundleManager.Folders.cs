/*
 * Keeps the folders from which bundles are read and to which they are downloaded. The two base
 * folders are set from outside, while the caching folders are created on first use and remembered
 * until the host ends.
 */
using System.IO;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    static string m_BaseDownloadingURL = "", m_BaseDownloadingPath = "", m_BaseInternalPath = "", m_CachingPath = "", m_HttpDownloadingPath = "";

    /// <summary>The persistent bundle folder as an address.</summary>
    public static string BaseDownloadingURL
    {
        get => m_BaseDownloadingURL;
        set
        {
            m_BaseDownloadingURL = value;
            m_BaseDownloadingPath = value.Replace("file://", "");
        }
    }

    public static string BaseDownloadingPath => m_BaseDownloadingPath;

    /// <summary>The bundles that came with the client.</summary>
    public static string BaseInternalPath { get => m_BaseInternalPath; set => m_BaseInternalPath = value; }

    public static string PersistentCachingPath => m_CachingPath = Made(m_CachingPath, "/Caching/");

    /// <summary>Bundles downloaded in the background.</summary>
    public static string HttpDownloadingPath => m_HttpDownloadingPath = Made(m_HttpDownloadingPath, "/NewCaching/");

    static string Made(string known, string name)
    {
        // An empty string means not made yet, so the disk is touched only on the first call.
        if (known.Length > 0) return known;
        Host.ended += ForgetFolders;
        string path = BaseLoader.GetPersistentRelativeUrl().Replace("file://", "") + name;
        Directory.CreateDirectory(path);
        return path;
    }

    static void ForgetFolders()
    {
        // Emptying the names makes the next read create the folders again. The base folders keep
        // their values.
        m_CachingPath = m_HttpDownloadingPath = m_streamingAssetsRootPath = "";
        BgDownloadFileMgr.Forget();
    }
}
