using System.Buffers.Binary;
using System.IO;
using System.Net.Sockets;
using System.Threading.Tasks;
using Ostrel.Common;

namespace Server;

/// <summary>
/// A small game server: what a client sends comes back, unless the message's module asks for something else (<see cref="Ask"/>).
/// </summary>
public sealed class GameServer : LocalServer
{
    /// <summary>What a message wants; it is the message's module.</summary>
    public enum Ask : ushort
    {
        /// <summary>The same message.</summary>
        Echo = 1,
        /// <summary>The same message in compressed chunks.</summary>
        Compressed,
        /// <summary>As many answers as the payload's first four bytes say, with counting actions from 1000.</summary>
        Burst,
        /// <summary>The same message to every client.</summary>
        Everyone,
        /// <summary>No answer, and the connection ends.</summary>
        Close,
        /// <summary>No answer to this and to all later messages.</summary>
        Hang,
    }

    /// <summary>Actions below this carry an id in answers.</summary>
    const int FirstWithoutId = 400;
    const int Full = 0x3FFF, Head = 8;
    static readonly byte[] padding = [0xDD, 0xBA, 0xDD, 0xBA];

    /// <param name="port">0 takes a free one.</param>
    public GameServer(int port = 0) : base(port) => Begin();

    protected override async Task Talk(TcpClient client)
    {
        NetworkStream stream = client.GetStream();
        bool hangs = false;
        for (uint id = 1; await Read(stream) is { } message; id++)
            if (!hangs) hangs = Answer(client, message, id);
    }

    /// <returns>Whether this was the last answer.</returns>
    bool Answer(TcpClient client, byte[] message, uint id)
    {
        switch ((Ask)BinaryPrimitives.ReadUInt16LittleEndian(message.AsSpan(2)))
        {
            case Ask.Compressed:
                Send(client, Chunks(WithId(message, id), compressed: true));
                break;
            case Ask.Burst:
                var all = new MemoryStream();
                for (int i = 0, count = BinaryPrimitives.ReadInt32LittleEndian(message.AsSpan(Head)); i < count; i++)
                {
                    BinaryPrimitives.WriteInt32LittleEndian(message.AsSpan(4), 1000 + i);
                    all.Write(Chunks(message));
                }
                Send(client, all.ToArray());
                break;
            case Ask.Everyone:
                foreach (TcpClient one in clients) Send(one, Chunks(WithId(message, id)));
                break;
            case Ask.Close:
                client.Client.Shutdown(SocketShutdown.Both);
                break;
            case Ask.Hang:
                return true;
            default:
                Send(client, Chunks(WithId(message, id)));
                break;
        }
        return false;
    }

    // Two clients may write to a third at once.
    static void Send(TcpClient client, byte[] bytes) { lock (client) client.GetStream().Write(bytes); }

    static byte[] WithId(byte[] message, uint id) =>
        BinaryPrimitives.ReadUInt32LittleEndian(message.AsSpan(4)) >= FirstWithoutId ? message : [.. message[..Head], .. BitConverter.GetBytes(id), .. message[Head..]];

    /// <summary>The next whole message, or null when the client has gone.</summary>
    static async Task<byte[]> Read(NetworkStream stream)
    {
        var message = new MemoryStream();
        var length = new byte[2];
        while (true)
        {
            if (await stream.ReadAtLeastAsync(length, 2, throwOnEndOfStream: false) < 2) return null;
            var chunk = new byte[BinaryPrimitives.ReadUInt16LittleEndian(length)];
            await stream.ReadExactlyAsync(chunk);
            bool isPadding = message.Length > 0 && chunk.AsSpan().SequenceEqual(padding);
            if (!isPadding) message.Write(chunk);
            if (chunk.Length != Full) return message.ToArray();
        }
    }

    /// <summary>A message as it goes over the wire.</summary>
    public static byte[] Chunks(byte[] message, bool compressed = false)
    {
        var wire = new MemoryStream();
        void Add(ReadOnlySpan<byte> data)
        {
            byte[] packed = compressed ? Lzo.Compress(data) : null;
            // What does not shrink goes as it is.
            bool smaller = packed?.Length < data.Length;
            wire.Write(BitConverter.GetBytes((ushort)(smaller ? packed.Length | 0x8000 : data.Length)));
            wire.Write(smaller ? packed : data);
        }
        for (int at = 0; at < message.Length; at += Full) Add(message.AsSpan(at, Math.Min(Full, message.Length - at)));
        if (message.Length > 0 && message.Length % Full == 0) Add(padding);
        return wire.ToArray();
    }
}
