/*
 * Measures bundle files already on disk against the server's list on background threads, so that
 * matching ones enter the caching list and are skipped by later passes. PreABCheckSum takes the
 * names that scripts picked and raises preABChecked at its end, while CheckSum takes all names of
 * the remote list and then stays on as a periodic saver. Both run through StartThread and share
 * ThreadCheckSumInternal, the caching list and its saved text.
 */
using System.Diagnostics;
using System.IO;
using System.Threading;

namespace Ostrel.Base;

public static partial class BgDownloadFileMgr
{
    public const int CHECK_SUM_NUM = 300;
    const int SavePause = 2000;

    /// <summary>The files that scripts asked to have measured first are; start-up waits for it.</summary>
    public static volatile bool preABChecked;

    static readonly object timedSave = new();
    static DateTime lastT = DateTime.MinValue;

    /// <summary>Runs a pass on its own thread until it ends or the bundle manager does.</summary>
    static void StartThread(string name, Action<CancellationToken> body)
    {
        var stop = new CancellationTokenSource();
        Thread thread = Background.Start(name, () => body(stop.Token), ThreadPriority.BelowNormal);
        // Cancel has to come before Join, or Join would wait forever on the saving loop of
        // ThreadCheckSum. A pass looks at the token only between files, so the wait can last as
        // long as one file takes to measure.
        AssetBundleManager.OnDestroyAction += () =>
        {
            stop.Cancel();
            thread.Join();
        };
    }

    /// <param name="threadCheckSumResDownloaded">Bundle names with "|" between them.</param>
    public static void PreABCheckSum(string threadCheckSumResDownloaded)
    {
        if (string.IsNullOrEmpty(threadCheckSumResDownloaded)) preABChecked = true;
        else StartThread(nameof(ThreadPreABCheckSum), stop => ThreadPreABCheckSum(threadCheckSumResDownloaded, stop));
    }

    public static void CheckSum() => StartThread(nameof(ThreadCheckSum), ThreadCheckSum);

    static void ThreadPreABCheckSum(string param, CancellationToken stop)
    {
        try
        {
            string[] names = param.Split('|', StringSplitOptions.RemoveEmptyEntries);
            // The callback lets start-up go on at the first file that fails. The finally below
            // covers the other ends, such as null lists, a text of nothing but "|" or a stop.
            if (names.Length > 0) ThreadCheckSumInternal(AssetBundleManager.hashRemote, AssetBundleManager.hashCaching, names, ".PreABCheck", false, () => preABChecked = true, stop);
        }
        finally { preABChecked = true; }
    }

    static void ThreadCheckSum(CancellationToken stop)
    {
        (hashCheck remote, hashCheck caching) = (AssetBundleManager.hashRemote, AssetBundleManager.hashCaching);
        if (remote?.list is not null) ThreadCheckSumInternal(remote, caching, remote.Names(), "", true, null, stop);
        // WaitOne gives false after 2000 ms and true once stopped, so changes that others make to
        // the caching list are saved about every two seconds for as long as the thread lives.
        do
        {
            if (caching is { isDirty: true }) AssetBundleManager.UpdateCachingFileTxt();
        }
        while (!stop.WaitHandle.WaitOne(SavePause));
    }

    public static void CheckSaveCacheFileTxt(hashCheck hc)
    {
        lock (timedSave)
        {
            // The first call passes because lastT starts at MinValue. The lock covers only the
            // clock, not the save.
            if ((DateTime.UtcNow - lastT).TotalMilliseconds <= SavePause) return;
            lastT = DateTime.UtcNow;
        }
        if (hc.isDirty) AssetBundleManager.UpdateCachingFileTxt();
    }

    /// <summary>Confirms files that match the server's list and deletes the others, but for those that a download holds.</summary>
    public static void ThreadCheckSumInternal(hashCheck hCheck, hashCheck hCachingCheck, IEnumerable<string> enu, string strDebugTipsPrefix, bool immSaveFile, Action exceptionAction, CancellationToken stop = default)
    {
        if (hCheck is null || hCachingCheck is null || enu is null) return;
        int deleted = 0, confirmed = 0, skipped = 0;
        long start = Stopwatch.GetTimestamp();
        string mark = "ThreadCheckSum" + strDebugTipsPrefix;
        foreach (string name in enu)
        {
            if (stop.IsCancellationRequested) break;
            if (immSaveFile) CheckSaveCacheFileTxt(hCachingCheck);
            long expected = hCheck.GetCheckSum(name);
            // A sum of 0 leaves nothing to compare with, and an equal one means that this version
            // was confirmed before.
            if (expected == 0 || expected == hCachingCheck.GetCheckSum(name))
            {
                skipped++;
                continue;
            }
            string path;
            bool isRight;
            try
            {
                path = GetNewCachingDataPath(name);
                if (!File.Exists(path)) continue;
                using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
                // The length is compared first, so a file of the wrong size is not read through
                // for its sum.
                isRight = file.Length == hCheck.GetSize(name) && AssetBundleManager.SumOf(file) == expected;
            }
            catch (Exception e)
            {
                exceptionAction?.Invoke();
                Log.Warning(mark + " FS: " + e);
                continue;
            }
            if (isRight)
            {
                hCachingCheck.Update(name, hCheck.GetListKeyContent(name));
                // Saves at 300, 600 and so on confirmed files, besides the timed saves above.
                if (++confirmed % CHECK_SUM_NUM == 0 && immSaveFile && hCachingCheck.isDirty) AssetBundleManager.UpdateCachingFileTxt();
                continue;
            }
            deleted++;
            // The file is closed by now, since its using ended with the try. The condition reads
            // the caching list again, because a download may have confirmed this file after it was
            // measured.
            try { FSMgr.Instance.DeleteIfFree(path, () => hCachingCheck.GetCheckSum(name) == expected); }
            catch (Exception e)
            {
                exceptionAction?.Invoke();
                Log.Error(mark + " bDiff:" + e);
            }
        }
        // The pre-check passes false for immSaveFile, so this is its only save.
        if (hCachingCheck.isDirty) AssetBundleManager.UpdateCachingFileTxt();
        string summary = string.Format("ThreadCheckSum{0} Del:{1} deal:{2} duration:{3} breakCount:{4}", strDebugTipsPrefix, deleted, confirmed, (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds, skipped);
        Dispatcher.Post(() =>
        {
            LogHelpBase.Instance.Log(mark + " End");
            LogHelpBase.Instance.PrintAll();
            Log.Info(summary);
        });
    }
}
