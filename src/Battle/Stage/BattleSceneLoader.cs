namespace Ostrel.Battle;

/// <summary>Waits for a scene that scripts load.</summary>
[ScriptSlots]
public class BattleSceneLoader : LoadingTask
{
    public delegate bool IsSceneLoadedHandle();

    /// <summary>Asked in every battle. Without one there is nothing to wait for.</summary>
    public static IsSceneLoadedHandle isSceneLoadedHandle;

    public BattlePlayer player;
    bool hasFailed;

    public void Load() { }
    public void Unload() { }

    /// <summary>A question that fails is asked again in the next frame.</summary>
    public bool IsLoaded()
    {
        bool isLoaded = isSceneLoadedHandle is null;
        hasFailed = !isLoaded && !Guard.Run(() => isLoaded = isSceneLoadedHandle());
        return isLoaded;
    }

    public void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);

    /// <summary>The battle waits for ever for what has no name, so only a scene whose question fails has one.</summary>
    public string GetResourceName() => hasFailed ? "the scripts' scene" : "";
}
