/*
 * Checks the comparison of a direct and an indirect connection, with a file that the mirror has
 * and one it lacks. A finished run is remembered in the preferences, so a second request soon
 * after ends the component instead of measuring again.
 */
using System.IO;
using Ostrel.Script;

namespace Client.Tests.Http;

public class ConnectTestTests : MirrorTest
{
    ConnectTest Make() => new GameObject("ConnectTest").AddComponent<ConnectTest>();

    [Fact]
    public void Both_ways_are_measured_once_in_three_days()
    {
        File.WriteAllText(folder + "/direct", "");
        // A stored time that cannot be read must not prevent the measuring.
        Preferences.SetText("ConnectTest_lastTime", "no time");
        ConnectTest test = Make();
        test.SendRequest(Address("direct"), Address("missing"));
        Until(() => test.GetDirectlyConnectComplete() && test.GetIndirectlyConnectComplete(), "both ends");
        Assert.Equal(5, mirror.requests.Count(r => r == "direct"));
        Assert.Equal(5, test.GetDirectlyConnectTime().Count(t => t > 0));
        Assert.Equal([0, 10000, 10000, 10000, 0], test.GetIndirectlyConnectTime());
        // Three failures of 10000 divided by three; dividing by all five places would give 6000.
        Assert.Equal(10000, test.GetIndirectlyAverageConnectTime());

        test.SendRequest(Address("direct"), Address("missing"));
        host.Step(2);
        // The component destroyed itself, which the engine's comparison reports as null though the
        // variable still holds it.
        Assert.True(test == null);
        // 73 hours is one more than three days, so the next run is due.
        Preferences.SetText("ConnectTest_lastTime", Clock.utcNow.ToLocalTime().AddHours(-73).ToString("yyyy-MM-dd HH:mm:ss"));
        test = Make();
        test.SendRequest(Address("direct"), Address("missing"));
        Until(() => test.GetDirectlyConnectComplete() && test.GetIndirectlyConnectComplete(), "the next run");
    }
}
