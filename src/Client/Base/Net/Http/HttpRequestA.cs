/*
 * Runs a download as a chain of callbacks: connect, send the request, receive the header, receive
 * the body. Each callback passes through Continue, which ends the transfer on a stop, a cancel or
 * an error and otherwise starts the next operation. One buffer serves the request, the header and
 * the body in turn, so only one operation may be in flight. Success and failure both go through
 * End, which tells the handler, clears the object and signals the event by which HttpThreadA
 * learns that the place is free.
 */
using System.IO;
using System.Threading;

namespace Ostrel.Base;

/// <summary>A place for one transfer at a time, driven by the callbacks of its connection.</summary>
[ScriptSlots]
public class HttpRequestA
{
    const int BufferSize = 10240;

    public HttpHeader HttpHeaders { get; set; }
    public int Timeout { get; set; } = 5;

    readonly byte[] m_cache = new byte[BufferSize];
    readonly AutoResetEvent m_event;
    readonly HttpThreadA m_httpThreadA;

    /// <summary>Valid bytes of the buffer, and how many were sent or where the next ones go.</summary>
    int m_nCacheLength, m_nCacheOffset;

    /// <summary>Line ends in a row within the header.</summary>
    int m_nHeadTimes;
    WebRequest m_webRequest;
    Task m_task;
    bool m_bHeadOk;
    /// <summary>
    /// Volatile because the thread in HttpThreadA.Run reads it while callbacks clear it on other
    /// threads.
    /// </summary>
    volatile bool m_bRunning;

    public HttpRequestA(AutoResetEvent autoEvent, HttpThreadA httpThreadA)
    {
        (m_event, m_httpThreadA) = (autoEvent, httpThreadA);
        Init();
    }

    public void Init()
    {
        HttpHeaders = new HttpHeader();
        m_nCacheLength = m_nCacheOffset = m_nHeadTimes = 0;
        m_webRequest = null;
        m_task = null;
        m_bHeadOk = m_bRunning = false;
    }

    public bool IsRunning() => m_bRunning;
    public long GetResponseCode() => HttpHeaders.ResponseStatusCode;
    public long GetContentLength() => HttpHeaders.ContentLength;

    public void AsyncHttpDownload(Task task)
    {
        m_task = task;
        // Others were marked when they left the queue.
        if (task.State == TASK_STATE.Ready) task.State = TASK_STATE.Downloading;
        m_bRunning = true;
        Uri uri;
        try
        {
            uri = new Uri(task.Url);
            m_webRequest = HttpRequest.Transport(uri);
        }
        catch (Exception e)
        {
            // A bad address or scheme ends like any other failure, so the event is still signalled
            // and the slot is not lost.
            OnError((int)WEB_REQ_CODE.Exception, e.Message, 0);
            return;
        }
        m_webRequest.SetTimeout(Timeout);
        if (!m_webRequest.Connect(uri, task, ConnectCallback)) Report(WEB_REQ_CODE.ConnectFailure, 0);
    }

    void Report(WEB_REQ_CODE code, int place) => OnError((int)code, code.Text(), place);

    /// <summary>Goes on unless the transfer must end here.</summary>
    void Continue(int place, Action next)
    {
        if (m_httpThreadA.IsStoped()) Report(WEB_REQ_CODE.ThreadStop, place);
        else if (m_task.State == TASK_STATE.Canceling) Report(WEB_REQ_CODE.TaskCanceled, place);
        else if (m_webRequest.GetErrorCode() != 0) OnError(m_webRequest.GetErrorCode(), m_webRequest.GetErrorDesc(), 0);
        else
        {
            // Runs on a thread of the pool, where an exception would end the client.
            try { next(); }
            catch (Exception e) { OnError((int)WEB_REQ_CODE.Exception, e.Message, 0); }
        }
    }

    void Started(bool hasStarted)
    {
        // The next step comes only from a callback, so an operation that did not start has to end
        // the transfer here.
        if (!hasStarted) OnError(m_webRequest.GetErrorCode(), m_webRequest.GetErrorDesc(), 0);
    }

    public void ConnectCallback(IAsyncResult ar) => Continue(1, () =>
    {
        BuildHead(((WebRequestAsyncObject)ar.AsyncState).Uri);
        Started(m_webRequest.SendData(m_cache, 0, m_nCacheLength, SendCallback));
    });

    public void BuildHead(Uri uri)
    {
        byte[] text = HttpUtil.BuildHeaders(uri, m_task, HttpHeaders.Cookies?.ToString());
        if (text.Length > m_cache.Length) throw new InvalidDataException("The address is too long");
        text.CopyTo(m_cache, 0);
        (m_nCacheLength, m_nCacheOffset) = (text.Length, 0);
    }

