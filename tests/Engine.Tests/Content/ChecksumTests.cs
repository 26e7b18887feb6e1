/*
 * Pins the checksum to the well-known CRC-32 check value for "123456789", and pins how hash texts
 * are read.
 */
using System.Text;

namespace Engine.Tests.Content;

public class ChecksumTests
{
    [Fact]
    public void Checksums_are_those_of_zip_archives()
    {
        byte[] digits = Encoding.ASCII.GetBytes("123456789");
        Assert.Equal(0xCBF43926, Crc32.Of(digits));
        // A checksum can be continued: the result for "1234" is the start value for "56789", and
        // gives that of the whole.
        Assert.Equal(0xCBF43926, Crc32.Of(digits.AsSpan(4), Crc32.Of(digits.AsSpan(0, 4))));
    }

    [Theory]
    [InlineData("00ff00000000000000000000000000a1", "00ff00000000000000000000000000a1")]
    [InlineData("short", "00000000000000000000000000000000")]
    [InlineData("zz000000000000000000000000000000", "00000000000000000000000000000000")]
    [InlineData(null, "00000000000000000000000000000000")]
    public void Hashes_read_32_digits_and_give_zero_for_all_else(string text, string read) => Assert.Equal(read, Hash128.Parse(text).ToString());
}
