using System.Globalization;
using System.IO;
using System.Text;
using System.Threading;

namespace Ostrel.Base;

/// <summary>Copies the engine's log into files, from any thread, with one thread that writes.</summary>
[ScriptSlots]
public partial class LogDebug
{
    public class LogInfo
    {
        public string logString, stackTrace;
        public LogType type;
    }

    public static long MAX_SIZE = 5 * 1024 * 1024;
    public static uint MAX_FILE_COUNT = 50, DELETE_FILE_COUNT = 20;
    static LogDebug instance;

    int maxCachedCount = 3000;
    int checkLogIntervalTime = 2000;
    readonly object pushLogLock = new(), logSetLock = new(), logFileWriteLock = new();
    Thread writeThread;
    List<LogInfo> logSet = new(), logWritingSet = new();
    volatile bool bDestroyLog;
    // Ends the writer's pause, so that a client that closes does not wait for it.
    readonly ManualResetEventSlim destroying = new();
    FileStream logInFile;
    StreamWriter logInFileWriter;
    bool isPaused;
    readonly string logRootPath;

    LogDebug()
    {
        if (DELETE_FILE_COUNT >= MAX_FILE_COUNT) throw new InvalidOperationException("DELETE_FILE_COUNT must be below MAX_FILE_COUNT");
        logRootPath = GetLogFileRootPath();
        // The next host has a folder of its own.
        Host.ended += Destroy;
    }

    public static LogDebug Instance => instance ??= new LogDebug();

    public bool EnableLogFile { get; set; }
    public int MAX_CACHED_COUNT { set { if (value >= 1) maxCachedCount = value; } }
    public int CHECK_LOG_INTERVAL_TIME { get => checkLogIntervalTime; set => checkLogIntervalTime = value; }

    /// <summary>For the engine's log, on whatever thread logs.</summary>
    public void HandleLog(string logString, string stackTrace, LogType type)
    {
        if (!EnableLogFile) return;
        lock (pushLogLock) PushLog(logString, stackTrace, type);
    }

    public void PushLog(string logString, string stackTrace, LogType type)
    {
        if (!EnableLogFile) return;
        lock (logSetLock)
        {
            if (bDestroyLog || logSet.Count >= maxCachedCount) return;
            logSet.Add(new LogInfo { logString = logString, stackTrace = stackTrace, type = type });
            if (writeThread is not null) return;
            writeThread = Background.Start("log writer", ThreadWriteFile);
        }
    }

    public void ThreadWriteFile()
    {
        while (!bDestroyLog)
        {
            bool idle;
            lock (logSetLock)
            {
                idle = logSet.Count == 0 || logWritingSet.Count > 0;
                if (!idle) (logSet, logWritingSet) = (logWritingSet, logSet);
            }
            if (idle) destroying.Wait(Math.Max(0, checkLogIntervalTime));
            else WriteBatch();
        }
        lock (logSetLock) (logSet, logWritingSet) = (logWritingSet, logSet);
        WriteBatch();
        lock (logSetLock)
            if (writeThread == Thread.CurrentThread) writeThread = null;
    }

    void WriteBatch()
    {
        // Full storage or a removed folder: the batch is lost, the next one tries a new file. Logging it here would fill the queue for ever.
        try { WriteFile(logWritingSet); }
        catch (Exception e)
        {
            Console.Error.WriteLine("The log file cannot be written: " + e.Message);
            lock (logFileWriteLock) CloseFile();
        }
        lock (logSetLock) logWritingSet.Clear();
    }

    public void WriteFile(List<LogInfo> logSet)
    {
        if (logSet.Count == 0) return;
        lock (logFileWriteLock)
        {
            if (logInFile is not null && logInFile.Position > MAX_SIZE) CloseFile();
            if (logInFile is null)
            {
                string path = GetLogFilePath();
                CheckValidPath(path);
                logInFile = new FileStream(path, FileMode.Append, FileAccess.Write, FileShare.Read);
                logInFileWriter = new StreamWriter(logInFile, new UTF8Encoding(true), 65536);
            }
            foreach (LogInfo info in logSet)
                logInFileWriter.Write(info.type + info.logString + "\n" + info.stackTrace + "\n");
            logInFileWriter.Flush();
        }
    }

    void CloseFile()
    {
        try { logInFileWriter?.Dispose(); }
        catch (IOException) { }
        logInFile = null;
        logInFileWriter = null;
    }

    public string GetLogFileRootPath() => (BaseLoader.GetBasePersistentUrl() + "/Log/").Replace("file://", "");
    public string GetLogFilePath() => logRootPath + DateTime.Now.ToString("yyyy-MM-dd.HH-mm-ss-ff", CultureInfo.InvariantCulture) + ".log";
    public string GetCurrentLogFilePath() => logInFile?.Name;
    public void CheckValidPath(string filePath) => Directory.CreateDirectory(Path.GetDirectoryName(filePath));
    public void OnApplicationPause(bool paused) => isPaused = paused;

    /// <summary>What waits is written before this returns; the next use of <see cref="Instance"/> makes a new, switched-off logger.</summary>
    public void Destroy()
    {
        instance = null;
        // Under the lock, or an entry that is just coming in would start another writer, with a file that nobody closes.
        lock (logSetLock) bDestroyLog = true;
        destroying.Set();
        readThread?.Join();
        readThread = null;
        writeThread?.Join();
        writeThread = null;
        lock (logFileWriteLock) CloseFile();
    }
}
