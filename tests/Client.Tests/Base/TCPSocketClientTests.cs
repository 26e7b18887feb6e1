/*
 * Tests TCPSocketClient against a plain listener on the loopback address, and at the end the queue
 * and the memory pool. The test class is the client's sink: each callback that matters adds a
 * short text to log, and Next takes these out one by one, so the order of events is checked as
 * well. On the wire, data travels in chunks of a two-byte length, low byte first, and at most
 * 16383 bytes.
 */
using System.Collections.Concurrent;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using Task = System.Threading.Tasks.Task;
using Ostrel.Base;

namespace Client.Tests.Base;

public class TCPSocketClientTests : ISocketSink
{
    /// <summary>
    /// A blocking collection, because the callbacks may come from the client's own threads while
    /// the test waits in Next.
    /// </summary>
    readonly BlockingCollection<string> log = new();
    readonly TcpListener listener = new(IPAddress.Loopback, 0);

    public TCPSocketClientTests()
    {
        Log.toConsole = false;
        listener.Start();
    }

    int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    void ISocketSink.OnReceive(uint nSocketID, byte[] buffer, int nOffset, int size) => log.Add("got " + size);
    void ISocketSink.OnConnect(uint nSocketID) => log.Add("connected " + nSocketID);
    void ISocketSink.OnClose(uint nSocketID) => log.Add("closed");
    void ISocketSink.OnConnectError(uint nSocketID, SOCKET_ERROR eReason) => log.Add(eReason.ToString());
    void ISocketSink.OnReconnect(uint nSocketID) { }
    void ISocketSink.OnFinishSendData(QueueNode<NetData> node) => log.Add("sent");

    /// <summary>
    /// Gives a text after ten seconds of nothing, so a missing event fails a comparison and does
    /// not hang the run.
    /// </summary>
    string Next() => log.TryTake(out string entry, 10000) ? entry : "nothing for 10 s";

    /// <summary>
    /// Sink and number are set before the connection is made, because events can follow at once and
    /// carry both.
    /// </summary>
    TCPSocketClient Connect(int port, string address = "127.0.0.1")
    {
        var client = new TCPSocketClient();
        client.SetSink(this);
        client.SetSocketID(7);
        client.CreateConnection(address, port);
        return client;
    }

    /// <summary>
    /// The built message is 8 bytes longer than its payload: Message(2) goes out as 10 bytes.
    /// </summary>
    static QueueNode<NetData> Message(int payload)
    {
        var data = new NetData();
        data.BuildMessage(1, 2, 3, 5, new byte[payload]);
        return new QueueNode<NetData> { item = data };
    }

    /// <summary>
    /// A full chunk of 16383 bytes says that more follows, so a message that ends on a full chunk
    /// needs a padding chunk of 4 bytes after it. 16383 gives 16383 and 4, while 16384 gives 16383
    /// and 1. 40000 leaves 40000 - 2 * 16383 = 7234 for the last chunk.
    /// </summary>
    [Theory]
    [InlineData(16382, new[] { 16382 })]
    [InlineData(16383, new[] { 16383, 4 })]
    [InlineData(16384, new[] { 16383, 1 })]
    [InlineData(32766, new[] { 16383, 16383, 4 })]
    [InlineData(40000, new[] { 16383, 16383, 7234 })]
    public async Task A_message_is_cut_into_chunks(int length, int[] chunks)
    {
        TCPSocketClient client = Connect(Port);
        using TcpClient server = await listener.AcceptTcpClientAsync();
        Assert.Equal("connected 7", Next());
        client.Send(Message(length - 8));
        var reader = new BinaryReader(server.GetStream());
        foreach (int chunk in chunks)
        {
            Assert.Equal(chunk, reader.ReadUInt16());
            byte[] data = reader.ReadBytes(chunk);
            // In these cases only the padding has a length of 4.
            if (chunk == 4) Assert.Equal(NetData.COMBIN_SEND_PADDING, BitConverter.ToUInt32(data));
        }
        Assert.Equal("sent", Next());
        // A length of 3 and three bytes; the sink gets the three bytes without the length.
        server.GetStream().Write([3, 0, 1, 2, 3]);
        Assert.Equal("got 3", Next());
        server.Close();
        Assert.Equal("closed", Next());
        client.Disconnect();
        Assert.True(SpinWait.SpinUntil(client.CanClose, 5000));
        client.Close();
    }

