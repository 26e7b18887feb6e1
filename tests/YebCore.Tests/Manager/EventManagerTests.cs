/*
 * Checks that EventManager calls listeners in the order they were added and refuses calls whose
 * argument types do not fit the event. Each test has its own manager and collects what was heard
 * in one list.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace YebCore.Tests.Manager;

public class EventManagerTests
{
    readonly EventManager events = new();
    readonly List<object> heard = new();

    [Fact]
    public void Listeners_hear_in_their_order_until_they_are_taken_away()
    {
        // Once removes itself in the middle of the broadcast, and the listener after it must still
        // hear that same event.
        void Once(bool paused)
        {
            heard.Add(paused);
            events.RemoveListener<bool>(101, Once);
        }
        events.AddListener<bool>(101, Once);
        events.AddListener<bool>(101, paused => heard.Add("second"));
        events.Broadcast(101, true);
        events.Broadcast(101, false);
        // Broadcasting a code without listeners does nothing and raises no error.
        events.Broadcast(102, false);
        Assert.Equal([true, "second", "second"], heard);
    }

    [Fact]
    public void What_does_not_fit_is_refused_and_changes_nothing()
    {
        void Hear(bool paused) => heard.Add(paused);
        string Refused(Action call) => Assert.Throws<InvalidOperationException>(call).Message;
        events.AddListener<bool>(101, Hear);
        Assert.StartsWith("尝试为事件101添加不同类型的委托", Refused(() => events.AddListener<int>(101, _ => { })));
        Assert.StartsWith("移除监听错误：尝试为事件101移除不同类型的委托", Refused(() => events.RemoveListener(101, () => { })));
        Assert.Equal("广播事件错误：事件101对应委托具有不同的类型", Refused(() => events.Broadcast(101)));
        // After three refusals Hear is still registered exactly once.
        events.Broadcast(101, true);
        Assert.Equal([true], heard);

        // Taking away the last listener also removes the code, so a second removal complains of an
        // unknown code.
        events.RemoveListener<bool>(101, Hear);
        Assert.Equal("移除监听错误：没有事件码101", Refused(() => events.RemoveListener<bool>(101, Hear)));
        // Adding null leaves a code without a delegate, which has an error message of its own.
        events.AddListener(7, null);
        Assert.Equal("移除监听错误：事件7没有对应的委托", Refused(() => events.RemoveListener(7, () => { })));
    }
}