    public void SendCallback(IAsyncResult ar) => Continue(2, () =>
    {
        // A send may take only part of the request. With 300 bytes to send and 200 taken, the
        // offset becomes 200 and the next send asks for the last 100.
        m_nCacheOffset += ((WebRequestAsyncObject)ar.AsyncState).RetLength;
        if (m_nCacheOffset < m_nCacheLength) Started(m_webRequest.SendData(m_cache, m_nCacheOffset, m_nCacheLength - m_nCacheOffset, SendCallback));
        else
        {
            // The request is out, so its buffer is emptied for the answer.
            m_nCacheLength = m_nCacheOffset = 0;
            Started(m_webRequest.RecvData(m_cache, 0, m_cache.Length, RecvCallback));
        }
    });

    public void RecvCallback(IAsyncResult ar) => Continue(3, () =>
    {
        int count = ((WebRequestAsyncObject)ar.AsyncState).RetLength;
        if (count <= 0) throw new EndOfStreamException("The server ended the connection within the " + (m_bHeadOk ? "file" : "header"));
        m_nCacheLength += count;
        // ParseHead gives 0 both for an unfinished header and for an accepted one; m_bHeadOk tells
        // the two apart below.
        if (!m_bHeadOk && ParseHead() is not 0 and var refused)
        {
            OnError(refused, WEB_REQ_CODE_DESC.GetCodeDesc(refused), (int)GetResponseCode());
            return;
        }
        if (m_bHeadOk)
        {
            m_task.Size = GetContentLength();
            // Bytes past the announced size are cut off. With 1000 of 1200 bytes delivered and 500
            // in the buffer, the handler gets 200. After a false result End has already cleared
            // m_task, so nothing may touch it.
            if (m_nCacheLength >= 1 && !OnDataStream(m_cache, (int)Math.Min(m_nCacheLength, m_task.Size - m_task.Length))) return;
            if (m_task.Length >= m_task.Size)
            {
                OnFinished();
                return;
            }
        }
        // Delivered body bytes empty the buffer, so it is full here only when a header line has no
        // end in it. Receiving into no room would look like a hang-up.
        if (m_nCacheLength == m_cache.Length) throw new InvalidDataException("The server's header has a line that is too long");
        Started(m_webRequest.RecvData(m_cache, m_nCacheOffset, m_cache.Length - m_nCacheLength, RecvCallback));
    });

    /// <summary>Takes the lines that are complete; 0 while more must come and when the answer is fine.</summary>
    public int ParseHead()
    {
        if (m_webRequest is null) return (int)WEB_REQ_CODE.SystemError;
        int read = HttpUtil.ReadLines(m_cache, m_nCacheOffset, m_nCacheLength, ref m_nHeadTimes, HttpHeaders);
        // The unfinished rest moves to the front and the next bytes go behind it. If 480 of 500
        // bytes were complete lines, 20 stay and both numbers become 20. Once the header is
        // complete, the rest is the start of the body.
        m_nCacheLength = m_nCacheOffset = m_nCacheLength - read;
        Array.Copy(m_cache, read, m_cache, 0, m_nCacheLength);
        m_bHeadOk = m_nHeadTimes >= 2;
        return m_bHeadOk ? (int)HttpHeaders.Verdict : 0;
    }

    public bool OnDataStream(byte[] buffer, int len)
    {
        // Counted before the call, so the handler sees a length that includes these bytes.
        m_task.Length += len;
        try { m_task.Handler.OnDataStream(m_task, buffer, len); }
        catch (Exception e)
        {
            OnError((int)WEB_REQ_CODE.SystemError, e.Message, 0);
            return false;
        }
        m_nCacheLength = m_nCacheOffset = 0;
        return true;
    }

    void End(TASK_STATE state, Action<Task> tell)
    {
        // Set first, so that the handler finds the final state. Close has to come last because it
        // clears m_task.
        m_task.State = state;
        // The place must be free for the next transfer, whatever the handler does.
        try { tell(m_task); }
        catch (Exception e) { Dispatcher.Post(() => Log.Warning(e.ToString())); }
        Close();
    }

    public void OnFinished() => End(TASK_STATE.Finished, task => task.Handler.OnFinished(task));

    public void OnError(int code, string desc, int errorID) =>
        End(code == (int)WEB_REQ_CODE.TaskCanceled ? TASK_STATE.Canceled : TASK_STATE.Error, task => task.Handler.OnError(task, code, desc + "@" + errorID));

    public void Close()
    {
        m_webRequest?.Close();
        // Must come before the signal: once the event is set, the other thread may start a new
        // transfer here, and a later Init would wipe it.
        Init();
        m_event.Set();
    }
}
