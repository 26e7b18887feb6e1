/*
 * Carries messages and connection changes from the socket's threads to the scripts. The On...
 * callbacks find the Link by socket id, ignore ids of former connections, and leave a queued
 * message or a note there. On the main thread Net's Update reads the note and then calls HandOver,
 * which passes queued messages to the registered function. Used nodes go back to the link's
 * recycle queues.
 */
using Ostrel.Base;

namespace Ostrel.Script;

public partial class Net
{
    // These come on the connection's threads.

    public void OnReceive(uint nSocketID, byte[] buffer, int nOffset, int size)
    {
        if (Current(nSocketID) is not { } link) return;
        QueueNode<NetData> node = link.m_oRecieveRecycle.Pop() ?? new QueueNode<NetData> { item = new NetData() };
        node.item.ParseData(buffer, size, nOffset, link.m_oRecieveMemPool);
        node.item.SetClassID(nSocketID);
        // Pushed last: from here on the main thread may read the node.
        link.m_oRecieveQueue.Push(node);
    }

    public void OnConnect(uint nSocketID)
    {
        if (Current(nSocketID) is not { } link) return;
        link.isConnected = true;
        link.Note(ConnectErrorCode.Success, link.m_eReason);
    }

    /// <summary>
    /// isConnected stays true until Update takes this note.
    /// </summary>
    public void OnClose(uint nSocketID) => Current(nSocketID)?.Note(ConnectErrorCode.Lost, SOCKET_ERROR.SOCKET_ERROR_CONNECT_CLOSE);

    public void OnConnectError(uint nSocketID, SOCKET_ERROR eReason)
    {
        string place = m_CurrentSocketClient is null ? ",ISocketClient 未初始化, socket id:" + nSocketID
            : link.id != nSocketID ? ",current socket id:" + link.id + ", error occur socket id:" + nSocketID : "";
        LogDebug.LogError("OnConnectError error:" + eReason + place, Tag);
        Current(nSocketID)?.Note(ConnectErrorCode.Error, eReason);
    }

    public void OnReconnect(uint nSocketID) => Current(nSocketID)?.Note(ConnectErrorCode.Lost, link.m_eReason);

    /// <summary>
    /// SendMessage stamped the node with its link's id, so one from a former connection is not
    /// kept. Nor is one beyond the cache limit.
    /// </summary>
    public void OnFinishSendData(QueueNode<NetData> node)
    {
        if (Current(node.item.GetClassID()) is { } link && link.m_oSendRecycle.Size() < MAX_CACHE_SIZE) link.m_oSendRecycle.Push(node);
    }

    /// <summary>
    /// Reads the field once, because the main thread may replace the link between the test and the
    /// return.
    /// </summary>
    Link Current(uint id) => link is { } now && now.id == id ? now : null;

    // From here on the main thread.

    /// <summary>A function may outlive its scripts, and calling into those would end the process.</summary>
    bool isHeard => m_MessageFunc is { runtime.disposed: false };

    /// <summary>
    /// In the loop's condition Pop comes last, so a message is taken out only when it will be
    /// handed over; the rest wait for the next frame.
    /// </summary>
    void HandOver()
    {
        if (!isHeard) return;
        recvMessageCount = 0;
        // The scripts may disconnect or take their function back in the middle.
        for (Link from = link; from == link && isHeard && recvMessageCount < STATIC_MAX_LOOP && from.m_oRecieveQueue.Pop() is { } node;)
        {
            Execute(node.item);
            recvMessageCount++;
            // Recycled only after the scripts have run, since the connection's thread may then
            // overwrite the node.
            if (from.m_oRecieveRecycle.Size() < MAX_CACHE_SIZE) from.m_oRecieveRecycle.Push(node);
        }
    }

    /// <summary>
    /// A failing message is logged and not retried, and the following ones still run. Action 400
    /// logs an error, 399 a warning.
    /// </summary>
    void Execute(NetData message)
    {
        try { HandleMessage(message); }
        catch (Exception e) when (message.m_keyAction >= MAX_ACTION_MODULE_MSG) { Log.Error(e.Message); }
        catch (Exception e)
        {
            Log.Warning(string.Format("协议进行Action类型解析失败: {0}。将当作普通协议处理。Module={1}, ID={2}", e.Message, message.m_keyModule, message.m_keyAction));
        }
    }

    // On the raw stack: a message costs no boxed numbers and no copy of its payload.
    void HandleMessage(NetData message)
    {
        ScriptRuntime scripts = m_MessageFunc.runtime;
        lock (scripts.gate)
        {
            ScriptState state = scripts.state;
            // Restoring this height in the finally block clears the stack after a failure too.
            int top = state.top;
            try
            {
                state.PushErrorHandler();
                state.Push(m_MessageFunc);
                state.PushNumber(message.m_srcEndPoint);
                state.PushNumber(message.m_dstEndPoint);
                state.PushNumber(message.m_keyModule);
                state.PushNumber(message.m_keyAction);
                state.PushNumber(message.m_sid);
                ByteData payload = message.Data.item;
                state.PushBytes(payload.data.AsSpan(0, payload.nLen));
                // Five numbers and the payload make six arguments, with no results. The error
                // handler was pushed first, so it lies at top + 1.
                state.Call(6, 0, top + 1);
            }
            finally { state.top = top; }
        }
    }
}
