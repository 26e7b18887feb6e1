using System.Net;
using System.Net.Sockets;
using System.Threading;

namespace Ostrel.Base;

/// <summary>A TCP connection to the game server with a thread that reads and one that writes.</summary>
[ScriptSlots]
public class TCPSocketClient : ISocketClient
{
    const string Tag = "Net Debug";

    /// <summary>How long closing waits for a thread: the caller may hold the script lock that the thread wants.</summary>
    const int JoinMilliseconds = 500;

    static readonly int BufferSize = NetData.MAX_NET_PACKAGE_SIZE + 1024;

    volatile Socket m_Connection;
    volatile ISocketSink m_socketSink;
    readonly byte[] m_sendBuffer = new byte[BufferSize];
    readonly TcpPacker m_packer = new();
    uint m_nSocketID;
    volatile bool m_Abort, m_bRunReceive, m_bRunSend;
    Thread m_ThreadReceive, m_ThreadSend;
    readonly object threads = new();
    readonly Queue<QueueNode<NetData>> m_QueueToSend = new();

    public virtual void SetSink(ISocketSink sink) => m_socketSink = sink;
    public virtual void SetSocketID(uint nSocketID) => m_nSocketID = nSocketID;
    public virtual bool CanClose() => !m_bRunReceive && !m_bRunSend;
    public bool IsConnected() => m_Connection?.Connected == true;
    public virtual void Update() { }

