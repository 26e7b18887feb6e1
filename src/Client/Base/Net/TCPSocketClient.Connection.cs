using System.Net;
using System.Net.Sockets;
using System.Threading;

namespace Ostrel.Base;

public partial class TCPSocketClient
{
    /// <summary>All that the threads of one connection work with.</summary>
    sealed class Connection(TCPSocketClient client, AddressFamily family)
    {
        /// <summary>How long closing waits for a thread: the caller may hold the script lock that the thread wants.</summary>
        const int JoinMilliseconds = 500;

        static readonly int BufferSize = NetData.MAX_NET_PACKAGE_SIZE + 1024;

        public readonly Socket socket = Open(family);
        readonly byte[] m_sendBuffer = new byte[BufferSize];
        readonly TcpPacker m_packer = new();
        readonly Queue<QueueNode<NetData>> m_QueueToSend = new();
        readonly object threads = new();
        Thread m_ThreadReceive, m_ThreadSend;
        volatile bool m_Abort, m_bRunReceive, m_bRunSend;

        public bool ended => !m_bRunReceive && !m_bRunSend;

        /// <summary>Who hears of this connection: nobody once another took its place.</summary>
        ISocketSink sink => client.m_Connection == this ? client.m_socketSink : null;

        static Socket Open(AddressFamily family)
        {
            var socket = new Socket(family, SocketType.Stream, ProtocolType.Tcp) { NoDelay = true };
            // Otherwise it skips the IPv4 addresses of a server whose IPv6 one cannot be reached from here.
            if (family == AddressFamily.InterNetworkV6) socket.DualMode = true;
            return socket;
        }

        public void Begin(IPAddress[] addresses, int port) => socket.BeginConnect(addresses, port, OnConnected, null);

        void OnConnected(IAsyncResult result)
        {
            try
            {
                Log.Warning("Connected：");
                lock (m_QueueToSend) m_QueueToSend.Clear();
                try { socket.EndConnect(result); }
                catch (Exception e)
                {
                    LogDebug.LogError("Connected error:" + e.Message, Tag);
                    sink?.OnConnectError(client.m_nSocketID, SOCKET_ERROR.SOCKET_ERROR_CONNECT_FAIL);
                    return;
                }
                if (m_Abort || sink is not { } connected) return;
                // Who waits for the connection learns that there is none.
                if (!Guard.Run(connected.OnConnect, client.m_nSocketID))
                {
                    connected.OnConnectError(client.m_nSocketID, SOCKET_ERROR.SOCKET_ERROR_CONNECT_ERROR);
                    return;
                }
                lock (threads)
                {
                    // Its sink may have closed it at once.
                    if (m_Abort) return;
                    m_bRunReceive = m_bRunSend = true;
                    m_ThreadReceive = Background.Start("server receive", ThreadReceive);
                    m_ThreadSend = Background.Start("server send", ThreadSend);
                }
            }
            catch (Exception e)
            {
                // Nobody above this could catch it, and it would end the client.
                Log.Exception(e);
            }
        }

        void ThreadReceive()
        {
            var pool = new MemPool();
            pool.Create();
            // Room for all messages of one read: what does not fit in is garbage.
            pool.SetMaxQueueSize(BufferSize / NetData.MESSAGE_HEAD_LEN);
            var buffer = new byte[BufferSize];
            int received = 0;
            try
            {
                while (!m_Abort && socket.Connected)
                {
                    int size = socket.Receive(buffer);
                    if (size == 0)
                    {
                        sink?.OnClose(client.m_nSocketID);
                        break;
                    }
                    received++;
                    m_packer.Unpack(buffer, size, pool);
                    while (m_packer.RecvQueue.Pop() is { } node)
                    {
                        sink?.OnReceive(client.m_nSocketID, node.item.data, 0, node.item.nLen);
                        pool.Recycle(ref node);
                    }
                }
            }
            // Ended here: however the server takes that, it is no error.
            catch (SocketException) when (m_Abort) { }
            catch (Exception e)
            {
                m_Abort = true;
                LogDebug.LogError("ThreadReceive error:" + e.Message, Tag);
                if (e is SocketException s) Log.Warning(string.Format("ThreadReceive error>>:{0} {1} {2} {3}", s.NativeErrorCode, s.SocketErrorCode, s.Message, received));
                Guard.Run(() => sink?.OnConnectError(client.m_nSocketID, SOCKET_ERROR.SOCKET_ERROR_CONNECT_ERROR));
            }
            m_packer.Release(pool);
            m_bRunReceive = false;
        }

