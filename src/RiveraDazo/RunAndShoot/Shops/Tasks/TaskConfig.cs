namespace RunAndShootEnter;

/// <summary>All tasks of a day.</summary>
public class TaskConfig : RowTable<TaskInfo>
{
    public List<TaskInfo> _list;
    protected override ref List<TaskInfo> rows => ref _list;
    public override void generalList() { }
}
