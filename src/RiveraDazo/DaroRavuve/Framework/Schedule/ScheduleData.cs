namespace vuskDaroRavuve.Scripts.Framework.Tools.Schedule;

[Serializable]
public class StringScheduleDic : SerDictionary<string, Schedule>;

/// <summary>All schedules by name, as they are kept.</summary>
[Serializable]
public class ScheduleData
{
    public StringScheduleDic schedules = new();
}
