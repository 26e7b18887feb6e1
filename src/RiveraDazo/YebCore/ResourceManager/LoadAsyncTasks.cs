using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;

/// <summary>Looks ten times a second whether tasks are done, for as long as there are any.</summary>
/// <param name="addTimer">Calls back every so many seconds.</param>
/// <param name="removeTimer">Ends that.</param>
/// <param name="isDone">Whether one of a task's requests is.</param>
/// <param name="release">Called for each of them when the task is done.</param>
public class LoadAsyncTasks<T>(Action<float, Action<object>> addTimer, Action<Action<object>> removeTimer, Func<T, bool> isDone, Action<T> release = null)
{
    const float Interval = 0.1f;

    readonly List<LoadAsyncTask<T>> tasks = new();

    public void Add(LoadAsyncTask<T> task)
    {
        tasks.Add(task);
        Start();
    }

    // Timers end when a game closes, so they are asked: a mark of our own would tell of one that is gone.
    public void Start()
    {
        if (!Timers.Exists(Update)) addTimer(Interval, Update);
    }

    public void Stop() => removeTimer(Update);

    public void Update(object param)
    {
        for (int i = tasks.Count - 1; i >= 0; i--)
        {
            LoadAsyncTask<T> task = tasks[i];
            if (!task.requestList.TrueForAll(request => isDone(request))) continue;
            tasks.RemoveAt(i);
            if (release is not null) task.requestList.ForEach(release);
            if (!task.isStop && task.doneCall is not null) Guard.Run(task.doneCall);
        }
        if (tasks.Count == 0) Stop();
    }

    /// <summary>Forgets all tasks without calling back.</summary>
    public void Clear() => tasks.Clear();

    public void StopByName(string name)
    {
        foreach (LoadAsyncTask<T> task in tasks)
            if (task.name == name) task.isStop = true;
    }
}
