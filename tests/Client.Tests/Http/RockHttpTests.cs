/*
 * Checks how RockHttp loads named files from lists of addresses, against the test mirror of the
 * base class and a second one that only answers Busy. Both tests queue names with SetUrls, call
 * Start, then wait with Until for a callback, a request count or the finish flag before they read
 * Cache.
 */
using System.IO;
using Server;

namespace Client.Tests.Http;

public class RockHttpTests : MirrorTest
{
    // Requests that nobody waits for any more may still fail while the test ends.
    public RockHttpTests() => usual = ["Service Unavailable", "Could not find file"];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_good_mirror_answers_for_bad_ones_once(bool callbackFails)
    {
        File.WriteAllText(folder + "/update.json", "{}");
        using var slow = new Mirror(folder) { fault = _ => MirrorFault.Busy };
        int calls = 0;
        var rock = new RockHttp { timeout = 60, callback = _ => { calls++; if (callbackFails) throw new InvalidOperationException("a fault of this callback"); } };
        // Only the last address can give the file: the first is reported as left out and the
        // second belongs to the busy mirror.
        rock.SetUrls("update.json", ["no address", $"http://127.0.0.1:{slow.port}/update.json", Address("update.json")]);
        rock.SetUrls("files", []);
        rock.Start();
        Until(() => calls > 0, "an answer");
        // These further steps leave time for a second callback, which must not come even when the
        // first one threw.
        host.Step(200);
        Assert.Equal(1, calls);
        Assert.Equal("{}", rock.Cache["update.json"].text);
        Assert.False(rock.Cache.ContainsKey("files"));
        Expect("RockHttp:address left out:");
        if (callbackFails) Expect("a fault of this callback");
    }

    [Fact]
    public void Failed_requests_go_again_at_the_end_of_the_queue_eight_a_second()
    {
        File.WriteAllText(folder + "/late", "now");
        bool open = false;
        mirror.fault = _ => open ? MirrorFault.None : MirrorFault.Busy;
        var rock = new RockHttp { timeout = 60 };
        // Ten entries are more than a batch of eight, so the count must be seen at 8 before it
        // rises.
        rock.SetUrls("late", Enumerable.Repeat(Address("late"), 10).ToArray());
        rock.Start();
        host.Step(30);
        Until(() => mirror.requests.Count == 8, "the first batch");
        Until(() => mirror.requests.Count > 20, "more tries");
        Assert.False(rock.finish);
        open = true;
        Until(() => rock.finish, "an answer");
        Assert.Equal("now", rock.Cache["late"].text);
    }
}
