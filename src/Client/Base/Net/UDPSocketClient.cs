/*
 * Opens and closes the UDP connection and brings arriving datagrams from a background task to the
 * game. CreateConnection opens a socket, clears the old state, then starts the receive task and
 * the sending thread; Receive fills mRecvQueue, and Update hands the present clock to update.
 * Messages are taken by Send only once mConnectSucceed is set. mUdpClient also tells which socket
 * is current: a receive loop ends when the field no longer holds its own socket.
 */
using System.Buffers.Binary;
using System.Net;
using System.Net.Sockets;
using System.Text;
using System.Threading;

namespace Ostrel.Base;

/// <summary>
/// A connection to the game server over UDP: a handshake that gives a conversation number, <see cref="Kcp"/> for the
/// messages, and heartbeats. Nothing creates it as long as <see cref="Script.Net"/> refuses UDP.
/// </summary>
[ScriptSlots]
public partial class UDPSocketClient : ISocketClient
{
    public enum cliEvent { Connected, ConnectFailed, Disconnect, RcvMsg }

    // Milliseconds, but for the frames.
    const uint CONNECT_TIMEOUT = 5000, RESEND_CONNECT = 500, RECEIVE_TIMEOUT = 10000, RECEIVE_FRAME_OUT = 300, RESEND_HEART = 1000;
    public const int BufferSize = 8192;

    /// <summary>
    /// An unsigned difference of two iclock values stays right when the count wraps: 5 - 4294967290
    /// gives 11.
    /// </summary>
    static readonly DateTime utc_time = DateTime.UnixEpoch;
    static readonly byte[] mHandshakePack = [0, 0, 0, 0], mHeartPack = [1, 1, 1, 1], mDisconnectPack = [2, 2, 2, 2];

    /// <summary>
    /// Volatile because Receive compares it on a background task while CreateConnection and Close
    /// replace it.
    /// </summary>
    volatile UdpClient mUdpClient;
    IPEndPoint mSvrEndPoint, mIPEndPoint;

    /// <summary>There is one once the server has answered the handshake.</summary>
    Kcp mKcp;
    bool mInConnectStage, mNeedUpdateFlag;
    volatile bool mConnectSucceed;
    uint mConnectStartTime, mLastSendTime, mLastReceiveTime, mNextUpdateTime, mCurFrame, mLasRecieveFrame, m_nDisconnectError;
    byte[] recievebuffer = new byte[16384];

    readonly SwitchQueue<byte[]> mRecvQueue = new(128);
    readonly UDPPacker m_udpPacker = new();
    ISocketSink m_socketSink;
    uint m_nSocketID;

    /// <summary>Milliseconds since 1970, in 32 bits that start anew every 49 days.</summary>
    public static uint iclock() => (uint)(long)Math.Round((Clock.utcNow - utc_time).TotalMilliseconds);

    public static string dump_bytes(byte[] buf, int size)
    {
        var text = new StringBuilder();
        for (int i = 0; i < size; i++) text.Append(buf[i]).Append(' ');
        return text.ToString();
    }

    public virtual void SetSink(ISocketSink sink) => m_socketSink = sink;
    public virtual void SetSocketID(uint nSocketID) => m_nSocketID = nSocketID;
    /// <summary>
    /// False from CreateConnection on. Disconnect does not clear m_bRunSend itself, so a call right
    /// after it may still give false.
    /// </summary>
    public virtual bool CanClose() => !m_bRunSend;
    public virtual void Update() => update(iclock());

    public virtual void CreateConnection(string serverAddress, int port)
    {
        mUdpClient?.Close();
        // The lookup blocks the caller and throws for an unknown name; the earlier socket is
        // closed by then.
        mSvrEndPoint = new IPEndPoint(Dns.GetHostAddresses(serverAddress)[0], port);
        var socket = new UdpClient(mSvrEndPoint.AddressFamily);
        socket.Connect(mSvrEndPoint);
        // Set before Receive starts, whose loop runs only while this field holds its socket.
        mUdpClient = socket;
        // Must come before the next lines, as it clears the connect flag and the start time that
        // they set.
        Reset();
        mInConnectStage = true;
        mConnectStartTime = mLastReceiveTime = iclock();
        // Four bytes of 2 give 0x02020202, which is 33686018 in either byte order.
        m_nDisconnectError = BinaryPrimitives.ReadUInt32LittleEndian(mDisconnectPack);
        _ = Background.Run(() => Receive(socket));
        m_oSendDataSwap.Create();
        m_bRunSend = true;
        m_ThreadSend = Background.Start("server datagrams", () => ThreadSend(socket));
    }

    async System.Threading.Tasks.Task Receive(UdpClient socket)
    {
        while (mUdpClient == socket)
            try
            {
                UdpReceiveResult received = await socket.ReceiveAsync();
                mIPEndPoint = received.RemoteEndPoint;
                mRecvQueue.Push(received.Buffer);
            }
            // The system tells so that nobody listened to an earlier datagram; the server may be there in a moment.
            catch (SocketException e) when (e.SocketErrorCode is SocketError.ConnectionRefused or SocketError.ConnectionReset) { }
            catch (Exception e)
            {
                // After Close has emptied mUdpClient the failure is just the end of the pending
                // receive and goes unlogged. With the socket still current it is logged, and
                // receiving ends.
                if (mUdpClient == socket) Log.Exception(e);
                return;
            }
    }

    void Reset()
    {
        mNeedUpdateFlag = mInConnectStage = mConnectSucceed = false;
        mNextUpdateTime = mConnectStartTime = mLastSendTime = 0;
        mRecvQueue.Clear();
        mKcp = null;
    }

    public virtual void Send(QueueNode<NetData> node) => throw new NotImplementedException("public void Send(QueueNode<NetData> node) not implemented!");

    /// <summary>Sends one message. Before the connection stands it is dropped.</summary>
    public void Send(byte[] data, int nSize)
    {
        if (!mConnectSucceed) return;
        if (mKcp is null)
        {
            Log.Warning("TCP::Send()-->mKcp==null");
            return;
        }
        mKcp.Send(data.AsSpan(0, nSize));
        mNeedUpdateFlag = true;
    }

    public virtual void Disconnect()
    {
        mConnectSucceed = false;
        // Set before the pulse, so that a thread woken from its wait on m_QueueToSend finds it.
        m_Abort = true;
        lock (m_QueueToSend)
        {
            m_QueueToSend.Clear();
            Monitor.PulseAll(m_QueueToSend);
        }
    }

    public virtual void Close()
    {
        Disconnect();
        UdpClient socket = mUdpClient;
        // Emptied before the socket closes, so that Receive takes the failure for a wanted end.
        mUdpClient = null;
        socket?.Close();
        m_ThreadSend?.Join(JoinMilliseconds);
        m_ThreadSend = null;
        Reset();
        recievebuffer = null;
        m_socketSink = null;
    }
}
