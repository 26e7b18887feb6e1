/*
 * Reads files for callers, packs and unpacks gzip, and offers static helpers for whole files.
 * ReadFile queues a request and starts a reader thread if none runs; that thread takes requests in
 * order, fills in each FileInfo and posts MainThreadReadCallBack, which runs the callbacks.
 * readInfoSetLock guards the queue and the start of the thread, mainThreadLock the finished list.
 * Destroy sets bDestroyLog and joins the thread, after which ReadFile takes nothing more.
 */
using System.IO;
using System.IO.Compression;
using System.Text;
using System.Threading;

namespace Ostrel.Base;

public partial class LogDebug
{
    const int ReadFailed = 1, NotFound = 1901;

    /// <summary>A file to be read, and then its content.</summary>
    public class FileInfo
    {
        public int errCode;
        public string filePath;
        public int size;
        public byte[] content;
        public string errorDes = "";
        public bool shouldCompressZip = true;
        public Action<FileInfo> callback;
    }

    /// <summary>
    /// The two locks are not held together: the reader lets go of the queue before it reads, so
    /// ReadFile does not wait for the disk.
    /// </summary>
    readonly object readInfoSetLock = new(), mainThreadLock = new();
    readonly List<FileInfo> readingFileSet = new();
    List<FileInfo> mainThreadFileSet = new();
    Thread readThread;

    /// <summary>Reads a file on another thread and hands it back on the main one, packed if wished.</summary>
    public void ReadFile(string filePath, Action<FileInfo> callback, bool shouldCompressZip)
    {
        if (callback is null || bDestroyLog || string.IsNullOrEmpty(filePath)) return;
        lock (readInfoSetLock)
        {
            // Only a request still waiting counts as a duplicate; one that the reader has already
            // taken is queued again.
            if (readingFileSet.Exists(f => f.filePath == filePath && f.callback == callback)) return;
            readingFileSet.Add(new FileInfo { filePath = filePath, callback = callback, shouldCompressZip = shouldCompressZip });
            // A running reader finds the new entry by itself.
            if (readThread is not null) return;
            readThread = Background.Start("log reader", ThreadReadingFile);
        }
    }

    public void ThreadReadingFile()
    {
        do
        {
            FileInfo info;
            lock (readInfoSetLock)
            {
                if (readingFileSet.Count == 0)
                {
                    // Cleared under the lock that showed the queue empty. Otherwise ReadFile could
                    // add an entry, still see a thread and start none, and the entry would lie
                    // there unread.
                    readThread = null;
                    return;
                }
                info = readingFileSet[0];
                readingFileSet.RemoveAt(0);
            }
            Read(info);
            lock (mainThreadLock) mainThreadFileSet.Add(info);
            // Posted once for each file, but one call hands over everything finished so far, so a
            // later call may find an empty list.
            Dispatcher.Post(MainThreadReadCallBack);
        }
        while (!bDestroyLog);
    }

    void Read(FileInfo info)
    {
        // Set beforehand, so a failed read leaves one zero byte, with size still 0 and errCode
        // telling why.
        info.content = [0];
        if (!File.Exists(info.filePath))
        {
            info.errCode = NotFound;
            // Names the file relative to the log folder, with forward slashes.
            info.errorDes = "can not find file:" + info.filePath.Replace(logRootPath, "").Replace('\\', '/');
            return;
        }
        try
        {
            // Not through the calls below: what they return after a failure would pass for the file.
            using FileStream file = Open(info.filePath);
            info.content = info.shouldCompressZip ? Pack(file) : Whole(file);
            info.size = info.content.Length;
        }
        catch (Exception e)
        {
            info.errCode = ReadFailed;
            info.errorDes = e.ToString();
            LogFailure(e);
        }
    }

    static void LogFailure(Exception e) => Log.Error(e.Message + "\n" + e.Source + "\n" + e.StackTrace);

