/*
 * Runs blocking downloads on a fixed set of threads that share one event and the queue of
 * HttpDownload. A woken worker takes tasks until the queue is empty, passing the signal on with
 * each, then waits again. Do carries one task from connection to its final report, and Run then
 * removes it from the queue's table.
 */
using System.Threading;

namespace Ostrel.Base;

/// <summary>Workers that each run one transfer at a time.</summary>
[ScriptSlots]
public class HttpThread : IHttpThread
{
    const int m_threadNum = 5, BufferSize = 102400;

    readonly List<Thread> m_threadLst = new();
    readonly AutoResetEvent m_autoResetEvent = new(true);
    volatile bool m_Stop;

    public void Start(HttpDownload mgr)
    {
        m_Stop = false;
        // A second call starts no more threads; it only withdraws a stop.
        if (m_threadLst.Count > 0) return;
        for (int i = 0; i < m_threadNum; i++) m_threadLst.Add(Background.Start("Download " + i, () => Run(mgr)));
    }

    /// <summary>
    /// Only sets the flag. Workers that wait on the event notice it after a SetEvent, which wakes
    /// one, and each wakes the next as it leaves.
    /// </summary>
    public void Stop() => m_Stop = true;
    public bool IsRunning() => m_threadLst.Exists(thread => thread.IsAlive);
    public void SetEvent() => m_autoResetEvent.Set();

    public void Run(object o)
    {
        var mgr = (HttpDownload)o;
        // One buffer holds the body pieces for handlers, the other the header and what came with
        // it. Both are used again for each transfer of this worker.
        byte[] buffer = new byte[BufferSize], head = new byte[BufferSize];
        do
        {
            m_autoResetEvent.WaitOne();
            while (!m_Stop && mgr.GetTask() is { } task)
            {
                // Several requests may leave just one signal, as the event does not count. Each
                // worker that gets a task therefore wakes another to look for more.
                SetEvent();
                try { Do(task, buffer, head); }
                catch (Exception e)
                {
                    string text = string.Format("Run, task.Url:{0}, task.Length:{1}, task.ID:{2} {3}", task.Url, task.Length, task.ID, e);
                    Dispatcher.Post(() => Log.Error(text));
                    Report(task, WEB_REQ_CODE.Exception, e.Message);
                }
                mgr.RemoveTask(task.ID);
            }
        }
        while (!m_Stop);
        // The next one that waits has to end as well.
        SetEvent();
    }

    static void Report(Task task, WEB_REQ_CODE code, string text)
    {
        task.State = code == WEB_REQ_CODE.TaskCanceled ? TASK_STATE.Canceled : TASK_STATE.Error;
        // On a thread of its own, where an exception would end the client.
        Guard.Run(() => task.Handler.OnError(task, (int)code, text));
    }

    /// <summary>Runs one transfer; false when it failed before the body.</summary>
    public bool Do(Task task, byte[] buffer, byte[] bufferCache)
    {
        var request = new HttpRequest();
        try
        {
            if (task.State == TASK_STATE.Canceling)
            {
                Report(task, WEB_REQ_CODE.TaskCanceled, WEB_REQ_CODE.TaskCanceled.Text());
                return false;
            }
            var code = (WEB_REQ_CODE)request.HttpDownload(task, bufferCache);
            if (code != WEB_REQ_CODE.Success)
            {
                Report(task, code, code == WEB_REQ_CODE.HttpError ? code.Text() + ":" + request.GetResponseCode() : code.Text());
                return false;
            }
            task.Size = request.GetContentLength();
            while (task.Length < task.Size)
            {
                if (m_Stop)
                {
                    Report(task, WEB_REQ_CODE.ThreadStop, WEB_REQ_CODE.ThreadStop.Text());
                    return true;
                }
                // Never asks for more than is missing: 250000 bytes come in reads of at most
                // 102400, 102400 and, if those were full, 45200.
                int count = request.ReadData(buffer, 0, (int)Math.Min(buffer.Length, task.Size - task.Length));
                // Checked after the read, which may block for long, so bytes that arrive after a
                // cancel are not handed on.
                if (task.State == TASK_STATE.Canceling)
                {
                    Report(task, WEB_REQ_CODE.TaskCanceled, WEB_REQ_CODE.TaskCanceled.Text());
                    return true;
                }
                task.Length += count;
                task.Handler.OnDataStream(task, buffer, count);
            }
            task.State = TASK_STATE.Finished;
            task.Handler.OnFinished(task);
        }
        catch (Exception e) { Report(task, WEB_REQ_CODE.Exception, e + e.Message); }
        finally { request.Close(); }
        return true;
    }
}
