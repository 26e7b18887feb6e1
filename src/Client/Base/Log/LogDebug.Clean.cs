/*
 * Trims the log folder on a background thread, by last access time, once it holds MAX_FILE_COUNT
 * files.
 */
using System.IO;

namespace Ostrel.Base;

public partial class LogDebug
{
    readonly Dictionary<string, long> fileMap = new();

    /// <summary>Deletes old log files on another thread; the most recently used stay.</summary>
    public void DeleteOldLogFiles() => Background.Run(DeleteOldest).ContinueWith(DeleteFileCompleted);

    public void DeleteFileCompleted(IAsyncResult result) => ((System.Threading.Tasks.Task)result).Wait();

    void DeleteOldest()
    {
        fileMap.Clear();
        if (!Directory.Exists(logRootPath)) return;
        string[] files = Directory.GetFiles(logRootPath, "*", SearchOption.AllDirectories);
        if (files.Length < MAX_FILE_COUNT) return;
        foreach (string file in files) fileMap[file] = File.GetLastAccessTimeUtc(file).Ticks;
        // With the limits at 50 and 20, 50 files lose 20 and 60 lose 30: either way 30 stay.
        int count = (int)Math.Min(files.Length, DELETE_FILE_COUNT + files.Length - MAX_FILE_COUNT);
        // Sorts by the times noted in fileMap, oldest first.
        foreach (string file in files.OrderBy(f => fileMap[f]).Take(count)) File.Delete(file);
    }
}