    public void MainThreadReadCallBack()
    {
        List<FileInfo> done;
        // Taken out first: a callback that fails or reads again must not make the others run twice.
        lock (mainThreadLock)
        {
            done = mainThreadFileSet;
            mainThreadFileSet = new();
        }
        foreach (FileInfo info in done) Guard.Run(() => info.callback(info));
    }

    /// <summary>
    /// Sharing for writing by default, since the log writer may still hold the file open.
    /// </summary>
    static FileStream Open(string path, FileAccess access = FileAccess.Read, FileShare share = FileShare.ReadWrite) => new(path, FileMode.Open, access, share);

    static byte[] Pack(FileStream file)
    {
        using var packed = new MemoryStream();
        Pack(file, packed);
        return packed.ToArray();
    }

    static void Pack(FileStream file, Stream to)
    {
        // The packer writes its last bytes only when disposed, so the block must end before the
        // length is checked; leaveOpen keeps the target usable for that check.
        using (var zip = new GZipStream(to, CompressionLevel.Optimal, leaveOpen: true)) file.CopyTo(zip);
        // Of nothing the packer writes nothing, which other programs take for a file that is cut off.
        if (to.Length == 0) to.Write([0x1f, 0x8b, 8, 0, 0, 0, 0, 0, 0, 3, 3, 0, 0, 0, 0, 0, 0, 0, 0, 0]);
    }

    static byte[] Whole(FileStream file)
    {
        // The length is taken once: what is appended during the read is left out, and a file that
        // shrinks makes ReadExactly throw.
        var content = new byte[file.Length];
        file.ReadExactly(content);
        return content;
    }

    /// <summary>The file as gzip; a single byte when reading it fails.</summary>
    public static byte[] Compress(string filePath)
    {
        using FileStream file = Open(filePath);
        // Only packing is covered here; a file that cannot be opened throws to the caller.
        try { return Pack(file); }
        catch (Exception e)
        {
            LogFailure(e);
            return [0];
        }
    }

    public static bool CompressFile(string srcFilePath, string zipFilePath) => Convert(srcFilePath, zipFilePath, Pack);

    public static bool Decompress(string zipFilePath, string unzipFilePath) => Convert(zipFilePath, unzipFilePath, (from, to) =>
    {
        using var zip = new GZipStream(from, CompressionMode.Decompress);
        zip.CopyTo(to, 2048);
    });

    /// <summary>
    /// Opens the source before creating the target, so a missing source leaves an existing target
    /// untouched. A failure during the conversion is logged and returns false, with whatever was
    /// written left in the target.
    /// </summary>
    static bool Convert(string fromPath, string toPath, Action<FileStream, Stream> convert)
    {
        try
        {
            using FileStream from = Open(fromPath), to = File.Create(toPath);
            convert(from, to);
            return true;
        }
        catch (Exception e)
        {
            LogFailure(e);
            return false;
        }
    }

    public static void DecompressFile(string zipFilePath, string saveFilePath) => Decompress(zipFilePath, saveFilePath);

    // Kept: the text's bytes, not the file's.
    public byte[] ReadAllBytes2(string filePath, FileAccess fileAccess, FileShare shareMode) => GetBytes(ReadAllText2(filePath, fileAccess, shareMode));

    public string ReadAllText2(string filePath, FileAccess fileAccess, FileShare shareMode)
    {
        using var reader = new StreamReader(Open(filePath, fileAccess, shareMode));
        return reader.ReadToEnd();
    }

    public static byte[] GetBytes(string contents) => Encoding.UTF8.GetBytes(contents);

    public static byte[] GetBinaryBytes(string filePath, FileAccess fileAccess, FileShare shareMode)
    {
        // Stays null when the file cannot be opened.
        byte[] content = null;
        try
        {
            using FileStream file = Open(filePath, fileAccess, shareMode);
            content = new byte[file.Length];
            file.ReadExactly(content);
        }
        catch (Exception e) { LogFailure(e); }
        return content;
    }
}
