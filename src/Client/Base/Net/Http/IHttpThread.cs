namespace Ostrel.Base;

/// <summary>The workers of a downloader.</summary>
public interface IHttpThread
{
    void Start(HttpDownload mgr);
    void Stop();
    bool IsRunning();

    /// <summary>Tells them of new tasks.</summary>
    void SetEvent();
    void Run(object o);
}
