using System.IO;

namespace Ostrel.Base;

/// <summary>One transfer with blocking reads.</summary>
[ScriptSlots]
public class HttpRequest
{
    public HttpHeader HttpHeaders { get; set; } = new();
    public int Timeout { get; set; } = 5;

    byte[] m_cache;

    /// <summary>Bytes of the body that came with the header and wait at the front of the cache.</summary>
    int m_nCacheLength;
    WebRequest m_webRequest;
    Task m_task;

    internal static WebRequest Transport(Uri uri) => uri.Scheme switch
    {
        "http" => new HttpSocket(),
        "https" => new HttpsSocket(),
        _ => throw new NotSupportedException("Downloads need http or https: " + uri.Scheme),
    };

    /// <summary>Connects, asks and reads the header into the lent buffer.</summary>
    public int HttpDownload(Task task, byte[] buffer)
    {
        (m_task, m_cache, m_nCacheLength) = (task, buffer, 0);
        // Others were marked when they left the queue.
        if (task.State == TASK_STATE.Ready) task.State = TASK_STATE.Downloading;
        var uri = new Uri(task.Url);
        m_webRequest = Transport(uri);
        m_webRequest.SetTimeout(Timeout);
        if (!m_webRequest.Connect(uri, task)) return (int)WEB_REQ_CODE.ConnectFailure;
        SendHead(uri);
        return (int)(ParseHead() ? HttpHeaders.Verdict : WEB_REQ_CODE.HeadError);
    }

    public void SendHead(Uri uri)
    {
        byte[] text = HttpUtil.BuildHeaders(uri, m_task, HttpHeaders.Cookies?.ToString());
        for (int sent = 0; sent < text.Length;) sent += m_webRequest.SendData(text, sent, text.Length - sent);
    }

    /// <summary>False when the server hangs up within the header, or a line of it is longer than the buffer.</summary>
    public bool ParseHead()
    {
        if (m_webRequest is null) return false;
        for (int lineEnds = 0; lineEnds < 2;)
        {
            int count = m_nCacheLength == m_cache.Length ? 0 : m_webRequest.RecvData(m_cache, m_nCacheLength, m_cache.Length - m_nCacheLength);
            if (count <= 0) return false;
            int read = HttpUtil.ReadLines(m_cache, m_nCacheLength, m_nCacheLength + count, ref lineEnds, HttpHeaders);
            m_nCacheLength += count - read;
            Array.Copy(m_cache, read, m_cache, 0, m_nCacheLength);
        }
        return true;
    }

    public int ReadData(byte[] buffer, int offset, int size)
    {
        if (m_nCacheLength < 1)
        {
            int read = m_webRequest.RecvData(buffer, offset, size);
            return read > 0 ? read : throw new EndOfStreamException("The server ended the connection within the file");
        }
        int count = Math.Min(size, m_nCacheLength);
        Array.Copy(m_cache, 0, buffer, offset, count);
        m_nCacheLength -= count;
        Array.Copy(m_cache, count, m_cache, 0, m_nCacheLength);
        return count;
    }

    public long GetResponseCode() => HttpHeaders.ResponseStatusCode;
    public long GetContentLength() => HttpHeaders.ContentLength;
    public void Close() => m_webRequest?.Close();
}
