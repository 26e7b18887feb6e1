namespace RuduvOdururoEnter;

// What a day brings.
public partial class AppData
{
    /// <summary>The last task asks for films, which never come.</summary>
    const int Offered = 7;

    /// <summary>What has been done for each task, and what it takes.</summary>
    internal (int done, int wanted)[] tasks => [(bossKill, 2), (savePeople, 5), (headNum, 20), (killNum, 25), (lockNum, 1), (takeDice, 10), (takeHarm, 5), (adNum, 3)];

    internal bool IsTaskReady(int task) => maskGot[task] == 0 && tasks[task].done >= tasks[task].wanted;

    /// <summary>Each midnight all tasks begin anew, and the wheel has a free spin: the one that counts, as films never come.</summary>
    /// <returns>Whether they just did.</returns>
    internal bool BeginDay()
    {
        int today = DateOnly.FromDateTime(Clock.localNow).DayNumber;
        if (taskDay == today) return false;
        taskDay = today;
        maskIndex = Enumerable.Range(0, Offered).ToList();
        maskGot = new int[tasks.Length];
        freeBtnBool = false;
        bossKill = savePeople = headNum = killNum = lockNum = takeDice = takeHarm = adNum = 0;
        return true;
    }
}