        void ThreadSend()
        {
            while (!m_Abort && socket.Connected)
                try
                {
                    QueueNode<NetData> node;
                    lock (m_QueueToSend)
                    {
                        while (m_QueueToSend.Count == 0 && !m_Abort) Monitor.Wait(m_QueueToSend);
                        if (m_Abort) break;
                        node = m_QueueToSend.Dequeue();
                    }
                    ByteData message = node.item.Data.item;
                    int error = _ThreadSend(message.data, 0, message.nLen, 0);
                    sink?.OnFinishSendData(node);
                    if (error != 0) Log.Error(string.Format("Send message error:{0}", (SocketError)error));
                }
                // The next message may go all the same.
                catch (Exception e) { Log.Exception(e); }
            m_bRunSend = false;
        }

        /// <summary>Cuts a message into chunks and writes them.</summary>
        /// <returns>The first socket error, or 0.</returns>
        int _ThreadSend(byte[] data, int offset, int length, int flags)
        {
            int full = NetData.MAX_NET_PACKAGE_SIZE - 1;
            if (length > full)
            {
                for (int sent = 0; length > 0; offset += sent, length -= sent)
                {
                    sent = Math.Min(full, length);
                    int error = _ThreadSend(data, offset, sent, length == full ? flags & ~NetData.FLAG_COMBIN : flags | NetData.FLAG_COMBIN);
                    if (error == 0) continue;
                    // The server could not find the next message behind half of this one.
                    if (flags == 0) ShutDown();
                    return error;
                }
                return 0;
            }
            if ((flags & NetData.FLAG_COMBIN) == 0 && length == full)
            {
                int error = _ThreadSend(data, offset, length, flags | NetData.FLAG_COMBIN);
                return error != 0 ? error : _ThreadSend(BitConverter.GetBytes(NetData.COMBIN_SEND_PADDING), 0, NetData.COMBIN_SEND_PADDING_LEN, flags | NetData.FLAG_COMBIN);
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

        void ShutDown()
        {
            try { socket.Shutdown(SocketShutdown.Both); }
            catch (Exception e) when (e is SocketException or ObjectDisposedException)
            {
                Log.Warning(string.Format("Disconnect error:{0},Connected:{1}", e.Message, socket.Connected));
            }
        }

        public void Send(QueueNode<NetData> node)
        {
            lock (m_QueueToSend)
            {
                m_QueueToSend.Enqueue(node);
                Monitor.Pulse(m_QueueToSend);
            }
        }

        /// <summary>Lets both threads end. The socket stays, so that the server learns of it first.</summary>
        public void Abort()
        {
            lock (threads) m_Abort = true;
            lock (m_QueueToSend)
            {
                m_QueueToSend.Clear();
                Monitor.PulseAll(m_QueueToSend);
            }
            if (socket.Connected) ShutDown();
        }

        public void End()
        {
            Abort();
            // This wakes a thread that still reads.
            try { socket.Close(); }
            catch (SocketException e) { Log.Error(string.Format("Close error:{0}", e.Message)); }
        }

        public void Join()
        {
            Thread receive, send;
            lock (threads) (receive, send) = (m_ThreadReceive, m_ThreadSend);
            send?.Join(JoinMilliseconds);
            receive?.Join(JoinMilliseconds);
        }
    }
}
