using System.Diagnostics;

namespace Bench;

/// <summary>One speed rule: ours against something comparable, side by side in one run, since machines differ and ratios hold.</summary>
abstract class Row
{
    public abstract string name { get; }
    public abstract double target { get; }

    /// <summary>Our time divided by the other's.</summary>
    public abstract double Measure();

    /// <summary>
    /// The ratio of two pieces of work, run in turns so that a busy moment of the machine meets both. Each side counts
    /// with its best time.
    /// </summary>
    /// <param name="seconds">How a piece of work is timed.</param>
    protected static double Ratio(Action ours, Action other, int rounds = 15, Func<Action, double> seconds = null)
    {
        seconds ??= Seconds;
        // Long enough for the compiler to notice the hot code and finish with it.
        long start = Stopwatch.GetTimestamp();
        do { ours(); other(); } while (Stopwatch.GetElapsedTime(start).TotalSeconds < 1);
        double best = double.MaxValue, otherBest = double.MaxValue;
        for (int i = 0; i < rounds; i++)
        {
            best = Math.Min(best, seconds(ours));
            otherBest = Math.Min(otherBest, seconds(other));
        }
        if (Environment.GetEnvironmentVariable("BENCH_TIMES") is not null)
            Console.WriteLine(FormattableString.Invariant($"  ours {best * 1000:0.000} ms, other {otherBest * 1000:0.000} ms"));
        return best / otherBest;
    }

    protected static double Seconds(Action work)
    {
        long start = Stopwatch.GetTimestamp();
        work();
        return Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    /// <summary>What the work costs all threads together. For work on several threads: when they get to run is the machine's luck.</summary>
    protected static double ProcessorSeconds(Action work)
    {
        TimeSpan start = Environment.CpuUsage.TotalTime;
        work();
        return (Environment.CpuUsage.TotalTime - start).TotalSeconds;
    }
}
