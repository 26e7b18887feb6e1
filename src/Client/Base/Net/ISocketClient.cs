namespace Ostrel.Base;

/// <summary>One connection to the game server; used once.</summary>
public interface ISocketClient
{
    void CreateConnection(string serverAddress, int port);
    void SetSink(ISocketSink sink);
    void SetSocketID(uint nSocketID);
    void Send(QueueNode<NetData> node);
    void Disconnect();
    void Close();
    bool CanClose();
    void Update();
}
