/*
 * Checks the order of actions posted from another thread, and that one which throws does not stop
 * those after it.
 */
using System.Threading.Tasks;
using Engine.Testing;

namespace Engine.Tests;

public class DispatcherTests : EngineTest
{
    [Fact]
    public void Posted_actions_keep_their_order_and_what_they_post_waits_a_frame()
    {
        var seen = new List<string>();
        // Wait ensures everything is queued before the first step; "3", posted while that step
        // runs, belongs to the next.
        Task.Run(() =>
        {
            Dispatcher.Post(() => { seen.Add("1"); Dispatcher.Post(() => seen.Add("3")); });
            Dispatcher.Post(() => throw new InvalidOperationException("broken"));
            Dispatcher.Post(() => seen.Add("2"));
        }).Wait();
        host.Step();
        Expect("broken");
        Assert.Equal(["1", "2"], seen);
        host.Step();
        Assert.Equal("3", seen.Last());
    }
}
