/*
 * Opens two gallery demos, presses their buttons as a user would and reads the outcome from the
 * demo's own fields after stepping the host.
 */
using Engine.Testing;
using Gallery;

namespace Engine.Tests;

public class ScopeDemoTests : EngineTest
{
    [Fact]
    public void The_demo_shows_that_nothing_is_left()
    {
        var demo = Demo.Open<BorrowedSettings>();
        host.Step();
        FindObject<Button>().onClick.Invoke();
        host.StepSeconds(5);
        Assert.Equal(0, demo.left);
        Assert.Empty(SettingsGame.fired);
    }

    [Fact]
    public void The_phone_answers_in_its_panel()
    {
        var panel = Demo.Open<PhonePanel>();
        host.Step();
        foreach (Button button in FindObjects<Button>()) button.onClick.Invoke();
        host.StepSeconds(0.5f);
        Assert.Equal(4, panel.journal.Count);
        // The fifth entry does not come with stepped frames alone, so the host runs in real time
        // until it is there.
        Assert.True(host.RunReal(() => panel.journal.Count == 5));
        Assert.Equal("\"ding dong\" on a worker thread", panel.journal[0]);
        Assert.Contains("The phone has no static method gallery.Doorbell.Knock", panel.journal);
    }
}
