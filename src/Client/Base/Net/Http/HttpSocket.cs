/*
 * Carries a transfer over an IPv4 TCP socket, with blocking calls for HttpRequest and callback
 * forms for HttpRequestA. The callback forms go through the inherited Begin and Ending and hand
 * their results over in the shared running object.
 */
using System.Net.Sockets;

namespace Ostrel.Base;

/// <summary>A plain connection.</summary>
[ScriptSlots]
public class HttpSocket : WebRequest
{
    Socket socket;

    /// <summary>
    /// The timeouts are copied into the socket here, so they must be set before Connect. They bound
    /// the blocking Send and Receive, not the Begin forms.
    /// </summary>
    Socket Make() => socket = new(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp) { SendTimeout = milliseconds, ReceiveTimeout = milliseconds };

    public override bool Connect(Uri uri, Task task)
    {
        Make().Connect(uri.Host, uri.Port);
        return socket.Connected;
    }

    public override int SendData(byte[] data, int offset, int size) => socket.Send(data, offset, size, SocketFlags.None);
    public override int RecvData(byte[] buffer, int offset, int size) => socket.Receive(buffer, offset, size, SocketFlags.None);

    public override bool Connect(Uri uri, Task task, AsyncCallback callback)
    {
        // Later sends and receives reuse this object and overwrite its RetLength, so a callback
        // must read the count before it starts the next operation.
        running = new() { Uri = uri };
        return Begin(callback, () => Make().BeginConnect(uri.Host, uri.Port, Ending(result => socket.EndConnect(result)), running));
    }

    public override bool SendData(byte[] data, int offset, int size, AsyncCallback callback) =>
        Begin(callback, () => socket.BeginSend(data, offset, size, SocketFlags.None, Ending(result => running.RetLength = socket.EndSend(result)), running));

    public override bool RecvData(byte[] buffer, int offset, int size, AsyncCallback callback) =>
        Begin(callback, () => socket.BeginReceive(buffer, offset, size, SocketFlags.None, Ending(result => running.RetLength = socket.EndReceive(result)), running));

    public override void Close()
    {
        socket?.Close();
        base.Close();
    }
}
