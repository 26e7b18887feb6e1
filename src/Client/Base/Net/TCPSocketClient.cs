using System.Net;
using System.Net.Sockets;

namespace Ostrel.Base;

/// <summary>
/// A TCP connection to the game server with a thread that reads and one that writes. It can connect anew: what the former
/// connection's threads still do reaches neither the sink nor the new connection.
/// </summary>
[ScriptSlots]
public partial class TCPSocketClient : ISocketClient
{
    const string Tag = "Net Debug";

    volatile Connection m_Connection;
    volatile ISocketSink m_socketSink;
    uint m_nSocketID;

    public virtual void SetSink(ISocketSink sink) => m_socketSink = sink;
    public virtual void SetSocketID(uint nSocketID) => m_nSocketID = nSocketID;
    public virtual bool CanClose() => m_Connection?.ended != false;
    public bool IsConnected() => m_Connection?.socket.Connected == true;
    public virtual void Update() { }

    public virtual void CreateConnection(string serverAddress, int port)
    {
        if (IsConnected()) Log.Warning("关闭TCPsocket：");
        // Taken away before it ends, so that the sink hears nothing of that.
        Connection former = m_Connection;
        m_Connection = null;
        former?.End();
        IPAddress[] addresses = Dns.GetHostAddresses(IP.GetIpV6(serverAddress));
        AddressFamily family = addresses[0].AddressFamily == AddressFamily.InterNetworkV6 ? AddressFamily.InterNetworkV6 : AddressFamily.InterNetwork;
        Log.Warning("connection :" + family);
        var next = new Connection(this, family);
        m_Connection = next;
        Log.Warning("CreateConnection：");
        next.Begin(addresses, port);
    }

    /// <summary>Messages for a connection that is not up yet are dropped.</summary>
    public virtual void Send(QueueNode<NetData> node) => m_Connection?.Send(node);

    public virtual void Disconnect()
    {
        Log.Warning("关闭TCPsocket：");
        m_Connection?.Abort();
    }

    public virtual void Close()
    {
        Log.Warning("Close socket：");
        // Taken away first: "closed" tells only of the server's end.
        m_socketSink = null;
        Disconnect();
        Connection last = m_Connection;
        m_Connection = null;
        last?.End();
        last?.Join();
    }
}
