/*
 * Opens a small bundle cut at each length short of the whole, and with each byte changed in
 * several ways, then demands that each request ends and that errors keep one wording.
 */
using Engine.Testing;

namespace Engine.Tests;

public class DamagedBundleTests : EngineTest
{
    /// <summary>
    /// One asset is plain bytes and the other a record, so the damage reaches both kinds of
    /// content.
    /// </summary>
    static byte[] Sound()
    {
        var record = new ContentNode { file = "a.asset" };
        record.Add("name", new ContentNode { text = "words", file = "a.asset" });
        return BundleFormat.Write([new PackedAsset { path = "a.txt", name = "a", bytes = [1, 2, 3] }, new PackedAsset { path = "b.txt", name = "b", node = record }]);
    }

    [Fact]
    public void Whatever_is_damaged_a_request_ends()
    {
        byte[] sound = Sound();
        var requests = new List<BundleRequest>();
        for (int at = 0; at < sound.Length; at++)
        {
            requests.Add(Bundle.OpenLater(sound[..at]));
            // A changed value can equal the byte already there, so some requests may well succeed;
            // only their ending is demanded.
            foreach (byte changed in new byte[] { 0, 1, 127, 128, 255, (byte)(sound[at] ^ 1), (byte)(sound[at] + 1) })
            {
                byte[] damaged = [.. sound];
                damaged[at] = changed;
                requests.Add(Bundle.OpenLater(damaged));
            }
        }
        host.Step(2);
        Assert.All(requests, request => Assert.True(request.isDone));
        Assert.All(errors, error => Assert.StartsWith("The bundle memory cannot be opened: ", error));
        errors.Clear();
    }
}
