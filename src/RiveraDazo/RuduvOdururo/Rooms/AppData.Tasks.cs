namespace RuduvOdururoEnter;

// The tasks of a day.
public partial class AppData
{
    /// <summary>The last task asks for films, which never come.</summary>
    const int Offered = 7;

    /// <summary>What has been done for each task, and what it takes.</summary>
    internal (int done, int wanted)[] tasks => [(bossKill, 2), (savePeople, 5), (headNum, 20), (killNum, 25), (lockNum, 1), (takeDice, 10), (takeHarm, 5), (adNum, 3)];

    internal bool IsTaskReady(int task) => maskGot[task] == 0 && tasks[task].done >= tasks[task].wanted;

    /// <summary>Each midnight all tasks begin anew.</summary>
    /// <returns>Whether they just did.</returns>
    internal bool RenewTasks()
    {
        int today = DateOnly.FromDateTime(Clock.localNow).DayNumber;
        if (taskDay == today) return false;
        taskDay = today;
        maskIndex = Enumerable.Range(0, Offered).ToList();
        maskGot = new int[tasks.Length];
        bossKill = savePeople = headNum = killNum = lockNum = takeDice = takeHarm = adNum = 0;
        return true;
    }
}
