/*
 * Checks RunableTaskExecutor, which steps the routines of its tasks frame by frame up to a limit.
 * Job wraps a routine, the routines write their number into steps, and Frame clears that list,
 * runs one host step and returns the numbers in the order they ran.
 */
using System.Collections;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests.Http;

public class TaskExecutorTests : EngineTest
{
    class Job(Func<IEnumerator> routine) : IRunnableTask
    {
        public IEnumerator OnExcute() => routine();
    }

    readonly List<int> steps = new();

    IEnumerator Forever(int number)
    {
        while (true)
        {
            steps.Add(number);
            // The yielded wait does not hold a routine back: the tests expect its number again in
            // the next frame.
            yield return Wait.Seconds(5);
        }
    }

    IEnumerator Once(int number)
    {
        steps.Add(number);
        yield break;
    }

    int[] Frame()
    {
        steps.Clear();
        host.Step(1);
        return steps.ToArray();
    }

    [Fact]
    public void Steps_go_round_with_a_limit_each_frame()
    {
        RunableTaskExecutor executor = RunableTaskExecutor.instance;
        executor.SetMaxConcurrent(10);
        foreach (int i in Enumerable.Range(1, 15)) executor.AddTask(new Job(() => Forever(i)));
        Assert.Equal(Enumerable.Range(1, 10), Frame());
        // Ten steps a frame for 15 tasks: the second frame goes on at 11 and starts over with 1 to
        // 5, so the third begins at 6.
        Assert.Equal([11, 12, 13, 14, 15, 1, 2, 3, 4, 5], Frame());
        Assert.Equal(Enumerable.Range(6, 10), Frame());
        executor.SetMaxConcurrent(0);
        Assert.Empty(Frame());
        Assert.Equal(Clock.frameCount, StringEx.frameCount);
    }

    [Fact]
    public void Finished_and_failed_tasks_leave_and_the_others_go_on()
    {
        RunableTaskExecutor executor = RunableTaskExecutor.instance;
        executor.AddTask(new Job(() => Once(1)));
        executor.AddTask(new Job(Fails));
        executor.AddTask(new Job(() => Forever(3)));
        Assert.Equal([1, 3], Frame());
        Expect("broken step");
        Assert.Equal([3], Frame());
        // Here OnExcute itself throws, so the error reaches the caller of AddTask and the next
        // frame still runs 3 alone.
        Assert.Throws<InvalidOperationException>(() => executor.AddTask(new Job(() => throw new InvalidOperationException())));
        Assert.Equal([3], Frame());

        static IEnumerator Fails()
        {
            // The yield below makes this an iterator, so the error comes with the first step and
            // not with the call.
            if (DateTime.UtcNow.Year > 0) throw new InvalidOperationException("broken step");
            yield break;
        }
    }
}
