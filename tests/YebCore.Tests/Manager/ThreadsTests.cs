/*
 * Checks how work moves between threads and frames. LoomManager carries actions from other threads
 * to the main one, which runs them when the host steps, and limits how many workers run at once.
 * Runloop runs observers within a frame and hands finished ones out again.
 */
using System.Threading;
using System.Threading.Tasks;
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace YebCore.Tests.Manager;

public class ThreadsTests : EngineTest
{
    readonly List<string> done = new();

    [Fact]
    public void Other_threads_bring_work_to_the_next_frame_or_a_later_one()
    {
        LoomManager loom = LoomManager.Instance;
        Task.Run(() =>
        {
            // Queued first, so the test also shows that a throwing action does not keep the next
            // one from running.
            loom.QueueOnMainThread(() => throw new InvalidOperationException("broken"));
            loom.QueueOnMainThread(() =>
            {
                done.Add("first");
                // Queued while the queue is being worked off, so it must wait for the second step.
                loom.QueueOnMainThread(() => done.Add("follows"));
            });
            loom.QueueOnMainThread(() => done.Add("late"), 0.5f);
        }).Wait();
        host.Step();
        Expect("broken");
        Assert.Equal(["first"], done);
        host.Step();
        Assert.Equal(["first", "follows"], done);
        // The delay of 0.5 s is 30 frames: after 2 + 27 = 29 it is still pending, after 32 it has
        // run.
        host.Step(27);
        Assert.Equal(2, done.Count);
        host.Step(3);
        Assert.Equal("late", done[^1]);
    }

    [Fact]
    public void No_more_than_the_allowed_threads_run_at_once()
    {
        LoomManager loom = LoomManager.Instance;
        loom.maxThreads = 2;
        // The start value -1 lies outside the accepted range, as does 0, which would mean that the
        // third ran beside both others.
        int ended = 0, endedBeforeThird = -1;
        using var started = new CountdownEvent(2);
        using var gate = new ManualResetEventSlim();
        using var third = new ManualResetEventSlim();
        for (int i = 0; i < 2; i++)
            loom.RunAsync(() =>
            {
                started.Signal();
                gate.Wait();
                Interlocked.Increment(ref ended);
                // A worker that ends by throwing must free its place too, or the third would wait
                // forever.
                throw new InvalidOperationException("nobody hears of it");
            });
        started.Wait();
        // Called from a task because RunAsync may block its caller while both places are taken,
        // and the gate must still be opened here.
        Task waiting = Task.Run(() => loom.RunAsync(() =>
        {
            endedBeforeThird = Volatile.Read(ref ended);
            third.Set();
        }));
        gate.Set();
        waiting.Wait();
        third.Wait();
        Assert.InRange(endedBeforeThird, 1, 2);
    }

    class Step : RunloopObserver
    {
        public string text;
        public List<string> into;

        public override void Operate()
        {
            into.Add(text);
            if (text == "first") Runloop.Add(new ActionObserver(() => into.Add("same frame")));
        }

        public override void Reset() => text = "reset";
    }

    [Fact]
    public void Observers_run_within_the_frame_and_are_used_again()
    {
        Step step = Runloop.Create<Step>();
        (step.text, step.into) = ("first", done);
        Runloop.Add(step);
        Runloop.Add(null);
        host.Step();
        Assert.Equal(["first", "same frame"], done);
        // A finished observer is reset and handed out once; the next Create must make another.
        Assert.Same(step, Runloop.Create<Step>());
        Assert.Equal("reset", step.text);
        Assert.NotSame(step, Runloop.Create<Step>());
    }
}
