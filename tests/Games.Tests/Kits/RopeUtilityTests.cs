/*
 * Pins the exact results of small helpers for file names, accents, short numbers, colour tags,
 * selections and encrypted text.
 */
using ZivaraRurizuMiniGame;

namespace Games.Tests.Kits;

public class RopeUtilityTests
{
    [Fact]
    public void Small_helpers_write_what_others_expect()
    {
        Assert.Equal("a_b_", FileUtilities.SanitizeFileName("a/b."));
        Assert.Equal("Duong", "Đường".StripVietnameseAccent());
        Assert.Equal(["999", "1.5K", "2.5M", "-3B"], new[] { 999m, 1500, 2_500_000, -3_000_000_000 }.Select(n => n.ToKMB()));
        // Points part the thousands and a comma the decimals, the reverse of the format above.
        Assert.Equal(["9", "1.234.567", "1,23M"], [9m.NumberFormatVN(), 1234567m.NumberFormatVN(), 1234567m.NumberAutoKMBFormatVN(6)]);
        Assert.Equal("<color=#00ffffff>x</color>", "x".Color(Color.cyan));
        // Order within a pair doesn't count, so three letters give three pairs and not six.
        Assert.Equal(["ab", "ac", "bc"], new List<char> { 'a', 'b', 'c' }.MatrixSelections(2).Select(s => string.Concat(s)));
        Assert.Equal("secret", EncryptionHelper.Decrypt(EncryptionHelper.Encrypt("secret", "word", "salt"), "word", "salt"));
        Assert.Equal("", EncryptionHelper.Decrypt([1, 2, 3], "word", "salt"));
    }
}
