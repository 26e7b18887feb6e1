namespace Ostrel.Battle;

/// <summary>
/// Something a battle has to load before it can play. A task that has nothing to wait for, or got an answer of no use, says
/// that it is loaded; when an answer stays away the player gives up by itself, unloads the task and plays without it.
/// </summary>
public interface LoadingTask
{
    void Load();

    /// <summary>Releases what was loaded and abandons what is still on its way.</summary>
    void Unload();

    /// <summary>Whether the task may be played; asked once a frame.</summary>
    bool IsLoaded();

    /// <summary>Appends every task that must be loaded on this one's behalf.</summary>
    void CollectLoadingTask(List<LoadingTask> taskList);

    /// <summary>The path of what it loads, or null.</summary>
    string GetResourceName();
}
