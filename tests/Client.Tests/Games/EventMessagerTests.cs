/*
 * Tests an event bus and the pool of reusable messages. Most of the cases change the listeners of
 * an event while it is being sent, which is where a bus that walks its live list can skip, repeat
 * or never finish. These use a bus of their own, with Listener building delegates that note their
 * name and then do some work; the sink tests go through the static methods, whose registrations
 * last as long as the host.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class EventMessagerTests : EngineTest, IEventSink
{
    readonly EventMessager bus = new();
    readonly List<string> heard = new();

    void IEventSink.OnExcute(int key, object param) => heard.Add("sink " + param);

    /// <summary>
    /// Each call makes a new delegate, so a test must keep the result if it wants to unregister it
    /// later.
    /// </summary>
    OnEvent Listener(string name, Action work = null) => (_, _) =>
    {
        heard.Add(name);
        work?.Invoke();
    };

    [Fact]
    public void Listeners_come_and_go_while_an_event_is_sent()
    {
        // The variable needs a value before the lambda below can refer to it, since the listener
        // unregisters itself.
        OnEvent first = null, second = Listener("second"), last = Listener("last"), added = Listener("added");
        first = Listener("first", () =>
        {
            bus.UnRegister(1, first);
            bus.UnRegister(1, second);
            bus.Register(1, added);
        });
        foreach (OnEvent listener in new[] { first, second, last }) bus.Register(1, listener);
        Assert.True(bus.Send(1, null));
        // A listener removed before its turn is not called, and one added during the send is still
        // heard in it.
        Assert.Equal(["first", "last", "added"], heard);

        heard.Clear();
        bus.Send(1, null);
        Assert.Equal(["last", "added"], heard);
    }

    [Fact]
    public void Listeners_that_register_anew_hear_an_event_once()
    {
        foreach (string name in new[] { "a", "b" })
        {
            OnEvent self = null;
            self = Listener(name, () =>
            {
                // Each listener moves itself to the end of the list, so a walk to the live end
                // would not stop; the guard turns that into a failure instead of a hang.
                if (heard.Count > 9) throw new InvalidOperationException("called for ever");
                bus.UnRegister(1, self);
                bus.Register(1, self);
            });
            bus.Register(1, self);
        }
        bus.Send(1, null);
        bus.Send(1, null);
        Assert.Equal(["a", "b", "a", "b"], heard);
    }

    [Fact]
    public void An_event_can_be_dropped_while_it_is_sent()
    {
        OnEvent other = Listener("other");
        bus.Register(1, Listener("dropper", () =>
        {
            bus.UnRegister(1);
            // Must not get the list that is still being walked.
            bus.Register(2, other);
        }));
        bus.Register(1, Listener("dropped"));
        bus.Send(1, null);
        Assert.Equal(["dropper"], heard);
        // Send tells whether anyone was listening; after the whole event was dropped, nobody is.
        Assert.False(bus.Send(1, null));
        Assert.True(bus.Send(2, null));
        bus.UnRegister(2, other);
        Assert.False(bus.Send(2, null));
    }

    [Fact]
    public void A_sink_listens_once()
    {
        Assert.True(EventMessager.RegisterEvent(7, this));
        Assert.False(EventMessager.RegisterEvent(7, this));
        // The second registration is refused with a warning and leaves the first in force.
        Assert.Equal("Already Register Same Event:7", Assert.Single(warnings));
        EventMessager.SendEvent(7, "a");
        EventMessager.UnRegisterEvent(7, this);
        Assert.False(EventMessager.SendEvent(7, "b"));
        Assert.Equal(["sink a"], heard);
    }

    [Fact]
    public void Nobody_listens_into_the_next_host()
    {
        EventMessager.RegisterEvent(7, this);
        // The registry is static, so without a reset at the end of the host this sink would still
        // hear events in the next one.
        host.Dispose();
        using var next = new HeadlessHost();
        Assert.False(EventMessager.SendEvent(7, "a"));
    }

    class Hit : MsgBody;

    [Fact]
    public void Messages_are_used_again()
    {
        Hit hit = MsgBody.Allocate<Hit, DayOfWeek>(DayOfWeek.Tuesday);
        // The event number is the enum's value: Tuesday is 2 and Friday, below, is 5.
        Assert.True(hit.ReuseAble && hit.EventID == 2);
        hit.Processed = true;
        hit.Recycle();
        // The recycled object itself comes back, so its Processed flag must have been cleared or
        // the new message would look handled.
        Assert.Same(hit, MsgBody.Allocate<Hit, DayOfWeek>(DayOfWeek.Friday));
        Assert.True(!hit.Processed && hit.EventID == 5);
    }
}
