/*
 * Writes files and folder trees into a ZIP archive and unpacks such archives into a folder. The
 * public UnzipFile overloads all end in the one that takes a stream, which lets Unzip do the work
 * and then reports to the callback. Zip opens the archive and sends each given path to ZipFile or
 * ZipDirectory, and ZipDirectory calls itself for subfolders. Errors while entries are read or
 * written are logged and become false, which stops the rest of the run. What was written up to
 * then stays on the disk.
 */
using System.IO;
using ICSharpCode.SharpZipLib.Zip;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Packs files and folders into an archive and unpacks them. All operations answer whether all of it worked.</summary>
public static class ZipHelper
{
    /// <summary>Hears of each entry that is packed, and may refuse it by answering false before.</summary>
    public interface ZipCallback
    {
        bool OnPreZip(ZipEntry entry);
        void OnPostZip(ZipEntry entry);
        void OnFinished(bool result);
    }

    /// <summary>The same for unpacking.</summary>
    public interface UnzipCallback
    {
        bool OnPreUnzip(ZipEntry entry);
        void OnPostUnzip(ZipEntry entry);
        void OnFinished(bool result);
    }

    /// <summary>
    /// A missing file becomes a null stream instead of an exception, so the caller gets false and
    /// OnFinished is still called.
    /// </summary>
    public static bool UnzipFile(string pZipFilePath, string pOutPath, string pPassword = null, UnzipCallback pCB = null) =>
        UnzipFile(File.Exists(pZipFilePath) ? File.OpenRead(pZipFilePath) : null, pOutPath, pPassword, pCB);

    public static bool UnzipFile(byte[] pFileBytes, string pOutPath, string pPassword = null, UnzipCallback pCB = null) =>
        UnzipFile(pFileBytes is null ? null : new MemoryStream(pFileBytes), pOutPath, pPassword, pCB);

    /// <param name="pInputStream">It is closed.</param>
    public static bool UnzipFile(Stream pInputStream, string pOutPath, string pPassword = null, UnzipCallback pCB = null)
    {
        using Stream closed = pInputStream;
        // The checks run from left to right, so a null stream or an empty output path gives false
        // before any folder is created.
        bool result = pInputStream is not null && !string.IsNullOrEmpty(pOutPath) && Unzip(pInputStream, pOutPath, pPassword, pCB);
        pCB?.OnFinished(result);
        return result;
    }

    static bool Unzip(Stream from, string folder, string password, UnzipCallback callback)
    {
        // The callbacks run inside this block as well, so an exception thrown by one of them ends
        // the unpacking with false.
        try
        {
            Directory.CreateDirectory(folder);
            using var zip = new ZipInputStream(from);
            if (!string.IsNullOrEmpty(password)) zip.Password = password;
            // GetNextEntry moves to the next entry and gives null after the last one, which ends
            // the loop.
            while (zip.GetNextEntry() is { } entry)
            {
                // A refused entry is only skipped and does not make the result false. Without a
                // callback the comparison is null == false, which is not true, so the entry is
                // unpacked.
                if (entry.Name.Length == 0 || callback?.OnPreUnzip(entry) == false) continue;
                // Entry names come from the archive and may hold parts such as "..", so the target
                // path is used only if Folders.Below returns one. Null stops the whole run, not
                // just this entry.
                string target = Folders.Below(folder, entry.Name) ?? throw new InvalidDataException("the entry '" + entry.Name + "' leads out of its folder");
                // A file's parent folder is created here too, because an archive may list
                // "a/b.txt" without an entry for "a/".
                Directory.CreateDirectory(entry.IsDirectory ? target : Path.GetDirectoryName(target));
                // Folder entries end here, so OnPostUnzip is called for files only.
                if (entry.IsDirectory) continue;
                // The zip stream reports its end at the end of the current entry, so CopyTo takes
                // just this file. The inner block closes the file before OnPostUnzip hears of it.
                using (FileStream file = File.Create(target)) zip.CopyTo(file);
                callback?.OnPostUnzip(entry);
            }
            return true;
        }
        catch (Exception e)
        {
            Log.Error("[UnzipFile]: " + e.Message);
            return false;
        }
    }

