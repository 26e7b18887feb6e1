namespace Ostrel.Base;

/// <summary>Queues downloads and gives them to its workers in order.</summary>
[ScriptSlots]
public class HttpDownload
{
    readonly Dictionary<uint, Task> m_task = new();
    readonly LinkedList<uint> m_lst = new();
    readonly object m_dictLocker = new();
    readonly IHttpThread m_ThreadMgr;
    uint m_ID;

    /// <param name="bAsync">One thread with callbacks in place of a thread a transfer.</param>
    public HttpDownload(bool bAsync)
    {
        m_ThreadMgr = bAsync ? new HttpThreadA() : new HttpThread();
        m_ThreadMgr.Start(this);
    }

    public uint Request(string url, string path, DownloadHandler handler, long startPos, long endPos)
    {
        PrintReq("Request", url);
        return Queue(ReqTask(url, path, handler, startPos, endPos));
    }

    /// <summary>A task that is not queued yet.</summary>
    public Task ReqTask(string url, string path, DownloadHandler handler, long startPos, long endPos) => new(url, path, handler, ++m_ID, startPos, endPos);

    public uint Request(Task task)
    {
        PrintReq("RequestTask", task.Url);
        return Queue(task);
    }

    uint Queue(Task task)
    {
        lock (m_dictLocker)
        {
            m_task[task.ID] = task;
            m_lst.AddLast(task.ID);
        }
        m_ThreadMgr.SetEvent();
        return task.ID;
    }

    /// <summary>The next task for a worker; null when none waits.</summary>
    public Task GetTask()
    {
        lock (m_dictLocker)
            while (m_lst.First is { } first)
            {
                m_lst.RemoveFirst();
                if (!m_task.TryGetValue(first.Value, out Task task)) continue;
                // One that was canceled before its start stays so, and its worker reports it.
                if (task.State != TASK_STATE.Canceling) task.State = TASK_STATE.Downloading;
                return task;
            }
        return null;
    }

    public void CancelRequest(uint id)
    {
        lock (m_dictLocker)
            if (m_task.TryGetValue(id, out Task task) && task.State is TASK_STATE.Ready or TASK_STATE.Downloading) task.State = TASK_STATE.Canceling;
    }

    public void RemoveTask(uint id) { lock (m_dictLocker) m_task.Remove(id); }

    public void Dispose() => m_ThreadMgr.Stop();

    /// <summary>Lets the workers that wait see that they should end.</summary>
    internal void Wake() => m_ThreadMgr.SetEvent();

    public static void PrintReq(string mark, string url)
    {
        if (Config.EnableHttpDownloadLog) StringEx.PrintError(null, mark, url);
    }
}
