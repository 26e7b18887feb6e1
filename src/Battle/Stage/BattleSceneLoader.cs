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

    public bool IsLoaded()
    {
        try { return isSceneLoadedHandle is null || isSceneLoadedHandle(); }
        catch (Exception e)
        {
            // The battle asks again in the next frame, and plays without the scene when it never comes.
            Log.Exception(e);
            return false;
        }
    }

    public void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);
    public string GetResourceName() => "";
}
