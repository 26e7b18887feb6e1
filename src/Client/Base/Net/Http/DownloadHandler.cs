namespace Ostrel.Base;

/// <summary>Takes what a download brings, on a worker thread.</summary>
public interface DownloadHandler
{
    /// <param name="task">The download.</param>
    /// <param name="data">Used again as soon as the call returns.</param>
    /// <param name="length">How many bytes of it are new.</param>
    void OnDataStream(Task task, byte[] data, int length);
    void OnFinished(Task task);
    void OnError(Task task, int errorcode, string errordesc);
}
