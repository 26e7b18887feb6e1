using System.Globalization;
using System.IO;
using System.Threading;
using Common;

namespace Ostrel.Base;

/// <summary>
/// Brings bundles into the folder of downloads, in the background: goes on from what is on disk, and keeps only files that
/// match the server's list.
/// </summary>
[ScriptSlots]
public partial class BgDownloadMgr : DownloadHandler
{
    const int WrongFile = -11, Canceled = -121;

    /// <summary>Told in place of other errors when the disk did not take what came.</summary>
    internal const int NotKept = -12;
    const string RangeRefused = "416";

    public delegate void DownloadProgressEventHandler(int curNum, int totalNum);
    public delegate void DownloadErrorEventHandler(string abname, string url, int errcode, string errorDes);
    public delegate void DownloadFinishEventHandler(string abname);
    public delegate void DownloadCancleEventHandler(string abname);

    static BgDownloadMgr instance;

    /// <summary>Addresses are asked for without encryption.</summary>
    public static bool useHttp;

    /// <summary>Kept for its listeners; single files say nothing about a total.</summary>
    public static event DownloadProgressEventHandler OnDownloadProgressChanged { add { } remove { } }
    public static event DownloadErrorEventHandler OnDownloadTaskError;
    public static event DownloadFinishEventHandler OnDownloadTaskFinish;
    public static event DownloadCancleEventHandler OnDownloadTaskCancle;

    internal static void ForgetListeners() => (OnDownloadTaskError, OnDownloadTaskFinish, OnDownloadTaskCancle) = (null, null, null);

    readonly SafeDictionary<uint, DownloadData> taskList = new(100);
    readonly SafeDictionary<string, bool> downloadList = new();
    readonly SafeDictionary<string, uint> taskIDList = new();

    public int totalNum;

    public static BgDownloadMgr Instance => instance ??= new BgDownloadMgr();

    public void RegisterLoadingProgressChangedHandler(DownloadProgressEventHandler handler) => OnDownloadProgressChanged += handler;
    public void UnRegisterLoadingProgressChangedHandler(DownloadProgressEventHandler handler) => OnDownloadProgressChanged -= handler;
    public void RegisterDownloadErrorHandler(DownloadErrorEventHandler handler) => OnDownloadTaskError += handler;
    public void UnRegisterDownloadErrorHandler(DownloadErrorEventHandler handler) => OnDownloadTaskError -= handler;
    public void RegisterDownloadFinishHandler(DownloadFinishEventHandler handler) => OnDownloadTaskFinish += handler;
    public void UnRegisterDownloadFinishHandler(DownloadFinishEventHandler handler) => OnDownloadTaskFinish -= handler;
    public void RegisterDownloadCancleHandler(DownloadCancleEventHandler handler) => OnDownloadTaskCancle += handler;
    public void UnRegisterDownloadCancleHandler(DownloadCancleEventHandler handler) => OnDownloadTaskCancle -= handler;

    public void Start() => BgDownloadFileMgr.InitCachingFileMgr();

    public uint GetTask(string abName) => !string.IsNullOrEmpty(abName) && taskIDList.TryGetValue(abName, out uint id) ? id : 0;

    public void Request(string assetbundleName)
    {
        if (GetTask(assetbundleName) is not 0 and var running)
            GameObjectPool.PrintError(string.Format("Double Request Download ttid:{0}, {1}", running, assetbundleName));
        else if (Prepare(assetbundleName, false) is { } data)
        {
            (Task task, data.mTask) = (data.mTask, null);
            DownloadMgr.Instance.Request(task);
        }
    }

    /// <summary>A download that its record starts; null when there is nothing to download.</summary>
    public DownloadData RequestObj(string assetbundleName, bool forceRemote) => Prepare(assetbundleName, forceRemote);

    DownloadData Prepare(string name, bool forceRemote)
    {
        if (AssetBundleManager.hashRemote is not { } remote) return null;
        DownloadData Refuse(bool isFault, string text)
        {
            if (isFault) Log.Warning(text + name);
            else Log.Info(text + name);
            Guard.Each(OnDownloadTaskCancle, one => one(name));
            return null;
        }
        if (string.IsNullOrEmpty(name)) return Refuse(false, "Request assetbundleName is Null");
        if (!forceRemote && AssetBundleManager.IsLocalFile(name)) return Refuse(false, "Request file is Exit:");
        if (!AssetBundleManager.IsInRemote(name)) return Refuse(true, "Request BackgroundDownload IsNotInHashRemote");
        string stored = AssetBundleManager.GetEncryAssetBundleName(name);
        string path = BgDownloadFileMgr.GetNewCachingDataPath(stored), url = AssetBundleManager.GetResUrlOffset(stored);
        if (useHttp) url = url.Replace("https", "http");
        FileStream file = FSMgr.Instance.Get(path);
        if (file is null) return Refuse(true, "Request BackgroundDownload fs == null");
        if (downloadList.TryGetValue(name, out bool wasAsked) && wasAsked) Log.Warning("downloadList ContainsKey:" + name);
        downloadList[name] = true;
        // The last byte on disk is fetched again, so that a file that is complete gets an answer and its check too.
        Task task = DownloadMgr.Instance.ReqTask(url, "", this, Math.Max(0, file.Length - 1), -1);
        var data = new DownloadData(task.ID, url, path, file, name, remote.GetCheckSum(stored), task) { recLength = remote.GetSize(stored) };
        taskList[task.ID] = data;
        taskIDList[name] = task.ID;
        return data;
    }

    public void CloseFileStream(DownloadData data)
    {
        // The worker and who cancels may come at once, and a second return would take the stream from its next holder.
        if (Interlocked.Exchange(ref data.DataFs, null) is not { } file) return;
        FSMgr.Instance.Return(data.FullPath, file);
    }

