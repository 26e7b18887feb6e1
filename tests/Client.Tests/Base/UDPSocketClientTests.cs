/*
 * Tests UDPSocketClient against a plain UDP socket that plays the server, and the Kcp protocol
 * that carries its messages. The client does nothing between calls, so the tests keep stepping the
 * host and calling Update, and the sink callbacks write texts to log. The server's side of a
 * conversation is a second Kcp, fed by hand with the datagrams that arrive. The last test uses two
 * Kcp objects alone, over a simulated bad line with its own clock.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Base;

public sealed class UDPSocketClientTests : EngineTest, ISocketSink
{
    readonly UdpClient server = new(new IPEndPoint(IPAddress.Loopback, 0));
    readonly UDPSocketClient client = new();
    readonly List<string> log = new();

    /// <summary>
    /// The last byte is noted as well, so a message that arrives with a wrong end is noticed.
    /// </summary>
    void ISocketSink.OnReceive(uint nSocketID, byte[] buffer, int nOffset, int size) => log.Add("got " + size + " " + buffer[size - 1]);
    void ISocketSink.OnConnect(uint nSocketID) => log.Add("connected " + nSocketID);
    void ISocketSink.OnClose(uint nSocketID) { }
    void ISocketSink.OnConnectError(uint nSocketID, SOCKET_ERROR eReason) => log.Add(eReason.ToString());
    void ISocketSink.OnReconnect(uint nSocketID) { }
    void ISocketSink.OnFinishSendData(QueueNode<NetData> node) { }

    public override void Dispose()
    {
        client.Close();
        server.Dispose();
        base.Dispose();
    }

    void Connect()
    {
        // Makes a Receive on the server throw after ten seconds instead of waiting forever.
        server.Client.ReceiveTimeout = 10000;
        client.SetSink(this);
        client.SetSocketID(7);
        client.CreateConnection("127.0.0.1", ((IPEndPoint)server.Client.LocalEndPoint).Port);
        client.Update();
    }

    /// <summary>
    /// Steps the host and the client until an entry comes, for at most ten seconds of real time,
    /// then takes out the oldest one. Without this pumping nothing would ever arrive.
    /// </summary>
    string Next()
    {
        for (var watch = Stopwatch.StartNew(); log.Count == 0 && watch.Elapsed.TotalSeconds < 10; Thread.Sleep(1))
        {
            host.Step(1);
            client.Update();
        }
        Assert.NotEmpty(log);
        string first = log[0];
        log.RemoveAt(0);
        return first;
    }

    [Fact]
    public void A_conversation_from_handshake_to_the_end()
    {
        Connect();
        // Sent before the handshake is over; the first datagram at the server must still be the
        // four zeros that ask for a connection.
        client.Send([1], 1);
        IPEndPoint from = null;
        Assert.Equal([0, 0, 0, 0], server.Receive(ref from));
        // The answer carries the conversation number 9, low byte first. The Kcp of the server
        // below has to use the same number.
        server.Send([9, 0, 0, 0], from);
        Assert.Equal("connected 7", Next());

        var other = new Kcp(9, (bytes, length) => server.Send(bytes, length, from));
        var message = new byte[40000];
        message[^1] = 5;
        client.Send(message, message.Length);
        var got = new byte[40000];
        // PeekSize stays negative until the whole message is there. Both sides must be driven in
        // each pass, since the 40000 bytes travel in many datagrams that need acknowledging.
        for (uint time = 0; other.PeekSize() < 0; time += 10)
        {
            host.Step(1);
            client.Update();
            for (Thread.Sleep(1); server.Available > 0;) other.Input(server.Receive(ref from));
            other.Update(time);
        }
        Assert.Equal((40000, 5), (other.Receive(got), got[^1]));
        other.Send(got);
        other.Update(1000000);
        for (uint time = 1000000; log.Count == 0; time += 10)
        {
            host.Step(1);
            client.Update();
            for (Thread.Sleep(1); server.Available > 0;) other.Input(server.Receive(ref from));
            other.Update(time);
        }
        Assert.Equal("got 40000 5", Next());

        server.Send([1, 1, 1, 1], from);
        server.Send([2, 2, 2, 2], from);
        Assert.Equal("SOCKET_ERROR_SERVER_HANDSHAKE_DISCONNECT", Next());
        // This client sends byte arrays only; the form that takes a queue node is not supported.
        Assert.Throws<NotImplementedException>(() => client.Send(new QueueNode<NetData>()));
    }

    [Fact]
    public void A_silent_server_is_given_up_after_five_seconds()
    {
        Connect();
        // 290 steps stay short of the limit and the next 20 are meant to pass it. The clock that
        // counts is that of the host, so the test need not wait five real seconds.
        host.Step(290);
        client.Update();
        Assert.Empty(log);
        host.Step(20);
        Assert.Equal("SOCKET_ERROR_CONNECT_FAIL", Next());
        // A further Update must not tell the failure a second time.
        client.Update();
        Assert.Empty(log);
        Assert.True(SpinWait.SpinUntil(client.CanClose, 5000));
    }

    [Fact]
    public void Messages_survive_a_bad_line()
    {
        // The published form of a datagram.
        byte[] sent = null;
        var one = new Kcp(7, (bytes, length) => sent = bytes[..length]);
        one.Send("hi"u8);
        one.Update(258);
        // 24 bytes of head and the two letters. Numbers go low byte first: the time 258 is 2, 1,
        // 0, 0 (2 + 1 * 256), and the length of the data is the 2 in front of the letters.
        Assert.Equal([7, 0, 0, 0, 81, 0, 128, 0, 2, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 2, 0, 0, 0, (byte)'h', (byte)'i'], sent);

        // A third of the datagrams is lost, some come twice, and they overtake each other.
        var random = new Random(5);
        var line = new List<(uint at, int to, byte[] datagram)>();
        // Starts 3000 below the highest value, so the clock overflows after about 300 steps of 10.
        // Times are therefore compared by the sign of their difference, here and in Kcp.
        uint now = uint.MaxValue - 3000;
        Kcp Side(int to) => new(1, (bytes, length) =>
        {
            // "copies" starts at 0, 1 or 2. 0 loses the datagram and 1 sends it once; 2 goes down
            // by 2 or by 1, so it is sent once or twice. Each copy gets its own delay of 0 to 79,
            // which lets them overtake each other.
            for (int copies = random.Next(3); copies > 0; copies -= 2 - random.Next(2)) line.Add((now + (uint)random.Next(80), to, bytes[..length]));
        });
        // The argument is the index of the receiver, so the side at 0 sends to 1 and the side at 1
        // to 0.
        Kcp[] sides = [Side(1), Side(0)];
        int[] lengths = Enumerable.Range(0, 300).Select(_ => random.Next(1, 9000)).ToArray();
        // Each byte of a message is the low byte of its length, so 300 gives bytes of 44. The
        // receiver can check the content from the size alone.
        foreach (int length in lengths) Assert.True(sides[0].Send(Enumerable.Repeat((byte)length, length).ToArray()));
        // A message that is too long is refused with false.
        Assert.False(sides[0].Send(new byte[200000]));

        var arrived = new List<int>();
        var buffer = new byte[9000];
        // The limit on steps turns a stalled transfer into a failed comparison at the end.
        for (int step = 0; arrived.Count < lengths.Length && step < 200000; step++, now += 10)
        {
            // Works on a copy, so a side may add new datagrams to the line while it takes one in.
            foreach ((uint at, int to, byte[] datagram) in line.Where(l => (int)(now - l.at) >= 0).ToArray()) Assert.True(sides[to].Input(datagram));
            line.RemoveAll(l => (int)(now - l.at) >= 0);
            foreach (Kcp side in sides) side.Update(now);
            // Read late, so that the window fills up at times.
            if (step % 50 == 0)
                while (sides[1].Receive(buffer) is > 0 and var size)
                {
                    Assert.Equal(((byte)size, (byte)size), (buffer[0], buffer[size - 1]));
                    arrived.Add(size);
                }
        }
        // The same lengths in the same order: nothing lost, doubled or swapped in spite of the
        // line.
        Assert.Equal(lengths, arrived);
        // 24 zeros are long enough for a head, but they name conversation 0 and this side has
        // number 1.
        Assert.False(sides[0].Input(new byte[24]));
    }
}
