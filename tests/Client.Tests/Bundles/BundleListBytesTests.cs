/*
 * Checks that a bundle list survives the way into bytes and back, and that other types and other
 * bytes are refused.
 */
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Bundles;

public sealed class BundleListBytesTests : EngineTest
{
    [Fact]
    public void Bytes_bring_back_bundle_lists_and_nothing_else()
    {
        hashCheck list = hashCheck.Parse("""{"list": {"words/hello.txt": ["current", "", "12", "345", "0"]}}""", "", "", "");
        // Two extra bytes in front show that Parse respects its offset; read from 0, the same
        // bytes must give null and a logged error.
        byte[] bytes = [0, 0, .. list.ToBytes()];
        hashCheck same = hashCheck.Parse(bytes, 2, bytes.Length - 2);
        Assert.Equal((12, 345L), (same.GetSize("words/hello.txt"), same.GetCheckSum("words/hello.txt")));
        Assert.Throws<ArgumentException>(() => BinaryFormat.Serialize(new Version(1, 2)));
        Assert.Null(hashCheck.Parse(bytes, 0, bytes.Length));
        Expect("These bytes are no bundle list");
    }
}
