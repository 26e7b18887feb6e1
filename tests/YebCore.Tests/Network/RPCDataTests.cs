/*
 * Checks the framing of messages in both directions. SetData builds head and body in one buffer,
 * and Sent cuts out the used part; Receive feeds such bytes back in chunks, as they may arrive
 * from a connection. A body over 1024 bytes travels compressed, preceded by its unpacked length.
 * One RPCData serves for many messages if Reset is called between them.
 */
using System.IO;
using System.Text;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Network.RPC;

namespace YebCore.Tests.Network;

public class RPCDataTests
{
    static byte[] Sent(RPCData message) => message.FullData[..(message.HeadSize + message.BodySize)];

    /// <summary>Feeds a stream in chunks of some size, as a connection does.</summary>
    static List<(int command, string text)> Receive(byte[] stream, int chunk)
    {
        var all = new List<(int, string)>();
        RPCData message = RPCData.Create();
        for (int at = 0; at < stream.Length; at += chunk)
            for (int from = at, end = Math.Min(at + chunk, stream.Length); from < end;)
            {
                // Both Append methods return how many bytes they took. Once the head is finished
                // this call must take none, since it is repeated for each further piece of the
                // body.
                from += message.AppendHeaderData(stream, from, end - from);
                if (!message.IsHeaderFinished) continue;
                from += message.AppendBodyData(stream, from, end - from);
                if (!message.IsBodyFinished) continue;
                // A plain body may leave spare room behind it in FullData, so BodySize bounds it;
                // after unpacking, the array holds exactly the text.
                int length = message.MsgType == ProtocalType.JSON ? message.BodySize : message.FullData.Length;
                all.Add((message.Cmd, Encoding.UTF8.GetString(message.FullData, 0, length)));
                message.Reset();
            }
        return all;
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    [InlineData(100_000)]
    public void Messages_of_any_length_come_out_of_a_stream_as_they_went_in(int chunk)
    {
        // 1024 and 1025 lie on both sides of the limit for compression. The short "last" after the
        // longest text shows that Reset leaves nothing behind.
        string[] texts = ["{}", new('a', 1024), new('b', 1025), new('c', 200_000)];
        var stream = new MemoryStream();
        RPCData message = RPCData.Create();
        foreach (string text in texts.Append("last"))
        {
            message.SetData(0x1234, text);
            stream.Write(Sent(message));
            message.Reset();
        }
        Assert.Equal(texts.Append("last").Select(text => (0x1234, text)), Receive(stream.ToArray(), chunk));
    }

    [Fact]
    public void The_head_has_its_highest_bytes_first()
    {
        RPCData first = RPCData.Create(), second = RPCData.Create();
        first.SetData(0x1234, new byte[300], 300);
        second.SetData(1, new byte[1025], 1025);
        byte[] one = Sent(first), two = Sent(second);
        // After two bytes of running number come the type 1, the length 0x012C = 300 and the
        // command 0x1234.
        Assert.Equal([1, 0x01, 0x2C, 0x12, 0x34], one[2..7]);
        Assert.Equal(one[0] * 256 + one[1] + 1, two[0] * 256 + two[1]);
        Assert.Equal((5, two.Length - 7), (two[2], two[3] * 256 + two[4]));
        // The body begins with the unpacked length in four bytes: 4 × 256 + 1 = 1025.
        Assert.Equal([0, 0, 4, 1], two[7..11]);
    }

    [Fact]
    public void A_body_too_long_for_the_head_is_refused()
    {
        byte[] noise = new byte[70_000];
        // Random bytes hardly compress, so 70,000 of them exceed the 65,535 that a two-byte length
        // can hold, while 200,000 equal letters fit.
        new System.Random(1).NextBytes(noise);
        Assert.Throws<ArgumentException>(() => RPCData.Create().SetData(1, noise, noise.Length));
    }

    [Theory]
    [InlineData("0001020304", "a false length")]
    [InlineData("7FFFFFFF00", "more than fits")]
    [InlineData("00000003F0", "a damaged block")]
    [InlineData("0000", "no length")]
    public void A_damaged_compressed_body_is_refused(string body, string why)
    {
        byte[] data = Convert.FromHexString(body);
        RPCData message = RPCData.Create();
        // The head gives number 5, type 5 for a compressed body, the body's length and command 42.
        message.AppendHeaderData([0, 5, 5, 0, (byte)data.Length, 0, 42], 0, 7);
        Assert.True(Record.Exception(() => message.AppendBodyData(data, 0, data.Length)) is InvalidDataException, why);
    }

    [Fact]
    public void Numbers_are_read_in_either_order()
    {
        // The leading 9 must be skipped because reading starts at offset 1; 0x3FC00000 is 1.5.
        Assert.Equal(1.5f, Converter.ReadSingleBigEndian([9, 0x3F, 0xC0, 0, 0], 1));
        Assert.Equal(1.5f, Converter.ReadSingleLittleEndian([0, 0, 0xC0, 0x3F], 0));
        Assert.Equal(1.5, Converter.swapByteOrder(Converter.swapByteOrder(1.5)));
        Assert.Equal(0x0100, Converter.GetBigEndian((ushort)1));
    }
}
