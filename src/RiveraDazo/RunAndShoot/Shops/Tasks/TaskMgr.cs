using RiveraDazo.Kits;

namespace RunAndShootEnter;

/// <summary>Three tasks a day, the sign-ins, and two counters.</summary>
public class TaskMgr : LazySingleton<TaskMgr>
{
    const int TasksADay = 3;

    /// <summary>No film ever comes, so this task is never set.</summary>
    const int Films = 2;

    public static readonly string Key_RunAndShooting_SignInData = "Key_RunAndShooting_SignInData", Key_RunAndShooting_SignInLastTime = "Key_RunAndShooting_SignInLastTime";
    public static readonly string Key_RunAndShooting_FirstSignIn = "Key_RunAndShooting_FirstSignIn", Key_RunAndShooting_CurTaskData = "Key_RunAndShooting_CurTaskData";
    public static readonly string Key_RunAndShooting_TaskRefreshTime = "Key_RunAndShooting_TaskRefreshTime", Key_RunAndShooting_InputVedioTimes = "Key_RunAndShooting_InputVedioTimes";
    public static readonly string Key_RunAndShooting_LevelUpHint = "Key_RunAndShooting_LevelUpHint";

    SignInConfig _signInConfig;
    TaskConfig _taskConfig;

    /// <summary>Sign-ins so far, the last one's time, and how often the game was opened.</summary>
    int _signInNumber;
    DateTime _lastTime;
    int signInTimes;

    /// <summary>Today's tasks: how far each one is, and whether its award was taken (1).</summary>
    Dictionary<int, List<int>> taskDic;
    DateTime _taskTime;
    List<int> idList;

    /// <summary>Films seen so far.</summary>
    public int vedioNumber;

    /// <summary>How often the player was shown that a gun can be improved.</summary>
    public int levelHint;

    public int GetSignInNumber => _signInNumber;
    public int GetSignInTimes => signInTimes;
    public Dictionary<int, List<int>> GetTaskDic => taskDic;
    public DateTime GetTaskTime => _taskTime;
    public int GetVedioNumber => vedioNumber;
    public int GetLevelHint => levelHint;

    public void LoadingData()
    {
        // Afresh in each opening: the tables of the last one are gone.
        ScriptableObjectAssetsCtr tables = Launch.Instance.ScriptableObjectAssetsCtr;
        (_signInConfig, _taskConfig) = (tables._signInConfig, tables._taskConfig);
        _signInNumber = Preferences.GetInt(Key_RunAndShooting_SignInData);
        _lastTime = Read(Key_RunAndShooting_SignInLastTime);
        signInTimes = Preferences.GetInt(Key_RunAndShooting_FirstSignIn);
        AddSignInTimes(1);
        LoadTaskData();
        vedioNumber = Preferences.GetInt(Key_RunAndShooting_InputVedioTimes);
        levelHint = Preferences.GetInt(Key_RunAndShooting_LevelUpHint);
    }

    static DateTime Read(string key) => KeptTime.TryRead(key, out DateTime time) ? time : DateTime.MinValue;

    public void LoadTaskData()
    {
        taskDic = new();
        string data = Preferences.GetText(Key_RunAndShooting_CurTaskData);
        if (data == "") RefreshTask();
        ParseDataByString(data, ref taskDic);
        // Some may be damaged, and an older table may have known others.
        if (taskDic.Any(task => task.Value.Count < 2 || GetTaskInfo(task.Key) is null)) RefreshTask();
        _taskTime = Read(Key_RunAndShooting_TaskRefreshTime);
        QueryTaskAndRefresh();
    }

    /// <param name="data">"3:250,0;1:0,1;": of two entries for one task the first counts.</param>
    public void ParseDataByString(string data, ref Dictionary<int, List<int>> dic)
    {
        foreach (string piece in (data ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = piece.Split(':', StringSplitOptions.RemoveEmptyEntries);
            if (parts.Length < 2) continue;
            string[] values = parts[1].Split(',', StringSplitOptions.RemoveEmptyEntries);
            // What is damaged becomes task 0, which nobody knows, or a task without its numbers.
            _ = int.TryParse(parts[0], out int task);
            dic.TryAdd(task, values.Length > 1 && int.TryParse(values[0], out int done) && int.TryParse(values[1], out int isTaken) ? [done, isTaken] : []);
        }
    }

    public void RefreshTask()
    {
        KeptTime.Write(Key_RunAndShooting_TaskRefreshTime, _taskTime = KeptTime.now);
        (taskDic, idList) = (new(), new());
        foreach (int id in RecursionTaskID()) taskDic.TryAdd(id, [0, 0]);
        SaveTaskData();
    }

    public List<int> RecursionTaskID()
    {
        while (idList.Count < TasksADay)
        {
            int id = Chance.Range(1, _taskConfig.GetCount() + 1);
            if (id != Films && !idList.Contains(id)) idList.Add(id);
        }
        return idList;
    }

    public void QueryTaskAndRefresh()
    {
        if (KeptTime.now.Date > _taskTime.Date) RefreshTask();
    }

    public void SaveTaskData() => Preferences.SetText(Key_RunAndShooting_CurTaskData, string.Concat(taskDic.Select(task => $"{task.Key}:{task.Value[0]},{task.Value[1]};")));

    public TaskInfo GetTaskInfo(int index) => _taskConfig.GetInfo(index);
    public List<int> GetTaskList(int index) => taskDic.GetValueOrDefault(index);
    public int GetTaskCount() => _taskConfig.GetCount();

    public void UpdateTask(int index, int taskAddNumber)
    {
        if (index == Films) AddInputVedioNumber(taskAddNumber);
        if (taskDic is null || !taskDic.TryGetValue(index, out List<int> task)) return;
        task[0] += taskAddNumber;
        SaveTaskData();
    }

    public void GetAward(int index)
    {
        if (!taskDic.TryGetValue(index, out List<int> task)) return;
        task[1] = 1;
        SaveTaskData();
    }

    /// <summary>An award waits.</summary>
    public bool GetCurTaskStatue() => taskDic is not null && taskDic.Any(task => task.Value[1] == 0 && task.Value[0] >= GetTaskInfo(task.Key).taskNumber);

    public void AddInputVedioNumber(int number) => Preferences.SetInt(Key_RunAndShooting_InputVedioTimes, vedioNumber += number);
    public void AddLevelHintTimes(int number) => Preferences.SetInt(Key_RunAndShooting_LevelUpHint, levelHint += number);

    // Kept: it is always one more.
    public void AddSignInTimes(int number) => Preferences.SetInt(Key_RunAndShooting_FirstSignIn, ++signInTimes);

    /// <summary>Today's sign-in is open.</summary>
    public bool JudgeSignInCondition() => KeptTime.now.Date > _lastTime.Date;
    public bool OpenSignInPanel() => JudgeSignInCondition() && signInTimes > 1;

    /// <param name="index">The day, from 1. After the last row the first one follows.</param>
    public SignInInfo GetSignInInfo(int index) => _signInConfig.GetInfo((index - 1) % _signInConfig.GetCount() + 1);

    public void GetSignInAward()
    {
        _signInNumber++;
        _lastTime = KeptTime.now;
        SaveSignInData();
    }

    public void SaveSignInData()
    {
        Preferences.SetInt(Key_RunAndShooting_SignInData, _signInNumber);
        KeptTime.Write(Key_RunAndShooting_SignInLastTime, _lastTime);
    }
}
