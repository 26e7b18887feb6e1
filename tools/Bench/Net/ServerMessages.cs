using System.Buffers.Binary;
using System.IO;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using System.Threading.Tasks;
using Ostrel.Script;
using Server;

namespace Bench.Net;

/// <summary>
/// Messages of about 200 bytes from a server to a script function, against the same bytes read off a bare socket and handed
/// to the same function as a plain delegate.
/// </summary>
class ServerMessages : Row
{
    const int Count = 20000, Head = 8, Payload = 192;

    public override string name => "messages of the game server, against a bare socket";

    /// <summary>
    /// Counted for all threads together. Some of it is garbage: the connection keeps a hundred spare records, and
    /// this flood needs thousands at once.
    /// </summary>
    public override double target => 2.5;

    public override double Measure()
    {
        using var host = new HeadlessHost();
        ScriptRuntime scripts = LuaEnvironment.LuaEnv;
        scripts.Run("count, sum = 0, 0 function received(from, to, module, action, sid, payload) count = count + 1 sum = sum + #payload end");
        var received = scripts.Global<ScriptFunction>("received");

        // Whatever a client sends, it gets all messages at once.
        byte[] message = [1, 2, 3, 0, 0xF4, 1, 0, 0, .. new byte[Payload]];
        byte[] wire = Enumerable.Repeat(GameServer.Chunks(message), Count).SelectMany(m => m).ToArray();
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        int port = ((IPEndPoint)listener.LocalEndpoint).Port;
        _ = Task.Run(async () =>
        {
            while (true)
            {
                TcpClient client = await listener.AcceptTcpClientAsync();
                _ = Task.Run(() =>
                {
                    for (var asked = new byte[64]; client.Client.Receive(asked) > 0;) client.Client.Send(wire);
                });
            }
        });

        var net = new GameObject("Net").AddComponent<Ostrel.Script.Net>();
        net.RegistMessageFunction(received);
        scripts.Run("function connected(code) state = code end");
        net.Connect("127.0.0.1", port, 1, scripts.Global<ScriptFunction>("connected"));
        while (scripts.Global<int?>("state") is null) net.Update();

        using var bare = new TcpClient("127.0.0.1", port);
        var reader = new BufferedStream(bare.GetStream(), 16384);
        var buffer = new byte[Head + Payload];
        var call = received.As<Action<byte, byte, ushort, uint, uint, byte[]>>();

        // Else the flood would take 400 frames.
        Ostrel.Script.Net.STATIC_MAX_LOOP = Count;
        double ratio = Ratio(
            () =>
            {
                net.SendMessage(1, 2, 3, 500, []);
                for (int got = 0; got < Count; got += net.recvMessageCount)
                {
                    // Frames are far apart. One after the other, they would take each message out of the other thread's hands.
                    Thread.Sleep(2);
                    net.Update();
                }
            },
            () =>
            {
                bare.Client.Send([1]);
                for (int got = 0; got < Count; got++)
                {
                    byte[] m = Read(reader, buffer);
                    call(m[0], m[1], BinaryPrimitives.ReadUInt16LittleEndian(m.AsSpan(2)), BinaryPrimitives.ReadUInt32LittleEndian(m.AsSpan(4)), 0, m[Head..]);
                }
            },
            rounds: 200, ProcessorSeconds);
        double count = scripts.Global<double>("count"), sum = scripts.Global<double>("sum");
        if (count % Count != 0 || sum != count * Payload) throw new InvalidDataException("Messages were lost: " + count + " came, with " + sum + " bytes");
        return ratio;
    }

    static byte[] Read(Stream from, byte[] buffer)
    {
        from.ReadExactly(buffer, 0, 2);
        int length = BinaryPrimitives.ReadUInt16LittleEndian(buffer);
        from.ReadExactly(buffer, 0, length);
        return buffer;
    }
}
