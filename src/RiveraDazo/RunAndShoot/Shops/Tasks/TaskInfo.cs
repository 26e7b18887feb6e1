namespace RunAndShootEnter;

[Serializable]
public class TaskInfo : IRow<TaskInfo>
{
    /// <summary>Also what is to be done.</summary>
    public int index;
    public TaskType taskType = TaskType.Normal;

    /// <summary>How often.</summary>
    public int taskNumber;
    public AwardType awardType = AwardType.Gold;

    /// <summary>An amount, for gold a percentage, or the number of a thing.</summary>
    public int awardNumber;
    public string mes = "";

    public int key => index;

    public static TaskInfo Parse(List<string> cells) => new()
    {
        index = int.Parse(cells[0]), taskType = (TaskType)int.Parse(cells[1]), taskNumber = int.Parse(cells[2]),
        awardType = (AwardType)int.Parse(cells[3]), awardNumber = int.Parse(cells[4]), mes = cells[5],
    };
}
