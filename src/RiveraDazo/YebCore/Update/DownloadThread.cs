using System.Net;
using System.Threading;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Update;

/// <summary>Downloads some of an update's files, one after the other, on a thread of its own.</summary>
public class DownloadThread(ResDownloader parent)
{
    const int MillisecondsToWait = 10000;
    const int PieceSize = 131072;

    readonly ResDownloader _parent = parent;
    readonly List<AssetInfo> _tasks = new();
    readonly string _baseUrl = parent.GetBaseUrl();
    readonly CancellationTokenSource stop = new();
    Thread _thread;

    public bool IsThreadEnd => _thread is not { IsAlive: true };

    public void AddTask(AssetInfo entry) => _tasks.Add(entry);

    public void Start() => _thread = Background.Start("Update download", ThreadingDownload);

    /// <summary>Breaks off. Nothing more is heard of it.</summary>
    public void Dispose() => stop.Cancel();

    void ThreadingDownload()
    {
        foreach (AssetInfo task in _tasks)
        {
            if (stop.IsCancellationRequested) return;
            string address = _baseUrl + task.bundleName, error;
            try { error = Download(address, task); }
            catch (Exception e) { error = "download error" + e + ",download file " + address + " is error"; }
            // Nothing can be broken off in between: its successor counts anew.
            lock (_parent.results)
                if (!stop.IsCancellationRequested) _parent.SetDownloadResult(task.bundleName, error.Length == 0, error);
        }
    }

    /// <returns>What went wrong; empty when the file is there.</returns>
    string Download(string address, AssetInfo task)
    {
        (HttpStatusCode status, byte[] body) = WebConnections.Get(address, MillisecondsToWait, PieceSize, task.fileSize, stop.Token);
        if (body is null) return address + " response is error : httpResponse.StatusCode  " + status;
        if (body.Length != task.fileSize) return address + " size is error : down is " + body.Length + "   server is " + task.fileSize;
        return _parent.SaveAssetBundleFile(body, task.bundleName) ? "" : address + " save is error";
    }
}
