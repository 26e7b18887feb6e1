namespace vuskDaroRavuve.Scripts.Framework.Tools.Schedule;

/// <summary>Shows how schedules are used. The Delete key forgets everything.</summary>
public class TestScheduleUse : SingleBhv<TestScheduleUse>
{
    public int test1CallCount, test2CallCount;
    Schedule test1, test2;

    static ScheduleManager manager => ScheduleManager.Instance;

    public override void Start()
    {
        manager.Init();
        manager.ContinueAll();
        test1 = Add("Test1", 1, "Print(\"test1CallCount : \" + Test1Call())", "Print(\"test1CallCount : \" + RepeatTest1Call({0}))", "");
        test2 = Add("Test2", 1.5f, "Print(Test2Call())", "", null);
    }

    static Schedule Add(string key, float seconds, string run, string runMissed, string end)
    {
        if (manager.HasSchedule(key)) return manager.GetSchedule(key);
        Log.Info("添加日程：" + key);
        var every = TimeSpan.FromSeconds(seconds);
        return manager.AddSchedule(new Schedule(key, every, run, runMissed, end).SetLoop(every, -1));
    }

    public override void Update()
    {
        if (!Input.GetKeyDown(Key.Delete)) return;
        manager.RemoveSchedule(test1.key);
        manager.RemoveSchedule(test2.key);
        Preferences.DeleteAll();
        Log.Info("删除永久化数据！");
    }
}
