/*
 * Checks when tasks started on a component go on, stop and wait for each other, and when calls
 * delayed by name come due. The constructor puts a Host1 on a new object, and the tests start
 * tasks on it, step the host by a known number of frames and compare frame numbers or the call
 * counter. StartTask runs a task up to its first yield at once, so later progress shows only after
 * a step.
 */
using System.Collections;
using Engine.Testing;

namespace Engine.Tests;

public class TaskTests : EngineTest
{
    sealed class Host1 : Component
    {
        public int calls;
        void Tick() => calls++;
        public IEnumerator Count() { while (true) { calls++; yield return null; } }
    }

    readonly Host1 part;

    public TaskTests() => part = new GameObject("host").AddComponent<Host1>();

    /// <summary>
    /// The getter counts its own calls: the first two answers are true and the third is false.
    /// Asked once a frame from frame 2, it lets the task go on in frame 4.
    /// </summary>
    sealed class Ready : WaitRequest { public int asked; public override bool keepWaiting => asked++ < 2; }

    /// <summary>
    /// Each wait comes as a function because Steps must create it in frame 1, when its time starts
    /// to run. From there 0.25 s needs three frames of 0.1 s, which gives frame 4.
    /// </summary>
    public static IEnumerable<object[]> Waits() =>
    [
        // What is yielded in frame 1, and the frame in which the task goes on, at 0.1 s a frame.
        [(Func<object>)(() => null), 2],
        [(Func<object>)(() => 5), 2],
        [(Func<object>)(() => Wait.Seconds(0)), 2],
        [(Func<object>)(() => Wait.Seconds(0.25f)), 4],
        [(Func<object>)(() => Wait.RealSeconds(0.25f)), 4],
        [(Func<object>)(() => Wait.PhysicsStep), 2],
        [(Func<object>)(() => Wait.FrameEnd), 1],
        [(Func<object>)(() => new Ready()), 4],
        [(Func<object>)(() => Wait.Until(() => Clock.frameCount == 5)), 5],
    ];

    [Fact]
    public void A_wait_of_whole_frames_takes_as_many_wherever_the_clock_stands()
    {
        for (int round = 0; round < 40; round++)
        {
            long began = Clock.frameCount, ended = 0;
            IEnumerator Half()
            {
                yield return Wait.Seconds(0.5f);
                ended = Clock.frameCount;
            }
            part.StartTask(Half());
            // Half a second is 30 frames at the default step, so 31 are enough to finish. The
            // extra 0 to 6 frames make the rounds begin at uneven clock times, where a rounding
            // error would show as 29 or 31.
            host.Step(31 + round % 7);
            Assert.Equal(30, ended - began);
        }
    }

    [Theory, MemberData(nameof(Waits))]
    public void A_task_goes_on_when_its_wait_is_over(Func<object> wait, int frame)
    {
        int went = 0;
        IEnumerator Steps() { yield return null; yield return wait(); went = Clock.frameCount; }
        part.StartTask(Steps());
        host.Step(8, 0.1);
        Assert.Equal(frame, went);
    }

    [Fact]
    public void Tasks_end_with_their_object_and_not_with_their_switch()
    {
        RunningTask task = part.StartTask(nameof(Host1.Count));
        Assert.Equal(1, part.calls);
        part.enabled = false;
        host.Step(2);
        Assert.Equal(3, part.calls);
        // Switching the object off ends the task for good; switching it on again must not revive
        // it, so the counter stays at 3.
        part.gameObject.SetActive(false);
        part.gameObject.SetActive(true);
        host.Step(2);
        Assert.True(task.isDone && part.calls == 3);

        part.StartTask(nameof(Host1.Count));
        part.StopTask(nameof(Host1.Count));
        host.Step(2);
        Assert.Equal(4, part.calls);
        part.gameObject.SetActive(false);
        Assert.Null(part.StartTask(part.Count()));
        Expect("switched off");
    }

    [Fact]
    public void A_task_can_stop_itself_and_wait_for_others()
    {
        var log = new List<string>();
        IEnumerator Other() { yield return null; log.Add("other " + Clock.frameCount); }
        IEnumerator Steps()
        {
            yield return part.StartTask(Other());
            log.Add("on " + Clock.frameCount);
            // Stopping all tasks from inside one does not cut off the running piece. It runs to
            // its next yield and is not resumed, so "never" stays out of the log.
            part.StopTasks();
            yield return null;
            log.Add("never");
        }
        part.StartTask(Steps());
        host.Step(4);
        Assert.Equal(["other 1", "on 1"], log);
    }

    [Fact]
    public void Delayed_calls_follow_scaled_time_and_outlive_a_switched_off_object()
    {
        part.CallLater("Tick", 0);
        part.CallLater("Tick", 0.25f, 0.1f);
        part.gameObject.SetActive(false);
        Assert.Equal(0, part.calls);
        host.Step(1, 0.1);
        Assert.Equal(1, part.calls);
        // The clock passes 0.2, 0.3 and 0.4 s. The call due at 0.25 comes at 0.3 and its repeat
        // due at 0.35 comes at 0.4, which makes 3 with the earlier one.
        host.Step(3, 0.1);
        Assert.Equal(3, part.calls);
        Clock.timeScale = 0;
        host.Step(5, 0.1);
        Assert.True(part.calls == 3 && part.HasCall("Tick"));
        Clock.timeScale = 1;
        part.CancelCalls("Tick");
        host.Step(5, 0.1);
        Assert.Equal(3, part.calls);
    }
}