    public virtual void CreateConnection(string serverAddress, int port)
    {
        if (IsConnected()) Disconnect();
        IPAddress[] addresses = Dns.GetHostAddresses(IP.GetIpV6(serverAddress));
        AddressFamily family = addresses[0].AddressFamily == AddressFamily.InterNetworkV6 ? AddressFamily.InterNetworkV6 : AddressFamily.InterNetwork;
        Log.Warning("connection :" + family);
        var socket = new Socket(family, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
        m_Connection = socket;
        m_Abort = false;
        Log.Warning("CreateConnection：");
        socket.BeginConnect(addresses, port, OnConnected, socket);
    }

    void OnConnected(IAsyncResult result)
    {
        try
        {
            var socket = (Socket)result.AsyncState;
            Log.Warning("Connected：");
            lock (m_QueueToSend) m_QueueToSend.Clear();
            try { socket.EndConnect(result); }
            catch (Exception e)
            {
                LogDebug.LogError("Connected error:" + e.Message, Tag);
                m_socketSink?.OnConnectError(m_nSocketID, SOCKET_ERROR.SOCKET_ERROR_CONNECT_FAIL);
                return;
            }
            if (m_socketSink is null) return;
            m_socketSink.OnConnect(m_nSocketID);
            lock (threads)
            {
                // Its sink may have closed it at once.
                if (m_Connection != socket) return;
                m_ThreadReceive = new Thread(() => ThreadReceive(socket)) { IsBackground = true, Name = "server receive" };
                m_ThreadSend = new Thread(() => ThreadSend(socket)) { IsBackground = true, Name = "server send" };
                m_bRunReceive = m_bRunSend = true;
                m_ThreadReceive.Start();
                m_ThreadSend.Start();
            }
        }
        catch (Exception e)
        {
            // Nobody above this could catch it, and it would end the client.
            Log.Exception(e);
        }
    }

    void ThreadReceive(Socket socket)
    {
        var pool = new MemPool();
        pool.Create();
        var buffer = new byte[BufferSize];
        int received = 0;
        try
        {
            while (!m_Abort && socket.Connected)
            {
                int size = socket.Receive(buffer);
                if (size == 0)
                {
                    m_socketSink?.OnClose(m_nSocketID);
                    break;
                }
                received++;
                m_packer.Unpack(buffer, size, pool);
                while (m_packer.RecvQueue.Pop() is { } node)
                {
                    m_socketSink?.OnReceive(m_nSocketID, node.item.data, 0, node.item.nLen);
                    pool.Recycle(ref node);
                }
            }
        }
        catch (Exception e)
        {
            m_Abort = true;
            LogDebug.LogError("ThreadReceive error:" + e.Message, Tag);
            if (e is SocketException s) Log.Warning(string.Format("ThreadReceive error>>:{0} {1} {2} {3}", s.NativeErrorCode, s.SocketErrorCode, s.Message, received));
            Guard.Run(() => m_socketSink?.OnConnectError(m_nSocketID, SOCKET_ERROR.SOCKET_ERROR_CONNECT_ERROR));
        }
        m_packer.Release(pool);
        m_bRunReceive = false;
    }

    void ThreadSend(Socket socket)
    {
        try
        {
            while (!m_Abort && socket.Connected)
            {
                QueueNode<NetData> node;
                lock (m_QueueToSend)
                {
                    while (m_QueueToSend.Count == 0 && !m_Abort) Monitor.Wait(m_QueueToSend);
                    if (m_Abort) break;
                    node = m_QueueToSend.Dequeue();
                }
                ByteData message = node.item.Data.item;
                int error = _ThreadSend(socket, message.data, 0, message.nLen, 0);
                m_socketSink?.OnFinishSendData(node);
                if (error != 0) Log.Error(string.Format("Send message error:{0}", (SocketError)error));
            }
        }
        catch (Exception e) { Log.Exception(e); }
        m_bRunSend = false;
    }

    /// <summary>Cuts a message into chunks and writes them.</summary>
    /// <returns>The first socket error, or 0.</returns>
    int _ThreadSend(Socket socket, byte[] data, int offset, int length, int flags)
    {
        int full = NetData.MAX_NET_PACKAGE_SIZE - 1;
        if (length > full)
        {
            for (int sent = 0; length > 0; offset += sent, length -= sent)
            {
                sent = Math.Min(full, length);
                int error = _ThreadSend(socket, data, offset, sent, length == full ? flags & ~NetData.FLAG_COMBIN : flags | NetData.FLAG_COMBIN);
                if (error == 0) continue;
                // The server could not find the next message behind half of this one.
                if (flags == 0) ShutDown(socket);
                return error;
            }
            return 0;
        }
        if ((flags & NetData.FLAG_COMBIN) == 0 && length == full)
        {
            int error = _ThreadSend(socket, data, offset, length, flags | NetData.FLAG_COMBIN);
            return error != 0 ? error : _ThreadSend(socket, BitConverter.GetBytes(NetData.COMBIN_SEND_PADDING), 0, NetData.COMBIN_SEND_PADDING_LEN, flags | NetData.FLAG_COMBIN);
        }
        try
        {
            int size = m_packer.Pack(data, offset, length, m_sendBuffer, 0);
            socket.Send(m_sendBuffer, 0, size, SocketFlags.None, out SocketError result);
            return (int)result;
        }
        catch (SocketException e)
        {
            Log.Error(string.Format("_ThreadSend error>>:{0} {1} {2} {3}", e.NativeErrorCode, e.SocketErrorCode, e.Message, e));
            return (int)e.SocketErrorCode;
        }
        catch (Exception e)
        {
            Log.Error(string.Format("_ThreadSend error:{0}", e.Message));
            return (int)SocketError.SocketError;
        }
    }

    static void ShutDown(Socket socket)
    {
        try { socket.Shutdown(SocketShutdown.Both); }
        catch (Exception e) when (e is SocketException or ObjectDisposedException)
        {
            Log.Warning(string.Format("Disconnect error:{0},Connected:{1}", e.Message, socket.Connected));
        }
    }

    public virtual void Send(QueueNode<NetData> node)
    {
        lock (m_QueueToSend)
        {
            m_QueueToSend.Enqueue(node);
            Monitor.Pulse(m_QueueToSend);
        }
    }

    void DropQueue()
    {
        lock (m_QueueToSend)
        {
            m_QueueToSend.Clear();
            Monitor.PulseAll(m_QueueToSend);
        }
    }

    public virtual void Disconnect()
    {
        Log.Warning("关闭TCPsocket：");
        m_Abort = true;
        DropQueue();
        if (m_Connection is { Connected: true } socket) ShutDown(socket);
    }

    public virtual void Close()
    {
        Log.Warning("Close socket：");
        Disconnect();
        DropQueue();
        Socket socket = m_Connection;
        Thread receive, send;
        lock (threads)
        {
            m_Connection = null;
            (receive, send) = (m_ThreadReceive, m_ThreadSend);
            m_ThreadSend = m_ThreadReceive = null;
        }
        // Closing first wakes a thread that still reads.
        try { socket?.Close(); }
        catch (SocketException e) { Log.Error(string.Format("Close error:{0}", e.Message)); }
        send?.Join(JoinMilliseconds);
        receive?.Join(JoinMilliseconds);
        m_socketSink = null;
    }
}
