/*
 * Checks the state machines built on the Stateless library: VornFsm, whose triggers can work from
 * any state, NFsm with its two firing modes, and VorqFsmWrapper, which builds a machine from a
 * designed VorqFsmSo. Callbacks write into told, and the tests compare that list to see which
 * transitions ran and in which order.
 */
using Engine.Testing;
using RiveraDazo.Kits.Vorrik.Fsm;
using Stateless;

namespace Client.Tests.Kits;

public sealed class FsmTests : EngineTest
{
    readonly List<string> told = new();

    [Fact]
    public void Any_state_leads_where_it_was_told_and_the_mode_comes_back()
    {
        var fsm = new VornFsm<string, string>("any", "idle", FiringMode.Queued);
        // Must not be heard: FireAny starts from "any" and not from idle, so told begins with
        // "any>hurt".
        fsm.Configure("idle").OnExit(() => told.Add("leaves idle"));
        VornFsmEx.Any(fsm.Configure("hurt").OnEntry(() => told.Add("hurt")), "hit");
        fsm.OnTransitioned(t => told.Add(t.Source + ">" + t.Destination));
        fsm.FireAny("hit", Immediate: true);
        // The machine is in hurt already, so this does nothing. Only with canReEnter do both lines
        // come again, 2 + 2 = 4.
        fsm.FireAny("hit");
        Assert.Equal(["any>hurt", "hurt"], told);
        fsm.FireAny("hit", canReEnter: true);
        Assert.Equal(4, told.Count);
        // The immediate mode held for that one call only.
        Assert.Equal(FiringMode.Queued, fsm.mode);
        // A trigger that leads nowhere throws nothing but leaves the machine in "any".
        fsm.FireAny("unknown");
        Assert.Equal("any", fsm.State);
        Assert.Throws<ArgumentException>(() => fsm.AddAnyTo("idle", "hit"));
        Assert.Throws<InvalidCastException>(() => VornFsmEx.Any(new NFsm<string, string>("a").Configure("a"), "x"));
        Assert.False(fsm.TryFire("hit") && fsm.TryFire("hit"));
        Assert.Contains("digraph", fsm.GetGraphString());
    }

    [Theory]
    [InlineData(FiringMode.Queued, "a>b b>c")]
    [InlineData(FiringMode.Immediate, "b>c a>c")]
    public void A_trigger_fired_inside_an_action_waits_or_is_handled_at_once(FiringMode mode, string order)
    {
        var fsm = new NFsm<string, string>("a").ChangeFiringMode(mode);
        fsm.Configure("a").Permit("go", "b");
        // Entering b fires the trigger again. Queued, a to b is completed first and b to c
        // follows. Immediate, the inner transition completes first, and the outer one is then told
        // with the state really reached, as "a>c".
        fsm.Configure("b").Permit("go", "c").OnEntry(() => fsm.TryFire("go"));
        fsm.OnTransitionCompleted(t => told.Add(t.Source + ">" + t.Destination));
        fsm.TryFire("go");
        Assert.Equal(order, string.Join(" ", told));
    }

    [Fact]
    public void A_designed_machine_runs_on_its_own_copy()
    {
        VorqFsmState idle = new() { name = "idle", guid = "1" }, run = new() { name = "run", guid = "2" };
        idle.AddTransition(run, "old");
        // A second transition to the same state takes the place of the first, so "old" no longer
        // fires.
        idle.AddTransition(run, "go");
        var so = new VorqFsmSo { stateList = [run, idle], defaultIndex = 1 };
        var wrapper = new VorqFsmWrapper { so = so, disk = true, debug = true };
        wrapper.onExit += () => told.Add("exit");
        wrapper.onEnter += () => told.Add("enter");
        wrapper.onTran += t => told.Add(t.Source + " " + t.Trigger + " " + t.Destination);
        wrapper.Init(true);
        // idle is second in the list, so the start is index 1; "go" then leads to run at 0.
        Assert.Equal(1, wrapper.so.curIndex);
        Assert.False(wrapper.vorqFsm.TryFire("old"));
        Assert.True(wrapper.vorqFsm.TryFire("go"));
        Assert.Equal(["exit", "enter", "idle go run"], told);
        Assert.Equal((0, 0, false), (wrapper.so.curIndex, so.curIndex, wrapper.disk));

        // No state has this guid, so Init throws and names it. A wrapper without a design, below,
        // must get through Init quietly.
        so.stateList[1].transitionList[0] = new VorqFsmTransition { condition = "go", to = "nowhere" };
        Assert.Contains("'nowhere'", Assert.Throws<ArgumentException>(() => new VorqFsmWrapper { so = so }.Init(false)).Message);
        new VorqFsmWrapper().Init(true);
    }
}
