/*
 * Tests how TcpPacker puts messages together again from a byte stream and how NetData reads the
 * head of a message. Chunk builds the wire form by hand, and Read feeds a stream to one packer in
 * pieces and collects the messages from its queue. A chunk that is full once unpacked continues
 * the message, and a shorter one ends it. Broken input may only end in messages or in an
 * InvalidDataException.
 */
using System.IO;
using Ostrel.Base;
using Ostrel.Common;

namespace Client.Tests.Base;

public class TcpPackerTests
{
    const int Full = 16383;
    /// <summary>
    /// Sent as a chunk of its own after a message that ends on a full chunk; the packer must drop
    /// it.
    /// </summary>
    static readonly byte[] Padding = [0xDD, 0xBA, 0xDD, 0xBA];
    readonly MemPool pool = new();

    public TcpPackerTests()
    {
        pool.Create();
        Log.toConsole = false;
    }

    static byte[] Bytes(int length, int seed = 1)
    {
        var bytes = new byte[length];
        new System.Random(seed).NextBytes(bytes);
        return bytes;
    }

    /// <summary>
    /// Puts the length in front, low byte first, with the compression flag in the same word. The
    /// length is that of the body as sent: 9 plain bytes start with 9, 0, and packed data counts
    /// its packed size.
    /// </summary>
    static byte[] Chunk(byte[] data, bool packed = false)
    {
        byte[] body = packed ? Lzo.Compress(data) : data;
        int word = body.Length | (packed ? TcpPacker.CompressFlag : 0);
        return [(byte)word, (byte)(word >> 8), .. body];
    }

    /// <summary>
    /// One packer sees the whole stream, so it must keep an unfinished chunk or message from one
    /// call to the next. "next" gives the size of each piece, cut down to what is left.
    /// </summary>
    List<byte[]> Read(byte[] stream, Func<int> next)
    {
        var packer = new TcpPacker();
        var messages = new List<byte[]>();
        for (int at = 0; at < stream.Length;)
        {
            int size = Math.Min(next(), stream.Length - at);
            // The pooled buffer may be longer than the message, so nLen decides how much of it is
            // taken.
            packer.Unpack(stream[at..(at + size)], size, pool);
            while (packer.RecvQueue.Pop() is { } node) messages.Add(node.item.data[..node.item.nLen]);
            at += size;
        }
        return messages;
    }

    [Fact]
    public void Messages_come_whole_however_the_stream_is_cut()
    {
        // Both texts consist of runs and so compress well: 40 bytes repeated 30 times give 1200,
        // and the other one unpacks to exactly 16383. That last one shows that being full is
        // judged by the unpacked size, so padding has to follow it too.
        byte[] text = Bytes(40).SelectMany(b => Enumerable.Repeat(b, 30)).ToArray(), fullText = Enumerable.Range(0, Full).Select(i => (byte)(i / 100)).ToArray();
        (byte[] stream, byte[] message)[] cases =
        [
            (Chunk(Bytes(9)), Bytes(9)),
            (Chunk([]), []),
            ([.. Chunk(Bytes(Full)), .. Chunk(Padding)], Bytes(Full)),
            ([.. Chunk(Bytes(Full)), .. Chunk([1, 2, 3, 4])], [.. Bytes(Full), 1, 2, 3, 4]),
            ([.. Chunk(Bytes(Full)), .. Chunk(Bytes(Full, 2)), .. Chunk([7])], [.. Bytes(Full), .. Bytes(Full, 2), 7]),
            (Chunk(text, true), text),
            ([.. Chunk(fullText, true), .. Chunk(Padding)], fullText),
        ];
        // The cases are joined into one stream, so anything left over from one message would spoil
        // the next.
        byte[] stream = cases.SelectMany(c => c.stream).ToArray();
        var random = new System.Random(2);
        // From all at once down to single bytes, so cuts also fall inside the two length bytes.
        foreach (Func<int> cut in new Func<int>[] { () => stream.Length, () => 1, () => random.Next(1, 9000), () => random.Next(1, 5) })
        {
            List<byte[]> messages = Read(stream, cut);
            Assert.Equal(cases.Length, messages.Count);
            for (int i = 0; i < cases.Length; i++) Assert.True(cases[i].message.AsSpan().SequenceEqual(messages[i]), "message " + i);
        }
    }

    [Fact]
    public void Damaged_streams_end_in_messages_or_a_refusal()
    {
        byte[] good = [.. Chunk(Bytes(20)), .. Chunk(new byte[300], true), .. Chunk(Bytes(5))];
        var random = new System.Random(3);
        var packer = new TcpPacker();
        for (int i = 0; i < 200_000; i++)
        {
            var bad = (byte[])good.Clone();
            // Overwrites one to three bytes. The length passed below is random as well, from 0 to
            // the whole stream, so it may also break off anywhere.
            for (int k = random.Next(1, 4); k > 0; k--) bad[random.Next(bad.Length)] = (byte)random.Next(256);
            // Any other exception, such as an index out of range, fails the test.
            try { packer.Unpack(bad, random.Next(bad.Length + 1), pool); }
            catch (InvalidDataException) { }
            // Drops what the damaged stream left behind, so the packer can be used for the next
            // round.
            packer.Release(pool);
        }
    }

    /// <summary>Chunks of 100 bytes that unpack to full ones and never end the message.</summary>
    [Fact]
    public void A_message_without_end_is_refused()
    {
        byte[] chunk = Chunk(new byte[Full], true);
        var packer = new TcpPacker();
        // 2000 full chunks would make a message of about 32 million bytes; the packer must refuse
        // before it has gathered that much.
        Assert.Throws<InvalidDataException>(() => { for (int i = 0; i < 2000; i++) packer.Unpack(chunk, chunk.Length, pool); });
    }

    /// <summary>
    /// The head takes 8 bytes: one for the source, one for the target, two for the module and four
    /// for the action. An action below 400 is followed by an id of 4 bytes, if that many are left:
    /// with 10 bytes only 2 remain, so the id is 0 and both are payload. 0x80000000 must count as
    /// large, which a signed comparison would get wrong.
    /// </summary>
    [Theory]
    [InlineData(399u, 12, 0x04030201u, 0)]
    [InlineData(399u, 10, 0u, 2)]
    [InlineData(400u, 8, 0u, 0)]
    [InlineData(0x80000000u, 14, 0u, 6)]
    public void Only_short_actions_carry_an_id(uint action, int length, uint sid, int payload)
    {
        byte[] message = [1, 2, 3, 4, .. BitConverter.GetBytes(action), 1, 2, 3, 4, 5, 6];
        var data = new NetData();
        data.ParseData(message, length, 0, pool);
        Assert.Equal((1, 2, 0x0403, action, sid, payload), (data.m_srcEndPoint, data.m_dstEndPoint, data.m_keyModule, data.m_keyAction, data.m_sid, data.Data.item.nLen));
    }
}
