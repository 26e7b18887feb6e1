/*
 * Checks helpers that have little to do with each other: ciphers and digests, the file stream
 * manager, the comparison of addresses, the detection of encodings, and the tracking events with
 * their JSON. Most are called directly with small inputs whose results are written out here. The
 * file and tracking tests also use shared state, a singleton and a static receiver, and hand back
 * or clear what they took.
 */
using System.IO;
using System.Text;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Common;

namespace Client.Tests.Base;

public class HelperTests : EngineTest
{
    [Fact]
    public void Ciphers_and_digests()
    {
        // The digest is 32 hexadecimal characters, long enough to serve as the key and, by its
        // middle 16, as the third argument.
        string key = AlgorithmUtils.HashUtf8MD5("pass phrase");
        Assert.Equal("d41d8cd98f00b204e9800998ecf8427e", AlgorithmUtils.HashUtf8MD5(""));
        byte[] packed = Aes.Encryptor([], key, key[8..24]);
        // Padding adds a whole block even to empty content, hence 16 bytes and not 0.
        Assert.Equal(16, packed.Length);
        Assert.Empty(Aes.Decryptor(packed, key, key[8..24]));
        // 20 characters do not make a valid AES key length, and the call has to throw rather than
        // stretch or cut the key.
        Assert.ThrowsAny<Exception>(() => Aes.Encryptor([], key[..20], key[8..24]));
        byte[] mixed = FileEd.Encryptor("hello"u8.ToArray(), "k", null);
        Assert.Equal("hello"u8.ToArray(), FileEd.Decryptor(mixed, "k", null));
        byte[] content = new byte[7];
        ResKey.CalContent(content, 7, 3);
        // Every third byte is set, starting with index 0: 0, 3 and 6 of the 7.
        Assert.Equal([255, 0, 0, 255, 0, 0, 255], content);
    }

    [Fact]
    public void One_holder_a_file()
    {
        string path = Path.Combine(Folders.persistent, "deep/er/file");
        FSMgr files = FSMgr.Instance;
        FileStream held = files.Get(path);
        held.WriteByte(5);
        // A second request while the stream is out gets null and a logged message, not a shared
        // stream.
        Assert.Null(files.Get(path));
        Expect("FilsStream Get mReference >= 1：" + path);
        Assert.False(files.IsFree(path));
        files.Return(path, held);
        // Returning twice must do no harm: the path is still free afterwards.
        files.Return(path, held);
        Assert.True(files.IsFree(path) && !held.CanWrite);
        FileStream again = files.Get(path);
        // A new stream starts at the beginning, and the 5 proves that the return wrote the byte
        // out.
        Assert.Equal(5, again.ReadByte());
        files.Return(path, again);
    }

    /// <summary>
    /// A difference at the very end still gives both pieces, but the answer is -1. Equal texts, and
    /// a text that merely continues the other, give -1 and two empty pieces.
    /// </summary>
    [Theory]
    [InlineData("p1q/r", "p2q/r", 1, "1", "2")]
    [InlineData("ab1", "ab2", -1, "1", "2")]
    [InlineData("same", "same", -1, "", "")]
    [InlineData("ab", "abab", -1, "", "")]
    public void Differences_of_addresses(string a, string b, int answer, string d1, string d2)
    {
        Assert.Equal(answer, UtilityTool.GetDiffStr(a, b, out string x, out string y));
        Assert.Equal((d1, d2), (x, y));
    }

    [Fact]
    public void Encodings_are_told_by_their_bytes()
    {
        // In turn: a complete pair, a continuation byte without a lead, a lead followed by a plain
        // letter, and a byte that cannot lead.
        Assert.True(StringEx.IsUTF8Bytes([0xC3, 0xA9]) && !StringEx.IsUTF8Bytes([0x80]) && !StringEx.IsUTF8Bytes([0xC3, 0x41]) && !StringEx.IsUTF8Bytes([0xFE, 0x80]));
        // A sequence cut off by the end of the data is an exception and not a plain false.
        Assert.Throws<InvalidDataException>(() => StringEx.IsUTF8Bytes([0xC3]));
        // The mark for UTF-16 alone is not enough: with 0 as the third byte there is no answer,
        // with 0x41 there is.
        Assert.Null(StringEx.GetEncode([0xFF, 0xFE, 0x00]));
        Assert.Equal(Encoding.Unicode, StringEx.GetEncode([0xFF, 0xFE, 0x41]));
    }

    [Fact]
    public void Tracking_events_carry_the_players_properties()
    {
        var received = new List<string>();
        // Records first and then throws, so both events must arrive although the receiver fails
        // each time.
        AssetBundleManager.trackEvent = (name, json) => { received.Add(name + json); throw new Exception("receiver"); };
        Preferences.SetText("utc0_timestamp", "1700000123");
        AssetBundleManager.TrackEvent("a", new() { ["since_start_time"] = 5, ["url"] = "中/<a>" }, JsonModule.Compact);
        AssetBundleManager.TrackEvent("b", null, JsonModule.Compact);
        AssetBundleManager.trackEvent = null;
        Expect("receiver");
        Expect("receiver");
        // The 5 that was passed in gives way to 0.0, the stored text becomes a number, and the
        // address is not escaped. Without properties nothing is added, and the receiver gets
        // "null".
        Assert.Equal(["a{\"since_start_time\":0.0,\"url\":\"中/<a>\",\"utc0_timestamp\":1700000123,\"random_ver\":123}", "bnull"], received);
        var map = (Dictionary<string, object>)Json.Read("{\"b\":1,\"a\":[2.5,true,null,\"2026-01-01T00:00:00Z\"]}");
        // Reading and writing keeps the order of the keys, whole numbers as they are, and a date
        // as plain text.
        Assert.Equal("{\"b\":1,\"a\":[2.5,true,null,\"2026-01-01T00:00:00Z\"]}", Json.Write(map));
    }
}
