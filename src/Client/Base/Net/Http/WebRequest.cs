using System.Net.Sockets;
using System.Threading;

namespace Ostrel.Base;

/// <summary>
/// A connection to a server, with blocking operations and with ones that call back. The error fields belong to the latter.
/// </summary>
[ScriptSlots]
public abstract class WebRequest
{
    protected int m_nTimeout = 5, m_nErrorCode;
    protected string m_strError;
    protected WebRequestAsyncObject running;

    protected int milliseconds => m_nTimeout * 1000;

    public abstract bool Connect(Uri uri, Task task);
    public abstract int SendData(byte[] data, int offset, int size);

    /// <summary>Bytes read; 0 at the end.</summary>
    public abstract int RecvData(byte[] buffer, int offset, int size);
    public abstract bool Connect(Uri uri, Task task, AsyncCallback callback);
    public abstract bool SendData(byte[] data, int offset, int size, AsyncCallback callback);
    public abstract bool RecvData(byte[] buffer, int offset, int size, AsyncCallback callback);

    public virtual void Close()
    {
        m_nErrorCode = 0;
        m_strError = null;
    }

    public void SetTimeout(int nTimeout) => m_nTimeout = nTimeout;
    public int GetErrorCode() => m_nErrorCode;
    public string GetErrorDesc() => m_strError;

    bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception e)
        {
            m_nErrorCode = e is SocketException socket ? socket.ErrorCode : (int)WEB_REQ_CODE.Exception;
            m_strError = e.Message;
            return false;
        }
    }

    /// <summary>Starts an operation whose end calls the callback once.</summary>
    protected bool Begin(AsyncCallback callback, Action start) => Try(() =>
    {
        running.Callback = callback;
        start();
    });

    /// <summary>Makes an operation's completion: its last step, then the caller's callback.</summary>
    protected AsyncCallback Ending(Action<IAsyncResult> end) => Apart(result =>
    {
        Try(() => end(result));
        running.Callback(result);
    });

    /// <summary>
    /// Operations that end at once would call each other ever deeper, so they go on from a fresh stack. What fails there
    /// would end the client.
    /// </summary>
    protected static AsyncCallback Apart(AsyncCallback next) => result =>
    {
        if (result.CompletedSynchronously) Background.Run(() => next(result));
        else Guard.Run(() => next(result));
    };
}
