/*
 * Checks the queue of out events and the timing of slow sections. fireOut stores an event, and
 * processOutEvents later calls the handlers, which are registered by object and method name. Event
 * is static, so Dispose clears it between tests.
 */
using Engine.Testing;
using ZizedOzoziru.QoppCore;

namespace YebCore.Tests.QoppCore;

public class EventTests : EngineTest
{
    public class Hearer(List<string> heard)
    {
        public void Hit(int points) => heard.Add("hit " + points);

        public void Fail(int points)
        {
            // Fired during processing, so it must wait for the next round; the exception after it
            // must not stop the other handlers.
            Event.fireOut("later", 1);
            throw new InvalidOperationException("broken handler");
        }
    }

    readonly List<string> heard = new();

    public override void Dispose()
    {
        Event.clear();
        base.Dispose();
    }

    [Fact]
    public void Fired_events_wait_until_they_are_worked_off()
    {
        var hearer = new Hearer(heard);
        Assert.False(Event.registerOut("hit", hearer, "Miss"));
        Assert.True(Event.registerOut("hit", hearer, "Fail"));
        Assert.True(Event.registerOut("hit", hearer, "Hit"));
        // A repeated registration succeeds but adds nothing: "hit 5" is heard once.
        Assert.True(Event.registerOut("hit", hearer, "Hit"));
        Assert.True(Event.registerOut("later", hearer, "Hit"));
        Event.fireOut("hit", 5);
        Event.fireOut("unknown", 5);
        Event.pause();
        Event.processOutEvents();
        Assert.Empty(heard);
        Event.resume();
        Event.processOutEvents();
        Assert.Equal(["hit 5"], heard);
        Expect("Event::processOutEvents: event=Fail");
        Event.processOutEvents();
        Assert.Equal(["hit 5", "hit 1"], heard);

        Event.deregisterOut(hearer);
        // The event's name stays known after its last handler has gone.
        Assert.True(Event.hasRegisterOut("hit"));
        Assert.False(Event.deregisterOut("hit", hearer, "Hit"));
    }

    [Fact]
    public void A_slow_section_is_told()
    {
        var profile = new Profile("load");
        profile.start();
        host.Step(3);
        profile.end();
        Assert.Empty(warnings);
        // end does not restart the measurement, so 3 + 12 = 15 frames at 60 a second give 250 ms.
        host.Step(12);
        profile.end();
        Assert.EndsWith("Profile::profile(): 'load' took 250 ms", Assert.Single(warnings));
    }
}
