namespace vuskDaroRavuve.Scripts.Framework.Tools.Schedule;

public class ScheduleManager : SingleBhv<ScheduleManager>
{
    public bool isNeedSaveOnQuit = true;
}
