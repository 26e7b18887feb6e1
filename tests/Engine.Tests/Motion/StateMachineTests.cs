/*
 * Fires a trigger from within an entry action and compares the order of callbacks under both
 * firing modes of the Stateless library.
 */
using Stateless;

namespace Engine.Tests;

public class StateMachineTests
{
    [Theory]
    [InlineData(FiringMode.Queued, "exit idle, idle>run, enter run, done run, exit run, run>jump, enter jump, done jump")]
    [InlineData(FiringMode.Immediate, "exit idle, idle>run, enter run, exit run, run>jump, enter jump, done jump, done jump")]
    public void A_trigger_fired_on_entry_is_queued_or_nested(FiringMode mode, string order)
    {
        var log = new List<string>();
        var machine = new StateMachine<string, string>("idle", mode);
        foreach (string state in new[] { "idle", "run", "jump" })
            machine.Configure(state).OnEntry(() => log.Add("enter " + state)).OnExit(() => log.Add("exit " + state));
        machine.Configure("idle").Permit("go", "run");
        machine.Configure("run").Permit("up", "jump").OnEntry(() => machine.Fire("up"));
        machine.OnTransitioned(t => log.Add(t.Source + ">" + t.Destination));
        // Logs the state at the time of the call, not the transition's destination; that is what
        // tells the modes apart.
        machine.OnTransitionCompleted(t => log.Add("done " + machine.State));
        Assert.True(machine.TryFire("go"));
        Assert.Equal(order, string.Join(", ", log));

        log.Clear();
        // Sets the state without entry or exit actions.
        machine.SetState("idle");
        Assert.True(machine.State == "idle" && log.Count == 0 && !machine.TryFire(null) && !machine.TryFire("up"));
    }
}
