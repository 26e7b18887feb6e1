/*
 * Tests ObjectManager and the timers and frame functions of BaseObject. The objects are not handed
 * a manager, yet the test's own one drives them, so it is created as a field before any of them.
 * No frames run here: the tests call Update, LateUpdate and FixedUpdate themselves with chosen
 * steps, which makes the times exact. The list runs collects what the timers report.
 */
using Engine.Testing;
using Ostrel.Script;

namespace Client.Tests.Script;

public sealed class ObjectManagerTests : EngineTest
{
    readonly ObjectManager manager = new();
    readonly List<float> runs = new();

    /// <summary>
    /// The manager goes before the base class ends the engine side of the test.
    /// </summary>
    public override void Dispose()
    {
        manager.Destroy();
        base.Dispose();
    }

    [Fact]
    public void Timers_run_on_the_objects_clock_and_end_with_a_negative_answer()
    {
        // A timer's answer sets its next wait: 0.5 waits that long, 0 runs in the next pass, and
        // -1 ends it.
        var answers = new Queue<float>([0.5f, 0, -1]);
        var o = new BaseObject();
        Assert.NotEqual(0, o.AddTimer(1, elapsed => { runs.Add(elapsed); return answers.Dequeue(); }));
        // A timer without a function is refused with the id 0.
        Assert.Equal(0, o.AddTimer(1, null));
        foreach (float step in (float[])[0.75f, 0.25f, 0.25f, 2, 0.25f]) manager.Update(step);
        // 0.75 + 0.25 reaches the first wait of 1. Then 0.25 + 2 = 2.25 passes the wait of 0.5,
        // and the full elapsed time is reported. The last run comes after a single step of 0.25.
        Assert.Equal([1, 2.25f, 0.25f], runs);
        manager.Update(1);
        // The object still counts in the pass after its last timer and is gone only after one
        // more.
        Assert.Equal(1, ObjectManager.RunCount());
        manager.Update(1);
        Assert.Equal((3, 0), (runs.Count, ObjectManager.RunCount()));
    }

    [Fact]
    public void Timers_may_change_the_list_they_stand_in()
    {
        var o = new BaseObject();
        int later = 0;
        // The first timer removes the second in the same pass, before its turn has come.
        o.AddTimer(0, _ => { o.RemoveTimer(later); return -1; });
        later = o.AddTimer(0, _ => { runs.Add(2); return -1; });
        manager.Update(1);
        Assert.Empty(runs);

        // The cleared timers are used again at once by the new ones, which must not take over the old one's answer.
        o.AddTimer(0, _ =>
        {
            o.ClearAllUpdateTimers();
            o.AddTimer(5, _ => { runs.Add(5); return -1; });
            return -1;
        });
        // Seven passes of 1 go beyond the wait of 5, so the new timer has run, and its -1 keeps it
        // from running again.
        for (int i = 0; i < 7; i++) manager.Update(1);
        Assert.Equal([5], runs);
    }

    [Fact]
    public void What_fails_stops_nothing_else()
    {
        var o = new BaseObject();
        o.AddTimer(0, _ => { runs.Add(1); return -1; });
        new BaseObject().AddTimer(0, _ => { runs.Add(2); return -1; });
        var bad = new BaseObject();
        bad.SetUpdateTimer(_ => throw new InvalidOperationException("bad update"));
        bad.AddTimer(0, _ => throw new InvalidOperationException("bad timer"));
        bad.AddTimer(0, _ => { runs.Add(3); return -1; });
        manager.Update(1);
        // The object made last runs first. Its failing update and failing timer stop neither its
        // own second timer nor the other objects.
        Assert.Equal([3, 2, 1], runs);
        Expect("bad update");
        Expect("bad timer");
    }

    [Fact]
    public void Each_phase_calls_only_those_who_want_it_from_the_next_pass_on()
    {
        var calls = new List<string>();
        var o = new BaseObject();
        o.SetUpdateTimer(_ =>
        {
            calls.Add("update");
            o.SetLateUpdateTimer(() => calls.Add("late"));
            // The update function takes itself away during its own call, so it is noted once in
            // two passes.
            o.SetUpdateTimer(null);
            var next = new BaseObject();
            next.SetUpdateTimer(_ => calls.Add("next"));
        });
        o.SetFixedUpdateTimer(step => calls.Add("fixed " + step));
        // TRIGGER_TYPE_TYPE_MAX is the bound of the range and no phase that can be registered for.
        Assert.Throws<ArgumentOutOfRangeException>(() => manager.RegisterTrigger(TRIGGER_TYPE.TRIGGER_TYPE_TYPE_MAX, o));
        manager.FixedUpdate(0.02f);
        manager.Update(1);
        manager.LateUpdate();
        manager.Update(1);
        // The object made during the first Update waits for the second, while the late function
        // set there is already called by the LateUpdate in between.
        Assert.Equal(["fixed 0.02", "update", "late", "next"], calls);
    }

    [Fact]
    public void An_object_ended_in_its_own_step_finishes_that_step()
    {
        var o = new BaseObject();
        o.SetUpdateTimer(_ => o.Dispose());
        // The answer 0 asks for a run in every pass, so a single run shows that the disposal took
        // effect after the first.
        o.AddTimer(0, _ => { runs.Add(1); return 0; });
        for (int i = 0; i < 3; i++) manager.Update(1);
        Assert.Equal([1], runs);
        Assert.Equal(0, ObjectManager.RunCount());
    }

    /// <summary>Kept: other scripts count on it.</summary>
    [Fact]
    public void Without_its_frame_function_an_objects_timers_stand_still()
    {
        var o = new BaseObject();
        o.SetUpdateTimer(_ => { });
        o.AddTimer(1, elapsed => { runs.Add(elapsed); return -1; });
        o.SetUpdateTimer(null);
        manager.Update(3);
        Assert.Empty(runs);
        o.StartFrameUpdate();
        manager.Update(3);
        // The elapsed time is 3 and not 6, because the pass without a frame function is not
        // counted.
        Assert.Equal([3], runs);
    }
}
