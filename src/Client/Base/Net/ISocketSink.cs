namespace Ostrel.Base;

/// <summary>Hears what happens to a connection, on the connection's own threads.</summary>
public interface ISocketSink
{
    /// <summary>One whole message; the buffer is used again after the call.</summary>
    void OnReceive(uint nSocketID, byte[] buffer, int nOffset, int size);
    void OnConnect(uint nSocketID);
    void OnClose(uint nSocketID);
    void OnConnectError(uint nSocketID, SOCKET_ERROR eReason);
    void OnReconnect(uint nSocketID);

    /// <summary>The message was written, or writing it failed; the node belongs to the sink again.</summary>
    void OnFinishSendData(QueueNode<NetData> node);
}
