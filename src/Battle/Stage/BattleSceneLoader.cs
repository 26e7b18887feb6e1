namespace Ostrel.Battle;

/// <summary>Waits for a scene that scripts load.</summary>
[ScriptSlots]
public class BattleSceneLoader : LoadingTask
{
    public delegate bool IsSceneLoadedHandle();

    /// <summary>Asked in every battle. Without one there is nothing to wait for.</summary>
    public static IsSceneLoadedHandle isSceneLoadedHandle;

    public BattlePlayer player;

    public void Load() { }
    public void Unload() { }

    /// <summary>A question that fails is asked again in the next frame; the battle plays without a scene that never comes.</summary>
    public bool IsLoaded() => isSceneLoadedHandle is null || Guard.Ask(() => isSceneLoadedHandle(), false);

    public void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);
    public string GetResourceName() => "";
}