    /// <summary>A listener may have asked for the same bundle again, and then the name belongs to the new task.</summary>
    void Forget(DownloadData data)
    {
        taskList.Remove(data.Taskid);
        if (GetTask(data.AbName) == data.Taskid) taskIDList.Remove(data.AbName);
    }

    static void Drop(DownloadData data)
    {
        DownloadMgr.Instance.CancelRequest(data.Taskid);
        DownloadMgr.Instance.RemoveTask(data.Taskid);
    }

    /// <summary>What has arrived stays on disk, and the next request goes on from there.</summary>
    public void CancleTask(string abName)
    {
        if (!taskList.TryGetValue(GetTask(abName), out DownloadData data)) return;
        Drop(data);
        CloseFileStream(data);
        Forget(data);
        Failed(abName);
        Guard.Each(OnDownloadTaskError, one => one(data.AbName, data.Url, Canceled, "检测超时，主动取消任务"));
    }

    void Failed(string name) { if (downloadList.ContainsKey(name)) downloadList[name] = false; }

    public void Dispose()
    {
        taskList.IterExe((_, data) =>
        {
            Drop(data);
            CloseFileStream(data);
        });
        taskList.Clear();
        downloadList.Clear();
        taskIDList.Clear();
        instance = null;
    }

    public void OnDataStream(Task task, byte[] data, int length)
    {
        if (!taskList.TryGetValue(task.ID, out DownloadData record)) return;
        if (record.Length == 0) record.Length = task.Size + task.StartPos;
        if (length <= 0 || record.DataFs is not { } file) return;
        if (record.recLength > 0 && task.StartPos + task.Length > record.recLength)
        {
            // Without a limit, a server could fill the disk.
            record.isUseless = true;
            throw new InvalidDataException("The server sends more than the " + record.recLength + " bytes that its list names");
        }
        try
        {
            long position = task.StartPos + task.Length - length;
            if (file.Position != position) file.Seek(position - file.Position, SeekOrigin.Current);
            file.Write(data, 0, length);
            record.Offset += length;
        }
        catch (Exception e) when (taskList.ContainsKey(task.ID))
        {
            // Canceled in the middle of a chunk, the transfer ends with the exception; otherwise the check finds the gap.
            record.isNotKept = true;
            string text = string.Format("BackgroundHttpError OnDataStream:taskid:{0},url:{1},mOffset:{2},length:{3},e:{4}", task.ID, task.Url, LengthOf(record), length, e.Message + e.StackTrace);
            Dispatcher.Post(() => Log.Error(text));
        }
    }

    static string LengthOf(DownloadData record)
    {
        try { return record.DataFs?.Length.ToString(CultureInfo.InvariantCulture) ?? ""; }
        catch (Exception e) when (e is ObjectDisposedException or IOException) { return ""; }
    }

    public void OnFinished(Task task)
    {
        if (!taskList.TryGetValue(task.ID, out DownloadData data) || data.DataFs is not { } file) return;
        long length = file.Length;
        string error = "";
        bool isWhole = length == data.recLength;
        if (isWhole)
        {
            try
            {
                data.CrcCalculator = AssetBundleManager.SumOf(file);
                isWhole = data.isValid();
            }
            catch (Exception e)
            {
                isWhole = false;
                data.isNotKept = true;
                error = e.ToString();
            }
        }
        // Canceled while it was measured: its end was told then, and what is on disk stays for the next request.
        if (!taskList.ContainsKey(task.ID)) return;
        if (isWhole)
        {
            // Before the event, so that its listeners find the bundle.
            AssetBundleManager.SaveCachingHash(data.AbName);
            Dispatcher.Post(() =>
            {
                if (data.Offset != length && data.Offset != length + 1)
                    Log.Error(string.Format("BackgroundHttpFinish:id:{0},url:{1},Length:{2},Offset:{3},fsLength:{4}", data.Taskid, data.Url, data.Length, data.Offset, length));
                CloseFileStream(data);
                Forget(data);
                Guard.Each(OnDownloadTaskFinish, one => one(data.AbName));
            });
            return;
        }
        CloseFileStream(data);
        Forget(data);
        FSMgr.Instance.DeleteIfFree(data.FullPath);
        string text = string.Format("crc校验不通过{0}|{1}|{2} recLength:{3} flen:{4} {5}", data.FullPath, data.Crc, data.CrcCalculator, data.recLength, length, error);
        Dispatcher.Post(() => Guard.Each(OnDownloadTaskError, one => one(data.AbName, data.Url, data.isNotKept ? NotKept : WrongFile, text)));
    }

    public void OnError(Task task, int errorcode, string errordesc)
    {
        if (!taskList.TryGetValue(task.ID, out DownloadData data)) return;
        Failed(data.AbName);
        Dispatcher.Post(() =>
        {
            // Canceled meanwhile: its end was told then.
            if (!taskList.ContainsKey(data.Taskid)) return;
            Log.Warning(Clock.realtimeSinceStartup.ToString(CultureInfo.InvariantCulture) + string.Format("-BackgroundHttpError:id:{0},url:{1},errorcode:{2},errordesc:{3}", data.Taskid, data.Url, errorcode, errordesc));
            CloseFileStream(data);
            // What is on disk doesn't fit the server's file. It goes before the event, whose listeners may ask again.
            if (data.isUseless || errordesc.EndsWith(RangeRefused, StringComparison.Ordinal)) FSMgr.Instance.DeleteIfFree(data.FullPath);
            Guard.Each(OnDownloadTaskError, one => one(data.AbName, data.Url, errorcode, errordesc));
            Forget(data);
        });
    }
}
