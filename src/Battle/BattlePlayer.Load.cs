using System.Collections;

namespace Ostrel.Battle;

public partial class BattlePlayer
{
    /// <summary>Real seconds in which nothing at all has arrived, before the battle goes on without what is missing.</summary>
    const float Patience = 30;

    /// <summary>What the last load collected.</summary>
    public List<LoadingTask> loadingTask = new();

    /// <summary>What loads at the same time.</summary>
    public readonly LoadingTask[] concurrent = new LoadingTask[600];

    float lastArrival;

    /// <summary>Counts loads: one that sees another number is over, maybe in the middle of its own step.</summary>
    int loadRun;

    /// <summary>Loads all that the battle shows; <see cref="BattleEvent.OnLoadingCompleted"/> tells the end. A load that runs begins anew.</summary>
    public void Load() => StartTask(LoadWork());

    /// <summary>The stage comes first and alone, since everything else hangs on it.</summary>
    public IEnumerator LoadWork()
    {
        int run = ++loadRun;
        bool Goes() => run == loadRun;
        loadingTask.Clear();
        Guard.Each(BattleEvent.OnLoadingBegin, tell => tell());
        if (!Goes()) yield break;
        CollectLoadingTasks();
        yield return null;

        if (Goes()) Guard.Each(BattleEvent.OnLoadingProgressChanged, tell => tell(0));
        if (!Goes()) yield break;
        int total = loadingTask.Count;
        lastArrival = Clock.realtimeSinceStartup;
        LoadingTask first = loadingTask[0];
        first.Load();
        while (Goes() && !IsSettled(first)) yield return null;
        if (!Goes()) yield break;
        if (hub != null) hub.LayoutLoaded();
        Guard.Each(BattleEvent.OnLoadingProgressChanged, tell => tell(1f / total));
        if (!Goes()) yield break;

        Array.Clear(concurrent);
        int loaded = 1, next = 1;
        for (bool changed = true; loaded < total;)
        {
            for (int i = 0; i < concurrent.Length; i++)
            {
                if (concurrent[i] is null)
                {
                    if (next < total) (concurrent[i] = loadingTask[next++]).Load();
                }
                else if (IsSettled(concurrent[i]))
                {
                    concurrent[i] = null;
                    loaded++;
                    changed = true;
                }
            }
            if (changed)
            {
                changed = false;
                Guard.Each(BattleEvent.OnLoadingProgressChanged, tell => tell((float)loaded / total));
                if (!Goes()) yield break;
            }
            yield return null;
            if (!Goes()) yield break;
        }

        if (hub != null) hub.IniatilaizeAfterLoad();
        random?.SavePlayState();
        if (UICanvas != null && hub != null) UICanvas.worldCamera = hub.battleCamera;
        yield return null;

        if (Goes()) Guard.Each(BattleEvent.OnLoadingCompleted, tell => tell());
        if (!Goes() || !needSaveTimeDataDic) yield break;
        needSaveTimeDataDic = false;
        ExecuteBattleDuration();
    }

    void CollectLoadingTasks()
    {
        layoutLoader.CollectLoadingTask(loadingTask);
        backgroundLoader.CollectLoadingTask(loadingTask);
        battleSceneLoader.CollectLoadingTask(loadingTask);
        foreach (Role role in roles.Values) role.CollectLoadingTask(loadingTask);
        foreach (Episode episode in prelude.Concat(episodes).Concat(postlude)) episode.CollectLoadingTask(loadingTask);
        foreach (Role weapon in weapons.Values) weapon.CollectLoadingTask(loadingTask);
    }

    /// <summary>Whether a task is loaded, or given up. A task without a path waits for scripts, and they may take their time.</summary>
    bool IsSettled(LoadingTask task)
    {
        float now = Clock.realtimeSinceStartup;
        if (task.IsLoaded())
        {
            lastArrival = now;
            return true;
        }
        string path = task.GetResourceName();
        if (string.IsNullOrEmpty(path) || now - lastArrival <= Patience) return false;
        Log.Error("The battle plays without '" + path + "': it has not arrived");
        task.Unload();
        return true;
    }

    /// <summary>Unloads what the last load collected, the stage last.</summary>
    public void Unload()
    {
        for (int i = loadingTask.Count - 1; i >= 0; i--) loadingTask[i].Unload();
    }
}
