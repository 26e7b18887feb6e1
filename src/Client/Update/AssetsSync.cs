using System.IO;
using System.Text;
using Ostrel.Base;
using Ostrel.Common;

/// <summary>Writes the list of the persistent bundle folder, and holds a few helpers for scripts.</summary>
public class AssetsSync
{
    static AssetsSync instance;

    /// <summary>The persistent bundle folder.</summary>
    public string m_BaseDownloadingPath = "";

    /// <summary>How the names of encrypted bundles begin. The bundle manager has a rule of its own, which decides what is loaded.</summary>
    public List<string> sAssetEncrptSets = new();

    /// <summary>Kept for scripts.</summary>
    public string file_url, resource_url;

    public static AssetsSync Instance => instance ??= new AssetsSync();

    /// <summary>Writes the list if it changed. When that fails, it stays changed.</summary>
    public void UpdateFileTxt(hashCheck hashLocal)
    {
        if (hashLocal is not { isDirty: true }) return;
        string json = hashLocal.TakeForSaving(false);
        Log.Info("UpdateFileTxt:" + hashLocal.list.Count + " " + json);
        try { SaveFile(m_BaseDownloadingPath + "files.txt", json, ""); }
        catch
        {
            hashLocal.isDirty = true;
            throw;
        }
    }

    public void SetEncryptSets() => sAssetEncrptSets = ["luascript", "configs", "art/characters"];

    public bool IsEncryptType(string fileName) => sAssetEncrptSets.Exists(begin => fileName.StartsWith(begin, System.StringComparison.Ordinal));

    public string GetEncryPath(string path, bool isManifest, string fileName) => !isManifest && IsEncryptType(fileName) ? path + ".zip" : path;

    /// <param name="assetbundleName">Kept unused.</param>
    public static void SaveFile(string path, object bytes, string assetbundleName)
    {
        Log.Info("SaveFile:" + path);
        CheckDir(path);
        SafeFile.Write(path, bytes is string text ? new UTF8Encoding(false).GetBytes(text) : (byte[])bytes);
    }

    public static void CheckDir(string path) => AssetBundleManager.CheckDir(path);
    public static string ToJson(object o) => Json.Write(o);
    public static T ToObj<T>(string s) => AssetBundleManager.ToObj<T>(s);
    public static void print(object message) => Log.Info(message);
}
