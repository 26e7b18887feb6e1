/*
 * Runs one GET away from the caller's thread and passes the body to a handler piece by piece.
 * Request starts two things side by side: Exchange, which asks and then reads, and a timer that
 * calls Watch. Whichever ends the transfer goes through Release, which tells the handler and
 * clears m_pHandler. From then on the null handler means that all is over, and later errors and
 * bytes are dropped. The byte count and the stop signal are not reset, so each request needs an
 * object of its own.
 */
using System.IO;
using System.Net;
using System.Net.Http;
using System.Threading;

namespace Ostrel.Base;

/// <summary>A GET that works on threads of its own, with a watch that ends it when nothing came for half a minute.</summary>
[ScriptSlots]
public class CHTTPWebRequest : IRequest
{
    const int BUFFER_SIZE = 131072;
    const int REQUESTTIMEOUT = 30000;
    const int REQUESTINTERVA = 1000;
    const int MostConnections = 5;
    const uint TimedOut = 6;

    /// <summary>
    /// Shared by the requests of this class, so a sixth one to the same server waits for a free
    /// connection while its own limits already run. The client's timeout is off because Ask sets
    /// one for each request.
    /// </summary>
    static readonly HttpClient client = new(new SocketsHttpHandler { UseProxy = false, UseCookies = false, MaxConnectionsPerServer = MostConnections })
    {
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>
    /// Filled anew by each read, so a handler must copy what it wants to keep.
    /// </summary>
    readonly byte[] _data = new byte[BUFFER_SIZE];
    readonly byte[] emptyBytes = [];

    // Held while the handler is fed, so that watch and reader never meet there and only one of them ends the transfer.
    readonly object gate = new();
    readonly CancellationTokenSource stop = new();
    string m_strFileUrl = "";
    HTTP_Response_Handler m_pHandler;
    int m_nTimeoutCount;
    Timer m_Timer;
    long m_totalByteLength, m_downloadedLenth;

    public virtual bool Request(EMHTTP_METHOD RequestType, string strFileUrl, HTTP_Response_Handler handler, int timeout)
    {
        // Throws on an address that cannot be parsed, before anything is started that would need
        // undoing.
        var address = new Uri(strFileUrl);
        if (address.Scheme != Uri.UriSchemeHttp && address.Scheme != Uri.UriSchemeHttps) throw new NotSupportedException("Not a web address: " + strFileUrl);
        m_strFileUrl = strFileUrl;
        m_pHandler = handler;
        Host.ended += Abandon;
        // The gate holds Watch back until the field is set, so that Release finds the timer to
        // dispose.
        lock (gate) m_Timer = Background.Every(TimeSpan.FromMilliseconds(REQUESTINTERVA), Watch);
        // Negative means the usual 30 seconds, 15 becomes 15000 ms, and 0 sets no limit on the
        // wait for the headers, though Watch still counts.
        Background.Run(() => Exchange(address, timeout < 0 ? REQUESTTIMEOUT : timeout * 1000));
        return true;
    }

    /// <summary>The client ends: nobody waits for the answer any more.</summary>
    void Abandon()
    {
        lock (gate)
        {
            // Cleared first, so that Release does not call CompleteTask.
            m_pHandler = null;
            Release();
        }
        stop.Cancel();
    }

    public virtual void Release()
    {
        Host.ended -= Abandon;
        lock (gate)
        {
            // What the handler does must not keep the request open, or end the client from the watch's thread.
            if (m_pHandler is { } handler) Guard.Run(handler.CompleteTask);
            m_pHandler = null;
            m_strFileUrl = "";
            m_Timer?.Dispose();
            m_Timer = null;
        }
    }

    public virtual float GetProgress() => m_totalByteLength < 1 ? 0 : (float)m_downloadedLenth / m_totalByteLength;

    internal void Watch()
    {
        lock (gate)
        {
            // At one tick a second, the 31st without body bytes is the first over the limit: 31 *
            // 1000 > 30000. Headers do not reset the count, so a longer timeout given to Request
            // is cut short here.
            if (m_pHandler is null || ++m_nTimeoutCount * REQUESTINTERVA <= REQUESTTIMEOUT) return;
            Fail(TimedOut, string.Format("RequestTimeout:{0}", REQUESTTIMEOUT));
        }
        stop.Cancel();
    }

    void Fail(uint code, string text, string log = null)
    {
        lock (gate)
        {
            // The first cause wins: after a timeout the cancelled read fails too, and finds no
            // handler. OnError comes before Release, so that the handler knows of the error when
            // CompleteTask runs.
            if (m_pHandler is null) return;
            if (log is not null) Log.Error(string.Format("CHTTPWebRequest {0}, m_strFileUrl={1}", log, m_strFileUrl));
            Guard.Run(() => m_pHandler.OnError(code, text, m_strFileUrl));
            Release();
        }
    }

    async System.Threading.Tasks.Task Exchange(Uri address, int milliseconds)
    {
        try
        {
            using HttpResponseMessage answer = await Ask(address, milliseconds);
            if (answer.StatusCode != HttpStatusCode.OK)
            {
                Fail(0, string.Format("{0}:{1}", answer.StatusCode, answer.ReasonPhrase));
                return;
            }
            lock (gate)
            {
                // -1 stands for an answer without a length. A handler that throws on it, as
                // CCallbackResponse does, gets OnError through the catch below.
                m_totalByteLength = answer.Content.Headers.ContentLength ?? -1;
                m_pHandler?.ReceiveDownloadLength(m_totalByteLength, answer.Content.Headers.ContentType?.ToString(), m_strFileUrl);
            }
            await Read(await answer.Content.ReadAsStreamAsync(stop.Token));
        }
        catch (Exception e)
        {
            Fail(0, e.Message, "AsyncCallback Fail:" + e.Message);
        }
    }

    async System.Threading.Tasks.Task<HttpResponseMessage> Ask(Uri address, int milliseconds)
    {
        // Version 1.0 without packing: the body comes as it is stored, and its length is told.
        using var message = new HttpRequestMessage(HttpMethod.Get, address) { Version = HttpVersion.Version10 };
        message.Headers.Add("Accept-Encoding", "identity");
        // Covers the time up to the headers; the body is read under stop alone.
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(stop.Token);
        if (milliseconds > 0) limit.CancelAfter(milliseconds);
        return await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, limit.Token);
    }

    async System.Threading.Tasks.Task Read(Stream body)
    {
        while (true)
        {
            int count;
            try { count = await body.ReadAsync(_data, stop.Token); }
            catch (Exception e)
            {
                Fail(0, string.Format("{0}:{1}", "ReceivedData EndRead fail", e), "ReceivedData Fail:" + e.Message);
                return;
            }
            lock (gate)
            {
                // Already over: the rest is read and dropped until the body ends or the read is
                // cancelled.
                if (m_pHandler is null) { if (count == 0) return; continue; }
                try
                {
                    if (count > 0)
                    {
                        m_nTimeoutCount = 0;
                        m_pHandler.OnDataStream(_data, (uint)count, 0, m_strFileUrl);
                        m_downloadedLenth += count;
                        // A body of known length ends with its last byte; an empty one, or one of
                        // unknown length, ends at the read of 0 below.
                        if (m_downloadedLenth == m_totalByteLength) Release();
                        continue;
                    }
                    m_pHandler.OnResponse(emptyBytes, 0, m_strFileUrl);
                    Release();
                    return;
                }
                catch (Exception e)
                {
                    Fail(0, string.Format("{0}:{1}", "ReceivedData OnDataStream fail", e), "ReceivedData Fail:" + e.Message);
                    return;
                }
            }
        }
    }
}
