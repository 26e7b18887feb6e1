using System.IO;
using System.Text;
using Ostrel.Common;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    static readonly List<string> sAssetEncrptSets = new();
    static readonly Dictionary<string, string> EncryNameDic = new(8000);
    static string m_streamingAssetsRootPath = "";

    public static void SetEncryptSets()
    {
        sAssetEncrptSets.Clear();
        sAssetEncrptSets.Add("luascript");
    }

    /// <summary>Encrypted bundles are told by the end of their name.</summary>
    public static bool IsEncryptType(string name) => !string.IsNullOrEmpty(name) && sAssetEncrptSets.Exists(end => name.EndsWith(end, StringComparison.Ordinal));

    /// <summary>The name under which a bundle is stored and listed.</summary>
    public static string GetEncryAssetBundleName(string name)
    {
        if (string.IsNullOrEmpty(name)) return name;
        // Download threads ask too.
        lock (EncryNameDic)
        {
            if (!EncryNameDic.TryGetValue(name, out string stored)) EncryNameDic[name] = stored = GetEncryPath(name, false, name);
            return stored;
        }
    }

    public static string GetEncryPath(string path, bool isManifest, string name) =>
        IsEncryptType(name) && !isManifest && !path.EndsWith(".zip", StringComparison.Ordinal) ? path + ".zip" : path;

    /// <summary>The name under which a listed bundle is asked for.</summary>
    static string GetPlainName(string stored) => stored.EndsWith(".zip", StringComparison.Ordinal) && IsEncryptType(stored[..^4]) ? stored[..^4] : stored;

    /// <summary>Names come from lists that servers send: none may lead out of the folder it is put into.</summary>
    internal static string Inside(string folder, string name)
    {
        string path = Path.GetFullPath(folder + name), root = Path.GetFullPath(folder);
        return path.StartsWith(root, StringComparison.Ordinal) ? folder + name : throw new ArgumentException("The bundle name '" + name + "' leads out of " + folder);
    }

    public static string LocalPathNoVer(string name, bool isManifest)
    {
        string path = GetEncryPath(Inside(BaseDownloadingPath, name), isManifest, name);
        return File.Exists(path) ? path : GetEncryPath(BaseInternalPath + name, isManifest, name);
    }

    public static string LocalPath(string name, bool isManifest)
    {
        if (GetHashCheck(name)?.pathFunc is { } rule) return rule(name);
        Log.Warning("LocalPath pathFunc not found");
        return "";
    }

    /// <summary>The scrambled path of a file in the package.</summary>
    public static bool GetMixedRealABPath(string path, out string mixed)
    {
        mixed = path;
        try
        {
            if (!path.StartsWith(Folders.package, StringComparison.Ordinal)) return false;
            if (m_streamingAssetsRootPath.Length == 0) m_streamingAssetsRootPath = BaseLoader.GetStreamingAssetsPath();
            if (path.Length < m_streamingAssetsRootPath.Length) return false;
            string scrambled = ABPathKey.Instance == null ? null : ABPathKey.Instance.Get(path[m_streamingAssetsRootPath.Length..]);
            if (string.IsNullOrEmpty(scrambled)) return false;
            mixed = m_streamingAssetsRootPath + scrambled;
            return true;
        }
        catch (Exception e)
        {
            Log.Error("GetMixedRealABPath:" + e);
            return false;
        }
    }

    /// <summary>Where a packaged bundle begins in its file.</summary>
    public static int GetABOffset(int baseOffset, int nameMod, string name) => baseOffset + name.Length % nameMod;

    /// <summary>The start vector of an encrypted file, made from its name.</summary>
    public static string VectorOf(string name) => AlgorithmUtils.HashUtf8MD5(name).Substring(8, 16);

    /// <summary>The version file as it is stored under a scrambled name.</summary>
    public static string DecryptUpdateConfig(byte[] bytes) => Encoding.Unicode.GetString(Aes.Decryptor(bytes, UpdateConfigEncryptKey, VectorOf(UPDATE_CONFIG)));
}
