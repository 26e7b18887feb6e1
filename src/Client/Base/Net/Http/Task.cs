namespace Ostrel.Base;

/// <summary>One download, shared by who asked for it, the downloader and the worker that runs it.</summary>
[ScriptSlots]
public class Task(string url, string path, DownloadHandler handler, uint id, long startPos, long endPos)
{
    /// <summary>From 1 upwards; 0 means no task.</summary>
    public uint ID { get; set; } = id;
    public string Url { get; set; } = url;
    public string Path { get; set; } = path;

    /// <summary>What the server announced; 0 before its header is read.</summary>
    public long Size { get; set; }

    /// <summary>What has arrived of it.</summary>
    public long Length { get; set; }
    public long StartPos { get; set; } = startPos;

    /// <summary>The last byte; below the start it means to the end.</summary>
    public long EndPos { get; set; } = endPos;
    public DownloadHandler Handler { get; set; } = handler;
    public TASK_STATE State { get; set; }
}