    [Fact]
    public async Task Failures_are_told_and_leave_no_thread()
    {
        TCPSocketClient client = Connect(Port);
        using TcpClient server = await listener.AcceptTcpClientAsync();
        Next();
        // A compressed chunk of rubbish.
        server.GetStream().Write([4, 0x80, 1, 2, 3, 4]);
        // The two length bytes read 0x8004: the top bit marks compression and the rest is the
        // length 4. Data that cannot be unpacked is told as an error and not as a normal close.
        Assert.Equal("SOCKET_ERROR_CONNECT_ERROR", Next());
        client.Close();
        // Asked once without waiting, so the threads must be done by the time Close returns.
        Assert.True(client.CanClose());

        // Read before Stop, since a stopped listener no longer gives the port it was bound to.
        int closed = Port;
        listener.Stop();
        Connect(closed);
        Assert.Equal("SOCKET_ERROR_CONNECT_FAIL", Next());
    }

    [Fact]
    public void A_server_with_an_IPv6_address_is_reached_by_IPv4_too()
    {
        // The listener is bound to IPv4 only, and this is its address in IPv6 form. Systems
        // without IPv6 use the plain address.
        TCPSocketClient client = Connect(Port, Socket.OSSupportsIPv6 ? "::ffff:127.0.0.1" : "127.0.0.1");
        Assert.Equal("connected 7", Next());
        client.Close();
    }

    /// <summary>Also after the server cut it off hard, which leaves the former writer waiting.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_client_connects_anew(bool reset)
    {
        TCPSocketClient client = Connect(Port);
        using TcpClient former = await listener.AcceptTcpClientAsync();
        Assert.Equal("connected 7", Next());
        if (reset)
        {
            // Closing with a timeout of zero resets the connection, and the client tells that as
            // an error instead of "closed".
            former.Client.Close(0);
            Assert.Equal("SOCKET_ERROR_CONNECT_ERROR", Next());
        }
        // The same object connects again with no Close in between. The message sent next must go
        // to the new server and be told as sent once.
        client.CreateConnection("127.0.0.1", Port);
        using TcpClient server = await listener.AcceptTcpClientAsync();
        Assert.Equal("connected 7", Next());
        client.Send(Message(2));
        Assert.Equal(10, new BinaryReader(server.GetStream()).ReadUInt16());
        Assert.Equal("sent", Next());
        client.Close();
        // Close by the client itself is not told to the sink.
        Assert.Empty(log);
    }

    [Fact]
    public void A_client_that_still_waits_for_its_server_closes_at_once()
    {
        var busy = new TcpListener(IPAddress.Loopback, 0);
        busy.Start(1);
        int port = ((IPEndPoint)busy.LocalEndpoint).Port;
        // Nobody takes these, so the system lets no more in.
        TcpClient[] queue = [.. Enumerable.Range(0, 2).Select(_ => new TcpClient("127.0.0.1", port))];
        TCPSocketClient client = Connect(port);
        // Silence for 200 ms shows that the attempt is still pending, neither connected nor
        // failed.
        Assert.False(log.TryTake(out _, 200));
        // Runs on another thread, so a Close that hangs gives false after five seconds and does
        // not block the test.
        Assert.True(Task.Run(client.Close).Wait(5000));
        Assert.Empty(log);
        foreach (TcpClient one in queue) one.Dispose();
        busy.Stop();
    }

    [Fact]
    public void Queues_hand_items_over_between_two_threads()
    {
        const int count = 300_000;
        var queue = new ThreadQueueEx<object>();
        queue.Create();
        Task writer = Task.Run(() => { for (int i = 0; i < count; i++) queue.Push(i); });
        // Pop gives null while the queue is empty, and the loop then tries again without counting.
        // Each number must come out once and in the order it was pushed.
        for (int i = 0; i < count;)
            if (queue.Pop() is int next) Assert.Equal(i++, next);
        writer.Wait();
        Assert.Equal(0, queue.Size());
        var pool = new MemPool();
        pool.Create();
        // Below 1024 the pool gives the next power of two above the size asked for, so 8 gives 16
        // and 128 gives 256; -1 gives 8. From 1024 on, the size is exact.
        Assert.Equal([8, 16, 16, 128, 256, 1024, 1024, 5000], new[] { -1, 8, 15, 127, 128, 1023, 1024, 5000 }.Select(n => pool.Aloc(n).item.data.Length));
    }
}
