using System.Net.Sockets;
using Ostrel.Base;

namespace Ostrel.Script;

/// <summary>
/// The scripts' connection to the game server. The connection's threads only leave notes and messages; scripts hear of them
/// on the main thread, once a frame.
/// </summary>
[ScriptSlots]
public partial class Net : Component, ISocketSink
{
    /// <summary>The most messages that reach the scripts in a frame, so that a flood does not hold up the picture.</summary>
    public static int STATIC_MAX_LOOP = 50;
    public const int MAX_CACHE_SIZE = 100, MAX_ACTION_MODULE_MSG = 400;
    const string Tag = "Net Debug";

    public enum ConnectErrorCode { Unknow = -1, Success = 0, Error = 1, Lost = 2 }

    volatile ISocketClient m_CurrentSocketClient;
    volatile Link link = new(0);
    uint m_nCurSocketID;

    /// <summary>Former clients whose threads still run.</summary>
    readonly List<ISocketClient> m_SocketList = new();

    Action<int, int> m_ConnectAction;
    ScriptFunction m_LuaConnectCallback, m_MessageFunc;
    string m_IP = "127.0.0.1";
    int m_Port;

    public bool isConnected => link.isConnected;

    /// <summary>Messages that reached the scripts in this frame.</summary>
    public int recvMessageCount { get; private set; }

    public override void Awake() => Persist(gameObject);

    /// <summary>Connects unless it is connected. The callback gets a <see cref="ConnectErrorCode"/> and a <see cref="SOCKET_ERROR"/>, now and at every later change.</summary>
    /// <param name="type">0 asks for UDP, which is refused; anything else is TCP.</param>
    public void Connect(string ip, int port, int type, ScriptFunction callback)
    {
        if (isConnected) return;
        (m_IP, m_Port) = (ip, port);
        if (callback != m_LuaConnectCallback)
        {
            m_LuaConnectCallback?.Dispose();
            m_LuaConnectCallback = callback;
            m_ConnectAction = (code, reason) => callback.Run(code, reason);
        }
        Log.Info(" udp==0,tcp==1 当前尝试连接的类型 :" + type + "连接IP:" + ip + "连接的端口：" + port);
        if (type == 0)
        {
            m_Port = 0;
            Log.Info(" 当前不支持 udp功能，暂时屏蔽，待优化完成后开放！");
        }
        if (m_Port == 0)
        {
            link.Note(ConnectErrorCode.Lost, link.m_eReason);
            return;
        }
        ReConnect(ip, port);
    }

    /// <summary>Connects anew, also while connected, with a client of its own: nothing of the former connection reaches the scripts any more.</summary>
    public void ReConnect(string ip, int port)
    {
        LeaveClient();
        while (link.m_oRecieveQueue.Pop() is not null) Log.Warning("executePacket: Ignore the old connection data");
        link = new Link(++m_nCurSocketID);
        var client = new TCPSocketClient();
        client.SetSink(this);
        client.SetSocketID(m_nCurSocketID);
        m_CurrentSocketClient = client;
        LogDebug.LogWarning("Connect Socket, socketID:" + m_nCurSocketID, Tag);
        try { client.CreateConnection(ip, port); }
        catch (SocketException e)
        {
            link.Note(ConnectErrorCode.Error, link.m_eReason);
            Log.Error(string.Format("connecting {0}:{1}, {2}", ip, port, e.Message));
        }
    }

    /// <summary>Ends the connection without a call back. What was received and not handed over is dropped.</summary>
    public void Disconnect()
    {
        m_ConnectAction = null;
        m_LuaConnectCallback?.Dispose();
        m_LuaConnectCallback = null;
        LeaveClient();
        link = new Link(0) { m_eReason = link.m_eReason };
    }

    void LeaveClient()
    {
        if (m_CurrentSocketClient is not { } client) return;
        client.Disconnect();
        m_SocketList.Add(client);
        m_CurrentSocketClient = null;
    }

    /// <summary>Sends a message in the background. Without a connection it is dropped.</summary>
    public void SendMessage(byte srcEndPoint, byte dstEndPoint, ushort keyModule, uint keyAction, byte[] messageBuffer)
    {
        if (m_CurrentSocketClient is not { } client) return;
        QueueNode<NetData> node = link.m_oSendRecycle.Pop() ?? new QueueNode<NetData> { item = new NetData() };
        node.item.BuildMessage(srcEndPoint, dstEndPoint, keyModule, keyAction, messageBuffer);
        node.item.SetClassID(link.id);
        try { client.Send(node); }
        catch (SocketException e) { Log.Error(string.Format("_ThreadSend error>>:{0} {1} {2} {3}", e.NativeErrorCode, e.SocketErrorCode, e.Message, e)); }
        catch (Exception e) { Log.Error(string.Format("_ThreadSend error:{0}", e)); }
    }

    /// <summary>The function gets source, destination, module, action, sid and the payload of each message. Without one messages wait.</summary>
    public void RegistMessageFunction(ScriptFunction callback)
    {
        m_MessageFunc?.Dispose();
        m_MessageFunc = callback;
    }

    public override void Update()
    {
        int ended = m_SocketList.FindIndex(c => c.CanClose());
        if (ended >= 0)
        {
            m_SocketList[ended].Close();
            m_SocketList.RemoveAt(ended);
        }
        m_CurrentSocketClient?.Update();
        if (m_ConnectAction is not null && link.TakeNote() is { } note)
        {
            link.isConnected = note.code == ConnectErrorCode.Success;
            LogDebug.LogWarning("OnConnectError error:" + note.code + ",error reason:" + note.reason + ",调用回调处理函数", Tag);
            m_ConnectAction((int)note.code, (int)note.reason);
        }
        if (m_CurrentSocketClient is not null) HandOver();
    }

    public override void OnDestroy()
    {
        RegistMessageFunction(null);
        Disconnect();
        foreach (ISocketClient client in m_SocketList) client.Close();
        m_SocketList.Clear();
    }
}
