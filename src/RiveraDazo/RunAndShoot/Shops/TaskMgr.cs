using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Tasks of the day and sign-ins.</summary>
public class TaskMgr : LazySingleton<TaskMgr>
{
    /// <summary>Seen so far.</summary>
    public int vedioNumber;

    public void LoadingData() { }
    public void UpdateTask(int index, int taskAddNumber) { }
    public bool GetCurTaskStatue() => false;
    public bool JudgeSignInCondition() => false;
    public bool OpenSignInPanel() => false;
}