    /// <param name="pZipLevel">From 0, as they are, to 9, as small as can be.</param>
    /// <param name="recordTime">Otherwise the same files give the same archive at any time.</param>
    public static bool Zip(string[] pFileOrDirArray, string pZipFilePath, string pPassword = null, ZipCallback pCB = null, int pZipLevel = 6, bool recordTime = true)
    {
        bool result = pFileOrDirArray is not null && !string.IsNullOrEmpty(pZipFilePath);
        if (result)
        {
            // The archive is closed at the end of this block, before OnFinished is called, so the
            // callback finds a complete file.
            using var zip = new ZipOutputStream(File.Create(pZipFilePath)) { Password = pPassword };
            zip.SetLevel(pZipLevel);
            // TrueForAll stops at the first path that fails. A path that is neither a folder nor a
            // file counts as a failure.
            result = Array.TrueForAll(pFileOrDirArray, item => Directory.Exists(item) ? ZipDirectory(item, "", zip, pCB, recordTime) : File.Exists(item) && ZipFile(item, "", zip, pCB, recordTime));
        }
        pCB?.OnFinished(result);
        return result;
    }

    public static bool ZipFile(string pFileName, string pParentPath, ZipOutputStream pZipOutputStream, ZipCallback pCB = null, bool recordTime = true)
    {
        try
        {
            ZipEntry entry = Entry(pParentPath + Path.GetFileName(pFileName), recordTime);
            // A refusal counts as success, so the remaining files are still packed.
            if (pCB?.OnPreZip(entry) == false) return true;
            byte[] content = File.ReadAllBytes(pFileName);
            // The size is set before PutNextEntry because that call writes the entry's header.
            entry.Size = content.Length;
            pZipOutputStream.PutNextEntry(entry);
            pZipOutputStream.Write(content);
            pZipOutputStream.CloseEntry();
            pCB?.OnPostZip(entry);
            return true;
        }
        catch (Exception e)
        {
            Log.Error("[ZipUtility.ZipFile]: " + e.Message);
            return false;
        }
    }

    public static bool ZipDirectory(string pDirPath, string pParentPath, ZipOutputStream pZipOutputStream, ZipCallback pCB = null, bool recordTime = true)
    {
        ZipEntry entry;
        try
        {
            // Names grow with the depth: "/data/art" gives "art/", its subfolder "ui" gives
            // "art/ui/", and a file in there "art/ui/x.png". The closing "/" is what marks an
            // entry as a folder.
            entry = Entry(pParentPath + GetDirName(pDirPath), recordTime);
            // Refusing a folder leaves out everything below it, since neither its files nor its
            // subfolders are visited.
            if (pCB?.OnPreZip(entry) == false) return true;
            pZipOutputStream.PutNextEntry(entry);
            pZipOutputStream.CloseEntry();
            foreach (string file in Directory.GetFiles(pDirPath))
                if (!ZipFile(file, entry.Name, pZipOutputStream, pCB, recordTime)) return false;
        }
        catch (Exception e)
        {
            Log.Error("[ZipDirectory]: " + e.Message);
            return false;
        }
        if (!Array.TrueForAll(Directory.GetDirectories(pDirPath), folder => ZipDirectory(folder, entry.Name, pZipOutputStream, pCB, recordTime))) return false;
        // Comes after the whole content, so a parent folder is reported later than its subfolders.
        pCB?.OnPostZip(entry);
        return true;
    }

    static ZipEntry Entry(string name, bool recordTime) => new(name) { DateTime = recordTime ? Clock.utcNow.ToLocalTime() : default };

    /// <returns>The last part of its path, with a "/" behind it; empty when there is no such folder.</returns>
    public static string GetDirName(string pPath) => Directory.Exists(pPath) ? pPath.Replace('\\', '/').Split('/', StringSplitOptions.RemoveEmptyEntries)[^1] + "/" : "";
}
