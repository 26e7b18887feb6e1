namespace Ostrel.Base;

/// <summary>The downloader that everybody shares.</summary>
[ScriptSlots]
public static class DownloadMgr
{
    static HttpDownload instance;

    public static HttpDownload Instance => instance ??= new HttpDownload(false);

    /// <summary>Ends its workers; the next use makes a new one.</summary>
    internal static void Forget()
    {
        instance?.Dispose();
        instance?.Wake();
        instance = null;
    }
}
