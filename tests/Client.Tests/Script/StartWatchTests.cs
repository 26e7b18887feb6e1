/*
 * Follows StartWatch through a stalled start: the box stays hidden at 5 seconds, is shown with the
 * last error by 7, and hides again on progress.
 */
using Engine.Testing;
using Ostrel.Script;

namespace Client.Tests.Script;

public sealed class StartWatchTests : EngineTest
{
    [Fact]
    public void A_start_that_stands_still_says_why_until_it_goes_on()
    {
        static Label Text(string name) => new GameObject(name, typeof(Label)).GetComponent<Label>();
        var holder = new GameObject("Watch");
        // The holder stays inactive until the fields are filled, so the component doesn't wake
        // without them.
        holder.SetActive(false);
        var watch = holder.AddComponent<StartWatch>();
        (watch.startScreen, watch.box, watch.percent, watch.reason) = (new GameObject("Start"), new GameObject("Box"), Text("percent"), Text("reason"));
        holder.SetActive(true);

        Log.Error("hub.lua:3: no such thing\nstack");
        Expect("no such thing");
        host.StepSeconds(5);
        Assert.False(watch.box.activeSelf);
        host.StepSeconds(2);
        Assert.True(watch.box.activeSelf);
        Assert.Equal("hub.lua:3: no such thing", watch.reason.text);

        // A changed percent text counts as progress; hiding the start screen then makes the watch
        // destroy its own object.
        watch.percent.text = "30%";
        host.Step(2);
        Assert.False(watch.box.activeSelf);
        watch.startScreen.SetActive(false);
        host.Step(2);
        Assert.True(holder == null);
    }
}
