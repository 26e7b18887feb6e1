namespace Ostrel.Battle;

/// <summary>Waits for a scene that scripts load.</summary>
[ScriptSlots]
public class BattleSceneLoader : LoadingTask
{
    public delegate bool IsSceneLoadedHandle();

    public static IsSceneLoadedHandle isSceneLoadedHandle;

    public BattlePlayer player;

    public void Load() { }
    public void Unload() { }
    public bool IsLoaded() => true;
    public void CollectLoadingTask(List<LoadingTask> taskList) { }
    public string GetResourceName() => "";
}
