using System.Threading;

namespace vuskDaroRavuve.Scripts.Framework.Tools.Schedule;

/// <summary>A job with a name: when it runs first, how often it comes again, and what it does, as texts. Times are local.</summary>
[Serializable]
public class Schedule : IStoredHooks
{
    public string key;

    /// <summary>From the start to the first run, and between later ones; zero: there are none.</summary>
    [NotStored] public TimeSpan delay, period;

    /// <summary>Runs so far, and the most of them; below 0: without end.</summary>
    public int excuteCount, maxExcuteCount;
    [NotStored] public DateTime lastExcuteTime;

    /// <summary>What a run does, what many missed runs do at once ("{0}" is their number), and what comes at the end.</summary>
    public string DoSomething, RepeatDoSomething;

    /// <summary>Missed runs that wait.</summary>
    public int repeatCount;
    public string OnComplete;
    [NotStored] public Timer timer;
    [NotStored] public DateTime startTime;

    // Ticks, as they are stored.
    [Stored] long delayTicks, periodTicks, lastExcuteTicks, startTicks;

    public Schedule() { }

    public Schedule(string key, TimeSpan delay, string DoSomething, string RepeatDoSomething, string OnComplete = null)
    {
        (this.key, this.delay, this.DoSomething, this.RepeatDoSomething, this.OnComplete) = (key, delay, DoSomething, RepeatDoSomething, OnComplete);
        startTime = lastExcuteTime = Clock.localNow;
    }

    public Schedule SetLoop(TimeSpan period, int maxExcuteCount)
    {
        (this.period, this.maxExcuteCount) = (period, maxExcuteCount);
        return this;
    }

    public void StopTimer()
    {
        timer?.Dispose();
        timer = null;
    }

    public void BeforeStore() => (delayTicks, periodTicks, lastExcuteTicks, startTicks) = (delay.Ticks, period.Ticks, lastExcuteTime.Ticks, startTime.Ticks);

    public void AfterFill() =>
        (delay, period, lastExcuteTime, startTime) = (new TimeSpan(delayTicks), new TimeSpan(periodTicks), new DateTime(lastExcuteTicks, DateTimeKind.Local), new DateTime(startTicks, DateTimeKind.Local));
}
