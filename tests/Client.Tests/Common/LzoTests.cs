/*
 * Tests the LZO packer in three ways: round trips of its own output, blocks put together by hand,
 * and damaged input. Decompress reports failure through its result and gives the written length
 * separately, so Unpack checks both before it returns the bytes.
 */
using System.Text;
using Ostrel.Common;

namespace Client.Tests.Common;

public class LzoTests
{
    static byte[] Unpack(byte[] packed, int length)
    {
        var output = new byte[length];
        Assert.True(Lzo.Decompress(packed, output, out int written));
        Assert.Equal(length, written);
        return output;
    }

    [Fact]
    public void What_was_packed_comes_back()
    {
        var random = new System.Random(3);
        for (int round = 0; round < 400; round++)
        {
            // Pieces repeated at near, middle and far distances, with fresh bytes in between.
            var pieces = Enumerable.Range(0, 4).Select(_ => { var b = new byte[random.Next(1, 700)]; random.NextBytes(b); return b; }).ToArray();
            // Zero pieces are possible, so empty data is covered too. About a third of the pieces
            // are single fresh bytes.
            byte[] data = Enumerable.Range(0, random.Next(120)).SelectMany(_ => random.Next(3) == 0 ? [(byte)random.Next(256)] : pieces[random.Next(4)]).ToArray();
            Assert.Equal(data, Unpack(Lzo.Compress(data), data.Length));
        }
        // Empty input still yields the three bytes that end a block.
        Assert.Equal([0x11, 0, 0], Lzo.Compress([]));
        byte[] zeros = Lzo.Compress(new byte[100000]);
        Assert.True(zeros.Length < 500 && Unpack(zeros, 100000).All(b => b == 0));
    }

    [Fact]
    public void Blocks_written_elsewhere_are_read()
    {
        // "abcabcabcX": four literals at the start, a copy of 5 at distance 3 with one literal behind it, the end.
        byte[] block = [17 + 4, .. "abca"u8, 4 << 5 | 2 << 2 | 1, 0, (byte)'X', 17, 0, 0];
        // The first byte is 17 plus 4 literals. The copy's byte is 128 + 8 + 1: length 4 + 1,
        // distance 2 + 1 with the following 0 as its high part, and one literal in the low two
        // bits.
        Assert.Equal("abcabcabcX", Encoding.ASCII.GetString(Unpack(block, 10)));
        // Two literals, then the short copy that may only follow few literals: "abab".
        Assert.Equal("abab", Encoding.ASCII.GetString(Unpack([17 + 2, .. "ab"u8, 1 << 2, 0, 17, 0, 0], 4)));
    }

    [Fact]
    public void Damage_is_refused_without_reading_or_writing_outside()
    {
        byte[] data = Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("the quick brown fox ", 40)) + "!"), good = Lzo.Compress(data);
        var output = new byte[data.Length];
        // One byte behind the end marker, a missing end marker and an output one byte too short
        // must each give false.
        Assert.False(Lzo.Decompress([.. good, 0], output, out _));
        Assert.False(Lzo.Decompress(good.AsSpan(0, good.Length - 3), output, out _));
        Assert.False(Lzo.Decompress(good, output.AsSpan(0, data.Length - 1), out _));
        var random = new System.Random(4);
        for (int i = 0; i < 200000; i++)
        {
            byte[] bad = good[..random.Next(good.Length + 1)];
            for (int k = random.Next(5); k > 0 && bad.Length > 0; k--) bad[random.Next(bad.Length)] = (byte)random.Next(256);
            // The result is ignored, since a changed block may still be valid. What counts is that
            // nothing throws and that written stays within the output.
            Lzo.Decompress(bad, output, out int written);
            Assert.InRange(written, 0, output.Length);
        }
    }
}
