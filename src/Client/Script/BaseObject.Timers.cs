using Ostrel.Common;

namespace Ostrel.Script;

public partial class BaseObject
{
    /// <param name="elapsed">Seconds since the timer was added or last ran.</param>
    /// <returns>Seconds until the next run; 0 runs it each frame, less than 0 ends it.</returns>
    public delegate float TimerCallback(float elapsed);

    public class Timer : IComparable<Timer>, IDisposable
    {
        public static int maxTimerID = 1;

        /// <summary>On the clock of the object.</summary>
        public float triggerTime, lastUpdateTime;

        /// <summary>0 once the timer is cancelled.</summary>
        public int timerID;
        public TimerCallback func;

        public int CompareTo(Timer other) => triggerTime.CompareTo(other.triggerTime);
        public void Dispose() => func = null;
    }

    static readonly ClassPool<Timer> ms_TimerPool = new(null, timer => timer.Dispose());
    static readonly ClassPool<FastList<Timer>> ms_TimerQueuePool = new(null, timers =>
    {
        foreach (Timer timer in timers) ms_TimerPool.Release(timer);
        timers.Clear();
    });

    FastList<Timer> m_TimerQueue = ms_TimerQueuePool.Get();

    /// <summary>Runs a function after some seconds of this object's time; returns the timer's id, or 0 without a function.</summary>
    public int AddTimer(float cycle, TimerCallback func)
    {
        if (func is null) return 0;
        RegisterUpdateEvent(UPDATE_FLAG.UPDATE_FLAG_UPDATE, TRIGGER_TYPE.TRIGGER_TYPE_UPDATE);
        Timer timer = ms_TimerPool.Get();
        (timer.triggerTime, timer.lastUpdateTime, timer.func, timer.timerID) = (m_LastTime + cycle, m_LastTime, func, ++Timer.maxTimerID);
        (m_TimerQueue ??= ms_TimerQueuePool.Get()).Add(timer);
        return timer.timerID;
    }

    public void RemoveTimer(int nTimerID)
    {
        if (nTimerID != 0 && m_TimerQueue?.Find(t => t.timerID == nTimerID) is { } timer) timer.timerID = 0;
    }

    // A timer runs once a frame at most, and a late one does not catch up.
    void RunTimers(float now)
    {
        int count = m_TimerQueue?.Count ?? 0;
        // A timer's function may clear all timers, so the list is looked at anew each time.
        for (int i = 0; m_TimerQueue is { } timers && i < Math.Min(count, timers.Count);)
        {
            Timer timer = timers[i];
            if (timer.timerID == 0 || timer.func is null)
            {
                timers.RemoveAtSwap(i);
                ms_TimerPool.Release(timer);
                count--;
                continue;
            }
            i++;
            if (now < timer.triggerTime) continue;
            int id = timer.timerID;
            float next = 0;
            try { next = timer.func(now - timer.lastUpdateTime); }
            catch (Exception e) { Log.Exception(e); }
            if (timer.timerID != id) continue;
            if (next < 0) timer.timerID = 0;
            else (timer.triggerTime, timer.lastUpdateTime) = (now + next, now);
        }
    }
}
