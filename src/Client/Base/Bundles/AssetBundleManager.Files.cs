using System.IO;
using System.Text;
using Ostrel.Common;

namespace Ostrel.Base;

public partial class AssetBundleManager
{
    const string Backup = "backup", ListFile = "files.txt";

    static readonly object cachingSave = new();

    /// <summary>
    /// Writes a file so that at every moment either the old or the new content can be read: beside it, then renamed.
    /// </summary>
    public static void SaveFile(string path, object bytes, string assetbundleName)
    {
        byte[] content = bytes is string text ? new UTF8Encoding(false).GetBytes(text) : (byte[])bytes ?? throw new ArgumentNullException(nameof(bytes));
        if (MainThread.isCurrent) LogHelpBase.Instance.Log("SaveFile:" + path);
        try
        {
            if (File.Exists(path)) File.Copy(path, path + Backup, true);
        }
        catch (Exception e) { Dispatcher.Post(() => Log.Error(e.ToString())); }
        CheckDir(path);
        SafeFile.Write(path, content);
        File.Delete(path + Backup);
    }

    public static void CheckDir(string path) => Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path)));

    /// <summary>The file's text, or its backup's when it cannot be read; null when there is none.</summary>
    public static string ReadLocalFile(string path)
    {
        if (!File.Exists(path)) return null;
        try { return FileEd.ReadAllText(path); }
        catch (Exception e)
        {
            Log.Error(string.Format("Read [{0}] failed! error: ", path) + e.Message);
            return path.EndsWith(Backup, StringComparison.Ordinal) ? null : ReadLocalFile(path + Backup);
        }
    }

    /// <summary>A stored list; when the file reads but is no list, the one before it.</summary>
    static hashCheck ReadLocalList(string path) =>
        ReadLocalFile(path) is not { } text ? null
        : hashCheck.Parse(text, "", "", "") is { list: not null } read ? read
        : hashCheck.Parse(ReadLocalFile(path + Backup), "", "", "");

    /// <summary>Saves the list of the persistent folder.</summary>
    public static void UpdateFileTxt()
    {
        if (hashLocal is null) return;
        LogHelpBase.Instance.Log("UpdateFileTxt");
        string text = hashLocal.TakeForSaving(true);
        try { SaveFile(BaseDownloadingPath + ListFile, text, ListFile); }
        catch
        {
            hashLocal.isDirty = true;
            throw;
        }
    }

    /// <summary>The bundle in the persistent folder is the server's version now.</summary>
    public static void SaveLocalHash(string assetbundleName)
    {
        string stored = GetEncryAssetBundleName(assetbundleName);
        hashLocal?.Update(stored, hashRemote?.GetListKeyContent(stored));
    }

    /// <summary>Saves the list of background downloads; from any thread, one at a time.</summary>
    public static void UpdateCachingFileTxt()
    {
        if (hashCaching is not { } list) return;
        lock (cachingSave)
        {
            string text = list.TakeForSaving(false);
            try { SaveFile(HttpDownloadingPath + HashCachingPath, text, HashCachingPath); }
            catch (Exception e)
            {
                Log.Error(e.ToString());
                list.isDirty = true;
            }
        }
    }

    public static void SaveCachingHash(string assetbundleName)
    {
        if (hashRemote is null) return;
        string stored = GetEncryAssetBundleName(assetbundleName);
        hashCaching?.Update(stored, hashRemote.GetListKeyContent(stored));
    }

    /// <summary>Measures a downloaded bundle against the server's list; a wrong file is deleted.</summary>
    public static bool CheckLocalHash(string abName)
    {
        if (hashRemote is null || hashCaching?.GetListKeyContent(abName) is null) return false;
        string path = BgDownloadFileMgr.GetNewCachingDataPath(abName);
        if (!File.Exists(path))
        {
            hashCaching.Remove(abName);
            return false;
        }
        FileStream file = FSMgr.Instance.Get(path);
        if (file is null)
        {
            try { File.Delete(path); }
            catch (Exception e) { Log.Error("CheckHash no fs:" + e.Message); }
            return false;
        }
        long length = 0;
        uint sum = 0;
        try
        {
            length = file.Length;
            if (length == hashRemote.GetSize(abName)) sum = SumOf(file);
        }
        // A bad place on the disk makes a wrong file, which is downloaded anew.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning("CheckHash FS: " + e); }
        FSMgr.Instance.Return(path, file);
        if (length != hashRemote.GetSize(abName)) Log.Error(string.Format("CheckHash:{0} check len error- {1} | {2}", abName, length, hashRemote.GetSize(abName)));
        else if (sum == hashRemote.GetCheckSum(abName))
        {
            hashCaching.Update(abName, hashRemote.GetListKeyContent(abName));
            return true;
        }
        else Log.Error(string.Format("CheckHash:{0} check crc error- {1} | {2}", abName, hashRemote.GetCheckSum(abName), sum));
        try { File.Delete(path); }
        catch (Exception e) { Log.Error("CheckHash bDiff:" + e.Message); }
        hashCaching.Remove(abName);
        return false;
    }

    /// <summary>The checksum of a whole file, read in pieces.</summary>
    internal static uint SumOf(Stream file)
    {
        file.Position = 0;
        var piece = new byte[65536];
        uint sum = 0;
        for (int count; (count = file.Read(piece)) > 0;) sum = Crc32.Of(piece.AsSpan(0, count), sum);
        return sum;
    }

    /// <summary>The checksum of any file as text; empty when it cannot be read.</summary>
    public static string GetFileSum(string fullPath)
    {
        try
        {
            if (!File.Exists(fullPath)) return "";
            using var file = new FileStream(fullPath, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
            return SumOf(file).ToString();
        }
        catch (Exception e)
        {
            Log.Warning(e.ToString());
            return "";
        }
    }
}
