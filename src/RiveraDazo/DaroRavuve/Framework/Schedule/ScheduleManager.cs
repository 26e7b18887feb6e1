using System.Threading;

namespace vuskDaroRavuve.Scripts.Framework.Tools.Schedule;

/// <summary>
/// Jobs that run at their time, also those whose time came while the game was closed. It only says when: what a job's texts mean is up to others.
/// After <see cref="Init"/> comes <see cref="ContinueAll"/>, and then new schedules.
/// </summary>
public class ScheduleManager : SingleBhv<ScheduleManager>
{
    /// <summary>Runs that one frame takes, and as many ends.</summary>
    const int MostInFrame = 50;

    ScheduleData scheduleData;
    readonly Queue<Schedule> excuteQueue = new(), completeQueue = new(), repeatExcuteQueue = new();
    const string saveKey = "wvxsfkrzurdhy";

    /// <summary>Timers fire on threads of their own, so all that changes the table or the queues holds it.</summary>
    readonly Lock obj = new();
    public bool isNeedSaveOnQuit = true;

    public override void Init()
    {
        base.Init();
        scheduleData = Load<ScheduleData>();
    }

    public T Load<T>() where T : new()
    {
        T record = StoredRecord.Load<T>(saveKey);
        Log.Info(typeof(T).Name + "  json：" + JsonUtil.ToJson(record));
        return record;
    }

    public void Save(object obj, bool isSaveNow = false)
    {
        Log.Info("Save  " + obj.GetType().Name + "  json：" + JsonUtil.ToJson(obj));
        StoredRecord.Save(saveKey, obj, isSaveNow);
    }

    /// <summary>Takes the place of one with the same name, whose timer ends.</summary>
    public Schedule AddSchedule(Schedule schedule)
    {
        if (schedule is null) return null;
        lock (obj)
        {
            GetSchedule(schedule.key)?.StopTimer();
            scheduleData.schedules[schedule.key] = schedule;
            CreateScheduleTimer(schedule);
        }
        return schedule;
    }

    void CreateScheduleTimer(Schedule schedule) => schedule.timer = Background.Every(schedule.period, () => Excute(schedule), schedule.delay);

    /// <summary>Its time has come.</summary>
    void Excute(Schedule schedule)
    {
        lock (obj)
        {
            // The timer may have fired while somebody ended it.
            if (schedule.timer is null) return;
            excuteQueue.Enqueue(schedule);
            schedule.excuteCount++;
            schedule.lastExcuteTime = Clock.localNow;
            // Kept: any limit ends it with its first run.
            if (schedule.maxExcuteCount >= 1) RemoveSchedule(schedule.key, true);
        }
    }

    /// <param name="isExcuteScheduleComplete">It does what it has for its end.</param>
    public void RemoveSchedule(string scheduleKey, bool isExcuteScheduleComplete = false)
    {
        lock (obj)
        {
            if (!scheduleData.schedules.Remove(scheduleKey, out Schedule schedule)) return;
            schedule.StopTimer();
            if (isExcuteScheduleComplete && !string.IsNullOrWhiteSpace(schedule.OnComplete)) completeQueue.Enqueue(schedule);
        }
    }

    public bool HasSchedule(string scheduleKey)
    {
        lock (obj) return scheduleData.schedules.ContainsKey(scheduleKey);
    }

    public Schedule GetSchedule(string scheduleKey)
    {
        lock (obj) return scheduleData.schedules.GetValueOrDefault(scheduleKey);
    }

    public override void Update()
    {
        lock (obj)
        {
            for (int i = 0; i < MostInFrame && excuteQueue.TryDequeue(out Schedule due); i++) Run(due);
            for (int i = 0; i < MostInFrame && completeQueue.TryDequeue(out Schedule over); i++) End(over);
        }
    }

    static void Run(Schedule schedule)
    {
        if (string.IsNullOrEmpty(schedule.DoSomething)) Log.Warning(schedule.key + " 的 日程 DoSomething 为空！");
    }

    static void End(Schedule schedule)
    {
        if (string.IsNullOrEmpty(schedule.OnComplete)) Log.Info(schedule.key + " 的 日程 OnComplete 为空！");
    }

    static void RunMissed(Schedule schedule)
    {
        if (string.IsNullOrEmpty(schedule.RepeatDoSomething)) Log.Warning(schedule.key + " 的 日程 RepeatDoSomething 为空！");
        else schedule.repeatCount = 0;
    }

    /// <summary>After a start: what was missed runs now, and all timers begin anew.</summary>
    public void ContinueAll()
    {
        lock (obj)
        {
            foreach (Schedule schedule in scheduleData.schedules.Values.ToList())
            {
                schedule.StopTimer();
                RecomeInGameRefreshData(schedule);
                if (HasSchedule(schedule.key)) CreateScheduleTimer(schedule);
            }
        }
    }

    void RecomeInGameRefreshData(Schedule schedule)
    {
        DateTime now = Clock.localNow, first = schedule.startTime + schedule.delay;
        if (schedule.excuteCount <= 0 && now > first)
        {
            excuteQueue.Enqueue(schedule);
            schedule.excuteCount++;
            schedule.lastExcuteTime = first;
            if (schedule.maxExcuteCount == 1) RemoveSchedule(schedule.key, true);
        }
        int allowed = (schedule.maxExcuteCount < 0 ? int.MaxValue : 0) - schedule.excuteCount;
        long missed = schedule.period == TimeSpan.Zero ? 0 : (now - schedule.lastExcuteTime).Ticks / schedule.period.Ticks;
        int count = (int)Math.Min(missed, allowed);
        if (count > 0)
        {
            schedule.repeatCount = count;
            repeatExcuteQueue.Enqueue(schedule);
            schedule.excuteCount += count;
            if (count == allowed) RemoveSchedule(schedule.key, true);
        }
        while (repeatExcuteQueue.TryDequeue(out Schedule waiting)) RunMissed(waiting);
    }

    public override void OnApplicationPause(bool paused)
    {
        Log.Info("pauseStatus : " + paused + (paused ? ", 暂停时保存" : ", 暂停回来？需要重新启动Schedule么？"));
        if (paused) SaveIfNeeded();
    }

    public override void OnApplicationQuit() => SaveIfNeeded();

    public override void OnDestroy()
    {
        SaveIfNeeded();
        if (scheduleData is null) return;
        lock (obj)
            foreach (Schedule schedule in scheduleData.schedules.Values) schedule.StopTimer();
    }

    /// <summary>Who never began has nothing to save.</summary>
    void SaveIfNeeded()
    {
        if (!isNeedSaveOnQuit || scheduleData is null) return;
        lock (obj) Save(scheduleData, true);
    }
}
