/*
 * Drives one engine request as a task that the executor steps. Request wires the download
 * handler's events, sends, and queues the object; the events then feed the response handler while
 * OnExcute waits for the engine and checks for silence. Both sides share the byte counts and
 * m_nTimer, which each piece sets anew. Every way out of OnExcute goes through End, so the handler
 * is told of an error first and of the end after it. Derived classes supply the limits and the
 * texts.
 */
using System.Collections;

namespace Ostrel.Base;

/// <summary>A GET whose body is passed on as it comes, with a watch that ends it when nothing came for too long.</summary>
/// <typeparam name="T">The class itself: so each kind has override slots of its own.</typeparam>
[ScriptSlots]
public abstract class CVelderWebRequestBase<T>(IRunnableTaskExecutor executor) : IRequest, IRunnableTask where T : CVelderWebRequestBase<T>
{
    const uint TimedOut = 6;

    readonly IRunnableTaskExecutor m_pExecutor = executor;
    int m_totalByteLength, m_downloadedLenth;

    /// <summary>The tick count of the last sign of life.</summary>
    protected int m_nTimer;
    protected int m_nTimeoutMiliSec;
    protected string m_strFileUrl = "";
    protected Engine.WebRequest m_pWebRequest;
    VelderWebDownloadHandler m_pDownloadHandler;
    HTTP_Response_Handler m_pHandler;

    protected abstract int DefaultTimeout { get; }

    /// <summary>How lines about pieces that cannot be held begin.</summary>
    protected abstract string LogName { get; }
    protected abstract string TimeoutLog { get; }
    protected abstract string TimeoutError { get; }
    protected abstract string FailureError(string error);

    /// <summary>Seconds that the engine gives the whole exchange; 0 is no limit.</summary>
    protected virtual int WholeTimeout => 0;

    /// <summary>
    /// RequestType is not looked at, as the request is a GET in any case. True means only that it
    /// was queued; failures come later through OnError.
    /// </summary>
    public virtual bool Request(EMHTTP_METHOD RequestType, string strFileUrl, HTTP_Response_Handler handler, int timeout)
    {
        m_strFileUrl = strFileUrl;
        m_pHandler = handler;
        m_totalByteLength = m_downloadedLenth = 0;
        m_pDownloadHandler = new VelderWebDownloadHandler();
        m_pDownloadHandler.CompleteEvent += ReceiveComplete;
        m_pDownloadHandler.ReceiveDataEvent += ReceiveByteData;
        m_pDownloadHandler.ReceiveDownloadLengthEvent += ReceiveDownloadLength;
        // A negative timeout takes the default of the derived class; 15 becomes 15000 ms.
        m_nTimeoutMiliSec = timeout < 0 ? DefaultTimeout : timeout * 1000;
        m_pWebRequest = Engine.WebRequest.Get(strFileUrl);
        // WholeTimeout may be worked out from m_nTimeoutMiliSec, so it is read after that is set.
        m_pWebRequest.timeout = WholeTimeout;
        m_pWebRequest.chunkedTransfer = true;
        m_pWebRequest.receiver = m_pDownloadHandler;
        // An open range asks for the whole body, and a server may answer it with 206; so nothing
        // here insists on 200.
        m_pWebRequest.SetHeader("Range", "bytes=0-");
        m_pWebRequest.Send();
        m_nTimer = UtilityTool.GetTickCount();
        // Comes last, because OnExcute needs the request, the limit and the starting tick.
        m_pExecutor.AddTask(this);
        return true;
    }

    public virtual void Release()
    {
        // The handler is cleared at the end, so a second Release does not tell it again.
        m_pHandler?.CompleteTask();
        m_totalByteLength = m_downloadedLenth = 0;
        m_strFileUrl = "";
        if (m_pDownloadHandler is not null)
        {
            m_pDownloadHandler.CompleteEvent -= ReceiveComplete;
            m_pDownloadHandler.ReceiveDataEvent -= ReceiveByteData;
            m_pDownloadHandler.ReceiveDownloadLengthEvent -= ReceiveDownloadLength;
        }
        m_pWebRequest?.Dispose();
        m_pDownloadHandler = null;
        m_pHandler = null;
    }

    public virtual float GetProgress() => m_totalByteLength < 1 ? 0 : (float)m_downloadedLenth / m_totalByteLength;

    public virtual IEnumerator OnExcute()
    {
        while (!m_pWebRequest.isDone)
        {
            if (UtilityTool.GetTickCount() - m_nTimer <= m_nTimeoutMiliSec)
            {
                yield return null;
                continue;
            }
            Log.Error(TimeoutLog);
            // When the announced bytes are all there and only the engine is not done, the transfer
            // ends without an error. With no length known the progress is 0, and it fails.
            if (GetProgress() < 1) Fail(TimedOut, TimeoutError);
            End();
            yield break;
        }
        // The engine's own error goes first. Otherwise the counts must agree: 500 bytes with no
        // announced length are 500 against 0 and fail, while an empty body is 0 against 0 and
        // passes.
        string wrong = m_pWebRequest.isNetworkError || m_pWebRequest.isHttpError ? m_pWebRequest.error
            : m_downloadedLenth != m_totalByteLength ? "only a body of an announced length can be held" : null;
        if (wrong is not null)
        {
            Log.Error(string.Format("CVelderWebRequest request error! ---errorMsg:{0};---responseCode:{1};---url:{2}.", wrong, m_pWebRequest.status, m_strFileUrl));
            // A body that came in part has a good status, which would read like success.
            Fail(m_pWebRequest.isHttpError ? (uint)m_pWebRequest.status : 0, FailureError(wrong));
        }
        End();
    }

    // A handler that fails here must still be told the end.
    void Fail(uint code, string text) => Guard.Run(() => m_pHandler?.OnError(code, text, m_strFileUrl));

    void End()
    {
        // The texts for the handler read the request and the address, so they must be made before
        // this point, where both are given up.
        m_pWebRequest.Abort();
        Release();
    }

    public virtual void ReceiveDownloadLength(int length)
    {
        m_totalByteLength = length;
        // Stays null when the server names no type; CCallbackResponse then reads the text as
        // UTF-8.
        string type = null;
        m_pWebRequest.responseHeaders?.TryGetValue("content-type", out type);
        m_pHandler?.ReceiveDownloadLength(length, type, m_strFileUrl);
    }

    public void ReceiveByteData(object sender, VelderWebRequestReceiveArgs receiveArgs)
    {
        // Counted before the handler is called, so the progress includes this piece, and counted
        // even if the handler throws. The exception is only logged here; a body without a length
        // is then failed by the comparison in OnExcute.
        m_downloadedLenth += receiveArgs.length;
        try
        {
            m_nTimer = UtilityTool.GetTickCount();
            if (m_pHandler is null) return;
            m_pHandler.OnDataStream(receiveArgs.data, (uint)receiveArgs.length, GetProgress(), m_strFileUrl);
            // The null says that the pieces were the whole body and nothing is left to copy.
            if (m_downloadedLenth >= m_totalByteLength) m_pHandler.OnResponse(null, (uint)m_totalByteLength, m_strFileUrl);
        }
        catch (Exception e)
        {
            Log.Error(string.Format("{0} ReceivedDataStream Fail:{1}, m_strFileUrl={2}", LogName, e.Message, m_strFileUrl));
        }
    }

    /// <summary>
    /// Nothing to do at this point, since OnExcute sees isDone at a later step and ends the
    /// transfer there.
    /// </summary>
    public void ReceiveComplete() { }
    public void OnCanceled() { }
    public bool CanCancel() => false;
}
