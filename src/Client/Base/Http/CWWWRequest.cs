/*
 * Fetches a body whole and hands it over at the end, while the handler hears only the progress on
 * the way. Request stores its arguments and queues the object; OnExcute, stepped by the executor,
 * does the work and ends in Release. Release drops the executor, so an object serves for one
 * request.
 */
using System.Collections;

namespace Ostrel.Base;

/// <summary>A GET through the wrapper <see cref="WWW"/>.</summary>
[ScriptSlots]
public class CWWWRequest : IRequest, IRunnableTask
{
    const uint Failed = 6;

    string m_strFileUrl = "";
    HTTP_Response_Handler m_pHandler;
    WWW m_pWww;
    IRunnableTaskExecutor m_CoroutinePoolExcutor;
    /// <summary>
    /// In force unless Request is given a timeout above 0.
    /// </summary>
    int m_timeout = WWW.TIME_OUT;

    public CWWWRequest(IRunnableTaskExecutor executor) => m_CoroutinePoolExcutor = executor;

    public virtual IEnumerator OnExcute()
    {
        m_pWww = new WWW(m_strFileUrl, m_timeout);
        while (!m_pWww.isDone)
        {
            // A handler that fails here must still be told the end.
            Guard.Run(() => m_pHandler?.OnDataStream(null, 0, m_pWww.progress, m_strFileUrl));
            yield return null;
        }
        // Held in a local so that a failure in Deliver can take its place and be reported in the
        // same way below.
        string error = m_pWww.error;
        try
        {
            if (string.IsNullOrEmpty(error)) Deliver(m_pWww.bytes);
        }
        // A body that the handler cannot hold: without an end its caller would wait for ever.
        catch (Exception e) { error = e.Message; }
        if (!string.IsNullOrEmpty(error))
        {
            Log.Error(string.Format("WWWRequest OnExcute Error:{0};Url= {1}", error, m_strFileUrl));
            Guard.Run(() => m_pHandler?.OnError(Failed, error, m_strFileUrl));
        }
        Release();
    }

    void Deliver(byte[] body)
    {
        if (m_pHandler is null) return;
        string type = "";
        // Header names may come in any case; without this header the type stays empty.
        foreach ((string name, string value) in m_pWww.responseHeaders)
            if (name.Equals("content-type", System.StringComparison.OrdinalIgnoreCase)) type = value;
        // The length goes first, because the handler makes its room from it; OnResponse then fills
        // that room in one copy.
        m_pHandler.ReceiveDownloadLength(body.Length, type, m_strFileUrl);
        m_pHandler.OnResponse(body, (uint)body.Length, m_strFileUrl);
    }

    public virtual bool Request(EMHTTP_METHOD RequestType, string strFileUrl, HTTP_Response_Handler handler, int timeout)
    {
        if (timeout > 0) m_timeout = timeout;
        m_strFileUrl = strFileUrl;
        m_pHandler = handler;
        m_CoroutinePoolExcutor.AddTask(this);
        return true;
    }

    public virtual void Release()
    {
        // Comes after any OnError, so the handler can tell success from failure. Clearing it below
        // keeps a second Release silent.
        m_pHandler?.CompleteTask();
        Close();
        m_pHandler = null;
        m_pWww = null;
        m_CoroutinePoolExcutor = null;
    }

    /// <summary>
    /// 0 before the first step and after Release, when there is no wrapper.
    /// </summary>
    public virtual float GetProgress() => m_pWww?.progress ?? 0;

    public void Close() => m_pWww?.Dispose();
    public void OnCanceled() { }
    public bool CanCancel() => true;
}
