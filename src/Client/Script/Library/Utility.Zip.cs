using System.IO;
using System.Text;
using ICSharpCode.SharpZipLib.Zip;
using Ostrel.Base;
using Task = System.Threading.Tasks.Task;

namespace Ostrel.Script;

public partial class Utility
{
    const int ZipBuffer = 4096;

    /// <summary>For names of entries that are not marked as UTF-8, in the whole process.</summary>
#pragma warning disable CS0618 // The library wants a codec for each stream, but the streams here are made by callers.
    public static void SetSharpZipDefaultCodePage(int codePage) => ZipStrings.CodePage = codePage;
#pragma warning restore CS0618

    /// <summary>
    /// Unpacks what an open archive still holds; the caller closes it. It reads on and never back, so a stored entry must say
    /// its size before its content; what is packed by another way than Deflate, or enciphered with AES, is refused too.
    /// </summary>
    /// <param name="zipedFilePath">Kept unused.</param>
    public static bool DecompressFile(ZipInputStream zipInputStream, string zipedFilePath, string saveDirectoryPath)
    {
        try
        {
            string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(saveDirectoryPath)) + Path.DirectorySeparatorChar;
            while (zipInputStream.GetNextEntry() is { } entry)
            {
                if (Path.GetFileName(entry.Name).Length == 0)
                {
                    Log.Warning("decompressPath fileName is empty:" + entry.Name);
                    continue;
                }
                string target = Path.GetFullPath(Path.Combine(root, entry.Name));
                if (Path.IsPathRooted(entry.Name) || !target.StartsWith(root, StringComparison.Ordinal))
                {
                    Log.Warning("An archive's entry leads out of its folder and is left out: " + entry.Name);
                    continue;
                }
                Directory.CreateDirectory(Path.GetDirectoryName(target));
                using FileStream file = File.Create(target);
                try { zipInputStream.CopyTo(file); }
                catch (Exception e)
                {
                    Log.Error("DecompressFile read Exception:" + e.Message);
                    return false;
                }
            }
            return true;
        }
        catch (Exception e)
        {
            Log.Error("DecompressFile Exception:" + e.Message);
            return false;
        }
    }

    static bool Unpack(string archive, string folder, string password)
    {
        try
        {
            if (!File.Exists(archive) || string.IsNullOrEmpty(folder)) return false;
            SetSharpZipDefaultCodePage(Encoding.UTF8.CodePage);
            using var zip = new ZipInputStream(File.OpenRead(archive));
            if (!string.IsNullOrEmpty(password)) zip.Password = password;
            return DecompressFile(zip, archive, folder);
        }
        catch (Exception e)
        {
            Log.Error(string.Format("DecompressFile Error:{0}", e));
            return false;
        }
    }

    // A script compares with the text.
    static string Answer(bool done) => done ? "true" : "false";

    /// <summary>Unpacks on another thread, then calls back with "true" or "false".</summary>
    public static void DecompressFileAsync(string zipedFilePath, string saveDirectoryPath, ScriptFunction callback, string password) => Guard.Run(async () =>
    {
        bool done = await Background.Run(() => Unpack(zipedFilePath, saveDirectoryPath, password));
        callback?.Run(Answer(done));
    });

    /// <summary>The same for an archive of bundles, which can be taken over as if they had been downloaded.</summary>
    /// <param name="url">Given back to the callback, to tell requests apart.</param>
    public static void DecompressFileAndUpdateNewCachingAsync(string zipedFilePath, string saveDirectoryPath, ScriptFunction callback, string url, bool updateNewCaching, bool deleteZipFile, bool deleteSaveDirPath, string password) => Guard.Run(async () =>
    {
        bool done = await Background.Run(() => Unpack(zipedFilePath, saveDirectoryPath, password));
        if (done && updateNewCaching) await Background.Run(() => UpdateNewCachingFiles(saveDirectoryPath));
        Guard.Run(() => callback?.Run(Answer(done), url));
        if (!done) return;
        // Nobody waits for the clean-up, so that it also happens when the client ends now.
        _ = Background.Run(() =>
        {
            Try("deleteZipFile Error:{0}", () => { if (deleteZipFile) File.Delete(zipedFilePath); });
            Try("deleteSaveDirPath Error:{0}", () => { if (deleteSaveDirPath && Directory.Exists(saveDirectoryPath)) Directory.Delete(saveDirectoryPath, true); });
        });
    });

    static void Try(string failure, Action work)
    {
        try { work(); }
        catch (Exception e) { Log.Error(string.Format(failure, e)); }
    }

    static void UpdateNewCachingFiles(string folder) => Try("update NewCaching Error:{0}", () =>
    {
        string listFile = Path.Combine(folder, "files.txt");
        if (!File.Exists(listFile))
        {
            Log.Error("==DecompressFileAsync await UpdateNewCachingFiles files.txt not exist: " + listFile);
            return;
        }
        hashCheck list = hashCheck.Parse(File.ReadAllText(listFile), "", "", "");
        foreach (string name in list.Names())
        {
            string cachePath = BgDownloadFileMgr.GetNewCachingDataPath(name);
            if (!IsFree(cachePath)) Log.Warning("==DecompressFileAsync used by other module: " + cachePath);
            else if (!AssetBundleManager.hashRemote) return;
            else TakeOver(name, list.GetCheckSumStr(name), Path.Combine(folder, name), cachePath);
        }
    });

    static bool IsFree(string path)
    {
        if (FSMgr.Instance.Get(path) is not { } stream) return false;
        FSMgr.Instance.Return(path, stream);
        // Asking makes the file. Left empty it would later pass for a bundle.
        FSMgr.Instance.DeleteIfFree(path, () => new FileInfo(path).Length > 0);
        return true;
    }

    static void TakeOver(string name, string sum, string source, string cachePath)
    {
        string wanted = AssetBundleManager.hashRemote.GetCheckSumStr(name);
        if (sum != wanted) Log.Warning("==DecompressFileAsync CRC不一致:" + name + ", " + sum + " <=> " + wanted);
        else if (!File.Exists(source)) Log.Warning("==DecompressFileAsync 文件不存在:" + source);
        else
        {
            // Renamed into place: a bundle that is just being read cannot be written over, and would end the whole take-over.
            SafeFile.Write(cachePath, File.ReadAllBytes(source));
            AssetBundleManager.SaveCachingHash(name);
        }
    }

    static ZipOutputStream Writer(Stream file, string password, int level)
    {
        var zip = new ZipOutputStream(file) { Password = string.IsNullOrEmpty(password) ? null : password };
        zip.SetLevel(level);
        return zip;
    }

    /// <param name="zipLevel">0 (only stored) to 9.</param>
    public static void CreateZip(string outPathName, string password, string rootDirPath, List<string> fileList, int zipLevel, FileAccess access, FileShare share)
    {
        // The file is closed here, not by the writer: after a failure that one would try to finish its archive and fail again.
        using FileStream file = File.Create(outPathName);
        ZipOutputStream zip = Writer(file, password, zipLevel);
        var buffer = new byte[ZipBuffer];
        foreach (string one in fileList) CompressFile(rootDirPath, zip, buffer, one, access, share);
        zip.Finish();
    }

    /// <summary>Packs a folder with all below it.</summary>
    public static void CreateZip(string outPathName, string password, string folderName, int zipLevel, FileAccess access, FileShare share)
    {
        using FileStream file = File.Create(outPathName);
        ZipOutputStream zip = Writer(file, password, zipLevel);
        CompressFolder(folderName, zip, folderName.Length + (folderName[^1] is '/' or '\\' ? 0 : 1), access, share);
        zip.Finish();
    }

    /// <summary>Adds a file; a missing one is left out.</summary>
    public static void CompressFile(string rootDirPath, ZipOutputStream zipStream, byte[] buffer, string filePath, FileAccess access, FileShare share)
    {
        string path = Path.Combine(rootDirPath, filePath);
        if (File.Exists(path)) Put(zipStream, path, new ZipEntry(ZipEntry.CleanName(filePath)) { IsUnicodeText = true }, buffer, access, share);
    }

    /// <param name="folderOffset">How much of each path is no part of the entry's name.</param>
    public static void CompressFolder(string path, ZipOutputStream zipStream, int folderOffset, FileAccess access, FileShare share)
    {
        var buffer = new byte[ZipBuffer];
        foreach (string file in Directory.GetFiles(path)) Put(zipStream, file, new ZipEntry(ZipEntry.CleanName(file[folderOffset..])), buffer, access, share);
        // Kept: below the first level the caller's modes do not hold.
        foreach (string folder in Directory.GetDirectories(path)) CompressFolder(folder, zipStream, folderOffset, FileAccess.Read, FileShare.ReadWrite);
    }

    static void Put(ZipOutputStream zip, string path, ZipEntry entry, byte[] buffer, FileAccess access, FileShare share)
    {
        using var file = new FileStream(path, FileMode.Open, access, share);
        entry.DateTime = File.GetLastWriteTime(path);
        // No more than this is read: a log file grows while it is packed.
        long left = entry.Size = file.Length;
        zip.PutNextEntry(entry);
        for (int read; (read = file.Read(buffer, 0, (int)Math.Min(left, buffer.Length))) > 0; left -= read) zip.Write(buffer, 0, read);
        zip.CloseEntry();
    }
}
